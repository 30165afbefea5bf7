/*
 * Drives the wallet home, the way to a withdrawal and the settings page as a user would, by the
 * texts on the screen. `host` is the shared stage: it holds the login, the answer for each service
 * path and the delay, and records requests, toasts and pages. A test sets the answers first, then
 * presses, then checks what was sent or shown. Since `loadWallet` keeps the last wallet in its
 * module, the tests also depend on who is signed in.
 */
import {Failure, refuse} from '../../../../host/backEnd/reply';
import {users} from '../../../../host/backEnd/story/people';
import {
  goBack,
  host,
  isWaiting,
  openScreen,
  pageData,
  pages,
  press,
  screen,
  typeCode,
  wait,
} from '../../../../host/testing/openScreen';
import {late} from '../../../../host/testing/late';

const OPENING = 'pps-app/passport/merchantRegister/queryMerchantRegisterInfo';
const ACCOUNT = 'pps-app/passport/account/getPassportAccount';
const CARDS = 'pps-app/account/bankCard/queryBankPassportList';
const UPLOAD = 'pps-app/passport/merchantRegister/uploadFile';
const SAME_DEVICE = 'pps-app/account/deposit/checkSameDevice';
const SEND_CODE = 'mms-app/mms/verifyCode/sendVerifyCode';
const REGISTER_DEVICE = 'mms-app/mms/financeDevice/checkVerifyCodeAndUpdateFinanceDevice';
const HAS_PASSWORD = 'pps-app/setting/pwd/queryIsSettingBookPwd';
const CLOSE = 'ams-app/process/regulatoryAccountClosure';

/**
 * Matches the beginning, so the rest of the notice may be reworded.
 */
const NO_CARD = /^您当前尚未绑定银行卡/;

const open = () => openScreen('WalletScreenPage');
const shown = () => pages().at(-1);
/**
 * The subsidiary matters: a first load asks for the channel without one, finds '2' here and asks
 * for the channel again. If its type is the same as before, the account is not asked for twice.
 */
const account = (depositMoneyStr: string) => ({
  bookInfo: {subsidiaryId: '2', bookNo: '6230580000417732095', channelType: '2', depositMoneyStr},
});
/**
 * A function, so that the promise is not rejected before a request asks for it.
 */
const noAnswer = () => Promise.reject(new Error('no network'));
/** The wallet home is known by whose it is. */
const signInAs = (userId: string) => (host.login = {...users.carrier, userId});

// The test's name serves as the user id. A wallet kept from a test with another name then has
// another owner, and `lastWallet` gives an empty one.
beforeEach(() => signInAs(expect.getState().currentTestName!));

test('the last balance shows at once, is renewed on every return, and to nobody else', async () => {
  host.backEnd.reply(ACCOUNT, account('3,862.40'));
  await open();
  await press('收支明细');
  expect(pageData()).toEqual({bookNo: '6230580000417732095'});
  host.backEnd.reply(ACCOUNT, account('2,662.40'));
  await goBack();
  // `getByText` throws when the text is missing, so such a bare line is a check too.
  screen.getByText('2,662.40');

  // From here on answers take a second. What shows at once must therefore be the kept wallet, and
  // with a known status the load puts up no overlay.
  host.faults.late = 1000;
  await open();
  expect(isWaiting()).toBe(false);
  screen.getByText('2,662.40');
  // Lets the late answers arrive before the user changes.
  await wait(5000);

  // The kept wallet has another owner now, so the load begins with nothing and covers the screen
  // while it waits.
  signInAs('somebody else');
  await open();
  expect(isWaiting()).toBe(true);
  expect(screen.queryByText('2,662.40')).toBeNull();
  await wait(5000);
});

test('a slow answer to an earlier question does not bring back an old balance', async () => {
  await open();
  // The load on the first return gets its answer after three seconds, the one on the second return
  // at once. When the old balance arrives, its load is no longer the newest, and `learn` drops it.
  host.backEnd.reply(ACCOUNT, async () => {
    await new Promise(resolve => setTimeout(resolve, 3000));
    return account('3,862.40');
  });
  await press('收支明细');
  await goBack();
  host.backEnd.reply(ACCOUNT, account('2,662.40'));
  await press('收支明细');
  await goBack();
  await wait(3000);
  screen.getByText('2,662.40');
});

