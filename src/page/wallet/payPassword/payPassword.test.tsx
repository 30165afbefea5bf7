/*
 * Plays the way from the text message to the new password against a simulated back end, and looks
 * at the requests sent, the messages shown and the pages left open. `proveOneself` leads up to the
 * first entry, from which the tests of the entries go on. Answers set with `host.backEnd.reply`
 * hold until they are replaced, so their order among the presses matters.
 */
import {Failure, refuse} from '../../../../host/backEnd/reply';
import {
  goBack,
  host,
  openScreen,
  pages,
  press,
  screen,
  type,
  typeCode,
  wait,
} from '../../../../host/testing/openScreen';
import {TextUtils} from '../../../core/utils/TextUtils';

const SEND = 'mms-app/mms/verifyCode/sendVerifyCode';
const CHECK = 'pps-app/verifycode/checkVerifyCode';
const SET = 'pps-app/account/setPasswordWithToken';
/**
 * Has to be what the simulated back end answers to CHECK, since it is expected again in the body
 * of SET.
 */
const TOKEN = 'b6d02f4c81e94d7f';

/** Up to the first entry of the password. */
const proveOneself = async (data = {}) => {
  await openScreen('SettingPayPasswordOne', data, () => {});
  await press('获取验证码');
  await type('验证码', '604817');
  await press('下一步');
};

test.each([
  ['set', {type: 0}, '10'],
  ['reset', {type: 1}, '5'],
])(
  'a password is %s with a code and two equal entries, and goes into no log',
  async (_name, data, moduleType) => {
    await proveOneself(data);
    const mobile = '13862471905';
    expect(host.sent(SEND)).toEqual([
      {mobile, type: '1', moduleType, plateFormType: '1', userClientType: '3'},
    ]);
    expect(host.sent(CHECK)).toEqual([{moduleType, mobile, verifyCode: '604817', verifyCodeType: '1'}]);

    await typeCode('135790');
    // Differs from the first entry in the last digit only.
    await typeCode('135791');
    screen.getByText('两次输入密码不一致，请重新输入');
    expect(host.sent(SET)).toEqual([]);
    // The cells keep their digits after a mismatch: 13579 is still there, and a new sixth digit
    // makes it 135790, which is compared again.
    await type('第6位', '0');
    expect(host.sent(SET)).toEqual([{userPwd: TextUtils.md5('135790'), token: TOKEN}]);
    expect(pages()).toHaveLength(1);
    // Neither the digits, nor their digest, nor the token may turn up in the reports.
    for (const secret of ['135790', TextUtils.md5('135790'), TOKEN]) {
      expect(host.reports.join()).not.toContain(secret);
    }
  },
);

test('a code can be asked for every two minutes, and after a picture when the service wants that', async () => {
  host.backEnd.reply(SEND, refuse('MI300042', '请输入图形验证码'));
  await openScreen('SettingPayPasswordOne');
  await press('获取验证码');
  await type('图形验证码', '4821');
  await press('确定');
  // The first picture code, 4821, has met the same refusal and brought up a second picture. From
  // here on the service accepts, so 4827 gets through.
  host.backEnd.reply(SEND, {});
  await type('图形验证码', '4827');
  await press('确定');
  expect(host.sent(SEND).map(body => body?.imageIdentifyCode)).toEqual([undefined, '4821', '4827']);

  // During the countdown a press sends nothing: the count is still three after the 120 seconds,
  // and only the next press makes it four.
  await press('120秒后重新获取');
  await wait(120_000);
  expect(host.sent(SEND)).toHaveLength(3);
  await press('获取验证码');
  expect(host.sent(SEND)).toHaveLength(4);
});

test('a wrong code is told where it was typed', async () => {
  host.backEnd.reply(CHECK, refuse('1111', '验证码已过期'));
  await proveOneself();
  expect(host.toasts).toEqual(['验证码已过期']);
  // The code is still in its field, so the page has neither moved on nor cleared it.
  screen.getByDisplayValue('604817');
});

test('the password is set once, and a lost answer is told as such', async () => {
  await proveOneself();
  await typeCode('135790');
  host.faults.late = 3000;
  await typeCode('135790');
  await goBack(); // closes the wait overlay
  // Fills the cells once more while the first request is still on its way; no second one may go
  // out.
  await type('第6位', '0');
  expect(host.sent(SET)).toHaveLength(1);
  // The delayed answer is made only at the end of the 3000 ms, so this failure still meets the
  // request that is under way.
  host.backEnd.reply(SET, new Failure('504', ''));
  await wait(3000);
  expect(host.surface('dialog').content.text).toContain('暂时无法确认支付密码是否设置成功');
});
