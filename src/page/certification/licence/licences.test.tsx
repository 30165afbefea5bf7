/*
 * Drives the licence screens as a driver would, by taking pictures, typing and pressing, and then
 * compares the requests that went out, the toasts and the callback of the opener. A test sets the
 * back end's replies before the press that needs them, and may replace them halfway to let a
 * second attempt go differently. Most lists are compared whole, so a request or toast too many
 * fails a test as surely as a missing one. Late replies leave a gap in which the driver can act
 * while a check or a save is under way.
 */
import {refuse} from '../../../../host/backEnd/reply';
import {users} from '../../../../host/backEnd/story/people';
import {
  goBack,
  host,
  openScreen,
  pages,
  press,
  screen,
  type,
  wait,
} from '../../../../host/testing/openScreen';
import {late} from '../../../../host/testing/late';

/**
 * This check also stores the licence when its body carries isNeedSave '1'; otherwise one of the
 * requests below has to save it.
 */
const CHECK = 'mms-app/member/licenseInputAccuracyCheck';
const RENEW = 'mms-app/member/uploadExpireDateLicense';
const UPDATE = 'mms-app/license/updateMemberLicense';
const UPGRADE = 'mms-app/platform/authentication/userUpgradeSaveLicense';

const VEHICLE = '560017820341';
/**
 * Matches any non-empty string without white space. Several addresses joined by commas match too,
 * so the row that needs two pictures looks for the comma itself.
 */
const PHOTO = expect.stringMatching(/^\S+$/);
/** 412 days from the day of the tests. */
const later = '2026-07-29';

/**
 * The place counts the add buttons that are on the screen at that moment, starting from 0, not the
 * pictures of the licence.
 */
const take = async (place = 0) => {
  await press(screen.getAllByLabelText('添加图片')[place]);
  await host.surface('album').choose(1);
};
/**
 * Seven places that hold 苏, E, 8, M, 2, 0 and 7 give '苏E8M207'. Without a plate on the screen
 * getAllByLabelText throws, so a missing plate can't pass for an empty one.
 */
const cells = () =>
  screen
    .getAllByLabelText(/^车牌号第/)
    .map(cell => cell.props.accessibilityValue.text)
    .join('');
const opener = jest.fn();
// The mock is shared by all tests; without this the calls of one test would count in the next.
beforeEach(() => opener.mockClear());

test('a driving licence is read, corrected, checked and saved, and its form hears of it', async () => {
  // The vehicle, the flag and both backups have to come back unchanged in the body of the check,
  // the flag as vehicleFlag.
  const form = {mode: 0, addOrManage: 2, vehicleId: 'v', flag: '1', backup1: '0', backup2: '1'};
  await openScreen('DrivingLicensePage', form, opener);
  expect(screen.queryByText('年检有效期止')).toBeNull();
  // A missing picture is told in a dialog here, which has to be confirmed before the screen can be
  // used again. It leaves no toast, as the full list of toasts at the end shows.
  await press('提交上传');
  screen.getByText('请上传行驶证');
  await press('确定');

  await take();
  // It is valid, so the annual page is not needed.
  expect(screen.queryByText('(年检页)')).toBeNull();
  expect(cells()).toBe('苏E8M207');
  // Only the seventh sign is replaced: 苏E8M207 becomes 苏E8M208, which is the plate that the check
  // must carry.
  await press(screen.getByLabelText('车牌号第7位'));
  await press('8');
  await press('完成');
  await press('提交上传');

  // There is one body although the button was pressed twice: the press without a picture sent
  // nothing.
  expect(host.sent(CHECK)).toEqual([
    {
      userId: '102938475601',
      type: '6',
      isNeedSave: '1',
      vehicleId: 'v',
      vehicleFlag: '1',
      backup1: '0',
      backup2: '1',
      emissionStandard: '',
      vehicleLicenseUrl: PHOTO,
      plateNumber: '苏E8M208',
      vehicleLicenseEffectDate: later,
      isElectronicAnnualVehicleLicense: '0',
    },
  ]);
  expect(host.toasts).toEqual(['上传成功']);
  expect(opener).toHaveBeenCalledTimes(1);
  expect(pages()).toHaveLength(1);
});

