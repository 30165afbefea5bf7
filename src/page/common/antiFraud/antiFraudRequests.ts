import {ResultData} from '../../../core/http/ResultData';
import {optional, service, text} from '../../../core/http/service';

export class RespAddress {
  addressStr?: string;
  /** "1": the order is really unloaded here. */
  trueFlag?: string;
}

export class RespAntiDraud extends ResultData {
  /** "1": the plain notice; "2": the notice with a choice of the address; otherwise none is due. */
  alertFlag?: string;
  /** "4": an order with several unloading places. */
  goodsSource?: string;
  /** Absent when no address has to be chosen. */
  addressList?: RespAddress[];

  static nested = {addressList: [RespAddress]};
}

/** Asks whether the driver has to be warned of fraud before he goes on with the order. */
export class ReqAntiDraud extends service(
  'oms-app/order/common/antiFraudNotice',
  {orderId: text, setId: optional(text)},
  RespAntiDraud,
) {}

/** Records which unloading address the driver took for the real one. */
export class ReqAddRiskDriverOperationHistory extends service(
  'oms-app/order/common/addRiskDriverOperationHistory',
  {orderId: text, setId: optional(text), selectState: '', selectNode: '', selectAddress: ''},
  ResultData,
) {}
