/*
 * Shows the row for the freight protection and puts the decision into the pick. The price is asked
 * for the chosen vehicle and amount, and the coupons are asked for that price. `choose` turns both
 * into a discount, once for the screen and once more in the pick check with the answers awaited
 * there, so that both follow the same rules. The check ends with `isSeen`, which decides about the
 * fee that is due.
 */
import {useEffect} from 'react';
import {Text} from 'react-native';
import {ResultData} from '../../../core/http/ResultData';
import {service, text, texts} from '../../../core/http/service';
import {LanguageType} from '../../../core/language/LanguageType';
import {onEvent} from '../../../core/tracking/Tracking';
import {amount, NumUtil, shortest} from '../../../core/utils/NumUtil';
import {EAgreementType} from '../../common/agreement/EAgreementType';
import {EPickUserCoupon} from '../../common/coupon/EPickUserCoupon';
import {explainFreight} from '../../common/protection/explainFreight';
import {ProtectionRow} from '../../common/protection/ProtectionCard';
import {look} from '../../widget/look';
import {Notice} from '../../widget/Notice';
import {quiet} from '../../widget/page/exchange';
import {type EPolicyCoupon, fitsStill, ReqQueryMyServiceFeePolicyCouponApp} from '../coupon/couponRequests';
import {useCouponOffer} from '../coupon/useCouponOffer';
import {useTakesCoupons} from '../coupon/useTakesCoupons';
import {usePickCheck, useChoice, useCurrentAnswer, useDecision, useEvent, useForm} from '../form/FormContext';
import {useCharge} from '../money/useCharge';
import {byCoupon, type Discount, withoutDiscount} from './discount';

class RspPolicyServiceFeeInfo extends ResultData {
  existEffectiveProduct = '';
  actualPaymentMoney = '';
  originalServiceFree = '';
  maxCompensateMoney = '';
}

class ReqQueryPolicyServiceFeeInfo extends service(
  'oms-app/carrier/common/queryPolicyServiceFeeInfo',
  {orderId: text, ...texts('heavy', 'carrierBidingMoney'), vehicleId: text},
  RspPolicyServiceFeeInfo,
) {}

/**
 * No answer yet counts as no offer.
 */
const isOfferedBy = (info?: RspPolicyServiceFeeInfo) => info?.existEffectiveProduct === '1';

interface Prompt {
  right: string;
  below: string;
}

/** What the price still depends on. */
const promptFor = (isBid: boolean, isBatch: boolean, heavy?: string, bid?: string): Prompt | undefined => {
  // Comes before the quantity, so a bid on a batch with both fields empty asks for the bid first.
  // The negated comparison also catches a value that is not a number.
  if (isBid && !(amount(bid) > 0)) return {right: '请在上方填写报价', below: '待填写报价后展示'};
  // Only a batch needs a quantity. With a `heavy` of 31.5 nothing is missing and the price can be
  // shown.
  if (!isBatch || amount(heavy) > 0) return undefined;
  return {right: '请在上方填写吨位', below: isBid ? '待填写报价吨位后展示' : '待填写摘单吨位后展示'};
};

