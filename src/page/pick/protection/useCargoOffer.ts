import {useEffect} from 'react';
import {amount} from '../../../core/utils/NumUtil';
import {ReqQueryDictConfig} from '../../common/dictConfig';
import {EPickUserCoupon} from '../../common/coupon/EPickUserCoupon';
import {UserType} from '../../common/login/UserType';
import {ReqInsuranceCoupon} from '../coupon/couponRequests';
import {useCouponOffer} from '../coupon/useCouponOffer';
import {useEvent} from '../form/events';
import {useChoice, useCurrentAnswer, useDecision, useForm, useFormAnswer} from '../form/FormContext';
import {useAnswer} from '../../widget/page/useAnswer';
import type {PickRun} from '../check/Pick';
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

/** For the coupons, a standing order to buy counts even where the user may still refuse. */
const isBoughtAnyhow = (state?: ECarrierPolicyState) =>
  [state?.compulsoryCarrierPolicy, state?.autoBuyFlag, state?.carrierCompulsoryFlag].includes('1');

/** What the protection of the cargo costs the user, with the one discount that counts. */
export const useCargoOffer = (isTicked: boolean, hasDiscounts: boolean, bySet: boolean) => {
  const {choices, record, source} = useForm();
  const {orderId} = record;
  const setId = bySet ? record.setId : undefined;
  const vehicle = useChoice('vehicle');
  const {heavy = '', carrierBidingMoney} = useChoice('amount');
  const {boss} = useChoice('payee');
  const card = useChoice('card');
  const isForOwner = Boolean(boss?.carrierBossId);
  const isOwnCarrier = hasDiscounts && UserType.isCarrier() && !UserType.relevanceBoss();

  const state = useFormAnswer(new ReqQueryCarrierPolicyState({orderId, setId}), {keeps: true});
  const {shown: price, ask} = useCurrentAnswer(
    new ReqQueryCarrierPolicyMoney({orderId, setId, heavy, carrierBidingMoney}),
  );
  // The back end expects this with each price, though nothing shows the answer.
  useFormAnswer(price && !setId && new ReqQueryPolicyActivityCouponMoney({orderId, heavy}));
  const isDemanded = state?.compulsoryCarrierPolicy === '1';
  const hasExceptions = isDemanded && state?.consignorChoosesCarrierPolicy !== '1';
  const exceptions = useAnswer(
    hasExceptions && vehicle && new ReqQueryDictConfig({dictCode: UNPROTECTED_VEHICLES}),
  );
  const plate = vehicle?.plateNumber;
  const isExcepted = Boolean(plate && exceptions?.records.some(({value}) => value.includes(plate)));

  const isFixed = Boolean(state && !state.isCanSelect());
  const isOffered = state?.isCarrierPolicy === '1' && !isExcepted;
  const isBought = isOffered && (isFixed || isTicked);
  const mayUseCoupons = hasDiscounts && source === 0 && !isForOwner && state?.carrierCompulsoryFlag !== '1';
  const guaranteeFee = price?.guaranteeFee;
  /** It goes as soon as the user chooses another card. */
  const [choice, setChoice] = useDecision<{coupon?: EPickUserCoupon; card?: DiscountCard}>({}, guaranteeFee);
  const coupons = useFormAnswer(
    mayUseCoupons &&
      isOffered &&
      price &&
      new ReqInsuranceCoupon({
        orderId,
        heavy,
        guaranteeFee,
        compulsoryPolicy: isBoughtAnyhow(state) ? '1' : '0',
        thirdPremium: price.thirdPremium,
      }),
    {keeps: true},
  );
  const activity = useFormAnswer(
    isOwnCarrier &&
      source !== 2 &&
      state &&
      new ReqQueryMyPolicyActivity({orderId, setId, compulsoryPolicy: state.compulsoryCarrierPolicy}),
  );
  const cards = useFormAnswer(isOwnCarrier && source === 0 && new ReqQueryPeloraCard({orderId}));

  useEffect(() => {
    const {discountCardInfo: info} = cards ?? {};
    const isInUse = info?.discountCardUseFlag === '1' && info.discountCardFlag === '1';
    choices.put({cards: info, card: isInUse ? info.discountCardArray?.[0] : undefined});
  }, [cards, choices]);
  useEvent('event_insurance_coupon_select', ({type, value}) => {
    if (type !== 1 || !mayUseCoupons) return;
    const coupon = value.userCouponId ? Object.assign(new EPickUserCoupon(), value) : undefined;
    // A card that the user was about to buy is not bought for nothing.
    const isForSale = choices.now.cards?.discountCardUseFlag !== '1';
    if (coupon && isForSale) choices.put({card: undefined});
    setChoice({coupon, card: choices.now.card});
  });

  const picked = choice.card === card ? choice.coupon : undefined;
  const fee = amount(guaranteeFee);
  const isGift = Boolean(!picked && !card && !coupons?.advancePolicyId && coupons?.advanceCouponId);
  const choose = (fee: number): Discount & {couponId?: string; policyId?: string; card?: DiscountCard} => {
    if (mayUseCoupons && picked) {
      return {...byCoupon(fee, picked), label: '优惠券抵扣', couponId: picked.userCouponId};
    }
    if (card) return {...byCard(fee, amount(card.discountRatio)), card};
    if (!mayUseCoupons || !coupons) return withoutDiscount(fee);
    if (coupons.advancePolicyId) {
      return {...byReduction(fee, coupons, ''), policyId: coupons.advancePolicyId};
    }
    if (isGift || !coupons.userCouponId) return withoutDiscount(fee);
    return {...byDefaultCoupon(fee, coupons), couponId: coupons.userCouponId};
  };
  const discount = choose(fee);

  /** What he pays for what he picks at this press, and for which cargo. */
  const askPrice = async (run: PickRun) => {
    const now = await ask(run);
    return {fee: choose(amount(now?.guaranteeFee)).fee, cargoMoney: now?.cargoMoney ?? ''};
  };

  useCouponOffer(
    'cargo',
    mayUseCoupons && isBought && coupons
      ? {
          count: amount(coupons.size),
          id: discount.couponId ?? '',
          off: discount.off ?? 0,
          tip: discount.tip,
          fee: guaranteeFee ?? '',
          compulsoryPolicy: state.compulsoryCarrierPolicy || '0',
        }
      : undefined,
  );

  return {askPrice, state, price, fee, discount, coupons, activity, isGift, isFixed, isOffered, isBought};
};
