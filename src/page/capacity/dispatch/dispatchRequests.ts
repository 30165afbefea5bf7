import {ResultData} from '../../../core/http/ResultData';
import {given, number, pagedService, service, text, texts} from '../../../core/http/service';
import {DispatchOrder} from './dispatchOrder';

class RspQueryVipCapacityOrderNdDealDetail extends ResultData {
  static nested = {data: DispatchOrder};
  data?: DispatchOrder;
}

/** A dispatch order that awaits the carrier. */
export class ReqQueryVipCapacityOrderNdDealDetail extends service(
  'oms-app/carrier/vipContract/queryVipCapacityOrderNdDealDetail',
  {dispatchOrderNumber: text},
  RspQueryVipCapacityOrderNdDealDetail,
) {}

/** Stands in the reply itself. */
class RspQueryVipCapacityOrderDealtDetail extends DispatchOrder {
  emptyDriveRequire = '';
}

/** One that was dealt with. */
export class ReqQueryVipCapacityOrderDealtDetail extends service(
  'oms-app/carrier/vipContract/queryVipCapacityOrderDealtDetail',
  {dispatchOrderNumber: text, id: text},
  RspQueryVipCapacityOrderDealtDetail,
) {}

class FoundDispatchOrder extends DispatchOrder {
  emptyDriveRequire = '';
  routePreferenceType?: string;
}

class RspVipContractCapacityOrderService extends ResultData {
  static nested = {data: FoundDispatchOrder};
  data?: FoundDispatchOrder;
}

/** Any one, by its number. */
export class ReqVipContractCapacityOrderService extends service(
  'oms-app/display/vipContractCapacityOrderService',
  {dispatchOrderNumber: text},
  RspVipContractCapacityOrderService,
) {}

const decided = given('dispatchOrderNumber', 'id', 'lastUptTime', 'version');

export class ReqAgreeVipCapacityOrder extends service(
  'oms-app/carrier/vipContract/agreeVipCapacityOrder',
  decided,
  ResultData,
) {}

export class ReqRefuseVipCapacityOrder extends service(
  'oms-app/carrier/vipContract/refuseVipCapacityOrder',
  {...decided, ...texts('rejectReason')},
  ResultData,
) {}

/** One version of a dispatch order: as it was issued, or changed later. */
export class RspVipCapacityOrderRecord {
  dispatchOrderNumber = '';
  startPlace = '';
  endPlace = '';
  plateNumber = '';
  // These codes count as numbers alone.
  /** 0: empty. */
  taskType?: number;
  /** 1: a change. */
  recordType?: number;
  /** What the carrier said. 1: yes, 2: no. */
  carrierOperState?: number;
  createdTime = '';
  carrierHandleTime = '';
}

export class ReqQueryVipCapacityOrderRecord extends pagedService(
  'oms-app/carrier/vipContract/queryHandledVipContractCapacityDispatchList',
  {dispatchOrderNumber: text, nowPage: number, pageSize: 100},
  RspVipCapacityOrderRecord,
) {}
