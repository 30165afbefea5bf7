/*
 * Tests the whole way of a withdrawal against a simulated back end: form, binding of a card,
 * password, payment, outcome and records. The tests act on the visible texts and then look at the
 * requests that `host` has recorded, the toasts or the stack of pages. Faults and replies are set
 * through `host` before the step that sends the request. The card ending in 6671 starts unbound
 * and the one chosen at first is bound, so a test picks 6671 when it needs a binding.
 */
import {openPage} from '../../../core/navigation/openPage';
import {TextUtils} from '../../../core/utils/TextUtils';
import {Failure, refuse} from '../../../../host/backEnd/reply';
import {
  goBack,
  host,
  isWaiting,
  openScreen,
  pageData,
  pages,
  press,
  run,
  screen,
  type,
  typeCode,
  wait,
} from '../../../../host/testing/openScreen';
import {late} from '../../../../host/testing/late';

const CARDS = 'pps-app/account/bankCard/queryBankPassportList';
const WITHDRAW = 'pps-app/passport/deposit/applyDepositConsignorTQ';
const BIND = 'pps-app/account/bankCard/bindBankPassport';

/**
 * The balance sets the limit for the amounts below: 3862.40 may go out, 3862.41 may not.
 */
const passportAccount = {
  subsidiaryId: '2',
  depositMoney: '3862.40',
  depositMoneyStr: '3,862.40',
  bookNo: '6230580000417732095',
  channelType: '2',
};
const PASSWORD = '135790';

const sent = () => host.sent(WITHDRAW);
/** Lies on the wallet home. */
const open = () => openScreen('WithdrawalPage', {passportAccount, channelType: '2'}, () => {});
const shown = () => pages().at(-1);
const submit = async (amount: string) => {
  await type('请输入提现金额', amount);
  await press('确认提交');
};

test('money goes to the chosen card, once that is bound; the log holds no number and no password', async () => {
  await open();
  await press('招商银行 借记卡 (6671)');
  await submit('1200.5');
  await press('确认，继续提现');
  expect(host.sent(BIND)).toEqual([{cardId: '30019356', subsidiaryId: '2', channelType: '2'}]);
  await typeCode(PASSWORD);

  expect(sent()).toEqual([
    {
      cardId: '30019356',
      bindFlag: '1',
      depositMoney: '1200.5',
      depositPwd: TextUtils.md5(PASSWORD),
      subsidiaryId: '2',
      channelType: '2',
    },
  ]);
  // The request class of the payment is declared 'signed', which has to show in the headers.
  expect(host.requests.at(-1)?.headers).toMatchObject({whiteboxFlag: '1', signature: expect.any(String)});
  expect(shown()).toBe('WithdrawalSuccessPage');
  screen.getByText('招商银行尾号6671');
  screen.getByText('1200.5元');
  // The digest goes out in place of the password, so it has to stay out of the log just as the
  // password does.
  for (const secret of [PASSWORD, TextUtils.md5(PASSWORD), '6214835129036671', passportAccount.bookNo]) {
    expect(host.reports.join()).not.toContain(secret);
  }
  await press('完成');
  expect(pages()).toHaveLength(1);
});

test('from the wallet home to the record: the balance tells what has gone', async () => {
  await openScreen('WalletScreenPage');
  await press('提现');
  await submit('1234');
  // No question comes before the password, as the card chosen at first is bound.
  await typeCode(PASSWORD);
  await press('完成');
  // 3862.40 less 1234 leaves 2628.40.
  screen.getByText('2,628.40');
  await press('提现记录');
  expect(pages()).toEqual(['WalletScreenPage', 'WithdrawalRecordPage']);
  screen.getByText(/1,234/);
});

test('what is no amount, or too much, is told at the form and not sent', async () => {
  await open();
  await press('确认提交');
  // In turn a letter, a lone point, a zero, and one cent above the balance. The empty form
  // submitted before accounts for the first of the three equal toasts.
  for (const amount of ['12a', '.', '0.00', '3862.41']) {
    await type('提现金额', amount);
    await press('确认提交');
  }
  screen.getByText('转出金额超限');
  expect(host.toasts).toEqual([
    '请输入提现金额',
    '请输入提现金额',
    '请输入提现金额',
    '当前提现金额小于等于0，不能提现!',
    '提现金额不能大于余额',
  ]);

  // Enters exactly the balance, which is not above the limit, so the warning goes away.
  await press('全部提现');
  expect(screen.queryByText('转出金额超限')).toBeNull();
  await press('确认提交');
  await typeCode(PASSWORD);
  expect(sent()).toMatchObject([{depositMoney: '3862.40'}]);
});

test('a closed password dialog sends nothing, and the next one begins empty', async () => {
  await open();
  await submit('500');
  // Five of six digits. Had they survived the closing, the sixth one typed into the next dialog
  // would complete the code and send it.
  await typeCode('13579');
  await goBack();
  await press('确认提交');
  await type('第6位', '0');
  expect(sent()).toEqual([]);
  // The sixth place is filled already, so five more digits complete the code.
  await typeCode(PASSWORD.slice(0, 5));
  expect(sent()).toHaveLength(1);
});

