/*
 * Asks by order id whether the carrier may be changed; `checkOrderCarrierCanChange` takes any flag
 * but "0", even a missing one, as no.
 */
import {ResultData} from '../../../core/http/ResultData';
import {service, text} from '../../../core/http/service';

class RspCheckOrderCarrierCanChange extends ResultData {
  /** "0": the shipper sets no limit. */
  isConsignorLimitFlag?: string;
}

export class ReqCheckOrderCarrierCanChange extends service(
  'oms-app/orderChange/checkOrderCarrierCanChange',
  {orderId: text},
  RspCheckOrderCarrierCanChange,
) {}
