/*
 * Holds the requests and replies for offline-zone orders, for photos taken during unloading and
 * for photos stored before the receipt. The back end names picture fields differently from EWater,
 * the type that the photo views work with, so storedAs() and toWater() translate between them. The
 * pages load through the query classes, convert, and send through the save classes.
 */
import {ResultData} from '../../../core/http/ResultData';
import {list, optional, service, text} from '../../../core/http/service';
import {EWater, ShipmentsImgObj} from '../../shipments/form/ShipmentsEGoodInfoRsp';

// ---- An order of the offline zone ----

export class EBillDetailOffLine extends ResultData {
  deliverWeight = '';
  /** "1" tons, "2" cubic metres. */
  unit = '';
  /** The addresses of its photos. */
  deliverPicList: string[] = [];

  /**
   * Can use storedAs() although it is declared further down, because the method runs only after
   * the module has loaded.
   */
  getImagList(): EWater[] {
    // map() also passes an index, which storedAs() ignores. A second parameter added there would
    // receive that index.
    return this.deliverPicList.map(storedAs);
  }
}

/** A photo that is known by its address alone. */
export const storedAs = (address: string): EWater =>
  Object.assign(new EWater(), {picUrl: address, picOrgUrl: address});

export class ReqBeforeReceiveQueryOffLine extends service(
  'oms-app/order/tenderReceive/beforeReceiveQuery',
  {orderId: text, detailId: text},
  EBillDetailOffLine,
) {}

// ---- Photos that are taken while the goods are unloaded ----

class ReceivePhotograph {
  pictureUrl = '';
}

export class RspQueryReceivePhotograph extends ResultData {
  /**
   * Starts as an empty list, so a fresh reply can stand for "no photos" and still be mapped.
   */
  data: ReceivePhotograph[] = [];

  static nested = {data: ReceivePhotograph};
}

export class ReqQueryReceivePhotograph extends service(
  'oms-app/order/receive/queryReceivePhotograph',
  {orderId: text},
  RspQueryReceivePhotograph,
) {}

/**
 * Sends bare addresses, unlike the save request for stored receipts below, which sends whole
 * EWater objects.
 */
export class ReqSaveReceivePhotograph extends service(
  'oms-app/order/receive/saveReceivePhotograph',
  {orderId: text, imgList: list<string>()},
  ResultData,
) {}

// ---- Photos that are stored before the receipt ----

export class EWater2 {
  pictureUrl = '';
  pictureOrgUrl = '';
  etag = '';
  orgEtag = '';

  /**
   * Renames the two addresses and keeps both tags: pictureUrl "a.jpg" becomes picUrl "a.jpg".
   */
  toWater(): EWater {
    const {pictureUrl: picUrl, pictureOrgUrl: picOrgUrl, etag, orgEtag} = this;
    return Object.assign(new EWater(), {picUrl, picOrgUrl, etag, orgEtag});
  }
}

export class RspQueryPreReceivePhotos extends ResultData {
  data: EWater2[] = [];
  peopleCarImageList: EWater2[] = [];
  receiveImageUploadRequire?: ShipmentsImgObj;
  peopleCarUploadRequire?: ShipmentsImgObj;

  /**
   * The reservation page calls toWater() on the entries of both lists, so they must be real
   * EWater2 objects and not plain data.
   */
  static nested = {
    data: EWater2,
    peopleCarImageList: EWater2,
    receiveImageUploadRequire: ShipmentsImgObj,
    peopleCarUploadRequire: ShipmentsImgObj,
  };
}

export class ReqQueryPreReceivePhotos extends service(
  'oms-app/order/receive/queryPreReceivePhotos',
  {orderId: text},
  RspQueryPreReceivePhotos,
) {}

export class ReqSavePreReceivePhotos extends service(
  'oms-app/order/receive/savePreReceivePhotos',
  {orderId: text, imgList: list<EWater>(), peopleCarImgList: optional(list<EWater>())},
  ResultData,
) {}
