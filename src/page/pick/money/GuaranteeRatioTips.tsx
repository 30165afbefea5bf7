/*
 * Tells the user which part of the freight comes as guarantee money or coupons. The query is built
 * from the order and the amount now in the form, and its answer is turned into one sentence for a
 * notice. A type that isn't in the table gives no sentence.
 */
import {ResultData} from '../../../core/http/ResultData';
import {service, text, texts} from '../../../core/http/service';
import {Notice} from '../../widget/Notice';
import {useChoice, useCurrentAnswer, useForm} from '../form/FormContext';

class RsqGuaranteeRatio extends ResultData {
  /** "1" and "4" guarantee money, "2" and "3" capacity coupons. */
  guaranteeRatioType = '';
  guaranteeRatio = '';
  guaranteeMoney = '';
}

class ReqQueryGuaranteeRatio extends service(
  'oms-app/carrier/common/queryGuaranteeRatio',
  {...texts('setId'), orderId: text, ...texts('heavy', 'carrierBidingMoney')},
  RsqGuaranteeRatio,
) {}

/**
 * Empty becomes "0.00" and "12.5" becomes "12.50"; what isn't a number is returned unchanged
 * rather than as NaN.
 */
const formatCouponMoney = (money: string) => {
  const value = Number(money || 0);
  return Number.isNaN(value) ? money : value.toFixed(2);
};

const textOf = ({
  guaranteeRatioType: type,
  guaranteeRatio: ratio,
  guaranteeMoney: money,
}: RsqGuaranteeRatio) => {
  // Cuts percent signs and blanks off the end, so "30 %" gives "30" and the sign added below
  // appears once. If nothing remains, type "2" yields an empty share.
  const plain = ratio.replace(/[%\s]+$/, '').trim();
  const texts: Record<string, string> = {
    '1': `${ratio}%为保障金，保障金将在运费对账后由澄川汇岭专用补贴账户直接支付至您银行卡`,
    '2': plain && `${plain}%为运力券，运力券将在运费对账后直接支付至您银行卡`,
    '3': `${formatCouponMoney(money)}元为运力券，运力券将在运费对账后直接支付至您银行卡`,
    '4': `${ratio}%为保障金，保障金将在运费对账后由专用补贴账户直接支付至您银行卡`,
  };
  // An unknown type is undefined here, and the `&&` below passes that on, so no half sentence is
  // built around it.
  const share = texts[type];
  return share && `运费中的${share}，具体以对账后实际发放为准。`;
};

/** Part of the freight may come as guarantee money or as coupons. */
export const OfferGuaranteeRatioTips = () => {
  const {order, record} = useForm();
  const {orderId} = record;
  // The record of a pick has no `setId`.
  const {setId} = order;
  const {heavy, carrierBidingMoney} = useChoice('amount');
  const ratio = useCurrentAnswer(new ReqQueryGuaranteeRatio({setId, orderId, heavy, carrierBidingMoney}));
  return <GuaranteeRatioTips data={ratio.shown} />;
};

const GuaranteeRatioTips = ({data}: {data?: RsqGuaranteeRatio}) => <Notice text={data && textOf(data)} />;
