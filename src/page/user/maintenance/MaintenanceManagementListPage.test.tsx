/*
 * Drives the appointment list and the detail page against a simulated host and back end, and
 * asserts on requests, toasts, listed stations and open pages. A cancellation can start on a card
 * or on the detail, and both ways must end with the lists loaded again. Buttons are found by their
 * visible words, so where several cards show the same word the index follows the order of the
 * cards.
 */
import {refuse} from '../../../../host/backEnd/reply';
import {host, openScreen, pages, press, screen, type} from '../../../../host/testing/openScreen';

const LIST = 'mms-app/vehicle/crm/appointmentList';
const CANCEL = 'mms-app/vehicle/crm/appointmentCancel';

/**
 * Station names are recognised by their ending alone and come back in the order shown.
 */
const stations = () => screen.queryAllByText(/服务站$|维修中心$|快修$/).map(({props}) => props.children);
const buttons = (words: string) => screen.getAllByText(words);

test('a cancelled appointment moves to its tab', async () => {
  await openScreen('MaintenanceManagementListPage');
  expect(stations()).toEqual(['苏州唯亭重卡服务站', '合肥撮镇商用车维修中心']);

  await press(buttons('取消预约')[1]);
  await press('其它');
  await press('取消预约');
  screen.getByText('请填写详细原因');
  await press('确定');
  await type('请填写详细原因', '已修好');
  await press('服务站沟通态度差');
  await press('取消预约');
  expect(host.sent(CANCEL)).toEqual([
    {appointmentId: '61038', cancelReason: '服务站沟通态度差', otherCancelReason: '已修好'},
  ]);
  expect(host.toasts).toEqual(['取消预约成功!']);
  expect(stations()).toEqual(['苏州唯亭重卡服务站']);

  await press('已取消');
  // Two loads of state 1: the first on opening, the second after the cancellation. The list of
  // state 3 is asked for once, after its tab was pressed.
  expect(host.sent(LIST)).toEqual([
    {driverUserId: '102938475601', state: 1, nowPage: 1, pageSize: 10},
    {driverUserId: '102938475601', state: 1, nowPage: 1, pageSize: 10},
    {driverUserId: '', state: 3, nowPage: 1, pageSize: 10},
  ]);
});

test('an appointment that still stands there, since the list did not load, is not cancelled again', async () => {
  await openScreen('MaintenanceManagementListPage');
  // Set only after the page has loaded, so that the refusal hits the refresh and the cancelled
  // card stays on the screen.
  host.backEnd.reply(LIST, refuse('1111', '系统繁忙'));
  for (const _attempt of [1, 2]) {
    await press(buttons('取消预约')[0]);
    await press('取消预约');
  }
  expect(host.sent(CANCEL)).toHaveLength(1);
});

test('a refused cancellation says why, on the list and on the detail', async () => {
  host.backEnd.reply(CANCEL, refuse('1002', '服务站已派人出发，不能取消'));
  await openScreen('MaintenanceManagementListPage');
  await press(buttons('取消预约')[0]);
  await press('取消预约');
  expect(host.toasts).toEqual(['服务站已派人出发，不能取消']);

  await press(buttons('查看详情')[0]);
  await press('取消预约');
  await press('取消预约');
  screen.getByText('服务站已派人出发，不能取消');
  // The list and the detail over it: a refusal does not close the detail.
  expect(pages()).toHaveLength(2);
});

test('an appointment cancelled on its detail moves, too', async () => {
  await openScreen('MaintenanceManagementListPage');
  // Loads the tab of cancelled appointments beforehand, so that the last step proves that it was
  // refreshed and not merely loaded for the first time.
  await press('已取消');
  expect(stations()).not.toContain('苏州唯亭重卡服务站');
  await press('预约中');
  await press(buttons('查看详情')[0]);
  screen.getByText('2025-06-13 08:00:00 至2025-06-13 10:00:00');
  await press('取消预约');
  await press('取消预约');
  expect(host.sent(CANCEL)).toEqual([
    {appointmentId: '61044', cancelReason: '计划有变,不维修了', otherCancelReason: ''},
  ]);
  expect(pages()).toEqual(['MaintenanceManagementListPage']);
  expect(stations()).toEqual(['合肥撮镇商用车维修中心']);
  await press('已取消');
  expect(stations()).toContain('苏州唯亭重卡服务站');
});

test('a detail that fails to load says why and can be left', async () => {
  await openScreen('MaintenanceManagementDetailPage', {appointmentId: '1'});
  expect(host.toasts).toEqual(['预约单不存在']);
  await press('返回');
  expect(pages()).toEqual([]);
});
