import {ResultData} from '../../core/http/ResultData';
import {number, optional, service, text} from '../../core/http/service';

/** Why an application is taken back. */
export interface Retraction {
  /** -1 while none is chosen: the service then says what it asks for. */
  retractReasonType: number;
  /** Only for other reasons. */
  retractReason?: string;
}

const application = {orderId: text, breachApplyId: text};
const reason = {retractReasonType: number, retractReason: optional(text)};

export class ReqRetractBreachApply extends service(
  'wo-app/order/breach/retractBreachApply',
  {...application, ...reason},
  ResultData,
) {}

/** Takes an application back, as the list of one waybill sends it. */
export class Req11RetractBreachApply extends service(
  'wo-app/order/breach/retractBreachApply',
  {...application, modeType: '', ...reason},
  ResultData,
) {}

/** For a TMS order. */
export class ReqRetractBreachApplyFor extends service(
  'wo-app/order/breach/retractBreachApplyFor',
  {...application, orderSource: text, ...reason},
  ResultData,
) {}
