import {ResultData} from '../../../core/http/ResultData';
import {service, text} from '../../../core/http/service';

/** Whom to call when something happens to valuable goods. */
class RespCarrierContacterCheck extends ResultData {
  /** "0": there is no number. */
  contacterPhoneExist = '';
  /** "1": it is the carrier's own. */
  contacterPhoneSame = '';
}

export class ReqCarrierContacterCheck extends service(
  'mms-app/member/carrierContacterCheck',
  {},
  RespCarrierContacterCheck,
) {}

export class ReqUpdateContacterPhone extends service(
  'mms-app/member/updateContacterPhone',
  {contacterPhone: text},
  ResultData,
) {}

/** Notes that a driver was recognised; "15" stands for a shipment. */
export class ReqFaceRecognitionForUpgrade extends service(
  'mms-app/platform/authentication/faceRecognitionForUpgrade',
  {idCardNo: text, idCardName: text, orderNo: text, functionType: '15'},
  ResultData,
) {}

/** What refrigerated goods ask for, and what the vehicle has. Flags are "1" or another text. */
export interface ColdChain {
  batteryFlag?: string;
  temperatureFlag?: string;
  humidityFlag?: string;
  requireTemperature?: string;
  requireHumidity?: string;
  vehicleTemperature?: string;
  vehicleHumidity?: string;
}

class RespQueryColdChainPromptDialogFlag extends ResultData {
  /** Absent when there is nothing to say. */
  coldChainJson?: ColdChain;
}

export class ReqQueryColdChainPromptDialogFlag extends service(
  'oms-app/order/deliver/queryColdChainPromptDialogFlag',
  {orderId: text},
  RespQueryColdChainPromptDialogFlag,
) {}