test('when the account could not be asked for, the home says so and tries again, and not that there is none', async () => {
  // Leaves the status unknown. The opening cards then show no state, and the menu keeps the rows
  // that are for everybody.
  host.backEnd.reply(OPENING, new Failure('-1', '网络连接失败'));
  await open();
  expect(screen.queryByText('立即申请')).toBeNull();
  expect(screen.queryByText('提现记录')).toBeNull();
  screen.getByText('支付记录');
  // Numbers here, strings in other tests: both must count as an open account.
  host.backEnd.reply(OPENING, {merchantRegisterInfo: {status: 2, applyRegisterFlag: 1}});
  await press('重新加载');
  screen.getByText('可用余额');
});

// Two ways to have no balance: the request fails, or it succeeds without `bookInfo`. With an open
// account `loadWallet` treats both as a failed load.
test.each([new Failure('-1', '网络连接失败'), {}])(
  'a balance that did not come is not passed off as none',
  async reply => {
    host.backEnd.reply(ACCOUNT, reply);
    await open();
    screen.getByText('钱包信息加载失败，请重试');
    host.backEnd.reply(ACCOUNT, account('3,862.40'));
    await press('重新加载');
    screen.getByText('3,862.40');
    // The notice goes because the next good answer about the opening sets `hasFailed` back to
    // false.
    expect(screen.queryByText('钱包信息加载失败，请重试')).toBeNull();
  },
);

test('without a bound card the home asks for one; an enterprise reads where to pay in', async () => {
  host.login = {...users.enterprise};
  // An empty list is a known one, unlike a list that did not come, so the notice may appear.
  host.backEnd.reply(CARDS, {rootArray: []});
  await open();
  screen.getByText(NO_CARD);
  await press('复制');
  expect(host.copied).toBe('10538901040041782');

  // A closed account must get no more money.
  await press('设置');
  await press('监管账户注销申请');
  await press('确认注销');
  await press('知道了');
  screen.getByText('立即申请');
  // The kept wallet still contains the pay-in details. They are hidden because the account is no
  // longer open.
  expect(screen.queryByText('充值说明')).toBeNull();
});

// State '5' is given a reason as well, but shows the fixed text about the papers: the reason from
// the service belongs to state '3'.
test.each([
  ['1', ['资料正在审核中,请耐心等待']],
  ['3', ['监管账户开通失败', '身份证已过期']],
  ['5', ['监管账户开通失败', '因证照资料上传失败而开通失败']],
])('an account in state %s is explained', async (status, texts) => {
  host.backEnd.reply(OPENING, {
    merchantRegisterInfo: {status, applyRegisterFlag: '1', respMsg: '身份证已过期'},
  });
  // The flag is 1, so the account is asked for although it is not open. A refusal is normal then
  // and must not bring up the retry button.
  host.backEnd.reply(ACCOUNT, refuse('1111', '账户不存在'));
  await open();
  for (const text of texts) screen.getByText(text);
  expect(screen.queryByText(NO_CARD)).toBeNull();
  expect(screen.queryByText('重新加载')).toBeNull();
});

test('papers that the bank did not get are sent once more, and once only', async () => {
  host.backEnd.reply(OPENING, {merchantRegisterInfo: {status: '4', applyRegisterFlag: '1'}});
  await open();
  // Set after the screen has opened, so that the upload is slow and the second press falls into
  // it.
  host.faults.late = 1000;
  await press('重新申请');
  await goBack(); // closes the wait overlay
  await press('重新申请');
  await wait(1000);
  // The channel goes out as the number 2, made from the string '2'.
  expect(host.sent(UPLOAD)).toEqual([{subsidiaryId: '2', channelType: 2}]);
  host.faults.late = 0;
  // Must be in place before the dialog is answered, for the refresh that follows the answer is to
  // find the new state.
  host.backEnd.reply(OPENING, {merchantRegisterInfo: {status: '1', applyRegisterFlag: '1'}});
  await press('我知道了');
  screen.getByText('资料正在审核中,请耐心等待');
});

test('a user who leaves while his papers are being sent hears that they were refused', async () => {
  host.backEnd.reply(OPENING, {merchantRegisterInfo: {status: '4', applyRegisterFlag: '1'}});
  host.backEnd.reply(UPLOAD, refuse('1111', '证照已过期'));
  await openScreen('WalletScreenPage', {}, () => {});
  host.faults.late = 1000;
  await press('重新申请');
  await goBack(); // closes the wait overlay
  // The first step back took away the overlay, this one leaves the wallet while the upload goes
  // on.
  await goBack();
  await wait(1000);
  // Exactly one toast: the message of the service, not the general one.
  expect(host.toasts).toEqual(['证照已过期']);
});

