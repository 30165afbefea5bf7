/*
 * Describes the requests for loading an order line by line, and their answers. A line is queried,
 * checked and confirmed, or later updated. The field lists build on one another: `provenLine`
 * holds the ids and photos, `shipment` adds the weights, and check and confirmation add the
 * position. The answer classes give their lists and texts empty defaults, so a page can read them
 * even when the server leaves them out.
 */
import {ResultData} from '../../../core/http/ResultData';
import {list, service, text} from '../../../core/http/service';
import type {DeliverWeightArray} from '../form/deliverRequests';
import {EWater, type LoadingRequirements, ShipmentsImgObj} from '../form/ShipmentsEGoodInfoRsp';
import {EGoodInfo} from '../goods/EGoodInfo';

// An order with several stops is loaded and unloaded line by line.

/** The goods of a line. */
export class ECargoInfoObj {
  cargoArray: EGoodInfo[] = [];
  /** What is unloaded there. */
  receiveCargoArray: EGoodInfo[] = [];

  static nested = {cargoArray: EGoodInfo, receiveCargoArray: EGoodInfo};
}

export class EDeliverAddr {
  address = '';
}

/**
 * The page spreads this into `Requirements`; when there is no prompt, spreading undefined adds
 * nothing.
 */
class EPromptObj implements LoadingRequirements {
  promptFlag = '';
  consignorPrompt = '';
  platFormCargoPrompt = '';
}

/**
 * The three image rules and `promptObj` have no default and stay undefined when the answer lacks
 * them, so whoever reads them must allow for that.
 */
export class ShipmentsMultiEGoodInfoRsp extends ResultData {
  orderId = '';
  lineId = '';
  cargoInfoObj = new ECargoInfoObj();
  deliverAddrList: EDeliverAddr[] = [];
  orderImgObj?: ShipmentsImgObj;
  peopleVehicleImgObj?: ShipmentsImgObj;
  trailerImageObj?: ShipmentsImgObj;
  pageImageJsonObjArr: EWater[] = [];
  deliverImageJsonObjArr: EWater[] = [];
  trailerImageJsonObjArr: EWater[] = [];
  promptObj?: EPromptObj;
  cargoMoney = '';

  /**
   * Types are gone at run time, so a field that holds objects of a class is named here too; for a
   * list it is the class of one item. A new field of that kind needs both entries.
   */
  static nested = {
    cargoInfoObj: ECargoInfoObj,
    deliverAddrList: EDeliverAddr,
    orderImgObj: ShipmentsImgObj,
    peopleVehicleImgObj: ShipmentsImgObj,
    trailerImageObj: ShipmentsImgObj,
    pageImageJsonObjArr: EWater,
    deliverImageJsonObjArr: EWater,
    trailerImageJsonObjArr: EWater,
    promptObj: EPromptObj,
  };
}

export class ReqQueryMultiDeliverCargo extends service(
  'oms-app/order/deliver/queryMultiDeliverCargo',
  {orderId: text, lineId: text},
  ShipmentsMultiEGoodInfoRsp,
) {}

/** A line, and the photos that prove what was loaded or unloaded there. */
export const provenLine = {
  orderId: text,
  lineId: text,
  picUrlsJsonArrayObj: list<EWater>(),
  picUrls2JsonArrayObj: list<EWater>(),
  trailerPicUrlsJsonArr: list<EWater>(),
};
/**
 * Shared by check, confirmation and correction: a field added here goes into all three requests.
 */
const shipment = {...provenLine, deliverWeightArray: list<DeliverWeightArray>()};
/**
 * Kept apart from `shipment`, since the correction takes no position. Check and confirmation both
 * add it and must go on taking the same fields, because the page sends them the same object.
 */
const position = {longitude: text, latitude: text};

export class ReqCheckBeforeMultiDeliver extends service(
  'oms-app/order/deliver/checkBeforeMultiDeliver',
  {...shipment, ...position},
  ResultData,
) {}

/**
 * The flag begins as false, so an answer without it means that other lines are still to be loaded.
 */
class ConfirmMultiDeliverRsp extends ResultData {
  /** All lines of the order are loaded. */
  lastDeliverLineFlag = false;
}

export class ReqConfirmMultiDeliver extends service(
  'oms-app/order/deliver/confirmMultiDeliver',
  {...shipment, ...position},
  ConfirmMultiDeliverRsp,
) {}

/**
 * Answers with the same class as the confirmation, though the correction reads only the message
 * from it.
 */
export class ReqUpdateMultiDeliver extends service(
  'oms-app/order/deliver/updateMultiDeliver',
  shipment,
  ConfirmMultiDeliverRsp,
) {}

class DeliverAddr {
  address = '';
}

class RspReceiveAddrList extends ResultData {
  receiveAddrList: DeliverAddr[] = [];

  static nested = {receiveAddrList: DeliverAddr};
}

/** Where the order is unloaded. */
export class ReqQueryMultiReceiveAddrList extends service(
  'oms-app/order/receive/queryMultiReceiveAddrList',
  {orderId: text},
  RspReceiveAddrList,
) {}
