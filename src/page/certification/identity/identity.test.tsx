/*
 * Plays the ID card screens through against a simulated host and back end, for vehicle owners and
 * for drivers. A test sets the login and the replies first, since the screen may load as soon as
 * it opens, then presses its way through the form. What counts is what can be seen from outside:
 * the requests sent, the texts and toasts, the pages left open, and how often the waiting opener
 * was called. A later reply for the same path replaces the earlier one, which is how a refusal
 * turns into a success halfway through a test.
 */
import {refuse} from '../../../../host/backEnd/reply';
import {idCards, users} from '../../../../host/backEnd/story/people';
import {expectNoTraceOfPeople, scanIdCard} from '../../../../host/testing/idCard';
import {
  goBack,
  host,
  openScreen,
  pages,
  press,
  run,
  screen,
  type,
  wait,
} from '../../../../host/testing/openScreen';
import {late} from '../../../../host/testing/late';
import {takePhoto} from '../../../../host/testing/photos';
import {openPage} from '../../../core/navigation/openPage';

const CHECK = 'mms-app/member/licenseInputAccuracyCheck';
const SAVE = 'mms-app/platform/authentication/userUpgradeSaveLicense';
const OCCUPIED = 'mms-app/platform/authentication/checkCarrierUserIdCardOccupied';
const REPLACE = 'mms-app/platform/authentication/carrierOneClickReplacement';
const GIVE = 'mms-app/platform/authentication/memberAuthAddIdCard';
const PROMOTE = 'mms-app/platform/authentication/userPromote';
const EXAMINE = 'mms-app/mms/upgrade/carrierBossSubmit2Examing';
const FACE = 'mms-app/platform/authentication/faceRecognitionForUpgrade';
const FACE_FOR_ACCOUNT = 'mms-app/getBackAccount/faceRecognitionV2';
const CERTIFIED = 'mms-app/mms/upgrade/queryUserLicense';
const READ = 'mms-app/member/idCardLicenseOcr';

/**
 * The first page offers the host's camera and loads the stored certification; the plain one does
 * neither.
 */
const FIRST = 'CertificationAuthenticationPage';
const PLAIN = 'CertificationAuthenticationPageV1';

const PHOTO = expect.stringMatching(/^https:\S+jpg$/);
const ORDER = 'F20250612083015000417';
const wang = {idCardName: '王建军', idCardNo: idCards.王建军, idCardEffectDate: '2038-04-12'};
const zhou = {...wang, idCardName: '周海燕', idCardNo: idCards.周海燕};
const stored = {frontIdCardUrl: 'https://p.cn/front.jpg', negativeIdCardUrl: 'https://p.cn/back.jpg'};

/**
 * Stands for whoever opened the form and waits for its result. It is shared by the tests, so its
 * calls are cleared before each of them; otherwise the counts would add up.
 */
const opener = jest.fn();
beforeEach(() => opener.mockClear());

afterEach(expectNoTraceOfPeople);

const showFace = () => host.surface('screen').press('识别通过');
/**
 * One scan for each side of the card, front first, then the submission. It needs a screen that
 * offers the host's camera and has no pictures yet.
 */
const giveCard = async () => {
  await scanIdCard();
  await scanIdCard();
  await press('提交上传');
};

test('a vehicle owner gives his ID card, shows his face until it is recognised, and is examined', async () => {
  host.login = {...users.newBoss};
  // verifyState is a number here and a string in the next test; both must lead to the face check.
  host.backEnd.reply(PROMOTE, {verifyState: 1, silentSignState: 0});
  host.backEnd.reply(FACE, refuse('1111', '人脸比对未通过'));
  await openScreen(FIRST, {}, opener);
  await giveCard();
  expect(host.sent(GIVE)).toEqual([
    {haveIdCardNoFlag: '1', ...zhou, frontIdCardUrl: PHOTO, negativeIdCardUrl: PHOTO},
  ]);
  await press('去验证');
  await showFace();
  screen.getByText('人脸识别未成功');
  // The refused face must not reach the examination. The same check after the second attempt
  // expects exactly one request.
  expect(host.sent(EXAMINE)).toEqual([]);

  host.backEnd.reply(FACE, {});
  await press('重新做人脸识别');
  await showFace();
  expect(host.sent(FACE)).toHaveLength(2);
  expect(host.sent(EXAMINE)).toHaveLength(1);
  expect(opener).toHaveBeenCalledTimes(1);
  expect(host.surface('screen').content.title).toBe('车老板认证已提交');
  expect(pages()).toEqual([]);
});