test('one withdrawal at a time, whatever form it began on; its outcome reaches a user who has left', async () => {
  await open();
  // Set after `open`, so the cards come without delay and the payment is still under way during
  // the next steps.
  host.faults.late = 5000;
  await submit('500');
  await typeCode(PASSWORD);
  expect(isWaiting()).toBe(true);
  await goBack(); // closes the wait overlay
  // Must not start another run, as `WITHDRAWAL` allows one at a time; the single request counted
  // below proves it.
  await press('确认提交');
  await goBack();
  await goBack();
  expect(pages()).toHaveLength(1);

  await wait(5000);
  expect(sent()).toHaveLength(1);
  // The form is no longer in view, so `showOutcome` opens the result on top of the wallet home.
  expect(shown()).toBe('WithdrawalSuccessPage');
  await press('完成');
  expect(pages()).toHaveLength(1);
});

test('after a refusal the user says anew how much he withdraws, and to which card', async () => {
  // A refusal by the service itself, which `isHandled` tells apart from failures that leave the
  // outcome open.
  host.backEnd.reply(WITHDRAW, refuse('1001', '支付密码错误，您还可以输入2次'));
  await open();
  await press('招商银行 借记卡 (6671)');
  await submit('500');
  await press('确认，继续提现');
  await typeCode(PASSWORD);
  screen.getByText('支付密码错误，您还可以输入2次');
  await press('重新提现');
  expect(pages()).toHaveLength(2);
  // Not even `channelType` is passed; the form falls back on the one of the account.
  expect(pageData()).toEqual({passportAccount});
  await press('确认提交');
  expect(host.toasts).toEqual(['请输入提现金额']);
  // The choice is back at the first card, which is bound, so the password follows directly.
  await submit('300');
  await typeCode('246801');
  expect(sent()[1]).toMatchObject({depositMoney: '300', depositPwd: TextUtils.md5('246801')});
});

test.each([
  ['a success', {}, ['提交成功，之后修改的内容未提交']],
  // Though the card was bound just before.
  ['a refusal', refuse('1001', '支付密码错误'), []],
])('an amount that is corrected while the money is on its way: %s', async (_name, reply, told) => {
  await open();
  await press('招商银行 借记卡 (6671)');
  await submit('500');
  await press('确认，继续提现');
  // Delays the payment alone, since the binding has been answered by now.
  host.backEnd.reply(WITHDRAW, late(reply));
  await typeCode(PASSWORD);
  await goBack(); // closes the wait overlay
  await type('500', '900');
  await wait(3000);
  expect(host.toasts).toEqual(told);
});

test('a balance with more decimals than a cent has goes out whole', async () => {
  // Given as a text with four decimals: on the way through a number it would lose its zeros and go
  // out as 1286.5.
  const account = {...passportAccount, depositMoney: '1286.5000'};
  await openScreen('WithdrawalPage', {passportAccount: account, channelType: '2'}, () => {});
  await press('全部提现');
  await press('确认提交');
  await typeCode(PASSWORD);
  expect(sent()).toMatchObject([{depositMoney: '1286.5000'}]);
});

test.each([
  ['the connection breaks', () => (host.faults.network = 'rejects')],
  ['the network fails', () => (host.faults.network = 'down')],
  ['a gateway answers', () => host.backEnd.reply(WITHDRAW, new Failure('504', ''))],
  ['the envelope tells of a failure', () => host.backEnd.reply(WITHDRAW, new Failure('PP0001', '系统繁忙'))],
])('when %s, nobody says that it failed: the records take the place of the form', async (_fault, fail) => {
  await open();
  await submit('500');
  // Broken only now, so that the cards could load and just the payment meets the fault.
  fail();
  await typeCode(PASSWORD);
  expect(host.surface('dialog').content.text).toContain('暂时无法确认提现是否成功');
  await press('确定');
  // Leaves out the first page, on which the form lay; the form itself must be gone.
  expect(pages().slice(1)).toEqual(['WithdrawalRecordPage']);
  expect(pageData()).toEqual({channelType: '2', bookNo: passportAccount.bookNo});
});

test('when the host never answers, the next press leads to the records, not to a second withdrawal', async () => {
  await open();
  // Far longer than the 121 seconds that the test waits, so no answer comes in during it.
  host.faults.late = 400_000;
  await submit('500');
  await typeCode(PASSWORD);
  await goBack(); // closes the wait overlay
  await wait(121_000);
  await press('确认提交');
  expect(host.surface('dialog').content.text).toContain('暂时无法确认提现是否成功');
  await press('确定');
  expect(pages().slice(1)).toEqual(['WithdrawalRecordPage']);
  expect(sent()).toHaveLength(1);
});

