import {LanguageType} from '../../../core/language/LanguageType';
import {amount, NumUtil} from '../../../core/utils/NumUtil';
import type {AdvanceInfoRsp, EAdvanceType} from './AdvanceInfoRsp';
import type {AdvanceServiceMoney} from './feeRequests';

/** A coupon that the carrier has chosen for the service fee. */
export class CouponInfo {
  userCouponId = '';
  couponMoney = '';
  /** The fee for which it was chosen: it may not hold for another one. */
  serverMoney = '';
}

/** What a way costs, as it is shown: the old amount is struck through. */
export interface FeeText {
  caption?: string;
  old?: string;
  now: string;
}

const whole = (money: number) => String(Math.round(money));
const cents = (money: number) => NumUtil.round(Math.max(money, 0));

/** Which coupon goes out with the prepayment, if any: his own, the platform's, or the one that it has chosen for him. */
export const couponFields = (offer: AdvanceInfoRsp, way?: EAdvanceType, chosen?: CouponInfo) => {
  if (way?.type === '2') return {};
  if (chosen) return {userCouponIds: chosen.userCouponId};
  if (offer.couponAmountType) {
    const {couponAmountType, cutAdvanceCouponId, couponMoney} = offer;
    return {couponAmountType, cutAdvanceCouponId, couponMoney};
  }
  return offer.userCouponId && way?.type === '1' ? {userCouponIds: offer.userCouponId} : {};
};

/** The service fee. `answer` is what the back end gives for the way, as soon as it is there. */
export const feeOf = (offer: AdvanceInfoRsp, answer?: AdvanceServiceMoney) =>
  amount(answer ? answer.realAdvanceServiceMoney : offer.newAdvanceServiceMoney);

/** The service fee in words, wherever it stands: in the way that is chosen and in the row of the coupon. */
export const feesOf = (
  offer: AdvanceInfoRsp,
  way?: EAdvanceType,
  answer?: AdvanceServiceMoney,
  chosen?: CouponInfo,
) => {
  const base = feeOf(offer);
  const fee = feeOf(offer, answer);
  /** Whether the fee for both ways together is known. Until then it lies between 0 and the fee for cash. */
  const isBothKnown = way?.type === '3' && answer !== undefined;

  const {userCouponIds} = couponFields(offer, way, chosen);
  const worth = chosen ? amount(chosen.couponMoney) : offer.getDiscountMoney(fee);
  const discount = userCouponIds ? Math.min(worth, fee) : 0;

  const cash: FeeText = {now: `¥${whole(base)}`};
  const both: FeeText = {now: isBothKnown ? `¥${fee}` : `¥0~¥${whole(fee)}`};
  const range = isBothKnown ? '¥' : '¥0-¥';
  const isReduced = !userCouponIds && offer.isCouponShow() && offer.couponAmountType !== '5';
  if (userCouponIds) {
    Object.assign(cash, {old: `¥${base}`, now: `¥${cents(base - worth)}`});
    if (chosen) Object.assign(both, {old: range + fee, now: range + cents(fee - worth)});
  } else if (isReduced) {
    const caption = offer.couponContext;
    const cashNow = offer.getCouponToServerMoney(base);
    Object.assign(cash, {caption, old: `¥${base}`, now: `¥${cents(cashNow)}`});
    const bothNow = reducedFee(offer, answer) ?? cashNow;
    Object.assign(both, {caption, old: range + fee, now: range + cents(bothNow)});
  }
  const badge = userCouponIds ? '优惠券折扣' : isReduced ? '立减优惠' : '';
  return {fee, discount, cash, both, badge: badge && LanguageType.getTxt(badge)};
};

/** The fee after the platform's reduction, which the back end gives for all kinds but one. */
const reducedFee = (offer: AdvanceInfoRsp, answer?: AdvanceServiceMoney) => {
  if (!answer) return undefined;
  if (offer.couponAmountType === '3') {
    return Math.max(Math.round(amount(answer.realAdvanceServiceMoney) - amount(offer.couponMoney)), 0);
  }
  return answer.cutAfterAdvanceServiceMoney ? amount(answer.cutAfterAdvanceServiceMoney) : undefined;
};

/** 5 or 12.5 */
export const shortMoney = (money: number) => String(Number(money.toFixed(2)));

/** As the host's coupon screen and the back end take a fee. */
export const wholeFee = whole;
