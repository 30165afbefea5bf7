/*
 * Exercises the screen that follows an unloading, against a simulated back end. The tests replace
 * single replies where a refusal, a lost answer or a delay matters, press through the sheets, and
 * then look at the screen, the toasts and the requests sent. The order of the two sheets gets the
 * closest attention, followed by the energy exchange, the receipt on paper and the certification
 * texts.
 */
import {refuse} from '../../../../host/backEnd/reply';
import {users} from '../../../../host/backEnd/story/people';
import {
  goBack,
  host,
  openScreen,
  pages,
  press,
  run,
  screen,
  type,
  typeKeys,
} from '../../../../host/testing/openScreen';
import {openPage} from '../../../core/navigation/openPage';
import {mapTo} from '../../../core/utils/objectMapper';
import {EUser} from '../../common/login/EUser';
import {checkViewStatus} from './certification';

const orderId = '102506111994499';
const OIL = 'oms-app/order/receive/unloadingSelectionOil';
const ADD_OIL = 'oms-app/order/receive/unloadingAddOil';
const WAY_BACK = 'oms-app/order/receive/chooseRoundTripAftReceive';

/**
 * Energy is switched off by default so that its sheet doesn't cover what other tests look at.
 * `more` is spread last and can switch it on again.
 */
const open = (more: object = {}) =>
  openScreen('BillSuccessPage', {orderId, supportExchangeOil: false, ...more}, () => {});

test('a way back is asked for first, and energy is offered after that', async () => {
  host.backEnd.reply(WAY_BACK, refuse('1111', '返程货源已被选择'));
  await open({roundTripCargoFlag: '2', supportExchangeOil: true});
  // The question can't be dismissed by going back, so it must still be there afterwards.
  await goBack();
  screen.getByText('是否选择重去重回？');
  // The energy request itself has to wait for the first answer, not just its sheet.
  expect(host.sent(OIL)).toEqual([]);
  await press('确定选择');
  screen.getByText('返程货源已被选择');
  await press('确定');
  // A refusal doesn't release the carrier: the card about the way back remains, since declining
  // the question is what clears it.
  screen.getByText(/^重去重回提示/);
  screen.getByText('我不兑换');
});

test('a way back whose answer was lost is told before energy is offered', async () => {
  // Throwing stands for a request whose outcome is unknown, which must lead to a message of its
  // own before the next sheet.
  host.backEnd.reply(WAY_BACK, () => {
    throw new Error('timeout');
  });
  await open({roundTripCargoFlag: '2', supportExchangeOil: true});
  await press('确定选择');
  screen.getByText(/请先查看相关记录/);
  expect(host.sent(OIL)).toEqual([]);
  await press('确定');
  screen.getByText('我不兑换');
});

test.each([
  ['a way back', {roundTripCargoFlag: '2'}, '是否选择重去重回？'],
  ['energy', {supportExchangeOil: true}, '我不兑换'],
])('%s is offered on this screen, not over another one', async (_what, more, offered) => {
  // Gets its real function once the energy request is made, so the test decides when the reply
  // arrives. In the way-back case no such request is made and the call does nothing.
  let answer = () => {};
  const sample = {selectionOilFlag: '1'};
  host.backEnd.reply(OIL, () => new Promise(resolve => (answer = () => resolve(sample))));
  await openScreen('WalletScreenPage', {}, () => {});
  await run('the outcome beneath another screen', () => {
    openPage('BillSuccessPage', {orderId, supportExchangeOil: false, ...more});
    openPage('WalletBankListPage');
  });
  await run('the offer', () => answer());
  // Hidden elements are included because a sheet on the covered screen could otherwise escape the
  // query and the test would pass for the wrong reason.
  expect(screen.queryByText(offered, {includeHiddenElements: true})).toBeNull();
  await goBack();
  screen.getByText(offered);
});

