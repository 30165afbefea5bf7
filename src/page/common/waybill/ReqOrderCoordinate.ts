import {ResultData} from '../../../core/http/ResultData';
import {service, text} from '../../../core/http/service';

/** Where an order is unloaded. The host's maps take the whole record, with more than these fields. */
export class OrderCoordinate extends ResultData {
  /** Longitude. */
  deliverCoordinateX?: string;
  /** Latitude. */
  deliverCoordinateY?: string;
  /** Province, city, district and place. */
  deliverProCityDisPlace?: string;

  /** The service may answer without a position. */
  isLocated() {
    return Boolean(this.deliverCoordinateX && this.deliverCoordinateY);
  }
}

export class ReqOrderCoordinate extends service(
  'oms-app/order/common/queryOrderCoordinate',
  {orderId: text},
  OrderCoordinate,
) {}
