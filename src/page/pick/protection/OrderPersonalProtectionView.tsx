/*
 * Shows the row for the driver's protection and writes it into the pick. The price answer says
 * whether the protection is offered, demanded or neither; the requests for equity and coupons
 * follow from its fee. `choose` ranks the discounts for the screen, and the pick check runs it
 * again on the answers it awaits. If those answers change whether the protection is bought, the
 * pick is refused and the user has to confirm anew.
 */
import {useEffect} from 'react';
import {Text} from 'react-native';
import {LanguageType} from '../../../core/language/LanguageType';
import {onEvent} from '../../../core/tracking/Tracking';
import {amount, NumUtil} from '../../../core/utils/NumUtil';
import {EAgreementType} from '../../common/agreement/EAgreementType';
import {EPickUserCoupon} from '../../common/coupon/EPickUserCoupon';
import {UserType} from '../../common/login/UserType';
import {explainPersonal} from '../../common/protection/explainPersonal';
import {ProtectionRow} from '../../common/protection/ProtectionCard';
import {look} from '../../widget/look';
import {Notice} from '../../widget/Notice';
import {quiet} from '../../widget/page/exchange';
import {type EPolicyCoupon, fitsStill, ReqMyPersonalAccidentPolicyCouponApp} from '../coupon/couponRequests';
import {useCouponOffer} from '../coupon/useCouponOffer';
import {useTakesCoupons} from '../coupon/useTakesCoupons';
import {usePickCheck, useChoice, useCurrentAnswer, useDecision, useEvent, useForm} from '../form/FormContext';
import {useCharge} from '../money/useCharge';
import {byCoupon, byDefaultCoupon, byEquity, byReduction, type Discount, withoutDiscount} from './discount';
import {GiftBanner} from './GiftBanner';
import {
  type CarrierPersonalAccidentPolicyMoney,
  ReqCarrierPersonalAccidentPolicyMoney,
  ReqQueryCarrierOrderEnquity,
  type RspQueryCarrierOrderEnquity,
} from './personalRequests';
import {useReductionRecord} from './useReductionRecord';

/**
 * `choose` sets at most one of these, namely the one that belongs to the branch it took.
 */
interface Ids {
  couponId?: string;
  policyId?: string;
  ruleId?: string;
  /** There is a coupon for the next time in place of a discount. */
  gift?: EPolicyCoupon;
}

/**
 * Both flags make the protection compulsory. Without a price the flag falls back to an empty text,
 * which is not in the list.
 */
const isDemandedBy = (price?: CarrierPersonalAccidentPolicyMoney) =>
  ['1', '2'].includes(price?.personalAccidentPolicyCompulsoryFlag ?? '');

/**
 * The cover is counted in units of 10,000. A value of 50 reads 50万元 in Chinese and is multiplied
 * out to 500000 for the other language; rounding removes what the multiplication leaves behind the
 * decimal point.
 */
const coverOf = ({
  actualPolicyFee,
  accidentalDeathInsuranceAmount: cover,
}: CarrierPersonalAccidentPolicyMoney) =>
  LanguageType.isLanguageWY()
    ? `${actualPolicyFee} يۈەنگە ${cover && Math.round(Number(cover) * 10_000)} يۈەنلىك جىسمانىي بىخەتەرلىك كاپالىتى سېتىۋالالايسىز`
    : `${actualPolicyFee}元购买${cover}万元人身安全保障`;

