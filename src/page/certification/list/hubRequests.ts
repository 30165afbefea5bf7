/*
 * Describes the requests behind the two licence lists and the numbers on their tabs, with the
 * shape of their replies. All three send the user's id. The two lists go to the service as they
 * are, while the numbers are first looked for in a cache of the host.
 */
import {BaseResponse} from '../../../core/http/BaseResponse';
import {ResultData} from '../../../core/http/ResultData';
import {service} from '../../../core/http/service';
import {Method} from '../../../core/Method';
import {SafeJson} from '../../../core/utils/SafeJson';
import {LicenseList} from '../records/LicenseList';

/**
 * Handed over as a function, so that loading this file does not itself read the login.
 */
const userId = () => Method.getLogin().userId;

class ResMemberLicenseList extends ResultData {
  /**
   * Names the class of the entries, because TypeScript's types no longer exist at run time.
   */
  static nested = {licenseList: LicenseList};
  /** 0 normal, 2 frozen, 3 abnormal. */
  status = '';
  licenseList: LicenseList[] = [];
}

export class ReqQueryMemberLicenseList extends service(
  '/mms-app/member/queryMemberLicenseList',
  {userId},
  ResMemberLicenseList,
) {}

export class VehicleList {
  vehicleId = '';
  plateNumber = '';
  /** 0 normal, 1 scrapped, 2 frozen, 5 not passed; else abnormal. */
  status = '';
  /** How many of its licences wait for the user. */
  vehicleLicensePendingNum = '';
  /**
   * The value '1' stands for a refrigerated truck; the list shows its subtitle for no other.
   */
  isRefrigeratedTruck = '';
}

class ResMemberVehicleLicenseList extends ResultData {
  static nested = {vehicleList: VehicleList};
  vehicleList: VehicleList[] = [];
}

export class ReqQueryMemberVehicleLicenseList extends service(
  '/mms-app/vehicle/queryMemberVehicleLicenseList',
  {userId},
  ResMemberVehicleLicenseList,
) {}

/** How many licences wait for the user. */
export class ResQueryLicensePendingNum extends ResultData {
  memberLicensePendingNum = 0;
  vehicleLicensePendingNum = 0;
}

/** The host may have heard the numbers already. */
export class ReqQueryLicensePendingNum extends service(
  '/mms-app/member/queryLicensePendingNum',
  {userId},
  ResQueryLicensePendingNum,
) {
  async request() {
    // A failed read is treated like an empty cache and does not reach the caller.
    const heard = await Method.getSseCache('sse_LicensePendingNum').catch(() => '');
    const data = SafeJson.parse<ResQueryLicensePendingNum>(heard);
    // Text that yields no object, such as null, leads to the real request.
    if (!data) return super.request();
    // Wraps the cached numbers as a successful reply, so a caller need not know where they came
    // from.
    return Object.assign(new BaseResponse<ResQueryLicensePendingNum>(), {code: '200', data});
  }
}
