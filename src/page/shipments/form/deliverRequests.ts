import {ResultData} from '../../../core/http/ResultData';
import {list, service, text, texts} from '../../../core/http/service';
import type {PeopleVehicleVideoArr} from '../../widget/video/VideoGroup';
import type {EContainer} from '../goods/EGoodInfo';
import {AdvanceInfoRsp} from '../prepay/AdvanceInfoRsp';
import {type EWater, ShipmentsEGoodInfoRsp} from './ShipmentsEGoodInfoRsp';

// ---- Before a shipment ----

export class ReqShipmentsEGoodInfo extends service(
  'oms-app/order/deliver/beforeDeliverCargoQuery',
  {orderId: text, detailId: text, ...texts('querySource')},
  ShipmentsEGoodInfoRsp,
) {}

export class ReqAdvanceInfo extends service(
  'oms-app/order/deliver/queryAdvanceInfo',
  {
    orderId: text,
    detailId: text,
    longitude: text,
    latitude: text,
    queryAdvanceInfoSource: text,
    canAdvanceFlag: text,
  },
  AdvanceInfoRsp,
) {}

class RspCheckAdvanceEnable extends ResultData {
  isAdvance = '';
  noAdvanceCode = '';
  noAdvanceReason = '';
}

export class ReqCheckAdvanceEnable extends service(
  'oms-app/order/deliver/checkAdvanceEnable',
  {orderId: text, longitude: text, latitude: text},
  RspCheckAdvanceEnable,
) {}

class RespLocationBetweenOrderPlaceWarningFlag extends ResultData {
  /** "1": far from where the goods are. */
  distanceWarningFlag = '';
  /** "1": the position of the vehicle looks wrong. */
  vehicleLocationWarningFlag = '';
  vehicleLocationWarningMsg = '';
}

export class ReqQueryStartPlaceLocationBetweenOrderPlaceWarningFlag extends service(
  'oms-app/order/deliver/queryStartPlaceLocationBetweenOrderPlaceWarningFlag',
  {orderId: text, longitude: text, latitude: text},
  RespLocationBetweenOrderPlaceWarningFlag,
) {}

/** Whether these containers may be shipped. */
export class ReqContainerDeliverFlag extends service(
  'oms-app/order/deliver/queryContainerDeliverFlagByContainerListId',
  {orderId: text, containerNoJsonArray: list<EContainer>()},
  ResultData,
) {}

export class ReqQueryTrnOrderInfoBeforeDeliver extends service(
  'oms-app/order/deliverOfTms/queryTrnOrderInfoBeforeDeliver',
  {sourceId: text},
  ShipmentsEGoodInfoRsp,
) {}

// ---- The shipment itself. `fieldsOf` puts together what these take. ----

/** One of the orders that were shipped together. */
export class ShipZeroInfo {
  orderId = '';
  despatchCity = '';
  despatchDis = '';
  deliverCity = '';
  deliverDis = '';
  /** Why it was refused. */
  message = '';
}

/** What the back end says to a shipment, also to a refused one. */
export class EShipmentsSuccess extends ResultData {
  /** The number under which the host goes on with it. */
  reqNo = '';
  /** "1": the host uploads positions. */
  synUploadLocationFlag = '';
  /** "1": only the prepayment was refused. */
  advanceErrorFlag = '';
  // For a vehicle that would be overloaded.
  plateNumber = '';
  totalWeight = '';
  vehicleLoad = '';
  loadUnload = '';
  // For orders that were shipped together.
  successList?: ShipZeroInfo[];
  failList?: ShipZeroInfo[];
  /** In tons, and in cubic metres. */
  totalWeightOfUnit1 = '';
  totalWeightOfUnit2 = '';

  static nested = {successList: [ShipZeroInfo], failList: [ShipZeroInfo]};
}

/** What was loaded of one kind of goods. */
export interface DeliverWeightArray {
  cargoId: string;
  deliverWeight: string;
  grossWeight: string;
  packagesNumber: string;
  tareWeight: string;
  cargoVersion: string;
}

const photos = list<EWater>();
const videos = list<PeopleVehicleVideoArr>();
const weights = list<DeliverWeightArray>();

/** What the shipment of goods is sent with. */
export const shipment = {
  orderId: text,
  detailId: text,
  signalType: text,
  longitude: text,
  latitude: text,
  picUrlsJsonArrayObj: photos,
  picUrls2JsonArrayObj: photos,
  despatchDocumentNumber: text,
  remark: text,
  deliverVideoArray: videos,
};

/** A shipment with its prepayment. */
const prepaidShipment = {
  ...shipment,
  deliverWeightArray: weights,
  outStageTime: text,
  trailerPicUrlsJsonArr: photos,
  advanceWay: text,
  dlOilCardRatio: text,
  creditPoint: text,
  userCouponId: text,
  couponMoney: text,
  couponAmountType: text,
  cutAdvanceCouponId: text,
  activityId: text,
};

export class ReqConfrimOrderDeliver extends service(
  'oms-app/order/deliver/doConfirmDeliver',
  {
    ...prepaidShipment,
    weightDetails: text,
    grossWeightDetails: text,
    tareWeightDetails: text,
    applyAdvance: text,
    isAdvanceButtonOn: text,
    faceIdentifyFlag: text,
    peopleVehicleVideoArrayObj: videos,
    buyPolicyFlag: text,
    buyPolicyCouponId: text,
  },
  EShipmentsSuccess,
) {}

export class ReqContainerConfirmDeliver extends service(
  'oms-app/order/deliver/doContainerConfirmDeliver',
  {
    orderId: text,
    detailId: text,
    weightDetails: text,
    signalType: text,
    picUrlsJsonArrayObj: photos,
    picUrls2JsonArrayObj: photos,
    containerNoJsonArray: list<EContainer>(),
    remark: text,
    deliverVideoArray: videos,
  },
  EShipmentsSuccess,
) {}

/** A prepayment for an order that is on its way. */
export class ReqDoAdvanceApplyByDeliverAndNotReceive extends service(
  'oms-app/order/deliver/doAdvanceApplyByDeliverAndNotReceive',
  {...prepaidShipment, oilOnPrePolicyId: text},
  EShipmentsSuccess,
) {}

export class ReqTrnConfrimOrderDeliver extends service(
  'oms-app/order/deliverOfTms/doTrnConfirmDeliver',
  {
    orderId: text,
    sourceId: text,
    weightDetails: text,
    longitude: text,
    latitude: text,
    picUrlsJsonArrayObj: photos,
  },
  EShipmentsSuccess,
) {}

export class ReqDespatchBookFreightPolicy extends service(
  'oms-app/order/deliver/despatchBookFreightPolicy',
  {orderId: text},
  ResultData,
) {}
