import {amount, NumUtil, shortest} from '../../../core/utils/NumUtil';
import type {EPickUserCoupon} from '../../common/coupon/EPickUserCoupon';
import type {EPolicyCoupon} from '../coupon/couponRequests';

/** What a service costs after a discount. The back end works it out again: only the ids count. */
export interface Discount {
  fee: number;
  /** What a coupon takes off. */
  off?: number;
  label: string;
  /** Says how much the coupon takes off at most. */
  tip?: string;
}

const left = (fee: number) => Math.max(NumUtil.halfup(fee), 0);

const limit = (top: string) => `当前所使用折扣券最高优惠额度为${top}元，超出部分将不再进行抵扣。`;

export const withoutDiscount = (fee: number): Discount => ({fee: left(fee), label: ''});

/** A coupon that the user has chosen himself. One that takes nothing off leaves the full price. */
export const byCoupon = (fee: number, coupon: EPickUserCoupon): Discount => {
  const off = NumUtil.halfup(coupon.pickMoney(fee));
  const {discountType, discountMoneyTop: top} = coupon;
  return {
    fee: left(fee - off),
    off,
    label: '优惠券折扣',
    tip: discountType === '0' && top ? limit(top) : undefined,
  };
};

/** The platform's own reduction. */
export const byReduction = (fee: number, reply: EPolicyCoupon, unit = '元'): Discount => {
  const {advancePolicyType: type, advancePolicyMoney: money, advancePolicyDiscount} = reply;
  const labels: Record<string, string> = {
    '1': `立减${money}${unit}`,
    '2': `${advancePolicyDiscount}折`,
    '3': `随机减${money}元`,
  };
  return {fee: type === '2' ? amount(money) : left(fee - amount(money)), label: labels[type] ?? '限时优惠'};
};

/** The coupon that is proposed. Its ratio counts in whole tenths. */
export const byDefaultCoupon = (fee: number, reply: EPolicyCoupon): Discount => {
  const {discountType, discountRatio, discountMoneyTop: top, couponMoney} = reply;
  const label = '优惠券折扣';
  if (discountType === '1') return {fee: left(fee - amount(couponMoney)), off: amount(couponMoney), label};
  if (discountType !== '0') return {...withoutDiscount(fee), label};
  const tenths = Number.parseInt(discountRatio || '10', 10);
  const full = fee - NumUtil.halfup((fee * tenths) / 10);
  const off = NumUtil.halfup(top ? Math.min(full, amount(top)) : full);
  return {fee: left(fee - off), off, label, tip: top ? limit(top) : undefined};
};

/** The discount card: `ratio` of the price is still paid. */
export const byCard = (fee: number, ratio: number): Discount => ({
  fee: left(fee * ratio),
  label: `衡远卡${shortest(ratio * 10)}折`,
});

interface Equity {
  /** "1" an amount, "2" a price. */
  businessType: string;
  userMoney: string;
  discount: string;
  maxMoney: string;
}

/** What the user's rank gives him. */
export const byEquity = (fee: number, {businessType, userMoney, discount, maxMoney}: Equity): Discount => ({
  fee: businessType === '1' ? left(fee - amount(userMoney)) : userMoney ? amount(userMoney) : fee,
  label: businessType === '1' ? `优选权益享立减${userMoney}` : `优选权益享${discount}折`,
  tip: maxMoney ? limit(maxMoney) : undefined,
});
