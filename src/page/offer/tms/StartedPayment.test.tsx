/*
 * Checks through the real screen what happens to a payment whose outcome the app never heard.
 * Before each test one bank payment is begun and left hanging; the test then changes the back
 * end's answers, the clock, the user or the app's memory, and pays again. The number of requests
 * shows whether money was asked for twice. Replies that depend on applyBatchNo keep several
 * payments for one order apart.
 */
import {refuse} from '../../../../host/backEnd/reply';
import {vehicles} from '../../../../host/backEnd/story/vehicles';
import {offer} from '../../../../host/preview/samples/offer';
import {goBack, host, openScreen, pageData, pages, press, screen} from '../../../../host/testing/openScreen';
import {StartedPayment} from './StartedPayment';

const TAKE = 'oms-app/order/carrier/carrierOrdDelistAfterPay';
const PAY = 'ams-app/process/earnestPayment';
const RESULT = 'ams-app/process/queryEarnestPayResult';
const DEAL = 'oms-app/order/carrier/queryOrdDelistAfterPaymentInfo';

const {data} = offer.OrderPickingTMSPayPage as {data: {pickData: {sourceId: string}}};
const {sourceId} = data.pickData;

/**
 * Opens the screen afresh each time. Fields in more replace those of the sample's pickData, for
 * instance the vehicle.
 */
const payByBank = async (more?: object) => {
  await openScreen('OrderPickingTMSPayPage', {...data, pickData: {...data.pickData, ...more}}, () => {});
  await press('银联支付');
  await press('我已阅读');
  await press('立即支付');
};

/** As a phone short of memory does while the user is in another app. */
const endApp = () => StartedPayment['all'].clear();

/** The user is in the payment app, which never answers. */
beforeEach(async () => {
  // The map is static and would otherwise carry payments over from the test before.
  endApp();
  const {startPayUNI} = host.module;
  // This promise never settles, so the payment stays "under way". The usual function is put back
  // afterwards, for the payments that the tests make themselves.
  host.module.startPayUNI = () => new Promise(() => {});
  await payByBank();
  host.module.startPayUNI = startPayUNI;
});

test.each([
  ['it was paid', {state: '4'}, '抢单成功！'],
  ['it is under way', {state: '1'}, '支付结果查询中，前往我的运单查看'],
])('a user who has left the screen is told where his payment stands: %s', async (_what, result, told) => {
  await goBack();
  expect(pages()).toEqual(['UnknownPage']);
  host.backEnd.reply(RESULT, result);
  await payByBank();
  screen.getByText(told);
  expect(host.sent(PAY)).toHaveLength(1);
});

test.each([
  ['it was paid', {state: '4'}, '抢单成功！'],
  ['it is under way', {state: '2'}, /重新支付可能会重复扣款/],
  ['nobody knows', refuse('1111', '未查询到支付记录'), '未查询到支付记录'],
])('so is one whose app the phone has ended: %s', async (_what, result, told) => {
  endApp();
  host.backEnd.reply(RESULT, result);
  await payByBank();
  screen.getByText(told);
  // Exactly one question, and under the number of the first payment, which can only come from what
  // the host kept.
  expect(host.sent(RESULT)).toEqual([{orderId: sourceId, applyBatchNo: `DJ${sourceId}`}]);
  expect(host.sent(PAY)).toHaveLength(1);
});

// Each change ends the old payment in its own way: state '3' has it dropped, 25 hours exceed the
// 24 for which one counts, and another userId gives another key.
test.each([
  ['after a failure', () => host.backEnd.reply(RESULT, {state: '3'})],
  ['on the next day', () => jest.setSystemTime(Date.now() + 25 * 3600_000)],
  ['as another user of the phone', () => (host.login = {...host.login, userId: '2'})],
])('%s the order is paid for without a question, and only the new payment counts', async (_when, change) => {
  change();
  await payByBank();
  expect(host.sent(PAY)).toHaveLength(2);
  // Counted before the new payment is asked about. Exactly one more question afterwards shows that
  // the old payment is no longer in the list, as it would be asked about too.
  const asked = host.sent(RESULT).length;
  host.backEnd.reply(RESULT, refuse('1111', '未查询到支付记录'));
  await host.surface('screen').press('完成支付');
  await press('查询');
  expect(host.sent(RESULT)).toHaveLength(asked + 1);
});

