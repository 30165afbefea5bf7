/*
 * Declares the two requests of the clock-in page: one sends a position, whose address may be
 * absent, the other finds records by waybill number.
 */
import {PageList} from '../../../core/http/PageList';
import {ResultData} from '../../../core/http/ResultData';
import {optional, service, text} from '../../../core/http/service';

export class ReqSaveCoordinate extends service(
  'oms-app/order/punch/saveCoordinate',
  {latitude: text, longitude: text, address: optional(text)},
  ResultData,
) {}

/**
 * Either field may be missing.
 */
export interface ClockRecord {
  createdTime?: string;
  addr?: string;
}

/** All clock-ins of a waybill in one page. */
export class ReqQuerySaveCoordinateRecord extends service(
  'oms-app/order/punch/querySaveCoordinateRecord',
  {orderId: text},
  PageList<ClockRecord>,
) {}
