/*
 * Turns the description of a licence's pictures into upload slots and ties them to the form and
 * the page. The form supplies the picture's address and hears when an upload starts; a finished
 * upload or a deletion goes to the page, which changes the form. A licence with an electronic form
 * gets a panel with two tabs, any other a plain card.
 */
import {gScreen_width} from '../../../core/device/screen';
import type {SlotHandle} from '../../widget/picture/UIImageSingleFileView';
import {ComCertificationUploadImgView} from './ComCertificationUploadImgView';
import {CommonCredentialsTabPannel} from './CommonCredentialsTabPannel';
import type {LicenceScreen, Picture, PictureCard} from './licence';
import {CredentialsTab, type LicenceForm, slotName} from './LicenceForm';
import type {PaperViewProps, Slot} from './PaperView';

interface PicturesPage extends LicenceScreen {
  /** Under `slotName`. */
  slots: Map<string, SlotHandle | null>;
  takePicture: (picture: Picture, tab: CredentialsTab, url: string) => Promise<void>;
  deletePicture: (picture: Picture, tab: CredentialsTab) => void;
  /** Only for a licence that has an electronic form, too. */
  chooseTab?: (tab: CredentialsTab) => void;
}

interface LicenceCardProps {
  card: PictureCard;
  form: LicenceForm;
  page: PicturesPage;
  reason?: string | string[];
  isFixed?: boolean;
}

/** On a narrow phone the corner with the delete button would otherwise lie outside the screen. */
const fitting = ({width, height}: {width: number; height: number}) => {
  // The 1 keeps a small picture from being enlarged. On a screen 360 wide, a size of 400 by 200
  // gets the scale 332 / 400 = 0.83 and becomes 332 by 166.
  const scale = Math.min(1, (gScreen_width - 28) / width);
  return {width: width * scale, height: height * scale};
};

/** The pictures of a licence, each uploaded into the form of its screen. */
export const LicenceCard = ({card, form, page, reason, isFixed = false}: LicenceCardProps) => {
  const {title, subTitle, description, pictures, digital, onSample, isLocked} = card;
  const locked = isLocked?.(form);
  const slotOf = (picture: Picture, tab: CredentialsTab): Slot => {
    // On the electronic tab, what the card's `digital` part sets takes precedence over the
    // picture's own template, error picture and size.
    const {template, wrong, size} = tab === CredentialsTab.Digital ? {...picture, ...digital} : picture;
    const name = slotName(picture.name, tab);
    return {
      key: name,
      url: form.value(picture.name, tab),
      defaultValue: template,
      errorValue: wrong,
      title: picture.caption,
      imgStyle: size && fitting(size),
      source: typeof picture.source === 'function' ? picture.source(page, form) : picture.source,
      locked,
      canDelete: !isFixed && !locked,
      // Notes the moment of choice as the upload starts, so that what the user types during the
      // upload counts as newer than what is read from the picture.
      showLoading: isUploading => isUploading && form.choose(picture.name, tab),
      onPostSuccess: url => void page.takePicture(picture, tab, url),
      onDelPic: () => page.deletePicture(picture, tab),
      ref: slot => {
        // React passes null when the slot is unmounted, so an entry can be there without a usable
        // slot.
        page.slots.set(name, slot);
      },
    };
  };
  const paperOf = (tab: CredentialsTab): PaperViewProps => ({
    title,
    subTitle,
    description,
    onClickTemplate: onSample && (() => onSample(page)),
    rejectReason: reason,
    slots: pictures.map(picture => slotOf(picture, tab)),
    footer: tab === CredentialsTab.Digital && digital?.footer,
  });
  if (!digital) return <ComCertificationUploadImgView {...paperOf(CredentialsTab.Paper)} />;
  return (
    <CommonCredentialsTabPannel
      tabDatas={[paperOf(CredentialsTab.Paper), paperOf(CredentialsTab.Digital)]}
      tabIndex={form.tab}
      onTabPress={tab => page.chooseTab?.(tab)}
    />
  );
};
