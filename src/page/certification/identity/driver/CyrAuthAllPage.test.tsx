/*
 * Plays a driver's certification from the first open to the success screen against a simulated
 * back end and host. Each test sets the replies by path, opens the page, presses texts as a driver
 * would, and then checks the requests sent, the toasts, the stack of pages and the host's screen.
 * A reply can be replaced in the middle of a test, which is how lost, late and refused answers are
 * placed between two presses. Logging in again before each test and the check after it apply to
 * the whole file.
 */
import {act} from '@testing-library/react-native';
import {refuse, type Inputs} from '../../../../../host/backEnd/reply';
import {idCards, users} from '../../../../../host/backEnd/story/people';
import {expectNoTraceOfPeople, scanIdCard} from '../../../../../host/testing/idCard';
import {
  goBack,
  host,
  openScreen,
  pageData,
  pages,
  press,
  screen,
  wait,
} from '../../../../../host/testing/openScreen';
import {late} from '../../../../../host/testing/late';

/**
 * These paths have no leading slash, although some of the requests are declared with one; the
 * tests rely on both forms meeting.
 */
const CHECK = 'mms-app/member/licenseInputAccuracyCheck';
const SAVE = 'mms-app/platform/authentication/userUpgradeSaveLicense';
const OCCUPIED = 'mms-app/platform/authentication/checkCarrierUserIdCardOccupied';
const PROMOTE = 'mms-app/platform/authentication/userPromoteNew';
const FACE = 'mms-app/platform/authentication/faceRecognitionForUpgrade';
const CERTIFIED = 'mms-app/mms/upgrade/queryUserLicense';
const CLEAR = 'mms-app/vehicle/intelligentAudit2CacheClear';
const REASON = 'mms-app/userWithdraw/saveUserWithdrawReason';

const PHOTO = expect.stringMatching(/^https:\S+jpg$/);
const liu = {idCardName: '刘洋', idCardNo: idCards.刘洋, idCardEffectDate: '2038-04-12'};
/**
 * Statuses are numbers here while the page compares them with strings such as '2' and '3', so
 * these replies also exercise the conversion to text.
 */
const given = {licenseStatus: 4, quasiVehicleType: 'A2'};
/**
 * The 0 is a stored "no", so this record can be submitted without a vehicle.
 */
const complete = {idCard: {...given, ...liu}, driverLicense: given, isPickUpTheListBySelf: 0};

beforeEach(() => {
  host.login = {...users.newCarrier};
});
afterEach(expectNoTraceOfPeople);

const showFace = () => host.surface('screen').press('识别通过');

test('a driver gives his ID card, then shows his face, and is certified', async () => {
  // The reply below reads this variable at every call. Once SAVE has replaced it, the next load
  // shows the ID card as given, which unlocks the rest of the page.
  let idCard: Inputs = {licenseStatus: '3'};
  host.backEnd.reply(CERTIFIED, () => ({idCard, driverLicense: {licenseStatus: 4, quasiVehicleType: 'A2'}}));
  host.backEnd.reply(SAVE, body => {
    idCard = {...body.idCard, licenseStatus: 4};
    return {};
  });
  host.backEnd.reply(PROMOTE, {verifyState: 1, faceReason: 7});
  await openScreen('CyrAuthAllPage');
  await press('去完成', 0);
  await press('提交上传');
  await scanIdCard();
  await press('提交上传');
  // The first press has no picture and asks for the front; the second comes after one scan and
  // asks for the back.
  expect(host.toasts).toEqual(['请上传身份证正面照片！', '请上传身份证反面照片！']);
  await scanIdCard();
  await press('提交上传');
  expect(host.sent(CHECK)).toMatchObject([
    {type: '1', ...liu, frontIdCardUrl: PHOTO, negativeIdCardUrl: PHOTO},
  ]);
  expect(host.sent(OCCUPIED)).toEqual([{idCard: liu.idCardNo}]);
  expect(host.sent(SAVE)).toEqual([
    {
      userId: users.newCarrier.userId,
      type: '1',
      idCard: {haveIdCardNoFlag: '1', ...liu, frontIdCardUrl: PHOTO, negativeIdCardUrl: PHOTO},
    },
  ]);

  expect(pages()).toEqual(['CyrAuthAllPage']);
  // The stored record holds no answer, so the driver has to choose before the button can submit
  // anything.
  await press('否');
  await press('确认提交');
  await press('人脸认证');
  await showFace();
  expect(host.sent(PROMOTE)).toMatchObject([
    {idCardEffectDate: liu.idCardEffectDate, quasiVehicleType: 'A2', isPickUpTheListBySelf: '0'},
  ]);
  const {idCardName, idCardNo} = liu;
  // The reason left the back end as the number 7 and must arrive here as text.
  expect(host.sent(FACE)).toEqual([
    {orderNo: 'F20250612083015000417', idCardName, idCardNo, faceReason: '7'},
  ]);
  expect(host.surface('screen').content.title).toBe('司机认证已提交');
});

