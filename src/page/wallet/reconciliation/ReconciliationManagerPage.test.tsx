/*
 * Tests the list of bills, where they are confirmed or rejected, and the page of a single bill.
 * The simulated back end keeps a story of waybills from which it answers, and `host.backEnd.reply`
 * puts a fixed answer in place of that for one operation. Most checks compare the requests sent
 * with the bill numbers on the screen, since a decision must go out once and the list must show
 * what holds afterwards.
 */
import {Failure, refuse} from '../../../../host/backEnd/reply';
import {
  goBack,
  host,
  openScreen,
  pageData,
  press,
  pullToRefresh,
  screen,
  wait,
} from '../../../../host/testing/openScreen';

const SERVICE = 'ams-app/accountCheckPackingApp/';
const sent = (operation: string) => host.sent(SERVICE + operation);
/**
 * The numbers of the bills in the order in which they are shown.
 */
const bills = () => screen.getAllByText(/^ZD/).map(({children}) => children.join(''));
/**
 * The bills to be confirmed are expected to be the waybills in the state 'received', in the same
 * order.
 */
const inState = (state: string) => host.backEnd.story.waybills.filter(each => each.state === state);

test('a bill is decided on once, whatever is pressed meanwhile', async () => {
  await openScreen('ReconciliationManagerPage');
  // Compared as text, because this also fixes the order of the fields and the nulls for dates that
  // are not set.
  expect(JSON.stringify(sent('confirmQuery'))).toBe(
    '[{"businessType":"1","packingState":"2","generationTimeS":null,"generationTimeE":null,"pageNum":1,"pageSize":10}]',
  );
  const [first, ...others] = inState('received').map(({orderId}) => orderId);
  expect(bills()).toEqual([first, ...others].map(orderId => `ZD${orderId}`));
  await press('确认', 0);
  await press('取消');
  // Cancelling the question sends nothing.
  expect(sent('billConfirm')).toEqual([]);

  await press('确认', 0);
  // With the answer a second late, the user can close the wait overlay and press 驳回 on the same
  // bill while its confirmation is under way. That press must not lead to a rejection.
  host.faults.late = 1000;
  await press('确定');
  await goBack(); // the wait overlay
  await press('驳回', 0);
  await wait(2000);
  // The id and the number of a bill share the order id: `70` before it makes the `checkId`, `ZD`
  // the number on the screen.
  expect(sent('billConfirm')).toEqual([{checkId: `70${first}`, operateName: '王建军'}]);
  expect(sent('billReject')).toEqual([]);
  expect(bills()).toEqual(others.map(orderId => `ZD${orderId}`));
  expect(host.backEnd.story.waybill(first)?.state).toBe('paid');
});

test('what somebody else has decided meanwhile is told; the list stays where it is until it is pulled', async () => {
  await openScreen('ReconciliationManagerPage');
  const all = bills();
  const [first, ...others] = all;
  // Turns the number on the screen into the id, for example ZD102505300230042 into
  // 70102505300230042.
  const body = {checkId: first.replace('ZD', '70')};
  // Goes to the back end directly, past the app, which therefore still shows the bill as
  // undecided.
  await host.backEnd.answer({path: `${SERVICE}billReject`, body} as never);
  await press('确认', 0);
  await press('确定');
  screen.getByText('该账单已处理，请刷新后查看');
  await press('确定');
  // Closing the message does not reload the list; the decided bill leaves it only with the pull
  // below.
  expect(bills()).toEqual(all);
  await pullToRefresh();
  expect(bills()).toEqual(others);
});

test('after a lost answer the list tells what holds', async () => {
  await openScreen('ReconciliationManagerPage');
  host.backEnd.reply(`${SERVICE}billConfirm`, new Failure('504', ''));
  // The confirmation gets no usable answer, so only a new query can tell how things stand. The
  // empty list that it brings shows that the query was made.
  host.backEnd.reply(`${SERVICE}confirmQuery`, {rootArray: []});
  await press('确认', 0);
  await press('确定');
  await press('确定');
  screen.getByText('没有找到相关信息');
});

test('a bill that comes back after it was rejected can be decided on again', async () => {
  // Makes the service answer with these bills as the only page.
  const list = (rootArray: object[]) =>
    host.backEnd.reply(`${SERVICE}confirmQuery`, {rootArray, nowPage: 1, totalPage: 1});
  const bill = {checkId: 'C1', checkNo: 'ZD1'};
  list([bill]);
  await openScreen('ReconciliationManagerPage');
  host.backEnd.reply(`${SERVICE}billReject`, {});
  host.backEnd.reply(`${SERVICE}billConfirm`, {});
  // Set before the rejection, so that the list is empty when it is loaded again after it.
  list([]);
  await press('驳回');
  await press('确定');
  screen.getByText('没有找到相关信息');

  // The same `checkId` comes back. The earlier decision on C1 must not block a new one, so the
  // confirmation has to be sent.
  list([bill]);
  await pullToRefresh();
  await press('确认');
  await press('确定');
  expect(sent('billConfirm')).toHaveLength(1);
});

