import type {ExchangeOptions} from '../../widget/page/exchange';
import {loadAnyway} from '../../widget/page/loadAnyway';
import {EVehicle, ReqQueryUserLicense} from '../records/EUserLicense';
import {ReqVehicleDetails} from '../records/ReqVehicleDetails';
import type {CheckValues} from './licenceCheck';
import {ReqQueryUserExpireLicenseDetail} from './licenceRequests';
import {CredentialsTab} from './LicenceForm';

// If the back end refuses these queries, nothing is stored that could be lost.

/** The vehicle that the user is adding at the moment. */
export const pendingVehicle = () => loadAnyway(undefined, new ReqVehicleDetails(), {refused: 'toast'});

/** The vehicle with which a driver certifies himself; an empty one before he has given any of its papers. */
export const certifiedVehicle = async () => {
  const set = await loadAnyway(undefined, new ReqQueryUserLicense({type: '3'}), {refused: 'toast'});
  return set && (set.vehicle ?? new EVehicle());
};

export const storedLicence = (
  targetId: string | undefined,
  licenseType: string,
  options: ExchangeOptions = {refused: 'toast'},
) => loadAnyway(undefined, new ReqQueryUserExpireLicenseDetail({targetId, licenseType}), options);

export const tabOf = (isElectronic?: string) =>
  isElectronic === '1' ? CredentialsTab.Digital : CredentialsTab.Paper;

/** Without those that are empty: they say nothing. */
export const withoutEmpty = (values: CheckValues): CheckValues =>
  Object.fromEntries(Object.entries(values).filter(([, value]) => value));

/** What an audit has found, a line each: the back end joins several with ";". */
export const reasonOf = (...findings: string[]) =>
  findings
    .flatMap(finding => finding.split(';'))
    .filter(Boolean)
    .join('\n');
