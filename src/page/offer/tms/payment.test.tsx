/*
 * Plays whole payments on the real screen against a back end and payment apps that the test host
 * stands in for. A test sets the replies, opens the page for its order, taps as a user would, and
 * then checks what was sent, what is shown and which pages are open. Much of it is about payments
 * whose outcome is unclear: replies that are late, lost or contradictory must neither cost the
 * user twice nor leave him stuck.
 */
import {refuse, type ReplyData} from '../../../../host/backEnd/reply';
import {offer} from '../../../../host/preview/samples/offer';
import {
  goBack,
  host,
  openScreen,
  pageData,
  pages,
  press,
  screen,
  wait,
} from '../../../../host/testing/openScreen';

const COSTS = 'oms-app/carrier/common/queryDeistExtractCommissionMoney';
const TAKE = 'oms-app/order/carrier/carrierOrdDelistAfterPay';
const PAY = 'ams-app/process/earnestPayment';
/**
 * `RESULT` tells what became of the money, `DEAL` whether the order is the user's. The second is
 * asked only once the first counts as paid.
 */
const RESULT = 'ams-app/process/queryEarnestPayResult';
const DEAL = 'oms-app/order/carrier/queryOrdDelistAfterPaymentInfo';
const ACCOUNT = 'pps-app/passport/account/getPassportAccount';
const COUPON = 'oms-app/carrier/common/queryMyExtractCommissionCouponApp';
const CONTRACT = 'oms-app/carrier/ord/contract/queryOrdSignatureContractData';
const NEW_CONTRACT = 'oms-app/carrier/ord/contract/carrierOrdSignContract';

/**
 * With the coupon of 5 the screen shows 200 + 38.5 - 5 = 233.5, while the gross sum sent is 238.5.
 */
const costs = {depositAmount: '200', depositType: '1', commissionMoney: '38.5', avoidCommissionFlag: '0'};

/** What was paid for an order is remembered for as long as the app runs: each test has an order of its own. */
let orders = 0;
/**
 * Stays the same throughout a test, so that opening the page again means the same order.
 */
let pick: {sourceId: string};
beforeEach(() => {
  const {data} = offer.OrderPickingTMSPayPage as {data: {pickData: object}};
  pick = {...data.pickData, sourceId: `20250612083112${(orders += 1)}`};
});

const open = () => {
  const {data} = offer.OrderPickingTMSPayPage as {data: object};
  return openScreen('OrderPickingTMSPayPage', {...data, pickData: pick}, () => {});
};

/**
 * Without a channel, the one that the page has chosen stands. The agreement is a toggle, so a
 * second call on the same page would take it back.
 */
const pay = async (channel?: string) => {
  if (channel) await press(channel);
  await press('我已阅读');
  await press('立即支付');
};

/**
 * A string is gone through by character: "2580" becomes four presses on the keypad.
 */
const pressAll = async (words: Iterable<string>) => {
  for (const each of words) await press(each);
};
const typePassword = pressAll;

test('the order is paid from the account, and the password stays between the user and the payment', async () => {
  await open();
  screen.getByText('233.5');
  await press('立即支付');
  expect(host.toasts).toEqual(['请阅读并勾选协议']);

  await pay();
  await typePassword('0000');
  expect(host.toasts.at(-1)).toBe('资金密码错误，请重新输入');
  await typePassword('2580');
  expect(host.sent(TAKE)).toHaveLength(1);
  // The wrong password leads back to the form, not to a new order: one `TAKE`, two `PAY`.
  expect(host.sent(PAY).map(body => body?.password)).toEqual(['0000', '2580']);
  // The sum is before the coupon, 200 + 38.5; the 5 goes along in a field of its own.
  expect(host.sent(PAY)[1]).toMatchObject({
    orderId: pick.sourceId,
    applyBatchNo: `DJ${pick.sourceId}`,
    totalPaymentMoney: '238.5',
    couponMoney: '5',
    couponCode: 'YHQ880215',
  });
  expect(pages()).toEqual(['OrderPickSuccessTMSPage']);
  expect(pageData()).toMatchObject({sourceId: pick.sourceId, plateNumber: '豫N58206'});
  // Neither the wrong nor the right password may turn up in what the app reports.
  expect(host.reports.join()).not.toMatch(/0000|2580/);
});

