import {photo} from '../../backEnd/story/photos';
import {vehicles} from '../../backEnd/story/vehicles';
import type {ScreenSamples} from './ScreenSamples';

const [{vehicleId, plateNumber}, tractor] = vehicles;
/** From the list of licences, for one that has run out. */
const renewal = {mode: 2, vehicleId, plateNumber};
const expired = (licenseCode: string, licenseType: string) => ({
  licenseCode,
  licenseType,
  licenseStatus: '3',
  targetId: vehicleId,
  licensePlateNumber: plateNumber,
});

export const certification: ScreenSamples = {
  ImagePreViewPage: {data: {urlList: ['truck', 'driving-licence'].map(photo), canDelete: true}},
  DrivingLicensePage: {data: {mode: 0, addOrManage: 2}},
  DrivingHeadLicensePage: {data: renewal},
  DrivingGuaLicensePage: {data: renewal},
  ExpiredTransportUpdatePage: {data: {mode: 2, rspQueryUserExpireLicenseB: expired('204', '200001')}},
  ExpiredTransportColdUpdatePage: {
    data: {mode: 2, rspQueryUserExpireLicenseB: expired('211', '200014')},
    user: 'enterprise',
  },
  ExpiredTransportBusinessUpdatePage: {data: {vehicleId}},
  ProCardPage: {data: {...renewal, licenseType: '200009'}},
  PersonPhotoGroupPage: {data: {mode: 3, vehicleId: tractor.vehicleId}},
  QualificationCertificatePage: {data: {mode: 0}},
  DriverEmploymentRiskPage: {},
  DriverLicenseAuthPage: {data: {mode: 0}},
};
