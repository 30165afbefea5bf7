/*
 * Decides from role, code, type and status on which screen a licence is updated, and opens it.
 * Some targets are screens of the script and others belong to the host. One function serves the
 * user's own licences, another those of a vehicle, and both go through their conditions from
 * special to general, so the order of the branches is part of the rules. The mode passed along is
 * looked up by status in small tables.
 */
import {openPage} from '../../../core/navigation/openPage';
import {RouterUrl} from '../../../core/navigation/RouterUrl';
import {RouterUtils} from '../../../core/navigation/RouterUtils';
import type {ScreenName} from '../../../core/navigation/ScreenName';
import {UserType} from '../../common/login/UserType';
import {CertificateReactExtension} from '../CertificateReactExtension';
import type {LicenseList} from '../records/LicenseList';
import {mayUpdatePermit} from '../vehicle/mayUpdatePermit';

/**
 * Not each status has an entry; modeOf turns a gap into 0.
 */
type Modes = Partial<Record<string, number>>;

/** By the status of the licence: 0 first upload, 1 update, 2 renewal. */
const update: Modes = {'0': 1, '2': 2, '3': 2, '5': 1, '6': 1};
/**
 * Differs from update for status '0' alone, where it gives 0 and not 1.
 */
const identityModes: Modes = {...update, '0': 0};
/** 3 adds it anew. */
const anewModes: Modes = {...update, '1': 3, '4': 3};
/** An enterprise's own permit has modes of its own. */
const permitModes: Modes = {'1': 4, '4': 4, '2': 5, '3': 5};

/**
 * Makes 5 and '5' the same key; a status that is null or absent becomes an empty text.
 */
const statusOf = ({licenseStatus}: LicenseList) => String(licenseStatus ?? '');
/**
 * With update, status '3' gives 2 and status '1', which it does not list, gives 0.
 */
const modeOf = (modes: Modes, record: LicenseList) => modes[statusOf(record)] ?? 0;
const openHost = (url: string, params: object = {}) => void RouterUtils.skipRouter(url, {...params});

/** Leads from a licence of the user to the screen where it is updated, renewed or completed. */
export const skipMemberCertificateUpdate = async (record: LicenseList, isFRID: boolean) => {
  const {licenseCode: code, licenseType, targetId} = record;
  const status = statusOf(record);
  // The receiving screens expect the record under this name.
  const rspQueryUserExpireLicenseB = record;
  // Holds for all roles, so it stands before the role is asked.
  if (status === '7') {
    openHost(RouterUrl.DriverAdditionalInformationActivity);
    return;
  }
  if (UserType.isCarrier() || UserType.isBoss()) {
    const isCarrier = UserType.isCarrier();
    if (code === '101') {
      // Matters for status '4' alone; in other states the identity card opens in the script.
      const review = isCarrier
        ? RouterUrl.DriverCertificationThroughActivity
        : RouterUrl.CarOwnerRiskCertificationActivity;
      const data = {mode: modeOf(identityModes, record), rspQueryUserExpireLicenseB};
      if (status === '4') openHost(review);
      else openPage('CertificationAuthenticationNoPassPage', data);
    } else if (!isCarrier) {
      // For a boss, licences other than '101' share one host screen, which gets no parameters.
      openHost(RouterUrl.BossExpiredCertificateUpdateActivity);
    } else if (code === '102') {
      openPage('DriverLicenseAuthPage', {mode: modeOf(update, record)});
    } else if (code === '103') {
      // Here '1' and '4' give 3, where update would give 0.
      const mode = modeOf(anewModes, record);
      openPage('QualificationCertificatePage', {
        mode,
        licenseType,
        vehicleId: targetId,
        rspQueryUserExpireLicenseB,
      });
    } else {
      // The host's screen uses other names: the status goes as licenseState, the targetId as
      // vehicleId and the plate as plateNumber.
      const {licenseName, licenseStatus: licenseState, licensePlateNumber: plateNumber} = record;
      openHost(RouterUrl.CyrExpiredCertificateUpdateActivity, {
        rspQueryUserExpireLicenseB: {
          licenseName,
          licenseType,
          licenseState,
          licenseCode: code,
          vehicleId: targetId,
          plateNumber,
        },
      });
    }
    return;
  }
  // Reached by users who are neither carrier nor boss. The identity codes come before the type, so
  // they keep their own screen whatever their licenseType.
  if (code === '107' || code === '108') {
    const mode = modeOf(identityModes, record);
    openPage('CertificationAuthenticationNoPassPage', {mode, rspQueryUserExpireLicenseB, cysIDType: code});
  } else if (licenseType === '400002') {
    // The service may refuse, or the user may have left meanwhile; then nothing opens. This wait
    // is why the function is async.
    if (!(await mayUpdatePermit())) return;
    openPage('ExpiredTransportBusinessUpdatePage', {
      vehicleId: targetId,
      mode: modeOf(permitModes, record),
      status: record.licenseStatus,
      licenseType,
    });
  } else {
    // What is left for an enterprise shares one screen, which is also told whether code '107' is
    // among the licences.
    openPage('CysExpiredCertificateUpdateActivity', {rspQueryUserExpireLicenseB, isFRID});
  }
};

