/*
 * Answers for single orders by either id, and derives a paged call history from the story's
 * waybills.
 */
import {paged, type Replies} from '../../reply';
import {day} from '../../story/dates';
import type {Story} from '../../story/Story';
import type {Waybill} from '../../story/waybills';

/**
 * An order's own blockMoney replaces the default, as it is spread later. The call helper is
 * declared below, which works because it is first used when a request comes. Index 0 gets day
 * offset 0, and 1 and 2 get -1, afternoon before morning.
 */
export const waybillReplies = (story: Story): Replies => ({
  'oms-app/display/queryOrderInfoForAppSkip': ({orderId, sourceId}) => ({
    blockMoney: '140',
    ...story.order(orderId ?? sourceId),
  }),
  'oms-app/display/carrierCallVirtualTelephone': {virtualNumber: '17092541836'},
  'wo-app/privateNumber/queryList': ({pageNum, pageSize}) =>
    paged({nowPage: pageNum, pageSize}, story.waybills.map(call)),
});

/** Two calls a day, the latest first. */
const call = (waybill: Waybill, index: number) => ({
  ...waybill,
  pbConsignorUnitMoney: waybill.freightType === '0' ? `${waybill.price}元` : `${waybill.price}元/吨`,
  despatchName: waybill.consignorName,
  callTime: day(-Math.ceil(index / 2), index % 2 ? '16:42:08' : '08:05:31'),
  callStatus: [1, 1, 2, 0][index % 4],
});