test('a vehicle owner who gives up the face check is not examined, and can take it up again', async () => {
  host.login = {...users.newBoss};
  host.backEnd.reply(PROMOTE, {verifyState: '1'});
  host.backEnd.reply(FACE, refuse('1111', '人脸比对未通过'));
  await openScreen(FIRST);
  await giveCard();
  await press('去验证');
  await showFace();
  await goBack();
  // Gives a request that comes late time to show up before its absence is checked.
  await wait(500);
  expect(host.sent(EXAMINE)).toEqual([]);
  await press('提交上传');
  await press('去验证');
  await host.surface('screen').close();
  // Still the one request of the first attempt: closing the host's face screen sends nothing to
  // the back end.
  expect(host.sent(FACE)).toHaveLength(1);
  expect(host.sent(EXAMINE)).toEqual([]);
  expect(pages()).toEqual([FIRST]);
});

test('a user who leaves while his certification is being submitted hears of it, and stays where he is', async () => {
  host.login = {...users.newBoss};
  // The delayed reply keeps the submission running while the user goes back twice, first out of
  // the wait overlay and then out of the form. Its result can then reach him only as a toast, and
  // no success screen may open.
  host.backEnd.reply(EXAMINE, late({}));
  await openScreen(FIRST, {}, opener);
  await giveCard();
  await goBack();
  await goBack();
  await wait(3000);
  expect(host.toasts).toEqual(['您的认证信息提交成功']);
  expect(opener).toHaveBeenCalledTimes(1);
  expect(host.surfaces.filter(({kind}) => kind === 'screen')).toEqual([]);
  expect(pages()).toHaveLength(1);
});

test('what a vehicle owner gives on a form that he has opened once more goes out, too', async () => {
  host.login = {...users.newBoss};
  host.backEnd.reply(EXAMINE, late({}));
  await openScreen(FIRST, {}, opener);
  await giveCard();
  await goBack(); // closes the wait overlay
  await goBack();
  await run('the form once more', () => openPage(FIRST));
  await wait(3000);
  // This toast belongs to the first form, though the second is already open. The first submission
  // must not block the second, hence two GIVE requests at the end.
  expect(host.toasts).toEqual(['您的认证信息提交成功']);
  await giveCard();
  expect(host.sent(GIVE)).toHaveLength(2);
});

test('the certification hears of an ID card that was saved after the driver had left', async () => {
  host.login = {...users.newCarrier};
  host.backEnd.reply(SAVE, late({}));
  await openScreen(FIRST, {}, opener);
  await giveCard();
  await goBack();
  await goBack();
  // Checked before the wait, so that the call counted below can only come from the late reply to
  // the save.
  expect(opener).not.toHaveBeenCalled();
  await wait(3000);
  expect(opener).toHaveBeenCalledTimes(1);
});

