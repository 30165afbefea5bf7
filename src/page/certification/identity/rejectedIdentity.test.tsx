import {refuse} from '../../../../host/backEnd/reply';
import {idCards, users} from '../../../../host/backEnd/story/people';
import {expectNoTraceOfPeople, SCANNED} from '../../../../host/testing/idCard';
import {
  goBack,
  host,
  isWaiting,
  openScreen,
  pages,
  press,
  screen,
  type,
  wait,
} from '../../../../host/testing/openScreen';
import {takePhoto} from '../../../../host/testing/photos';

const CHECK = 'mms-app/member/licenseInputAccuracyCheck';
const SAVE = 'mms-app/platform/authentication/userUpgradeSaveLicense';
const UPDATE = 'mms-app/platform/authentication/memberUpdateIdCard';
const PROMOTE = 'mms-app/platform/authentication/userPromote';
const CERTIFIED = 'mms-app/mms/upgrade/queryUserLicense';
const EXPIRING = 'mms-app/member/queryUserExpireLicenseDetail';
const READ = 'mms-app/member/idCardLicenseOcr';
const RENEW = 'mms-app/member/uploadExpireDateLicense';
const UPDATE_LICENCE = 'mms-app/license/updateMemberLicense';

const OCCUPIED = 'mms-app/platform/authentication/checkCarrierUserIdCardOccupied';
const REPLACE = 'mms-app/platform/authentication/carrierOneClickReplacement';
const FACE = 'mms-app/platform/authentication/faceRecognitionForUpgrade';
const EXAMINE = 'mms-app/mms/upgrade/carrierBossSubmit2Examing';

const AGAIN = 'CertificationAuthenticationNoPassPage';
const PHOTO = expect.stringMatching(/^https:\S+jpg$/);
const PAIR = expect.stringMatching(/^https:[^,]+,https:[^,]+$/);
const wang = {idCardName: '王建军', idCardNo: idCards.王建军, idCardEffectDate: '2038-04-12'};
const stored = {frontIdCardUrl: 'https://p.cn/front.jpg', negativeIdCardUrl: 'https://p.cn/back.jpg'};

/** The host's camera reads the card. */
const scan = async () => {
  await press('添加图片', 0);
  await host.surface('screen').press('识别成功');
};

const opener = jest.fn();
beforeEach(() => opener.mockClear());
afterEach(expectNoTraceOfPeople);

const record = (licenseStatus: string, licenseType = '100001') => ({
  licenseStatus,
  licenseType,
  targetId: 't-1',
});
const renewal = (type: string) => [{targetId: 't-1', picUrlList: [{type, picUrl: PAIR}]}];

beforeEach(() => {
  const licenseUrl = Object.values(stored).join();
  host.backEnd.reply(EXPIRING, ({licenseType}) => ({licenseType, licenseState: '2', licenseUrl}));
});

/** Who, how it was opened, how many pictures are asked for, and what goes out. */
test.each<[keyof typeof users, object, number, string, object[]]>([
  ['carrier', {mode: 2, rspQueryUserExpireLicenseB: record('3')}, 0, RENEW, renewal('100001')],
  ['boss', {mode: 2, rspQueryUserExpireLicenseB: record('2')}, 0, RENEW, renewal('100001')],
  [
    'carrier',
    {mode: 1, rspQueryUserExpireLicenseB: record('6')},
    2,
    UPDATE_LICENCE,
    [{picUrlList: [{type: '100001', targetId: 't-1', picUrl: PAIR}]}],
  ],
  [
    'enterprise',
    {mode: 0, cysIDType: '108', rspQueryUserExpireLicenseB: record('4', '108')},
    2,
    RENEW,
    renewal('108'),
  ],
  ['carrier', {mode: 1, rspQueryUserExpireLicenseB: record('5')}, 2, SAVE, [{type: '1'}]],
  ['boss', {mode: 1, rspQueryUserExpireLicenseB: record('5')}, 2, UPDATE, [{negativeIdCardUrl: PHOTO}]],
  [
    'enterprise',
    {mode: 1, cysIDType: '107', rspQueryUserExpireLicenseB: record('5', '107')},
    2,
    PROMOTE,
    [{legalIdCardUrl: PHOTO, legalIdCardBackUrl: PHOTO, nonLegalIdCardUrl: '', nonLegalIdCardBackUrl: ''}],
  ],
])('%s with %j', async (role, data, wanted, path, bodies) => {
  host.login = {...users[role]};
  await openScreen(AGAIN, data, opener);
  expect(screen.queryAllByLabelText('添加图片')).toHaveLength(wanted);
  const isScanned = screen.queryByText('手动输入身份证号') !== null;
  for (let taken = 0; taken < wanted; taken += 1) await (isScanned ? scan() : takePhoto());
  await press('提交上传');
  expect(host.sent(path)).toMatchObject(bodies);
  expect(host.sent(CHECK)).toHaveLength(role === 'enterprise' ? 0 : 1);
  expect(host.sent(READ)).toHaveLength(role === 'enterprise' || isScanned ? 0 : wanted);
  expect(opener).toHaveBeenCalledTimes(1);
});

