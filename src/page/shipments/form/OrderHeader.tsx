/*
 * Draws the head of an order: where it goes, or the one stop that matters now, with a number that
 * can be copied. OrderRoute picks three fields out of a loaded record and passes them on as plain
 * strings, so the memoised view below it can skip drawing when a new record holds the same values.
 * The views for several stops share one layout and differ in address and icon.
 */
import {memo} from 'react';
import {StyleSheet, Text, View} from 'react-native';
import {copyAndTell} from '../../../core/copyAndTell';
import {colour, look} from '../../widget/look';
import {UIImage} from '../../widget/picture/UIImage';
import {RouteLine} from '../../widget/RouteLine';
import {UITouchableOpacity} from '../../widget/UITouchableOpacity';

interface OrderHeaderProps {
  startAddress?: string;
  endAddress?: string;
  /**
   * May be missing: the number then shows without digits, and a press copies an empty text.
   */
  orderId?: string;
}

const short = (place: string) => (place.length > 7 ? `${place.slice(0, 8)}...` : place);

/** From where to where an order goes, and its number. */
const ShipmentsNewOrderInfoView = memo(({startAddress = '', endAddress = '', orderId}: OrderHeaderProps) => (
  <View style={styles.card}>
    <RouteLine end={short(endAddress)} start={short(startAddress)} />
    <CopiedNumber orderId={orderId} />
  </View>
));

interface StopProps extends Pick<OrderHeaderProps, 'orderId'> {
  icon: string;
  address?: string;
}

/**
 * The address stands here in full, unlike in the route of two ends, and takes the width beside the
 * icon.
 */
const Stop = ({icon, address, orderId}: StopProps) => (
  <View style={styles.card}>
    <View style={styles.route}>
      <UIImage source={icon} style={styles.end} />
      <Text style={[look.name, styles.address]}>{address}</Text>
    </View>
    <CopiedNumber orderId={orderId} />
  </View>
);

/** The head of an order with several stops: where it is loaded this time. */
export const ShipmentsMultiOrderInfoView = memo(
  ({startAddress, orderId}: Omit<OrderHeaderProps, 'endAddress'>) => (
    <Stop address={startAddress} icon="icon_start_new" orderId={orderId} />
  ),
);

/** Where it is unloaded this time. */
export const BillNewMultiOrderInfoView = memo(
  ({endAddress, orderId}: Omit<OrderHeaderProps, 'startAddress'>) => (
    <Stop address={endAddress} icon="icon_end_new" orderId={orderId} />
  ),
);

/**
 * Any record with these three fields fits, whatever its class.
 */
interface RoutedOrder {
  orderId: string;
  orderStartCityDis: string;
  orderEndCityDis: string;
}

/** The header for a record of an order. */
export const OrderRoute = ({order}: {order: RoutedOrder}) => (
  <ShipmentsNewOrderInfoView
    endAddress={order.orderEndCityDis}
    orderId={order.orderId}
    startAddress={order.orderStartCityDis}
  />
);

/**
 * A press copies the bare id, without the words around it on the label.
 */
const CopiedNumber = ({orderId = ''}: Pick<OrderHeaderProps, 'orderId'>) => (
  <UITouchableOpacity style={styles.number} onPress={() => copyAndTell(orderId, '运单号复制成功')}>
    <Text style={look.label}>{`运单号 ${orderId} | 复制`}</Text>
  </UITouchableOpacity>
);

const styles = StyleSheet.create({
  card: {paddingHorizontal: 14, paddingTop: 12, backgroundColor: colour.card},
  route: {flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: 6},
  address: {flex: 1},
  end: {width: 18, height: 18},
  number: {paddingVertical: 12},
});
