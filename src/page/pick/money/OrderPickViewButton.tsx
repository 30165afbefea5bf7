import {StyleSheet, Text, View} from 'react-native';
import {useEffect} from 'react';
import {LanguageType} from '../../../core/language/LanguageType';
import {amount as numberOf, NumUtil} from '../../../core/utils/NumUtil';
import {gradient} from '../../widget/gradient';
import {colour, look} from '../../widget/look';
import {quiet} from '../../widget/page/exchange';
import {UIButton} from '../../widget/UIButton';
import type {PickRun} from '../check/Pick';
import {useCheck, useChoice, useCurrentAnswer, useForm, useFormAnswer} from '../form/FormContext';
import {ReqQueryOrderInfoToDelistPage} from '../amount/amountRequests';
import type {EBondMoney} from './EBondMoney';
import {OfferGuaranteeRatioTips} from './GuaranteeRatioTips';
import {calcPremiumFreight, QueryPlatformDispatchFeeTrialCalculation} from './premium';

/** In how many days the freight is paid. */
export const termOf = ({isCycle, cycle}: Partial<EBondMoney> = {}) =>
  isCycle === '2' || (isCycle === '1' && cycle) ? `${cycle}天内` : '';

/** What the user will earn, as far as it is known. `atFirst` is the quantity before one is chosen. */
export const useEstimate = (atFirst?: string) => {
  const {choices, order, record} = useForm();
  const {orderId} = record;
  const {heavy = atFirst} = useChoice('amount');
  const {enterprise} = useChoice('payee');
  const isEnterprise = Boolean(enterprise);
  const info = useFormAnswer(
    new ReqQueryOrderInfoToDelistPage({
      orderId,
      driverReplaceBigCarrierDelistFlag: isEnterprise ? '1' : '',
    }),
    {keeps: true},
  );
  // The fee for a part of a batch order depends on how much that is.
  const isAsked = order.isBatch ? heavy : info;
  const request = new QueryPlatformDispatchFeeTrialCalculation({orderId, heavy});
  const {latest, shown: trial} = useCurrentAnswer(isAsked && request);
  const price = info ? info.priceForSelected : order.price;
  const quantity = numberOf(heavy || order.weight);
  const freightType = record.freightType || info?.freightType || '';
  const fee = trial?.getDispatchMoney() ?? '';
  useEffect(() => choices.put({dispatchFee: fee}), [choices, fee]);
  const askFee = async (run: PickRun) => {
    if (order.isBatch && !heavy) return fee;
    const now = latest ?? (await run.load(request, quiet));
    return now ? now.getDispatchMoney() : fee;
  };
  return {
    price,
    fee,
    /** The fee for what is picked at this press. */
    askFee,
    freightType,
    quantity: quantity > 0 ? quantity : 1,
    isEnterprise,
    isKnown: Boolean(trial),
    platformSelectedFlag: trial?.platformSelectedFlag,
    total: price && calcPremiumFreight(price, '0', freightType, quantity > 0 ? quantity : 1, fee),
  };
};

export type Estimate = ReturnType<typeof useEstimate>;

interface OrderPickViewButtonProps {
  estimate: Estimate;
  onPress: () => void;
  /** Without it no premium can be offered. */
  onPremiumBidPress?: () => void;
}

/** The foot of a pick form: what it earns, and the button that takes the order. */
export const OrderPickViewButton = ({estimate, onPress, onPremiumBidPress}: OrderPickViewButtonProps) => {
  const {price, fee, askFee, freightType, isEnterprise, isKnown, total} = estimate;
  const term = termOf(useChoice('bondMoney'));
  useCheck('fee', async (record, run) => {
    record.platformDispatchMoney = run.form.premium?.fee || (await askFee(run));
    return true;
  });
  const isCharter = freightType === '0';
  const unit = `元${isKnown || isCharter ? '/车' : ''}${isEnterprise ? '(含税)' : ''}`;
  return (
    <>
      <OfferGuaranteeRatioTips />
      <View style={styles.bar}>
        <View style={styles.texts}>
          <Text style={look.text}>
            {isKnown ? '运费预计' : `${isCharter ? '包车' : '单价'}：`}
            <Text style={look.amount}>{isKnown ? (total && `¥${total}`) || '--' : NumUtil.round(price)}</Text>
            {unit}
          </Text>
          {isKnown && numberOf(fee) > 0 && <Text style={look.hint}>已扣除运费差价(运营成本) {fee}元</Text>}
          {term ? (
            <Text style={look.hint}>
              此运单预计卸货完成<Text style={styles.term}>{term}</Text>结款
            </Text>
          ) : null}
        </View>
        <View style={styles.buttons}>
          {onPremiumBidPress && (
            <UIButton
              borderColor={colour.waiting}
              borderRadius={22}
              style={[styles.button, premiumGround]}
              text="我要加价"
              onPress={onPremiumBidPress}
            />
          )}
          <UIButton
            borderRadius={22}
            style={[styles.button, !onPremiumBidPress && styles.wide]}
            text={LanguageType.getTxt('确认抢单')}
            onPress={onPress}
          />
        </View>
      </View>
    </>
  );
};

const premiumGround = gradient([colour.waiting, colour.refused], 'to right');

const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'flex-end',
    alignItems: 'center',
    gap: 8,
    paddingHorizontal: 14,
    paddingVertical: 8,
    backgroundColor: colour.card,
  },
  texts: {flexGrow: 1, flexShrink: 1, flexBasis: 130, gap: 2},
  term: {color: colour.waiting},
  // They stay together: on a narrow screen below the texts.
  buttons: {flexDirection: 'row', gap: 8},
  button: {minWidth: 110, paddingHorizontal: 10},
  wide: {minWidth: 140},
});
