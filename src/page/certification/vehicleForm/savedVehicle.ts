/*
 * Turns the vehicle that a form holds into the record that each kind of sender posts, and defines
 * the requests that post it. Every record is put together from fields copied by name, the answers
 * that fit the vehicle's type, and the emission standard in the back end's terms. Three of the
 * records are whole vehicles and go into the request classes at the end; the fourth is a part of a
 * larger certification. Nothing here changes the vehicle that is passed in.
 */
import {BaseRequest} from '../../../core/http/BaseRequest';
import {ResultData} from '../../../core/http/ResultData';
import type {ProofEntry} from '../records/ReqVehicleDetails';
import {applyEmissionStandardForSubmit} from './emissionStandard';
import {isTrailerTruck, type Vehicle} from './papers';

/**
 * A value may be undefined, which JSON leaves out, whereas an empty string is sent as such.
 */
type VehicleRecord = Record<string, unknown>;

/**
 * Shared by the three whole records; the certification has other names for some of these and lists
 * its own. The literal types let the compiler refuse a name that Vehicle does not have.
 */
const common = [
  'vehicleId',
  'plateNumber',
  'plateNumberColor',
  'remark',
  'triverPermitUrl',
  'roadTransportPermitUrl',
  'trailerNewUrl',
  'annualVehicleLicenseUrl',
  'tractorVehicleLicenseUrl',
  'trailerVehicleLicenseUrl',
  'overloadPlateFrontUrl',
  'overloadPlateBackUrl',
  'transportLicensePlateNumber',
  'vehicleBodyLicensePlateNumber',
  'vehicleLicenseEffectDate',
  'trailerVehicleLicenseEffectDate',
] as const;

/** The named fields, as far as the vehicle has them. */
const fieldsOf = (vehicle: Vehicle, names: readonly (keyof Vehicle)[]): VehicleRecord =>
  Object.fromEntries(names.map(name => [name, vehicle[name] || undefined]));

/** The questions that hold for its type alone. */
const answersOf = (vehicle: Vehicle) => {
  // Everything but '1' counts as a no, so an unanswered question goes out as '0'. The question of
  // the other type is sent empty: a truck with backup1 '1' left over from before still sends
  // backup1 ''.
  const answer = (value: string) => (value === '1' ? '1' : '0');
  return isTrailerTruck(vehicle)
    ? {vehicleFlag: '2', backup1: answer(vehicle.backup1), backup2: ''}
    : {vehicleFlag: '1', backup1: '', backup2: answer(vehicle.backup2)};
};

/**
 * Entries may be plain addresses, objects with a url, or empty: ['a.jpg', {url: 'b.jpg'}, null]
 * gives 'a.jpg,b.jpg'. Only when no address is left does the text that was already joined count.
 * The list itself has to be an array.
 */
const addressesOf = (list: ProofEntry[], joined: string) =>
  list
    .map(entry => (typeof entry === 'string' ? entry : entry?.url))
    .filter(Boolean)
    .join(',') || joined;

/** The proofs as texts, whichever way the service has them. */
export const proofsOf = (vehicle: Vehicle) => ({
  proofPictureUrl1: addressesOf(vehicle.affiliatedProofPicture, vehicle.proofPictureUrl1),
  leaseProofPictureUrl: addressesOf(vehicle.leaseProofPicture, vehicle.leaseProofPictureUrl),
  carPurchaseProofPictureUrl: addressesOf(
    vehicle.carPurchaseProofPicture,
    vehicle.carPurchaseProofPictureUrl,
  ),
  paymentProofPictureUrl: addressesOf(vehicle.paymentProofPicture, vehicle.paymentProofPictureUrl),
  domesticRelationUrl: addressesOf(vehicle.domesticRelationPicture, vehicle.domesticRelationUrl),
  commitmentProofPictureUrl: addressesOf(vehicle.commitmentProofPicture, vehicle.commitmentProofPictureUrl),
});

/** Whose vehicle it is, as a carrier sends it: also what is empty. */
export const ownership = [
  'ownFlag',
  'ownRelation',
  'domesticRelationFlag',
  'proofPictureUrl1',
  'leaseProofPictureUrl',
  'carPurchaseProofPictureUrl',
  'paymentProofPictureUrl',
  'domesticRelationUrl',
  'commitmentProofPictureUrl',
] as const;

/**
 * Empty strings are kept here, unlike in fieldsOf. Only the text fields are read, so proofs that
 * exist just as picture lists have to go through proofsOf first, or they are not sent.
 */
const ownershipOf = (vehicle: Vehicle): VehicleRecord =>
  Object.fromEntries(ownership.map(name => [name, vehicle[name]]));

/** As a carrier sends it. */
export const carrierVehicle = (vehicle: Vehicle): VehicleRecord => ({
  ...fieldsOf(vehicle, [
    ...common,
    'transportPermissionLicenseUrl',
    'vehicleOwner',
    'vehicleType',
    'roadTransportDate',
    'vehicleLength',
    'vehicleWidth',
    'vehicleHeight',
    'vehicleLoad',
    'plantainUrl',
    'proofPictureUrl2',
    'orderVerify',
    'selectOil',
    'businessPermit',
    'qualificateUrl',
    'personCarUrl1',
    'personCarUrl2',
    'qualificationLicName',
    'qualificationLicEffectDate',
  ]),
  carriageType: '1',
  twoCheck: '1',
  moduleType: '0',
  transportBusinessNo: vehicle.businessLicenceNo || undefined,
  ...ownershipOf(vehicle),
  ...answersOf(vehicle),
  ...applyEmissionStandardForSubmit(vehicle),
});

