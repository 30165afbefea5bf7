/*
 * Combines open tenders and won charter orders into the lists of the offline zone. Bids are kept
 * here in a map, while won orders come from story.waybills, so both are rebuilt on each request.
 * The state of a bid or waybill decides which buttons are shown. Bidding and cancelling change the
 * map; picking and cancelling an order go through the story.
 */
import {paged, refuse, type Replies} from '../../reply';
import {day} from '../../story/dates';
import type {Story} from '../../story/Story';
import type {WaybillState} from '../../story/waybills';

/**
 * The code is what the app sends as orderState. Received and paid orders have none, so they appear
 * only in the lists that take in all won orders.
 */
const states: Record<WaybillState, [text: string, code: string]> = {
  picked: ['待发货', '6'],
  shipped: ['待收货', '7'],
  received: ['已收货', ''],
  paid: ['已结算', ''],
};

const lists = [
  'querySeniorCarrierTenderOrderList',
  'queryBossCarrierTenderOrderList',
  'queryBigCarrierTenderOrderList',
];

/**
 * Needs a time that begins with a ten-character date: "2025-06-12 09:30:00" gives a window from
 * "2025-06-12 08:00" to "2025-06-12 18:00".
 */
const loadingTime = (time: string) => {
  const date = time.slice(0, 10);
  return {despatchStart: `${date} 08:00`, despatchEnd: `${date} 18:00`};
};

/** The offline zone: one tender to bid on, and the charter orders that were won there. */
export const offlineReplies = (story: Story): Replies => {
  // Keyed by orderId. No entry means no bid yet; a cancelled one stays, since it offers hanging
  // the price again instead of a first quote.
  const bids = new Map<string, 'standing' | 'cancelled'>();
  const tenders = () =>
    story.sources
      .filter(({kind}) => kind === 'offline')
      .map(source => {
        const bid = bids.get(source.orderId);
        // The expectId is "8" in front of the orderId, and stays undefined until there is a bid;
        // cancelBid relies on this form.
        return {
          ...source,
          ...loadingTime(day(1)),
          expectId: bid && `8${source.orderId}`,
          orderStateStr: bid === 'standing' ? '报价中' : '待报价',
          tenderButtonDto: {
            quotePrice: !bid,
            modifyPrice: bid === 'standing',
            cancelPrice: bid === 'standing',
            reHangPrice: bid === 'cancelled',
          },
        };
      });
  // Won orders are the perVehicle waybills, with the loading window set on the day they were
  // picked. Picked ones can be cancelled or sent off, shipped ones received.
  const won = () =>
    story.waybills
      .filter(({kind}) => kind === 'perVehicle')
      .map(waybill => ({
        ...waybill,
        ...loadingTime(waybill.pickedTime),
        orderStateStr: states[waybill.state][0],
        tenderButtonDto: {
          cancelRelease: waybill.state === 'picked',
          deliverGoods: waybill.state === 'picked',
          receiveGoods: waybill.state === 'shipped',
        },
      }));
  const inState = (code: string) => won().filter(({state}) => states[state][1] === code);
  // An empty orderState means everything with tenders first, "1" all won orders, "6" those picked
  // and "7" those shipped. A code not in the table gives an empty list.
  const found = (orderState: string) => {
    if (orderState === '') return [...tenders(), ...won()];
    return orderState === '1' ? won() : inState(orderState);
  };
  const list: Replies[string] = body =>
    paged(
      body,
      found(body.orderState).map(order => ({...order, tenderFlag: '1'})),
    );
  // The counts use the same selection as the lists, so the numbers agree with what codes "6" and
  // "7" show.
  return {
    ...Object.fromEntries(lists.map(name => [`oms-app/tender/carrier/${name}`, list])),
    '/oms-app/tender/carrier/queryCarrierListCountNum': () => ({
      loadingNum: inState('6').length,
      unloadingNum: inState('7').length,
    }),
    'oms-app/tender/bidding/queryTenderBidData': {
      alertNoticeFlag: '0',
      isDisplay: '1',
      expectValidityTimeList: [
        {dictKey: '2', value: '2小时'},
        {dictKey: '12', value: '12小时'},
      ],
    },
    'oms-app/tender/bidding/bidOrder': ({orderId}) => {
      if (!story.source(orderId)) return refuse('1111', '该招标已截止，请选择其它货源');
      // Also turns a cancelled bid back into a standing one.
      bids.set(orderId, 'standing');
      return {statementId: ''};
    },
    'oms-app/tender/bidding/cancelBid': ({expectId}) => {
      // Strips the leading "8" to get the orderId back: "8123" cancels the bid on "123".
      bids.set(String(expectId).slice(1), 'cancelled');
      return {resultMsg: '取消报价成功'};
    },
    'oms-app/tender/delist/cancelOrderTender': ({orderId}) => {
      // The order vanishes from the won list on the next request; an unknown id leaves all as it
      // was.
      story.waybills = story.waybills.filter(each => each.orderId !== orderId);
      return {resultMsg: '取消运单成功'};
    },
    'oms-app/tender/delist/delistOrder': ({orderId, ...deal}) =>
      story.pick(orderId, deal) ? {} : refuse('1111', '该货源已被他人摘单'),
  };
};