test('a check that has nothing to say but that it has saved is a success', async () => {
  // With data null there is no corrected name to take over, and the message of the reply itself
  // becomes the toast.
  host.backEnd.reply(CHECK, {resultMsg: '保存成功', data: null});
  await openScreen('QualificationCertificatePage', {mode: 0, isAdd: true}, opener);
  await take();
  await press('提交上传');
  expect(host.toasts).toEqual(['保存成功']);
  expect(opener).toHaveBeenCalledTimes(1);
});

test('what the check refuses is told at its field, and all that was entered stays', async () => {
  // The message is empty on purpose. The hint is found by its key, which is the name of the field,
  // qualificationLicName, followed by 'Text'.
  host.backEnd.reply(CHECK, {
    ...refuse('1111', ''),
    data: {qualificationLicNameText: '姓名与身份证不一致'},
  });
  await openScreen('QualificationCertificatePage', {mode: 0});
  await take();
  await press('提交上传');
  screen.getByText('姓名与身份证不一致');
  // Typing into the field takes its hint away, before anything is sent again.
  await type('姓名', '王建');
  expect(screen.queryByText('姓名与身份证不一致')).toBeNull();
  // This refusal names no field, so its message is shown by itself.
  host.backEnd.reply(CHECK, refuse('1111', '证件已存在'));
  await press('提交上传');
  screen.getByText('证件已存在');
  expect(pages()).toEqual(['QualificationCertificatePage']);
});

test('what is stored of a licence is asked for once more before anything goes out over it', async () => {
  const path = 'mms-app/vehicle/queryPersonCarDetail';
  // The stored pictures can't be loaded when the screen opens, so the driver doesn't know yet what
  // he would overwrite.
  host.backEnd.reply(path, () => Promise.reject(new Error('no network')));
  await openScreen('PersonPhotoGroupPage', {mode: 3, vehicleId: VEHICLE});
  await take();
  host.backEnd.reply(path, {personCarUrl1: 'a.jpg', personCarUrl1RiskAudit: '1', personCarUrl2: 'b.jpg'});
  // This press loads what is stored and stops there, so that the driver can look at it first.
  await press('提交上传');
  expect(host.toasts.at(-1)).toBe('已加载之前提交的信息，请核对后再提交');
  await wait(800); // looks at it
  await press('提交上传');
  // The second picture was never taken here, so 'b.jpg' can only come from what was stored. One
  // body in the list means that the first press sent nothing.
  expect(host.sent('mms-app/vehicle/addPersonCar')).toMatchObject([
    {personCarUrl1: PHOTO, personCarUrl2: 'b.jpg'},
  ]);
});

test('a mere check that gets no answer has saved nothing: the driver just presses again', async () => {
  // In mode 2 the check doesn't save; the renewal is a request of its own that follows only a
  // successful check.
  host.backEnd.reply(CHECK, () => Promise.reject(new Error('timeout')));
  await openScreen('DriverLicenseAuthPage', {mode: 2}, opener);
  await take();
  await press('提交上传');
  expect(host.toasts).toEqual(['网络异常，请稍后重试！']);
  host.backEnd.reply(CHECK, {});
  await press('提交上传');
  expect(host.sent(RENEW)).toHaveLength(1);
});

/**
 * The check succeeds, but only after a while. The tests act in between, and then wait 3000 ms to
 * get past the answer.
 */
const checkSlowly = () => host.backEnd.reply(CHECK, late({}));

test('a driver who looks at the date of his licence while it is checked has changed nothing', async () => {
  checkSlowly();
  await openScreen('DriverLicenseAuthPage', {mode: 2}, opener);
  await take();
  await press('提交上传');
  await goBack(); // closes the wait overlay
  // Confirming the date as it stands leaves the same value, which must not count as a change, so
  // the renewal still goes out.
  await press('有效期止');
  await press('确定');
  await wait(3000);
  expect(host.sent(RENEW)).toHaveLength(1);
});

