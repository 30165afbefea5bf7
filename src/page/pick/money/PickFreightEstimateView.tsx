import {StyleSheet, Text, View} from 'react-native';
import {amount} from '../../../core/utils/NumUtil';
import {colour, look} from '../../widget/look';
import {UIButton} from '../../widget/UIButton';
import {usePickCheck, useForm} from '../form/FormContext';
import {FreightSum} from './FreightSum';
import {type Estimate, useEstimate} from './useEstimate';

interface PickFreightEstimateViewProps {
  /** For orders by the box: tells what one earns before any is chosen. */
  beginsWithOne?: boolean;
  /** Whether such an order can be taken here. If not, the user is told why. */
  accepts?: (order: Pick<Estimate, 'freightType' | 'platformSelectedFlag'>) => boolean;
}

/** What the pick earns, once that is known. */
const PickFreightEstimateView = ({beginsWithOne = false, accepts}: PickFreightEstimateViewProps) => {
  const {order, record} = useForm();
  // Without a row for it the quantity is that of the order.
  const whole = order.isBatch ? record.bacthWeight || '1' : undefined;
  const estimate = useEstimate(beginsWithOne ? '0' : whole);
  const {isKnown, price, total, fee, findTrial, isFeeSeen, askFreightType} = estimate;
  usePickCheck('fee', async (pick, run) => {
    const trial = await findTrial(run);
    if (!trial) return false;
    // First whether the order can be taken at all, then what it costs.
    if (accepts) {
      const freightType = await askFreightType(run);
      if (freightType === undefined || !accepts({...trial, freightType})) return false;
    }
    pick.platformDispatchMoney = trial.getDispatchMoney();
    return isFeeSeen(run, pick.platformDispatchMoney);
  });
  return (
    <View style={styles.texts}>
      {isKnown && amount(price) > 0 ? (
        <>
          <FreightSum label="运费预计" sum={`¥${total}`} unit="元/车" />
          {amount(fee) > 0 && <Text style={look.hint}>已扣除运费差价(运营成本) {fee}元</Text>}
        </>
      ) : null}
    </View>
  );
};

/** The foot of a form at a fixed price: what it earns, and the button that takes the order. */
export const PickFreightBar = ({text, ...estimate}: PickFreightEstimateViewProps & {text: string}) => {
  const form = useForm();
  return (
    <View style={styles.bar}>
      <PickFreightEstimateView {...estimate} />
      <UIButton
        borderRadius={22}
        fontSize={16}
        style={styles.button}
        text={text}
        onPress={() => void form.submit()}
      />
    </View>
  );
};

const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 10,
    padding: 14,
    borderTopWidth: 0.5,
    borderTopColor: colour.line,
    backgroundColor: colour.card,
  },
  texts: {flex: 1, gap: 2},
  button: {minWidth: 140},
});
