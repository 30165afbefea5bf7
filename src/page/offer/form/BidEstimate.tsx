import {useEffect} from 'react';
import {StyleSheet, Text, View} from 'react-native';
import {amount} from '../../../core/utils/NumUtil';
import {colour, look} from '../../widget/look';
import {quiet} from '../../widget/page/exchange';
import {useAnswer} from '../../widget/page/useAnswer';
import {useCheck, useChoice, useForm} from '../../pick/form/FormContext';
import {calcPremiumFreight, QueryPlatformDispatchFeeTrialCalculation} from '../../pick/money/premium';

/** What the bid would earn. */
export const BidEstimate = () => {
  const {choices, order, record} = useForm();
  const {orderId} = record;
  const {heavy, carrierBidingMoney: price} = useChoice('amount');
  const isComplete = amount(price) > 0 && (!order.isBatch || Boolean(heavy));
  const request = new QueryPlatformDispatchFeeTrialCalculation({
    orderId,
    carrierBiddingMoney: price,
    heavy: order.isBatch ? heavy : undefined,
  });
  const trial = useAnswer(isComplete && request);
  const fee = trial?.getDispatchMoney() ?? '';
  useEffect(() => choices.put({dispatchFee: fee}), [choices, fee]);

  useCheck('fee', async (pick, run) => {
    // Who presses right after typing has no answer for his price yet.
    const now = trial ?? (await run.load(request, quiet));
    pick.platformDispatchMoney = now?.getDispatchMoney() ?? '';
    return true;
  });

  if (!trial) return null;
  const quantity = amount(order.isBatch ? heavy : order.weight);
  const total = calcPremiumFreight(price, '0', order.freightType, quantity > 0 ? quantity : 1, fee);
  return (
    <View style={styles.row}>
      <View>
        <Text style={look.text}>运费预计</Text>
        {amount(fee) > 0 && <Text style={look.hint}>已扣除运费差价(运营成本){fee}元</Text>}
      </View>
      <Text style={look.text}>
        <Text style={look.amount}>{total}</Text>元/车
      </Text>
    </View>
  );
};

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    justifyContent: 'space-between',
    alignItems: 'center',
    padding: 14,
    backgroundColor: colour.card,
  },
});
