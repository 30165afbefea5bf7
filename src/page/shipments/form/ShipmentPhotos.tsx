/*
 * Shows a block of photos for each wanted kind and gathers them into the form at the press. Each
 * block that is on the screen registers its handle under its kind; check and clear work through
 * these handles, so a kind that is not shown takes no part. The platform's rule decides whether a
 * block shows and what it asks for, unless the page overrides it.
 */
import {Fragment, type ReactNode, type Ref, useImperativeHandle, useRef} from 'react';
import {FormPlace} from '../../widget/form/FormPlace';
import type {PictureGroupHandle} from '../../widget/picture/PictureGroup';
import type {Section} from './FormPage';
import {ShipmentsImageSelectView, ShipmentsPersonCarGoodsImageSelectView} from './photoBlocks';
import type {EWater, ShipmentsImgObj} from './ShipmentsEGoodInfoRsp';
import type {ShipmentUI} from './ShipmentUI';

/**
 * The field is the property of ShipmentUI that check fills. The title also names the place on the
 * form, so what check returns leads to the right block.
 */
const kinds = {
  documents: {title: '单据照片', field: 'imagesWaybill', example: 'shipment_documents'},
  people: {title: '人车货合影', field: 'imagesCarPerson', example: 'shipment_people'},
  trailer: {title: '挂车车牌合影', field: 'imagesTrailer', example: 'shipment_trailer'},
} as const;

export type PhotoKind = keyof typeof kinds;

export interface WantedPhotos {
  kind: PhotoKind;
  /**
   * Without a rule the block stays hidden unless isAlwaysShown is set.
   */
  rule?: ShipmentsImgObj;
  /** Those that are stored. */
  photos: EWater[];
  /** The fewest, in place of the rule's own. */
  min?: string | number;
  /** Shown whatever the rule says. */
  isAlwaysShown?: boolean;
  /**
   * Only false makes the photos read-only; left out, they can be changed.
   */
  edit?: boolean;
  /** Stands under them. */
  after?: ReactNode;
}

export interface ShipmentPhotosHandle extends Section<ShipmentUI> {
  clear: (...kinds: PhotoKind[]) => void;
}

interface ShipmentPhotosProps {
  orderId?: string;
  wanted: WantedPhotos[];
  onChange?: (kind: PhotoKind, photos: EWater[]) => void;
  ref?: Ref<ShipmentPhotosHandle>;
}

/** The most and the fewest photos where the platform names no number. */
const MOST = 8;
const FEWEST = 2;

/** The photos of a shipment, of all kinds that the platform wants. */
export const ShipmentPhotos = ({orderId, wanted, onChange, ref}: ShipmentPhotosProps) => {
  // Kept in a ref, so the handles outlast a new drawing.
  const groups = useRef(new Map<PhotoKind, PictureGroupHandle<EWater>>()).current;

  // No dependencies are given, so the handle is renewed with each drawing and check sees the
  // current wanted.
  useImperativeHandle(ref, () => ({
    // Gives true, or the title of the first kind that fails. It stops there, so the kinds after it
    // are not yet written into the form.
    check: form => {
      for (const {kind, edit} of wanted) {
        const group = groups.get(kind);
        // What the user cannot change, he cannot put right.
        if (edit !== false && group && !group.check()) return kinds[kind].title;
        // Read-only photos are written, too. A hidden kind has no group, and its field stays as it
        // was.
        if (group) form[kinds[kind].field] = group.getImages();
      }
      return true;
    },
    clear: (...cleared) => cleared.forEach(kind => groups.get(kind)?.clear()),
  }));

  return wanted.map(({kind, rule = {}, photos, min, isAlwaysShown, edit, after}) => {
    const {title, example} = kinds[kind];
    // A missing limitCount becomes NaN and gives 8, as "0" does; "5" gives 5.
    const max = Number(rule.limitCount) || MOST;
    const block = {
      edit,
      exampleIcon: `${example}_example`,
      exampleToastIcon: `${example}_missing`,
      imgs: photos,
      max,
      orderId,
      showReadToastIcon: rule.uploadFlag === '1',
      takePhoto: rule.takePhotoFlag === '1',
      title: rule.title || title,
      warning: rule.warningMsg,
      waterMarkFlag: rule.waterMarkFlag,
      onChange: (list: EWater[]) => onChange?.(kind, list),
      // React calls this with null when the block goes, which takes its handle out of the map.
      ref: (group: PictureGroupHandle<EWater> | null) => {
        if (group) groups.set(kind, group);
        else groups.delete(kind);
      },
    };
    // Both this key and the map go by kind, so a kind may stand in wanted only once.
    return (
      <Fragment key={kind}>
        {(isAlwaysShown || rule.showUploadFlag === '1') && (
          <FormPlace name={title}>
            {kind === 'documents' || edit === false ? (
              <ShipmentsImageSelectView toast={edit === false ? '' : `最多上传${max}张`} {...block} />
            ) : (
              <ShipmentsPersonCarGoodsImageSelectView
                min={Number(min ?? rule.minLimitCount) || FEWEST}
                {...block}
              />
            )}
          </FormPlace>
        )}
        {after}
      </Fragment>
    );
  });
};