// Each row changes something after the check was sent, so the answer is about a licence that is no
// longer the one on the screen.
test.each<[string, () => Promise<unknown>]>([
  [
    'replaces its picture',
    async () => {
      await press('删除图片');
      await take();
    },
  ],
  ['deletes its picture', () => press('删除图片')],
  ['corrects its number', () => type('驾驶证证号', '320582198806143910')],
])('a driver who %s while it is checked is told so, and the old one is not saved', async (_what, change) => {
  checkSlowly();
  await openScreen('DriverLicenseAuthPage', {mode: 2}, opener);
  await take();
  await press('提交上传');
  await goBack(); // closes the wait overlay
  await change();
  await wait(3000);
  screen.getByText('您刚修改了内容，请确认后重新提交');
  // The check itself succeeded; the empty list shows that the change stopped the run before the
  // renewal.
  expect(host.sent(RENEW)).toEqual([]);
});

test('a driver who corrects his first licence while it is being saved is told so, and the next press saves it', async () => {
  checkSlowly();
  await openScreen('DriverLicenseAuthPage', {mode: 0}, opener);
  await take();
  await press('提交上传');
  await goBack(); // closes the wait overlay
  await type('驾驶证证号', '320582198806143910');
  // By now the first save has succeeded with the old number. It can't be called back, so the
  // driver gets a dialog instead of the toast of success.
  await wait(3000);
  await press('确定');
  expect(host.toasts).toEqual([]);
  // The old one is there by now.
  expect(opener).toHaveBeenCalled();

  await press('提交上传');
  await wait(3000);
  // The last body counts, since the first save went out with the number that was read.
  expect(host.sent(UPGRADE).at(-1)).toMatchObject({driverLicense: {driverLicNo: '320582198806143910'}});
  expect(host.toasts).toEqual(['上传驾驶证成功']);
});

test('the holder’s name as the back end knows it shows, also when the licence is refused behind it', async () => {
  // The check succeeds and corrects the name, and only the update after it is refused. The typed
  // 张山 must have become 张善 by then, although nothing was saved.
  host.backEnd.reply(CHECK, {data: {qualificationLicName: '张善'}});
  host.backEnd.reply(UPDATE, refuse('1111', '系统繁忙'));
  await openScreen('QualificationCertificatePage', {mode: 1});
  await take();
  await type('姓名', '张山');
  await press('提交上传');
  await press('确定');
  screen.getByDisplayValue('张善');
});

test('the paper and the electronic licence of a driver keep their own picture and fields', async () => {
  await openScreen('DriverLicenseAuthPage', {mode: 0});
  await take();
  await type('驾驶证证号', '320582198806143910');
  await press('电子版');
  // The electronic side has no picture yet, so it shows no fields, and the number typed for the
  // paper stays with the paper.
  expect(screen.queryByText('驾驶证证号')).toBeNull();
  await press('提交上传');
  await take();
  await press('提交上传');
  expect(host.toasts).toEqual(['请上传电子驾驶证', '上传驾驶证成功']);
  // The ids follow the driver's steps: opening, picture, tab, press, picture, press. Typing adds
  // none.
  const counted = host.called('UITrackingPostAction.onEvent') as {tableId: string}[][];
  expect(counted.map(([{tableId}]) => tableId)).toEqual([
    'jszscy',
    'jszscy_djscan',
    'jszscy_dzbtab',
    'jszscy_bcan',
    'jszscy_djscan',
    'jszscy_bcan',
  ]);
  // The number sent ends in 391X, as read from the electronic picture, and not in 3910, as typed
  // for the paper.
  expect(host.sent(UPGRADE)).toMatchObject([
    {
      type: '2',
      driverLicense: {isElectronic: '1', driverLicNo: '32058219880614391X', quasiVehicleType: 'A2'},
    },
  ]);
});

test('an electronic licence that is deleted takes along what was read from it', async () => {
  await openScreen('DriverLicenseAuthPage', {mode: 0});
  await press('电子版');
  await take();
  screen.getByDisplayValue('32058219880614391X');
  await press('删除图片');
  // Set only now, so that the first picture was read and the second one is refused.
  host.backEnd.reply('mms-app/whiteUrl/member/driverLicenseOcrCheck', refuse('1111', '识别失败'));
  await take();
  // The field has to be there, or the missing number below would prove nothing.
  screen.getByText('驾驶证证号');
  expect(screen.queryByDisplayValue('32058219880614391X')).toBeNull();
});

