/*
 * Takes bids through many paths with one handler, which marks the order in story.sources and
 * raises a shared count. Replies about the number of bids read that count. The remaining ones
 * prepare the bid form with times, a vehicle and a driver.
 */
import {type Inputs, refuse, type Replies} from '../../reply';
import {day} from '../../story/dates';
import {drivers} from '../../story/people';
import type {Story} from '../../story/Story';

/**
 * These get the prefix oms-app/order/ and share the bid handler; a path added here needs nothing
 * else.
 */
const paths = [
  'carrier/carrierOrderBidding',
  'carrier/carrierBatchGoodsOrderBidding',
  'bossCarrier/bossCarrierDriverBidding',
  'bossCarrier/bossCarrierBatchGoodsOrderBidding',
  'bossCarrier/bossSelfBidding',
  'bigCarrier/bigCarrierOrderBidding',
  'bigCarrier/bigCarrierBatchOrderBidding',
  'carrier/preferenceBidHugeOrder',
  'carrier/carrieSetOrderBidding',
  'bossCarrier/carrieSetOrderBidding',
];

/** Bids on the orders that can still be picked. */
export const bidReplies = (story: Story): Replies => {
  // Three bids exist at the start; the count covers all orders together, not one order.
  let bids = 3;
  /** An order that was referred goes by its set. */
  const bid = ({orderId, hugeOrderId, setId, carrierMoney}: Inputs) => {
    // A setId takes precedence over both order ids. Without it orderId is compared, and
    // hugeOrderId just when orderId is null or undefined.
    const isMeant = (source: Story['sources'][number]) =>
      setId ? source.setId === setId : source.orderId === (orderId ?? hugeOrderId);
    const source = story.sources.find(isMeant);
    // Leaves before anything is changed, so a refused bid does not raise the count.
    if (!source) return refuse('1111', '该货源已成交，请选择其它货源');
    // Changes the stored order in place, so later lists built from story.sources carry the bid. A
    // second bid overwrites the amount but still counts, taking 3 to 5 after two bids.
    Object.assign(source, {hasBid: true, bidMoney: carrierMoney});
    bids += 1;
    return {};
  };
  return {
    ...Object.fromEntries(paths.map(path => [`oms-app/order/${path}`, bid])),
    'oms-app/carrier/common/dispatcherShareCarrierBid': bid,
    'oms-app/carrier/common/queryCheckExpectMoneyNew': {},
    'oms-app/order/common/queryBiddingCount': () => ({bidCount: String(bids), canRebidFlag: '1'}),
    'oms-app/carrier/common/queryOrderModifyBiddingPriceType': {biddingPriceType: '0'},
    'oms-app/order/bidding/queryWhetherExpectTimeConflict': {haveSelfBidding: '0', haveBossBidding: '0'},
    'oms-app/order/consignor/autoDealRuleTimeInfo': {autoDealTime: day(1, '08:00:00')},
    'oms-app/order/carrier/checkExclusiveVehicle': ({orderId}) => {
      // Not all orders have a blockMoney field, hence the test with "in"; an order without it, or
      // an unknown one, gives an empty price.
      const source = story.source(String(orderId));
      return {blockPrice: source && 'blockMoney' in source ? source.blockMoney : ''};
    },
    'oms-app/carrier/common/queryBidAccountRiskNoticeFlag': {noticeFlag: '0'},
    'oms-app/carrier/common/getExpectValidityTimeListAndBiddingCount': () => {
      // May be undefined when the story has no vehicles; the spread below then adds nothing.
      const [vehicle] = story.vehicles;
      // Prefers the driver assigned to that vehicle and falls back to the first known one, so the
      // form has a carrier chosen.
      const driver = drivers.find(({userId}) => userId === vehicle?.driverUserId) ?? drivers[0];
      return {
        dictDtoList: [
          {dictKey: '2', value: '2小时'},
          {dictKey: '12', value: '12小时'},
        ],
        arriveTimeList: [
          {dictKey: '1', value: '1小时内'},
          {dictKey: '3', value: '3小时内'},
        ],
        biddingCount: String(bids),
        closingOfferTime: day(1, '10:00:00'),
        unifiedPushFlag: '0',
        minExpectValidityTime: day(1, '00:00:00'),
        ...vehicle,
        chosenCarrierId: driver.userId,
        chosenCarrierCustomerName: driver.name,
        chosenCarrierMobile: driver.mobile,
      };
    },
  };
};