test('the confirmed bills of a month, and what they come to', async () => {
  host.backEnd.reply(`${SERVICE}confirmQuerySum`, {AccountConfirmingSumDto: {settleMoneySum: '34,919.25'}});
  await openScreen('ReconciliationManagerPage');
  await press('已确认');
  // A month runs from the first second of its first day to the last second of its last, with month
  // and day not padded by zeros.
  const june = {generationTimeS: '2025-6-1 00:00:00', generationTimeE: '2025-6-30 23:59:59'};
  // The query at index 0 was sent when the page opened, for the state '2'. Changing to the
  // confirmed bills sends the one at index 1.
  expect(sent('confirmQuery')[1]).toMatchObject({packingState: '3', ...june});
  expect(sent('confirmQuerySum')).toEqual([{packingState: '3', businessType: '1', ...june}]);
  screen.getByText('账单总计 34,919.25');
  // A confirmed bill can no longer be rejected.
  expect(screen.queryByText('驳回')).toBeNull();

  // The bills of May load although their total is refused, so the label has to stand without the
  // amount of June.
  host.backEnd.reply(`${SERVICE}confirmQuerySum`, refuse('1111', '汇总失败'));
  await press('2025-6');
  await press('5月');
  await press('确定');
  await press('确定');
  // The last day follows the month: 31 for May, after 30 for June.
  expect(sent('confirmQuery')[2]).toMatchObject({generationTimeE: '2025-5-31 23:59:59'});
  expect(bills()).toEqual(['ZD102505300230042', 'ZD102505260893496']);
  // The total of another month must not stand over these bills.
  screen.getByText('账单总计');
  host.backEnd.reply(`${SERVICE}confirmQuerySum`, {AccountConfirmingSumDto: {settleMoneySum: '17,640.00'}});
  // Choosing the same month again is enough to ask for the total anew.
  await press('2025-5');
  await press('确定');
  screen.getByText('账单总计 17,640.00');

  await press(bills()[0]);
  expect(pageData()).toEqual({checkId: '70102505300230042', billType: '3', subsidiaryId: '2'});
});

test('the parts of a bill with their kinds and sums', async () => {
  // The total stands on the first line only and deliberately differs from the sum of all three:
  // 18432.5 - 320 + 12345.60 would be 30458.1, but 18,112.5 is expected. The amount that comes as
  // text, already grouped, has to appear unchanged.
  host.backEnd.reply(`${SERVICE}detail`, {
    rootArray: [
      {orderType: '1', feeType: '1', settleMoney: 18432.5, settleMoneyTotal: 18112.5},
      {orderType: '2', feeType: '2', settleMoney: -320},
      {orderType: '2', feeType: '2', settleMoney: '12,345.60'},
    ],
  });
  await openScreen('ReconciliationDetailPageV1', {checkId: 'C1', billType: '2', subsidiaryId: '2'});
  ['待确认', '运单', '运费', '18,432.5', '-320', '12,345.60', '18,112.5'].forEach(text =>
    screen.getByText(text),
  );
  expect(screen.getAllByText('结算调整单')).toHaveLength(2);
  expect(screen.getAllByText('保费')).toHaveLength(2);
  // The taxpayer number comes from the second request, which keeps its usual answer here.
  screen.getByText('10115201040018826');
});

test('a bill without lines shows to whom the invoice is written', async () => {
  // Null stands in place of the list; the page must still open and show the state and the company.
  host.backEnd.reply(`${SERVICE}detail`, {rootArray: null});
  await openScreen('ReconciliationDetailPageV1', {checkId: 'C1', billType: '3', subsidiaryId: '2'});
  screen.getByText('已确认');
  screen.getByText('10115201040018826');
});

test('the total follows the bills when the list is pulled down', async () => {
  await openScreen('ReconciliationManagerPage');
  await press('已确认');
  // Set after the first total has been loaded, so 1.00 can appear only if the pull asks for the
  // total again along with the bills.
  host.backEnd.reply(`${SERVICE}confirmQuerySum`, {AccountConfirmingSumDto: {settleMoneySum: '1.00'}});
  await pullToRefresh();
  screen.getByText('账单总计 1.00');
});
