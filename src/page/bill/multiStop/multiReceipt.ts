/*
 * Describes the requests for unloading at one stop of an order that has several: a query, a check,
 * a confirmation and an update. The query takes the order and line and returns addresses, cargo,
 * photo settings and photos. Check and confirmation are built from the same field lists, so both
 * accept the same values, while the update takes the receipt part alone.
 */
import {ResultData} from '../../../core/http/ResultData';
import {list, number, service, text} from '../../../core/http/service';
import {EWater, ShipmentsImgObj} from '../../shipments/form/ShipmentsEGoodInfoRsp';
import {ECargoInfoObj, EDeliverAddr, provenLine} from '../../shipments/multiStop/multiRequests';
import type {EBillGoodWeight} from '../form/BillUI';

/** One of several places where an order is unloaded. */
export class RspMultiReceiveCargo extends ResultData {
  receiveAddrList: EDeliverAddr[] = [];
  cargoInfoObj = new ECargoInfoObj();
  orderImgObj?: ShipmentsImgObj;
  peopleVehicleImgObj?: ShipmentsImgObj;
  trailerImageObj?: ShipmentsImgObj;
  receiveImageJsonObjArr: EWater[] = [];
  receiveOrderImageJsonArr: EWater[] = [];
  receiveTrailerImageJsonArr: EWater[] = [];
  /** All others are done: now the payment is chosen. */
  lastReceiveLineFlag = false;

  static nested = {
    receiveAddrList: EDeliverAddr,
    cargoInfoObj: ECargoInfoObj,
    orderImgObj: ShipmentsImgObj,
    peopleVehicleImgObj: ShipmentsImgObj,
    trailerImageObj: ShipmentsImgObj,
    receiveImageJsonObjArr: EWater,
    receiveOrderImageJsonArr: EWater,
    receiveTrailerImageJsonArr: EWater,
  };
}

export class ReqQueryMultiReceiveCargo extends service(
  '/oms-app/order/receive/queryMultiReceiveCargo',
  {orderId: text, lineId: text},
  RspMultiReceiveCargo,
) {}

/**
 * Shared by all three sending requests, so a field added here reaches the check, the confirmation
 * and the update alike.
 */
const receipt = {...provenLine, receiveWeightArray: list<EBillGoodWeight>()};
/**
 * Payment and position are kept apart from the receipt because a correction sends neither of them.
 */
const more = {payType: number, bankCardId: text, longitude: text, latitude: text};

export class ReqCheckBeforeMultiReceive extends service(
  '/oms-app/order/receive/checkBeforeMultiReceive',
  {...receipt, ...more},
  ResultData,
) {}

class RspConfirmMulti extends ResultData {
  /** All lines of the order are unloaded. */
  lastReceiveLineFlag = false;
}

export class ReqConfirmMultiReceive extends service(
  '/oms-app/order/receive/confirmMultiReceive',
  {...receipt, ...more},
  RspConfirmMulti,
) {}

/**
 * Takes no payment or position fields, yet answers with the same flag as the confirmation.
 */
export class ReqUpdateMultiReceive extends service(
  '/oms-app/order/receive/updateMultiReceive',
  receipt,
  RspConfirmMulti,
) {}
