import {ResultData} from '../../../core/http/ResultData';
import {list, optional, record, service, text, texts} from '../../../core/http/service';
import {Method} from '../../../core/Method';

const userId = () => Method.getLogin().userId;

/** One licence of those that are sent for an update or a renewal. */
interface PicUrlBean {
  /** The kind of licence, such as "200006". */
  type?: string;
  /** The sides of one licence are joined by ",". */
  picUrl?: string | string[];
  /** The vehicle that it belongs to; the user's own licences have none. */
  targetId?: string;
  newLicenseExpire?: string;
  isElectronic?: string;
  quasiVehicleType?: string;
}

/** Puts new pictures in the place of those of a licence that may be updated. */
export class ReqUpdateMemberLicense extends service(
  'mms-app/license/updateMemberLicense',
  {picUrlList: list<PicUrlBean>()},
  ResultData,
) {}

/** Renews a licence that has expired or soon will. */
export class ReqUploadExpireDateLicense extends service(
  'mms-app/member/uploadExpireDateLicense',
  {picUrlList: list<PicUrlBean>(), ...texts('targetId', 'newLicenseExpire')},
  ResultData,
) {}

/** Saves one part of what a user certifies himself with; `type` tells which. */
export class ReqUserUpgradeSaveLicense extends service(
  'mms-app/platform/authentication/userUpgradeSaveLicense',
  {
    userId,
    /** "1" ID card, "2" driver licence, "3" vehicle, "5" qualification certificate. */
    type: text,
    driverLicense: optional(record<object>()),
    vehicle: optional(record<object>()),
    idCard: optional(record<object>()),
    qualification: optional(record<object>()),
  },
  ResultData,
) {}

/** The key of what sends a driver's certification, or takes back papers of it: never both at once. */
export const DRIVER_CERTIFICATION = 'driver certification';

/** Forgets what the back end has read from the pictures of a vehicle, since another type needs other ones. */
export class ReqIntelligentAudit2CacheClear extends service(
  '/mms-app/vehicle/intelligentAudit2CacheClear',
  texts('isDelQualification', 'vehicleId'),
  ResultData,
) {}

class RspQualificateState extends ResultData {
  licenseState = '';
}

export class ReqQualificateState extends service(
  'mms-app/member/queryQualificateState',
  {carrierId: userId},
  RspQualificateState,
) {}

export class RspQueryUserExpireLicenseDetail extends ResultData {
  licenseType = '';
  /** "1" under review, "3" rejected. */
  licenseState = '';
  licenseReason = '';
  /** Addresses joined by ",". */
  licenseUrl = '';
  licenseUrl1 = '';
  licenseUrl2 = '';
  isElectronic = '';
  targetName = '';
  ownFlag = '';
  ownRelation = '';
  carPurchaseProofPictureUrl = '';
  paymentProofPictureUrl = '';
  leaseProofPictureUrl = '';
  commitmentProofPictureUrl = '';
  domesticRelationUrl = '';
  /** "1": the proof of that kind was found at fault. */
  carPurchaseProofPictureMark = '';
  paymentProofPictureMark = '';
  leaseProofPictureMark = '';
  commitmentProofPictureMark = '';
  proofPictureMark = '';
  domesticRelationMark = '';
}

/** A stored licence with what its audit found. */
export class ReqQueryUserExpireLicenseDetail extends service(
  'mms-app/member/queryUserExpireLicenseDetail',
  {userId, ...texts('targetId', 'licenseType')},
  RspQueryUserExpireLicenseDetail,
) {}
