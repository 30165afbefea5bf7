/*
 * Shows the orders that are unloaded together and takes the weights of each. Both exported views
 * build their orders once from the detail and keep them as objects that are changed in place, so a
 * card has to ask for its own redraw after an edit. When the form is checked, each view validates
 * its orders and writes its part of the form: the first gives the main order, its total and its
 * goods, the second the others that were weighed with it. A failed check shows one message and
 * returns the place of the fault.
 */
import {useReducer, useState} from 'react';
import {StyleSheet, Text, View} from 'react-native';
import {Method} from '../../../core/Method';
import {FormCard} from '../../shipments/form/FormCard';
import {placeOf, WeighbillRow} from '../../shipments/goods/GoodsInfoView';
import {mostOf, weighingOf} from '../../shipments/goods/weights';
import {FormRow, FormValue} from '../../widget/form/FormRow';
import {useCheck} from '../../widget/form/useCheck';
import {colour, look} from '../../widget/look';
import {MarkedText} from '../../widget/MarkedText';
import {RouteLine} from '../../widget/RouteLine';
import {BillNewGoodInfoView} from '../form/BillNewGoodInfoView';
import {CHANGED_BY_SHIPPER} from '../form/BillNewGoodsView';
import {receiptUnit} from '../form/EBillDetail';
import {useEnteredAnew} from '../form/enterAnew';
import {weightList} from '../form/receivedWeights';
import type {EBillDetailZeroAssume, ReceivedZeroOrder, ZeroBillUI} from './batchRequests';

/**
 * Serves as the label of the total row and as the place that faultOf returns for a missing total,
 * so the two stay the same.
 */
const TOTAL = '实际卸货总量';
const TOTAL_MISSING = '请输入卸货总量';

/** What is wrong with the weights of an order, and where. */
const faultOf = (
  order: ReceivedZeroOrder,
  isGross: boolean,
): [place: string, message: string] | undefined => {
  const total = order.getTotal();
  for (const goods of order.cargoArray) {
    const {cargoName, beforeReceiveGrossWeight: gross, beforeReceiveTareWeight: tare} = goods;
    const most = mostOf(goods);
    // The first fault in this chain wins. Gross and tare must both be present before they are
    // compared, because Number('') is 0 and would give a misleading result. A gross of 12 with a
    // tare of 12 is refused, and 12.5 with 12 passes this comparison. Without gross and tare, the
    // chain starts at the weight of the goods.
    const message =
      (isGross && !gross && `请输入卸货[${cargoName}]总量毛重`) ||
      (isGross && !tare && `请输入卸货[${cargoName}]总量皮重`) ||
      (isGross &&
        Number(gross) <= Number(tare) &&
        `[${cargoName}]货物总量毛重不能小于等于总量皮重，请重新确认！`) ||
      (!goods.beforeReceiveCargoWeight && `请输入[${cargoName}]货物重量`) ||
      (most && Number(total) > Number(most) && `[${cargoName}]货物计量不能大于${most}，请重新确认`);
    if (message) return [placeOf(goods), message];
  }
  // Mainly matters for an order without goods, where the loop does nothing and the total is what
  // was typed.
  return total ? undefined : [TOTAL, TOTAL_MISSING];
};

/**
 * Stops at the first order with a fault, so the user sees one message at a time. The result is
 * true or a place, and a place is a truthy string too, so callers have to compare with true. An
 * empty list passes.
 */
const check = (orders: ReceivedZeroOrder[], isGross: boolean) => {
  for (const order of orders) {
    const fault = faultOf(order, isGross);
    if (!fault) continue;
    Method.showToast(fault[1]);
    return fault[0];
  }
  return true;
};

interface ZeroGoodsProps {
  detail: EBillDetailZeroAssume;
}

const isGrossOf = (detail: EBillDetailZeroAssume) => detail.uploadGrossAndTareWeightFlag === '1';

/** The order that is received. */
export const BillGoodsZeroAssumeView = ({detail}: ZeroGoodsProps) => {
  // Built in the initialiser because getTopOrders makes new orders with emptied goods weights.
  // Calling it on each draw would throw away what was typed.
  const [orders] = useState(() => detail.getTopOrders());
  const [main] = orders;
  useCheck((form: ZeroBillUI) => {
    // Without a main order there is no card to point at, so the result is false and not a place.
    if (!main) Method.showToast(TOTAL_MISSING);
    const outcome = main ? check(orders, isGrossOf(detail)) : false;
    if (outcome !== true) return outcome;
    form.receiveWeight = main.getTotal();
    form.topOrderArray = orders.map(order => order.toReceipt());
    form.goodInfos = main.cargoArray.map(goods => goods.copy());
    // Gross and tare are joined to the weights by index, so weightList has to return one entry per
    // goods in the order of cargoArray.
    form.receiveCargoJsonArray = weightList(main.cargoArray).map((weight, index) => {
      const {beforeReceiveGrossWeight, beforeReceiveTareWeight} = main.cargoArray[index];
      return {...weight, beforeReceiveGrossWeight, beforeReceiveTareWeight};
    });
    return true;
  });
  return main && <BillEditGoodsInfoView detail={detail} order={main} title="运单编号  " />;
};

