import {PageList} from '../../../core/http/PageList';
import {ResultData} from '../../../core/http/ResultData';
import {list, service, text} from '../../../core/http/service';
import {Method} from '../../../core/Method';

export interface Vehicle {
  vehicleId?: string;
  plateNumber?: string;
  /** "1": frozen, not to be chosen. */
  freezeType?: string;
  /** "1", "2" or "3" for a state that the host has a picture of. */
  examineType?: string;
}

/** All vehicles of the user in one page. */
export class ReqQueryVehicleList extends service(
  '/mms-app/vehicle/queryVehicleList',
  {currentPage: 1, pageSize: 10000, examineType: '1'},
  PageList<Vehicle>,
) {}

interface AnnexList {
  /** The address of a picture. */
  fileUrl?: string;
}

export class ReqAddAppointment extends service(
  '/mms-app/vehicle/crm/addAppointment',
  {
    appointmentPhoneNum: text,
    channelDealersId: text,
    driverUserId: () => Method.getLogin().userId,
    driverUserName: () => Method.getLogin().userName,
    driverPhoneNum: () => Method.getLogin().mobile,
    /** "1": the driver comes to the station, "2": the station comes to him. */
    repairType: text,
    repairAddress: text,
    repairAddressLongitude: text,
    repairAddressLatitude: text,
    carNumber: text,
    carRepairReason: text,
    annexList: list<AnnexList>(),
    appointmentTimeStart: text,
    appointmentTimeEnd: text,
  },
  ResultData,
) {}

/** The rows of the appointment list, which fetches its pages itself. */
export const appointmentListPath = 'mms-app/vehicle/crm/appointmentList';

export interface Appointment {
  appointmentId?: string;
  appointmentCode?: string;
  /** The service station. */
  proposedChannelDealersName?: string;
  appointmentTimeStr?: string;
}

export class AppointmentDto extends ResultData {
  appointmentCode?: string;
  appointmentPhoneNum?: string;
  carNumber?: string;
  carRepairReason?: string;
  annexList: AnnexList[] = [];
  appointmentTimeStart?: string;
  appointmentTimeEnd?: string;
}

export class AppointmentDetail extends service(
  'mms-app/vehicle/crm/appointmentDetail',
  {appointmentId: text},
  AppointmentDto,
) {}

export class AppointmentCancel extends service(
  'mms-app/vehicle/crm/appointmentCancel',
  {appointmentId: text, cancelReason: text, otherCancelReason: text},
  ResultData,
) {}