describe('the way to a withdrawal', () => {
  test('a new phone is registered with a code, then the form opens once with the account', async () => {
    // Some hosts answer with a promise.
    host.module.getMacAddress = async () => users.carrier.mac;
    host.backEnd.reply(SAME_DEVICE, refuse('1111', '非本机'));
    // This code means that the last message still holds. `sendDeviceCode` counts it as success, so
    // the dialog opens and no toast appears.
    host.backEnd.reply(SEND_CODE, refuse('MI300064', '验证码仍有效'));
    await open();
    await press('提现');
    await typeCode('482');
    await press('确定');
    // Three digits are too few for a dialog that wants four, so the press sends nothing.
    expect(host.sent(REGISTER_DEVICE)).toEqual([]);
    await typeCode('4827');
    host.faults.late = 1000;
    await press('确定');
    await goBack(); // closes the wait overlay
    // The first request is still under way. The check below expects a single one, and a single
    // form after it.
    await press('确定');
    await wait(5000);
    expect(host.sent(REGISTER_DEVICE)).toEqual([
      {
        mobile: users.carrier.mobile,
        verifyCode: '4827',
        moduleType: '13',
        macAddress: users.carrier.mac,
        verifyCodeType: '1',
      },
    ]);
    expect(pages()).toEqual(['WalletScreenPage', 'WithdrawalPage']);
    expect(pageData()).toMatchObject({passportAccount: {subsidiaryId: '2'}, channelType: '2'});
    // The account number must not get into the reports.
    expect(host.reports.join()).not.toContain('6230580000417732095');
  });

  test('a user who presses again while the code for his new phone is on its way gets that one, and can type it', async () => {
    host.backEnd.reply(SAME_DEVICE, refuse('1111', '非本机'));
    // The code takes four seconds, and both presses fall into that time. The second joins the
    // first: one message is sent, yet the dialog opens for the user who waits.
    host.backEnd.reply(SEND_CODE, late({}, 4000));
    await open();
    await press('提现');
    await goBack(); // closes the wait overlay
    await press('提现');
    await wait(4000);
    await typeCode('4827');
    await press('确定');
    expect(host.sent(SEND_CODE)).toHaveLength(1);
    expect(shown()).toBe('WithdrawalPage');
  });

  test('a user who presses before his balance is there gets a form that knows it', async () => {
    host.faults.late = 1000;
    await open();
    await wait(1000);
    // Makes sure that the press really comes too early. Otherwise the test would pass without
    // proving anything.
    expect(screen.queryByText('3,862.40')).toBeNull();
    await press('提现');
    await wait(5000);
    expect(pageData()).toMatchObject({passportAccount: {depositMoneyStr: '3,862.40'}, channelType: '2'});
  });

  test('without a balance no form opens that would call it too small', async () => {
    // The account is open but its balance unknown. The way must end on the home, for a form
    // without the balance would judge each amount against nothing.
    host.backEnd.reply(ACCOUNT, new Failure('-1', '网络连接失败'));
    await open();
    await press('提现');
    await press('确定');
    expect(pages()).toEqual(['WalletScreenPage']);
  });

  test.each([
    ['code is not sent', SEND_CODE, refuse('1111', '今日验证码次数已用完'), '今日验证码次数已用完'],
    ['code is wrong', REGISTER_DEVICE, refuse('1111', '验证码错误'), '验证码错误'],
    ['phone could not be checked', SAME_DEVICE, noAnswer, '网络异常，请稍后重试！'],
  ])('when the %s, that is told, and the way ends', async (_name, path, reply, told) => {
    host.backEnd.reply(SAME_DEVICE, refuse('1111', '非本机'));
    // Must come after the line above: in the third case both set the same path, and the later
    // answer is the one that counts.
    host.backEnd.reply(path, reply);
    await open();
    await press('提现');
    // The other two cases end before the dialog, so there is no field to type into.
    if (path === REGISTER_DEVICE) {
      await typeCode('4827');
      await press('确定');
    }
    expect(host.toasts).toEqual([told]);
    expect(screen.queryByText('设备认证')).toBeNull();
    expect(pages()).toEqual(['WalletScreenPage']);
  });

  test('a missing card and password are asked for in turn, and two hurried presses open one form', async () => {
    host.backEnd.reply(CARDS, {rootArray: []});
    await open();
    await press('提现');
    await press('去绑卡');
    expect(host.surface('screen').content.title).toBe('添加个人银行卡');
    await host.surface('screen').close();

    // With a card bound, the next gate is the payment password: 0 means that none is set. Further
    // down '1' lets the user pass.
    host.backEnd.reply(CARDS, {rootArray: [{cid: '1'}]});
    host.backEnd.reply(HAS_PASSWORD, {isInfo: 0});
    await press('提现');
    await press('去设置');
    expect(shown()).toBe('SettingPayPasswordOne');
    await goBack();

    host.backEnd.reply(HAS_PASSWORD, {isInfo: '1'});
    // Half a second per answer is enough for the second press to meet the first one still on its
    // way.
    host.faults.late = 500;
    await press('提现');
    await goBack(); // closes the wait overlay
    await press('提现');
    await wait(3000);
    expect(pages()).toEqual(['WalletScreenPage', 'WithdrawalPage']);
  });
});

