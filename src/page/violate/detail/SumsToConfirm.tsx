/*
 * Draws each sum it is handed with its parts in a box below, and closes with the question whether
 * to agree. It works nothing out: the money of a sum arrives as finished text, while a part's
 * number gets its two decimals here. Labels serve as keys, so they must differ within one list.
 */
import {StyleSheet, Text, View} from 'react-native';
import {colour, look} from '../../widget/look';
import type {Sum} from './liability';

/** The question before an agreement: it names each sum, and who pays whom. */
export const SumsToConfirm = ({sums}: {sums: Sum[]}) => (
  <View style={styles.content}>
    {sums.map(({label, money, parts}) => (
      <View key={label} style={styles.sum}>
        <Text style={styles.text}>
          {label}
          <Text style={styles.money}>{money}元</Text>
        </Text>
        {parts.length > 0 && (
          <View style={styles.box}>
            {parts.map(part => (
              <Text key={part.label} style={styles.text}>
                {part.label}
                <Text style={styles.money}>{part.money.toFixed(2)}元</Text>
                {part.note}
              </Text>
            ))}
          </View>
        )}
      </View>
    ))}
    <Text style={styles.text}>确定执行【同意】吗？</Text>
  </View>
);

/**
 * The colours sit on the inner texts and the box, so a label keeps the plain text style while its
 * amount stands out.
 */
const styles = StyleSheet.create({
  content: {alignSelf: 'stretch', gap: 10},
  sum: {gap: 6},
  text: {...look.text, lineHeight: 22},
  money: {color: colour.refused},
  box: {...look.box, gap: 4, backgroundColor: colour.warned},
});
