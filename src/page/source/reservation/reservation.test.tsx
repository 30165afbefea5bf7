/*
 * Drives the reservation pages through the screen, with the back end's answers under the test's
 * control, from marking a day to cancelling it. A test overrules a reply or sets host.faults just
 * before the step that sends the request, then checks toasts, open pages and what was sent.
 * Without such a change the 16th is already taken and the 17th is free under planId 44002.
 */
import {refuse} from '../../../../host/backEnd/reply';
import {
  goBack,
  host,
  openScreen,
  pages,
  press,
  pullToRefresh,
  screen,
  wait,
} from '../../../../host/testing/openScreen';

const RESERVE = 'oms-app/carrier/common/addPlanSub';
const PLANS = 'oms-app/carrier/common/queryCanSubGoodsList';
const CANCEL = 'oms-app/carrier/common/cancelPlanSub';
const LIST = 'oms-app/carrier/reserve/queryCarrierReserveOrderList';
const orderId = '102506120831031';

const open = () => openScreen('SourceReservationInfoPage', {orderId});

test('a free day is reserved, stands in the list, and can be cancelled there', async () => {
  await open();
  await press('预约装货时间：2025-06-16');
  await press('确认预约');
  // The row of the 16th is disabled, so the press marks nothing. The toast comes from the list
  // having a taken day, and the single request checked below proves that this first try sent none.
  expect(host.toasts).toEqual(['当天已预约，可预约其他时间。']);

  await press('预约装货时间：2025-06-17');
  await press('确认预约');
  expect(host.sent(RESERVE)).toEqual([{hugeOrderId: orderId, planId: '44002'}]);
  screen.getByText('您已预约2025-06-17装货，请在开抢后及时抢单');

  await press('查看预约单');
  expect(pages()).toEqual(['SourceReservationInfoListPage']);
  await press('待开抢');
  screen.getByText('2025-06-17');
  await press('取消预约', 0);
  await press('确定取消');
  expect(host.sent(CANCEL)).toMatchObject([{hugeOrderId: orderId}]);
  expect(host.toasts.at(-1)).toBe('取消成功');
  expect(screen.queryByText('2025-06-17')).toBeNull();
});

test('a refused reservation says why', async () => {
  host.backEnd.reply(RESERVE, refuse('1111', '该装货时间已被约满'));
  await open();
  await press('预约装货时间：2025-06-17');
  await press('确认预约');
  expect(pages()).toEqual(['SourceReservationInfoFailPage']);
  screen.getByText('该装货时间已被约满');
});

test('a user who is called to another screen meanwhile hears of his reservation, and does not come back to the form', async () => {
  await open();
  await press('预约装货时间：2025-06-17');
  // Set after the page has opened, so that its list loads at once and only the reservation is
  // still under way when the event arrives.
  host.faults.late = 1000;
  await press('确认预约');
  await host.sendEvent({eventName: 'pageToJumpKey', page: 'HomeClockPage'});
  await wait(1000);
  expect(host.toasts).toEqual(['预约成功']);
  // The result has taken the place of the form beneath the other screen, so going back from there
  // can't lead to the form.
  expect(pages()).toEqual(['SourceReservationInfoSuccessPage', 'HomeClockPage']);
});

test('a lost answer is no failure, and goes out once', async () => {
  await open();
  await press('预约装货时间：2025-06-17');
  host.faults.late = 1000;
  // Together with the delay the request fails only after a second, so the next press on the button
  // falls into the time when the first request is still open.
  host.faults.network = 'rejects';
  await press('确认预约');
  await goBack(); // closes the wait overlay
  await press('确认预约');
  await wait(1000);
  expect(host.sent(RESERVE)).toHaveLength(1);
  expect(pages()).toEqual(['SourceReservationInfoPage']);
  expect(host.surface('dialog').content.text).toContain('请先查看相关记录');
});

test('a day whose reservation was made though no answer came is shown as taken, and not reserved again', async () => {
  await open();
  await press('预约装货时间：2025-06-17');
  host.backEnd.reply(RESERVE, () => {
    // The list's answer is changed before the rejection, so the reload that follows the lost
    // answer already finds the day taken.
    host.backEnd.reply(PLANS, {data: [{planId: '44002', planDay: '2025-06-17', recevedFlag: '1'}]});
    return Promise.reject(new Error('lost'));
  });
  await press('确认预约');
  expect(host.surface('dialog').content.text).toContain('请先查看相关记录');
  await press('确定');
  // The mark still holds the old row with the day free. Looking up 44002 in the new list finds the
  // flag "1", so this press ends in the toast.
  await press('确认预约');
  expect(host.sent(RESERVE)).toHaveLength(1);
  expect(host.toasts).toEqual(['当天已预约，可预约其他时间。']);
});

test('a day that the list no longer has is not reserved', async () => {
  await open();
  await press('预约装货时间：2025-06-17');
  // The marked 44002 is missing from the next answer and no day in it is taken, so the toast asks
  // for a choice.
  host.backEnd.reply(PLANS, {data: [{planId: '44009', planDay: '2025-06-19', recevedFlag: '0'}]});
  await pullToRefresh();
  await press('确认预约');
  expect(host.sent(RESERVE)).toEqual([]);
  expect(host.toasts).toEqual(['请选择预约时间']);
});

test('what can be picked leads to the order in the host, and its count stands at the tab', async () => {
  await openScreen('SourceReservationInfoListPage');
  expect(host.sent(LIST)).toEqual([{queryTabType: '1', nowPage: 1, pageSize: 10}]);
  screen.getByText('1');
  await press('去抢单');
  const [[{uri}]] = host.called('Common.SkipRouter') as [[{uri: string}]];
  // Given a string, toMatch asks only that it be contained, so the beginning of the uri is left
  // open.
  expect(uri).toMatch(`{"extra_order_id_string":"${orderId}","orderQueryType":""}`);
});

test('rows without a count are shown, without the badge', async () => {
  // This answer has no cornerMark, and its freightType is the number 0 where the class has text;
  // the label for the whole vehicle must appear all the same.
  host.backEnd.reply(LIST, {nowPage: 1, totalPage: 1, rootArray: [{reserveId: 'YY7', freightType: 0}]});
  await openScreen('SourceReservationInfoListPage');
  screen.getByText('YY7');
  screen.getByText('包车价');
});
