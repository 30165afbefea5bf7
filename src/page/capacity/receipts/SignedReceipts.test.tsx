/*
 * Drives the lists of dispatch and examination orders, and the pages they lead to, through the
 * screen, against a back end whose replies a test can replace. The tests press buttons by their
 * words, then check what is shown, what was sent and which page is open. Together they hold the
 * rules between a list and its pages: a decided order shows its new state, a late answer still
 * reloads the list, and the chosen tab, the search and the badge keep in step.
 */
import {within} from '@testing-library/react-native';
import {refuse, type ReplyData} from '../../../../host/backEnd/reply';
import {
  goBack,
  host,
  openScreen,
  pageData,
  pages,
  press,
  screen,
  type,
  wait,
} from '../../../../host/testing/openScreen';

const EXAMINATIONS = 'ams-app/examinationOrder/queryExaminationList';
const TRIPS = 'oms-app/carrier/vipContract/queryVipContractCapacityDispatchList';
const TRIP = 'oms-app/carrier/vipContract/queryVipCapacityOrderNdDealDetail';
const CONFIRM = 'ams-app/examinationOrder/confirmExaminationOrder';
const REJECT = 'ams-app/examinationOrder/rejectExaminationOrder';

const contract = {contractNo: 'VIP202504010017'};
/**
 * The order numbers on the screen: dispatch orders begin with PC, examination orders with KH.
 */
const numbers = () => screen.queryAllByText(/^(PC|KH)\d+$/).map(({children}) => children[0]);
/**
 * Two tabs are selected at once, the kind of paper and its state. Only the first text of each is
 * taken, which leaves a badge out.
 */
const chosen = () =>
  screen.getAllByRole('tab', {selected: true}).map(tab => within(tab).getAllByText(/./)[0].children[0]);

test('a carrier finds a trip under his contract and agrees to it', async () => {
  await openScreen('ContractCapacityPage');
  await press('派车单');
  await press('去确认', 0);
  await press('确认无误');
  expect(pages()).toEqual(['ContractCapacityPage', 'SignedReceipts']);
  expect(screen.getAllByText('已同意')).toHaveLength(3); // the tab, this trip and an earlier one
});

test.each([
  ['派车单', 0, 'oms-app/carrier/vipContract/agreeVipCapacityOrder', '确认无误', TRIPS],
  ['考核单', 1, CONFIRM, '确定', EXAMINATIONS],
])('a carrier who went back before his answer to a %s was taken finds it in the list', async (...paper) => {
  const [, tabIndex, path, button, list] = paper;
  await openScreen('SignedReceipts', {...contract, tabIndex});
  await press('去确认', 0);
  let answer = (_reply: ReplyData) => {};
  // The reply hangs on a promise that the test settles later, once the user has left both the
  // overlay and the page.
  host.backEnd.reply(path, () => new Promise(resolve => (answer = resolve)));
  await press(button);
  await goBack(); // closes the wait overlay
  await goBack();
  // From here on the list's service has no rows, so an empty screen proves that the late answer
  // made the list load again.
  host.backEnd.reply(list, {rootArray: []});
  await host.perform(() => answer({}));
  expect(numbers()).toEqual([]);
});

test('a refused examination order stands among the refused when the carrier comes back', async () => {
  await openScreen('SignedReceipts', {...contract, tabIndex: '1'});
  expect(chosen()).toEqual(['考核单', '全部']);
  expect(host.sent(EXAMINATIONS)).toEqual([
    {
      ...contract,
      orderStatusList: [1, 2, 3, 4, 5],
      nowPage: 1,
      pageSize: 10,
      carrierCustomerId: 'C102938475601',
      carrierUserId: '102938475601',
    },
  ]);
  await press('去确认', 0);
  await press('拒绝');
  await press('确认拒绝');
  expect(host.toasts).toEqual(['考核单已拒绝']);
  expect(chosen()).toEqual(['考核单', '已拒绝']);
  expect(numbers()).toEqual(['KH202506110008', 'KH202505190005']);
  // One request for the first visit and one for the return: the change of tab and the regained
  // focus must not load the list twice.
  expect(host.sent(EXAMINATIONS)).toHaveLength(2);

  // It stays so for the next visit, unless that asks for this very kind.
  await openScreen('SignedReceipts', {...contract, tabIndex: 0});
  expect(chosen()).toEqual(['派车单', '全部']);
  await press('考核单');
  expect(chosen()).toEqual(['考核单', '已拒绝']);
});

test('an answer to an examination order goes out once, with all that was loaded', async () => {
  // The page knows nothing of `extra`, which shows that unknown fields and nulls go back with the
  // answer.
  const order = {examinationOrderNumber: 'KH1', orderStatus: 2, modifyReason: '改为100元', extra: null};
  // The service refuses but brings the order along, so the page has to show both the message and
  // the order.
  host.backEnd.reply('ams-app/examinationOrder/queryExaminationDetail', {
    ...refuse('1111', '合同即将到期'),
    examinationDto: order,
  });
  host.backEnd.reply(CONFIRM, refuse('1111', '系统繁忙'));
  await openScreen('SignedReceiptDetail', {item: {examinationOrderNumber: 'KH1'}}, () => {});
  screen.getByText('改为100元');
  await press('确定');
  expect(host.toasts).toEqual(['合同即将到期', '系统繁忙']);

  host.backEnd.reply(CONFIRM, {});
  host.faults.late = 1000;
  await press('确定');
  await goBack(); // closes the wait overlay
  await press('确定');
  await wait(1000);
  // One is the answer that failed, the other the late one; the press made during the wait sent
  // nothing.
  expect(host.sent(CONFIRM)).toEqual([order, order]);
  expect(host.sent(REJECT)).toEqual([]);
  expect(pages()).not.toContain('SignedReceiptDetail');
});

