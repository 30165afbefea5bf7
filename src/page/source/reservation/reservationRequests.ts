/*
 * Describes the calls for listing, reserving and cancelling loading days and for the list of
 * reservations. Each request pairs a path with its fields and the class of its answer, and the
 * static nested maps name the classes of inner objects.
 */
import {PageList} from '../../../core/http/PageList';
import {ResultData} from '../../../core/http/ResultData';
import {number, service, text} from '../../../core/http/service';

/** A loading day of a batch order. */
export class ECanSubPlan {
  planId = '';
  planDay = '';
  planWeight = '';
  /** "1": the user has a reservation for this day. */
  recevedFlag = '';
}

class RspQueryCanSubGoodsList extends ResultData {
  static nested = {data: ECanSubPlan};
  data: ECanSubPlan[] = [];
}

export class ReqQueryCanSubGoodsList extends service(
  'oms-app/carrier/common/queryCanSubGoodsList',
  {hugeOrderId: text},
  RspQueryCanSubGoodsList,
) {}

/**
 * The answer has no fields of its own; the page takes the reserved time from its resultMsg.
 */
export class ReqAddPlanSub extends service(
  'oms-app/carrier/common/addPlanSub',
  {hugeOrderId: text, planId: text},
  ResultData,
) {}

/**
 * Needs the reserveId of a reservation row besides the batch order; a loading day alone doesn't
 * carry one.
 */
export class ReqCancelPlanSub extends service(
  '/oms-app/carrier/common/cancelPlanSub',
  {reserveId: text, hugeOrderId: text},
  ResultData,
) {}

export class RspQueryCarrierReserveOrder {
  reserveId = '';
  orderState = '';
  /** The batch order. */
  orderId = '';
  despatchCity = '';
  despatchDis = '';
  despatchPlace = '';
  deliverCity = '';
  deliverDis = '';
  deliverPlace = '';
  price = '';
  /** "0": for the whole vehicle, "1": per unit. */
  freightType = '';
  allCargoName = '';
  planDay = '';
  delistStartTime = '';
  consignorCompany = '';
}

class ReservePageList extends PageList<RspQueryCarrierReserveOrder> {
  /**
   * Spreads the parent's map because a static of the same name hides it, and its entries would be
   * lost.
   */
  static nested = {...PageList.nested, rootArray: [RspQueryCarrierReserveOrder]};
  /** How many can be picked now. */
  cornerMark?: {canDelistCount?: number};
}

export class ReqQueryCarrierReserveOrderList extends service(
  '/oms-app/carrier/reserve/queryCarrierReserveOrderList',
  {queryTabType: text, nowPage: number, pageSize: 10},
  ReservePageList,
) {}
