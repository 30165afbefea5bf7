import {StyleSheet, Text, View} from 'react-native';
import {Constant} from '../../../core/Constant';
import type {CommonItemE} from './CommonBody';

interface CommonSmallItemProps extends Omit<CommonItemE, 'uniqueAllLabel'> {
  roundTop?: boolean;
  roundBottom?: boolean;
}

/** One row: a label at the left, values and whatever else at the right. */
export const CommonSmallItem = ({
  label,
  value1,
  value2,
  uniqueComponent,
  lineLength = 0,
  height,
  roundTop,
  roundBottom,
}: CommonSmallItemProps) => {
  if (height === 0) return null;
  return (
    <View
      style={[
        styles.row,
        lineLength > 0 && styles.line,
        roundTop && styles.roundTop,
        roundBottom && styles.roundBottom,
      ]}
    >
      {isPresent(label) && <Text style={styles.label}>{label}</Text>}
      {isPresent(value1) && <Text style={styles.value}>{value1}</Text>}
      {isPresent(value2) && <Text style={styles.value}>{value2}</Text>}
      {uniqueComponent}
    </View>
  );
};

/** An empty text keeps its place. */
const isPresent = (text?: string | null) => text !== undefined && text !== null;

const styles = StyleSheet.create({
  row: {
    minHeight: 36,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingHorizontal: 14,
    paddingVertical: 4,
    backgroundColor: Constant.color_white,
  },
  line: {borderBottomWidth: 1, borderBottomColor: '#eee'},
  roundTop: {borderTopLeftRadius: 8, borderTopRightRadius: 8},
  roundBottom: {borderBottomLeftRadius: 8, borderBottomRightRadius: 8},
  label: {flexShrink: 0, fontSize: 14, fontWeight: '500', color: Constant.color_66666},
  value: {flex: 1, fontSize: 14, textAlign: 'right', color: Constant.color_333333},
});
