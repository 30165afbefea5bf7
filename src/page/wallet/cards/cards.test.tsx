/*
 * Drives the two card pages against a simulated host and back end: a test opens a page, presses
 * what a user would press, and checks the requests, toasts, dialogs and the page on top. Two
 * tables before that check the pure text functions. Order matters in the setup: a reply or delay
 * set before `open()` also meets the first load, one set after it meets later requests alone.
 * `goBack` may remove a wait overlay, a sheet or a page, so each call counts.
 */
import {Failure, refuse} from '../../../../host/backEnd/reply';
import {users} from '../../../../host/backEnd/story/people';
import {
  goBack,
  host,
  openScreen,
  pages,
  press,
  pullToRefresh,
  screen,
  scrollToEnd,
  tap,
  type,
  wait,
} from '../../../../host/testing/openScreen';
import {late} from '../../../../host/testing/late';
import {Constant} from '../../../core/Constant';
import {formatCardNumberV1} from './bankCards';
import {cleanAmount} from './WalletBankVerifyDialog';

const LIST = 'pps-app/account/bankCard/queryBankPassportList';
const BIND = 'pps-app/account/bankCard/bindBankPassport';
const ACCOUNT = 'pps-app/passport/account/getPassportAccount';
const UNBIND = 'pps-app/account/bankCard/removeBankPassport';
const CHANGE = 'pps-app/account/bankCard/changeBankCardState';
const TRANSFER = 'pps-app/account/bankCard/queryPaymentResult';
const VERIFY = 'pps-app/account/bankCard/verifyPaymentResult';
const USER = 'mms-app/mms/upgrade/queryUserBriefInfo';
const NUMBER = 'pps-app/account/bankCard/queryBankCardNumber';
const FACE = 'mms-app/mms/upgrade/faceRecognitionVerifyV2';

const shown = () => pages().at(-1);

// A space goes in only where a digit follows the group of four, so "62170012" gets none at its
// end. In the masked number "00**" is no group of digits, and the final 7013 has nothing after it.
test.each([
  ['6217001210024477013', '6217 0012 1002 4477 013'],
  ['62170012', '6217 0012'],
  ['621700******7013', '6217 00******7013'],
  [undefined, ''],
])('the card number %s reads %s', (number, text) => expect(formatCardNumberV1(number)).toBe(text));

// A lone point becomes "0." so that typing can go on. In "00.5" one zero stays, because zeros are
// removed only in front of another digit.
test.each([
  ['1.2.', '1.2'],
  ['.', '0.'],
  ['007', '7'],
  ['00.5', '0.5'],
  ['0.5元', '0.5'],
  ['123.456', '123.4'],
])('the amount %s is taken as %s', (typed, taken) => expect(cleanAmount(typed)).toBe(taken));

