import type {DataOf, ScreenName} from '../../../core/navigation/ScreenName';
import type {LicenceParams} from '../licence/licence';
import type {VehicleDetailsBean} from '../records/ReqVehicleDetails';

export type Vehicle = VehicleDetailsBean;

/** One paper that a vehicle needs. */
export interface Paper<Name extends ScreenName = ScreenName> {
  title: string;
  isShown?: (vehicle: Vehicle) => boolean;
  isDone: (vehicle: Vehicle) => boolean;
  /** Without it the vehicle can be sent all the same. */
  isOptional?: boolean;
  /** What has to be there first; as a rule the driving licence. */
  after?: (vehicle: Vehicle) => boolean;
  /** Told as long as that is missing. */
  locked?: string;
  page: Name;
  /** `mode` is 0 for a first upload, 1 for a correction. */
  data: (vehicle: Vehicle, mode: number) => DataOf<Name>;
  /** Under this name the tap is counted, where the form is. */
  event?: string;
}

export const isTrailerTruck = ({vehicleFlag}: Vehicle) => vehicleFlag === '2';
export const isRefrigerated = ({isRefrigeratedTruck}: Vehicle) => isRefrigeratedTruck === '1';
const hasTemporaryPlate = (vehicle: Vehicle) => isTrailerTruck(vehicle) && vehicle.backup1 === '1';
const hasTrailerLicence = (vehicle: Vehicle) => isTrailerTruck(vehicle) && vehicle.backup1 !== '1';
/** Heavy trucks carry goods by road only with a certificate. */
const isHeavy = (vehicle: Vehicle) =>
  isTrailerTruck(vehicle) || vehicle.backup2 === '1' || isRefrigerated(vehicle);

interface PaperOptions {
  /** What the licences are told of the form: 1 the certification of a driver, 2 a form that adds a vehicle. */
  addOrManage: 1 | 2;
  /** These always open as a first upload. */
  alwaysNew?: ('driving' | 'temporaryPlate')[];
}

/** The papers that several of the forms ask for, by name. */
export const vehiclePapers = ({addOrManage, alwaysNew = []}: PaperOptions) => {
  const isAdd = addOrManage === 2;
  const driving = ({vehicleId, vehicleFlag, backup1, backup2}: Vehicle, mode: number): LicenceParams => ({
    mode: alwaysNew.includes('driving') ? 0 : mode,
    addOrManage,
    vehicleId,
    // Without an answer the licence goes by its own.
    flag: vehicleFlag || undefined,
    backup1: backup1 || undefined,
    backup2,
  });
  const transport = ({vehicleId, plateNumber}: Vehicle, mode: number): LicenceParams => ({
    rspQueryUserExpireLicenseB: {targetId: vehicleId, licensePlateNumber: plateNumber},
    mode,
    addOrManage,
  });

  const truckLicence: Paper<'DrivingLicensePage'> = {
    title: '行驶证',
    isShown: vehicle => !isTrailerTruck(vehicle),
    isDone: ({triverPermitUrl}) => Boolean(triverPermitUrl),
    after: () => true,
    page: 'DrivingLicensePage',
    data: driving,
  };
  const tractorLicence: Paper<'DrivingHeadLicensePage'> = {
    ...truckLicence,
    title: '牵引车/车头行驶证',
    isShown: isTrailerTruck,
    page: 'DrivingHeadLicensePage',
    event: 'qycxsz_qsc',
  };
  const transportCertificate: Paper<'ExpiredTransportUpdatePage'> = {
    title: '道路运输证',
    isShown: vehicle => isHeavy(vehicle) && !isTrailerTruck(vehicle),
    isDone: ({roadTransportPermitUrl}) => Boolean(roadTransportPermitUrl),
    page: 'ExpiredTransportUpdatePage',
    data: transport,
    event: 'dlysz_qsc',
  };
  const tractorCertificate: Paper = {
    ...transportCertificate,
    title: '道路运输证(牵引车/车头)',
    isShown: isTrailerTruck,
  };
  /** Only for a certificate that names no permit. */
  const businessPermit: Paper<'ExpiredTransportBusinessUpdatePage'> = {
    title: '道路运输经营许可证',
    isShown: vehicle =>
      isHeavy(vehicle) && Boolean(vehicle.roadTransportPermitUrl) && !vehicle.businessLicenceNo,
    isDone: ({transportPermissionLicenseUrl}) => Boolean(transportPermissionLicenseUrl),
    page: 'ExpiredTransportBusinessUpdatePage',
    data: ({vehicleId}, mode) => ({vehicleId, mode, addOrManage}),
  };
  const temporaryPlate: Paper<'ProCardPage'> = {
    title: '临时牌照',
    isShown: hasTemporaryPlate,
    isDone: ({overloadPlateFrontUrl}) => Boolean(overloadPlateFrontUrl),
    page: 'ProCardPage',
    data: ({vehicleId}, mode) => ({
      vehicleId,
      isAdd,
      mode: alwaysNew.includes('temporaryPlate') ? 0 : mode,
    }),
  };
  const trailerLicence: Paper<'DrivingGuaLicensePage'> = {
    title: '挂车/车身行驶证',
    isShown: hasTrailerLicence,
    isDone: ({trailerNewUrl}) => Boolean(trailerNewUrl),
    page: 'DrivingGuaLicensePage',
    data: driving,
    event: 'gcxsz_qsc',
  };
  const qualification: Paper<'QualificationCertificatePage'> = {
    title: '从业资格证',
    isShown: isHeavy,
    isDone: ({qualificateUrl}) => Boolean(qualificateUrl),
    page: 'QualificationCertificatePage',
    data: ({vehicleId}) => ({vehicleId, mode: 0, isAdd}),
    event: 'cyzgz_qsc',
  };
  const photos: Paper<'PersonPhotoGroupPage'> = {
    title: '人车合影',
    isDone: ({personCarUrl1}) => Boolean(personCarUrl1),
    page: 'PersonPhotoGroupPage',
    data: ({vehicleId, backup1}) => ({vehicleId, isAdd, mode: 0, backup1}),
    event: 'rchy_qsc',
  };
  const proofs: Paper<'AddVehicleCertificationData'> = {
    title: '证明材料',
    isDone: ({ownFlag}) => Boolean(ownFlag),
    page: 'AddVehicleCertificationData',
    data: ({vehicleId, ownFlag, ownRelation, domesticRelationFlag}, mode) => ({
      vehicleId,
      ownFlag: ownFlag || '0',
      ownRelation: ownRelation || '1',
      domesticRelationFlag,
      // There is nothing to load yet.
      useDefault: isAdd ? mode === 0 : undefined,
    }),
  };
  return {
    truckLicence,
    tractorLicence,
    transportCertificate,
    tractorCertificate,
    businessPermit,
    temporaryPlate,
    trailerLicence,
    qualification,
    photos,
    proofs,
  };
};
