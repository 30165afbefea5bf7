import {Method} from '../../core/Method';
import type {LicenseList} from './records/LicenseList';

const tellHost = (operation: string, data: object = {}) =>
  void Method.transferNativeMethod('CertificateReactNativeExtension', operation, {...data});

/** What the host does around licences. */
export const CertificateReactExtension = {
  jumpToHome: () => tellHost('jumpToHome'),
  callPhone: () => tellHost('callPhone'),
  openLogin: () => tellHost('openLogin'),
  gotoTrailerVehicleActivity: (vehicleId: string, trailerVehicleId: string, plateNumber: string) =>
    tellHost('gotoTrailerVehicleActivity', {vehicleId, trailerVehicleId, plateNumber}),
  /** For a licence that the script has no screen for. */
  openHostLicence: (record: LicenseList) => tellHost('skipCarCertificateUpdate', record),
};