describe('an ID card that belongs to another account', () => {
  // Sets the driver's login as well as the reply. The number of accounts is passed as a string or
  // a number, as both have to be understood: '2' allows no replacement, '1' offers it, and 0 lets
  // the card through.
  const occupied = (occupiedNum: number | string) => {
    host.login = {...users.newCarrier};
    const carrierIdCardOccupiedUserInfoResp = {occupiedNum, mobile: '13862471905', userName: '王*军'};
    host.backEnd.reply(OCCUPIED, {carrierIdCardOccupiedUserInfoResp});
  };

  test('of several accounts none is replaced', async () => {
    occupied('2');
    await openScreen(FIRST);
    await giveCard();
    screen.getByText('该身份证下有多个已认证司机账号，请联系客服处理');
    await press('我知道了');
    expect(host.sent(SAVE)).toEqual([]);
    expect(pages()).toEqual([FIRST]);
  });

  test('it is replaced only when the driver wants that and his face is recognised', async () => {
    occupied('1');
    host.backEnd.reply(FACE_FOR_ACCOUNT, refuse('1111', '人脸比对未通过'));
    await openScreen(FIRST);
    await giveCard();
    screen.getByText(/已被账号王\*军手机号13862471905占用/);
    await press('放弃');
    // Giving up closes the question and leaves the form as it was, so the card can be submitted
    // again without new pictures.
    expect(host.surfaces).toEqual([]);

    await press('提交上传');
    await press('一键替换');
    await showFace();
    screen.getByText('人脸比对未通过');
    await press('确定');
    expect(host.sent(REPLACE)).toEqual([]);

    // Now the face passes and the replacement itself is refused, which is a different failure: it
    // shows as a toast, and the face check can be repeated from there.
    host.backEnd.reply(FACE_FOR_ACCOUNT, {});
    host.backEnd.reply(REPLACE, refuse('1111', '原账号有未完成的运单'));
    await press('提交上传');
    await press('一键替换');
    await showFace();
    expect(host.toasts).toEqual(['原账号有未完成的运单']);
    host.backEnd.reply(REPLACE, {});
    await press('重新做人脸识别');
    await showFace();
    expect(host.sent(FACE_FOR_ACCOUNT).at(-1)).toMatchObject({orderNo: ORDER, faceReason: '145'});
    // Two requests from three face checks: the refused face sent none, the second check led to the
    // refused replacement and the third to the one that succeeded.
    expect(host.sent(REPLACE)).toEqual([{occupiedMobile: '13862471905'}, {occupiedMobile: '13862471905'}]);
    // A replacement ends in a new login, so the card is not saved on this account as well.
    expect(host.sent(SAVE)).toEqual([]);
    screen.getByText(`账号替换处理成功，请使用当新手机号【${users.newCarrier.mobile}】重新登录`);
    await press('返回登录');
    expect(host.called('onLoseToken')).toHaveLength(1);
  });

  test('a user who leaves while it is being replaced hears that it was', async () => {
    occupied('1');
    host.backEnd.reply(REPLACE, late({}));
    await openScreen(FIRST, {}, () => {});
    await giveCard();
    await press('一键替换');
    await showFace();
    await goBack();
    await goBack();
    await wait(3000);
    expect(host.toasts).toEqual(['账号替换处理成功，请重新登录']);
  });

  test('why his face was not recognised is told', async () => {
    occupied('1');
    const answer = JSON.stringify({code: '500', msg: '活体检测未通过'});
    // Holds for a single call, and answers in place of the host's face screen. That is why no
    // showFace follows the press.
    jest.spyOn(host.module, 'startFaceRecognition').mockResolvedValueOnce(answer);
    await openScreen(FIRST);
    await giveCard();
    await press('一键替换');
    expect(host.toasts).toEqual(['活体检测未通过']);
  });

  test('the back end may notice it only as the card is saved', async () => {
    // With 0 accounts the check beforehand finds nothing, so the save is sent and refused. Its
    // message starts with the words that cardSaved looks for, which brings up the offer to find
    // the account instead of a plain refusal.
    occupied(0);
    host.backEnd.reply(SAVE, refuse('1111', '该身份证已被占用，请找回帐号'));
    await openScreen(FIRST, {}, opener);
    await giveCard();
    await press('找回帐号');
    expect(host.surfaces).toHaveLength(1);
    expect(opener).not.toHaveBeenCalled();
    expect(pages()).toContain(FIRST);
  });
});

test('a saved card is not lost on the way when licence and vehicle do not go together', async () => {
  host.login = {...users.newCarrier};
  // Statuses '4' and '1' both count as complete, so the card is the last part and the fault
  // elsewhere is looked for: class B2 does not fit vehicleFlag 2. The loaded certification decides
  // this, not the toSave of '0' given below.
  host.backEnd.reply(CERTIFIED, {
    driverLicense: {licenseStatus: '4', quasiVehicleType: 'B2'},
    vehicle: {licenseStatus: '1', vehicleFlag: 2},
  });
  await openScreen(FIRST, {toSave: '0'}, opener);
  await giveCard();
  screen.getByText(/^准驾车型与车辆类型不符/);
  // Called although the message is still open: the card was saved before the fault was told.
  expect(opener).toHaveBeenCalledTimes(1);
  await press('确定');
  expect(pages()).toContain(FIRST);
});

test('what is read late changes nothing that the user typed since he chose the picture', async () => {
  host.login = {...users.newCarrier};
  // One path reads both sides. The address in the request tells which side is meant, and the
  // answer holds just the fields of that side.
  host.backEnd.reply(READ, ({idCardFrontLicenseUrl}) =>
    idCardFrontLicenseUrl ? {userName: '王建军', idCardNo: wang.idCardNo} : {validityEnd: '长期'},
  );
  await openScreen(PLAIN);
  await takePhoto(1);
  await takePhoto();
  await type('姓名', '王');
  await press('删除图片', 0);
  const {upFileNew} = host.module;
  // Slows the upload by 3 seconds, so that the reading of the new front picture ends after the
  // name has been typed. The original function is kept in upFileNew and still does the upload.
  host.module.upFileNew = async file => {
    await new Promise(resolve => setTimeout(resolve, 3000));
    return upFileNew(file);
  };
  await takePhoto();
  await type('姓名', '王健军');
  await wait(3000);
  await press('提交上传');
  // The typed 王健军 stays although the back end reads 王建军; the two differ in one character. The
  // number, which he did not touch, is the one that was read.
  expect(host.sent(CHECK)).toMatchObject([
    {idCardName: '王健军', idCardNo: wang.idCardNo, idCardEffectDate: '长期'},
  ]);
});

