import type {EUserLicense, EVehicle} from '../../records/EUserLicense';

/** What a driver certifies himself with. */
export interface DriverPapers {
  set: EUserLicense;
  /** "1": the driver picks orders himself, "0": others give him theirs. */
  chooseType: string;
}

export const isThere = (part?: {licenseStatus: string}) => !['', '3'].includes(part?.licenseStatus ?? '');
const isGiven = (part?: {licenseStatus: string}) => isThere(part) && part?.licenseStatus !== '2';

/** The back end has two numbers for an uploaded vehicle or qualification. */
export const statusOf = (part?: {licenseStatus: string}) =>
  part?.licenseStatus === '5' ? '4' : part?.licenseStatus;

const hasVehiclePictures = (vehicle?: EVehicle) =>
  Boolean(
    vehicle?.vehicleLicenseUrl ||
    vehicle?.annualVehicleLicenseUrl ||
    vehicle?.transportPermissionLicenseUrl ||
    vehicle?.tractorVehicleLicenseUrl ||
    vehicle?.vehicleBodyLicenseUrl ||
    vehicle?.trailerVehicleLicenseUrl ||
    vehicle?.personCarUrl1 ||
    vehicle?.personCarUrl2,
  );

/** Whether the driver picks orders himself: what he has uploaded tells it, too. */
export const storedAnswer = ({vehicle, isPickUpTheListBySelf}: EUserLicense) => {
  if (hasVehiclePictures(vehicle)) return '1';
  return vehicle?.qualificatePicUrl ? '0' : isPickUpTheListBySelf;
};

/** Whether the driver has uploaded papers for his present answer. Another answer takes them back. */
export const hasPapersFor = ({set: {vehicle, qualification}, chooseType}: DriverPapers) => {
  if (chooseType !== '1') return isThere(qualification);
  return isThere(vehicle) || hasVehiclePictures(vehicle) || Boolean(vehicle?.qualificatePicUrl);
};

/** The driver's class of licence does not cover the vehicle. */
export const isMismatch = ({driverLicense, vehicle}: EUserLicense) =>
  vehicle?.vehicleFlag === '2' && driverLicense?.quasiVehicleType !== 'A2';

/** Whether they can be submitted. A driver who was rejected before need not answer again. */
export const isComplete = ({set, chooseType}: DriverPapers, wasRejected?: boolean) =>
  isGiven(set.idCard) &&
  isGiven(set.driverLicense) &&
  (Boolean(chooseType) || wasRejected === true) &&
  (chooseType !== '1' || isGiven(set.vehicle)) &&
  !isMismatch(set);
