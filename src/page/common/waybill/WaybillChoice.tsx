/*
 * Draws one waybill as a card that can be tapped as a whole: number and check mark, then the
 * route, then the facts beside the money. It keeps no state, so the list that shows it decides
 * which card is chosen and passes that in again after a tap.
 */
import {StyleSheet, Text, View} from 'react-native';
import {Card} from '../../widget/Card';
import {CheckMark} from '../../widget/CheckMark';
import {look} from '../../widget/look';
import {UIImage} from '../../widget/picture/UIImage';
import {RouteLine} from '../../widget/RouteLine';

/**
 * The number keys are texts at run time, so "0" and "1" find their label. Any other value, such as
 * the default empty text, finds none and leaves the line under the money blank.
 */
const freightTypes: Record<string, string> = {0: '包车价', 1: '单价'};

interface WaybillChoiceProps {
  orderId?: string;
  start: string;
  end: string;
  goods?: string;
  company?: string;
  /** When it was loaded. */
  time?: string;
  money?: string;
  /** "0": the money is for the whole vehicle, "1": per unit. */
  freightType?: string;
  /**
   * Only sets the check mark; a tap changes nothing here until the parent passes a new value.
   */
  isChosen?: boolean;
  onPress: () => void;
}

/** A waybill in the list from which the driver chooses one for a form. */
export const WaybillChoice = ({
  orderId,
  start,
  end,
  goods,
  company,
  time,
  money,
  freightType = '',
  isChosen = false,
  onPress,
}: WaybillChoiceProps) => (
  <Card style={styles.card} onPress={onPress}>
    <View style={styles.row}>
      <Text style={look.label}>{orderId}</Text>
      <CheckMark checked={isChosen} />
    </View>
    <RouteLine end={end} start={start} />
    <View style={styles.row}>
      <View style={styles.facts}>
        <Text style={look.text}>{goods}</Text>
        <Text numberOfLines={1} style={look.text}>
          {company}
        </Text>
        <View style={styles.line}>
          <UIImage source="base_order_shipmen_time" style={styles.time} />
          <Text style={look.text}>{time}</Text>
        </View>
      </View>
      <View style={styles.price}>
        <Text style={look.amount}>{money}</Text>
        <Text style={look.text}>{freightTypes[freightType]}</Text>
      </View>
    </View>
  </Card>
);

/**
 * The facts take the width beside the price, so a long company name is cut to one line instead of
 * pushing the money out.
 */
const styles = StyleSheet.create({
  card: {gap: 10, padding: 14},
  row: {flexDirection: 'row', justifyContent: 'space-between', gap: 10},
  facts: {flex: 1, gap: 6},
  line: {flexDirection: 'row', alignItems: 'center', gap: 6},
  time: {width: 16, height: 16},
  price: {alignItems: 'flex-end', gap: 4},
});
