/*
 * Plays the deposit list against a simulated host: the consent to a settlement with its refusals
 * and lost answers, the way to a breach of contract, and the end of paging. Replies are set per
 * path, and the tests then look at the requests that were sent and at the texts on the screen.
 */
import {refuse} from '../../../../host/backEnd/reply';
import {
  goBack,
  host,
  openScreen,
  press,
  screen,
  scrollToEnd,
  wait,
} from '../../../../host/testing/openScreen';
import {RouterUrl} from '../../../core/navigation/RouterUrl';
import {RouterUtils} from '../../../core/navigation/RouterUtils';

const LIST = 'ams-app/process/queryEarnestPayment';
const SETTLE = 'ams-app/process/checkProcessEarnestSettle';
const settled = () => host.sent(SETTLE);

const deposit = {orderId: '102506100914027', applyBatchNo: 'B1', bizStatus: 8, bizStatusStr: '待确认'};
/**
 * The page count of 1 tells the list that nothing follows.
 */
const one = (record: object) => host.backEnd.reply(LIST, {rootArray: [record], nowPage: 1, totalPage: 1});

test('the driver agrees that the shipper gets the deposit, and cannot do so twice', async () => {
  await openScreen('DepositIncomeRecordPage', {channelType: '2', orderId: '102506100914027'});
  expect(host.sent(LIST)[0]).toMatchObject({listType: 3, channelType: '2', orderId: '102506100914027'});
  await press('确认结算');
  // With the answer a second late, the second press falls while the first request is still under
  // way, and yet one request may go out.
  host.faults.late = 1000;
  await press('同意');
  await goBack(); // the wait overlay
  await press('确认结算');
  await wait(2000);
  expect(settled()).toEqual([{orderId: '102506100914027', applyBatchNo: 'B102506100914027'}]);
  expect(host.toasts.at(-1)).toBe('结算成功');
  screen.getByText('已结算');
  expect(screen.queryByText('确认结算')).toBeNull();
});

test('a refusal is told and leaves the record; after a lost answer the list tells the truth', async () => {
  one(deposit);
  await openScreen('DepositIncomeRecordPage');
  host.backEnd.reply(SETTLE, refuse('1111', '订金已冻结'));
  await press('确认结算');
  await press('同意');
  screen.getByText('订金已冻结');
  await press('我知道了');

  host.backEnd.reply(SETTLE, () => Promise.reject(new Error('timeout')));
  // Set before the press, so that the list loaded after the lost answer already shows the deposit
  // as settled.
  one({...deposit, bizStatus: '10', bizStatusStr: '已结算'});
  await press('确认结算');
  await press('同意');
  await press('确定');
  screen.getByText('已结算');
  // A refusal does not bar a second try, so both requests have gone out.
  expect(settled()).toHaveLength(2);
});

// Opened without an order, isTMS holds for the record but sourceId is left out. With the same
// order both are passed on, and with another one isTMS turns false and sourceId stays behind.
test.each([
  [{isTMS: 'true', sourceId: 'S1'}, {isTMS: true}],
  [
    {isTMS: 1, sourceId: 'S1', orderId: '102506100914027'},
    {isTMS: true, sourceId: 'S1'},
  ],
  // The user has searched for another order since.
  [{isTMS: 1, sourceId: 'S1', orderId: '102506120831045'}, {isTMS: false}],
])('opened with %j, a breach is claimed with %j', async (data, order) => {
  one(deposit);
  await openScreen('DepositIncomeRecordPage', data);
  await press('确认结算');
  await press('不同意');
  // Records the call and keeps the breach screen from opening.
  const open = jest.spyOn(RouterUtils, 'skipRouter').mockResolvedValue(undefined);
  await press('发起违约');
  expect(settled()).toEqual([]);
  expect(open).toHaveBeenCalledWith(RouterUrl.ReactPage, {
    page: 'BreachStartAfter30Mins',
    data: {orderId: '102506100914027', ...order},
  });
  open.mockRestore();
});

// With a count, two full pages end the list at page 2 of 2. Without one, 10 rows call for another
// page and 7 end it. Each half therefore costs two requests, though the list is scrolled to its
// end twice.
test('pages follow until the last one, by their count or else by the first that is not full', async () => {
  const rows = (count: number) => Array(count).fill({bizStatusStr: '已退款'});
  const pages = [
    {rootArray: rows(10), nowPage: 1, totalPage: 2},
    {rootArray: rows(10), nowPage: 2, totalPage: 2},
  ];
  host.backEnd.reply(LIST, ({nowPage}) => pages[nowPage - 1]);
  await openScreen('DepositIncomeRecordPage');
  await scrollToEnd();
  await scrollToEnd();
  expect(host.sent(LIST)).toHaveLength(2);

  host.backEnd.reply(LIST, ({nowPage}) => ({rootArray: rows(nowPage === 1 ? 10 : 7)}));
  await openScreen('DepositIncomeRecordPage');
  await scrollToEnd();
  await scrollToEnd();
  expect(host.sent(LIST)).toHaveLength(4);
});