/** Others of the same shipper. Those on which something was entered were weighed with it, and go along. */
export const BillSameOwnerOrderGoodsView = ({detail}: ZeroGoodsProps) => {
  const [orders] = useState(() => detail.getOtherOrders());
  useCheck((form: ZeroBillUI) => {
    // Orders left blank are neither checked nor sent: with three others and a weight on the second
    // alone, ltlCargoArray holds one. A gross weight without a tare already counts as touched, so
    // a half-filled order is checked and not silently dropped.
    const weighed = orders.filter(order => order.isTouched());
    form.ltlCargoArray = weighed.map(order => order.toReceipt());
    return check(weighed, isGrossOf(detail));
  });
  // Has to stay below the hooks, which React needs to run in the same order on every draw.
  if (!orders.length) return null;
  return (
    <>
      <View style={styles.head}>
        <Text style={look.label}>—— 同货主、同卸货地的其他拼车单 ——</Text>
        <MarkedText markStyle={styles.marked} style={look.text} text="请在*同时过磅*的运单内填写卸货吨位" />
      </View>
      {orders.map((order, index) => (
        <BillEditGoodsInfoView
          key={order.orderId}
          detail={detail}
          order={order}
          title={`${index + 1}、运单编号  `}
        />
      ))}
    </>
  );
};

interface BillEditGoodsInfoViewProps {
  detail: EBillDetailZeroAssume;
  order: ReceivedZeroOrder;
  title: string;
}

/** An order, and what was unloaded of it. */
const BillEditGoodsInfoView = ({detail, order, title}: BillEditGoodsInfoViewProps) => {
  // The orders are changed in place, which React does not notice. Raising this counter is what
  // redraws the card.
  const [, draw] = useReducer((count: number) => count + 1, 0);
  useEnteredAnew(() => {
    order.empty();
    draw();
  });

  const {showQuantityShippedNumsFlag, calcTypeTxt} = weighingOf(order);
  const isGross = isGrossOf(detail);
  const unit = receiptUnit(order.cargoCategory);
  // An empty value stays empty, so the unit does not stand alone in the row.
  const total = (label: string, value: string, isChanged: boolean) => (
    <FormRow label={label} note={isChanged ? CHANGED_BY_SHIPPER : undefined} noteStyle={styles.marked}>
      <FormValue icon={null} placeholder="" value={value && `${value}  ${unit}`} />
    </FormRow>
  );
  // With goods, the total is worked out from their weights and can only be read, and it is shown
  // only if the switch is "1". Without goods, the total itself is typed.
  return (
    <FormCard>
      <View style={styles.order}>
        <Text style={look.name}>{title + order.orderId}</Text>
        <RouteLine
          end={`${order.deliverCity} ${order.deliverDis}`}
          start={`${order.despatchCity} ${order.despatchDis}`}
        />
        <Text style={[look.tag, styles.tag]}>配货</Text>
      </View>
      {order.cargoArray.map((goods, index) => (
        <BillNewGoodInfoView
          key={goods.cargoId || index}
          isWeighed
          required
          goods={goods}
          grossAndTare={isGross}
          hint={isGross ? undefined : calcTypeTxt}
          indexCode={String(index + 1)}
          isCounted={showQuantityShippedNumsFlag}
          onChange={draw}
        />
      ))}
      {total('确认发货总量', order.deliverWeight, detail.consignorUpdateDeliverWeightFlag === '1')}
      {order.cargoArray.length ? (
        detail.unloadCompulsionWriteGrossTonnageSwitch === '1' &&
        total(TOTAL, order.getTotal(), detail.consignorUpdateReceiveWeightFlag === '2')
      ) : (
        <WeighbillRow
          isEditable
          label={TOTAL}
          note="录入吨位须与卸货磅单一致"
          unit={unit}
          value={order.allWeight}
          onChangeText={text => {
            // Without goods, getTotal returns exactly this text, so it reaches both the check and
            // the receipt. The redraw after it brings the new value into the row.
            order.weigh(text);
            draw();
          }}
        />
      )}
    </FormCard>
  );
};

const styles = StyleSheet.create({
  head: {alignItems: 'center', gap: 8, marginTop: 7, padding: 14, backgroundColor: colour.card},
  marked: {color: colour.waiting},
  order: {gap: 8, padding: 14, backgroundColor: colour.card},
  tag: {alignSelf: 'flex-start'},
});
