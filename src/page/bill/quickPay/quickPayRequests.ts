import {ResultData} from '../../../core/http/ResultData';
import {number, pagedService, service, text} from '../../../core/http/service';
import {amount} from '../../../core/utils/NumUtil';
import {EPickUserCoupon, partOff} from '../../common/coupon/EPickUserCoupon';

/** A part of the freight is paid at once. */
export class ReqSettleApplyQuickPay extends service(
  'oms-app/order/receive/settleApplyQuickPay',
  {detailId: text, orderId: text, userCouponId: text},
  ResultData,
) {}

/** Coupons for the fee of that: "2" those that fit, "3" the others. */
export class ReqQueryCouponListDataService extends pagedService(
  'ims-app/coupon/carrierUserAdvanceCouponService',
  {type: text, money: text, current: number, couponIds: text, size: 10, serviceFlag: '1'},
  EPickUserCoupon,
) {}

/** What a coupon takes off the fee. */
export const computeMoneyBill = (coupon: EPickUserCoupon, fee: number) =>
  coupon.couponTypeId === '7' && coupon.discountType === '0'
    ? partOff(fee, coupon.discountRatio, coupon.discountMoneyTop)
    : amount(coupon.couponUnitMoney);
