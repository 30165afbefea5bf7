/*
 * Lets the user set with two buttons how many boxes of a container order he takes. The number left
 * comes from the service and caps the count while he taps. Each accepted change is announced to
 * the rest of the form, and the check registered under 'amount' judges the count at the pick and
 * writes it there.
 */
import {useState} from 'react';
import {StyleSheet, Text, View} from 'react-native';
import {ResultData} from '../../../core/http/ResultData';
import {service, text} from '../../../core/http/service';
import {Method} from '../../../core/Method';
import {amount} from '../../../core/utils/NumUtil';
import {FormRow} from '../../widget/form/FormRow';
import {colour, look} from '../../widget/look';
import {load} from '../../widget/page/exchange';
import {useNeededAnswer} from '../../widget/page/useNeededAnswer';
import {UITouchableOpacity} from '../../widget/UITouchableOpacity';
import {usePickCheck, useForm} from '../form/FormContext';

class EContainerHugeOrderCargoData extends ResultData {
  containerName = '';
  /** Boxes that nobody has taken yet. */
  remainWeight = '';
}

class ReqQueryContainerHugeOrderCargoData extends service(
  'oms-app/order/source/queryContainerHugeOrderCargoData',
  {hugeOrderId: text},
  EContainerHugeOrderCargoData,
) {}

/** As many as a vehicle carries. */
const MOST = 2;

/** How many boxes of a container order the user takes. */
export const OrderPickNumberOfBearingBoxesView = () => {
  const {page, record, fire} = useForm();
  const {orderId: hugeOrderId} = record;
  // Starts at 0, but change accepts nothing below 1, so once a box is added the count does not
  // return to 0.
  const [count, setCount] = useState(0);
  const [cargo, askForCargo] = useNeededAnswer(new ReqQueryContainerHugeOrderCargoData({hugeOrderId}), {
    refused: 'toast',
  });
  const left = amount(cargo?.remainWeight);

  // The limit can be passed in because left belongs to the render in which the button was drawn.
  // After waiting for an answer, add has a newer number than that.
  const change = (next: number, most = left) => {
    if (next < 1 || next > most) return;
    setCount(next);
    fire('event_order_heavy_change', {heavy: String(next)});
  };
  const add = async () => {
    // Asks again only if the first request brought nothing, this time through the page's load.
    const found = cargo ?? (await askForCargo({load: exchange => load(page, exchange)}));
    change(count + 1, amount(found?.remainWeight));
  };

  // The first problem that applies is the one shown, so the order of the list matters. With 5
  // boxes left the buttons allow a count of 3; that passes the first test, fails the second
  // against MOST, and the pick stops with its toast. A count of 0 gets past both and is caught by
  // the last.
  usePickCheck('amount', pick => {
    const problems: [boolean, string][] = [
      [count > left, '摘单箱数不能大于剩余箱数！'],
      [count > MOST, '最多摘单2箱！'],
      [count === 0, '箱数不能为0！'],
    ];
    const problem = problems.find(([isThere]) => isThere)?.[1];
    if (problem) Method.showToast(problem);
    else pick.bacthWeight = String(count);
    return !problem;
  });

  // Until the service has answered, a general description of the container stands in for the name
  // and remainder.
  const note = cargo ? `${cargo.containerName} 剩余${cargo.remainWeight}箱` : '20英尺普柜';
  return (
    <FormRow label="预计承载箱数" note={note}>
      <Step label="减少" text="-" onPress={() => change(count - 1)} />
      <Text style={[look.name, styles.count]}>{count}</Text>
      <Step label="增加" text="+" onPress={() => void add()} />
      <Text style={[look.text, styles.unit]}>箱</Text>
    </FormRow>
  );
};

/**
 * The label gives the button a spoken name, as the bare sign says little to a screen reader.
 */
const Step = ({label, text: sign, onPress}: {label: string; text: string; onPress: () => void}) => (
  <UITouchableOpacity accessibilityLabel={label} style={styles.step} onPress={onPress}>
    <View>
      <Text style={look.heading}>{sign}</Text>
    </View>
  </UITouchableOpacity>
);

const styles = StyleSheet.create({
  step: {
    width: 44,
    height: 36,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 4,
    backgroundColor: colour.box,
  },
  unit: {marginLeft: 6},
  count: {minWidth: 36, textAlign: 'center'},
});