test('a driver sees what he has given before it is known whether he has to answer', async () => {
  const part = {licenseStatus: '4', quasiVehicleType: 'A2'};
  host.backEnd.reply(CERTIFIED, {idCard: part, driverLicense: part});
  // For five seconds it is unknown whether the driver was rejected. The question is hidden during
  // that time and the first press on the button must do nothing.
  host.backEnd.reply('mms-app/mms/upgrade/queryUserBriefInfo', late({examineType: '0'}, 5000));
  await openScreen('CyrAuthAllPage');
  expect(screen.getAllByText('去修改')).toHaveLength(2);
  await press('确认提交');
  await wait(5000);
  screen.getByText(/^是否需要自主摘单/);
  await press('确认提交');
  // Covers both earlier presses: the one before the record came and the one with the question
  // still open.
  expect(host.sent(PROMOTE)).toEqual([]);
  await press('否');
  await press('确认提交');
  expect(host.sent(PROMOTE)).toHaveLength(1);
});

test('a driver whose face is not recognised comes to the screen of the host where he can appeal', async () => {
  const idCard = {licenseStatus: '4', ...liu};
  host.backEnd.reply(CERTIFIED, {idCard, driverLicense: {licenseStatus: '4'}, isPickUpTheListBySelf: 0});
  host.backEnd.reply(PROMOTE, {verifyState: '1'});
  host.backEnd.reply(FACE, refuse('1111', '人脸比对未通过'));
  await openScreen('CyrAuthAllPage');
  await press('确认提交');
  await press('人脸认证');
  await showFace();
  const {title, details} = host.surface('screen').content;
  expect(title).toBe('人脸识别失败');
  // chooseType '0' comes from the 0 stored in the record, since the driver has not touched the
  // question here.
  expect(details).toEqual({faceReason: '1', isLogin: '0', FromFrag: '5', userUpdate: '1', chooseType: '0'});
  expect(pages()).toEqual(['CyrAuthAllPage']);
});

/** What the promotion answers, what the driver does, and the host's screen to which that leads. */
test.each<[string, Inputs, string, string, object]>([
  [
    'not his phone',
    {threeFactorRiskState: 1, verifyState: 1},
    '视频申诉',
    '常用手机号申请',
    {userUpdate: '1'},
  ],
  [
    'the same, after an appeal',
    {threeFactorRiskState: 1, riskSubmit: 1},
    '视频申诉',
    '视频认证',
    {FromFrag: '13', isLogin: '1'},
  ],
  [
    'not his phone, either',
    {threeFactorRiskState: 1, riskSubmit: 0},
    '修改手机号',
    '更换手机号',
    {riskSubmit: '0', userUpdate: '1'},
  ],
  [
    'no signature',
    {verifyState: 1, silentSignState: 1, faceReason: 3},
    '同意并继续',
    '签署协议',
    {fromType: '1', faceReason: '3', fromFrag: '5', carrierOrBoss: '2', idCardNo: liu.idCardNo},
  ],
  [
    'a face in doubt, after an appeal',
    {verifyState: '1', riskSubmit: '1'},
    '人脸认证',
    '视频认证',
    {FromFrag: '5'},
  ],
])('%s', async (_, promotion, way, title, data) => {
  // The papers are the same for each row, so only the promotion's reply and the pressed button
  // decide which screen opens.
  host.backEnd.reply(CERTIFIED, complete);
  host.backEnd.reply(PROMOTE, promotion);
  await openScreen('CyrAuthAllPage');
  await press('确认提交');
  await press(way);
  const {content} = host.surface('screen');
  expect(content.title).toBe(title);
  expect(content.details).toMatchObject(data);
  // The host's screen lies outside this stack, so the page must still be there for the driver to
  // return to.
  expect(pages()).toEqual(['CyrAuthAllPage']);
});

