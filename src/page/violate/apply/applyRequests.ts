import {BaseRequest} from '../../../core/http/BaseRequest';
import {ResultData} from '../../../core/http/ResultData';
import {flag, number, service, text} from '../../../core/http/service';
import {Method} from '../../../core/Method';
import {EBreachUserName, ReqQueryBreachUserName} from '../EBreachUserName';

class ReqToBreachAddFor extends service(
  'wo-app/order/toBreachAddFor',
  {orderId: text, carpoolList: '', consignorUserId: text, orderSource: '2'},
  EBreachUserName,
) {}

export const beforeSubmitBreach = (order: ReqQueryBreachUserName['params']) =>
  new ReqQueryBreachUserName(order);
/** For a TMS order. */
export const toBreachAddFor = (order: ReqToBreachAddFor['params']) => new ReqToBreachAddFor(order);

class WeakCheck extends ResultData {
  /** "0": the carrier can't cancel for nothing any more. */
  exemptionFlag = '';
  exemptionExceptionContent = '';
  /** "0": the half hour has passed. */
  withinThirtyMinute = '';
  withinThirtyMinutesExceptionContent = '';
}

class ReqWeakCheck extends service(
  'wo-app/order/breach/checkPlatformSelectedBreach',
  {breachUserId: text, orderId: text, withinThirtyMinutes: number, exemptionNum: number},
  WeakCheck,
) {}

/** Whether what the form has promised still holds. */
export const weakCheckBeforeSubmitBreach = (order: ReqWeakCheck['params']) => new ReqWeakCheck(order);

class Finding extends ResultData {
  flag?: unknown;
}

class ReqHandleConsultation extends service(
  '/wo-app/order/breach/checkHandleConsultation',
  {orderId: text, modeType: text},
  Finding,
) {}

class ReqOrderChangeInfo extends service(
  '/wo-app/order/breach/checkOrderChangeInfo',
  {orderId: text, modeType: text, stopFlag: flag},
  Finding,
) {}

/** Whether the platform is handling a breach of the waybill already. */
export const checkHandleConsultation = (order: ReqHandleConsultation['params']) =>
  new ReqHandleConsultation(order);
/** Whether the waybill is being changed. */
export const checkOrderChangeInfo = (order: ReqOrderChangeInfo['params']) => new ReqOrderChangeInfo(order);

/** An application takes along all that its form knows, so its fields are not listed here. */
const application = (path: string) => (record: {workType?: string; [field: string]: unknown}) => {
  const {userId, memberName, userType} = Method.getLogin();
  const request = new BaseRequest();
  request.params = {
    ...record,
    versionFlag: '2.0',
    workType: record.workType || '-2',
    applyUserId: userId,
    applyUserName: memberName,
    applyUserType: userType,
  };
  return request.post(path, ResultData);
};

export const submitBreach = application('wo-app/order/breach/addBreach');
/** For a carpool. */
export const addBreachBatch = application('wo-app/order/breach/addBreachBatch');
/** For a TMS order. */
export const addBreachFor = application('wo-app/order/breach/addBreachFor');
