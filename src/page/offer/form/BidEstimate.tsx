/*
 * Shows what a bid would earn and sees that its fee goes along with it. The price and quantity in
 * the form make up a trial request, whose answer feeds the estimate. On submission the check asks
 * for the fee again through the same hook and writes it into the pick.
 */
import {StyleSheet, Text, View} from 'react-native';
import {amount} from '../../../core/utils/NumUtil';
import {colour, look} from '../../widget/look';
import {usePickCheck, useChoice, useForm} from '../../pick/form/FormContext';
import {calcPremiumFreight, QueryPlatformDispatchFeeTrialCalculation} from '../../pick/money/premium';
import {useDispatchFee} from '../../pick/money/useDispatchFee';

/** What the bid would earn. */
export const BidEstimate = () => {
  const {order, record} = useForm();
  const {orderId} = record;
  const {heavy, carrierBidingMoney: price} = useChoice('amount');
  // A batch order needs a quantity besides the price: 118 alone is enough for a single order, but
  // not for a batch.
  const isComplete = amount(price) > 0 && (!order.isBatch || Boolean(heavy));
  const request = new QueryPlatformDispatchFeeTrialCalculation({
    orderId,
    carrierBiddingMoney: price,
    heavy: order.isBatch ? heavy : undefined,
  });
  const {trial, fee, askTrial} = useDispatchFee(isComplete && request);

  usePickCheck('fee', async (pick, run) => {
    const due = await askTrial(run);
    pick.platformDispatchMoney = due?.getDispatchMoney();
    // Without an answer the bid is refused, so none leaves with its fee unknown.
    return Boolean(due);
  });

  // Must stay below the check, which has to be registered even while there is no estimate to draw.
  if (!trial) return null;
  const quantity = amount(order.isBatch ? heavy : order.weight);
  // A quantity that is missing or not above zero counts as 1.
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
