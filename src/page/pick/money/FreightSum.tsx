import {StyleSheet, Text, View} from 'react-native';
import {look} from '../../widget/look';

interface FreightSumProps {
  label: string;
  sum: string;
  unit: string;
}

/** What an order pays. Where it is narrow the sum goes to the next line, together with its unit. */
export const FreightSum = ({label, sum, unit}: FreightSumProps) => (
  <View style={styles.row}>
    <Text style={look.text}>{label}</Text>
    <Text style={look.text}>
      <Text style={styles.sum}>{sum}</Text> {unit}
    </Text>
  </View>
);

const styles = StyleSheet.create({
  // What the user takes the order for.
  sum: {...look.amount, fontSize: 20},
  row: {flexDirection: 'row', flexWrap: 'wrap', alignItems: 'baseline', columnGap: 4},
});