/** The protection of the driver himself. A handover gets no discounts on it, and its use is not recorded. */
export const OrderPersonalProtectionView = ({isHandover = false}: {isHandover?: boolean}) => {
  const form = useForm();
  const {record, source} = form;
  const {orderId} = record;
  // An empty quantity still leads to a request, so there can be a price before the user has
  // entered an amount.
  const {heavy = '', carrierBidingMoney} = useChoice('amount');
  const [isTicked, tick] = useDecision(false);

  const {earlier: price, ask: askForPrice} = useCurrentAnswer(
    new ReqCarrierPersonalAccidentPolicyMoney({orderId, heavy, carrierBidingMoney}),
    {
      refused: 'toast',
    },
  );
  const isOffered = price?.isPersonalAccidentPolicy === '1';
  const isFixed = isDemandedBy(price);
  // Takes the terms as a parameter so that the pick check can put the same question to a fresh
  // answer. A demanded protection counts as bought without a tick.
  const isBoughtBy = (terms?: CarrierPersonalAccidentPolicyMoney) =>
    isDemandedBy(terms) || (terms?.isPersonalAccidentPolicy === '1' && isTicked);
  const isBought = isBoughtBy(price);
  const isCarrier = UserType.isCarrier();
  // If one of these conditions fails, neither equity nor coupons are asked for, and `choose` is
  // left with the full fee unless a picked coupon fits.
  const hasDiscounts = useTakesCoupons() && isCarrier && !isHandover && isOffered;
  const guaranteeFee = price?.actualPolicyFee;
  /** A choice without a coupon: the user wants none of those proposed. */
  const [picked, setPicked] = useDecision<{coupon?: EPickUserCoupon} | undefined>(undefined);
  const {shown: equity, ask: askForEquity} = useCurrentAnswer(
    hasDiscounts && new ReqQueryCarrierOrderEnquity({orderId, heavy, guaranteeFee}),
  );
  const {shown: coupons, ask: askForCoupons} = useCurrentAnswer(
    hasDiscounts && new ReqMyPersonalAccidentPolicyCouponApp({orderId, guaranteeFee: guaranteeFee || '0'}),
  );

  useEffect(() => form.take(EAgreementType.PERSONAL, isBought), [form, isBought]);
  // Events of another type are passed over. A demanded protection takes no new choice of coupon,
  // either.
  useEvent('event_insurance_coupon_select', ({type, value}) => {
    if (type !== 0 || isFixed) return;
    setPicked({coupon: value.userCouponId ? Object.assign(new EPickUserCoupon(), value) : undefined});
  });

  // The first match wins: a picked coupon that still fits, equity, a reduction, a coupon for next
  // time, then the proposed coupon. A reordering changes both the fee and the id that is sent.
  const choose = (fee: number, rank?: RspQueryCarrierOrderEnquity, list?: EPolicyCoupon): Discount & Ids => {
    const chosen = picked?.coupon;
    if (fitsStill(chosen, list)) return {...byCoupon(fee, chosen), couponId: chosen.userCouponId};
    if (rank?.orderYwEquityFlag === '1') return {...byEquity(fee, rank), ruleId: rank.ruleId};
    // A demanded protection ends here at the full fee; only the two cases above can lower it.
    if (isFixed || !list) return withoutDiscount(fee);
    if (list.advancePolicyId) return {...byReduction(fee, list), policyId: list.advancePolicyId};
    // The gift does not lower this fee. It shows the banner and sends its own fields with the
    // pick.
    if (list.advanceCouponId) return {...withoutDiscount(fee), gift: list};
    // An object without a coupon means that the user declined, so the proposal must not come back.
    if ((picked && !chosen) || !list.userCouponId) return withoutDiscount(fee);
    return {...byDefaultCoupon(fee, list), couponId: list.userCouponId};
  };
  const fee = amount(guaranteeFee);
  const discount = choose(fee, equity, coupons);
  // Without a price no amount is given, so an unknown fee is not taken for 0.
  const isSeen = useCharge('personal', price && NumUtil.round(discount.fee));
  useReductionRecord('OrderPersonalProtectionView', discount.policyId);

  useCouponOffer(
    'personal',
    isBought && !isFixed && hasDiscounts && coupons
      ? {
          count: coupons.rootArray?.length ?? 0,
          id: discount.couponId ?? '',
          off: discount.off ?? 0,
          tip: discount.tip,
          fee: guaranteeFee ?? '',
        }
      : undefined,
  );

  usePickCheck('personal', async (pick, run) => {
    // Asked even if nothing is bought, because the protection may have become compulsory in the
    // meantime. In that case the question is `quiet`, and a missing answer does not stop the pick.
    const found = await askForPrice(run, isBought ? undefined : quiet);
    if (isBought && !found) return false;
    // Works in both directions. If the screen shows no purchase and the answer now has the flag 1,
    // true meets false and the pick is refused; the same happens if a ticked offer is gone.
    if (isBoughtBy(found) !== isBought) return run.refuse('人身安全保障信息已更新，请确认后重新提交');
    const due = isBought ? found : undefined;
    // The arguments are evaluated in order, so the coupons are asked only after the equity has
    // been awaited. If either is missing, `choose` goes on without it.
    const bought =
      due &&
      choose(amount(due.actualPolicyFee), await askForEquity(run, quiet), await askForCoupons(run, quiet));
    pick.personalAccidentPolicyFlag = bought ? '1' : '0';
    pick.personalAccidentPolicyCouponId = bought?.couponId ?? '';
    pick.advancePersonalAccidentPolicyId = bought?.policyId ?? '';
    // These fields are written for a carrier only. `platformSecurityServiceFee` is the fee before
    // any discount, whereas `isSeen` below gets the discounted one.
    if (isCarrier) {
      pick.ruleId = bought?.ruleId ?? '';
      pick.platformSecurityServiceFee = due?.actualPolicyFee ?? '';
      pick.pAReductionActivityCouponId = bought?.gift?.advanceCouponId ?? '';
      pick.pAReductionActivityRuleFlag = bought?.gift?.ruleFlag ?? '';
    }
    // Without a purchase there is no fee to have seen, and the check passes.
    return !bought || isSeen(run, bought.fee);
  });

  if (!price || !isOffered) return null;
  const turn = () => {
    tick(!isTicked);
    // The tick is already changed; a handover only skips the records that follow.
    if (isHandover) return;
    onEvent({
      pageId: 'OrderPersonalProtectionView',
      tableId: `needService${source}`,
      requestParam: {orderId, proActId: coupons?.advancePolicyId},
    });
    onEvent({pageId: 'qd', tableId: 'qd_rsaqbz', requestParam: {orderId}});
    // `isTicked` still has the value from before the press, so true stands for removing the tick.
    const tableId = isTicked ? 'qdy_rsaqbz_qxxz' : 'qdy_rsaqbz_xz';
    if (source === 0) onEvent({pageId: 'qdy', tableId, requestParam: {orderid: orderId}});
  };
  return (
    <ProtectionRow
      explain={() => explainPersonal(price)}
      isChosen={isBought}
      isFixed={isFixed}
      oldPrice={discount.fee !== fee && NumUtil.round(fee)}
      price={NumUtil.round(discount.fee)}
      tag={discount.label}
      title="人身安全保障"
      onPress={turn}
    >
      <Text style={look.label}>{coverOf(price)}</Text>
      {discount.gift && (
        <GiftBanner
          briefly="人身保障"
          count={discount.gift.safeCount}
          coupons={discount.gift}
          service="人身安全保障"
        />
      )}
      {isFixed && <Notice refused text={LanguageType.getTxt('本单托运方要求承运方购买人身安全保障服务')} />}
    </ProtectionRow>
  );
};

/** The driver's own protection on the form that takes over an order. */
export const OrderScanPersonalProtectionView = () => <OrderPersonalProtectionView isHandover />;
