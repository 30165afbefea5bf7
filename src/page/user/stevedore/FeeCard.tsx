/*
 * Lays out a card whose head holds an optional badge, the waybill's number and a status, above the
 * given rows and whatever the caller nests inside.
 */
import type {ReactNode} from 'react';
import {StyleSheet, Text, View} from 'react-native';
import {Constant} from '../../../core/Constant';
import {Card} from '../../widget/Card';
import type {CommonItemE} from '../../widget/commonPage/CommonBody';
import {CommonItem} from '../../widget/commonPage/CommonItem';

interface FeeCardProps {
  orderId?: string;
  /** Stands before the waybill's number. */
  badge?: ReactNode;
  /**
   * Without it the status is an empty text, and the number takes the room.
   */
  status?: {text: string; color: string};
  rows: CommonItemE[];
  /**
   * Handed to the card as a whole, not to its head or rows.
   */
  onPress?: () => void;
  children?: ReactNode;
}

/** A claim, or one of its audits, in a list. */
export const FeeCard = ({orderId, badge, status, rows, onPress, children}: FeeCardProps) => (
  <Card style={styles.card} onPress={onPress}>
    <View style={styles.head}>
      {badge}
      <Text style={styles.orderId}>运单号：{orderId}</Text>
      <Text style={[styles.status, {color: status?.color}]}>{status?.text}</Text>
    </View>
    <CommonItem data={rows} />
    {children}
  </Card>
);

/**
 * `flex: 1` on `orderId` pushes the status to the right edge, however short the number is.
 */
const styles = StyleSheet.create({
  card: {paddingBottom: 6},
  head: {
    minHeight: 44,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 6,
    marginHorizontal: 14,
    marginBottom: 4,
    borderBottomWidth: 0.5,
    borderBottomColor: Constant.color_e3e3e3,
  },
  orderId: {flex: 1, fontSize: 14, fontWeight: '500', color: Constant.color_333333},
  status: {fontSize: 14},
});
