/*
 * Checks which bank card a withdrawal is made with, and that none begins before there is a card to
 * choose. Tests set what the back end answers and how late, open the page, then drive it with taps
 * and waits. Results are read from the toasts, the ticked pictures and the requests sent. A reply
 * has to be set before the step that asks for it.
 */
import {Failure} from '../../../../host/backEnd/reply';
import {late} from '../../../../host/testing/late';
import {
  goBack,
  host,
  openScreen,
  pictures,
  press,
  screen,
  tap,
  type,
  typeCode,
  wait,
} from '../../../../host/testing/openScreen';

const CARDS = 'pps-app/account/bankCard/queryBankPassportList';
const BIND = 'pps-app/account/bankCard/bindBankPassport';

const passportAccount = {subsidiaryId: '2', depositMoney: '3862.40', channelType: '2'};
const PASSWORD = '135790';

/**
 * An array given to toMatchObject must match in length too, so the checks on this also prove that
 * exactly one withdrawal was sent.
 */
const sent = () => host.sent('pps-app/passport/deposit/applyDepositConsignorTQ');
const open = () => openScreen('WithdrawalPage', {passportAccount, channelType: '2'}, () => {});
const submit = async (amount: string) => {
  await type('请输入提现金额', amount);
  await press('确认提交');
};

test('of cards without a number only the chosen one is ticked', async () => {
  // Neither card has a number, so a choice compared by number would find them equal and tick both.
  host.backEnd.reply(CARDS, {
    rootArray: [
      {cid: '1', bankName: '甲行', bindState: '2'},
      {cid: '2', bankName: '乙行', bindState: '2'},
    ],
  });
  await open();
  expect(pictures().filter(name => name === 'ic_selected')).toHaveLength(1);
});

test('while the cards are still loading, no withdrawal begins without one', async () => {
  host.faults.late = 3000;
  await open();
  await submit('500');
  expect(host.toasts).toEqual(['银行卡加载中，请稍候']);
  await wait(3000);
  await press('确认提交');
  await typeCode(PASSWORD);
  expect(sent()).toMatchObject([{cardId: '30017824'}]);
  await wait(3000);
});

test.each([
  ['the tap', 1],
  ['the first of two hurried taps', 2],
])('cards that come just after %s have to be seen first', async (_, times) => {
  host.backEnd.reply(CARDS, late({rootArray: [{cid: '1', bankName: '中国银行', bindState: '2'}]}, 3000));
  await open();
  await type('请输入提现金额', '500');
  // The waits straddle the answer at 3000 ms: the first tap comes at about 2900, a second one at
  // about 3010, when the cards are already there.
  await wait(2900);
  for (let count = 0; count < times; count++) {
    await tap('确认提交');
    await wait(110);
  }
  await wait(300);
  expect(host.toasts).toEqual(['银行卡加载中，请稍候']);
  screen.getByText(/中国银行/);
  expect(screen.queryByText('请输入支付密码')).toBeNull();
});

test('a card that is tapped while its binding comes through is the chosen one, and bound', async () => {
  host.backEnd.reply(BIND, late({}, 3000));
  await open();
  await press('招商银行 借记卡 (6671)');
  await submit('500');
  await press('确认，继续提现');
  await goBack(); // closes the wait overlay
  // 2800 + 900 ms passes the 3000 ms of the binding, so the tap falls just before its answer.
  await wait(2800);
  await tap('招商银行 借记卡 (6671)');
  await wait(900);
  await goBack(); // closes the dialog for the password
  expect(pictures().filter(name => name === 'ic_selected')).toHaveLength(1);
  // The password follows at once, without the question about binding: the tapped card counts as
  // bound.
  await press('确认提交');
  await typeCode(PASSWORD);
  expect(sent()).toMatchObject([{cardId: '30019356'}]);
});

test.each([
  ['that did not load', new Failure('-1', '网络连接失败'), '银行卡加载失败，请重试'],
  ['that is empty', {rootArray: []}, '请先绑定银行卡'],
])('no withdrawal begins with a list of cards %s', async (_, answer, told) => {
  host.backEnd.reply(CARDS, answer);
  await open();
  await submit('500');
  expect(host.toasts).toEqual([told]);
  expect(screen.queryByText('请输入支付密码')).toBeNull();
});

test('cards that did not load can be asked for again', async () => {
  host.backEnd.reply(CARDS, new Failure('-1', '网络连接失败'));
  await open();
  host.backEnd.reply(CARDS, {rootArray: [{cid: '1', bankName: '中国银行', cardType: '1', bindState: '2'}]});
  await press('银行卡加载失败，点击重试');
  screen.getByText('中国银行 借记卡 (****)');
});
