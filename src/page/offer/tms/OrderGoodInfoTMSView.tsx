/*
 * Draws the goods card of an order with its price, deposit and service fee, and exports the rule
 * for the price. The order and its record come from the surrounding form, and the record's ids go
 * into the request for the fees. The price row needs the order alone, while the deposit and fee
 * rows stay out until an answer brings their amounts. All three amounts go through one row
 * component, which gives a missing amount a meaning of its own.
 */
import {StyleSheet, Text, View} from 'react-native';
import {Method} from '../../../core/Method';
import {UserType} from '../../common/login/UserType';
import {useForm} from '../../pick/form/FormContext';
import {GoodsCard} from '../../pick/order/OrderGoodInfoView';
import type {PickOrder} from '../../pick/order/PickOrder';
import {colour, look} from '../../widget/look';
import {useAnswer} from '../../widget/page/useAnswer';
import {UIImage} from '../../widget/picture/UIImage';
import {UITouchableOpacity} from '../../widget/UITouchableOpacity';
import {ReqQueryDeistExtractCommissionMoney} from './feeRequests';

/** The price as the cargo lists show it. */
export const listedPrice = ({goods, waybill, isCharter}: PickOrder) => {
  // An order without goods falls back on its waybill. Both paths end in '' and not in undefined,
  // because AmountRow would show undefined as 免佣金.
  if (!goods) return waybill?.displayMoney ?? '';
  return (isCharter ? goods.pbCarrierMoney : goods.pbCarrierUnitMoney) ?? '';
};

const priceKind = ({goods, isCharter}: PickOrder) => {
  // This test comes before the one for a charter, so a charter with goodsSource '1' is still
  // priced per container. Without goods the label depends on isCharter alone: 包车价 or 单价.
  if (goods?.goodsSource === '1') return '单箱价';
  if (!isCharter) return '单价';
  return goods?.goodsSource === '2' ? '总价' : '包车价';
};

/** Whether to tell how much of a batch order each vehicle takes. */
const tellsLoad = ({goods, isCharter, isBatch}: PickOrder) =>
  isCharter && isBatch && !(goods ? UserType.isCarrier() : UserType.isCys());

const deposits: Record<string, {text: string; color: string; explained: string}> = {
  '1': {text: '退还', color: colour.done, explained: '订金作为保证金，收货后退还给您'},
  '2': {text: '不可退', color: colour.waiting, explained: '订金为订货信息费，订单完成转给货主'},
};

/** The order of a shipper's own system, and what it costs to take it. */
export const OrderGoodInfoTMSView = () => {
  const {order, record} = useForm();
  const {sourceId, consignorUserId} = record;
  const fees = useAnswer(new ReqQueryDeistExtractCommissionMoney({consignorUserId, sourceId}));
  // Undefined while there are no fees and for a depositType that the table lacks, though the
  // Record type does not say so. The tag is drawn only where a deposit was found, and explain
  // relies on that.
  const deposit = deposits[fees?.depositType ?? ''];
  const explain = () =>
    Method.showDialog({title: '提示', message: deposit.explained, hideCancel: true, okText: '我知道了'});
  return (
    <GoodsCard description={order.goods?.goodsDescription}>
      <View style={look.line} />
      {tellsLoad(order) && (
        <Text style={look.text}>
          单车{order.vehicleWeight}
          {order.unit}
        </Text>
      )}
      <AmountRow amount={listedPrice(order)} label={priceKind(order)} />
      {fees?.depositAmount ? (
        <AmountRow amount={fees.depositAmount} label="订金">
          {deposit && (
            <UITouchableOpacity style={styles.tag} onPress={explain}>
              <Text style={[look.text, {color: deposit.color}]}>{deposit.text}</Text>
              <UIImage source="quarro_home_question_mark" style={styles.help} />
            </UITouchableOpacity>
          )}
        </AmountRow>
      ) : null}
      {fees?.commissionMoney ? (
        <AmountRow
          amount={fees.avoidCommissionFlag === '1' ? undefined : fees.commissionMoney}
          label="技术服务费"
        />
      ) : null}
    </GoodsCard>
  );
};

interface AmountRowProps {
  label: string;
  /** Undefined: the platform takes no commission. */
  amount?: string;
  children?: React.ReactNode;
}

/**
 * With avoidCommissionFlag '1' a commissionMoney of '20' arrives here as undefined and reads 免佣金
 * without a unit; otherwise it reads 20元.
 */
const AmountRow = ({label, amount, children}: AmountRowProps) => (
  <View style={styles.row}>
    <Text style={look.text}>{label}</Text>
    {children}
    <Text style={[look.text, styles.amount]}>
      <Text style={look.amount}>{amount ?? '免佣金'}</Text>
      {amount !== undefined && '元'}
    </Text>
  </View>
);

const styles = StyleSheet.create({
  row: {minHeight: 24, flexDirection: 'row', alignItems: 'center', gap: 8},
  amount: {flex: 1, textAlign: 'right'},
  tag: {flexDirection: 'row', alignItems: 'center', gap: 4, paddingVertical: 4, paddingRight: 8},
  help: {width: 15, height: 15},
});
