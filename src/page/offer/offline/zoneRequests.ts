import {ResultData} from '../../../core/http/ResultData';
import {number, pagedService, service, text} from '../../../core/http/service';

/** What the user can do with an order at present. */
export class TenderButton {
  cancelRelease = false;
  receiveGoods = false;
  deliverGoods = false;
  modifyPrice = false;
  reHangPrice = false;
  quotePrice = false;
  cancelPrice = false;
}

/** An order of the offline zone. The forms of a bid get it whole. */
export class OfflineZoneListRes {
  static nested = {tenderButtonDto: TenderButton};

  orderId = '';
  detailId = '';
  /** The user's bid. */
  expectId = '';
  orderStateStr = '';
  despatchPro = '';
  despatchCity = '';
  despatchDis = '';
  deliverPro = '';
  deliverCity = '';
  deliverDis = '';
  /** "1": it belongs to the offline zone. */
  tenderFlag = '';
  /** "1": goes to the best bid, else to the first who takes it. */
  orderModel = '';
  goodsDescription = '';
  consignorCompany = '';
  displayMoney = '';
  /** "1": `displayMoney` is for a unit, else for the whole vehicle. */
  freightType = '';
  /** Neither '' nor "1": somebody else gets the freight. */
  delistUserType = '';
  despatchStart = '';
  despatchEnd = '';
  tenderButtonDto = new TenderButton();
}

const listed = {orderState: text, queryType: 2, nowPage: number, pageSize: 10};

/** The tenders of a carrier. */
export class ReqSeniorCarrierTenders extends pagedService(
  'oms-app/tender/carrier/querySeniorCarrierTenderOrderList',
  listed,
  OfflineZoneListRes,
) {}

/** Those of a vehicle owner. */
export class ReqBossCarrierTenders extends pagedService(
  'oms-app/tender/carrier/queryBossCarrierTenderOrderList',
  listed,
  OfflineZoneListRes,
) {}

/** Those of a logistics enterprise. */
export class ReqBigCarrierTenders extends pagedService(
  'oms-app/tender/carrier/queryBigCarrierTenderOrderList',
  listed,
  OfflineZoneListRes,
) {}

class CarrierListCountNum extends ResultData {
  loadingNum = 0;
  unloadingNum = 0;
}

/** How many orders wait for loading and unloading. */
export class QueryCarrierListCountNum extends service(
  '/oms-app/tender/carrier/queryCarrierListCountNum',
  {},
  CarrierListCountNum,
) {}

export class CancelOrderTenderReq extends service(
  'oms-app/tender/delist/cancelOrderTender',
  {orderId: text},
  ResultData,
) {}

export class CancelQuoteReq extends service(
  'oms-app/tender/bidding/cancelBid',
  {expectId: text},
  ResultData,
) {}