test('once he has signed in the host, his certification is submitted again', async () => {
  host.backEnd.reply(CERTIFIED, complete);
  host.backEnd.reply(PROMOTE, {verifyState: 1, silentSignState: 1});
  await openScreen('CyrAuthAllPage');
  await press('确认提交');
  await press('同意并继续');
  await host.surface('screen').close();
  // Without any risk flag the second submission is accepted at once, with no further question.
  host.backEnd.reply(PROMOTE, {});
  await host.sendEvent({eventName: 'event_H5_silentProtoco_page'});
  // One request comes from the button and one from the event; closing the host's screen alone
  // submits nothing.
  expect(host.sent(PROMOTE)).toHaveLength(2);
  expect(host.surface('screen').content.title).toBe('司机认证已提交');
});

test('another answer takes back what was uploaded for the present one, once the driver agrees', async () => {
  host.backEnd.reply(CERTIFIED, {
    ...complete,
    qualification: given,
    vehicle: {vehicleId: 'v', licenseStatus: 3},
  });
  await openScreen('CyrAuthAllPage');
  screen.getByText('从业资格证');
  await press('是');
  await press('取消');
  // Cancelling ends the run before the request that clears the papers.
  expect(host.sent(CLEAR)).toEqual([]);
  host.backEnd.reply(CLEAR, refuse('1111', '证件正在审核'));
  await press('是');
  await press('确认');
  screen.getByText('证件正在审核');
  await press('确定');
  // After a refusal the old answer stands, and with it the card that belongs to "no".
  screen.getByText('从业资格证');

  host.backEnd.reply(CLEAR, {});
  await press('是');
  await press('确认');
  // The last request is checked because the refused one was sent before it.
  expect(host.sent(CLEAR).at(-1)).toEqual({vehicleId: 'v', isDelQualification: '1'});
  // The record still says 0 when it is loaded again, but the answer already held by the page wins
  // over the stored one.
  screen.getByText('车辆认证');
});

test('a semi-trailer needs a licence for it', async () => {
  const driverLicense = {...given, quasiVehicleType: 'B2'};
  const vehicle = {licenseStatus: 4, vehicleFlag: 2, vehicleLicenseUrl: 'a.png'};
  // The vehicle makes the page show the answer "yes" although the record says 0; the warning
  // stands on the vehicle card, which appears only with that answer.
  host.backEnd.reply(CERTIFIED, {...complete, driverLicense, vehicle});
  await openScreen('CyrAuthAllPage');
  screen.getByText('准驾车型与车辆类型不符，请修改');
  await press('确认提交');
  expect(host.sent(PROMOTE)).toEqual([]);
});

/**
 * Fails as a request without network does, so no answer exists at all. That differs from refuse,
 * where the back end has answered.
 */
const lost = () => Promise.reject(new Error('no network'));
/**
 * Licence class 'A2' fits this vehicle and 'B2' does not, so the argument decides whether the
 * papers are complete.
 */
const withVehicle = (quasiVehicleType: string) => ({
  ...complete,
  driverLicense: {...given, quasiVehicleType},
  vehicle: {licenseStatus: 4, vehicleFlag: 2, vehicleLicenseUrl: 'a.png'},
});

