/*
 * Opens the two licence pages against a simulated back end and host, and checks where a press on a
 * licence leads and with which data. Each test sets the replies it needs before it opens the page,
 * since the page loads at once, and some also set the login. Tables cover the routes by role, code
 * and status. The single tests after them cover null values, dialogs, previews, a late answer and
 * the waiting numbers.
 */
import {users} from '../../../../host/backEnd/story/people';
import {
  goBack,
  host,
  openScreen,
  pageData,
  pages,
  press,
  screen,
  wait,
} from '../../../../host/testing/openScreen';
import {late} from '../../../../host/testing/late';
import {RouterUrl} from '../../../core/navigation/RouterUrl';

/**
 * The paths are the keys under which a test gives the back end its replies.
 */
const OWN = 'mms-app/member/queryMemberLicenseList';
const VEHICLES = 'mms-app/vehicle/queryMemberVehicleLicenseList';
const VEHICLE = 'mms-app/vehicle/queryMemberVehicleLicense';
const WAITING = 'mms-app/member/queryLicensePendingNum';

/** Where the user has come to, and with what: a screen of the script or one of the host. */
const opened = () => {
  // Takes the first call to the host's router. A test should therefore lead to just one host
  // screen before it asks.
  const [call] = host.called('Common.SkipRouter') as [{uri: string}][];
  // With no such call the target is a screen of the script, so the topmost one and its data are
  // returned.
  if (!call) return [pages().at(-1), pageData()];
  // The host gets its parameters as JSON within the address; they are parsed so that both kinds of
  // target compare alike.
  const [url, data] = call[0].uri.split('?pageParams=');
  return [url, JSON.parse(data)];
};

/**
 * Builds a licence with all the fields the routing reads. The last argument overrides them, for
 * instance with another licenseType.
 */
const licence = (licenseCode: string, licenseStatus: string | number, more: object = {}) => ({
  licenseCode,
  licenseStatus,
  licenseName: '证件',
  licenseType: '100000',
  licenseStatusText: '即将过期',
  targetId: 'V1',
  licensePlateNumber: '苏E8M207',
  urlList: ['licence.jpg'],
  ...more,
});
/**
 * The type that makes a licence of an enterprise a permit, whatever its code.
 */
const permit = {licenseType: '400002'};
/**
 * Finds the title alone or followed by a blank, as a mark stands behind it in the same text. The
 * tab titles also contain the word but do not begin with it.
 */
const openLicence = () => press(screen.getByText(/^证件( |$)/));

/** The role, the code and the state of a licence, where it leads and with what. */
type Case = [keyof typeof users, string, string | number, string, object, object];

// Statuses are given partly as numbers and partly as strings, because the routing has to treat
// both alike. For example, '101' in status 5 gives a carrier mode 1, and '103' in status '1' gives
// mode 3.
test.each<Case>([
  ['carrier', '101', 5, 'CertificationAuthenticationNoPassPage', {mode: 1}, {}],
  ['carrier', '101', '4', RouterUrl.DriverCertificationThroughActivity, {}, {}],
  ['carrier', '102', '3', 'DriverLicenseAuthPage', {mode: 2}, {}],
  ['carrier', '103', '1', 'QualificationCertificatePage', {mode: 3, vehicleId: 'V1'}, {}],
  ['carrier', '103', '7', RouterUrl.DriverAdditionalInformationActivity, {}, {}],
  ['boss', '101', '2', 'CertificationAuthenticationNoPassPage', {mode: 2}, {}],
  ['boss', '102', '2', RouterUrl.BossExpiredCertificateUpdateActivity, {}, {}],
  ['enterprise', '107', '5', 'CertificationAuthenticationNoPassPage', {mode: 1, cysIDType: '107'}, {}],
  ['enterprise', '106', '3', 'ExpiredTransportBusinessUpdatePage', {mode: 5, ...permit}, permit],
  ['enterprise', '106', 0, 'ExpiredTransportBusinessUpdatePage', {mode: 1, url: 'licence.jpg'}, permit],
  ['enterprise', '104', '2', 'CysExpiredCertificateUpdateActivity', {isFRID: false}, {}],
])('%s: licence %s in state %s leads to %s', async (role, code, status, page, data, more) => {
  // A copy, so that a change to the login's own fields does not reach the shared user of the next
  // case.
  host.login = {...users[role]};
  host.backEnd.reply(OWN, {licenseList: [licence(code, status, more)]});
  await openScreen('CertificateManagerPage');
  await openLicence();
  // Only the named fields are compared, since the screens are also handed the record and other
  // values.
  expect(opened()).toEqual([page, expect.objectContaining(data)]);
});

