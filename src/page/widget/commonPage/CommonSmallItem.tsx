/*
 * Draws one row of a card from up to four parts: label, two values and a component of the
 * caller's. Absent parts are left out, and the rounding flags shape the row as the top or bottom
 * of its card.
 */
import {StyleSheet, Text, View} from 'react-native';
import {colour, look} from '../look';
import type {CommonItemE} from './CommonBody';

/**
 * `uniqueAllLabel` is left out because `CommonItem` handles such rows itself and never passes them
 * here.
 */
interface CommonSmallItemProps extends Omit<CommonItemE, 'uniqueAllLabel'> {
  /**
   * Both flags are true for a card of a single row.
   */
  roundTop?: boolean;
  roundBottom?: boolean;
}

/** One row: a label at the left, values and whatever else at the right. */
export const CommonSmallItem = ({
  label,
  value1,
  value2,
  color = colour.text,
  bold = false,
  onPress,
  uniqueComponent,
  lineLength = 0,
  height,
  roundTop,
  roundBottom,
}: CommonSmallItemProps) => {
  // Only the number 0 has an effect. A height of 50 shows the row as usual and does not size it.
  if (height === 0) return null;
  // A label with nothing beside it may use the full width instead of half. An empty text counts as
  // a value, so `value1: ''` keeps the limit.
  const isAlone = !isPresent(value1) && !isPresent(value2) && !uniqueComponent;
  // Used for both values, so with `onPress` each of them is a link in the action colour, whatever
  // `color` says.
  const drawValue = (value: string | number) => (
    <Text
      accessibilityRole={onPress && 'link'}
      style={[bold ? look.name : look.text, styles.value, {color: onPress ? colour.action : color}]}
      onPress={onPress}
    >
      {value}
    </Text>
  );
  // The parts are tested with `isPresent`, not by truthiness, so a value of 0 is drawn as "0".
  return (
    <View
      style={[
        styles.row,
        lineLength > 0 && styles.line,
        roundTop && styles.roundTop,
        roundBottom && styles.roundBottom,
      ]}
    >
      {isPresent(label) && (
        <Text style={[look.label, styles.label, isAlone && styles.alone, bold && styles.bold]}>{label}</Text>
      )}
      {isPresent(value1) && drawValue(value1)}
      {isPresent(value2) && drawValue(value2)}
      {uniqueComponent}
    </View>
  );
};

/** An empty text keeps its place. */
const isPresent = <T,>(text: T): text is NonNullable<T> => text !== undefined && text !== null;

/**
 * `alone` and `bold` only work because they follow `label` in the style array: they override its
 * 50% limit and its weight of 500.
 */
const styles = StyleSheet.create({
  row: {
    minHeight: 36,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: 10,
    paddingHorizontal: 14,
    paddingVertical: 4,
    backgroundColor: colour.card,
  },
  roundTop: {borderTopLeftRadius: 8, borderTopRightRadius: 8},
  roundBottom: {borderBottomLeftRadius: 8, borderBottomRightRadius: 8},
  line: {borderBottomWidth: 1, borderBottomColor: '#eee'},
  label: {flexShrink: 0, maxWidth: '50%', fontWeight: '500', textAlign: 'left'},
  alone: {maxWidth: '100%'},
  bold: {fontWeight: 'bold', color: colour.text},
  // At the right, but the lines of a long text begin below each other.
  value: {flexShrink: 1, marginLeft: 'auto'},
});
