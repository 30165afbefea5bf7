import type {Inputs} from '../reply';

/** With what a driver certifies himself, part by part, as far as he has given it. */
export const newCertification = (): Record<
  'idCard' | 'driverLicense' | 'vehicle' | 'qualification',
  Inputs
> => ({
  idCard: {licenseStatus: ''},
  driverLicense: {licenseStatus: '', quasiVehicleType: 'A2'},
  vehicle: {vehicleId: '560017829002'},
  qualification: {licenseStatus: ''},
});

/** Given, and open to change. */
export const GIVEN = '4';
