import {ResultData} from '../../../core/http/ResultData';
import {given, service, text, texts} from '../../../core/http/service';

class ECarrierUserIdCardOccupied {
  /** How many drivers are certified with that ID card. */
  occupiedNum = 0;
  mobile = '';
  userName = '';
}

class RespCarrierUserIdCardOccupied extends ResultData {
  static nested = {carrierIdCardOccupiedUserInfoResp: ECarrierUserIdCardOccupied};
  carrierIdCardOccupiedUserInfoResp = new ECarrierUserIdCardOccupied();
}

export class ReqCheckCarrierUserIdCardOccupied extends service(
  '/mms-app/platform/authentication/checkCarrierUserIdCardOccupied',
  {idCard: text},
  RespCarrierUserIdCardOccupied,
) {}

/** Gives the ID card of a vehicle owner. */
export class ReqAuthIdCard extends service(
  'mms-app/platform/authentication/memberAuthAddIdCard',
  {
    haveIdCardNoFlag: '1',
    ...given('idCardNo', 'idCardName', 'frontIdCardUrl', 'negativeIdCardUrl', 'idCardEffectDate'),
  },
  ResultData,
) {}

/** Gives new pictures of an ID card that was rejected. */
export class ReqMemberUpdateIdCard extends service(
  'mms-app/platform/authentication/memberUpdateIdCard',
  given('frontIdCardUrl', 'negativeIdCardUrl'),
  ResultData,
) {}

/** What still stands between a user and his certification; "1" says yes. */
export class QuserPromote extends ResultData {
  /** The user's phone is not registered for his own ID card. */
  threeFactorRiskState = '';
  threeElementsName = '';
  threeElementsIdCardNo = '';
  faceReason = '';
  /** The driver has appealed with a video. */
  riskSubmit = '';
  verifyState = '';
  silentSignState = '';
}

export class ReqUserPromote extends service(
  '/mms-app/platform/authentication/userPromote',
  {
    promoteType: '10',
    legalIdCardBackUrl: '',
    nonLegalIdCardBackUrl: '',
    legalIdCardUrl: '',
    nonLegalIdCardUrl: '',
  },
  QuserPromote,
) {}

/** Certifies an individual driver. */
export class ReqUserPromoteNew extends service(
  '/mms-app/platform/authentication/userPromoteNew',
  texts(
    'idCardEffectDate',
    'quasiVehicleType',
    'driverLicEffectDate',
    'qualificationLicEffectDate',
    'trailerVehicleLicenseEffectDate',
    'isPickUpTheListBySelf',
  ),
  QuserPromote,
) {}

export class ReqCarrierBossSubmit2Examing extends service(
  'mms-app/mms/upgrade/carrierBossSubmit2Examing',
  {},
  ResultData,
) {}

/** Gives the account of the present phone the place of an older one with the same ID card. */
export class ReqCarrierOneClickReplacement extends service(
  '/mms-app/platform/authentication/carrierOneClickReplacement',
  {occupiedMobile: text},
  ResultData,
) {}

export class ReqFaceRecognitionV2 extends service(
  'mms-app/getBackAccount/faceRecognitionV2',
  {orderNo: '', faceSource: '', idCardName: '', faceReason: '', idCardNo: ''},
  ResultData,
) {}

export class ReqFaceRegoin extends service(
  'mms-app/platform/authentication/faceRecognitionForUpgrade',
  texts('orderNo', 'idCardName', 'idCardNo', 'faceReason'),
  ResultData,
) {}

class RspIdCardLicenseOcr extends ResultData {
  idCardNo = '';
  userName = '';
  validityEnd = '';
}

/** Reads one side of an ID card. */
export class ReqIdCardLicenseOcr extends service(
  'mms-app/member/idCardLicenseOcr',
  texts('idCardFrontLicenseUrl', 'idCardBackLicenseUrl'),
  RspIdCardLicenseOcr,
) {}

class QueryMemberSilentSignState extends ResultData {
  /** "1": the user may not do business before he has signed with the platform. */
  silentSignState = '';
  faceAuthState = '';
  riskSubmit = '';
}

export class ReqQueryMemberSilentSignState extends service(
  '/mms-app/member/queryMemberSilentSignState',
  texts('userId'),
  QueryMemberSilentSignState,
) {}