// The app claims success, but state "3" from the back end wins. As nothing was paid, `DEAL` is not
// asked.
test('what a payment app says counts for nothing: the back end is asked', async () => {
  host.backEnd.reply(RESULT, {state: '3', payResult: '余额不足，支付失败'});
  await open();
  await pay('农业银行');
  await host.surface('screen').press('完成支付');
  await press('查询');
  screen.getByText('余额不足，支付失败');
  expect(host.sent(DEAL)).toEqual([]);
});

test('a payment that is refused without a reason is told all the same', async () => {
  host.backEnd.reply(PAY, refuse('1111', ''));
  await open();
  await pay();
  await typePassword('2580');
  expect(host.toasts.at(-1)).toBe('操作失败，请稍后重试！');
});

// A `dealState` other than "0" and "1" ends the payment, which is then forgotten. That is why the
// second press asks for the order again instead of following up the old payment.
test('the order went to somebody else: he hears it once, also without a reason, and may try again', async () => {
  host.backEnd.reply(DEAL, {paymentState: '2', dealState: '2'});
  await open();
  await pay();
  await typePassword('2580');
  screen.getByText('操作失败，请稍后重试！');
  await press('确定');
  host.backEnd.reply(TAKE, refuse('1111', '货源已被抢走'));
  await press('立即支付');
  screen.getByText('货源已被抢走');
  expect(host.toasts).toEqual(['支付成功']);
});

// The answer comes while the coupon page lies on top. The toasts tell him at once, but the success
// page waits until he is back on the payment page.
test('a user who chooses a coupon while he pays hears that the order is his, and comes back to it', async () => {
  await open();
  await pay();
  host.backEnd.reply(PAY, () => new Promise(give => setTimeout(give, 3000, {})));
  await typePassword('2580');
  await goBack(); // closes the wait overlay
  await press('技术服务费抵用券');
  await wait(3000);
  expect(host.toasts).toEqual(['支付成功', '抢单成功']);
  await goBack();
  expect(pages()).toEqual(['OrderPickSuccessTMSPage']);
});

// Without a `dealState` the payment is not forgotten. In the second round the press finds it and
// asks `DEAL` again, so no password is asked for and nothing new is sent.
test('as long as nobody says what became of the order, it is not paid for again', async () => {
  host.backEnd.reply(DEAL, {paymentState: '2'});
  for (const _times of [1, 2]) {
    await open();
    await pay();
    if (!host.sent(PAY).length) await typePassword('2580');
    await press('确定');
    await goBack();
  }
  expect(host.sent(PAY)).toHaveLength(1);
  expect(host.sent(TAKE)).toHaveLength(1);
});

// The missing app makes the payment undone, so the next press is not held up by a question about
// an earlier one.
test('without the payment app there is another way', async () => {
  host.lack('startPayWX');
  await open();
  await pay('微信支付');
  expect(host.toasts).toEqual(['当前版本过低，请更新app']);
  await press('钱包余额');
  await press('立即支付');
  await typePassword('2580');
  expect(pages()).toEqual(['OrderPickSuccessTMSPage']);
});

test('an empty account cannot be chosen', async () => {
  host.backEnd.reply(ACCOUNT, {bookInfo: {depositMoney: '0.00'}});
  await open();
  await press('农业银行');
  // The tap on the empty account changes nothing: the bank chosen before stays, hence `payChannel`
  // "5".
  await pay('钱包余额');
  expect(host.sent(PAY)).toEqual([expect.objectContaining({payChannel: '5'})]);
});

