import {Method} from '../../../core/Method';
import type {Run} from '../../widget/page/Run';
import type {GoodsForm} from '../goods/GoodsForm';
import type {FormPage} from './FormPage';
import type {ShipmentUI} from './ShipmentUI';

/** What shipments and receipts are sent with alike. */
export const commonFields = ({form, page: {position}}: Run<GoodsForm, FormPage>) => ({
  orderId: form.orderId,
  detailId: form.detailId,
  sourceId: form.sourceId,
  signalType: Method.getNetworkType(),
  longitude: position.longitude,
  latitude: position.latitude,
  outStageTime: form.leaveFactoryTime,
  remark: form.remark,
});

/** Every field that a shipment may be sent with: `new ReqX(fieldsOf(run))` takes those that it declares. */
export const fieldsOf = (run: Run<ShipmentUI, FormPage>) => {
  const {form} = run;
  return {
    ...commonFields(run),
    faceIdentifyFlag: form.faceIdentifyFlag,

    weightDetails: form.getCargoIdWeightData(),
    grossWeightDetails: form.getGrossWeightDetails(),
    tareWeightDetails: form.getTareWeightDetails(),
    deliverWeightArray: form.getDeliverWeightArray(),
    containerNoJsonArray: form.getEContainer(),
    despatchDocumentNumber: form.despatchDocumentNumber,

    picUrlsJsonArrayObj: form.imagesWaybill,
    picUrls2JsonArrayObj: form.imagesCarPerson,
    trailerPicUrlsJsonArr: form.imagesTrailer,
    peopleVehicleVideoArrayObj: form.peopleVehicleVideoArrayObj,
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
  };
};