test('a driver hears why he can’t choose his class', async () => {
  await openScreen('DriverLicenseAuthPage', {mode: 0});
  await take();
  // The classes can come from the host or from the back end; the choice fails only if both give
  // nothing.
  jest.spyOn(host.module, 'getSseDict').mockResolvedValueOnce('');
  host.backEnd.reply('mms-app/dictConfig/queryDictConfig', refuse('1111', '系统繁忙'));
  await press('A2');
  expect(host.toasts).toEqual(['准驾车型加载失败，请重试']);
});

test('a licence of an enterprise that the host opens is renewed for the vehicle that it names', async () => {
  // The login has to be in place before the screen opens. It is a copy, so the shared user stays
  // as he is.
  host.login = {...users.enterprise};
  const licence = {licenseType: '200006', vehicleId: VEHICLE, plateNumber: '苏E8M207'};
  await openScreen('CysExpiredCertificateUpdateActivity', {rspQueryUserExpireLicenseB: licence}, opener);
  screen.getByText('苏E8M207');
  await press('提交上传');
  expect(host.sent(RENEW)).toMatchObject([{targetId: VEHICLE, picUrlList: [{type: '200006'}]}]);
});

test('a driver who is too old for his class is told so, and is not certified with his licence', async () => {
  // Places 7 to 14 of the number hold the birthday, which makes him 63 by one day on the day of
  // the tests. The date '长期' goes out as 2099-01-01.
  host.backEnd.reply('mms-app/whiteUrl/member/driverLicenseOcrCheck', {
    data: {driverLiceNo: '320582196206111234', quasiVehicleType: 'C3', expiryDate: '长期'},
  });
  await openScreen('DriverLicenseAuthPage', {mode: 0}, opener);
  await take();
  await press('提交上传');
  screen.getByText(/法定货运限制年龄为63周岁/);
  expect(host.sent(CHECK)).toMatchObject([{isNeedSave: '1', driverLicEffectDate: '2099-01-01'}]);
  // The check goes out although he is too old; what is held back is the certification after it.
  expect(host.sent(UPGRADE)).toEqual([]);
  // The check has stored the licence, which his certification has to show.
  expect(opener).toHaveBeenCalledTimes(1);
});

const record = {targetId: VEHICLE, licensePlateNumber: '苏E8M207', licenseStatus: '3'};

