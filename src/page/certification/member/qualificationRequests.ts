import {ResultData} from '../../../core/http/ResultData';
import {service, text, texts} from '../../../core/http/service';
import {Method} from '../../../core/Method';

/** What is read from a licence of a person: some of these for each kind. */
class DriverLicenseOcrResult {
  name = '';
  driverLiceNo = '';
  quasiVehicleType = '';
  /** A date, or "长期". */
  expiryDate = '';
}

class ResDriverLicenseOcrCheck extends ResultData {
  static nested = {data: DriverLicenseOcrResult};
  data = new DriverLicenseOcrResult();
}

export class ReqQualificationLicenseOcrCheck extends service(
  '/mms-app/whiteUrl/vehicle/qualificationLicenseOcrCheck',
  {qualificationLicUrl: text},
  ResDriverLicenseOcrCheck,
) {}

export class ReqDriverLicenseOcrCheck extends service(
  '/mms-app/whiteUrl/member/driverLicenseOcrCheck',
  {driverLicUrl: text, isElectronic: text},
  ResDriverLicenseOcrCheck,
) {}

class EQueryQualificateLicense extends ResultData {
  isElectronicQualification = '';
  /** Why it was rejected. */
  qualificateUrlAuditContent = '';
}

export class ReqQueryQualificateLicense extends service(
  '/mms-app/mms/selfCenter/queryQualificateLicense',
  {userId: () => Method.getLogin().userId},
  EQueryQualificateLicense,
) {}

export class ReqAddQualificateLicense extends service(
  'mms-app/mms/selfCenter/addQualificateLicense',
  texts('qualificateLicense', 'isElectronicQualification'),
  ResultData,
) {}