/** The protection of the freight. The price goes by the vehicle. `withCoupons`: the form shows them, too. */
export const OrderFreightInsuranceView = ({withCoupons = false}: {withCoupons?: boolean}) => {
  const form = useForm();
  const {record, source} = form;
  const {orderId, batchType} = record;
  const vehicleId = useChoice('vehicle')?.vehicleId;
  const {heavy, carrierBidingMoney} = useChoice('amount');
  const [isTicked, tick] = useDecision(false);

  // Without a vehicle the argument is falsy and there is no request to send.
  const {earlier: info, ask: askForInfo} = useCurrentAnswer(
    vehicleId && new ReqQueryPolicyServiceFeeInfo({orderId, heavy, carrierBidingMoney, vehicleId}),
  );
  const isOffered = isOfferedBy(info);
  // A tick alone buys nothing: if the offer goes, the protection counts as not bought although the
  // decision is still there.
  const isBought = isOffered && isTicked;
  const mayUseCoupons = useTakesCoupons() && withCoupons;
  const guaranteeFee = info?.actualPaymentMoney;
  /** A choice without a coupon: the user wants none of those proposed. */
  const [picked, setPicked] = useDecision<{coupon?: EPickUserCoupon} | undefined>(undefined);
  // The fee is part of the request, so a changed price leads to a new question for coupons.
  const {shown: coupons, ask: askForCoupons} = useCurrentAnswer(
    mayUseCoupons && isOffered && new ReqQueryMyServiceFeePolicyCouponApp({orderId, guaranteeFee}),
  );

  // The arrow returns what `take` gives back, and React treats that as the cleanup of the effect.
  // Braces around the body would lose it.
  useEffect(() => form.take(EAgreementType.FREIGHT, isBought), [form, isBought]);
  // An event without a coupon id is stored as an object with no coupon, which differs from
  // `undefined`, where the user has not decided. `Object.assign` on a new instance gives the plain
  // event data the methods of the class.
  useEvent('event_freight_insurance_coupon', ({data: {value}}) =>
    setPicked({coupon: value.userCouponId ? Object.assign(new EPickUserCoupon(), value) : undefined}),
  );

  // The order is the rule: a picked coupon that still fits, then the reduction of an advance
  // policy, then the proposed coupon. The id returned belongs to the discount that was applied, so
  // a pick carries a coupon or a policy, not both.
  const choose = (fee: number, list?: EPolicyCoupon): Discount & {couponId?: string; policyId?: string} => {
    if (!list) return withoutDiscount(fee);
    const chosen = picked?.coupon;
    if (fitsStill(chosen, list)) return {...byCoupon(fee, chosen), couponId: chosen.userCouponId};
    // The list itself describes the proposed coupon, but names its amount `couponMoney`. Copied
    // under `couponUnitMoney`, it can be reckoned like a picked coupon.
    const proposed = Object.assign(new EPickUserCoupon(), list, {
      couponTypeId: '2',
      couponUnitMoney: list.couponMoney,
    });
    if (list.advancePolicyId) {
      // A reduction of 5 on a fee of 96 leaves 91. One of 100 would leave -4, which is raised to
      // 0.
      const off = NumUtil.halfup(proposed.pickMoney2(fee));
      const label = off > 0 ? `立减${shortest(off)}元` : '';
      return {fee: Math.max(NumUtil.halfup(fee - off), 0), label, policyId: list.advancePolicyId};
    }
    // Here the two kinds of `picked` matter: declining coupons stops the proposed one, but not the
    // reduction above, which is handled before.
    if ((picked && !chosen) || !list.userCouponId) return withoutDiscount(fee);
    return {...byCoupon(fee, proposed), couponId: list.userCouponId};
  };
  const discount = choose(amount(guaranteeFee), coupons);
  const prompt = promptFor(source === 1, Boolean(batchType), heavy, carrierBidingMoney);
  // While the offer is missing or an entry is still awaited, no amount is given, so that a
  // provisional price does not count as a charge.
  const isSeen = useCharge('freight', isOffered && !prompt ? NumUtil.round(discount.fee) : undefined);

  useCouponOffer(
    'freight',
    isBought && coupons
      ? {
          count: amount(coupons.size),
          id: discount.couponId ?? '',
          off: discount.off ?? 0,
          tip: discount.tip,
          fee: guaranteeFee ?? '',
        }
      : undefined,
  );

  // Asks again instead of relying on what the screen shows, since the price may have changed. A
  // missing price or a withdrawn offer stops the pick. A missing coupon list does not: `choose`
  // then returns the full fee, and `isSeen` judges that.
  usePickCheck('freight', async (pick, run) => {
    const none = {
      serviceFeePolicyFlag: '',
      serviceFeePolicyPolicyCouponId: '',
      advanceServiceFeePolicyId: '',
    };
    // Set before the first return, so the three fields are empty, not absent, if the protection is
    // not bought.
    Object.assign(pick, none);
    if (!isBought) return true;
    const due = await askForInfo(run);
    if (!due) return false;
    if (!isOfferedBy(due)) return run.refuse('运费保障信息已更新，请确认后重新提交');
    const {
      fee,
      couponId = '',
      policyId = '',
    } = choose(amount(due.actualPaymentMoney), await askForCoupons(run, quiet));
    Object.assign(pick, {
      serviceFeePolicyFlag: '1',
      serviceFeePolicyPolicyCouponId: couponId,
      advanceServiceFeePolicyId: policyId,
    });
    return isSeen(run, fee);
  });

  if (!isOffered || !info) return null;
  const turn = () => {
    tick(!isBought);
    onEvent({pageId: 'qd', tableId: 'qd_yfbz', requestParam: {orderId}});
    // `isBought` is still the value of this render, from before the press: true means that the
    // user is just removing the tick.
    const tableId = isBought ? 'qdy_yfbz_qxxz' : 'qdy_yfbz_xz';
    if (source === 0) onEvent({pageId: 'qdy', tableId, requestParam: {orderid: orderId}});
  };
  // The old price appears only if it is higher than the fee: 96 next to 91, but not 96 next to 96.
  const original = amount(info.originalServiceFree);
  const most = info.maxCompensateMoney || '0';
  return (
    <ProtectionRow
      explain={explainFreight}
      isChosen={isBought}
      oldPrice={original > discount.fee && NumUtil.round(original)}
      price={NumUtil.round(discount.fee)}
      tag={discount.label}
      title="运费保障"
      waitsFor={prompt?.right}
      onPress={turn}
    >
      <Text style={look.label}>
        {prompt?.below ??
          (LanguageType.isLanguageWY()
            ? `ئەڭ يۇقىرى تۆلەم سوممىسى: ${most} يۈەن`
            : `最高赔付金额：${most}元`)}
      </Text>
      {isBought && (
        <Notice
          refused
          text={LanguageType.getTxt(
            '当选购运费保障，确认装货之后不允许变更承运车辆。每一车辆在同一期间内限有1份有效运费损失保障',
          )}
        />
      )}
    </ProtectionRow>
  );
};
