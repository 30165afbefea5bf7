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

interface StationPlace {
  channelDealersId?: string;
  channelDealersName?: string;
  mobileLat?: string;
  mobileLon?: string;
  fileUrls?: string[];
}

interface RepairAppointments {
  openPreBookMaintenance?: {openPreBookMaintenanceFlag?: string | number};
}

export interface Station extends StationPlace {
  serviceStationAddress?: string;
  /** Codes, in the back end's order. */
  facilities?: number[];
  vehicleMaintenance?: RepairAppointments;
}

/** What a station says of one of its facilities. Each has some of the fields. */
export interface FacilityDetail {
  /** 1: the station offers it. */
  provideFlag?: string | number;
  fileUrls?: string[];
  parkingSpaceCount?: string | number;
  businessHours?: string;
  /** In metres. */
  distanceServiceStation?: string | number;
  repairShopName?: string;
}

export type FacilityMember =
  | 'parkingLot'
  | 'lounge'
  | 'hotWater'
  | 'toilet'
  | 'store'
  | 'driverKitchen'
  | 'paidCatering'
  | 'vehicleMaintenance'
  | 'stay'
  | 'gasStation';

export type StationDetail = StationPlace & {
  serviceStationId?: string;
  rescueCall?: string;
  detailAddress?: string;
  /** "1": the station publishes what repairs cost. */
  vehicleMaintenance?: FacilityDetail & RepairAppointments & {repairMerchandiseFlag?: string | number};
} & {[member in FacilityMember]?: FacilityDetail};

class ServiceStationDetail extends ResultData {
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

export const takesAppointments = (station?: RepairAppointments) =>
  TextUtils.equals(station?.openPreBookMaintenance?.openPreBookMaintenanceFlag, 1);
