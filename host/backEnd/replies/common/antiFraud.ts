/*
 * Looks up the notice for an order by its id and answers alertFlag "0" for an order that has none.
 */
import type {Replies, ReplyData} from '../../reply';
import {places} from '../../story/places';

/** Most orders are opened without a notice; these two show one each. */
export const warnedOrders = {plain: '102506120830816', withAddresses: '102506120830827'};

/**
 * The keys come from warnedOrders, so the exported ids and the notices cannot drift apart. The
 * undefined in the type keeps the fallback below honest.
 */
const notices: Record<string, ReplyData | undefined> = {
  [warnedOrders.plain]: {alertFlag: '1', goodsSource: '0'},
  [warnedOrders.withAddresses]: {
    alertFlag: '2',
    goodsSource: '0',
    addressList: [
      {addressStr: places.hefei.address, trueFlag: '0'},
      {addressStr: places.nanjing.address, trueFlag: '1'},
      {addressStr: '江苏省南京市江宁区禄口街道来凤路与信诚大道交叉口东南角顺通物流园3号仓', trueFlag: '0'},
    ],
  },
};

export const antiFraudReplies = (): Replies => ({
  'oms-app/order/common/antiFraudNotice': ({orderId}) => notices[orderId] ?? {alertFlag: '0'},
  'oms-app/order/common/addRiskDriverOperationHistory': {},
});