/** The driver has proposed other proofs for his vehicle. */
export const hasSelfUpdateRecord = (record: LicenseList) =>
  UserType.isCarrier() &&
  record.licenseCode === '213' &&
  ['0', '6', '7'].includes(statusOf(record)) &&
  ['1', '2', '3'].includes(String(record.selfUpdateState));

export const skipSelfUpdateProofPhotoPage = (item: LicenseList, ownFlag?: string) =>
  openPage('SelfUpdateProofPhotoPage', {item, ownFlag});

/**
 * Codes with one plain screen each. Those with rules of their own, such as '205', '211' or '213',
 * are left to the branches of skipCarCertificateUpdate.
 */
const screens: Record<string, ScreenName> = {
  '201': 'DrivingHeadLicensePage',
  '202': 'DrivingLicensePage',
  '203': 'DrivingHeadLicensePage',
  '204': 'ExpiredTransportUpdatePage',
  '206': 'DrivingGuaLicensePage',
  '207': 'DrivingGuaLicensePage',
  '208': 'ProCardPage',
  '209': 'PersonPhotoGroupPage',
  '210': 'ProofMaterialsPage',
};

/**
 * The host has a separate screen for each role; whoever is neither carrier nor boss gets the last
 * one.
 */
const riskScreen = () => {
  if (UserType.isCarrier()) return RouterUrl.CarrierCarRiskV1Router;
  return UserType.isBoss() ? RouterUrl.BossVehicleRistActivity : RouterUrl.CysVehicleCarRiskActivity;
};

/** Opens the screen on which a licence of a vehicle is renewed or corrected. */
export const skipCarCertificateUpdate = (record: LicenseList, ownFlag?: string) => {
  const {licenseCode: code = '', licenseType, targetId: vehicleId, licensePlateNumber: plateNumber} = record;
  const status = statusOf(record);
  const rspQueryUserExpireLicenseB = record;
  // Code '211' has its own targets for '2', '3' and '4'; in other states it runs through the
  // general branches.
  const isColdTrailer = code === '211';
  // Has to come first, as such a record may have status '7' and would then be taken for a request
  // for more material.
  if (hasSelfUpdateRecord(record)) {
    skipSelfUpdateProofPhotoPage(record, ownFlag);
  } else if (status === '7') {
    openHost(RouterUrl.CarrierAdditionalInformationActivity, {vehicleId});
  } else if (code === '212' || (isColdTrailer && status === '4')) {
    // Code '212' comes here in any status but '7', and for any role.
    openHost(RouterUrl.CysVehicleCarRiskActivity, {vehicleId});
  } else if (isColdTrailer && ['2', '3'].includes(status)) {
    openPage('ExpiredTransportColdUpdatePage', {mode: 2, vehicleId, licenseType, rspQueryUserExpireLicenseB});
  } else if (code === '105' || code === '205') {
    // Stands before the checks for '4' and '5', so these codes keep this screen there: '205' in
    // status '5' opens it with mode 1.
    openPage('ExpiredTransportBusinessUpdatePage', {vehicleId, licenseType, mode: modeOf(update, record)});
  } else if (status === '4') {
    openHost(riskScreen(), {vehicleId});
  } else if (status === '5') {
    // From here on the status no longer decides on the screen, just on the mode.
    openHost(RouterUrl.VehiclePerfectActivity, {vehicleId});
  } else if (screens[code]) {
    // The photos have a mode of their own for what has to be taken anew.
    const mode = code === '209' && status === '1' ? 3 : modeOf(update, record);
    // For example, '202' in status '2' opens DrivingLicensePage with mode 2, and '209' in status
    // '1' gets 3 where the table would give 0.
    openPage(screens[code], {mode, vehicleId, plateNumber, licenseType, rspQueryUserExpireLicenseB});
  } else if (UserType.isCarrier() && code === '213') {
    openPage('CarProofMaterial', {item: record, ownFlag});
  } else {
    // The rest, such as an unknown code, is left to the host.
    CertificateReactExtension.openHostLicence(record);
  }
};