describe('what is paid is what the screen shows', () => {
  const coupon = {userCouponId: '880215', discountType: '1', couponMoney: '5', couponRecordCode: 'YHQ880215'};
  // The delay counts from the request, not from the moment the reply is set.
  const late =
    (reply: object, after = 3000) =>
    () =>
      new Promise<ReplyData>(give => setTimeout(give, after, reply));

  // The press waits for the coupon, so that the order and the payment carry the same code.
  test('a coupon that comes after the press counts', async () => {
    host.backEnd.reply(COUPON, late(coupon));
    await open();
    await pay();
    await wait(3000);
    await typePassword('2580');
    expect(host.sent(TAKE)).toEqual([expect.objectContaining({couponCode: 'YHQ880215'})]);
    expect(host.sent(PAY)).toEqual([expect.objectContaining({couponCode: 'YHQ880215'})]);
  });

  test('a coupon that comes while he types his password is not lost', async () => {
    host.backEnd.reply(COUPON, () => Promise.reject(new Error('No network')));
    await open();
    await pay();
    host.backEnd.reply(COUPON, coupon);
    // Three of four digits: the form stays open while the coupon arrives, and only the last one
    // would send the payment.
    await typePassword('258');
    await wait(3000);
    await press('0');
    // He pressed at 238.5, and the coupon has made it 233.5. The payment stops until he has seen
    // the new sum and pressed again.
    screen.getByText('支付信息有变化，请确认后重新支付');
    screen.getByText('233.5');
    expect(host.sent(PAY)).toEqual([]);

    await press('确定');
    await press('立即支付');
    await typePassword('2580');
    expect(host.sent(PAY)).toEqual([expect.objectContaining({couponCode: 'YHQ880215'})]);
  });

  // Each row gives the wait before the taps, then the taps. The order's answer takes 3000, so a
  // wait of 2500 puts the change just before it.
  test.each([
    ['another way to pay', 0, ['银联支付']],
    ['another way to pay, just before the answer', 2500, ['银联支付']],
    ['no coupon', 0, ['技术服务费抵用券', '¥ 5', '确定']],
    ['no agreement', 0, ['我已阅读']],
  ])('%s is chosen while the order is asked for', async (_what, after, taps) => {
    host.backEnd.reply(TAKE, late({state: '1', applyBatchNo: 'DJ1'}));
    await open();
    await pay();
    await goBack(); // closes the wait overlay
    await wait(after);
    await pressAll(taps);
    await wait(3000);
    // The password form may or may not open, depending on the change. Either way nothing may be
    // paid.
    if (screen.queryByText('请输入资金密码')) await typePassword('2580');
    screen.getByText(/有变化，请确认后重新支付|刚修改了订单信息/);
    expect(host.sent(PAY)).toEqual([]);
  });
});

describe('after a payment that never came to be', () => {
  // A refusal carries no state, so `followUp` can't tell whether money moved: it shows this text
  // and lets the user decide.
  const nothing = refuse('1111', '未查询到支付记录');

  test('the request with the password got lost on its way', async () => {
    await open();
    await pay();
    host.backEnd.reply(PAY, () => Promise.reject(new Error('No network')));
    await typePassword('2580');
    await press('确定');
    host.backEnd.reply(RESULT, nothing);
    host.backEnd.reply(PAY, {});
    await press('立即支付');
    screen.getByText('未查询到支付记录');
    // Going back settles nothing: the next press asks the same question again.
    await press('返回');
    await press('立即支付');
    await press('重新支付');
    await typePassword('2580');
    // The request that got lost counts as well. The first payment is still in doubt, but the
    // second one is paid and brings the order.
    expect(host.sent(PAY)).toHaveLength(2);
    expect(pages()).toEqual(['OrderPickSuccessTMSPage']);
  });

  test('he left the chat program without paying', async () => {
    host.backEnd.reply(RESULT, nothing);
    await open();
    await pay('微信支付');
    await host.surface('screen').press('完成支付');
    await press('查询');
    // Paying again from here asks for the order anew and opens the chat program a second time.
    await press('重新支付');
    host.backEnd.reply(RESULT, {state: '4'});
    await host.surface('screen').press('完成支付');
    await press('查询');
    expect(pages()).toEqual(['OrderPickSuccessTMSPage']);
  });

  // Two payments are in doubt here. The cancelled bank payment is "doubtful", so state "2" leads
  // to the question whether to pay again, not to the dialog that sends him to his waybills. The
  // chat payment sends no `PAY`, so both requests are the bank's.
  test('he left the chat program without paying, and then the app of the bank: he can still pay', async () => {
    host.backEnd.reply(RESULT, nothing);
    await open();
    await pay('微信支付');
    await host.surface('screen').press('完成支付');
    await press('查询');
    await press('返回');
    await press('银联支付');
    await press('立即支付');
    await press('重新支付');
    await host.surface('screen').press('取消支付');
    host.backEnd.reply(RESULT, {state: '2'});
    await press('立即支付');
    await press('重新支付');
    expect(host.sent(PAY)).toHaveLength(2);
  });

  test('the payment app says that it failed, but the back end that it is under way: he decides', async () => {
    host.backEnd.reply(RESULT, {state: '2'});
    await open();
    await pay('银联支付');
    await host.surface('screen').press('取消支付');
    await press('立即支付');
    expect(host.sent(PAY)).toHaveLength(1);
    await press('重新支付');
    expect(host.sent(PAY)).toHaveLength(2);
  });
});

