/*
 * Draws a small bar filled to the picked share of a batch order, with the share written inside and
 * the remaining amount beside it.
 */
import {StyleSheet, Text, View} from 'react-native';
import {Constant} from '../../../core/Constant';
import {amount} from '../../../core/utils/NumUtil';
import type {RspRecommendSourceItem} from './RspRecommendSourceItem';
import {colour} from '../../widget/look';

/** How much of a big load other carriers have taken. */
export const PickedProgress = ({itemData}: {itemData: RspRecommendSourceItem}) => {
  // The bar is capped but the label is not: 130 fills the bar and still reads 已抢130%.
  const percent = amount(itemData.delistWeightProportion);
  return (
    <View style={styles.row}>
      <View style={styles.bar}>
        <View style={[styles.picked, percent > 0 && styles.readable, {width: `${Math.min(percent, 100)}%`}]}>
          <Text numberOfLines={1} style={styles.label}>
            已抢{percent}%
          </Text>
        </View>
      </View>
      <Text numberOfLines={1} style={styles.remaining}>
        {itemData.remainWeightDescription}
      </Text>
    </View>
  );
};

const HEIGHT = 14;

/**
 * At 5 percent the fill would be about 6 of 118 wide, so the least width of 40 makes room for the
 * label. At 0 that does not apply: the fill has no width and clips its label away.
 */
const styles = StyleSheet.create({
  row: {flexDirection: 'row', alignItems: 'center', gap: 6},
  bar: {
    width: 118,
    height: HEIGHT,
    borderRadius: HEIGHT / 2,
    overflow: 'hidden',
    backgroundColor: '#FFE3DA',
  },
  picked: {height: HEIGHT, overflow: 'hidden', backgroundColor: Constant.color_fb6b40},
  readable: {minWidth: 40},
  label: {paddingLeft: 5, fontSize: 9, lineHeight: HEIGHT, color: Constant.color_white},
  remaining: {flexShrink: 1, fontSize: 11, color: colour.label},
});