describe('all cards', () => {
  const open = () => openScreen('WalletBankListPage', {}, () => {});

  test('the whole number shows after a look at the owner’s face, and the host learns nothing of it', async () => {
    await open();
    await press('查看卡号', 0);
    await press('马上去人脸识别');
    await host.surface('screen').press('识别失败');
    expect(host.toasts).toEqual(['人脸识别未通过']);
    // The number is not even asked for until the face has been accepted.
    expect(host.sent(NUMBER)).toEqual([]);

    await press('查看卡号', 0);
    await press('马上去人脸识别');
    await host.surface('screen').press('识别通过');
    await press('复制卡号');
    expect(host.copied).toBe('6228480402564890018');
    // Searched after the copying, since `host.copied` supplies the number to look for. Turning
    // calls and reports into one text finds it at whatever depth it is nested.
    const told = host.calls.map(({args}) => args);
    expect(JSON.stringify([told, host.reports])).not.toContain(host.copied);
  });

  test('a face that the service does not accept is told, and the number stays hidden', async () => {
    // The host reports a pass in this test, and the refusal comes from the service alone: both
    // have to agree before the number is requested.
    host.backEnd.reply(FACE, refuse('1111', '人脸与实名信息不一致'));
    await open();
    await press('查看卡号', 0);
    await press('马上去人脸识别');
    await host.surface('screen').press('识别通过');
    screen.getByText('人脸与实名信息不一致');
    await press('我知道了');
    expect(host.sent(NUMBER)).toEqual([]);
  });

  test('an enterprise sees no whole number, and adds the cards of a company', async () => {
    host.login = {...users.enterprise};
    await open();
    expect(screen.queryByLabelText('查看卡号')).toBeNull();
    await press('添加银行卡');
    expect(host.surface('screen').content.title).toBe('添加对公账户');
  });

  test('all cards come at once, whatever the reply says of pages', async () => {
    // A reply that names two pages would let a paged list ask for the second at its end.
    // `handleResponse` sets the count to 1, so the request of the first load remains the only one.
    const cards = Array.from({length: 10}, (_, index) => ({cid: String(index), bankName: '中国银行'}));
    host.backEnd.reply(LIST, {rootArray: cards, nowPage: 1, totalPage: 2});
    await open();
    await scrollToEnd();
    expect(host.sent(LIST)).toHaveLength(1);
  });

  test('a user who can add no card is told so', async () => {
    // The empty flag has no entry in `OWNERS`, which makes the owner undefined.
    host.login = {...users.carrier, consignorTypeFlag: ''};
    await open();
    await press('添加银行卡');
    expect(host.toasts).toHaveLength(1);
  });

  test('a card is verified by the amount that has come in; a wrong one is told beside it', async () => {
    await open();
    await press('去验证');
    await type('金额验证', '0.3');
    await press('确定');
    // The sheet is still open here, so the second amount goes into the same field.
    screen.getByText('金额输入错误，您还有1次机会');
    await type('金额验证', '0.28');
    await press('确定');
    expect(host.sent(VERIFY)).toMatchObject([
      {validateAmt: '0.3'},
      {realName: '王建军', validateAmt: '0.28'},
    ]);
    expect(shown()).toBe('WalletBankVerifySuccessPage');
    await press('关闭');
    // The reload from `callBack` has replaced the card by its verified state.
    expect(screen.queryByText('去验证')).toBeNull();
  });

  test('one try goes out at a time; the last wrong one leads to a new card', async () => {
    await open();
    await press('去验证');
    await type('金额验证', '0.3');
    // The code that `compare` takes for the last failed try.
    host.backEnd.reply(VERIFY, refuse('0001', '认证失败'));
    host.faults.late = 1000;
    await press('确定');
    // The first second passes with loading the user's name. The amount is on its way when the
    // overlay is closed, and the next press meets a card that is still busy.
    await wait(1000);
    await goBack(); // closes the wait overlay
    await press('确定');
    expect(host.sent(VERIFY)).toHaveLength(1);
    await wait(1000);
    expect(shown()).toBe('WalletBankVerifyFailedPage');
    await press('重新绑定');
    expect(host.surface('screen').content.title).toBe('添加个人银行卡');
    expect(shown()).toBe('WalletBankListPage');
  });

  /** Answers after that time, whatever else is asked meanwhile. */

  test('of two cards the amount is sent for the one that was pressed last', async () => {
    host.backEnd.reply(LIST, {
      rootArray: [
        {cid: '1', status: '0'},
        {cid: '2', status: '0'},
      ],
    });
    const transferred = {status: '4'};
    // Only the first card answers late, so that its reply can arrive when the second card's sheet
    // is already open.
    host.backEnd.reply(TRANSFER, ({cardId}) => (cardId === '1' ? late(transferred)() : transferred));
    await open();
    await press('去验证', 0);
    await goBack(); // closes the wait overlay
    await press('去验证', 1);
    await type('金额验证', '0.28');
    // Gives the late answer time to come in before the amount is confirmed; it must not take over
    // the open sheet.
    await wait(4000);
    await press('确定');
    expect(host.sent(VERIFY)).toMatchObject([{cardId: '2', validateAmt: '0.28'}]);
  });

  test('an amount that is being corrected spends no try', async () => {
    // The name is loaded before the amount is sent, so this delay opens a gap of two seconds in
    // which the amount can be changed.
    host.backEnd.reply(USER, late({userType: '2', memberName: '王建军'}, 2000));
    await open();
    await press('去验证');
    await type('金额验证', '0.3');
    await press('确定');
    await goBack(); // closes the wait overlay
    await type('金额验证', '0.28');
    await wait(2000);
    // The run was held to "0.3" and finds "0.28", so it ends without sending either.
    expect(host.sent(VERIFY)).toEqual([]);
    await press('确定');
    // Falls into the run of the first press and must not add a request.
    await press('确定');
    await wait(2000);
    expect(host.sent(VERIFY)).toMatchObject([{validateAmt: '0.28'}]);
  });

  test('an amount that is typed on just after the tap goes out as it shows', async () => {
    await open();
    await press('去验证');
    await type('金额验证', '0.2');
    await tap('确定');
    // Comes before the run has taken hold of an amount, unlike the correction in the test above,
    // so the run goes on with the new one.
    await type('金额验证', '0.28');
    await wait(300);
    expect(host.sent(VERIFY)).toMatchObject([{validateAmt: '0.28'}]);
  });

  test('a user who closes the sheet spends no try, or else learns what became of it', async () => {
    // Removes the overlay and then the sheet while the delayed request is still under way. The
    // three seconds at the end outlast the delay of two.
    const giveUp = async () => {
      await press('去验证');
      await type('金额验证', '0.3');
      await press('确定');
      await goBack(); // closes the wait overlay
      await press('关闭');
      await wait(3000);
    };
    await open();
    const known = {userType: '2', memberName: '王建军'};
    host.backEnd.reply(USER, late(known, 2000));
    await giveUp();
    expect(host.sent(VERIFY)).toEqual([]);

    // Now the name comes at once and the amount is already out when the sheet closes. The try is
    // spent, so its result has to reach the user in a dialog.
    host.backEnd.reply(USER, known);
    host.backEnd.reply(VERIFY, late(refuse('1111', '金额不符，还有1次机会'), 2000));
    await giveUp();
    expect(host.surface('dialog').content.text).toBe('金额不符，还有1次机会');
  });

  test.each([
    ['2', '银行支付结果未返回'],
    ['3', '银行系统返回打款失败信息'],
  ])('a transfer in state %s is explained', async (status, told) => {
    host.backEnd.reply(TRANSFER, {status});
    await open();
    await press('去验证');
    screen.getByText(new RegExp(`^${told}.*400-300-9656$`));
    await press('我知道了');
    // One request from opening the page, one from the reload after the explanation is closed.
    expect(host.sent(LIST)).toHaveLength(2);
  });

  test('binding and deleting go out once for each card, and the list shows what has come of it', async () => {
    await open();
    host.faults.late = 1000;
    await press('绑定监管账户');
    await wait(1000);
    await goBack(); // closes the wait overlay
    await press('绑定监管账户');
    await wait(3000);
    // The page hands its rows no account, so the `subsidiaryId` has to come from the account that
    // is asked for before the binding.
    expect(host.sent(BIND)).toEqual([{cardId: '30019356', subsidiaryId: '2'}]);
    expect(screen.queryByText('绑定监管账户')).toBeNull();

    host.faults.late = 0;
    // `left` is the number of cards that remain after the round. At 2 nothing has been sent when
    // the question is closed (2 - 2 = 0), at 0 two deletions have. The last round passes no index,
    // as a single button is left.
    for (const left of [2, 1, 0]) {
      await press('删除', left ? 0 : undefined);
      await goBack();
      expect(host.sent(CHANGE)).toHaveLength(2 - left);
      await press('删除', left ? 0 : undefined);
      await press('确定');
    }
    expect(host.sent(CHANGE)[0]).toEqual({cardId: '30017824', state: '3'});
    screen.getByText('您还没有添加银行卡');
  });

  test('a card is not told to be perhaps bound when the account itself could not be asked for', async () => {
    await open();
    // Set after the list has loaded, so that just the step before the binding fails. That step
    // returns false, and the dialog shows the text of this failure.
    host.backEnd.reply(ACCOUNT, new Failure('504', '服务繁忙'));
    await press('绑定监管账户');
    expect(host.surface('dialog').content.text).toBe('服务繁忙');
    expect(host.sent(BIND)).toEqual([]);
  });

  test('while a card is being deleted, nobody is asked again', async () => {
    await open();
    host.faults.late = 2000;
    await press('删除', 0);
    await press('确定');
    await goBack(); // closes the wait overlay
    await press('删除', 0);
    // The card stays busy until the reply is there, although the overlay is gone; the press gets a
    // toast in place of the question.
    expect(host.toasts).toEqual([expect.stringContaining('还在处理中')]);
    // Two seconds for the deletion and two for the list loaded after it: five cover both, and show
    // that the question does not come up belatedly.
    await wait(5000);
    expect(screen.queryByText('确定删除该银行卡')).toBeNull();
    expect(host.sent(CHANGE)).toHaveLength(1);
  });

  test.each([
    [{}, '银行卡已删除'],
    [refuse('1111', '该卡有在途提现'), '该卡有在途提现'],
  ])('a user who leaves while a card is being deleted hears what became of it: %j', async (reply, told) => {
    host.backEnd.reply(CHANGE, reply);
    await open();
    host.faults.late = 2000;
    await press('删除', 0);
    await press('确定');
    await goBack(); // closes the wait overlay
    // The first call took the overlay away, this one leaves the page. `isShown` is then false when
    // the reply arrives, and a success is told by the toast in `change`.
    await goBack();
    await wait(2000);
    expect(host.toasts).toEqual([told]);
  });

  test('a deleted card that still stands there, since the list did not load, is not deleted again', async () => {
    await open();
    await press('删除', 0);
    await goBack();
    // From here on the reload fails, and the deleted card stays drawn.
    host.backEnd.reply(LIST, new Failure('-1', '网络连接失败'));
    // The first round confirms the question. The second has nothing to confirm: the press alone
    // must be turned away.
    for (const answer of ['确定', undefined]) {
      await press('删除', 0);
      if (answer) await press(answer);
    }
    expect(screen.queryByText('确定删除该银行卡')).toBeNull();
    expect(host.sent(CHANGE)).toHaveLength(1);
  });

  test('cards that cannot be loaded are not told to be none; the host says when there are others', async () => {
    host.backEnd.reply(LIST, new Failure('-1', '网络连接失败'));
    await open();
    screen.getByText('加载失败，下拉重试');
    host.backEnd.reply(LIST, {rootArray: [{cid: '1', bankName: '中国银行', status: '1'}]});
    // Neither a pull nor a press: the event reaches the list through `reloadOn`.
    await host.sendEvent({eventName: Constant.event_wallet_bank_list});
    screen.getByText('中国银行');
  });
});

