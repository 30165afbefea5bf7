/*
 * Follows a carrier through the bills: from the list to the summary of a month, on to its single
 * lines and the papers behind them. The tests check the requests sent, the page reached and the
 * data handed to it, against a simulated back end.
 */
import {incomeBills} from '../../../../host/backEnd/replies/capacity/bills';
import {refuse} from '../../../../host/backEnd/reply';
import {host, openScreen, pageData, pages, press, screen} from '../../../../host/testing/openScreen';

const LOOKUP = 'oms-app/display/vipContractCapacityOrderService';

test('a month leads from its income to the orders behind it', async () => {
  await openScreen('Bills', {contractNo: 'VIP202504010017'});
  expect(host.sent('ams-app/capacity/bill/queryBillList')).toEqual([
    {contractNo: 'VIP202504010017', state: 2, nowPage: 1, pageSize: 10},
  ]);
  await press('账单详情', 0);
  // Cuts the year off the month: "2024-12" becomes "12".
  screen.getByText(`${incomeBills[0].billMonth.slice(5)}月收入应调金额`);
  await press('查看明细');
  await press('查看考核单');
  expect(pageData()).toMatchObject({item: {examinationOrderNumber: 'KH202505260013'}});
  // The line already has the number of its examination paper, so no lookup may be sent.
  expect(host.sent(LOOKUP)).toEqual([]);
  screen.getByText('协助装车补贴');
});

test.each([
  [0, 'CapacityOrderConfirmPage'],
  ['3', 'CapacityOrderConfirmPage'],
  [1, 'WaybillCapacityOrderDetailPage'],
])('a dispatch order in state %s opens where it belongs', async (orderState, page) => {
  await openScreen('BillDetail', {item: {billNo: 'ZD1'}});
  // First a refusal, which must show a toast and stay on the page, then an answer for the same
  // button.
  host.backEnd.reply(LOOKUP, refuse('1111', '派车单不存在'));
  await press('查看派车单');
  expect(host.toasts).toEqual(['派车单不存在']);
  expect(pages()).toEqual(['BillDetail']);
  host.backEnd.reply(LOOKUP, {data: {orderState}});
  await press('查看派车单');
  expect(pages().at(-1)).toBe(page);
  expect(pageData()).toEqual({dispatchOrderNumber: 'PC202506060207'});
});

test('each tab has its own lines', async () => {
  await openScreen('BillDetail', {item: {billNo: 'ZD1'}});
  await press('调差明细');
  expect(host.sent('ams-app/capacity/bill/queryAdjustCreditBookMonthOrderDetail')).toEqual([
    {billNo: 'ZD1', nowPage: 1, pageSize: 10},
  ]);
  screen.getByText('102505260893496');
  expect(screen.queryByText('查看派车单')).toBeNull();
});

test('the month after December is in the next year, and one that can’t be read harms nothing', async () => {
  await openScreen('BillSummary', {bill: {billMonth: '2024-12'}});
  screen.getByText('12月收入应调金额');
  screen.getByText('2025-01月收入应调金额');
  // With a month of null the sums still have to appear.
  await openScreen('BillSummary', {bill: {billMonth: null}});
  screen.getByText('实际收入（元）');
});
