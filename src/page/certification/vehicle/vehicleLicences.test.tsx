/*
 * Drives the certificate and photo screens of vehicles against a simulated back end. Each test
 * that needs special replies sets them before it opens the screen, because a screen may ask for
 * its data at once. It then presses through the screen by the visible labels and judges the
 * outcome by the texts shown, the toasts, the open pages or the requests that were sent.
 */
import {users} from '../../../../host/backEnd/story/people';
import {uploadSlowly} from '../../../../host/testing/photos';
import {goBack, host, openScreen, pages, press, screen, wait} from '../../../../host/testing/openScreen';
import {late} from '../../../../host/testing/late';

const CHECK = 'mms-app/member/licenseInputAccuracyCheck';
const VEHICLE = '560017820341';

/**
 * Takes a picture from the album for the slot at this place among those that still carry the add
 * label. A filled slot drops out of the count, so the same place can mean another slot on the next
 * call.
 */
const take = async (place: number) => {
  await press('添加图片', place);
  await host.surface('album').choose(1);
};

test('an enterprise mends the permit of its vehicle, and its own one stays', async () => {
  // The spread makes a copy, so a change to the login's own fields doesn't reach the shared user.
  host.login = {...users.enterprise};
  const permit = {licenseCode: '205', licenseType: '200012', licenseStatus: '5', targetId: VEHICLE};
  host.backEnd.reply('mms-app/vehicle/queryMemberVehicleLicense', {
    licenseList: [{...permit, licenseName: '道路运输经营许可证', licenseStatusText: '不通过'}],
  });
  host.backEnd.reply('mms-app/vehicle/queryTransportPermissionLicenseDetail', {licenseState: '4'});
  await openScreen('VehicleIdCardManagerPage', {vehicleId: VEHICLE});
  await press('道路运输经营许可证');
  await take(0);
  await press('确认提交');
  expect(host.sent('mms-app/vehicle/addTransportPermissionLicense')).toMatchObject([{vehicleId: VEHICLE}]);
  // The permit has to go out by the vehicle's request alone; an update of the member's own licence
  // would mean that the wrong record was changed.
  expect(host.sent('mms-app/license/updateMemberLicense')).toEqual([]);
});

test('the pictures of a legal person that is not asked for stay here', async () => {
  host.login = {...users.enterprise};
  // The answer is delayed so that the card of the legal person is on screen first and can be
  // filled before it vanishes.
  host.backEnd.reply('mms-app/member/queryIsEntrustRegister', late({isEntrustRegister: '1'}));
  const licence = {licenseType: '400001', vehicleId: VEHICLE};
  await openScreen('CysExpiredCertificateUpdateActivity', {
    rspQueryUserExpireLicenseB: licence,
    isFRID: true,
  });
  screen.getByText('法人身份证');
  // The loop ends because a slot loses its add label once it has a picture; without that it would
  // run forever.
  while (screen.queryAllByLabelText('添加图片').length) await take(0);
  await wait(3000);
  expect(screen.queryByText('法人身份证')).toBeNull();
  await press('提交上传');
  await press('提交上传');
  const [sent] = host.sent('mms-app/member/uploadExpireDateLicense');
  // Several pictures in one entry would be joined by commas. One entry without a comma shows that
  // the pictures of the vanished card were left out.
  expect(sent).toMatchObject({picUrlList: [{picUrl: expect.not.stringContaining(',')}]});
});

test('a rejected photo alone says why, and until it has been taken anew', async () => {
  host.backEnd.reply('mms-app/vehicle/detail', {vehicleFlag: '1', personCarUrl2AuditContent: '车身不完整'});
  await openScreen('PersonPhotoGroupPage', {mode: 0, isAdd: true, vehicleId: VEHICLE});
  screen.getByText('车身不完整');
  // This fills the first photo, which was not the rejected one, so the reason has to stay. The
  // second photo is then the first empty slot, and the next call with place 0 replaces the
  // rejected one.
  await take(0);
  screen.getByText('车身不完整');
  await take(0);
  expect(screen.queryByText('车身不完整')).toBeNull();
});

test('what an audit says of the annual page stands there alone', async () => {
  host.backEnd.reply('mms-app/member/queryUserExpireLicenseDetail', {licenseReason: '年检已过期'});
  await openScreen('DrivingLicensePage', {mode: 1, vehicleId: VEHICLE});
  // The lookup fails on several matches as well as on none, so it also proves that the reason is
  // not repeated at the main page.
  screen.getByText('年检已过期');
});

test('a user who goes back before the change of the trailer has been checked stays where he is', async () => {
  host.backEnd.reply(
    'mms-app/vehicle/checkExpireChangeVehicleTrailer',
    late({vehicleId: VEHICLE, trailerVehicleId: '1', plateNumber: '豫N2716挂'}),
  );
  // Mode 3 together with vehicleFlag '2' is what brings up the link for a changed trailer.
  host.backEnd.reply('mms-app/vehicle/queryPersonCarDetail', {vehicleFlag: '2', personCarUrl1RiskAudit: '1'});
  await openScreen('PersonPhotoGroupPage', {mode: 3, vehicleId: VEHICLE}, () => {});
  await press('已更换挂车，点这里去更新挂车证件 >');
  // The first press of the key closes the wait overlay.
  await goBack();
  await goBack();
  // The pages are noted before the delayed reply arrives. If the reply still opened a screen, the
  // comparison after the wait would differ.
  const left = pages();
  expect(left).toHaveLength(1);
  await wait(3000);
  expect(pages()).toEqual(left);
});

test('a main page that is on its way is waited for and read, whichever annual page is chosen', async () => {
  await openScreen('DrivingLicensePage', {mode: 0});
  await press('电子版');
  // With the upload still under way, the submit press has to end in the toast, and no check may go
  // out.
  uploadSlowly();
  await take(0);
  await press('提交上传');
  await wait(5000);
  expect(host.toasts).toEqual(['正在识别证件，请核对后再提交']);
  expect(host.sent(CHECK)).toEqual([]);
});

test('on a new vehicle’s first screen the annual page says what comes first', async () => {
  await openScreen('DrivingLicensePage', {mode: 0, addOrManage: 2});
  // Place 1 is the annual page while the main page at place 0 is still empty.
  await press('添加图片', 1);
  expect(host.toasts).toEqual(['请先上传行驶证主页']);
});

test('a certificate without a readable plate is for the check to judge', async () => {
  // The record has no picture and no licence code, so nothing is loaded into the plate. The form
  // must still send the check and show the server's own words at the field.
  const record = {targetId: VEHICLE, licensePlateNumber: '苏E8M207', licenseStatus: '3'};
  host.backEnd.reply(CHECK, {
    resultCode: '1111',
    data: {transportLicensePlateNumberText: '车牌号与行驶证不一致'},
  });
  await openScreen('ExpiredTransportUpdatePage', {mode: 2, rspQueryUserExpireLicenseB: record});
  await press('确认提交');
  screen.getByText('车牌号与行驶证不一致');
  expect(host.sent(CHECK)).toMatchObject([{type: '7', isNeedSave: '0', vehicleId: VEHICLE}]);
});
