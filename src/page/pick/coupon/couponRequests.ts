import {PageList} from '../../../core/http/PageList';
import {optional, service, text, texts} from '../../../core/http/service';
import {EPickUserCoupon} from '../../common/coupon/EPickUserCoupon';

/** The coupons for a protection, and what the platform itself takes off its price. */
export class EPolicyCoupon extends PageList<EPickUserCoupon> {
  static nested = {rootArray: [EPickUserCoupon], list: [Object]};
  /** How many fit. */
  size = '';

  // The one proposed.
  userCouponId = '';
  discountType = '';
  discountRatio = '';
  discountMoneyTop = '';
  couponMoney = '';

  // The platform's own reduction. `advancePolicyType`: "2" gives the price that is left.
  advancePolicyId = '';
  advancePolicyType = '';
  advancePolicyMoney = '';
  advancePolicyDiscount = '';

  // The coupon that comes with the purchase.
  advanceCouponId = '';
  advanceDiscountType = '';
  advanceDiscountRatioStr = '';
  advanceDiscountMoneyTop = '';
  advanceUseThreshold = '';
  advanceCouponUnitMoney = '';
  advanceCouponEndTimeStr = '';
  ruleFlag = '';
  /** "1": only after several purchases in a row. */
  orderRecordFlag = '';
  cargoCount = '';
  safeCount = '';
  remainRecordCount = '';
}

/** Whether the coupon that the user has chosen may still be used, though the price has changed. */
export const fitsStill = (
  chosen: EPickUserCoupon | undefined,
  offered: EPolicyCoupon | undefined,
): chosen is EPickUserCoupon =>
  Boolean(chosen && offered?.rootArray?.some(({userCouponId}) => userCouponId === chosen.userCouponId));

export class ReqInsuranceCoupon extends service(
  'oms-app/carrier/common/queryMyPolicyCouponApp',
  {orderId: text, ...texts('heavy', 'guaranteeFee', 'compulsoryPolicy', 'thirdPremium')},
  EPolicyCoupon,
) {}

export class ReqMyPersonalAccidentPolicyCouponApp extends service(
  'oms-app/carrier/common/queryMyPersonalAccidentPolicyCouponApp',
  {orderId: text, guaranteeFee: text},
  EPolicyCoupon,
) {}

export class ReqQueryMyServiceFeePolicyCouponApp extends service(
  'oms-app/carrier/common/queryMyServiceFeePolicyCouponApp',
  {orderId: text, guaranteeFee: optional(text)},
  EPolicyCoupon,
) {}

/** What the service for a shipper's own system costs less. */
export class RspQueryMyExtractCommissionCouponApp extends EPolicyCoupon {
  couponCode = '';
  couponRecordCode = '';
}

export class ReqQueryMyExtractCommissionCouponApp extends service(
  'oms-app/carrier/common/queryMyExtractCommissionCouponApp',
  {consignorUserId: text, sourceId: text},
  RspQueryMyExtractCommissionCouponApp,
) {}
