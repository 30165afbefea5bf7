/*
 * Works out whether the cargo can be protected, whether the user has a say in it, and what it
 * costs after at most one discount. Queries for state, price, coupons, activity and cards depend
 * on each other, and a falsy request stands for a query that does not apply yet. The form's
 * choices carry the card between this hook and the card offer. The same choose function prices the
 * row and, inside buy, the fresh answers at submission, so both follow one ranking.
 */
import {useEffect} from 'react';
import {amount, NumUtil} from '../../../core/utils/NumUtil';
import {type DictConfigRes, ReqQueryDictConfig} from '../../common/dictConfig';
import {EPickUserCoupon} from '../../common/coupon/EPickUserCoupon';
import {UserType} from '../../common/login/UserType';
import {quiet} from '../../widget/page/exchange';
import type {PickRun} from '../check/Pick';
import {type EPolicyCoupon, fitsStill, ReqInsuranceCoupon} from '../coupon/couponRequests';
import {useCouponOffer} from '../coupon/useCouponOffer';
import {useTakesCoupons} from '../coupon/useTakesCoupons';
import {useChoice, useCurrentAnswer, useDecision, useEvent, useForm} from '../form/FormContext';
import type {Choices} from '../form/PickForm';
import {useCharge} from '../money/useCharge';
import {
  type DiscountCard,
  type ECarrierPolicyState,
  ReqQueryCarrierPolicyMoney,
  ReqQueryCarrierPolicyState,
  ReqQueryMyPolicyActivity,
  ReqQueryPeloraCard,
  ReqQueryPolicyActivityCouponMoney,
} from './cargoRequests';
import {byCard, byCoupon, byDefaultCoupon, byReduction, type Discount, withoutDiscount} from './discount';

/** The platform's list of vehicles that need no protection. */
const UNPROTECTED_VEHICLES = 'DUZARI_CARRIER_POLICY_WHITE_PLATE_NUMBER';

/** The coupons count a standing order to buy as a demand, though the user may still refuse. */
const isBoughtAnyhow = (state?: ECarrierPolicyState) =>
  [state?.compulsoryCarrierPolicy, state?.autoBuyFlag, state?.carrierCompulsoryFlag].includes('1');

/**
 * A vehicle chosen on the form goes before the earlier one.
 */
const plateOf = ({vehicle, earlierVehicle}: Pick<Choices, 'vehicle' | 'earlierVehicle'>) =>
  (vehicle ?? earlierVehicle)?.plateNumber;

/**
 * A record's value may hold more than the one plate, as the plate is looked for inside it. Without
 * a plate or a list nothing is excepted and the offer stands.
 */
const isExcepted = (plate?: string, list?: DictConfigRes) =>
  Boolean(plate && list?.records.some(({value}) => value.includes(plate)));

const isOfferedBy = (state?: ECarrierPolicyState) => state?.isCarrierPolicy === '1';