describe('cards of the supervision account', () => {
  const account = {subsidiaryId: '2', channelType: '2'};
  const open = () => openScreen('WalletBankSupervisionListPage', account, () => {});

  test('a card is bound with the phone number that the bank knows, and released', async () => {
    host.backEnd.reply(BIND, refuse('1111', '核验失败'));
    await open();
    await press('绑定', 0);
    await type('银行预留手机号', '13951806637');
    // Closes the sheet without sending. The typed number outlives it in the row's ref and is back
    // at the next opening.
    await goBack();
    await press('绑定', 0);
    screen.getByDisplayValue('13951806637');
    await press('确定');
    expect(host.surface('dialog').content.text).toContain('绑卡失败！');
    await press('确定');

    host.backEnd.reply(BIND, {});
    await press('绑定', 0);
    await press('确定');
    // The typed number goes out first, the login's second: once a number was sent, even if it was
    // refused, the row starts again from the login.
    expect(host.sent(BIND)).toEqual([
      {cardId: '30019356', accMobile: '13951806637', ...account},
      {cardId: '30019356', accMobile: users.carrier.mobile, ...account},
    ]);
    expect(shown()).toBe('WalletBankSupervisionSuccessPage');
    await press('确定');
    await press('关闭');

    await press('解除绑定');
    expect(host.sent(UNBIND)).toEqual([{cardId: '30017824', ...account}]);
    expect(screen.queryByText('解除绑定')).toBeNull();
  });

  test('a bound card that still stands there as before, since the list did not load, loads it anew', async () => {
    await open();
    host.backEnd.reply(LIST, new Failure('-1', '网络连接失败'));
    await press('绑定', 0);
    await press('确定');
    await press('确定');
    await press('关闭');
    host.backEnd.reply(LIST, {rootArray: [{cid: '1', bankName: '中国银行', status: '1'}]});
    // The stale card sends no second binding, yet `callBack` runs all the same and loads the list,
    // which can answer again.
    await press('绑定', 0);
    screen.getByText('中国银行');
    expect(host.sent(BIND)).toHaveLength(1);
  });

  test('while a card is being bound, no second number is asked for', async () => {
    await open();
    host.faults.late = 2000;
    await press('绑定', 0);
    await press('确定');
    await goBack(); // closes the wait overlay
    await press('绑定', 0);
    // The sheet belongs to the `asked` step, which is not reached while the card is busy.
    expect(screen.queryByText('银行预留手机号:')).toBeNull();
    await wait(5000);
    expect(shown()).toBe('WalletBankSupervisionSuccessPage');
    expect(host.sent(BIND)).toHaveLength(1);
  });

  test('a failed list says so, and a pull loads it', async () => {
    // Set before opening, so the very first load fails and there are no older cards to show.
    host.faults.network = 'rejects';
    await open();
    screen.getByText('加载失败，下拉重试');
    host.faults.network = 'up';
    await pullToRefresh();
    screen.getByText('招商银行');
  });
});