/** Each way to save: the screen, what it is opened with, how many pictures it needs, and what goes out. */
test.each<[string, object, number, string, object]>([
  [
    'DrivingHeadLicensePage',
    {mode: 1, vehicleId: VEHICLE},
    2,
    UPDATE,
    {picUrlList: [{type: '200008', targetId: VEHICLE, isElectronic: '0', newLicenseExpire: later}]},
  ],
  [
    'DrivingGuaLicensePage',
    {mode: 2, vehicleId: VEHICLE},
    1,
    RENEW,
    {targetId: VEHICLE, newLicenseExpire: later, picUrlList: [{type: '200007', picUrl: PHOTO}]},
  ],
  [
    'ExpiredTransportUpdatePage',
    {mode: 1, rspQueryUserExpireLicenseB: {...record, licenseStatus: '6'}},
    1,
    UPDATE,
    {picUrlList: [{type: '200001', targetId: VEHICLE, picUrl: PHOTO}]},
  ],
  [
    'ExpiredTransportBusinessUpdatePage',
    {mode: 5, licenseType: '400002'},
    1,
    RENEW,
    {picUrlList: [{type: '400002', picUrl: PHOTO}]},
  ],
  [
    'ProCardPage',
    {mode: 2, vehicleId: VEHICLE, licenseType: '200009'},
    2,
    RENEW,
    {targetId: VEHICLE, picUrlList: [{type: '200009', picUrl: expect.stringContaining(',')}]},
  ],
  [
    'PersonPhotoGroupPage',
    {mode: 2, vehicleId: VEHICLE},
    2,
    'mms-app/vehicle/addPersonCar',
    {vehicleId: VEHICLE},
  ],
  [
    'PersonPhotoGroupPage',
    {mode: 3, vehicleId: VEHICLE},
    1,
    'mms-app/vehicle/addPersonCar',
    {personCarUrl1: PHOTO, personCarUrl2: expect.stringContaining('truck-rear')},
  ],
  [
    'QualificationCertificatePage',
    {mode: 3},
    1,
    'mms-app/mms/selfCenter/addQualificateLicense',
    {qualificateLicense: PHOTO, isElectronicQualification: '0'},
  ],
  [
    'QualificationCertificatePage',
    {newType: '5', qualification: {}},
    1,
    UPGRADE,
    {type: '5', qualification: {qualificationLicName: '王建军', qualificatePicUrl: PHOTO}},
  ],
  ['DriverLicenseAuthPage', {mode: 2}, 1, RENEW, {picUrlList: [{type: '200004', quasiVehicleType: 'A2'}]}],
])('%s with %j is saved', async (page, data, pictures, path, body) => {
  await openScreen(page, data, opener);
  for (let taken = 0; taken < pictures; taken += 1) {
    // Counted anew on every turn, since a picture fills a place and what is read from it may add
    // or remove one. With two empty places the first turn fills place 1 and the second place 0.
    const empty = screen.queryAllByLabelText('添加图片').length;
    if (empty) await take(empty - 1);
  }
  // The caption differs between the screens, so either of the two is accepted, but only as the
  // whole text.
  await press(screen.getByText(/^(提交上传|确认提交)$/));
  // Fields that the row doesn't name are ignored, but the number of requests must be exactly one.
  expect(host.sent(path)).toMatchObject([body]);
  expect(opener).toHaveBeenCalledTimes(1);
  expect(pages()).toHaveLength(1);
});

test('a certificate goes to those who verify it only with the consent of the driver, who is asked once', async () => {
  await openScreen('DriverEmploymentRiskPage', {});
  await press('添加图片');
  await press('不同意');
  // The album must not open after a refusal.
  expect(host.surfaces).toEqual([]);
  await wait(2000);
  await press('添加图片');
  await press('我已充分理解并同意');
  // The album opens by itself after the consent, without another press on the add button.
  await host.surface('album').choose(1);
  await press('提交上传');
  expect(host.toasts).toEqual(['上传成功']);

  await openScreen('DriverEmploymentRiskPage', {type: '1'});
  // Taking a picture works at once this time: the consent given on the first screen still holds.
  await take();
  await type('姓名', '王健军');
  await press('删除图片');
  host.backEnd.reply('mms-app/whiteUrl/vehicle/qualificationLicenseOcrCheck', () => {
    throw new Error('no network');
  });
  await take();
  // A name that was typed outlives its picture, and a reading that gets no answer doesn't empty
  // it.
  screen.getByDisplayValue('王健军');
  await press('提交上传');
  expect(host.sent(RENEW)).toMatchObject([{picUrlList: [{type: '100011'}]}]);
});

test('help is offered after a number of uploads, and for as long as the screen is open', async () => {
  // The ruleConfig '2' offers help at the second upload, and '3' in the timed rule after three
  // minutes, which are the 180,000 ms below.
  const rule = {monitorScope: '4', interventionStrategy: '1', moduleType: '1', ruleConfig: '2'};
  const timed = {...rule, interventionStrategy: '2', moduleType: '2', ruleConfig: '3'};
  host.backEnd.reply('mms-app/member/queryDriverBehaviorRetentionConfig', {configList: [rule, timed]});
  await openScreen('DrivingLicensePage', {addOrManage: 1});
  await take();
  // Deleting makes room for the second picture without undoing the first upload in the count.
  await press('删除图片');
  expect(screen.queryByText(/在线客服/)).toBeNull();
  await take();
  screen.getByText(/在线客服/);
  await wait(180_000);
  screen.getByText(/操作指引/);
});
