import {ResultData} from '../../../core/http/ResultData';
import {service, text} from '../../../core/http/service';
import {LicenseList} from './LicenseList';

export class ResQueryMemberVehicleLicense extends ResultData {
  static nested = {licenseList: LicenseList};
  licenseList: LicenseList[] = [];
  plateNumber = '';
  /** "1": it carries chilled goods. */
  isRefrigeratedTruck = '0';
  /** "1": the user's own. */
  ownFlag?: string;
  /** "1" truck, "2" tractor with trailer. */
  vehicleFlag = '1';
  /** 0 normal, 1 scrapped, 2 frozen. */
  status = '';
  /** "1": it has a temporary plate. */
  backup1 = '';
}

/** The licences of one vehicle. */
export class ReqQueryMemberVehicleLicense extends service(
  '/mms-app/vehicle/queryMemberVehicleLicense',
  {vehicleId: text},
  ResQueryMemberVehicleLicense,
) {}
