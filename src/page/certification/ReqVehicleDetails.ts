import {ResultData} from '../../core/http/ResultData';
import {optional, service, text} from '../../core/http/service';
import {Method} from '../../core/Method';

export class VehicleDetailsBean extends ResultData {
  /** The picture of the driving licence. */
  triverPermitUrl?: string;
}

/** One vehicle of the user; without its id the one that he is adding at the moment. */
export class ReqVehicleDetails extends service(
  'mms-app/vehicle/detail',
  {userId: () => Method.getLogin().userId, vehicleId: optional(text)},
  VehicleDetailsBean,
) {}