// A licence without pictures has null for its list. Previews and permit have to open all the same,
// though one reads its length and the other its first entry.
test.each([
  ['carrier', '210', 'ProofMaterialsPreViewPage'],
  ['carrier', '103', 'CertificateMaterialsPreViewPage'],
  ['enterprise', '106', 'ExpiredTransportBusinessUpdatePage'],
] as const)('%s: licence %s opens without pictures, too', async (role, code, page) => {
  host.login = {...users[role]};
  // For roles other than enterprise the spread gets false and adds nothing.
  const more = {urlList: null, ...(role === 'enterprise' && permit)};
  host.backEnd.reply(OWN, {licenseList: [licence(code, '0', more)]});
  await openScreen('CertificateManagerPage');
  await openLicence();
  expect(pages().at(-1)).toBe(page);
});

/**
 * Needs no extra fields, as the vehicle's routes depend on role, code and status.
 */
type VehicleCase = [Case[0], string, string | number, string, object];

// Shows the order of the checks too: '205' in status '5' keeps its own screen with mode 1, while
// '202' in the same status goes to the host. In status '4' the host's screen depends on the role.
test.each<VehicleCase>([
  ['carrier', '202', '2', 'DrivingLicensePage', {mode: 2, plateNumber: '苏E8M207'}],
  ['carrier', '204', 3, 'ExpiredTransportUpdatePage', {mode: 2}],
  ['carrier', '202', '4', RouterUrl.CarrierCarRiskV1Router, {}],
  ['boss', '202', '4', RouterUrl.BossVehicleRistActivity, {}],
  ['carrier', '202', '5', RouterUrl.VehiclePerfectActivity, {}],
  ['carrier', '205', '5', 'ExpiredTransportBusinessUpdatePage', {mode: 1}],
  ['carrier', '209', '1', 'PersonPhotoGroupPage', {mode: 3}],
  ['carrier', '208', '7', RouterUrl.CarrierAdditionalInformationActivity, {}],
  ['enterprise', '211', '2', 'ExpiredTransportColdUpdatePage', {mode: 2}],
  ['enterprise', '212', '1', RouterUrl.CysVehicleCarRiskActivity, {}],
])('%s: the vehicle’s licence %s in state %s leads to %s', async (role, code, status, page, data) => {
  host.login = {...users[role]};
  host.backEnd.reply(VEHICLE, {licenseList: [licence(code, status)]});
  await openScreen('VehicleIdCardManagerPage', {vehicleId: 'V1'});
  await openLicence();
  // The expected vehicleId comes from the licence's targetId, which is also V1.
  expect(opened()).toEqual([page, expect.objectContaining({vehicleId: 'V1', ...data})]);
});

// A null entry must not break the list, and a null text must not be printed as the word null.
test('a licence without words for its state shows none, and an empty entry nothing', async () => {
  host.backEnd.reply(OWN, {licenseList: [null, licence('103', '1', {licenseStatusText: null})]});
  await openScreen('CertificateManagerPage');
  screen.getByText('证件');
  expect(screen.queryByText(/null/)).toBeNull();
});

// Status '0' with selfUpdateState '3' counts as a self-update record, so the press leads to that
// record and not to the dialog.
test('proofs that the driver has changed himself, and that were rejected, can be changed again', async () => {
  const proof = licence('213', '0', {selfUpdateState: '3'});
  host.backEnd.reply(VEHICLE, {ownFlag: '0', licenseList: [proof]});
  await openScreen('VehicleIdCardManagerPage', {vehicleId: 'V1'});
  await openLicence();
  await press('自主更新');
  await press('我知道了');
  // The screen between the two has gone from the stack, so going back from the form returns to the
  // list.
  expect(pages()).toEqual(['VehicleIdCardManagerPage', 'CarProofMaterial']);
  // In this state it shows what the audit has found.
  expect(pageData()).toEqual({item: {...proof, licenseStatus: 7}, ownFlag: '0', fromSelfUpdate: true});
});

