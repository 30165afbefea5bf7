/*
 * Gives the licence, certification and vehicle screens their start data, and the user to sign in
 * where the default carrier will not do. Vehicle ids, plates and photos come from the back end's
 * story, so a screen asks for records that the story holds. Three shapes are shared: a renewal for
 * the tractor, an expired licence and a proof for the first vehicle. Entries spread them and then
 * override single fields.
 */
import {photo} from '../../backEnd/story/photos';
import {vehicles} from '../../backEnd/story/vehicles';
import type {ScreenSamples} from './ScreenSamples';

/**
 * Goes by position: the first vehicle carries the expired licences and the proof, the second the
 * renewals. Reordering the story's list changes what these screens show, and with fewer than two
 * vehicles this module fails while loading.
 */
const [{vehicleId, plateNumber}, tractor] = vehicles;
/** From the list of licences, for one that has run out. */
const renewal = {mode: 2, vehicleId: tractor.vehicleId, plateNumber: tractor.plateNumber};
/**
 * Status and vehicle are fixed, so a caller gives just the code and type: expired('204', '200001')
 * is licence 204 of the first vehicle with licenseStatus 3.
 */
const expired = (licenseCode: string, licenseType: string) => ({
  licenseCode,
  licenseType,
  licenseStatus: '3',
  targetId: vehicleId,
  licensePlateNumber: plateNumber,
});

/** What allows a driver to use the vehicle. */
const proof = {
  licenseCode: '213',
  licenseType: '200015',
  licenseStatus: '2',
  targetId: vehicleId,
  ownRelation: '1',
  urlList: [photo('affiliation-contract')],
};

/**
 * Where a shared record is spread, the fields after it win: SelfUpdateProofPhotoPage turns the
 * proof's licenseStatus from 2 into 6. The calls of map(photo) also pass the index as a second
 * argument, so a second parameter added to photo would receive 0, 1 and so on here.
 */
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
  PersonPhotoGroupPage: {data: {mode: 3, vehicleId}},
  QualificationCertificatePage: {data: {mode: 0}},
  DriverEmploymentRiskPage: {},
  DriverLicenseAuthPage: {data: {mode: 0}},
  CertificationAuthenticationPage: {user: 'newCarrier'},
  CertificationAuthenticationPageV1: {user: 'newBoss'},
  CertificationAuthenticationNoPassPage: {data: {mode: 1}, user: 'newBoss'},
  CyrAuthAllPage: {user: 'newCarrier'},
  CertificationSubmitSuccessPage: {user: 'sales'},
  FaceRecognitionFailurePage: {user: 'boss'},
  LoginFaceRecognitionFailureElectorPage: {},
  CysExpiredCertificateUpdateActivity: {
    data: {
      rspQueryUserExpireLicenseB: {
        licenseCode: '104',
        licenseName: '营业执照',
        licenseType: '400001',
        licenseStatus: '2',
      },
    },
    user: 'enterprise',
  },
  CertificateManagerPage: {},
  VehicleIdCardManagerPage: {data: {vehicleId}},
  CertificateMaterialsPreViewPage: {
    data: {
      label: '行驶证',
      licenseCode: '202',
      licensePlateNumber: plateNumber,
      urlList: [photo('driving-licence')],
    },
  },
  ProofMaterialsPreViewPage: {
    data: {
      label: '挂靠证明',
      licensePlateNumber: plateNumber,
      urlList: ['affiliation-contract', 'purchase-invoice'].map(photo),
    },
  },
  QueryElectronicDriverPage: {},
  ProofMaterialsPage: {data: {mode: 0, isAdd: true, ownFlag: '0'}, user: 'boss'},
  KindredMaterialsPage: {data: {mode: 0, isAdd: true, ownFlag: '1'}, user: 'boss'},
  KinShipCertPage: {data: {vehicleId}},
  AddVehicleCertificationData: {data: {useDefault: true}},
  CarProofMaterial: {data: {item: proof, ownFlag: '0'}},
  SelfUpdateProofPhotoPage: {
    data: {item: {...proof, licenseStatus: '6', selfUpdateState: '3'}, ownFlag: '0'},
  },
  CyrCarAddPage: {},
  CyrAuthCarPage: {user: 'newCarrier'},
  CysCarAddPage: {user: 'enterprise'},
  BossCarAddPage: {user: 'boss'},
  RefrigeratorInfoPage: {data: {vehicleId, coldMachineBrand: '冷王'}, user: 'enterprise'},
  ColdTruckAddCarPage: {data: {vehicleFlag: '2'}, user: 'enterprise'},
};
