import {refuse} from '../../../../host/backEnd/reply';
import {users} from '../../../../host/backEnd/story/people';
import {goBack, host, openScreen, pages, press, screen, wait} from '../../../../host/testing/openScreen';

const SIGN_BY_PHONE = 'mms-app/member/eSignAuthentication';

test.each([
  ['newCarrier', '司机认证已提交'],
  ['boss', '车老板认证已提交'],
  ['enterprise', '企业认证'],
] as const)('a %s who has submitted his certification goes on in the host', async (role, title) => {
  host.login = {...users[role]};
  await openScreen('CertificationSubmitSuccessPage', {update: false});
  expect(host.surface('screen').content.title).toBe(title);
  expect(pages()).toEqual([]);
});

test('anybody else reads that he has to wait, and leaves for the home of the host', async () => {
  host.login = {...users.sales};
  await openScreen('CertificationSubmitSuccessPage', {}, () => {});
  await press('我知道了');
  await host.surface('home').close();
  expect(pages()).toContain('CertificationSubmitSuccessPage');
  await goBack();
  expect(host.called('openHomeTab')).toEqual([[1], [5]]);
  expect(pages()).toHaveLength(1);
});

test('only a vehicle owner can appeal with a video when his face is not recognised', async () => {
  await openScreen('FaceRecognitionFailurePage');
  expect(screen.queryByText('申请视频申诉')).toBeNull();
  host.login = {...users.boss};
  await openScreen('FaceRecognitionFailurePage');
  await press('申请视频申诉');
  const {details} = host.surface('screen').content;
  expect(details).toEqual({faceReason: '1', FromFrag: '6', isLogin: '2', idCardNo: ''});
  expect(pages()).toEqual(['FaceRecognitionFailurePage']);
});

test('a user who cannot sign with his face signs with his phone', async () => {
  await openScreen('LoginFaceRecognitionFailureElectorPage');
  host.backEnd.reply(SIGN_BY_PHONE, refuse('1111', '手机号未实名'));
  await press('切换本人手机号认证');
  expect(String(host.surface('dialog'))).toContain('手机号未实名');
  await press('确定');
  host.backEnd.reply(SIGN_BY_PHONE, {verifyUrl: 'https://verify.cn/a'});
  await press('切换本人手机号认证');
  expect(host.sent(SIGN_BY_PHONE).at(-1)).toEqual({userId: users.carrier.userId});
  expect(host.surface('web').content.address).toBe('https://verify.cn/a');
  await host.surface('web').close();
  await press('退出');
  expect(pages()).toEqual([]);
});

test('a user who has left does not get the page to sign on', async () => {
  await openScreen('LoginFaceRecognitionFailureElectorPage', {}, () => {});
  host.faults.late = 2000;
  await press('切换本人手机号认证');
  await goBack(); // closes the wait overlay
  await goBack();
  await wait(2000);
  expect(host.sent(SIGN_BY_PHONE)).toHaveLength(1);
  expect(host.surfaces.some(({kind}) => kind === 'web')).toBe(false);
});
