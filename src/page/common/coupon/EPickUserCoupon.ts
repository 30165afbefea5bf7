import {amount, NumUtil} from '../../../core/utils/NumUtil';

/** What a coupon for a part of a price takes off, at most `most`. `ratio` is what is left to pay, in tenths. */
export const partOff = (price: number, ratio: string, most = '') => {
  const tenths = amount(ratio);
  // 10 and 100 both mean that nothing is left to pay.
  const left = tenths === 10 || tenths === 100 ? 0 : tenths / 10;
  const off = NumUtil.halfup(price * (1 - left));
  return most ? Math.min(off, amount(most)) : off;
};

/** A coupon of the user, or a reduction that the platform grants. */
export class EPickUserCoupon {
  userCouponId = '';
  /** Only a "2" has a `discountType`. */
  couponTypeId = '';
  couponTypeName = '';
  /** "1" an amount, "0" a part of the price. */
  discountType = '';
  couponUnitMoney = '';
  /** What is still to be paid, in tenths. */
  discountRatio = '';
  /** The most that it takes off; '' for no limit. */
  discountMoneyTop = '';
  useThreshold = '';
  validityTime = '';
  createdBy = '';
  couponType = '';
  /** Its number in the records of the payment. */
  couponRecordCode?: string;

  // Red envelopes, which can be used together.
  /** How many may be used together with this one. */
  maxCount?: string;
  /** "0": only alone. */
  haveAllowRepeat = '';
  /** What the order has to be worth. */
  minMoney = '';

  /** "1" and "3" an amount, "2" and "4" a part of the price. */
  advancePolicyType = '';
  advancePolicyId = '';
  advancePolicyMoney = '';
  advancePolicyDiscount = '';

  /** What the coupon takes off the price. */
  pickMoney(price: number) {
    if (this.couponTypeId !== '2') return 0;
    if (this.discountType === '1') return amount(this.couponUnitMoney);
    return this.discountType === '0' ? partOff(price, this.discountRatio, this.discountMoneyTop) : 0;
  }

  /** What the platform's reduction takes off. */
  pickMoney2(price: number) {
    if (['1', '3'].includes(this.advancePolicyType)) return amount(this.advancePolicyMoney);
    return ['2', '4'].includes(this.advancePolicyType) ? partOff(price, this.advancePolicyDiscount) : 0;
  }
}