test('of a card with one wrong side only that one is asked for, and the other stays as it is', async () => {
  host.login = {...users.boss};
  host.backEnd.reply(CERTIFIED, {
    idCard: {
      ...stored,
      ...wang,
      licenseStatus: '2',
      frontIdCardRiskAudit: 0,
      negativeIdCardRiskAudit: 1,
      negativeIdCardRiskAuditContent: '照片反光;国徽不完整',
    },
  });
  await openScreen(AGAIN, {mode: 1});
  screen.getByText('照片反光\n国徽不完整');
  expect(screen.queryByText('身份证人像面')).toBeNull();
  await press('提交上传');
  expect(host.toasts).toEqual(['请上传身份证反面照片！']);
  await takePhoto();
  await press('提交上传');
  expect(host.sent(UPDATE)).toEqual([{frontIdCardUrl: stored.frontIdCardUrl, negativeIdCardUrl: PHOTO}]);
});

test('why one side was rejected is told, also when the other one was taken before it had loaded', async () => {
  host.login = {...users.boss};
  host.backEnd.reply(CERTIFIED, async () => {
    await new Promise(resolve => setTimeout(resolve, 3000));
    const fault = {negativeIdCardRiskAudit: 1, negativeIdCardRiskAuditContent: '国徽不完整'};
    return {idCard: {...stored, ...fault, licenseStatus: '2'}};
  });
  await openScreen(AGAIN, {mode: 1});
  // He need not wait.
  expect(isWaiting()).toBe(true);
  await goBack();
  await takePhoto();
  await wait(3000);
  screen.getByText('国徽不完整');
});

test('a rejected card that does not load is told', async () => {
  host.backEnd.reply(CERTIFIED, () => Promise.reject(new Error('no network')));
  await openScreen(AGAIN, {mode: 1});
  expect(host.toasts).toEqual(['网络异常，请稍后重试！']);
});

test('an enterprise reads why its card was rejected as a whole', async () => {
  host.login = {...users.enterprise};
  host.backEnd.reply(CERTIFIED, {
    legalIdCardUrl: stored.frontIdCardUrl,
    legalIdCardBackUrl: stored.negativeIdCardUrl,
  });
  host.backEnd.reply(EXPIRING, {licenseType: '107', licenseState: '3', licenseReason: '不是法人本人'});
  await openScreen(AGAIN, {mode: 1, cysIDType: '107', rspQueryUserExpireLicenseB: record('5', '107')});
  screen.getByText('不是法人本人');
  expect(screen.queryAllByLabelText('添加图片')).toHaveLength(2);
});

test('a picture that cannot be read is told, and the user types what it says', async () => {
  host.login = {...users.boss};
  host.backEnd.reply(READ, refuse('1111', '未识别到身份证'));
  await openScreen(AGAIN, {mode: 2, rspQueryUserExpireLicenseB: record('3')});
  await press('删除图片', 0);
  await takePhoto();
  expect(String(host.surface('dialog'))).toContain('未识别到身份证');
  await press('确定');
  expect(screen.getAllByPlaceholderText('请输入')).toHaveLength(2);
  await type('姓名', '陈国强');
  await press('提交上传');
  expect(host.sent(CHECK)).toMatchObject([{idCardName: '陈国强', idCardNo: ''}]);
});

test('a lost answer is no success', async () => {
  host.login = {...users.carrier};
  host.backEnd.reply(RENEW, () => Promise.reject(new Error('timeout')));
  await openScreen(AGAIN, {mode: 2, rspQueryUserExpireLicenseB: record('3')}, opener);
  await press('提交上传');
  expect(String(host.surface('dialog'))).toContain('请先查看相关记录');
  expect(host.toasts).toEqual([]);
  expect(pages()).toContain(AGAIN);
});

test('a face that the host has checked just before counts, and one that is not known is shown anew', async () => {
  host.login = {...users.boss};
  host.backEnd.reply(PROMOTE, {verifyState: 1, silentSignState: 1});
  host.backEnd.reply(FACE, refuse('1111', '人脸比对未通过'));
  await openScreen(AGAIN, {mode: 1, rspQueryUserExpireLicenseB: record('5')});
  await type('姓名', '陈');
  await press('去拍摄身份证');
  await scan();
  await scan();
  expect(host.called('putStringExtra')).toEqual(
    ['frontFullImageSrc', 'backFullImageSrc'].map(side => [SCANNED, expect.stringContaining(side)]),
  );
  await press('提交上传');
  await press('去验证');
  host.backEnd.reply(FACE, {});
  await press('重新做人脸识别');
  await host.surface('screen').press('识别通过');
  expect(host.sent(FACE)).toHaveLength(2);
  expect(host.sent(EXAMINE)).toHaveLength(1);
});

test('a driver whose ID card belongs to another account replaces that one before he is examined', async () => {
  host.login = {...users.carrier};
  host.backEnd.reply(OCCUPIED, {carrierIdCardOccupiedUserInfoResp: {occupiedNum: 1, mobile: '13951806637'}});
  await openScreen(AGAIN, {mode: 1, rspQueryUserExpireLicenseB: record('5')});
  await scan();
  await scan();
  await press('提交上传');
  await press('一键替换');
  await host.surface('screen').press('识别通过');
  expect(host.sent(REPLACE)).toEqual([{occupiedMobile: '13951806637'}]);
  expect(host.sent(EXAMINE)).toHaveLength(1);
  expect(host.sent(SAVE)).toEqual([]);
});
