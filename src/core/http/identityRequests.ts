import {ResultData} from './ResultData';
import {optional, service, text} from './service';

/** Handed whole to the host's face recognition. */
class FaceInfo extends ResultData {
  orderNo?: string;
}

/** Opens a face-recognition order for a person. The last two fields are for the service, not for the exchange. */
export class ReqFaceInfo extends service(
  '/mms-app/mms/upgrade/initFaceRecognition',
  {
    userId: optional(text),
    idCardName: text,
    idCardNo: text,
    metaInfo: optional(text),
    deCheckCode: true,
    encryption: true,
  },
  FaceInfo,
) {}

/** Handed whole to the host's text recognition. */
class OcrInfo extends ResultData {}

export class ReqInitOcr extends service('mms-app/platform/authentication/initOcr', {}, OcrInfo) {}

class RspAddBankCard extends ResultData {
  checkState = '';
}

/** Asks the back end for the outcome of a face recognition. */
export class ReqFaceRecognitionVerifyV2 extends service(
  'mms-app/mms/upgrade/faceRecognitionVerifyV2',
  {orderNo: '', from: 'consignor', idCardNo: '', idCardName: '', privacyMobile: ''},
  RspAddBankCard,
) {}