describe('closing the account', () => {
  const close = async () => {
    // No channel is passed on purpose of the check below: the '2' that is sent comes from the
    // defaults of the request.
    await openScreen('WalletSetting', {subsidiaryId: '2'}, () => {});
    await press('监管账户注销申请');
    await press('确认注销');
  };

  test('a closed account leads back', async () => {
    // A boss is sent as user type '10', others as '2'.
    host.login = {...users.boss};
    await close();
    const {userId, userType, userName, mobile} = users.boss;
    expect(host.sent(CLOSE)).toEqual([
      {
        channelType: '2',
        userType: '10',
        subsidiaryId: '2',
        operUserId: userId,
        operUserType: userType,
        operUserName: userName,
        operUserMobile: mobile,
        operRealName: userName,
      },
    ]);
    await press('知道了');
    expect(pages()).toHaveLength(1);
  });

  // Once with the usual result code and once without. In the first case `closed` has to see the
  // refusal behind '0000', in the second `handleResponse` fills in the code.
  test.each([{resultCode: '0000'}, {resultCode: undefined}])(
    'the service tells by a field of its own whether it did so, with %j',
    async code => {
      host.backEnd.reply(CLOSE, {...code, isSuccessful: '0', resultMsg: '账户内仍有余额'});
      await close();
      screen.getByText('账户内仍有余额');
      await press('知道了');
      expect(shown()).toBe('WalletSetting');

      host.backEnd.reply(CLOSE, {...code, isSuccessful: '1'});
      await close();
      screen.getByText('您的监管账户已成功注销！');
      await press('知道了');
      expect(pages()).toHaveLength(1);
    },
  );
});

test('a user who is back on the home before his account is closed sees that it is', async () => {
  await open();
  await press('设置');
  await press('监管账户注销申请');
  host.backEnd.reply(CLOSE, async () => {
    await new Promise(resolve => setTimeout(resolve, 3000));
    // The status changes together with the closing, not before. The home can thus learn of it only
    // by the reload that `accountChanges` sets off.
    host.backEnd.reply(OPENING, {merchantRegisterInfo: {status: '0'}});
    return {isSuccessful: '1'};
  });
  await press('确认注销');
  await goBack(); // closes the wait overlay
  await goBack();
  // The service has not answered yet, so the old state still stands.
  screen.getByText('可用余额');
  await wait(3000);
  // The settings page is gone, so the success comes as a toast instead of the dialog.
  expect(host.toasts).toEqual(['您的监管账户已成功注销！']);
  screen.getByText('立即申请');
});

// The status decides which button is there: the first two need no more than an open account, 立即申请
// needs status '0'.
test.each([
  ['农行电子二类户开户', '2'],
  ['提现', '2'],
  ['立即申请', '0'],
])('what "%s" leads to does not follow a user who has gone elsewhere', async (button, status) => {
  host.backEnd.reply(OPENING, {merchantRegisterInfo: {status, applyRegisterFlag: '1'}});
  host.backEnd.reply(SAME_DEVICE, refuse('1111', '非本机'));
  await open();
  host.faults.late = 2000;
  await press(button);
  await goBack(); // closes the wait overlay
  await press('支付记录');
  // Time for four answers of two seconds in a row, so that a later step would show up as well.
  await wait(8000);
  // Neither a native screen nor another surface may have opened over the page the user chose.
  expect(host.surfaces).toEqual([]);
  // A dialog would take the back key.
  await goBack();
  expect(pages()).toEqual(['WalletScreenPage']);
});

test('nor does it follow a user who is just tapping his way there', async () => {
  // The answer needs 1000 ms, and 800 have passed when the user taps. It therefore comes about
  // when the next page opens, the moment in which a dialog could still slip in.
  host.backEnd.reply(HAS_PASSWORD, late({isInfo: 0}, 1000));
  await open();
  await press('提现');
  await goBack(); // closes the wait overlay
  await wait(800);
  await press('支付记录');
  await goBack();
  expect(pages()).toEqual(['WalletScreenPage']);
  // The question was not lost: it stands on the home when the user is back.
  screen.getByText('还未设置支付密码');
});
