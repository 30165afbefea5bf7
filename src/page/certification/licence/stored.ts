import {type ExchangeOptions, load, quiet} from '../../widget/page/exchange';
import {ReqQueryUserLicense} from '../records/EUserLicense';
import {ReqVehicleDetails} from '../records/ReqVehicleDetails';
import type {CheckValues} from './licenceCheck';
import {ReqQueryUserExpireLicenseDetail} from './licenceRequests';
import {CredentialsTab} from './LicenceForm';

/** The vehicle that the user is adding at the moment. */
export const pendingVehicle = () => load(undefined, new ReqVehicleDetails(), {refused: 'toast'});

/** The vehicle with which a driver certifies himself. */
export const certifiedVehicle = async () =>
  (await load(undefined, new ReqQueryUserLicense({type: '3'}), quiet))?.vehicle;

export const storedLicence = (
  targetId: string | undefined,
  licenseType: string,
  options: ExchangeOptions = {refused: 'toast'},
) => load(undefined, new ReqQueryUserExpireLicenseDetail({targetId, licenseType}), options);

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