// The money may have been taken although the answer was lost. The second press therefore asks for
// the result first, finds the payment done and goes on to the order.
test('a lost answer to the payment is asked for, not paid for again', async () => {
  await open();
  await pay();
  host.backEnd.reply(PAY, () => Promise.reject(new Error('The connection breaks')));
  await typePassword('2580');
  expect(host.surface('dialog').content.text).toContain('请先查看相关记录');
  await press('确定');
  await press('立即支付');
  expect(host.sent(PAY)).toHaveLength(1);
  expect(pages()).toEqual(['OrderPickSuccessTMSPage']);
});

test('a coupon that has expired can be left out', async () => {
  // Refuses only as long as a coupon is sent, so getting as far as the password form proves that
  // the second request had none.
  host.backEnd.reply(TAKE, ({couponCode}) =>
    couponCode ? refuse('1111', '优惠券已过期，请重新选择') : {state: '1', applyBatchNo: 'DJ1'},
  );
  await open();
  await pay();
  screen.getByText('优惠券已过期，请重新选择');
  await press('确定');
  await press('技术服务费抵用券');
  // A tap on the chosen coupon takes it off, which brings the total back from 233.5 to 238.5.
  await press('¥ 5');
  await press('确定');
  screen.getByText('238.5');
  await press('立即支付');
  screen.getByText('请输入资金密码');
});

test.each([
  ['the deposit is free', {depositType: '3'}, '33.5', '238.5', '200'],
  ['the fee is free', {avoidCommissionFlag: '1'}, '200', '200', '200'],
  ['the coupon is worth more than the fee', {commissionMoney: '3.3'}, '200', '203.3', '200'],
])('%s', async (_what, more, shown, totalPaymentMoney, earnestMoney) => {
  host.backEnd.reply(COSTS, {...costs, ...more});
  await open();
  screen.getByText(shown);
  await pay('农业银行');
  expect(host.sent(PAY)).toEqual([expect.objectContaining({totalPaymentMoney, earnestMoney})]);
});

// With a total of 0 no channel is needed and no payment request follows; the order is checked
// right after it is taken.
test('where nothing is to pay, the order is taken at once', async () => {
  host.backEnd.reply(COSTS, {...costs, depositType: '3', avoidCommissionFlag: '1'});
  await open();
  expect(screen.queryByText('选择支付方式')).toBeNull();
  await pay();
  expect(host.sent(TAKE)).toEqual([expect.objectContaining({commissionMoney: '0', commissionFreeFlag: '1'})]);
  expect(pages()).toEqual(['OrderPickSuccessTMSPage']);
});