test('while he submits his certification, a driver takes none of its papers back', async () => {
  host.backEnd.reply(CERTIFIED, withVehicle('A2'));
  host.backEnd.reply(PROMOTE, late({}));
  await openScreen('CyrAuthAllPage');
  await press('确认提交');
  // Closes the wait overlay only; the submission goes on behind it, which is what the following
  // presses run into.
  await goBack();
  await press('否');
  // Changing the answer and submitting share one key, so the second run is turned away with this
  // message before it can ask for consent.
  expect(host.toasts).toEqual(['上一次操作还在处理中，本次操作未提交，请稍候。']);
  expect(screen.queryByText('确认')).toBeNull();
  await goBack();
  // Index 2 is the vehicle card, after the ID card and the driving licence.
  await press('去修改', 2);
  await press('普通货车');
  expect(screen.queryByText('确认更换')).toBeNull();
  await wait(3000);
  expect(host.sent(CLEAR)).toEqual([]);
});

test('a corrected licence counts as corrected, though nothing was heard of it at first', async () => {
  host.backEnd.reply(CERTIFIED, withVehicle('B2'));
  await openScreen('CyrAuthAllPage');
  screen.getByText('准驾车型与车辆类型不符，请修改');
  await press('去修改', 1);
  host.backEnd.reply(CERTIFIED, lost);
  // Stands for the licence page reporting a saved correction. The reload that follows fails, so
  // the page knows only that its papers are out of date.
  await act(async () => (pageData() as {callBack: () => void}).callBack());
  await goBack();
  await press('确认提交');
  // The button may be pressed with outdated papers, but the press loads them first, and without an
  // answer nothing is sent.
  expect(host.sent(PROMOTE)).toEqual([]);
  host.backEnd.reply(CERTIFIED, withVehicle('A2'));
  await press('确认提交');
  // The papers are new, yet they go out at once: the driver had seen a set before, and the new one
  // is complete.
  expect(host.sent(PROMOTE)).toMatchObject([{quasiVehicleType: 'A2'}]);
});

test('what a driver has answered before is known, also when the screen opened without network', async () => {
  host.backEnd.reply(CERTIFIED, lost);
  await openScreen('CyrAuthAllPage');
  await press('去完成', 0);
  expect(pages()).toEqual(['CyrAuthAllPage']);
  host.backEnd.reply(CERTIFIED, withVehicle('A2'));
  await press('确认提交');
  // He has to see it first.
  expect(host.sent(PROMOTE)).toEqual([]);
  // Dismisses the message; the papers loaded by the refused press are on the screen from now on,
  // so the next press may submit them.
  await press('确定');
  screen.getByText('车辆认证');
  await press('确认提交');
  expect(host.sent(PROMOTE)).toMatchObject([{isPickUpTheListBySelf: '1'}]);
});

test('papers that come between the tap and its press are seen first', async () => {
  host.backEnd.reply(CERTIFIED, lost);
  await openScreen('CyrAuthAllPage');
  // With nothing loaded yet, a tap on a card starts a load instead of opening a page, and its
  // answer arrives 200 ms later.
  host.backEnd.reply(CERTIFIED, late(withVehicle('A2'), 200));
  await press('去完成', 0);
  await goBack();
  await press('确认提交');
  screen.getByText('认证资料已更新，请核对并完善后再提交');
  expect(host.sent(PROMOTE)).toEqual([]);
});

test('a driver begins his certification where the back end refuses to show one', async () => {
  host.backEnd.reply(CERTIFIED, refuse('1111', '暂无认证信息'));
  await openScreen('CyrAuthAllPage');
  await press('确定');
  await press('去完成', 0);
  // The page opens only when some papers are held, so a refusal must leave an empty set behind,
  // whereas a lost request leaves none.
  expect(pages().at(-1)).toBe('CertificationAuthenticationPage');
});

