import {ResultData} from '../../../core/http/ResultData';
import {list, record, service, text} from '../../../core/http/service';
import type {PeopleVehicleVideoArr} from '../../widget/video/VideoGroup';
import {ShipZeroInfo} from '../../shipments/form/deliverRequests';
import type {EWater} from '../../shipments/form/ShipmentsEGoodInfoRsp';
import type {EContainer} from '../../shipments/goods/EGoodInfo';
import type {EBillGoodWeight, EDeliverData} from './BillUI';
import {EBillDetail} from './EBillDetail';

// ---- Before a receipt ----

const waybill = {orderId: text, detailId: text};

class ReqBeforeReceiveQuery extends service(
  'oms-app/order/receive/beforeReceiveQuery',
  waybill,
  EBillDetail,
) {}

/** For an order that shares its vehicle. */
class ReqBeforeReceiveLTLQuery extends service(
  'oms-app/order/receive/beforeReceiveLTLQuery',
  waybill,
  EBillDetail,
) {}

interface OpenedOrder {
  orderId?: string;
  detailId?: string;
  /** It shares its vehicle with others. */
  isZeroAssume?: boolean;
}

export const receiptQuery = ({orderId, detailId, isZeroAssume}: OpenedOrder) =>
  isZeroAssume
    ? new ReqBeforeReceiveLTLQuery({orderId, detailId})
    : new ReqBeforeReceiveQuery({orderId, detailId});

export class ReqBeforeCarrierUpdateFileAndWeightQuery extends service(
  'oms-app/order/receive/beforeCarrierUpdateFileAndWeightQuery',
  waybill,
  EBillDetail,
) {}

export class ReqQueryTrnOrderInfoBeforeReceive extends service(
  'oms-app/order/receiveOfTms/queryTrnOrderInfoBeforeReceive',
  {sourceId: text},
  EBillDetail,
) {}

/** Whether what was unloaded fits what was loaded: "300" asks the carrier. */
export class ReqCheckReceiveAndDeliveryTonnage extends service(
  'oms-app/order/receive/checkReceiveAndDeliveryTonnage',
  {detailId: text, receiveWeight: text, deliverDataObj: record<EDeliverData>()},
  ResultData,
) {}

// ---- The receipt itself. `fieldsOf` puts together what these take. ----

/** One of the orders that were received together. */
export class ReceivedOrder extends ShipZeroInfo {
  backUpReceiveFlag = '';
}

/** What the back end says to a receipt, also to a refused one. */
export class EBillSuccess extends ResultData {
  /** "1": there is a loading fee to claim. */
  isLoadPay = '';
  /** The number under which the host goes on with a refused one. */
  reqNo = '';

  /** "1": a part of the freight can be paid at once, for a fee. */
  quickPayFlag = '';
  quickPayRatio = '';
  pbCarrierMoney = '';
  serviceMoney = '';
  /** A coupon that already reduces the fee: "0" by a part, "1" by an amount. */
  userCouponId = '';
  discountType = '';
  discountRatio = '';
  couponUnitMoney = '';

  // For a vehicle that was overloaded.
  plateNumber = '';
  totalWeight = '';
  vehicleLoad = '';

  // For orders that were received together. In tons, and in cubic metres.
  totalWeightOfUnit1 = '';
  totalWeightOfUnit2 = '';
  successList: ReceivedOrder[] = [];
  failList: ReceivedOrder[] = [];

  static nested = {successList: ReceivedOrder, failList: ReceivedOrder};
}

const photos = list<EWater>();
const videos = list<PeopleVehicleVideoArr>();
const weights = list<EBillGoodWeight>();
const position = {longitude: text, latitude: text};
const payment = {payType: text, bankCardId: text, defaultPayType: text};
const documents = {picUrlsJsonArrayObj: photos, picUrls2JsonArrayObj: photos};

/** What every receipt for goods is sent with. */
export const goodsReceipt = {
  ...waybill,
  remark: text,
  receiveWeight: text,
  ...payment,
  ...documents,
  outStageTime: text,
  riskReceiveFlag: text,
  signalType: text,
  receiveCargoJsonArray: weights,
  ...position,
  receiveVideoJsonArr: videos,
};
const receipt = {...goodsReceipt, deliverDataObj: record<EDeliverData>()};

export class ReqDoConfirmReceive extends service(
  'oms-app/order/receive/doConfirmReceive',
  {...receipt, receiveTrailerImageJsonArr: photos, chosenOilRatio: text},
  EBillSuccess,
) {}

export class ReqDoConfirmLTLReceive extends service(
  'oms-app/order/receive/doConfirmLTLReceive',
  receipt,
  EBillSuccess,
) {}

export class EMoneyIsEnough extends ResultData {
  /** "1": far from where it is to be unloaded. */
  distanceWarningFlag = '';
  reqNo = '';
}

/** Whether the shipper can pay, and the vehicle is where it should be. */
export class ReqCheckMoneyIsEnough extends service(
  'oms-app/order/receive/checkMoneyIsEnough',
  {...receipt, receiveTrailerImageJsonArr: photos, containerNoJsonArray: list<EContainer>()},
  EMoneyIsEnough,
) {}

export class ReqDoContainerConfirmReceive extends service(
  'oms-app/order/receive/doContainerConfirmReceive',
  {
    ...waybill,
    receiveWeight: text,
    ...payment,
    ...documents,
    signalType: text,
    containerNoJsonArray: list<EContainer>(),
    ...position,
    remark: text,
    receiveVideoJsonArr: videos,
  },
  EBillSuccess,
) {}

/** For an order of a shipper whose own system has weighed it. */
export class ReqDoConfirmReceiveJY extends service(
  'oms-app/order/receive/doConfirmReceiveJy',
  {
    ...waybill,
    customerNumber: text,
    qrPlateNumber: text,
    receiptTonnage: text,
    lossTonnage: text,
    ...payment,
    ...documents,
    signalType: text,
  },
  EBillSuccess,
) {}

/** For an order of the offline zone. */
export class ReqDoConfirmReceiveOffLine extends service(
  'oms-app/order/tenderReceive/doConfirmReceive',
  {...waybill, receiveWeight: text, picUrlsJsonArr: photos},
  ResultData,
) {}

export class ReqDoTrnConfirmReceive extends service(
  'oms-app/order/receiveOfTms/doTrnConfirmReceive',
  {
    sourceId: text,
    receiveWeight: text,
    payType: text,
    picUrlsJsonArrayObj: photos,
    bankCardId: text,
    deliverDataObj: record<EDeliverData>(),
    receiveCargoJsonArray: weights,
    ...position,
  },
  EBillSuccess,
) {}

// ---- Its correction ----

const correction = {
  ...documents,
  ...waybill,
  receiveWeight: text,
  remark: text,
  receiveVideoJsonArr: videos,
};

export class ReqCarrierUpdateFileAndWeight extends service(
  'oms-app/order/receive/carrierUpdateFileAndWeight',
  {
    ...correction,
    deliverDataObj: record<EDeliverData>(),
    receiveTrailerImageJsonArr: photos,
    payType: text,
    bankCardId: text,
    receiveCargoJsonArray: weights,
  },
  ResultData,
) {}

/** By an enterprise, which is paid otherwise. */
export class ReqBigCarrierUpdateFileAndWeight extends service(
  'oms-app/order/bigCarrier/bigCarrierUpdateFileAndWeight',
  correction,
  ResultData,
) {}
