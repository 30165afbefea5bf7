import {ResultData} from '../../../core/http/ResultData';
import {number, pagedService, service, text} from '../../../core/http/service';
import {amount, NumUtil} from '../../../core/utils/NumUtil';
import {EPickUserCoupon} from '../../common/coupon/EPickUserCoupon';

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

/** What is left to pay, in tenths. Both forms of a whole mean that nothing is. */
const partLeft = (ratio: string) => {
  const tenths = amount(ratio);
  return tenths === 10 || tenths === 100 ? 0 : tenths / 10;
};

/** What a part takes off the fee. */
export const partOff = (fee: number, ratio: string) => NumUtil.halfup(fee * (1 - partLeft(ratio)));

/** What a coupon takes off the fee. */
export const computeMoneyBill = (coupon: EPickUserCoupon, fee: number) => {
  if (coupon.couponTypeId !== '7' || coupon.discountType !== '0') return amount(coupon.couponUnitMoney);
  const off = partOff(fee, coupon.discountRatio);
  return coupon.discountMoneyTop ? Math.min(off, amount(coupon.discountMoneyTop)) : off;
};
