import {useEffect, useState} from 'react';
import {Text} from 'react-native';
import {LanguageType} from '../../../core/language/LanguageType';
import {onEvent} from '../../../core/tracking/Tracking';
import {amount, NumUtil} from '../../../core/utils/NumUtil';
import {EAgreementType} from '../../common/agreement/EAgreementType';
import {EPickUserCoupon} from '../../common/coupon/EPickUserCoupon';
import {UserType} from '../../common/login/UserType';
import {explainPersonal} from '../../common/protection/explainPersonal';
import {OfferRow} from '../../widget/form/OfferRow';
import {look} from '../../widget/look';
import {Notice} from '../../widget/Notice';
import {ReqMyPersonalAccidentPolicyCouponApp} from '../coupon/couponRequests';
import {useCouponOffer} from '../coupon/useCouponOffer';
import {useEvent} from '../form/events';
import {
  useCheck,
  useChoice,
  useCurrentAnswer,
  useDecision,
  useForm,
  useFormAnswer,
} from '../form/FormContext';
import {byCoupon, byDefaultCoupon, byEquity, byReduction, type Discount, withoutDiscount} from './discount';
import {GiftBanner} from './GiftBanner';
import {
  type CarrierPersonalAccidentPolicyMoney,
  ReqCarrierPersonalAccidentPolicyMoney,
  ReqQueryCarrierOrderEnquity,
} from './personalRequests';
import {useReductionRecord} from './useReductionRecord';

interface Ids {
  couponId?: string;
  policyId?: string;
  ruleId?: string;
}

const coverOf = ({
  actualPolicyFee,
  accidentalDeathInsuranceAmount: cover,
}: CarrierPersonalAccidentPolicyMoney) =>
  LanguageType.isLanguageWY()
    ? `${actualPolicyFee} يۈەنگە ${cover && Math.round(Number(cover) * 10_000)} يۈەنلىك جىسمانىي بىخەتەرلىك كاپالىتى سېتىۋالالايسىز`
    : `${actualPolicyFee}元购买${cover}万元人身安全保障`;

/** The protection of the driver himself. A claim gets no discounts on it, and its use is not recorded. */
export const OrderPersonalProtectionView = ({isClaimed = false}: {isClaimed?: boolean}) => {
  const form = useForm();
  const {record, source} = form;
  const {orderId} = record;
  const {heavy = '', carrierBidingMoney} = useChoice('amount');
  const {boss} = useChoice('payee');
  const [isTicked, setTicked] = useState(false);

  const request = new ReqCarrierPersonalAccidentPolicyMoney({orderId, heavy, carrierBidingMoney});
  const {shown: price, ask} = useCurrentAnswer(request, {refused: 'toast'});
  const isOffered = price?.isPersonalAccidentPolicy === '1';
  const isFixed = ['1', '2'].includes(price?.personalAccidentPolicyCompulsoryFlag ?? '');
  const isBought = isFixed || (isOffered && isTicked);
  const isCarrier = UserType.isCarrier();
  const hasDiscounts = !isClaimed && isCarrier && source === 0 && isOffered && !boss?.carrierBossId;
  const guaranteeFee = price?.actualPolicyFee;
  /** Without a coupon, the user wants none of those proposed. */
  const [picked, setPicked] = useDecision<{coupon?: EPickUserCoupon} | undefined>(undefined, guaranteeFee);
  const equity = useFormAnswer(
    hasDiscounts && new ReqQueryCarrierOrderEnquity({orderId, heavy, guaranteeFee}),
    {keeps: true},
  );
  const coupons = useFormAnswer(
    hasDiscounts && new ReqMyPersonalAccidentPolicyCouponApp({orderId, guaranteeFee: guaranteeFee || '0'}),
    {keeps: true},
  );

  useEffect(() => form.take(EAgreementType.PERSONAL, isBought), [form, isBought]);
  useEvent('event_insurance_coupon_select', ({type, value}) => {
    if (type !== 0 || isFixed) return;
    setPicked({coupon: value.userCouponId ? Object.assign(new EPickUserCoupon(), value) : undefined});
  });

  const fee = amount(guaranteeFee);
  const isGift = Boolean(
    !isFixed && !picked?.coupon && !coupons?.advancePolicyId && coupons?.advanceCouponId && hasDiscounts,
  );
  const choose = (): Discount & Ids => {
    if (!hasDiscounts) return withoutDiscount(fee);
    if (picked?.coupon) return {...byCoupon(fee, picked.coupon), couponId: picked.coupon.userCouponId};
    if (equity?.orderYwEquityFlag === '1') return {...byEquity(fee, equity), ruleId: equity.ruleId};
    if (isFixed || !coupons) return withoutDiscount(fee);
    if (coupons.advancePolicyId) return {...byReduction(fee, coupons), policyId: coupons.advancePolicyId};
    if (isGift || picked || !coupons.userCouponId) return withoutDiscount(fee);
    return {...byDefaultCoupon(fee, coupons), couponId: coupons.userCouponId};
  };
  const discount = choose();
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

  useCheck('personal', async (pick, run) => {
    pick.personalAccidentPolicyFlag = isBought ? '1' : '0';
    pick.personalAccidentPolicyCouponId = (isBought && discount.couponId) || '';
    pick.advancePersonalAccidentPolicyId = (isBought && discount.policyId) || '';
    if (!isCarrier) return true;
    const givesCoupon = isBought && isGift;
    pick.ruleId = (isBought && discount.ruleId) || '';
    const now = isBought ? await ask(run) : undefined;
    pick.platformSecurityServiceFee = now?.actualPolicyFee ?? '';
    pick.pAReductionActivityCouponId = (givesCoupon && coupons?.advanceCouponId) || '';
    pick.pAReductionActivityRuleFlag = (givesCoupon && coupons?.ruleFlag) || '';
    return true;
  });

  if (!price || !isOffered) return null;
  const turn = () => {
    setTicked(!isTicked);
    if (isClaimed) return;
    onEvent({
      pageId: 'OrderPersonalProtectionView',
      tableId: `needService${source}`,
      requestParam: {orderId, proActId: coupons?.advancePolicyId},
    });
    onEvent({pageId: 'qd', tableId: 'qd_rsaqbz', requestParam: {orderId}});
    const tableId = isTicked ? 'qdy_rsaqbz_qxxz' : 'qdy_rsaqbz_xz';
    if (source === 0) onEvent({pageId: 'qdy', tableId, requestParam: {orderid: orderId}});
  };
  return (
    <OfferRow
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
      {isGift && coupons && (
        <GiftBanner briefly="人身保障" count={coupons.safeCount} coupons={coupons} service="人身安全保障" />
      )}
      {isFixed && <Notice refused text={LanguageType.getTxt('本单托运方要求承运方购买人身安全保障服务')} />}
    </OfferRow>
  );
};

/** The same on a claim. */
export const OrderScanPersonalProtectionView = () => <OrderPersonalProtectionView isClaimed />;