// The last column counts the confirmation heading: the page with the camera has it, the plain page
// doesn't. On both, the validity belongs to the back of the card and appears after the second
// picture.
test.each([
  [FIRST, scanIdCard, 1],
  [PLAIN, takePhoto, 0],
])('%s shows what each side of the card says', async (page, take, confirmations) => {
  host.login = {...users.newCarrier};
  await openScreen(page);
  await take();
  screen.getByText('姓名');
  expect(screen.queryByText('有效期')).toBeNull();
  await take();
  screen.getByText('有效期');
  expect(screen.queryAllByText('确认信息')).toHaveLength(confirmations);
});

test('what the camera has read counts, also when the stored card comes after it', async () => {
  host.login = {...users.newCarrier};
  host.backEnd.reply(CERTIFIED, late({idCard: {...stored, ...wang, idCardName: '王'}}));
  await openScreen(FIRST);
  await press('添加图片', 0);
  await press('拍摄身份证');
  // The stored card with the name 王 arrives here, while the camera is open. The name read
  // afterwards must win, and it comes from the scan itself, so the back end is not asked to read
  // the picture.
  await wait(3000);
  await host.surface('screen').press('识别成功');
  screen.getByDisplayValue('刘洋');
  expect(host.sent(READ)).toEqual([]);
  const records = host.called('UITrackingPostAction.onEvent') as {pageId: string; event: string}[][];
  const ofChoice = records.flat().filter(({pageId}) => pageId === 'sfzpzzby');
  // The sheet reports itself as left when it opens and as shown after the choice, so 'duration'
  // comes first and 'view' last.
  expect(ofChoice.map(({event}) => event)).toEqual(['duration', 'click', 'view']);
});

test('what the check refuses is told at its field, and nothing is saved', async () => {
  host.login = {...users.newCarrier};
  // A hint for a field replaces the general message, and a null hint adds none. The second reply
  // below has no hints, so there the message itself must show.
  const hints = {idCardNameText: '姓名与身份证不一致', idCardNoText: null};
  host.backEnd.reply(CHECK, {...refuse('1111', '校验失败'), data: hints});
  await openScreen(FIRST);
  await giveCard();
  screen.getByText('姓名与身份证不一致');
  expect(screen.queryByText('校验失败')).toBeNull();
  await type('姓名', '王建军');
  expect(screen.queryByText('姓名与身份证不一致')).toBeNull();
  host.backEnd.reply(CHECK, refuse('1111', '校验失败'));
  await press('提交上传');
  screen.getByText('校验失败');
  expect(host.sent(SAVE)).toEqual([]);
});

// The dates of birth in the two numbers are one day apart, which tests the limit from both sides:
// the earlier one is refused, while the one whose birthday is today still passes.
test.each([
  ['newCarrier', '320582195506111234', '司机', /法定货运限制年龄为70周岁/],
  ['newBoss', '320582195506111234', '车老板', /您已超出车老板认证年龄/],
] as const)('a %s born on %s is too old', async (role, idCardNo, _, refusal) => {
  host.login = {...users[role]};
  host.backEnd.reply(CERTIFIED, {idCard: {...stored, ...wang, idCardNo}});
  await openScreen(FIRST);
  await press('提交上传');
  screen.getByText(refusal);
  // A driver's next request after the age check is OCCUPIED, an owner's is GIVE. Joining both
  // lists lets one assertion serve either role: none when refused, one when accepted.
  expect([...host.sent(OCCUPIED), ...host.sent(GIVE)]).toEqual([]);
  await press('确定');
  // His birthday is today.
  await type('身份证', '320582195506121234');
  await press('提交上传');
  expect([...host.sent(OCCUPIED), ...host.sent(GIVE)]).toHaveLength(1);
});

test('the certification also hears of a card that the user gives on the screen with the camera', async () => {
  host.login = {...users.newCarrier};
  await openScreen(PLAIN, {}, opener);
  await press('去拍摄身份证');
  expect(pages()).toHaveLength(2);
  await giveCard();
  // The plain page hands its own callback on to the page with the camera, so the opener hears of
  // the card once, from there.
  expect(opener).toHaveBeenCalledTimes(1);
  expect(pages()).toHaveLength(1);
});
