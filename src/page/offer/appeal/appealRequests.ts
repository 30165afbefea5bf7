/*
 * Declares the requests and records for submitting a location appeal, counting appeals by state,
 * listing them and fetching their files. Each request class ties a service path to its parameters
 * and to the class that receives the answer. The appealId of a listed appeal is what the file
 * request asks with.
 */
import {ResultData} from '../../../core/http/ResultData';
import {list, number, optional, pagedService, service, text} from '../../../core/http/service';

interface AppealFile {
  fileUrl: string;
  /** From 1. */
  sortNo: number;
}

export class ReqSubmitLocationAppeal extends service(
  'oms-app/delistLocationAppeal/submitAppeal',
  {
    orderId: '',
    orderType: '',
    plateNumber: '',
    isWithVehicle: text,
    locationDeviceType: text,
    locationDeviceName: '',
    lastStartTime: text,
    fileList: list<AppealFile>(),
  },
  ResultData,
) {}

export class RspCarrierAppealRecordCount extends ResultData {
  pendingCount = 0;
  approvedCount = 0;
  rejectedCount = 0;
}

export class ReqQueryCarrierAppealRecordCount extends service(
  'oms-app/carrier/appealRecord/queryCarrierAppealRecordCount',
  {},
  RspCarrierAppealRecordCount,
) {}

export class ELocationAppeal {
  appealId = '';
  plateNumber = '';
  /** "0" pending, "1" passed, "2" rejected. */
  appealState = '';
  despatchCity = '';
  despatchDis = '';
  deliverCity = '';
  deliverDis = '';
  /** "1": the user is with the vehicle. */
  isWithVehicle = '';
  locationDeviceType = '';
  locationDeviceName = '';
  lastStartTime = '';
  appealTime = '';
  fileCount = '';
  examineRemark = '';
}

/**
 * The filter is a number although the records hold the state as a string: asking with 2 is for
 * records whose appealState is "2". Left out, it does not narrow the list.
 */
export class ReqQueryLocationAppealList extends pagedService(
  'oms-app/carrier/appealRecord/queryCarrierAppealRecordList',
  {nowPage: 1, pageSize: 10, appealState: optional(number)},
  ELocationAppeal,
) {}

class ECarrierAppealFile {
  fileId = '';
  fileUrl = '';
}

export class ReqQueryCarrierAppealRecordFiles extends pagedService(
  'oms-app/carrier/appealRecord/queryCarrierAppealRecordFiles',
  {appealId: ''},
  ECarrierAppealFile,
) {}

/** The positioning devices of a vehicle, by their codes. */
export const DEVICES: Record<string, string> = {'1': '北斗定位', '2': '其他定位'};
/**
 * Must remain a key of DEVICES. An appeal with this code carries a typed locationDeviceName, while
 * one with '1' sends it empty.
 */
export const OTHER_DEVICE = '2';
