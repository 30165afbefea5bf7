/*
 * Declares the requests that load, hand in and decide one application, each as a service path, its
 * fields and the type of its reply. Deciding has one service for ordinary orders and one for TMS
 * orders. A constant among the fields, such as orderSource "2", goes out without the caller giving
 * it.
 */
import {ResultData} from '../../../core/http/ResultData';
import {given, service, text, texts} from '../../../core/http/service';
import {RspQueryBreachApplyDetail} from './RspQueryBreachApplyDetail';

export class ReqQueryBreachApplyDetail extends service(
  'wo-app/order/breach/queryBreachApplyDetail',
  {breachApplyId: text, orderId: text},
  RspQueryBreachApplyDetail,
) {}

/** Hands in an application that was only prepared. */
export class ReqSubmitBreachApply extends service(
  'wo-app/order/breach/submitBreachApply',
  {breachApplyId: text, orderSource: text},
  ResultData,
) {}

/** "1" agrees, "2" refuses. */
export type Decision = '1' | '2';

/**
 * rejectReason stands apart from the given fields because an agreement has none.
 */
export class ReqDecideBreach extends service(
  'wo-app/order/breach/decideBreach',
  {
    ...given('breachApplyId', 'breachMoney', 'orderId', 'decide', 'isStop', 'cancelPersonalInsuranceFlag'),
    ...texts('rejectReason'),
    canRefundFlag: text,
    claimLimitCheckedFlag: 1,
  },
  ResultData,
) {}

/** For a TMS order. */
export class ReqDecideBreachFor extends service(
  'wo-app/order/breach/decideBreachFor',
  {orderId: text, orderSource: '2', decide: text, isStop: text, breachApplyId: text},
  ResultData,
) {}