test('a user who leaves while his certification is submitted hears that it was', async () => {
  host.backEnd.reply(CERTIFIED, complete);
  host.backEnd.reply(PROMOTE, late({}));
  await openScreen('CyrAuthAllPage', {}, () => {});
  // Marks the question about leaving as already asked, so that the second step back really leaves
  // the page.
  host.module.putStringExtra('CyrAuthAllPage_onClickBack', '1');
  await press('确认提交');
  await goBack();
  await goBack();
  await wait(3000);
  expect(host.toasts).toEqual(['您的认证信息提交成功']);
});

test('a driver who corrects a licence while his certification is submitted stays there', async () => {
  host.backEnd.reply(CERTIFIED, complete);
  host.backEnd.reply(PROMOTE, late({}));
  await openScreen('CyrAuthAllPage', {}, () => {});
  await press('确认提交');
  await goBack();
  await press('去修改', 1);
  await wait(3000);
  expect(host.toasts).toEqual(['您的认证信息提交成功']);
  // The success screen must not open here, because it would close the page on which the driver is
  // working.
  expect(pages().slice(1)).toEqual(['DriverLicenseAuthPage']);
});

test('a certification waits for a driver who is about to correct one of its papers', async () => {
  host.backEnd.reply(CERTIFIED, withVehicle('A2'));
  await openScreen('CyrAuthAllPage');
  host.backEnd.reply(CERTIFIED, lost);
  await press('去修改', 1);
  await act(async () => (pageData() as {callBack: () => void}).callBack());
  await goBack();
  host.backEnd.reply(CERTIFIED, late(withVehicle('A2')));
  // The papers are out of date, so this press first has to wait for a slow load; the driver moves
  // on to the licence meanwhile.
  await press('确认提交');
  await goBack();
  await press('去修改', 1);
  await wait(3000);
  expect(host.sent(PROMOTE)).toEqual([]);
  await act(async () => (pageData() as {callBack: () => void}).callBack());
  await goBack();
  // The second correction has replaced or outdated the papers that the waiting run had loaded, so
  // it stops with a message instead of sending them.
  screen.getByText('认证资料已更新，请核对并完善后再提交');
  expect(host.sent(PROMOTE)).toEqual([]);
});

test('a user who leaves is asked why, the first time', async () => {
  await openScreen('CyrAuthAllPage');
  await goBack();
  await press('继续认证');
  expect(pages()).toEqual(['CyrAuthAllPage']);
  // Leaves without a question, since the first attempt has set the mark even though the driver
  // stayed.
  await press('返回');
  expect(pages()).toEqual([]);

  // Removes the mark, so the next attempt to leave asks again.
  host.platform.store.clear();
  await openScreen('CyrAuthAllPage');
  await press('返回');
  await press('仍要退出');
  await press('暂时不接单');
  await press('证件不在身边');
  host.backEnd.reply(REASON, refuse('1111', '系统繁忙'));
  await press('保存并退出');
  expect(host.toasts).toEqual(['系统繁忙']);
  // A refused reason keeps the dialog and the page open, and the same button can be pressed once
  // more.
  expect(pages()).toEqual(['CyrAuthAllPage']);
  host.backEnd.reply(REASON, {});
  await press('保存并退出');
  // Reasons are joined with a comma in the order in which they were pressed.
  expect(host.sent(REASON).at(-1)).toEqual({
    reason: '暂时不接单,证件不在身边',
    mobile: users.newCarrier.mobile,
  });
  expect(pages()).toEqual([]);
});

test('with his first vehicle a driver reads when he has to prove his relation to it', async () => {
  host.backEnd.reply(CERTIFIED, {...complete, isPickUpTheListBySelf: 1, vehicle: {licenseStatus: '3'}});
  await openScreen('CyrAuthAllPage');
  // No index is needed: with status 4 on the two other papers, the vehicle is the only card left
  // to complete.
  await press('去完成');
  screen.getByText(/经营者姓名与司机本人不一致时/);
  await press('我知道了');
  expect(pages().at(-1)).toBe('CyrAuthCarPage');
});
