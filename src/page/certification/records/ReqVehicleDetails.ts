import {optional, service, text} from '../../../core/http/service';
import {Method} from '../../../core/Method';
import {textRecord} from './textRecord';

/** A proof as the back end lists it: the picture's address, or a record that holds it. */
export type ProofEntry = string | {url?: string};

export class VehicleDetailsBean extends textRecord(
  'vehicleId',
  'plateNumber',
  'plateNumberColor',
  'trailerPlateNumber',
  'vehicleFlag',
  'vehicleType',
  'vehicleOwner',
  'vehicleLength',
  'vehicleWidth',
  'vehicleHeight',
  'vehicleLoad',
  'emissionStandard',
  'newEnergyType',
  'backup1',
  'backup2',
  'isRefrigeratedTruck',
  'remark',
  'orderVerify',
  'selectOil',
  'businessPermit',
  'plantainUrl',
  // Driving licences, of the truck or tractor and of the trailer.
  'triverPermitUrl',
  'annualVehicleLicenseUrl',
  'tractorVehicleLicenseUrl',
  'isElectronicAnnualVehicleLicense',
  'vehicleLicenseEffectDate',
  'trailerNewUrl',
  'trailerVehicleLicenseUrl',
  'isElectronicTrailerVehicleLicense',
  'vehicleBodyLicensePlateNumber',
  'trailerVehicleLicenseEffectDate',
  // Road transport.
  'roadTransportPermitUrl',
  'roadTransportDate',
  'isElectronicTransportLicense',
  'transportLicensePlateNumber',
  'businessLicenceNo',
  'transportPermissionLicenseUrl',
  'trailerTransportLicenseUrl',
  'isElectronicTrailerTransportLicense',
  'trailerTransportLicensePlateNumber',
  'overloadPlateFrontUrl',
  'overloadPlateBackUrl',
  'overloadPlateFrontAuditText',
  'overloadPlateBackAuditText',
  'personCarUrl1',
  'personCarUrl2',
  'personCarUrl1RiskAudit',
  'personCarUrl2RiskAudit',
  'personCarUrl1AuditContent',
  'personCarUrl2AuditContent',
  'qualificateUrl',
  'isElectronicQualification',
  'qualificationLicName',
  'qualificationLicEffectDate',
  'refrigeratedTruckUrl1',
  'refrigeratedTruckUrl2',
  'compartmentTemperature',
  'coldMachineBrand',
  // Whose vehicle it is; the proofs are addresses joined by ",".
  'ownFlag',
  'ownRelation',
  'domesticRelationFlag',
  'proofPictureUrl1',
  'proofPictureUrl2',
  'leaseProofPictureUrl',
  'carPurchaseProofPictureUrl',
  'paymentProofPictureUrl',
  'domesticRelationUrl',
  'commitmentProofPictureUrl',
) {
  /** What has been submitted, by numbers; 21: the photos of a refrigerated truck. */
  isSubmitMap: Record<string, unknown> = {};
  /** The same proofs as lists, where the service has them. */
  affiliatedProofPicture: ProofEntry[] = [];
  leaseProofPicture: ProofEntry[] = [];
  carPurchaseProofPicture: ProofEntry[] = [];
  paymentProofPicture: ProofEntry[] = [];
  domesticRelationPicture: ProofEntry[] = [];
  commitmentProofPicture: ProofEntry[] = [];
}

/** One vehicle of the user; without its id the one that he is adding at the moment. */
export class ReqVehicleDetails extends service(
  'mms-app/vehicle/detail',
  {userId: () => Method.getLogin().userId, vehicleId: optional(text)},
  VehicleDetailsBean,
) {}
