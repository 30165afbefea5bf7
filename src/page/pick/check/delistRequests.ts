/*
 * Declares the requests that take an order, one for a single order and one for a batch for each of
 * three roles: carrier, vehicle owner and enterprise. Their fields are put together from shared
 * groups, and all answer with RspEOrderID. Spreading keeps the order of the keys, so the place of
 * a group in the literal decides the place of its fields. Moving a group, or a field within it,
 * changes every request that uses it.
 */
import {ResultData} from '../../../core/http/ResultData';
import {given, service} from '../../../core/http/service';

/** What the back end answers a pick. */
export class RspEOrderID extends ResultData {
  /**
   * May be empty; the success screen then gets the order id of the form's record.
   */
  orderId = '';
  /** "1": the unloading place has a fence. */
  receiveAddressFenceFlag = '';
  /**
   * Passed on only while the fence flag is "1"; otherwise the success screen gets "-1".
   */
  fenceDistance = '';
}

/** The part of the freight that is paid as electricity or another new energy. */
export const electric = given(
  'electricityType',
  'electricityCalculateType',
  'electricityMoney',
  'electricityRatio',
  'newEnergyType',
  'newEnergyCalculateType',
  'newEnergyRatio',
  'newEnergyMoney',
);

// The fields stand in the order of the wire, which differs a little from one service to the other.

const carrierStart = given(
  'vehicleId',
  'haveSupportSdOilCard',
  'sdOilCardFlag',
  'sdOilCardRatio',
  'sdOilCardOfferRatio',
  'userCouponIds',
  'oilCalculateType',
  'oilFixedCredit',
  'oilCardOrGas',
  'sdGasCardRatio',
  'bondMoneyCouponId',
  'carrierPolicyFlag',
  'gasFixedCredit',
  'policyCouponId',
  'advancePolicyId',
  'healthCodeUrl',
  'travelCodeUrl',
  'cardNum',
  'activityId',
  'personalAccidentPolicyFlag',
  'personalAccidentPolicyCouponId',
  'advancePersonalAccidentPolicyId',
  'businessPromotionOilType',
  'ruleId',
  'platformSecurityServiceFee',
  'esignFlag',
  'carrierCompulsoryFlag',
  'appLongitude',
  'appLatitude',
  'policyReductionActivityCouponId',
  'pAReductionActivityCouponId',
  'policyReductionActivityRuleFlag',
  'pAReductionActivityRuleFlag',
  'delistMethod',
  'selectOilType',
);

/**
 * Kept apart from carrierStart because something stands between them: imageCode for a single
 * order, the plan fields for a batch.
 */
const carrierEnd = given(
  'serviceFeePolicyFlag',
  'serviceFeePolicyPolicyCouponId',
  'advanceServiceFeePolicyId',
  'platformDispatchMoney',
  'expectedDespatchTimeStr',
  'configOilPlan',
);

/**
 * Used by the batch requests of all three roles, and by none for a single order.
 */
const plan = given('planId', 'orderPlanFlag');

/** A carrier, a single order. */
export class ReqPickCyrOrderDelist extends service(
  'oms-app/order/carrier/carrierOrderDelist',
  {...electric, ...given('orderId'), ...carrierStart, ...given('imageCode'), ...carrierEnd},
  RspEOrderID,
  'encrypted',
) {}

/** A carrier, a part of a batch order. */
export class ReqPickCyrHugeOrderDelist extends service(
  'oms-app/order/carrier/carrierHugeOrderDelist',
  {...electric, ...given('orderId', 'heavy'), ...carrierStart, ...plan, ...carrierEnd},
  RspEOrderID,
) {}

/**
 * Unlike the carrier's group, it names the driver and has isAdvance, while the policy coupons and
 * activity fields are absent.
 */
const ownerStart = given(
  'driverUserId',
  'vehicleId',
  'haveSupportSdOilCard',
  'sdOilCardFlag',
  'sdOilCardRatio',
  'sdOilCardOfferRatio',
  'userCouponIds',
  'isAdvance',
  'oilCalculateType',
  'oilFixedCredit',
  'gasFixedCredit',
  'oilCardOrGas',
  'sdGasCardRatio',
  'bondMoneyCouponId',
  'carrierPolicyFlag',
  'healthCodeUrl',
  'travelCodeUrl',
  'personalAccidentPolicyFlag',
  'businessPromotionOilType',
  'esignFlag',
  'carrierCompulsoryFlag',
  'appLongitude',
  'appLatitude',
  'delistMethod',
  'selectOilType',
);

/**
 * Follows ownerStart directly in a single order, and the plan fields in a batch.
 */
const ownerEnd = given(
  'serviceFeePolicyFlag',
  'platformDispatchMoney',
  'expectedDespatchTimeStr',
  'configOilPlan',
);

/** A vehicle owner, or a carrier who drives for one. */
export class ReqPickBossCyrOrderDelist extends service(
  'oms-app/order/bossCarrier/bossCarrierOrderDelist',
  {...electric, ...given('orderId'), ...ownerStart, ...ownerEnd},
  RspEOrderID,
  'encrypted',
) {}

/**
 * Differs from the single order by heavy and the plan fields, and is declared without 'encrypted',
 * as are the other batch requests.
 */
export class ReqPickBossHugeOrderDelist extends service(
  'oms-app/order/bossCarrier/bossCarrierHugeOrderDelist',
  {...electric, ...given('orderId', 'heavy'), ...ownerStart, ...plan, ...ownerEnd},
  RspEOrderID,
) {}

/**
 * The driver goes by mobile number here, not by user id. The enterprise requests have neither the
 * electricity fields nor those for oil and gas.
 */
const enterpriseStart = given('orderId', 'driverMobile', 'vehicleId', 'userCouponIds', 'bondMoneyCouponId');
const enterpriseMiddle = given(
  'carrierPolicyFlag',
  'personalAccidentPolicyFlag',
  'carrierCompulsoryFlag',
  'delistMethod',
);
/**
 * Separate from the middle group so that a batch can put its plan fields between the two.
 */
const enterpriseEnd = given('serviceFeePolicyFlag', 'platformDispatchMoney', 'expectedDespatchTimeStr');

/** A logistics enterprise. */
export class ReqPickCysOrderDelist extends service(
  'oms-app/order/bigCarrier/bigCarrierOrderDelist',
  {...enterpriseStart, ...enterpriseMiddle, ...enterpriseEnd},
  RspEOrderID,
  'encrypted',
) {}

/**
 * heavy comes after the whole first group here, whereas the other two roles send it right after
 * orderId.
 */
export class ReqBigCarrierHugeOrderDelist extends service(
  'oms-app/order/bigCarrier/bigCarrierHugeOrderDelist',
  {...enterpriseStart, ...given('heavy'), ...enterpriseMiddle, ...plan, ...enterpriseEnd},
  RspEOrderID,
) {}
