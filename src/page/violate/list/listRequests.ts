import {ResultData} from '../../../core/http/ResultData';
import {number, optional, pagedService, service, text} from '../../../core/http/service';
import {RspQueryAllBreachApply} from './RspQueryAllBreachApply';

export class ReqQueryAllBreachApply extends pagedService(
  'wo-app/order/breach/queryAllBreachApply',
  // "0" for open applications, "1" for finished ones; without it those of every state.
  {orderId: text, finishFlag: optional(text), nowPage: number, pageSize: 10},
  RspQueryAllBreachApply,
) {}

export class ReqApplyPlatformIntervention extends service(
  'wo-app/order/breach/applyPlatformIntervention',
  {breachApplyId: text},
  ResultData,
) {}

/** Whether a new application may be filed for the waybill. */
export class ReqCheckAddBreachApply extends service(
  'wo-app/order/breach/checkAddBreachApply',
  {orderId: text},
  ResultData,
) {}
