/*
 * Runs the two vehicle list pages against a simulated back end, from typed plate to fired event.
 * The first test goes through one path for each kind of user and checks the request, the toast,
 * the event and the return. The second checks which presses leave a vehicle chosen. Replies are
 * set before the press or search that asks for them, since the page sends its request at once.
 */
import {fireEvent} from '@testing-library/react-native';
import {users} from '../../../../host/backEnd/story/people';
import {vehicles} from '../../../../host/backEnd/story/vehicles';
import {host, openScreen, pages, press, screen, type, wait} from '../../../../host/testing/openScreen';
import {EventBus} from '../../../core/EventBus';

const BARRED = 'oms-app/carrier/common/queryCheckFranchiseesBlack';

/**
 * Typing alone sends nothing: the page searches on submit. The wait gives the reply time to reach
 * the list.
 */
const search = async (plate: string) => {
  await type('请输入车牌', plate);
  fireEvent(screen.getByDisplayValue(plate), 'submitEditing');
  await wait(100);
};

const [first, second] = vehicles;

test.each([
  [
    'OrderCarListPage',
    'boss' as const,
    {orderId: '1', driverUser: {carrierId: '7'}, hasZeroAssume: true},
    'oms-app/carrier/common/queryVehicle',
    {orderId: '1', plateNumber: '豫N', specialOrderDelistType: '', driverUserId: '7', hasZero: '1'},
  ],
  [
    'OrderCarListPage',
    'enterprise' as const,
    {orderId: '1'},
    'oms-app/carrier/common/queryBigCarrierVehicle',
    {nowPage: 1, pageSize: 100, plateNumber: '豫N', driverUserId: '', hasZero: ''},
  ],
  [
    'OrderTMSrCarListPage',
    'carrier' as const,
    {sourceId: '2'},
    'oms-app/carrier/common/queryTmsVehicle',
    {sourceId: '2', plateNumber: '豫N', consignorUserId: ''},
  ],
])('%s: %s finds a vehicle by its plate, and takes it', async (page, user, params, path, sent) => {
  const chosen = jest.fn();
  host.login = users[user];
  await openScreen(page, {...params, vehicleList: [first]}, () => {});
  EventBus.getInstance().addListener('event_order_car_select', chosen);
  // The reply carries the arrays of both reply shapes, so the same body serves the paged requests
  // and the enterprise one.
  host.backEnd.reply(path, {rootArray: [], rootArray1: [], rootArray2: []});
  await search('豫N');
  expect(host.sent(path)).toEqual([sent]);
  expect(host.toasts).toEqual(['暂未查询到相关车辆信息']);
  // A search without a hit must leave the vehicles that the page was opened with.
  screen.getByText(first.plateNumber);

  host.backEnd.reply(path, {rootArray: [second], rootArray1: [], rootArray2: [second]});
  await search('豫');
  await press(second.plateNumber);
  await press('确定');
  expect(chosen).toHaveBeenCalledWith(expect.objectContaining({vehicleId: second.vehicleId}));
  // Confirming has closed the list, so just the page beneath it is left.
  expect(pages()).toEqual(['UnknownPage']);
});

test('a vehicle that is barred, frozen or given up again is not taken', async () => {
  host.login = users.boss;
  const frozen = {...second, freezeType: '1'};
  await openScreen('OrderCarListPage', {orderId: '1', vehicleList: [first, frozen]}, () => {});
  await press(frozen.plateNumber);
  host.backEnd.reply(BARRED, {isFranchiseesBlack: '1'});
  await press(first.plateNumber);
  await press('确定');
  // Neither press has chosen anything: one vehicle is frozen, the other is refused by the service.
  expect(screen.queryAllByRole('radio', {checked: true})).toEqual([]);

  host.backEnd.reply(BARRED, {isFranchiseesBlack: '0'});
  await press(first.plateNumber);
  expect(screen.queryAllByRole('radio', {checked: true})).toHaveLength(1);
  // A second press on the chosen vehicle gives it up, so the confirm button is disabled again and
  // the page stays open.
  await press(first.plateNumber);
  await press('确定');
  expect(pages().at(-1)).toBe('OrderCarListPage');
  await press('去查看');
  expect(host.surface('screen').content.title).toBe('车辆管理');
});
