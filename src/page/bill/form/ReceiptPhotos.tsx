/*
 * Draws the photo blocks of a receipt and of its shipment. `ReceiptPhotos` gives `PhotoGroups`
 * three things: the table of kinds, the `Block` that draws one of them, and `keep`, which stores
 * photos in the form. `PartnerPhotos` uses the same `BillMentFileView` directly, read-only and
 * without `keep`, and shows nothing for an empty list.
 */
import {LanguageType} from '../../../core/language/LanguageType';
import {pictures} from '../../widget/picture/serverPictures';
import {UIImage} from '../../widget/picture/UIImage';
import type {EWater} from '../../shipments/form/ShipmentsEGoodInfoRsp';
import {type PhotoBlockProps, ShipmentsImageSelectView} from '../../shipments/photos/photoBlocks';
import {PhotoGroups, type PhotosProps, type WantedPhotos} from '../../shipments/photos/PhotoGroups';
import type {BillUI, ReceiptPhotoKind} from './BillUI';

/** What a receipt proves: what was loaded, or what was unloaded. */
type Manner = '发货' | '回单';

/** Why the documents are wanted, unless the platform says so itself. */
export const PHOTOS_CHECKED = '当前运单结算需对发货单进行审核效验，请配合上传完整、清晰的单据照片。';

const documentExamples = [pictures.receiptDocuments, pictures.receiptDocumentsMissing] as const;
const peopleExamples = [pictures.receiptPeople, pictures.receiptPeopleMissing] as const;

/**
 * The keys are those under which `keep` stores photos in `images`, so a new kind also has to be
 * added to `ReceiptPhotoKind`.
 */
const kinds = {
  documents: {title: '回单单据照片', examples: documentExamples, most: 10, warning: PHOTOS_CHECKED},
  people: {title: '人车货合影', examples: peopleExamples, most: 3},
  trailer: {
    title: '挂车车牌合影',
    examples: [pictures.receiptTrailer, pictures.receiptTrailerMissing],
    most: 8,
    warning: '请上传已装载货物的挂车车牌和货物、人的合影照片，体现承运本人、车牌号、货物信息',
  },
  shippedDocuments: {title: '发货单据照片', examples: documentExamples, most: 8},
  shippedPeople: {title: '人车货合影', examples: peopleExamples, most: 3, fewest: 2},
} as const;

export interface WantedReceiptPhotos extends WantedPhotos<ReceiptPhotoKind> {
  /** In place of the platform's own title. */
  title?: string;
  /**
   * Overrides the manner that `Block` derives from the kind.
   */
  manner?: Manner;
}

const FILE_ICON = {width: 16, height: 16};

interface BillMentFileViewProps extends PhotoBlockProps {
  manner?: Manner;
}

/** Photos of one kind, which keep the order in which they were taken. */
export const BillMentFileView = ({manner = '回单', title, min, ...block}: BillMentFileViewProps) => {
  // Both stay inside `block` and are passed on by the spread at the end, which wins over the props
  // before it. The default for `edit` therefore counts only for the hint here. With `min` 2 and
  // `max` 3 the hint names both limits; with `min` 1 or none it names only the upper one.
  const {max, edit = true} = block;
  const name = `${manner}${title}`;
  return (
    <ShipmentsImageSelectView
      inTurn
      before={manner === '回单' && <UIImage source="order_bill_file_iocn" style={FILE_ICON} />}
      messages={{
        none: `请选择上传${name}!`,
        tooFew: `请选择至少${min}张${name}!`,
        tooMany: `最多上传${max}张${name}!`,
      }}
      min={min}
      required={block.showReadToastIcon && 'after'}
      reportAs="BillMentFileView"
      title={LanguageType.getTxt(title ?? '')}
      toast={edit ? `${min && min > 1 ? `最少上传${min}张,` : ''}最多可上传${max}张照片` : undefined}
      {...block}
    />
  );
};

/**
 * Replaces the whole list of this kind and leaves the other kinds alone.
 */
const keep = ({images}: BillUI, kind: ReceiptPhotoKind, photos: EWater[]) => {
  images[kind] = photos;
};

/**
 * The start of the kind's name decides the manner: `shippedPeople` gives 发货 and no file icon,
 * `trailer` gives 回单 with the icon. A new kind for the loading side must start with `shipped` or
 * be given its `manner`. A title in `wanted` goes before the one from the table.
 */
const Block = ({
  wanted: {kind, title, manner = kind.startsWith('shipped') ? '发货' : '回单'},
  ...block
}: PhotoBlockProps & {wanted: WantedReceiptPhotos}) => (
  <BillMentFileView {...block} manner={manner} title={title ?? block.title} />
);

/** The photos of a receipt, and those of its shipment. */
export const ReceiptPhotos = (props: PhotosProps<WantedReceiptPhotos>) => (
  <PhotoGroups Block={Block} keep={keep} kinds={kinds} {...props} />
);

/** What came from a partner's system. */
export const PartnerPhotos = ({photos, ...block}: {photos: EWater[]; title: string; manner?: Manner}) =>
  photos.length > 0 && <BillMentFileView edit={false} imgs={photos} max={photos.length} {...block} />;
