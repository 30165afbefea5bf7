/*
 * Lists the orders of one shared vehicle after they were shipped or unloaded: a line of totals,
 * then the successful orders, then the refused ones with their reasons. The deed selects both the
 * wording and the pair of stamps. Every order becomes an OrderCard, and its two places are drawn
 * by End.
 */
import type {ReactNode} from 'react';
import {StyleSheet, Text, View} from 'react-native';
import {Card} from '../../widget/Card';
import {colour, look} from '../../widget/look';
import {MarkedText} from '../../widget/MarkedText';
import {UIImage} from '../../widget/picture/UIImage';
import type {ShipZeroInfo} from '../form/deliverRequests';

interface SharedOrder extends ShipZeroInfo {
  /**
   * Any non-empty text puts the backup icon beside the order number.
   */
  backUpReceiveFlag?: string;
}

/** What lies over the cards. */
const stamps = {
  发货: {done: 'order_shipment_success', refused: 'order_shipment_fail'},
  卸货: {done: 'bill_steve_success', refused: 'bill_steve_fail'},
};

interface SharedOrdersProps {
  /**
   * The key is also the word printed after '成功', so a new deed needs a text that reads well there
   * as well as its two images.
   */
  deed: keyof typeof stamps;
  /**
   * A missing list counts as empty, and if both are empty nothing is drawn. With two successes,
   * '30' and '12', the line reads '成功发货*2*单 *30*吨 *12*方', where the asterisks enclose the
   * highlighted parts. Without a success, only the count of 0 is given and the totals are left
   * out.
   */
  successList?: SharedOrder[];
  failList?: SharedOrder[];
  /** In tons, and in cubic metres. */
  totalWeightOfUnit1?: string;
  totalWeightOfUnit2?: string;
}

/** The orders that shared a vehicle, and what has become of each. */
export const SharedOrders = ({
  deed,
  successList = [],
  failList = [],
  totalWeightOfUnit1 = '',
  totalWeightOfUnit2 = '',
}: SharedOrdersProps) =>
  successList.length + failList.length > 0 && (
    <>
      <MarkedText
        markStyle={styles.action}
        style={styles.total}
        text={
          successList.length
            ? `成功${deed}*${successList.length}*单 *${totalWeightOfUnit1}*吨 *${totalWeightOfUnit2}*方`
            : `成功${deed}*0*单`
        }
      />
      {successList.map(order => (
        <OrderCard key={order.orderId} order={order} stamp={stamps[deed].done} />
      ))}
      {failList.map(order => (
        <OrderCard key={order.orderId} order={order} stamp={stamps[deed].refused}>
          <Text style={styles.reason}>{`原因：${order.message}`}</Text>
        </OrderCard>
      ))}
    </>
  );

interface OrderCardProps {
  order: SharedOrder;
  stamp: string;
  /**
   * Used for the reason of a refusal; a successful order has none.
   */
  children?: ReactNode;
}

/**
 * The stamp comes last so that it is drawn over the rest of the card.
 */
const OrderCard = ({order, stamp, children}: OrderCardProps) => (
  <Card style={styles.order}>
    <View style={styles.end}>
      <Text style={look.name}>{`运单编号 ${order.orderId}`}</Text>
      {order.backUpReceiveFlag ? <UIImage source="backup" style={styles.icon} /> : null}
    </View>
    {/* The service names the two ends the other way round. */}
    <End icon="icon_start_new" place={`${order.deliverCity} ${order.deliverDis}`} />
    <End icon="icon_end_new" place={`${order.despatchCity} ${order.despatchDis}`} />
    {children}
    <UIImage source={stamp} style={styles.stamp} />
  </Card>
);

/**
 * Cuts the place to one line, so a long name can't push the rows apart.
 */
const End = ({icon, place}: {icon: string; place: string}) => (
  <View style={styles.end}>
    <UIImage source={icon} style={styles.icon} />
    <Text numberOfLines={1} style={look.text}>
      {place}
    </Text>
  </View>
);

/**
 * The stamp reaches 14 + 70 = 84 from the right edge of the card. The rows end at 14 + 80 = 94, so
 * their text stays clear of it. A change to the size of the stamp needs the same change in the
 * paddingRight of end.
 */
const styles = StyleSheet.create({
  total: {...look.text, marginTop: 12, textAlign: 'center'},
  action: {color: colour.action},
  order: {gap: 8, padding: 14},
  end: {flexDirection: 'row', alignItems: 'center', gap: 6, paddingRight: 80},
  icon: {width: 18, height: 18},
  stamp: {position: 'absolute', top: 14, right: 14, width: 70, height: 70},
  reason: {...look.box, color: colour.refused, backgroundColor: colour.warned},
});
