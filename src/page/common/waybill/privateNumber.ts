import {PageList} from '../../../core/http/PageList';
import {ResultData} from '../../../core/http/ResultData';
import {number, optional, service, text} from '../../../core/http/service';

class VirtualNumber extends ResultData {
  virtualNumber?: string;
}

class ReqVirtualNumber extends service(
  '/oms-app/display/carrierCallVirtualTelephone',
  {orderId: text, mobile: text, consultType: number, consultMobile: text, consultName: optional(text)},
  VirtualNumber,
) {}

/** A number that connects the carrier with another party of the order, while neither learns the other's own. */
export const queryOrderListVirtualNumber = (call: ReqVirtualNumber['params']) =>
  new ReqVirtualNumber(call).request();

/** A call that the carrier made in this way. */
export interface CallRecord {
  orderId?: string;
  despatchPro?: string;
  despatchCity?: string;
  deliverPro?: string;
  deliverCity?: string;
  allCargoName?: string;
  pbConsignorUnitMoney?: string;
  despatchName?: string;
  callTime?: string;
  /** 0 not called, 1 answered, 2 not answered. */
  callStatus?: number | string;
}

class ReqCallRecords extends service(
  '/wo-app/privateNumber/queryList',
  {mobile: text, pageNum: number, pageSize: number},
  PageList<CallRecord>,
) {}

export const queryCallPhoneRecords = (page: ReqCallRecords['params']) => new ReqCallRecords(page).request();
