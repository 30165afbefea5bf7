import {Method} from '../../../core/Method';
import type {Run} from '../../widget/page/Run';
import type {FormPage} from './FormPage';
import type {ShipmentUI} from './ShipmentUI';

/** Every field that a shipment may be sent with: `new ReqX(fieldsOf(run))` takes those that it declares. */
export const fieldsOf = ({form, page: {position}}: Run<ShipmentUI, FormPage>) => ({
  orderId: form.orderId,
  detailId: form.detailId,
  sourceId: form.sourceId,
  signalType: Method.getNetworkType(),
  longitude: position.longitude,
  latitude: position.latitude,
  faceIdentifyFlag: form.faceIdentifyFlag,

  weightDetails: form.getCargoIdWeightData(),
  grossWeightDetails: form.getGrossWeightDetails(),
  tareWeightDetails: form.getTareWeightDetails(),
  deliverWeightArray: form.getDeliverWeightArray(),
  containerNoJsonArray: form.getEContainer(),
  outStageTime: form.leaveFactoryTime,
  despatchDocumentNumber: form.despatchDocumentNumber,

  picUrlsJsonArrayObj: form.imagesWaybill,
  picUrls2JsonArrayObj: form.imagesCarPerson,
  trailerPicUrlsJsonArr: form.imagesTrailer,
  peopleVehicleVideoArrayObj: form.peopleVehicleVideoArrayObj,
  remark: form.remark,
  deliverVideoArray: form.remarkVideos,

  buyPolicyFlag: form.buyPolicyFlag,
  buyPolicyCouponId: form.buyPolicyCouponId,

  applyAdvance: form.applyAdvance,
  isAdvanceButtonOn: form.isAdvanceButtonOn || '2',
  advanceWay: form.advanceWay,
  dlOilCardRatio: form.oilRatio,
  creditPoint: form.advanceInfo?.creditPoint,
  userCouponId: form.userCouponIds,
  couponMoney: form.couponMoney,
  couponAmountType: form.couponAmountType,
  cutAdvanceCouponId: form.cutAdvanceCouponId,
  activityId: form.activityId,
  oilOnPrePolicyId: form.oilOnPrePolicyId,
});
