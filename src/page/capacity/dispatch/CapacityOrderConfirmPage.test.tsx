/*
 * Plays through a carrier's decision on a dispatch order: which buttons he gets, what is sent, and
 * what happens to the screen and the host's list afterwards. openOrder prepares the loaded order
 * and opens the screen; each test then sets the reply to the decision before pressing a button.
 * Most outcomes are judged by three things: the requests sent, whether the screen is still open,
 * and how often the list was refreshed.
 */
import {Failure, refuse, type ReplyData} from '../../../../host/backEnd/reply';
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

const LOAD = 'oms-app/carrier/vipContract/queryVipCapacityOrderNdDealDetail';
const AGREE = 'oms-app/carrier/vipContract/agreeVipCapacityOrder';
const REFUSE = 'oms-app/carrier/vipContract/refuseVipCapacityOrder';

const number = {dispatchOrderNumber: 'PC202506120018'};
const loaded = {id: 30120018, version: 4, lastUptTime: '2025-06-12 07:42:10'};

/** Opened from a list, which it goes back to. */
const openOrder = async (order: object = {taskType: '0', orderState: 3}) => {
  // The given order is spread last, so a test can override what is loaded by default.
  host.backEnd.reply(LOAD, {data: {...number, ...loaded, ...order}});
  await openScreen('CapacityOrderConfirmPage', number, () => {});
};

const isOpen = () => pages().includes('CapacityOrderConfirmPage');
const listRefreshes = () => host.called('Common.refreshOrderList').length;

const BUTTONS = ['拒绝', '暂不处理', '确认无误'];

// Task type 0 may be refused in state 1 too, while type 1 may be refused in state 3 and put off in
// state 0. Text and numbers must count alike.
test.each([
  [{taskType: 0, orderState: 1}, ['拒绝', '确认无误']],
  [{taskType: '1', orderState: '3'}, ['拒绝', '确认无误']],
  [{taskType: '1', orderState: 0}, ['暂不处理', '确认无误']],
  [{taskType: '1', orderState: 4}, []],
  [{taskType: '2', orderState: 0}, []],
])('of %j the carrier can decide: %j', async (order, buttons) => {
  await openOrder(order);
  expect(BUTTONS.filter(each => screen.queryByText(each))).toEqual(buttons);
});

test('an agreement goes out once, with what was loaded, and the screen closes', async () => {
  await openOrder();
  host.backEnd.reply(AGREE, {});
  // Holds the answer back for a second, so that the presses below fall into the time when the
  // first request is still under way.
  host.faults.late = 1000;
  await press('确认无误');
  await goBack(); // closes the wait overlay
  await press('确认无误');
  await goBack();
  await press('拒绝');
  await wait(1000);
  expect(host.sent(AGREE)).toEqual([{...number, ...loaded}]);
  expect(host.sent(REFUSE)).toEqual([]);
  expect(isOpen()).toBe(false);
  expect(listRefreshes()).toBe(1);
});

test('a user who is called to another screen meanwhile hears of his agreement once', async () => {
  await openOrder();
  host.backEnd.reply(AGREE, {});
  host.faults.late = 1000;
  await press('确认无误');
  // Takes the user away before the answer comes. The screen must still close, and the toast must
  // not appear a second time.
  await host.sendEvent({eventName: 'pageToJumpKey', page: 'HomeClockPage'});
  await wait(1000);
  expect(host.toasts).toEqual(['派车单已同意']);
  expect(isOpen()).toBe(false);
});

test('a refusal is asked for twice, and carries no reason', async () => {
  await openOrder();
  await press('拒绝');
  // Backing out of the question must end the decision before anything is sent.
  await press('返回看看');
  expect(host.sent(REFUSE)).toEqual([]);
  host.backEnd.reply(REFUSE, {});
  await press('拒绝');
  await press('确认拒绝');
  expect(host.sent(REFUSE)).toEqual([{...number, ...loaded}]);
  expect(isOpen()).toBe(false);
});

test('what was decided meanwhile is shown in place of the question', async () => {
  await openOrder();
  host.backEnd.reply(AGREE, refuse('0014', '派车单已作废'));
  await press('确认无误');
  screen.getByText('派车单已作废');
  // Leads to showLatest, which replaces this screen and refreshes the list itself; hence exactly
  // one refresh below.
  await press('刷新');
  expect(isOpen()).toBe(false);
  expect(pages().at(-1)).toBe('WaybillCapacityOrderDetailPage');
  expect(pageData()).toEqual({...number, id: 30120018});
  expect(listRefreshes()).toBe(1);
});

// The last column is the number of list refreshes expected. Code 4014 shows the difference between
// the decisions: none after an agreement, one after a refusal.
test.each<[string, string, string, ReplyData, number]>([
  ['agree', '确认无误', AGREE, refuse('4014', '车辆已停用'), 0],
  ['agree', '确认无误', AGREE, refuse('4011', '合同已到期'), 1],
  ['agree', '确认无误', AGREE, refuse('1111', '系统繁忙'), 1],
  ['refuse', '拒绝', REFUSE, refuse('4014', '车辆已停用'), 1],
  ['refuse', '拒绝', REFUSE, refuse('1111', '系统繁忙'), 0],
])('a user who can’t %s hears why and may retry (%#)', async (_name, button, path, reply, refreshes) => {
  await openOrder();
  host.backEnd.reply(path, reply);
  await press(button);
  // A refusal is sent only after the second question, an agreement at once.
  if (button === '拒绝') await press('确认拒绝');
  screen.getByText((reply as {resultMsg: string}).resultMsg);
  await press('我知道了');
  expect(listRefreshes()).toBe(refreshes);
  expect(isOpen()).toBe(true);
  screen.getByText(button);
});

// A missing data field and a null one both mean that there is no such order.
test.each([{}, {data: null}])('an order that is no longer there is told of (%j)', async reply => {
  host.backEnd.reply(LOAD, reply);
  await openScreen('CapacityOrderConfirmPage', number);
  screen.getByText('未查询到该派车单');
});

test('a lost answer is no refusal', async () => {
  await openOrder();
  // No reply at all, so the user is sent to look at the records instead of being told that he was
  // refused.
  host.backEnd.reply(AGREE, new Failure('502', '网关超时'));
  await press('确认无误');
  expect(host.surface('dialog').content.text).toContain('请先查看相关记录');
});
