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
import {OfferRow} from '../../widget/form/OfferRow';
import {look} from '../../widget/look';
import {Notice} from '../../widget/Notice';
import {ReqQueryMyServiceFeePolicyCouponApp} from '../coupon/couponRequests';
import {useCouponOffer} from '../coupon/useCouponOffer';
import {useEvent} from '../form/events';
import {useCheck, useChoice, useDecision, useForm, useFormAnswer} from '../form/FormContext';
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

interface Prompt {
  right: string;
  below: string;
}

/** What the price still depends on. */
const promptFor = (isBid: boolean, isBatch: boolean, heavy?: string, bid?: string): Prompt | undefined => {
  if (isBid && !(amount(bid) > 0)) return {right: '请在上方填写报价', below: '待填写报价后展示'};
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
  const {boss} = useChoice('payee');
  const [isTicked, tick] = useDecision(false);

  const info = useFormAnswer(
    vehicleId && new ReqQueryPolicyServiceFeeInfo({orderId, heavy, carrierBidingMoney, vehicleId}),
    {keeps: true},
  );
  const isOffered = Boolean(vehicleId) && info?.existEffectiveProduct === '1';
  const isBought = isOffered && isTicked;
  const mayUseCoupons = withCoupons && !boss?.carrierBossId;
  const guaranteeFee = info?.actualPaymentMoney;
  /** Without a coupon, the user wants none of those proposed. */
  const [picked, setPicked] = useDecision<{coupon?: EPickUserCoupon} | undefined>(undefined, guaranteeFee);
  const coupons = useFormAnswer(
    mayUseCoupons && isOffered && new ReqQueryMyServiceFeePolicyCouponApp({orderId, guaranteeFee}),
    {keeps: true},
  );

  useEffect(() => form.take(EAgreementType.FREIGHT, isBought), [form, isBought]);
  useEvent('event_freight_insurance_coupon', ({data: {value}}) =>
    setPicked({coupon: value.userCouponId ? Object.assign(new EPickUserCoupon(), value) : undefined}),
  );

  const fee = amount(guaranteeFee);
  const choose = (): Discount & {couponId?: string; policyId?: string} => {
    if (!mayUseCoupons || !coupons) return withoutDiscount(fee);
    if (picked?.coupon) return {...byCoupon(fee, picked.coupon), couponId: picked.coupon.userCouponId};
    const proposed = Object.assign(new EPickUserCoupon(), coupons, {
      couponTypeId: '2',
      couponUnitMoney: coupons.couponMoney,
    });
    if (coupons.advancePolicyId) {
      const off = NumUtil.halfup(proposed.pickMoney2(fee));
      const label = off > 0 ? `立减${shortest(off)}元` : '';
      return {fee: Math.max(NumUtil.halfup(fee - off), 0), label, policyId: coupons.advancePolicyId};
    }
    if (picked || !coupons.userCouponId) return withoutDiscount(fee);
    return {...byCoupon(fee, proposed), couponId: coupons.userCouponId};
  };
  const discount = choose();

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

  useCheck('freight', pick => {
    pick.serviceFeePolicyFlag = isBought ? '1' : '';
    pick.serviceFeePolicyPolicyCouponId = (isBought && discount.couponId) || '';
    pick.advanceServiceFeePolicyId = (isBought && discount.policyId) || '';
    return true;
  });

  if (!isOffered || !info) return null;
  const turn = () => {
    tick(!isBought);
    onEvent({pageId: 'qd', tableId: 'qd_yfbz', requestParam: {orderId}});
    const tableId = isBought ? 'qdy_yfbz_qxxz' : 'qdy_yfbz_xz';
    if (source === 0) onEvent({pageId: 'qdy', tableId, requestParam: {orderid: orderId}});
  };
  const prompt = promptFor(source === 1, Boolean(batchType), heavy, carrierBidingMoney);
  const original = amount(info.originalServiceFree);
  const most = info.maxCompensateMoney || '0';
  return (
    <OfferRow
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
    </OfferRow>
  );
};
