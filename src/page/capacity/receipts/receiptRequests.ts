/*
 * Holds the requests behind the signed receipts: the detail of an examination order, the two
 * answers a carrier can give to it, and two counts of what still waits. The queries are classes
 * built by `service`, while the answers are plain functions that post a whole order.
 */
import {BaseRequest} from '../../../core/http/BaseRequest';
import {ResultData} from '../../../core/http/ResultData';
import {Method} from '../../../core/Method';
import {given, service, text} from '../../../core/http/service';
import type {ExaminationOrderInfo} from './examinationOrder';

class KaoheReceiptDetail extends ResultData {
  examinationDto?: ExaminationOrderInfo;
}

export class SelectKaoheReceiptDetail extends service(
  'ams-app/examinationOrder/queryExaminationDetail',
  given('examinationOrderNumber', 'carrierCustomerId', 'carrierUserId'),
  KaoheReceiptDetail,
) {}

/**
 * Binds a path and gives back the function that sends the order. The order itself becomes the
 * parameters, with no field picked out, and the caller gets the result of the post.
 */
const answerTo = (path: string) => (order: ExaminationOrderInfo) => {
  const answer = new BaseRequest<ExaminationOrderInfo>();
  answer.params = order;
  return answer.post(path, ResultData);
};

export const agreeVipCapacityOrderKaohe = answerTo('ams-app/examinationOrder/confirmExaminationOrder');
export const refuseVipCapacityOrderKaohe = answerTo('ams-app/examinationOrder/rejectExaminationOrder');

class ConfirmingNum extends ResultData {
  confirmingNum?: number;
}

/** How many examination orders of a contract await the carrier. */
export class QueryConfirmingNumForKaohe extends service(
  'ams-app/examinationOrder/confirmingQueryNum',
  {
    contractNo: text,
    // A function, so that defining the request does not itself read the login.
    carrierCustomerId: () => Method.getLogin().customerId,
    carrierUserId: () => Method.getLogin().userId,
    orderStatusList: [1, 2],
  },
  ConfirmingNum,
) {}

/**
 * Only the total is declared, since the rows of the requested page of ten are not needed for a
 * count.
 */
class DispatchCount extends ResultData {
  total?: number;
}

/** How many changed dispatch orders await the carrier, under whatever contract. */
export class QueryVipCapacityOrderConor extends service(
  'oms-app/carrier/vipContract/queryVipContractCapacityDispatchList',
  {orderState: 3, nowPage: 1, pageSize: 10},
  DispatchCount,
) {}
