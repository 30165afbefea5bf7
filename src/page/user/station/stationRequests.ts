import {PageList} from '../../../core/http/PageList';
import {ResultData} from '../../../core/http/ResultData';
import {service, text} from '../../../core/http/service';
import {TextUtils} from '../../../core/utils/TextUtils';

/** The rows of the station list, which fetches its pages itself. */
export const stationListPath = '/mms-app/vehicle/crm/queryServiceStationV2';

/** What narrows the station list. */
export interface StationQuery {
  channelDealersName?: string;
  mobileLon?: string;
  mobileLat?: string;
  /** In kilometres; "" for any distance. */
  leDistance?: string;
  /** Codes of facilities that a station must offer. */
  facility?: number[];
}

class RepairAppointments {
  static readonly hasTextsOnly = true;
  openPreBookMaintenanceFlag?: string;
}

export interface Station {
  channelDealersId?: string;
  channelDealersName?: string;
  mobileLat?: string;
  mobileLon?: string;
  fileUrls?: string[];
  serviceStationAddress?: string;
  /** Codes, in the back end's order. */
  facilities?: number[];
  vehicleMaintenance?: {openPreBookMaintenance?: RepairAppointments};
}

/** What a station says of one of its facilities. Each has some of the fields. */
export class FacilityDetail {
  static readonly hasTextsOnly = true;
  /** "1": the station offers it. */
  provideFlag?: string;
  fileUrls: string[] = [];
  parkingSpaceCount?: string;
  businessHours?: string;
  /** In metres. */
  distanceServiceStation?: string;
  repairShopName?: string;
}

class RepairShop extends FacilityDetail {
  static readonly nested = {openPreBookMaintenance: RepairAppointments};
  openPreBookMaintenance?: RepairAppointments;
  /** "1": the station publishes what repairs cost. */
  repairMerchandiseFlag?: string;
}

export class StationDetail {
  static readonly hasTextsOnly = true;
  static readonly nested = {
    parkingLot: FacilityDetail,
    lounge: FacilityDetail,
    hotWater: FacilityDetail,
    toilet: FacilityDetail,
    store: FacilityDetail,
    driverKitchen: FacilityDetail,
    paidCatering: FacilityDetail,
    vehicleMaintenance: RepairShop,
    stay: FacilityDetail,
    gasStation: FacilityDetail,
  };
  channelDealersId?: string;
  channelDealersName?: string;
  mobileLat?: string;
  mobileLon?: string;
  fileUrls: string[] = [];
  serviceStationId?: string;
  rescueCall?: string;
  detailAddress?: string;
  parkingLot?: FacilityDetail;
  lounge?: FacilityDetail;
  hotWater?: FacilityDetail;
  toilet?: FacilityDetail;
  store?: FacilityDetail;
  driverKitchen?: FacilityDetail;
  paidCatering?: FacilityDetail;
  vehicleMaintenance?: RepairShop;
  stay?: FacilityDetail;
  gasStation?: FacilityDetail;
}

export type FacilityMember = keyof typeof StationDetail.nested;

class ServiceStationDetail extends ResultData {
  static readonly nested = {data: StationDetail};
  data?: StationDetail;
}

export class ReqGetServiceStationDetail extends service(
  '/mms-app/vehicle/crm/getServiceStationDetail',
  {channelDealersId: text},
  ServiceStationDetail,
) {}

export const SERVICE_FEES = '1';
export const MATERIAL_FEES = '2';

/** What a station charges for a service or a material. */
export interface Charge {
  serviceName?: string;
  transportPrice?: string | number;
  unitDesc?: string;
  /** Of materials only: the number of the part, and its brand. */
  patternCode?: string;
  brandName?: string;
}

export const chargeListPath = '/mms-app/vehicle/crm/queryServiceStationMerchandise';

export class ReqQueryServiceStationMerchandise extends service(
  chargeListPath,
  {nowPage: 1, pageSize: 5, serviceStationId: text, channelDealersId: text, expenseTypeQueryFlag: text},
  PageList<Charge>,
) {}

export const takesAppointments = (station?: Station['vehicleMaintenance']) =>
  TextUtils.equals(station?.openPreBookMaintenance?.openPreBookMaintenanceFlag, 1);