test('without a way back other cargo is suggested', async () => {
  await open({roundTripCargoFlag: '2'});
  await press('暂不需要');
  expect(screen.queryByText(/^重去重回提示/)).toBeNull();
  // Declining swaps the card for the suggestions, and finishing then goes back instead of on to
  // the return trip.
  screen.getByText('货源推荐');
  await press('完成');
  expect(pages()).not.toContain('BillSuccessPage');
});

test('a part of the freight becomes energy, by percent or by amount', async () => {
  await open({supportExchangeOil: true});
  // The usual ratio is filled in without a tap. It stays in state after the switch to an amount,
  // which is why "30" turns up in the request below.
  screen.getByText('30%');
  await press('兑换油品金额');
  await press('确认兑换');
  expect(host.toasts.at(-1)).toBe('请选择兑换金额！');
  await typeKeys('兑换油品金额(元)', '12.5');
  await press('确认兑换');
  expect(host.toasts.at(-1)).toBe('兑换金额只能输入整数！');
  await type('兑换油品金额(元)', '120');
  await press('确认兑换');
  expect(host.toasts.at(-1)).toBe('请勾选阅读并勾选协议');
  await press('我已阅读');
  await press('确认兑换');
  // Confirm was pressed four times, but the first three stopped at a missing amount, a fraction
  // and the unticked agreement, so one request is expected.
  expect(host.sent(ADD_OIL)).toEqual([
    {
      orderId,
      fixedQuotaMoney: '120',
      oilGasCardRatio: '30',
      oilCalculateType: 2,
      oilCardRealTypeFlag: '1',
      configOilPlan: '0',
    },
  ]);
  expect(screen.queryByText('我不兑换')).toBeNull();
});

test('the receipt on paper is handed over once', async () => {
  await open({orderReceiptFlag: '1', orderReceiptMoney: '200', offlineSendExpress: '1'});
  await press('线下已送达');
  await press('确定');
  expect(host.sent('oms-app/order/express/carrierExpressSaveForMobile')).toEqual([{orderId, type: '0'}]);
  expect(host.toasts.at(-1)).toBe('已经登记为线下已送达');
  expect(pages()).not.toContain('BillSuccessPage');
});

test('the reminder of a licence follows the load of the vehicle', async () => {
  // The limit itself still counts as light: 4.5 shows no licence reminder and the link is item 3,
  // while 4.6 adds the reminder and pushes the link to 4.
  await open({vehicleLoad: '4.5'});
  screen.getByText(/^3、/);
  expect(screen.queryByText('上传从业资格证')).toBeNull();
  await open({vehicleLoad: '4.6'});
  screen.getByText('上传从业资格证');
  screen.getByText(/^4、/);
});

// The row with a numeric 4 and a null also covers the mapping, because the status code compares
// with strings.
test.each([
  ['carrier', {examineNewType: '3', completePercent: '80%'}, '审核通过，去完善'],
  ['carrier', {examineNewType: '3', completePercent: '100%'}, '已认证'],
  ['carrier', {examineNewType: 4, verifyStatus: null}, '终审不通过'],
  ['carrier', {riskAudit: '2'}, '风险不通过'],
  ['carrier', {riskAudit: '4', verifyStatus: '1', examineType: '1'}, '待审核'],
  ['carrier', {verifyStatus: '2', examineType: '1'}, '审核通过'],
  ['carrier', {verifyStatus: '0', examineType: '3'}, '认证'],
  ['carrier', {verifyStatus: '1', examineType: '3'}, '未认证'],
  ['carrier', {verifyStatus: '2', examineType: '2'}, '审核不通过'],
  ['boss', {examineType: '2'}, '已认证'],
] as const)('the certification of a %s with %j: %s', (role, user, status) => {
  // The role is read from the login, not from the user passed in, so the login has to be set
  // before the status is asked for.
  host.login = {...users[role]};
  expect(checkViewStatus(mapTo(EUser, user))).toBe(status);
});