test('a refused binding ends it; a card bound on the way is not bound again', async () => {
  host.backEnd.reply(BIND, refuse('1111', '账户核验失败'));
  await open();
  await press('招商银行 借记卡 (6671)');
  await submit('500');
  await press('确认，继续提现');
  screen.getByText('请选择一张已绑定监管账户的银行卡');
  await press('我知道了');

  host.backEnd.reply(BIND, {});
  await press('确认提交');
  await press('确认，继续提现');
  // Closes the password dialog. The card is marked as bound through `onBound`, so the next press
  // leads straight to the password, and the two binding requests are the refused one and the
  // accepted one.
  await goBack();
  await press('确认提交');
  await typeCode(PASSWORD);
  expect(host.sent(BIND)).toHaveLength(2);
  expect(sent()).toMatchObject([{cardId: '30019356'}]);
});

/** Sends a withdrawal to an unbound card; the answer to its binding is still under way. */
async function startBinding() {
  await open();
  await press('招商银行 借记卡 (6671)');
  // Stays in force afterwards: the payment is answered late as well, so the tests wait once more
  // after the password.
  host.faults.late = 2000;
  await submit('500');
  await press('确认，继续提现');
  await goBack(); // closes the wait overlay
}

test('a second press while a card is being bound does not bind it again', async () => {
  await startBinding();
  await press('确认提交');
  await wait(3000);
  await typeCode(PASSWORD);
  await wait(3000);
  expect(host.sent(BIND)).toHaveLength(1);
  expect(sent()).toHaveLength(1);
});

test('a form that was opened while the money was on its way does not send the same again, but a further amount', async () => {
  await open();
  host.backEnd.reply(WITHDRAW, late({}));
  await submit('500');
  await typeCode(PASSWORD);
  await goBack(); // closes the wait overlay
  await type('提现金额', '600');
  // Lies above the first form, to which the withdrawal under way belongs.
  await run('another form', () => openPage('WithdrawalPage', {passportAccount, channelType: '2'}));
  await wait(3000);
  await press('完成');

  // The second form is in view now. The same amount to the same card is held back with a message,
  // while 600 differs from what was sent and goes out.
  await submit('500');
  screen.getByText(/本次操作未提交/);
  await press('确定');
  expect(sent()).toHaveLength(1);
  await submit('600');
  await typeCode(PASSWORD);
  expect(sent()).toMatchObject([{depositMoney: '500'}, {depositMoney: '600'}]);
});

test('a user who is on another screen is asked for his password when he comes back', async () => {
  await startBinding();
  await press('提现记录');
  await wait(4000);
  // The binding is told on whatever screen he is; the password is asked for only once the form is
  // in view again.
  expect(host.toasts).toEqual(['银行卡已绑定监管账户']);
  await goBack();
  expect(shown()).toBe('WithdrawalPage');
  await typeCode(PASSWORD);
  await wait(4000);
  expect(host.sent(BIND)).toHaveLength(1);
  expect(sent()).toHaveLength(1);
});

test('a user who changes amount or card while another card is being bound is not asked for his password', async () => {
  await startBinding();
  await press('中国农业银行 借记卡 (0018)');
  await wait(2000);
  // Closes the message that the form has changed. `stillHolds` has ended the first run there, and
  // the next press starts one with the newly chosen card.
  await press('确定');
  await press('确认提交');
  await typeCode(PASSWORD);
  await wait(2000);
  expect(sent()).toMatchObject([{cardId: '30017824', depositMoney: '500'}]);
});

test('a card that was bound after the form had listed it is ready for the withdrawal', async () => {
  await openScreen('WalletScreenPage');
  await press('绑定监管户银行卡');
  // Answered only after the withdrawal form has loaded its list, which therefore still has the
  // card as unbound.
  host.backEnd.reply(BIND, late({}));
  await press('绑定', 0);
  await press('确定');
  await goBack(); // closes the wait overlay
  await goBack();
  await press('提现');
  await wait(3000);
  await press('确定');
  await press('关闭');
  await press('招商银行 借记卡 (6671)');
  await submit('500');
  // The form asks because its list is outdated, yet no second request goes out: `reload` runs all
  // the same, and the run goes on to the password.
  await press('确认，继续提现');
  await typeCode(PASSWORD);
  expect(host.sent(BIND)).toHaveLength(1);
  expect(sent()).toMatchObject([{cardId: '30019356'}]);
});

test('what the services leave empty is neither shown as a word nor sent as null', async () => {
  host.backEnd.reply(CARDS, {rootArray: [{cid: '1', bankName: '中国银行', cardType: null, bindState: '2'}]});
  // Null, unlike an absent field, gets past the defaults of a destructuring, so it needs `??` or
  // the like where it is used.
  const account = {...passportAccount, subsidiaryId: null, depositMoneyStr: null};
  await openScreen('WithdrawalPage', {passportAccount: account, channelType: '2'}, () => {});
  expect(screen.queryByText(/null/)).toBeNull();
  await submit('500');
  await typeCode(PASSWORD);
  expect(sent()).toMatchObject([{cardId: '1', subsidiaryId: ''}]);
});
