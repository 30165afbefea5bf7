/*
 * Checks what the ledger screens ask the service for, and when. The tests drive the waybill
 * search, the period picker and the paging of an opened screen, then compare the recorded request
 * bodies.
 */
import {paged} from '../../../../host/backEnd/reply';
import {
  host,
  openScreen,
  press,
  pullToRefresh,
  screen,
  scrollToEnd,
  type,
} from '../../../../host/testing/openScreen';

const PATH = 'pps-app/passport/account/ordList';
const asked = () => host.sent(PATH);

test('the ledger of the last 30 days, without a word of a waybill until one is typed', async () => {
  await openScreen('RevenueRecordPage', {bookNo: 'B1'});
  // Comparing the serialised body also fixes the order of the keys and proves that orderId is
  // absent, which toEqual would not tell from undefined.
  expect(JSON.stringify(asked()[0])).toBe(
    '{"nowPage":1,"pageSize":10,"accountDateS":"2025-05-13","accountDateE":"2025-06-12","bookNo":"B1"}',
  );
  screen.getByText('5,000.00');

  await type('请输入运单号搜索', ' 0903');
  // Typing alone sends nothing; the count stays at the one request made on opening.
  expect(asked()).toHaveLength(1);
  await press('搜索');
  await type('请输入运单号搜索', '');
  await press('搜索');
  // The text goes out untrimmed, and a cleared field sends '' instead of dropping the key again.
  expect(asked().map(body => body?.orderId)).toEqual([undefined, ' 0903', '']);
});

test('another period shows at once, and holds from the next load on', async () => {
  // With 25 rows against a page size of 10 there is more to load after the first page.
  host.backEnd.reply(PATH, body => paged(body, Array(25).fill({moneyStr: body.accountDateS})));
  await openScreen('RevenueRecordPage');
  await press('2025-05-13 至 2025-06-12');
  await host.surface('screen').press('近7天');
  screen.getByText('2025-06-06 至 2025-06-12');
  expect(asked()).toHaveLength(1);

  // The rows above it are of the earlier period.
  await scrollToEnd();
  // Page 2 must continue the period of page 1, or one list would mix rows of two periods.
  expect(asked()[1]).toMatchObject({nowPage: 2, accountDateS: '2025-05-13'});
  await pullToRefresh();
  await scrollToEnd();
  // The refresh starts again at page 1 with the new period, and the next page keeps to it.
  expect(asked().slice(2)).toMatchObject([
    {nowPage: 1, accountDateS: '2025-06-06'},
    {nowPage: 2, accountDateS: '2025-06-06'},
  ]);
});

test('a picker that was closed changes nothing', async () => {
  await openScreen('FreezeRecordPage', {bookNo: 'B1'});
  await press('2025-05-13 至 2025-06-12');
  await host.surface('screen').close();
  screen.getByText('2025-05-13 至 2025-06-12');
  expect(host.sent('pps-app/passport/account/freezeList')).toEqual([
    {nowPage: 1, pageSize: 10, bookNo: 'B1', accountDateS: '2025-05-13', accountDateE: '2025-06-12'},
  ]);
});
