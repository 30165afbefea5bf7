/*
 * Sets up the photo groups of a shipment: documents, people with vehicle and goods, and the
 * trailer's plate. `photosOf` turns an order and the back end's rules into one wanted entry for
 * each group, and `ShipmentPhotos` hands these to `PhotoGroups` along with the titles, examples
 * and limits kept here. `keep` then writes the photos of a group into its form field. A container
 * order gets no row for the document number, and its trailer entry has no rule.
 */
import {pictures} from '../../widget/picture/serverPictures';
import {DocumentNumber} from '../form/rows';
import type {EWater, ShipmentsEGoodInfoRsp, ShipmentsImgObj} from '../form/ShipmentsEGoodInfoRsp';
import type {ShipmentUI} from '../form/ShipmentUI';
import {type PhotosHandle, type PhotosProps, PhotoGroups, type WantedPhotos} from './PhotoGroups';
import {
  type PhotoBlockProps,
  ShipmentsImageSelectView,
  ShipmentsPersonCarGoodsImageSelectView,
} from './photoBlocks';

const kinds = {
  documents: {
    title: '单据照片',
    examples: [pictures.shipmentDocuments, pictures.shipmentDocumentsMissing],
    most: 8,
  },
  people: {
    title: '人车货合影',
    examples: [pictures.shipmentPeople, pictures.shipmentPeopleMissing],
    most: 8,
    fewest: 2,
  },
  trailer: {
    title: '挂车车牌合影',
    examples: [pictures.shipmentTrailer, pictures.shipmentTrailerMissing],
    most: 8,
    fewest: 2,
  },
} as const;

/**
 * A kind has to stand here and in `kinds` under the same key, since `keep` finds the form field by
 * it.
 */
const fields = {documents: 'imagesWaybill', people: 'imagesCarPerson', trailer: 'imagesTrailer'} as const;

type ShipmentPhotoKind = keyof typeof kinds;
export type WantedShipmentPhotos = WantedPhotos<ShipmentPhotoKind>;
export type ShipmentPhotosHandle = PhotosHandle<ShipmentPhotoKind>;

const keep = (form: ShipmentUI, kind: ShipmentPhotoKind, photos: EWater[]) => {
  form[fields[kind]] = photos;
};

/**
 * Without a minimum, or when editing is off, the plain picker is enough; an undefined `edit`
 * counts as editable. `block` is spread last, so a `toast` from the caller replaces the one built
 * here, which for a `max` of 8 reads 最多上传8张.
 */
const Block = ({min, edit, max, ...block}: PhotoBlockProps) =>
  min === undefined || edit === false ? (
    <ShipmentsImageSelectView
      edit={edit}
      max={max}
      toast={edit === false ? '' : `最多上传${max}张`}
      {...block}
    />
  ) : (
    <ShipmentsPersonCarGoodsImageSelectView edit={edit} max={max} min={min} {...block} />
  );

/** The photos of a shipment. */
export const ShipmentPhotos = (props: PhotosProps<WantedShipmentPhotos>) => (
  <PhotoGroups Block={Block} keep={keep} kinds={kinds} {...props} />
);

type PhotoRules = Partial<Record<'orderImgObj' | 'peopleVehicleImgObj' | 'trailerImageObj', ShipmentsImgObj>>;

/** Those of an order that is to be shipped, and the number on its document. */
export const photosOf = (order: ShipmentsEGoodInfoRsp, rules: PhotoRules): WantedShipmentPhotos[] => [
  {
    kind: 'documents',
    rule: rules.orderImgObj,
    photos: order.imageJsonObjArr,
    after: !order.isContainerOrder() && <DocumentNumber order={order} />,
  },
  {
    kind: 'people',
    rule: rules.peopleVehicleImgObj,
    photos: order.imageJsonObjArr2,
    min: order.minLimitCount,
  },
  {
    kind: 'trailer',
    rule: order.isContainerOrder() ? undefined : rules.trailerImageObj,
    photos: order.trailerImageJsonObjArr,
  },
];
