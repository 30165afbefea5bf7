import {openPhoneLink} from '../../../core/device/phoneLink';
import {ResultData} from '../../../core/http/ResultData';
import {number, optional, pagedService, service, text} from '../../../core/http/service';
import {Method} from '../../../core/Method';
import {query} from '../../widget/page/exchange';

class VirtualNumber extends ResultData {
  virtualNumber?: string;
}

class ReqVirtualNumber extends service(
  '/oms-app/display/carrierCallVirtualTelephone',
  {orderId: text, mobile: text, consultType: number, consultMobile: text, consultName: optional(text)},
  VirtualNumber,
) {}

/** A number that connects the carrier with another party of the order, while neither learns the other's own. */
const queryOrderListVirtualNumber = (call: ReqVirtualNumber['params']) =>
  new ReqVirtualNumber(call).request();

/** "*" and "#" could change the phone's settings. */
const diallable = /^[\d+,-]+$/;

/** Asks for such a number and opens the phone's dialler with it. */
export const callPrivately = async (call: ReqVirtualNumber['params']) => {
  const reply = await query(() => queryOrderListVirtualNumber(call));
  if (!reply) return;
  const number = String(reply.data?.virtualNumber ?? '');
  if (!diallable.test(number)) {
    Method.showToast(reply.data?.resultMsg || reply.getMsg() || '暂时无法接通，请稍后重试！');
  } else if (!(await openPhoneLink(number))) {
    Method.showToast(`本机无法拨打电话，请用${call.mobile}拨打${number}`);
  }
};

/** The most own numbers that a user may report for such calls. */
export const MAX_PRIVACY_PHONE_COUNT = 5;

class ReqCheckReportPrivacyPhoneLimitData extends ResultData {
  count?: number | string;
}

/** How many numbers the user has reported. */
export class ReqCheckReportPrivacyPhoneLimit extends service(
  'mms-app/privacyPhone/checkReportPrivacyPhoneLimit',
  {},
  ReqCheckReportPrivacyPhoneLimitData,
) {}

/** A call that the carrier made in this way. */
export class CallRecord {
  static readonly hasTextsOnly = true;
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
  callStatus?: string;
}

class ReqCallRecords extends pagedService(
  '/wo-app/privateNumber/queryList',
  {mobile: text, pageNum: number, pageSize: number},
  CallRecord,
) {}

export const queryCallPhoneRecords = (page: ReqCallRecords['params']) => new ReqCallRecords(page).request();