/** What the protection of the cargo costs the user, with the one discount that counts. */
export const useCargoOffer = (isTicked: boolean, hasDiscounts: boolean, bySet: boolean) => {
  const {choices, record, source} = useForm();
  const {orderId, batchType} = record;
  const setId = bySet ? record.setId : undefined;
  const plate = plateOf({vehicle: useChoice('vehicle'), earlierVehicle: useChoice('earlierVehicle')});
  const {heavy, carrierBidingMoney} = useChoice('amount');
  const card = useChoice('card');
  // The hook comes first in the expression on purpose: behind hasDiscounts it would be skipped for
  // a handover and break the order of hooks.
  const takesCoupons = useTakesCoupons() && hasDiscounts;
  const isOwnCarrier = hasDiscounts && UserType.isCarrier() && !UserType.relevanceBoss();

  const {shown: state, ask: askForState} = useCurrentAnswer(new ReqQueryCarrierPolicyState({orderId, setId}));
  const {shown: price, ask: askForPrice} = useCurrentAnswer(
    new ReqQueryCarrierPolicyMoney({orderId, setId, heavy: heavy ?? '', carrierBidingMoney}),
  );
  // The back end expects this with each price, though nothing shows the answer.
  useCurrentAnswer(price && !setId && new ReqQueryPolicyActivityCouponMoney({orderId, heavy: heavy ?? ''}));
  // The list of excepted vehicles is fetched just for a protection that is demanded without
  // consignorChoosesCarrierPolicy. In other cases no vehicle is excepted.
  const hasExceptions = state?.compulsoryCarrierPolicy === '1' && state.consignorChoosesCarrierPolicy !== '1';
  const exceptions = useCurrentAnswer(
    hasExceptions && new ReqQueryDictConfig({dictCode: UNPROTECTED_VEHICLES}),
  );

  const isFixed = Boolean(state && !state.isCanSelect());
  const isOffered = isOfferedBy(state) && !isExcepted(plate, exceptions.shown);
  // A tick alone is not enough: if the offer goes away, for instance with an excepted plate,
  // isBought turns false although the tick remains.
  const isBought = isOffered && (isFixed || isTicked);
  const mayUseCoupons = takesCoupons && state?.carrierCompulsoryFlag !== '1';
  const guaranteeFee = price?.guaranteeFee;
  /** The chosen coupon. It counts only as long as the same card is on the form. */
  const [choice, setChoice] = useDecision<{coupon?: EPickUserCoupon; card?: DiscountCard}>({});
  const {shown: coupons, ask: askForCoupons} = useCurrentAnswer(
    mayUseCoupons &&
      isOffered &&
      price &&
      new ReqInsuranceCoupon({
        orderId,
        heavy: heavy ?? '',
        guaranteeFee,
        compulsoryPolicy: isBoughtAnyhow(state) ? '1' : '0',
        thirdPremium: price.thirdPremium,
      }),
  );
  const {latest: activity} = useCurrentAnswer(
    isOwnCarrier &&
      source !== 2 &&
      state &&
      new ReqQueryMyPolicyActivity({orderId, setId, compulsoryPolicy: state.compulsoryCarrierPolicy}),
  );
  const {latest: cards} = useCurrentAnswer(
    takesCoupons && isOwnCarrier && isOffered && new ReqQueryPeloraCard({orderId}),
  );

  // A card already in use goes onto the form as if chosen, so choose applies it without a press.
  // In all other cases, a missing answer included, the card is cleared.
  useEffect(() => {
    const {discountCardInfo: info} = cards ?? {};
    const isInUse = info?.discountCardUseFlag === '1' && info.discountCardFlag === '1';
    choices.put({cards: info, card: isInUse ? info.discountCardArray?.[0] : undefined});
  }, [cards, choices]);
  useEvent('event_insurance_coupon_select', ({type, value}) => {
    if (type !== 1 || !mayUseCoupons) return;
    // An empty userCouponId means that the user wants no coupon. The plain value is copied into an
    // EPickUserCoupon because byCoupon calls its pickMoney method.
    const coupon = value.userCouponId ? Object.assign(new EPickUserCoupon(), value) : undefined;
    // With a coupon, the user does not need the card that he was about to buy.
    const isForSale = choices.now.cards?.discountCardUseFlag !== '1';
    if (coupon && isForSale) choices.put({card: undefined});
    // The card is read after the put above, so the coupon is tied to what is left on the form.
    // Tied to the removed card, it would fail the comparison in choose and never count.
    setChoice({coupon, card: choices.now.card});
  });

  // Discounts do not add up; the first that applies wins: chosen coupon, card, platform reduction,
  // gift, proposed coupon. With a fee of 50, a card of ratio 0.8 gives 40 even if the reply also
  // holds a reduction. A gift leaves the fee whole and is merely marked.
  const choose = (
    fee: number,
    list: EPolicyCoupon | undefined,
  ): Discount & {couponId?: string; policyId?: string; card?: DiscountCard; isGift?: boolean} => {
    const {coupon} = choice;
    if (mayUseCoupons && choice.card === card && fitsStill(coupon, list)) {
      return {...byCoupon(fee, coupon), label: '优惠券抵扣', couponId: coupon.userCouponId};
    }
    if (card) return {...byCard(fee, amount(card.discountRatio)), card};
    if (!mayUseCoupons || !list) return withoutDiscount(fee);
    if (list.advancePolicyId) return {...byReduction(fee, list, ''), policyId: list.advancePolicyId};
    if (list.advanceCouponId) return {...withoutDiscount(fee), isGift: true};
    if (!list.userCouponId) return withoutDiscount(fee);
    return {...byDefaultCoupon(fee, list), couponId: list.userCouponId};
  };
  const fee = amount(guaranteeFee);
  const discount = choose(fee, coupons);
  /** The price of a part of an order is known once the user has said how much he takes. */
  const isWaiting = Boolean(batchType) && heavy !== undefined && !(amount(heavy) > 0);
  // Until the price is settled, useCharge gets undefined and not a fee of 0.
  const isTold = isOffered && price && !isWaiting;
  const isSeen = useCharge('cargo', isTold ? NumUtil.round(discount.fee) : undefined);

  /** What the user buys at this press, 'nothing' included. Undefined: he has to see something first. */
  const buy = async (run: PickRun) => {
    // Without a state the row was not on screen. A protection that the user may refuse is then
    // simply not bought, but one that he cannot refuse stops the pick, so that he does not pay for
    // something he has not seen.
    if (!state) {
      const found = await askForState(run, quiet);
      if (!isOfferedBy(found) || found?.isCanSelect()) return 'nothing';
      await run.refuse('货物安全保障信息已更新，请确认后重新提交');
      return undefined;
    }
    if (!isBought) return 'nothing';
    // Which vehicle it is may have become known at this press.
    if (isExcepted(plateOf(choices.now), await exceptions.ask(run, quiet))) return 'nothing';
    // Asked again because the price on screen may be out of date. No answer ends in undefined,
    // which stops the pick, unlike 'nothing', which lets it go on.
    const due = await askForPrice(run);
    if (!due) return undefined;
    const bought = choose(amount(due.guaranteeFee), await askForCoupons(run, quiet));
    // Compares the fee due now with the one shown. If the user has not seen it, nothing is bought
    // at this press and the check ends.
    return (await isSeen(run, bought.fee)) ? {...bought, cargoMoney: due.cargoMoney} : undefined;
  };

  // The coupon line is offered only while the protection is being bought. Undefined withdraws it,
  // for example when the user removes his tick.
  useCouponOffer(
    'cargo',
    mayUseCoupons && isBought && coupons
      ? {
          count: amount(coupons.size),
          id: discount.couponId ?? '',
          off: discount.off ?? 0,
          tip: discount.tip,
          fee: guaranteeFee ?? '',
          compulsoryPolicy: state?.compulsoryCarrierPolicy || '0',
        }
      : undefined,
  );

  return {buy, state, price, fee, discount, coupons, activity, isFixed, isOffered, isBought, isWaiting};
};
