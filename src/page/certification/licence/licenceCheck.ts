import {ResultData} from '../../../core/http/ResultData';
import {service, texts} from '../../../core/http/service';
import {Method} from '../../../core/Method';

/** Why the check refused an input: under its name with "Text" behind it. */
export type LincenseTipInfo = Record<string, string | undefined>;

export class ResLicenseInputAccuracyCheck extends ResultData {
  /** After a success the name as the back end has corrected it, after a refusal the hints. */
  data: LincenseTipInfo = {};
}

/** All that the back end can check of a licence. Each licence sends its own few. */
const inputs = texts(
  'type',
  'idCardNo',
  'driverLicUrl',
  'isElectronic',
  'quasiVehicleType',
  'driverLicNo',
  'driverLicEffectDate',
  'ownFlag',
  'ownRelation',
  'isNeedSave',
  'proofPictureUrl',
  'carPurchaseProofPictureUrl',
  'paymentProofPictureUrl',
  'domesticRelationUrl',
  'overloadPlateFrontUrl',
  'overloadPlateBackUrl',
  'personCarUrl1',
  'personCarUrl2',
  'qualificationLicUrl',
  'qualificationLicName',
  'qualificationLicEffectDate',
  'frontIdCardUrl',
  'negativeIdCardUrl',
  'idCardName',
  'idCardEffectDate',
  'transportPermissionLicenseUrl',
  'transportLicensePlateNumber',
  'businessLicenceNo',
  'transportLicenseUrl',
  'plateNumber',
  'vehicleId',
  'vehicleLicenseUrl',
  'annualVehicleLicenseUrl',
  'vehicleFlag',
  'backup2',
  'plateColor',
  'vehicleLicenseEffectDate',
  'emissionStandard',
  'vehicleBodyLicenseUrl',
  'trailerVehicleLicenseUrl',
  'vehicleBodyLicensePlateNumber',
  'trailerVehicleLicenseEffectDate',
  'backup1',
  'domesticRelationFlag',
  'refrigeratedTruckUrl1',
  'refrigeratedTruckUrl2',
  'compartmentTemperature',
  'coldMachineBrand',
  'trailerTransportLicenseUrl',
  'trailerTransportLicensePlateNumber',
  'isElectronicTransportLicense',
  'isElectronicTrailerTransportLicense',
  'isElectronicQualification',
  'isElectronicAnnualVehicleLicense',
  'isElectronicTrailerVehicleLicense',
  'leaseProofPictureUrl',
  'commitmentProofPictureUrl',
);

/** A licence that is saved unchecked has its pictures under the last two names. */
export type CheckName = keyof typeof inputs | 'licenseUrl' | 'licenseUrl1';
export type CheckValues = Partial<Record<CheckName, string>>;

/** Checks a licence as the user entered it, and with `isNeedSave` "1" saves what has passed. */
export class ReqLicenseInputAccuracyCheck extends service(
  'mms-app/member/licenseInputAccuracyCheck',
  {userId: () => Method.getLogin().userId, ...inputs},
  ResLicenseInputAccuracyCheck,
) {}
