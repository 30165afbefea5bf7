/*
 * Stores where a driver clocks in and lists those records, newest first, for a single waybill.
 */
import type {Replies} from '../../reply';
import {day, now} from '../../story/dates';
import {places} from '../../story/places';

/** The waybill under way, to which new clock-ins belong. */
const WAYBILL = '102506120831045';

export const clockReplies = (): Replies => {
  const records = [
    {createdTime: day(-1, '21:36:40'), addr: places.suzhou.address},
    {createdTime: day(-1, '15:08:03'), addr: places.nanjing.address},
    {createdTime: day(-2, '19:52:16'), addr: places.hefei.address},
  ];

  // The end of the waybill number is enough to find the records: '1045' matches, and so does an
  // empty text. Other numbers get an empty list.
  return {
    'oms-app/order/punch/saveCoordinate': ({address}) => {
      records.unshift({createdTime: now(), addr: address});
      return {};
    },
    'oms-app/order/punch/querySaveCoordinateRecord': ({orderId}) => ({
      rootArray: WAYBILL.endsWith(orderId) ? records : [],
    }),
  };
};
