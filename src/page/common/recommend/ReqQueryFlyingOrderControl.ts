import {ResultData} from '../../../core/http/ResultData';
import {service} from '../../../core/http/service';

export class ReqQueryFlyingOrderControlData extends ResultData {
  /** "0": the order may be opened; "1": after a warning that the user has had the time to read; else it may not. */
  flyingOrderState?: string;
}

/** Asks whether the user may open a recommended order. */
export class ReqQueryFlyingOrderControl extends service(
  'oms-app/carrier/common/queryFlyingOrderControl',
  {},
  ReqQueryFlyingOrderControlData,
) {}
