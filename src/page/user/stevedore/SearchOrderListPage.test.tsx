/*
 * Drives the waybill search through rendered screens and checks the requests it sends and the form
 * it returns to.
 */
import {fireEvent} from '@testing-library/react-native';
import {
  goBack,
  host,
  openScreen,
  pages,
  press,
  pullToRefresh,
  screen,
  scrollToEnd,
  type,
} from '../../../../host/testing/openScreen';

const PATH = 'oms-app/order/loadpay/selectDriverLoadPayList';

test('the following pages and a reload belong to the last search', async () => {
  await openScreen('SearchOrderListPage');
  // Typing alone does not search: the second page is still asked for without `orderId`, and only
  // the submit starts again at page 1.
  await type('运单号/运单号后6位', '5');
  await scrollToEnd();
  fireEvent(screen.getByDisplayValue('5'), 'submitEditing');
  await pullToRefresh();
  expect(host.sent(PATH)).toEqual([
    {nowPage: 1, pageSize: 10},
    {nowPage: 2, pageSize: 10},
    {orderId: '5', nowPage: 1, pageSize: 10},
    {orderId: '5', nowPage: 1, pageSize: 10},
  ]);
});

test('a hurried second choice does not close the form', async () => {
  await openScreen('StevedoreAddEditPage', {type: '2'}, () => {});
  await press('请输入货运单号');
  // Not awaited, so that the second press follows while the first choice is still being handled.
  fireEvent.press(screen.getByText('102506120831045'));
  await press('102506120412772');
  expect(pages().at(-1)).toBe('StevedoreAddEditPage');
  screen.getByText('102506120831045');
});

test('a waybill that is chosen for a claim above leaves the claim beneath with its own', async () => {
  await openScreen('StevedoreAddEditPage', {type: '1', orderId: '102506120831045'});
  // Puts a second form, with no waybill yet, on top of the first. Both take their waybill from the
  // same event.
  await host.sendEvent({eventName: 'pageToJumpKey', page: 'StevedoreAddEditPage', data: '{"type":"2"}'});
  await press('请输入货运单号');
  await press('102506120412772');
  screen.getByText('102506120412772');
  await goBack();
  screen.getByText('102506120831045');
});
