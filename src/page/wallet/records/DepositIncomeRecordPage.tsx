/*
 * Shows the deposits of a driver and lets him settle those that await his consent. The start data
 * of the screen shape the first search, and the controls inside the list the later ones; `load`
 * turns each search into a request. A press on 确认结算 passes the record, what is known of its order
 * and a reload of the list to settleEarnest.
 */
import {createRef} from 'react';
import {StyleSheet, Text, View} from 'react-native';
import {RouterUrl} from '../../../core/navigation/RouterUrl';
import {RouterUtils} from '../../../core/navigation/RouterUtils';
import {TextUtils} from '../../../core/utils/TextUtils';
import {lastDays} from '../../widget/list/PeriodFilter';
import {RecordList} from '../../widget/list/RecordList';
import type {ListHandle} from '../../widget/list/UIFlatListView';
import {shortFooter} from '../../widget/list/UIPagingListView';
import {look} from '../../widget/look';
import {BaseCommPage} from '../../widget/page/BaseCommPage';
import {PageFrame} from '../../widget/page/PageFrame';
import {Section} from '../../widget/Section';
import {UITouchableOpacity} from '../../widget/UITouchableOpacity';
import {earnestFilters} from './earnestFilters';
import {type PaymentRecord, ReqQueryEarnestPayment} from './earnestRequests';
import {MoreFilters} from './filter/MoreFilters';
import {settleEarnest} from './settleEarnest';
import {WaybillSearch} from './WaybillSearch';

interface DepositIncomeParams {
  channelType?: string;
  /** The waybill that is searched for at first. */
  orderId?: string;
  /**
   * Comes as text, number or boolean, which is why orderOf compares it as text.
   */
  isTMS?: string | number | boolean;
  consignorUserId?: string;
  sourceId?: string;
}

declare module '../../../core/navigation/ScreenName' {
  interface ScreenData {
    DepositIncomeRecordPage: DepositIncomeParams & {bookNo?: string};
  }
}

/** The state in which the driver has to agree that the shipper gets the deposit. */
const TO_BE_AGREED = 8;

/** The deposits of the orders that the driver has taken. */
export class DepositIncomeRecordPage extends BaseCommPage {
  /**
   * Keeps the order that the screen was opened with, even after the user has searched for another;
   * orderOf depends on that.
   */
  params = this.getParams<DepositIncomeParams>();
  list = createRef<ListHandle<PaymentRecord>>();

  /** The start data of the screen are about one order. With those of another one, the wrong order would be cancelled. */
  private orderOf({orderId}: PaymentRecord) {
    // Three cases. For the order that the screen was opened with, isTMS and both ids are passed
    // on. For another order isTMS becomes false and the ids are left out. If the screen was opened
    // without an order, isTMS still holds, but the ids do not, since they belong to a single
    // order.
    const {orderId: opened, isTMS, consignorUserId, sourceId} = this.params;
    const isAny = TextUtils.isEmpty(opened);
    // A record without a number cannot pass for the opened order when none was named.
    const isOpened = !isAny && TextUtils.equals(opened, orderId);
    // 'true', true, '1' and 1 count as yes, a missing value as no. Spreading false adds no keys,
    // so the ids are absent rather than empty.
    return {
      orderId,
      isTMS: (isOpened || isAny) && ['true', '1'].includes(String(isTMS)),
      ...(isOpened && {consignorUserId, sourceId}),
    };
  }

  render() {
    const {orderId, channelType} = this.params;
    // The search speaks of startDate and endDate, the request of startTime and endTime, so `load`
    // renames them and hands on the rest. listType stands after the spread so that no filter can
    // replace it, and it matches the filters taken from earnestFilters[3]. A missing or empty
    // channelType becomes '1'.
    return (
      <PageFrame page={this} title="订金记录">
        <RecordList
          ends="uncountedShort"
          footer={shortFooter}
          load={({startDate, endDate, ...query}) =>
            new ReqQueryEarnestPayment({...query, startTime: startDate, endTime: endDate, listType: 3})
          }
          ref={this.list}
          renderItemView={this.renderDeposit}
          start={{...lastDays(), orderId, channelType: channelType || '1'}}
        >
          <View style={styles.controls}>
            <View style={styles.search}>
              <WaybillSearch />
            </View>
            <MoreFilters filters={earnestFilters[3]} />
          </View>
        </RecordList>
      </PageFrame>
    );
  }

  /**
   * An arrow function, because the list calls it without the page and it still needs `this`. A
   * record without an order number gets no link to its waybill, and the link to settle appears in
   * the state TO_BE_AGREED alone.
   */
  renderDeposit = (payment: PaymentRecord) => {
    const {orderId, bizStatus} = payment;
    return (
      <Section
        rows={[
          {label: '支付申请时间：', value1: payment.createdTimeStr},
          {label: '申请流水号：', value1: payment.paymentBizImei},
          {
            label: '运单号：',
            value1: orderId,
            uniqueComponent: orderId ? <Link text="详情" onPress={() => openWaybill(orderId)} /> : undefined,
          },
          {label: '车牌号：', value1: payment.plateNumber},
          {label: '货主：', value1: payment.consignorName},
          {label: '启运地：', value1: payment.despatchPlaceStr},
          {label: '目的地：', value1: payment.deliverPlaceStr},
          {label: '货物名称：', value1: payment.cargoName},
          {label: '订金：', value1: payment.earnestMoneyStr, bold: true},
          {label: '支付方式：', value1: payment.payChannelStr},
          {
            label: '订金状态：',
            value1: payment.bizStatusStr,
            uniqueComponent: TextUtils.equals(bizStatus, TO_BE_AGREED) && (
              <Link text="确认结算" onPress={() => this.settle(payment)} />
            ),
          },
        ]}
      />
    );
  };

  /**
   * The order is worked out at the press, from the record that was pressed. The list may be gone
   * by the time of the reload, hence the optional call.
   */
  private settle = (payment: PaymentRecord) =>
    settleEarnest(this, {
      payment,
      order: this.orderOf(payment),
      reload: () => void this.list.current?.refresh(),
    });
}

const openWaybill = (orderId: string) =>
  void RouterUtils.skipRouter(RouterUrl.WaybillCommDetailRouter, {extra_order_id_string: orderId});

/**
 * The hitSlop widens the touch area by 10 on each side, as the text alone is a small target.
 */
const Link = ({text, onPress}: {text: string; onPress: () => void}) => (
  <UITouchableOpacity accessibilityRole="link" hitSlop={10} onPress={onPress}>
    <Text style={look.link}>{text}</Text>
  </UITouchableOpacity>
);

const styles = StyleSheet.create({
  controls: {flexDirection: 'row', alignItems: 'center'},
  search: {flex: 1},
});
