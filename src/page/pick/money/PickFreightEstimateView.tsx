import {StyleSheet, Text, View} from 'react-native';
import {amount} from '../../../core/utils/NumUtil';
import {look} from '../../widget/look';
import {useCheck} from '../form/FormContext';
import {useEstimate} from './OrderPickViewButton';

/** What the pick earns, once that is known. */
export const PickFreightEstimateView = () => {
  const {isKnown, total, fee} = useEstimate();
  useCheck('fee', record => {
    record.platformDispatchMoney = fee;
    return true;
  });
  return (
    <View style={styles.texts}>
      {isKnown && total ? (
        <>
          <Text style={look.text}>
            运费预计 <Text style={look.amount}>¥{total}</Text> 元/车
          </Text>
          {amount(fee) > 0 && <Text style={look.hint}>已扣除运费差价(运营成本) {fee}元</Text>}
        </>
      ) : null}
    </View>
  );
};

const styles = StyleSheet.create({texts: {flex: 1, gap: 2}});
