import {ResultData} from '../../../core/http/ResultData';
import {service, texts} from '../../../core/http/service';
import {textRecord} from './textRecord';

/** In each part `licenseStatus` is "1" passed, "2" not passed, "3" not uploaded, "4" or "5" uploaded and open to change. */
export class EIDCard extends textRecord(
  'licenseStatus',
  'haveIdCardNoFlag',
  'idCardNo',
  'idCardName',
  'idCardEffectDate',
  'frontIdCardUrl',
  'negativeIdCardUrl',
  'frontIdCardRiskAudit',
  'negativeIdCardRiskAudit',
  'frontIdCardRiskAuditContent',
  'negativeIdCardRiskAuditContent',
) {}

class EDriverLicense extends textRecord(
  'licenseStatus',
  'driverLicUrl',
  'isElectronic',
  'driverLicNo',
  'quasiVehicleType',
  'driverLicEffectDate',
  'driverLicRiskAuditContent',
) {}

/** The vehicle with which a driver certifies himself. */
export class EVehicle extends textRecord(
  'licenseStatus',
  'vehicleId',
  'plateNumber',
  'plateColor',
  'remark',
  'vehicleFlag',
  'backup1',
  'backup2',
  'emissionStandard',
  'newEnergyType',
  'vehicleLicenseUrl',
  'annualVehicleLicenseUrl',
  'isElectronicAnnualVehicleLicense',
  'vehicleLicenseEffectDate',
  'tractorVehicleLicenseUrl',
  'vehicleBodyLicenseUrl',
  'vehicleBodyLicensePlateNumber',
  'trailerVehicleLicenseUrl',
  'isElectronicTrailerVehicleLicense',
  'trailerVehicleLicenseEffectDate',
  'transportLicenseUrl',
  'transportLicensePlateNumber',
  'isElectronicTransportLicense',
  'businessLicenceNo',
  'transportPermissionLicenseUrl',
  'overloadPlateFrontUrl',
  'overloadPlateBackUrl',
  'overloadFrontRiskAuditContent',
  'overloadBackRiskAuditContent',
  'personCarUrl1',
  'personCarUrl2',
  'personCarUrl1AuditContent',
  'personCarUrl2AuditContent',
  'qualificatePicUrl',
  'qualificationLicName',
  'qualificationLicEffectDate',
  'ownFlag',
  'ownRelation',
  'domesticRelationFlag',
  'proofPictureUrl1',
  'carPurchaseProofPictureUrl',
  'paymentProofPictureUrl',
  'leaseProofPictureUrl',
  'commitmentProofPictureUrl',
  'domesticRelationUrl',
) {}

export class EQualification extends textRecord(
  'licenseStatus',
  'qualificatePicUrl',
  'qualificationLicName',
  'qualificationLicEffectDate',
) {}

/** With what a user certifies himself. At the top stand the ID cards of an enterprise. */
export class EUserLicense extends ResultData {
  static nested = {
    idCard: EIDCard,
    driverLicense: EDriverLicense,
    vehicle: EVehicle,
    qualification: EQualification,
  };
  idCard?: EIDCard;
  driverLicense?: EDriverLicense;
  vehicle?: EVehicle;
  qualification?: EQualification;
  /** "1": the driver picks orders himself. */
  isPickUpTheListBySelf = '';

  /** Of the legal representative. */
  legalIdCardUrl = '';
  legalIdCardBackUrl = '';
  legalIdCardRiskAudit = '';
  legalIdCardBackRiskAudit = '';
  legalIdCardRiskAuditContent = '';
  legalIdCardBackRiskAuditContent = '';
  /** Of an agent in his place. */
  nonLegalIdCardUrl = '';
  nonLegalIdCardBackUrl = '';
  nonLegalIdCardRiskAudit = '';
  nonLegalIdCardBackRiskAudit = '';
  nonLegalIdCardRiskAuditContent = '';
  nonLegalIdCardBackRiskAuditContent = '';
}

/** `type` "1" asks for the ID card, "2" for the driver licence, "3" for the vehicle, none for all. */
export class ReqQueryUserLicense extends service(
  '/mms-app/mms/upgrade/queryUserLicense',
  texts('type'),
  EUserLicense,
) {}
