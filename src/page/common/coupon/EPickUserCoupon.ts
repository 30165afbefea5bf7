import {amount} from '../../../core/utils/NumUtil';

/** The whole amount. */
const ALL = '10.0';

/** What is left to pay, in tenths. */
const paidTenths = (ratio: string) => (ratio === ALL ? 0 : amount(ratio));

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
  /** So many at most together with this one. */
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
    if (this.discountType !== '0') return 0;
    const off = price * (1 - paidTenths(this.discountRatio) / 10);
    return this.discountMoneyTop ? Math.min(off, amount(this.discountMoneyTop)) : off;
  }

  /** What the platform's reduction takes off. */
  pickMoney2(price: number) {
    if (['1', '3'].includes(this.advancePolicyType)) return amount(this.advancePolicyMoney);
    if (!['2', '4'].includes(this.advancePolicyType)) return 0;
    return price * (1 - paidTenths(this.advancePolicyDiscount) / 10);
  }
}
