/*
 * Shows the goods of several orders and turns what was typed into the two lists that the merged
 * request sends. Both views map their raw orders once, let the cards edit the mapped goods, and
 * register a check that writes their list into the form when the driver confirms. They differ in
 * what they demand: the shipped orders need every weight, the others only once something was
 * entered on them.
 */
import {useState} from 'react';
import {StyleSheet, Text, View} from 'react-native';
import {FormPlace} from '../../widget/form/FormPlace';
import {useCheck} from '../../widget/form/useCheck';
import {colour, look} from '../../widget/look';
import {MarkedText} from '../../widget/MarkedText';
import {UIImage} from '../../widget/picture/UIImage';
import {RouteLine} from '../../widget/RouteLine';
import {UITouchableOpacity} from '../../widget/UITouchableOpacity';
import {FormCard} from '../form/FormCard';
import type {ShipmentUI} from '../form/ShipmentUI';
import type {EGoodInfo} from '../goods/EGoodInfo';
import {GoodsInfoView, type GoodsInfoViewProps} from '../goods/GoodsInfoView';
import {areLoaded, useWeightCheck} from '../goods/ShipmentsGoodsView';
import {type Weighing, weighingOf} from '../goods/weights';
import {
  BacthZeroGoodInfo,
  type OrderAsItCame,
  ordersOf,
  type ShipmentsEZeroGoodInfoRsp,
} from './carpoolRequests';

interface SharedGoodsProps {
  shipmentsEGoodInfo: ShipmentsEZeroGoodInfoRsp;
}

/**
 * Each view calls this for its own list and so has its own fault and its own check, though both
 * follow the same weighbridge flag.
 */
const useSharedOrders = (
  list: OrderAsItCame[],
  {uploadGrossAndTareWeightFlag}: ShipmentsEZeroGoodInfoRsp,
) => {
  // Mapped only on the first render: the goods hold what the driver types, and mapping again would
  // throw it away. A list that changes later is therefore not picked up.
  const [orders] = useState(() => ordersOf(BacthZeroGoodInfo, list));
  // The first order tells for all whether packages are counted.
  const weighing = weighingOf({uploadGrossAndTareWeightFlag, orderSource: orders[0]?.orderSource});
  return {orders, weighing, ...useWeightCheck(weighing)};
};

/** The orders that are shipped: all their goods have to be weighed. */
export const ShipmentsZeroGoodsView = ({shipmentsEGoodInfo}: SharedGoodsProps) => {
  const {orders, weighing, fault, check, forgive} = useSharedOrders(
    shipmentsEGoodInfo.topOrderArray,
    shipmentsEGoodInfo,
  );
  useCheck((form: ShipmentUI) => {
    const goods = orders.flatMap(({cargoArray}) => cargoArray);
    // toShipment puts the typed values over the order as it came, so fields this app does not know
    // go back unchanged.
    form.zeroGoodInfos = orders.map(order => order.toShipment());
    // If areLoaded says no, the weights are not checked at all.
    return areLoaded(goods) && check(goods);
  });
  return orders.map(order => (
    <OrderCard
      key={order.orderId}
      fault={fault}
      order={order}
      title="运单编号 "
      weighing={weighing}
      onTextChangedListener={forgive}
    />
  ));
};

/** Goods count as weighed by what can be typed in: on a weighbridge the net weight follows from the other two. */
const isWeighed = (goods: EGoodInfo, {grossAndTare}: Weighing) =>
  Boolean(
    grossAndTare
      ? goods.beforeDeliverGrossWeight || goods.beforeDeliverTareWeight
      : goods.beforeDeliverCargoWeight,
  );

/**
 * The same name marks the place on the page and the check that belongs to it, so both have to use
 * this constant.
 */
const OTHERS = '其他拼车单';