test('an order that was withdrawn meanwhile can no longer be answered', async () => {
  const detail = 'ams-app/examinationOrder/queryExaminationDetail';
  host.backEnd.reply(detail, {examinationDto: {examinationOrderNumber: 'KH1', orderStatus: '1'}});
  await openScreen('SignedReceiptDetail', {item: {examinationOrderNumber: 'KH1'}});
  // The page still holds status 1 and offers the button. The refresh after the failed answer
  // brings status 5, which takes the button away.
  host.backEnd.reply(detail, {examinationDto: {examinationOrderNumber: 'KH1', orderStatus: '5'}});
  await press('确定');
  expect(host.toasts).toEqual(['考核单已处理，请刷新后查看']);
  screen.getByText('已作废');
  expect(screen.queryByText('确定')).toBeNull();
});

test('an earlier version is only shown', async () => {
  await openScreen('SignedReceiptsRecords', {item: {examinationOrderNumber: 'KH202506090021'}});
  await press('200.00');
  expect(pageData()).toMatchObject({onlyView: true, item: {examineAmount: '200.00'}});
  screen.getByText('扣款');
  expect(screen.queryByText('确定')).toBeNull();
  expect(host.sent('ams-app/examinationOrder/queryExaminationDetail')).toEqual([]);
});

test('a search holds for all pages, and without a text for the contract itself', async () => {
  await openScreen('SignedReceipts', contract);
  await type('请输入合同编号查询', 'VIP9');
  await press('搜索');
  expect(numbers()).toEqual([]);
  await type('请输入合同编号查询', '');
  await press('搜索');
  expect(numbers()).toHaveLength(5);
  await press('已拒绝', 0);
  expect(numbers()).toEqual(['PC202506050114']);
  // The badge asks the same service without a contract number; those requests are left out here.
  const lists = host.sent(TRIPS).filter(body => body?.contractNo);
  expect(lists.map(body => [body!.contractNo, body!.orderState])).toEqual([
    ['VIP202504010017', null],
    ['VIP9', null],
    ['VIP202504010017', null],
    ['VIP202504010017', 2],
  ]);
});

test('a tab searches for what stands in the bar', async () => {
  await openScreen('SignedReceipts', contract);
  // A text that was typed but not searched for must go along when a tab is pressed, be it a tab of
  // states or of the other kind of paper.
  for (const [text, tab] of [
    ['VIP8', '已同意'],
    ['VIP9', '考核单'],
  ]) {
    await type('请输入合同编号查询', text);
    await press(tab, 0);
  }
  expect(host.sent(TRIPS)).toContainEqual(expect.objectContaining({contractNo: 'VIP8', orderState: 1}));
  expect(host.sent(EXAMINATIONS)).toMatchObject([{contractNo: 'VIP9'}]);
});

test('the red count goes with the last order that was decided', async () => {
  // The same reply serves the rows and the count, so a total of 1 is also what the badge shows.
  const waiting = {total: 1, totalPage: 1, rootArray: [{dispatchOrderNumber: 'PC1', id: 7, orderState: 3}]};
  host.backEnd.reply(TRIPS, waiting);
  host.backEnd.reply('oms-app/carrier/vipContract/agreeVipCapacityOrder', {});
  host.backEnd.reply(TRIP, {data: {id: 7, taskType: '0', orderState: 3}});
  await openScreen('SignedReceipts', contract);
  screen.getByText('1');
  await press('去确认');
  host.backEnd.reply(TRIPS, {total: 0, totalPage: 0, rootArray: []});
  await press('确认无误');
  screen.getByText('暂无数据');
  expect(screen.queryByText('1')).toBeNull();
  expect(host.toasts).toEqual(['派车单已同意']);
});

test.each([
  [0, '去确认', 'CapacityOrderConfirmPage'],
  [1, '查看修改记录', 'HistoryListPage'],
  [3, '去确认', 'CapacityOrderConfirmPage'],
  [4, undefined, 'WaybillCapacityOrderDetailPage'],
])('a trip in state %s leads on', async (orderState, button, page) => {
  const trip = {dispatchOrderNumber: 'PC1', id: 7, orderState};
  host.backEnd.reply(TRIPS, {total: 150, totalPage: 1, rootArray: [trip]});
  await openScreen('SignedReceipts', contract);
  // The total of 150 is over what the badge writes out.
  screen.getByText('99+');
  expect(['去确认', '查看修改记录'].filter(each => screen.queryByText(each))).toEqual(button ? [button] : []);
  // A voided trip has no button, so the test presses the card by its task type, which reads 空驶
  // because this trip has none.
  await press(button ?? '空驶');
  expect(pages().at(-1)).toBe(page);
  expect(pageData()).toMatchObject({dispatchOrderNumber: 'PC1'});
});
