import type {HostPosition} from '../../../core/host/OpenNativeModule';
import {ResultData} from '../../../core/http/ResultData';
import {flag, number, service, text} from '../../../core/http/service';

/** What both screens are opened with. */
export interface ParkParams {
  orderId?: string;
  /** Handed on as it comes. */
  taskType?: string;
  openOrderSource?: string | number;
}

/** The order as all services of the park take it. */
export const parkTask = ({orderId, taskType, openOrderSource}: ParkParams) => ({
  businessCode: orderId,
  taskType,
  sourceType: ['16', '17'].includes(String(openOrderSource)) ? 1 : 0,
});

class SignInData {
  /** The driver is near enough. */
  whetherCanSignIn = false;
  signResult = false;
  failReason = '';
}

class RsqSignIn extends ResultData {
  static nested = {data: SignInData};
  data?: SignInData;
}

export class ReqSignIn extends service(
  'wo-app/park/oms/open/signIn',
  {
    businessCode: text,
    longitude: '' as HostPosition['longitude'],
    latitude: '' as HostPosition['latitude'],
    taskType: text,
    /** False only asks whether the driver may sign in. */
    whetherSign: flag,
    sourceType: number,
  },
  RsqSignIn,
) {}

/** One way in which the park calls the driver, paid for by the call. */
class RsqSignService {
  /** The calls left. */
  count: number | string = 0;
  serviceOpenFlag = false;
}

export class RsqFromOrderNoData {
  static nested = {callOutService: RsqSignService, textService: RsqSignService};
  /** The driver's place in the queue. */
  queueSeq = '';
  appointmentId = '';
  parkId = '';
  callOutService = new RsqSignService();
  textService = new RsqSignService();
}

class RsqFromOrderNo extends ResultData {
  static nested = {data: RsqFromOrderNoData};
  data?: RsqFromOrderNoData;
}

export class ReqGetOmsAppointmentFromOrderNo extends service(
  'wo-app/park/oms/open/getAppointmentService',
  {businessCode: text, taskType: text, sourceType: number},
  RsqFromOrderNo,
) {}

export class ReqUpdateAppointmentService extends service(
  'wo-app/park/oms/open/updateAppointmentService',
  {
    appointmentId: text,
    serviceType: number,
    serviceOpenFlag: number,
    sourceType: number,
    operatePlatform: 'APP',
  },
  ResultData,
) {}