// Going back closes the dialog but not the page, and a second press shows the dialog again.
test('a driver reads which proofs he needs before he renews them', async () => {
  host.backEnd.reply(VEHICLE, {ownFlag: '0', licenseList: [licence('213', '2')]});
  await openScreen('VehicleIdCardManagerPage', {vehicleId: 'V1'});
  await openLicence();
  await goBack();
  expect(pages()).toEqual(['VehicleIdCardManagerPage']);
  await openLicence();
  await press('我知道了');
  expect(opened()).toEqual(['CarProofMaterial', expect.objectContaining({ownFlag: '0'})]);
});

// Status '6' with code '204' opens the preview first; its link then starts the update with mode 1.
test('a valid licence is looked at, and can be updated from there', async () => {
  host.backEnd.reply(VEHICLE, {licenseList: [licence('204', '6')]});
  await openScreen('VehicleIdCardManagerPage', {vehicleId: 'V1'});
  await openLicence();
  screen.getByText('苏E8M207');
  await press('自主更新 >');
  // The preview has closed before the update opened, so it is no longer in the stack.
  expect(pages()).toEqual(['VehicleIdCardManagerPage', 'ExpiredTransportUpdatePage']);
  expect(pageData()).toMatchObject({mode: 1, vehicleId: 'V1'});
  // The addresses of the pictures must not turn up in what is reported to the host.
  expect(host.reports.join()).not.toMatch(/licence\.jpg/);
});

// Status '2' sends the permit through the question to the service. The answer 1 keeps the user on
// the page and offers the way to the vehicles instead.
test('a permit is not touched while a refrigerated truck is under review', async () => {
  host.login = {...users.enterprise};
  host.backEnd.reply(OWN, {licenseList: [licence('106', '2', {licenseType: '400002'})]});
  host.backEnd.reply('mms-app/member/checkRefrigeratedTruckAuditing', {data: 1});
  await openScreen('CertificateManagerPage');
  await openLicence();
  expect(pages()).toEqual(['CertificateManagerPage']);
  await press('去查看');
  expect(opened()).toEqual([RouterUrl.EnterPriseVehicleManagementRouter, {index: 1}]);
});

// The answer would allow the update, but it comes after the user has gone back, so no screen may
// be opened.
test('the permit does not open before a user who has gone elsewhere', async () => {
  host.login = {...users.enterprise};
  host.backEnd.reply(OWN, {licenseList: [licence('106', '2', permit)]});
  host.backEnd.reply('mms-app/member/checkRefrigeratedTruckAuditing', late({data: '0'}));
  await openScreen('CertificateManagerPage', {}, () => {});
  await openLicence();
  // The first one closes the wait overlay.
  await goBack();
  await goBack();
  // Gives the late answer time to arrive; checked earlier, the test would pass without proving
  // anything.
  await wait(3000);
  expect(pages()).toHaveLength(1);
});

// Mixes numbers, strings and null in the replies, as the row has to cope with each of them.
test('the vehicles tell what is wrong with their licences, and the tabs how many wait', async () => {
  // The host has heard nothing of use.
  host.cache.sse_LicensePendingNum = 'null';
  // The cached text null yields no data, so the numbers have to come from this reply.
  host.backEnd.reply(WAITING, {memberLicensePendingNum: 0, vehicleLicensePendingNum: 14});
  host.backEnd.reply(VEHICLES, {
    vehicleList: [
      {vehicleId: 'V0', plateNumber: '苏E00000', status: 0, vehicleLicensePendingNum: 2},
      {vehicleId: 'V5', plateNumber: '苏E55555', status: '5', vehicleLicensePendingNum: '12'},
      {vehicleId: 'V2', plateNumber: '苏E22222', status: 2, vehicleLicensePendingNum: null},
    ],
  });
  // Starts on the second tab, where the vehicles are.
  await openScreen('CertificateManagerPage', {tabIndex: 1});
  screen.getByText('14');
  screen.getByText('正常(2) >');
  // The count of this vehicle is null and is shown as 0.
  screen.getByText('冻结(0) >');
  await press('不通过(12) >');
  expect(opened()).toEqual(['VehicleIdCardManagerPage', {vehicleId: 'V5'}]);
});