test('nobody takes an order whose costs he has not seen', async () => {
  host.backEnd.reply(COSTS, refuse('1111', '系统繁忙'));
  await open();
  await pay();
  screen.getByText('系统繁忙');
  await press('确定');
  host.backEnd.reply(COSTS, costs);
  // This press only fetches the costs. He sees 233.5 for the first time, so it takes another press
  // to ask for the order.
  await press('立即支付');
  screen.getByText('233.5');
  expect(host.sent(TAKE)).toEqual([]);
});

test('hurried taps take and pay once', async () => {
  await open();
  await press('我已阅读');
  host.faults.late = 3000;
  await press('立即支付');
  await goBack(); // closes the wait overlay
  // The first press is still at work behind the closed overlay, so this one must not start a
  // second order.
  await press('立即支付');
  await wait(30_000);
  host.faults.late = 0;
  await typePassword('2580');
  expect(host.sent(TAKE)).toHaveLength(1);
  expect(host.sent(PAY)).toHaveLength(1);
});

// Success ends the payment, so the same order number starts afresh in the second round and the
// password is asked for again.
test('an order that is offered again has to be paid for again', async () => {
  for (const times of [1, 2]) {
    await open();
    await pay();
    await typePassword('2580');
    expect(host.sent(PAY)).toHaveLength(times);
  }
});

test('a user who leaves while the order is being asked for hears where it stands', async () => {
  const refusal = {...refuse('1111', '您已有该货源的待支付订单'), specialButton: '1001'};
  host.backEnd.reply(TAKE, () => new Promise(give => setTimeout(give, 3000, refusal)));
  await open();
  await press('我已阅读');
  await press('立即支付');
  await goBack(); // closes the wait overlay
  // Now he has left the payment page itself. The dialog with the way to his waybills has no page
  // to stand on, so its message comes as a toast.
  await goBack();
  expect(host.toasts).toEqual([]);
  await wait(3000);
  expect(host.toasts).toEqual(['您已有该货源的待支付订单']);
});

test('nobody enters into a contract that he has not seen, and it is drawn up once', async () => {
  host.backEnd.reply(CONTRACT, {signStatus: '2'});
  host.backEnd.reply(NEW_CONTRACT, () => Promise.reject(new Error('No network')));
  await open();
  // Long enough for the page to look for the contract again and again by itself. It may still be
  // drawn up only once.
  await wait(60_000);
  expect(host.sent(NEW_CONTRACT)).toHaveLength(1);
  host.backEnd.reply(CONTRACT, {signStatus: '0', templateTypeName: '《运输合同》'});
  // This press finds the contract but goes no further: he has yet to see what he agrees to.
  await pay();
  expect(host.toasts).toEqual(['协议加载中，请稍候']);
  screen.getByText('《运输合同》');
  expect(host.sent(TAKE)).toEqual([]);
  expect(host.sent(NEW_CONTRACT)).toHaveLength(1);
});

test('a contract whose answer was lost comes by itself once the network is back', async () => {
  host.backEnd.reply(CONTRACT, {signStatus: '2'});
  host.backEnd.reply(NEW_CONTRACT, () => Promise.reject(new Error('The connection breaks')));
  await open();
  // The back end did draw it up and only the answer was lost, so the next look finds it without a
  // second request.
  host.backEnd.reply(CONTRACT, {signStatus: '0', templateTypeName: '《运输合同》'});
  await wait(5000);
  screen.getByText('《运输合同》');
  expect(host.sent(NEW_CONTRACT)).toHaveLength(1);
});

test.each([
  ['fails to give', () => Promise.reject(new Error('No address'))],
  ['never gives', () => new Promise<string>(() => {})],
])("he can pay where the host %s the phone's address", async (_how, getIP) => {
  host.module.getIP = getIP;
  await open();
  await pay();
  await typePassword('2580');
  // Longer than the 1500 that the payment waits for an address, so the host that never answers is
  // covered too.
  await wait(2000);
  expect(host.sent(PAY)).toEqual([expect.objectContaining({terminalIp: ''})]);
});
