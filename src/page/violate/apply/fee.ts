import {amount} from '../../../core/utils/NumUtil';
import {TextUtils} from '../../../core/utils/TextUtils';
import type {EBreachUserName} from '../EBreachUserName';
import type {BreachForm} from './BreachForm';

interface Fee {
  /** What the carrier reads as his fee. */
  shown: string;
  tip: string;
  /** What the fee would be without the carrier's good record. */
  struck?: string;
  /** Shown in a field, though the carrier can't change it. */
  isField?: boolean;
}

export const isWithinThirtyMinutes = ({withinThirtyMinutes}: EBreachUserName) =>
  TextUtils.equals(withinThirtyMinutes, 1);

const isGuaranteed = ({dispatchGuaranteeFlag}: EBreachUserName) => TextUtils.equals(dispatchGuaranteeFlag, 1);

/** The carrier's good record frees him of the fee. */
const isExempt = (config: EBreachUserName) =>
  isWithinThirtyMinutes(config) && amount(config.exemptionNum) > 0;

/** What cancelling costs a carrier whom the platform chose, before he has loaded. */
export const cancellationFee = (config: EBreachUserName, {consensusFlag, breachMoney}: BreachForm): Fee => {
  const fee = String(breachMoney ?? '');
  if (consensusFlag === '1') return {shown: '0', tip: '您已使用双方协商一致减免违约金'};
  if (isExempt(config)) {
    return {shown: '0', struck: amount(fee) > 0 ? fee : undefined, tip: '因您信誉良好，本单已为您免除违约金'};
  }
  return isGuaranteed(config)
    ? {shown: '0', tip: '调度担保，赔偿金额线下商议', isField: true}
    : {shown: fee, tip: '不能少于200.00元', isField: true};
};

/** What is sent. A free cancellation goes out with the fee that it would have cost. */
export const submittedMoney = (config: EBreachUserName, {consensusFlag, breachMoney}: BreachForm) =>
  consensusFlag === '1' || isGuaranteed(config) ? 0 : breachMoney || 0;

/** In yuan, with two decimals at most. */
export const isValidNumber = (money: unknown) => /^(0|[1-9]\d*)(\.\d\d?)?$/.test(String(money ?? ''));

/** The driver is protected, and has not set out yet. */
export const hasPremium = ({person, deliverFlag}: EBreachUserName) =>
  amount(person?.personalAccidentPolicyMoney) > 0 && Number(deliverFlag ?? 0) === 0;

/** The carrier must say whether he gives that protection back. */
export const mayRefund = (config: EBreachUserName) =>
  hasPremium(config) && TextUtils.equals(config.person?.canRefundFlag, '1');
