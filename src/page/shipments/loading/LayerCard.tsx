/*
 * Draws one layer of a load as a card: a head with the layer's number and place, the batch number,
 * and the name of the goods. The same card serves for looking and for choosing. Without `choose`
 * the batch row is disabled, has neither box nor arrow and stays blank when there is no batch;
 * with it the row is a button that shows 请选择 until a batch is there. The card keeps no state, so
 * what a press changes is up to its owner.
 */
import type {ReactNode} from 'react';
import {StyleSheet, Text, View} from 'react-native';
import {Card} from '../../widget/Card';
import {colour, look} from '../../widget/look';
import {UIImage} from '../../widget/picture/UIImage';
import {UITouchableOpacity} from '../../widget/UITouchableOpacity';
import type {EOrderBatchNo} from './batchRequests';

interface LayerCardProps {
  /**
   * An empty `stackLayerNo` drops the whole head, and `action` with it. Otherwise the number is
   * read with `Number`: "1" gives 最底层或最前面, "3" gives 从下到上第3层或从前到后第3排.
   */
  layer: EOrderBatchNo;
  /** At the right of the head. */
  action?: ReactNode;
  /** Chooses the batch. */
  choose?: () => void;
}

/** Where a layer lies: some count from 0. */
const getLayerDesc = (layer: number) =>
  layer <= 1 ? '最底层或最前面' : `从下到上第${layer}层或从前到后第${layer}排`;

/** One layer of the load. */
export const LayerCard = ({layer: {stackLayerNo, batchNo, goodsName}, action, choose}: LayerCardProps) => (
  <Card style={styles.card}>
    {stackLayerNo !== '' && (
      <View style={styles.row}>
        <Text style={styles.badge}>{stackLayerNo}</Text>
        <Text numberOfLines={2} style={[look.name, styles.grows]}>
          {`第${stackLayerNo}层（${getLayerDesc(Number(stackLayerNo))}）`}
        </Text>
        {action}
      </View>
    )}
    <Text style={look.label}>批次号（板坯或者钢卷号）</Text>
    <UITouchableOpacity
      accessibilityLabel={choose && `选择第${stackLayerNo}层批次号`}
      accessibilityRole={choose ? 'button' : 'none'}
      disabled={!choose}
      style={[styles.row, choose && look.box]}
      onPress={choose}
    >
      <Text numberOfLines={3} style={[look.text, styles.grows, !batchNo && {color: colour.hint}]}>
        {batchNo || (choose ? '请选择' : '')}
      </Text>
      {choose && <UIImage source="base_right_arrow_gray" style={styles.arrow} />}
    </UITouchableOpacity>
    <View style={styles.row}>
      <Text style={look.label}>对应货物名称</Text>
      <Text numberOfLines={2} style={[look.text, styles.grows, styles.goods]}>
        {goodsName}
      </Text>
    </View>
  </Card>
);

const styles = StyleSheet.create({
  card: {gap: 10, padding: 14},
  row: {flexDirection: 'row', alignItems: 'center', gap: 8},
  badge: {...look.tag, minWidth: 20, paddingVertical: 3, textAlign: 'center'},
  grows: {flex: 1},
  goods: {textAlign: 'right'},
  arrow: {width: 10, height: 18},
});