test.each([
  ['', () => {}],
  [', also after the phone has ended the app', endApp],
])(
  'the order is that of the vehicle for which it was paid, not of one chosen since%s',
  async (_when, end) => {
    end();
    // Another vehicle than the one that the hanging payment was begun with. The page that follows
    // must still show the vehicle kept in that payment's order.
    await payByBank({vehicle: vehicles[0]});
    expect(pages()).toEqual(['OrderPickSuccessTMSPage']);
    expect(pageData()).toMatchObject({plateNumber: '豫N58206', vehicleId: vehicles[1].vehicleId});
  },
);

test('after a second payment that failed, the first may still succeed: the user is asked about it again', async () => {
  endApp();
  host.backEnd.reply(TAKE, {state: '1', applyBatchNo: 'DJ2'});
  // The second payment has failed and the first is still open, so dropping the second must leave
  // the first in the list.
  host.backEnd.reply(RESULT, ({applyBatchNo}) => ({state: applyBatchNo === 'DJ2' ? '3' : '2'}));
  await payByBank();
  await press('重新支付');
  await host.surface('screen').press('完成支付');
  await press('查询');
  await press('确定');
  await press('立即支付');
  screen.getByText(/重新支付可能会重复扣款/);
  expect(host.sent(PAY)).toHaveLength(2);
});

test.each([
  ['nothing came of the second', refuse('1111', '未查询到支付记录'), {}],
  ['the second is still under way', {state: '1'}, {}],
  ['the second came too late', {state: '4'}, {dealState: '2', operationResultMsg: '货源已被抢走'}],
])('the first of two payments has brought the order, though %s', async (_what, result, deal) => {
  endApp();
  host.backEnd.reply(TAKE, {state: '1', applyBatchNo: 'DJ2'});
  // While the first payment is in this state the user may pay anew. Its answer turns to '4' only
  // when the second payment has been made.
  host.backEnd.reply(RESULT, {state: '2'});
  await payByBank();
  await press('重新支付');
  await host.surface('screen').press('完成支付');
  host.backEnd.reply(RESULT, ({applyBatchNo}) => (applyBatchNo === 'DJ2' ? result : {state: '4'}));
  // The deal is looked up by payment: DJ2 gets the outcome from the table, the first one always
  // gets the order.
  host.backEnd.reply(DEAL, ({paymentTransactionId}) =>
    paymentTransactionId === 'DJ2' ? deal : {dealState: '1'},
  );
  await press('查询');
  expect(pages()).toEqual(['OrderPickSuccessTMSPage']);
  expect(host.sent(PAY)).toHaveLength(2);
});

test.each([
  ['', () => {}],
  [', and after the phone has ended the app again', endApp],
])('the user is asked about the first payment also after several that failed%s', async (_when, end) => {
  endApp();
  host.backEnd.reply(RESULT, {state: '2'});
  let payments = 1;
  // The counter goes up before it is used, so the two further payments are DJ2 and DJ3.
  host.backEnd.reply(TAKE, () => ({state: '1', applyBatchNo: `DJ${(payments += 1)}`}));
  host.module.startPayUNI = () => Promise.resolve({code: '1', msg: '支付失败'});
  for (const _further of [2, 3]) {
    await payByBank();
    await press('重新支付');
    end();
  }
  // Only the first payment is still open, and it is by now the oldest of three.
  host.backEnd.reply(RESULT, ({applyBatchNo}) => ({state: applyBatchNo === `DJ${sourceId}` ? '2' : '3'}));
  await payByBank();
  screen.getByText(/重新支付可能会重复扣款/);
  // The hanging payment and the two from the loop. The last press stops at the question and adds
  // none.
  expect(host.sent(PAY)).toHaveLength(3);
});
