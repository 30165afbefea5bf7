/*
 * Draws one payment as a card, in a version for open or closed payments and one for paid or
 * refunded ones. Both take their rows from factsOf and their sums from Amounts, and differ in how
 * they choose the deposit badge and in what follows the sums. The open card can offer a close
 * button and hands the press to its caller; the paid card adds whatever is known of a refund.
 * Neither keeps state.
 */
import {StyleSheet, Text, View} from 'react-native';
import {TextUtils} from '../../../core/utils/TextUtils';
import {CardActions} from '../../widget/Card';
import {CommonItem} from '../../widget/commonPage/CommonItem';
import {colour, look} from '../../widget/look';
import {UIImage} from '../../widget/picture/UIImage';
import {Section} from '../../widget/Section';
import type {PaymentRecord} from './earnestRequests';

/** The way of payment that goes through the wallet itself. */
const BY_WALLET = '结算舟';

interface OpenPaymentCardProps {
  payment: PaymentRecord;
  onClose: () => void;
}

/** A payment that is being made, or was closed. */
export const OpenPaymentCard = ({payment, onClose}: OpenPaymentCardProps) => {
  // The status is typed as string or number, so it is compared through TextUtils instead of with
  // ===. The result colours the status row as well as deciding on the button.
  const isPaying = TextUtils.equals(payment.paymentStatus, 1);
  // Both conditions must hold: a closed payment has nothing left to close, and one made through
  // the wallet gets no button even while it is being paid.
  const mayClose = isPaying && payment.payChannelStr !== BY_WALLET;
  return (
    <Section rows={factsOf(payment, isPaying ? colour.refused : undefined)}>
      <Amounts
        badge={TextUtils.equals(payment.earnestType, 1) ? 'ic_ketui' : 'ic_noketui'}
        payment={payment}
      />
      <CardActions actions={[mayClose && {text: '关闭支付', outlined: true, onPress: onClose}]} />
    </Section>
  );
};

/** A payment that was made, and perhaps given back. */
export const PaidCard = ({payment}: {payment: PaymentRecord}) => {
  // Rows without a value are filtered out, so a payment that was not refunded shows none of these.
  // The amount gets its sign only if there is one: '20.00' becomes '¥20.00', while '' stays empty
  // and is dropped instead of leaving a bare '¥'.
  const {refundTimeStr, refundTypeStr, refundMoneyStr, refundRemark} = payment;
  return (
    <Section rows={factsOf(payment)}>
      <Amounts badge={stateBadges[payment.bizStatusStr ?? '']} payment={payment} />
      <CommonItem
        data={[
          {label: '退款时间：', value1: refundTimeStr},
          {label: '退款方式：', value1: refundTypeStr},
          {label: '退款金额：', value1: refundMoneyStr && `¥${refundMoneyStr}`},
          {label: '退款原因：', value1: refundRemark},
        ].filter(({value1}) => value1)}
      />
    </Section>
  );
};

/**
 * Keyed by the status text as the service words it. Another text, or none, finds no entry, and
 * Amounts then draws no badge.
 */
const stateBadges: Partial<Record<string, string>> = {可退: 'ic_ketui', 不可退: 'ic_noketui'};

const factsOf = (payment: PaymentRecord, stateColour?: string) => [
  {label: '申请时间：', value1: payment.createdTimeStr},
  {label: '申请流水号：', value1: payment.paymentBizImei},
  {label: '运单号：', value1: payment.orderId},
  {label: '车牌号：', value1: payment.plateNumber},
  {label: '货主：', value1: payment.consignorName},
  {label: '支付状态：', value1: payment.paymentStatusStr, color: stateColour},
  {label: '支付方式：', value1: payment.payChannelStr},
];

/**
 * The badge's width follows from its name: 34 for ic_ketui, 42 for the other. The coupon row is
 * chosen with a ternary because an empty string left by && would be rendered outside a Text, which
 * React Native rejects.
 */
const Amounts = ({payment, badge}: {payment: PaymentRecord; badge?: string}) => (
  <View style={styles.box}>
    <View style={[styles.row, styles.total]}>
      <Text style={look.label}>支付金额：</Text>
      <Text style={look.name}>{payment.actualPaymentMoneyStr}</Text>
    </View>
    <View style={styles.row}>
      <Text style={look.label}>其中，订金：</Text>
      {badge && <UIImage source={badge} style={badge === 'ic_ketui' ? styles.badge : styles.wideBadge} />}
      <Text style={look.text}>{payment.earnestMoneyStr}</Text>
    </View>
    <View style={styles.row}>
      <Text style={look.label}>技术服务费：</Text>
      <Text style={look.text}>{payment.commissionMoneyStr}</Text>
    </View>
    {payment.couponMoneyStr ? (
      <View style={styles.row}>
        <Text style={look.label}>服务费抵扣券：</Text>
        <Text style={[look.text, styles.coupon]}>减 {payment.couponMoneyStr}</Text>
      </View>
    ) : null}
  </View>
);

const styles = StyleSheet.create({
  box: {...look.box, marginHorizontal: 14, marginVertical: 4, gap: 8},
  row: {flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: 6},
  total: {...look.line, paddingBottom: 8},
  badge: {width: 34, height: 18},
  wideBadge: {width: 42, height: 18},
  coupon: {color: colour.waiting},
});