/** Others from the same place. Those on which something was entered were weighed with them, and go along. */
export const ShipmentsZeroHZGoodsView = ({shipmentsEGoodInfo}: SharedGoodsProps) => {
  const [isOpen, setOpen] = useState(true);
  const {orders, weighing, fault, check, forgive} = useSharedOrders(
    shipmentsEGoodInfo.ltlCargoArray,
    shipmentsEGoodInfo,
  );
  useCheck(
    (form: ShipmentUI) => {
      // One weighed item takes its whole order along. With 5 typed for B and nothing for C, the
      // order is kept, and the check then stops at C. On a weighbridge a net weight of 10 without
      // gross or tare does not count.
      const weighed = orders.filter(({cargoArray}) => cargoArray.some(goods => isWeighed(goods, weighing)));
      form.zeroHZGoodInfos = weighed.map(order => order.toShipment());
      // Only the orders that go along are checked. If nothing was entered the list is empty, and
      // the shipment goes out without them.
      return check(weighed.flatMap(({cargoArray}) => cargoArray));
    },
    {place: OTHERS},
  );
  // Folding removes only the cards. The orders stay in the hook above, so they are still checked
  // and sent while the list is closed.
  return (
    <FormPlace name={OTHERS} unfold={setOpen}>
      <View style={styles.head}>
        <Text style={[look.label, styles.title]}>-- 同货主、同发货地的其他拼车单 --</Text>
        <View style={[styles.row, styles.hint]}>
          <MarkedText markStyle={styles.marked} style={look.text} text="请在*同时过磅*的运单内填写发货吨位" />
          <UITouchableOpacity
            hitSlop={10}
            style={[styles.row, styles.toggle]}
            onPress={() => setOpen(!isOpen)}
          >
            <Text style={look.link}>{isOpen ? '收起明细' : '展开明细'}</Text>
            <UIImage source={isOpen ? 'icon_open' : 'icon_fold'} style={styles.fold} />
          </UITouchableOpacity>
        </View>
      </View>
      {isOpen &&
        orders.map((order, index) => (
          <OrderCard
            key={order.orderId}
            fault={fault}
            order={order}
            title={`${index + 1}  `}
            weighing={weighing}
            onTextChangedListener={forgive}
          />
        ))}
    </FormPlace>
  );
};

interface OrderCardProps extends Pick<GoodsInfoViewProps, 'weighing' | 'fault' | 'onTextChangedListener'> {
  order: BacthZeroGoodInfo;
  title: string;
}

/**
 * The way of weighing is common to the whole list, but calcTypeTxt is worked out from each order,
 * since calcType may differ between them. Fault and listener pass through to every item.
 */
const OrderCard = ({order, title, weighing, ...goods}: OrderCardProps) => (
  <FormCard>
    <View style={styles.order}>
      <Text style={look.name}>{title + order.orderId}</Text>
      <RouteLine end={order.getEndAddress()} start={order.getStartAddress()} />
    </View>
    {order.cargoArray.map(detail => (
      <ZeroGoodsInfoView
        key={detail.cargoId}
        detail={detail}
        weighing={{...weighing, calcTypeTxt: weighingOf(order).calcTypeTxt}}
        {...goods}
      />
    ))}
  </FormCard>
);

/** The goods of one of several orders, with the quantity that was ordered. */
const ZeroGoodsInfoView = ({detail, ...props}: GoodsInfoViewProps) => (
  <GoodsInfoView detail={detail} name={detail.getTitle()} {...props} />
);

const styles = StyleSheet.create({
  head: {gap: 10, marginTop: 7, padding: 14, backgroundColor: colour.card},
  title: {textAlign: 'center'},
  row: {flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: 6},
  // On a narrow phone the button goes to the next line.
  hint: {flexWrap: 'wrap'},
  toggle: {marginLeft: 'auto'},
  marked: {color: colour.waiting},
  fold: {width: 14, height: 8},
  order: {gap: 8, padding: 14, backgroundColor: colour.card},
});
