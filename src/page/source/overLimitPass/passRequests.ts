/*
 * Describes the two requests behind the over-limit pass: one loads an order's pictures in two
 * groups, the other sends the carrier's list.
 */
import {ResultData} from '../../../core/http/ResultData';
import {list, service, text} from '../../../core/http/service';

export class EOverWeightPic {
  overlimitPicUrl = '';
  /** Who attached it: "0" the platform, "1" the shipper. */
  operationType = '';
}

export class EOverWeightOrder extends ResultData {
  /**
   * Names the class of each list's entries, since the element types of the fields are gone at run
   * time.
   */
  static nested = {appShowPicUrlList: EOverWeightPic, carrierPicUrlList: EOverWeightPic};
  /** Attached by others. */
  appShowPicUrlList: EOverWeightPic[] = [];
  /** The carrier's own. */
  carrierPicUrlList: EOverWeightPic[] = [];
}

export class ReqQueryOverWeightOrderPageData extends service(
  'oms-app/order/deliver/queryOverWeightOrderPageData',
  {orderId: text},
  EOverWeightOrder,
) {}

/**
 * `picUrlList` holds the carrier's full selection, pictures kept as well as added.
 */
export class ReqSaveOverWeightPicture extends service(
  'oms-app/order/deliver/saveOverWeightPicture',
  {orderId: text, picUrlList: list<string>()},
  ResultData,
) {}