/** As an enterprise sends it. */
export const enterpriseVehicle = (vehicle: Vehicle): VehicleRecord => ({
  ...fieldsOf(vehicle, [
    ...common,
    'vehicleOwner',
    'vehicleType',
    'proofPictureUrl1',
    'trailerTransportLicenseUrl',
    'trailerTransportLicensePlateNumber',
    'refrigeratedTruckUrl1',
    'refrigeratedTruckUrl2',
    'compartmentTemperature',
    'coldMachineBrand',
    'isSubmitMap',
  ]),
  carriageType: '2',
  ownFlag: '1',
  isRefrigeratedTruck: vehicle.isRefrigeratedTruck === '1' ? '1' : '0',
  ...answersOf(vehicle),
  ...applyEmissionStandardForSubmit(vehicle),
});

/** As the owner of several vehicles sends it. */
export const ownerVehicle = (vehicle: Vehicle): VehicleRecord => {
  // A domestic relation counts only for an own vehicle: ownFlag '0' with domesticRelationFlag '1'
  // is sent as '0' and '0'.
  const isOwn = vehicle.ownFlag === '1';
  return {
    ...fieldsOf(vehicle, [
      ...common,
      'ownRelation',
      'proofPictureUrl1',
      'carPurchaseProofPictureUrl',
      'paymentProofPictureUrl',
      'domesticRelationUrl',
      'transportPermissionLicenseUrl',
    ]),
    carriageType: '4',
    transportLicenseNo: vehicle.businessLicenceNo || undefined,
    ownFlag: isOwn ? '1' : '0',
    domesticRelationFlag: isOwn && vehicle.domesticRelationFlag === '1' ? '1' : '0',
    ...answersOf(vehicle),
    ...applyEmissionStandardForSubmit(vehicle),
  };
};

/** The part of a driver's certification that holds his vehicle; some fields have other names there. */
export const certifiedVehiclePart = (vehicle: Vehicle): VehicleRecord => {
  // The branches below go by these cleaned answers and not by the raw fields, so the papers sent
  // always fit the flags sent with them. A truck with backup2 '' becomes '0' and is therefore
  // light.
  const answers = answersOf(vehicle);
  const isTruck = answers.vehicleFlag === '1';
  // A light truck leaves out the transport certificate, its permit number and the qualification,
  // even if the vehicle still holds them from an earlier answer.
  const isLight = isTruck && answers.backup2 === '0';
  const fields = (...names: (keyof Vehicle)[]) => fieldsOf(vehicle, names);
  // Spreading false adds nothing, which is how a whole group of fields drops out. A tractor sends
  // either its temporary plate, for backup1 '1', or its trailer's licence, never both. Addresses
  // that are renamed here skip fieldsOf, so an empty one stays an empty string.
  return {
    ...fields('plateNumber', 'remark', 'vehicleId'),
    plateColor: vehicle.plateNumberColor || undefined,
    ...applyEmissionStandardForSubmit(vehicle),
    ...answers,
    vehicleLicenseUrl: vehicle.triverPermitUrl,
    ...fields('vehicleLicenseEffectDate', 'annualVehicleLicenseUrl', 'personCarUrl1', 'personCarUrl2'),
    ...(!isTruck && fields('tractorVehicleLicenseUrl')),
    ...(!isLight && {
      ...fields(
        'transportLicensePlateNumber',
        'transportPermissionLicenseUrl',
        'qualificationLicName',
        'qualificationLicEffectDate',
      ),
      transportLicenseUrl: vehicle.roadTransportPermitUrl,
      transportBusinessNo: vehicle.businessLicenceNo || undefined,
      qualificatePicUrl: vehicle.qualificateUrl,
    }),
    ...(!isTruck &&
      (answers.backup1 === '1'
        ? fields('overloadPlateFrontUrl', 'overloadPlateBackUrl')
        : {
            vehicleBodyLicenseUrl: vehicle.trailerNewUrl,
            ...fields(
              'vehicleBodyLicensePlateNumber',
              'trailerVehicleLicenseUrl',
              'trailerVehicleLicenseEffectDate',
            ),
          })),
    ...ownershipOf(vehicle),
  };
};

/** The record is the whole body. */
const vehicleService = (path: string) =>
  class extends BaseRequest<VehicleRecord> {
    /**
     * The record is taken as it is, with no check for missing fields, so it has to be complete
     * before the request is made.
     */
    constructor(vehicle: VehicleRecord) {
      super();
      this.params = vehicle;
    }

    request() {
      return this.post(path, ResultData);
    }
  };

/**
 * Takes the record of carrierVehicle, with carriageType '1'; the three classes differ only in
 * their path, so a mismatch would not show up in the types.
 */
export class ReqSaveVehicle extends vehicleService('mms-app/vehicle/carrier/add') {}
/**
 * Belongs with enterpriseVehicle, carriageType '2'.
 */
export class ReqEnterPriseNewVehicle extends vehicleService('mms-app/vehicle/logistics/add') {}
/**
 * Belongs with ownerVehicle, carriageType '4'.
 */
export class ReqCarOwnerNewVehicle extends vehicleService('mms-app/vehicle/carrierBoss/add') {}
