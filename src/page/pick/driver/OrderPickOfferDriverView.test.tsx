/*
 * Drives the driver list and the driver row of the pick forms through the whole app, against a
 * back end whose replies are set per test. A test sets the login and the replies first, because
 * the forms and the list ask as soon as they open. It then presses what the user would press and
 * looks at the top page, the texts on the screen or the requests sent. Several cases depend on the
 * time an answer takes, so their waits belong to the scenario.
 */
import {fireEvent} from '@testing-library/react-native';
import {users} from '../../../../host/backEnd/story/people';
import {sampleSource} from '../../../../host/backEnd/story/sources';
import {
  goBack,
  host,
  openScreen,
  pages,
  press,
  screen,
  type,
  wait,
} from '../../../../host/testing/openScreen';
import {late} from '../../../../host/testing/late';

const BARRED = 'oms-app/carrier/common/queryCheckFranchiseesBlack';
const PICK = 'oms-app/order/bigCarrier/bigCarrierOrderDelist';
const LICENCE = 'oms-app/carrier/common/queryCarrierStates';
const drivers = {
  boss: 'oms-app/carrier/common/queryBossCarrierDriver',
  enterprise: 'oms-app/carrier/common/queryBigCarrierDriver',
};
const forms = {boss: 'OrderBossPickingPage', enterprise: 'OrderCysPickingPage'};

const driver = {
  driverId: '102938475612',
  driverName: '李志明',
  driverMobile: '15037062418',
  vehicleId: '560017820355',
  plateNumber: '豫N58206',
};

/**
 * Opens the form for that kind of user and taps the one driver the back end returns. `more`
 * overrides fields of the driver but must leave `driverName` alone, since the row is found by that
 * name.
 */
const chooseDriver = async (user: 'boss' | 'enterprise', more: object = {}) => {
  host.login = users[user];
  host.backEnd.reply(drivers[user], {rootArray: [{...driver, ...more}]});
  await openScreen(forms[user], {data: JSON.stringify(sampleSource('perTon')), scene: 1}, () => {});
  await press('选择司机');
  await press('李志明');
};

// Three requests are expected: one on opening, one for the typed text, one after clearing.
// Clearing sends an empty string, while the first request has no search text; `toEqual` treats an
// undefined field as absent.
test.each([
  ['boss' as const, 'mobileOrDriverName'],
  ['enterprise' as const, 'driverMobile'],
])('a driver is found by what is typed: %s', async (user, field) => {
  host.login = users[user];
  await openScreen('OrderDriverListPage', {orderId: '102506120831012'}, () => {});
  await type('搜索姓名或者手机号', '李');
  fireEvent(screen.getByDisplayValue('李'), 'submitEditing');
  await wait(100);
  await press('清空');
  expect(host.sent(drivers[user])).toEqual([
    {nowPage: 1, pageSize: 50},
    {nowPage: 1, pageSize: 50, [field]: '李'},
    {nowPage: 1, pageSize: 50, [field]: ''},
  ]);
});

test('a driver whose vehicle is barred from the order cannot be chosen', async () => {
  // Only a question that names a plate is answered with "1", so a check without a vehicle still
  // passes.
  host.backEnd.reply(BARRED, ({plateNumber}) => ({isFranchiseesBlack: plateNumber ? '1' : '0'}));
  await chooseDriver('boss');
  screen.getByText('该车辆被加盟商限制承运，请选择其他车辆');
  expect(pages().at(-1)).toBe('OrderDriverListPage');
});

test('of two drivers, the one that was tapped last drives', async () => {
  host.login = users.boss;
  await openScreen(forms.boss, {data: JSON.stringify(sampleSource('perTon')), scene: 1}, () => {});
  await press('选择司机');
  // Set after the form has opened, so that just the checks from here on are slow. The first
  // driver's answer is still under way when the second is tapped.
  host.backEnd.reply(BARRED, late({isFranchiseesBlack: '0'}));
  await press('张海涛');
  await goBack(); // closes the wait overlay
  await press('李志明');
  await wait(5000);
  expect(pages().at(-1)).toBe(forms.boss);
  screen.getByText('李志明');
});

test('the vehicle that comes with another driver stands on the form before it is known whether he may take it', async () => {
  await chooseDriver('enterprise');
  await press('我已阅读');
  const other = {...driver, driverId: '2', driverName: '钱师傅', vehicleId: '7', plateNumber: '苏A12345'};
  host.backEnd.reply(drivers.enterprise, {rootArray: [other]});
  await press('选择司机');
  // Answers about the other driver's plate take a second. The wait of 1000 below covers the list
  // page's check; whatever the form then asks about the same plate is still open when the plate is
  // looked for.
  host.backEnd.reply(BARRED, async ({plateNumber}) => {
    if (plateNumber === other.plateNumber) await new Promise(answer => setTimeout(answer, 1000));
    return {isFranchiseesBlack: '0'};
  });
  await press('钱师傅');
  await wait(1000);
  screen.getByText('苏A12345');
  await press('确认抢单');
  await wait(3000);
  expect(host.sent(PICK)).toEqual([expect.objectContaining({vehicleId: '7'})]);
});

test('a driver under contract to the platform drives for enterprises alone', async () => {
  const vip = {isVipContractCapacity: '1'};
  await chooseDriver('boss', vip);
  await press('确认抢单');
  expect(host.surface('dialog').content.text).toContain('当前司机或车辆为平台VIP签约运力');
  await goBack();

  // An enterprise gets past the driver check and is stopped by the agreement that was not ticked,
  // which shows that the contract did not hold it back.
  await chooseDriver('enterprise', vip);
  await press('确认抢单');
  expect(host.toasts.at(-1)).toBe('请勾选阅读并勾选协议');
});

test.each([
  ['1', '去更新'],
  ['0', '关闭'],
])('what a driver lacks is told, and he stays chosen: %s', async (operationFlag, button) => {
  // "0" is the `checkDelistType` that the driver row sends, so the limitation is reported for that
  // question and not for others.
  host.backEnd.reply(LICENCE, ({checkDelistType}) => ({
    vehicleAndCarrierLimitationState: checkDelistType === '0' ? '1' : '0',
    nonferrousMetalsLimitationState: '0',
    isVehicleAndCarrier: '1',
    operationFlag,
    resultMsg: '从业资格证即将到期',
  }));
  await chooseDriver('boss', {carrierFinalPass: '0'});
  expect(host.surface('dialog').content.text).toContain('从业资格证即将到期');
  await press(button);
  if (operationFlag === '1') {
    expect(pages().at(-1)).toBe('CertificateManagerPage');
    await goBack();
  }
  screen.getByText('李志明');
  screen.getByText(/您指派的司机会员资料未完善/);
});
