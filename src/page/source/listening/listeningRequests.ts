import {ResultData} from '../../../core/http/ResultData';
import {list, number, pagedService, service, text} from '../../../core/http/service';
import type {DeliverInfo, DesPatchInfo} from './regions';

export class VehicleTypeDict {
  id = '';
  /** The name, by which a type is also stored. */
  value = '';
}

export class ReqQueryVehicleTypeDict extends pagedService(
  'mms-app/vehicle/queryVehicleTypeDict',
  {},
  VehicleTypeDict,
) {}

/** What cargo the platform watches out for. In the switches 1 is on. */
export class OrderListenConfigInfo extends ResultData {
  static readonly nullable = ['listenOrderConfig'];

  /** 1: listening, 0: not. With anything else the user can do neither. */
  listenOrderConfig: number | string | null = 0;
  nearbySourceConfig: number | string = 1;
  returnSourceConfig: number | string = 1;
  despatchInfos: DesPatchInfo[] = [];
  deliverInfos: DeliverInfo[] = [];
  vehicleTypeConfig: string[] = [];
}

export class ReqQueryOrderListenConfigInfo extends service(
  'oms-app/carrier/orderListen/queryOrderListenConfigInfo',
  {},
  OrderListenConfigInfo,
) {}

export const SAVE = 1;
export const START = 2;

/** The service answers 1 for a switch that is on, but takes "0" for it. */
export const switchCode = (isOn: boolean) => (isOn ? '0' : '1');

export class ReqSaveOrderListen extends service(
  'oms-app/carrier/orderListen/saveOrderListen',
  {
    despatchInfos: list<DesPatchInfo>(),
    deliverInfos: list<DeliverInfo>(),
    /** Both switches by `switchCode`. */
    returnSourceConfig: text,
    nearbySourceConfig: text,
    /** `SAVE`, or `START` to listen from now on. */
    operType: number,
    vehicleTypeConfig: list<string>(),
  },
  ResultData,
) {}

export class ReqStopOrderListen extends service(
  'oms-app/carrier/orderListen/stopOrderListen',
  {},
  ResultData,
) {}
