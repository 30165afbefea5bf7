/*
 * Runs the assignment page as a vehicle owner: a vehicle and a driver are chosen, the order is
 * submitted, and the signed contract is reported as an event. The tests check that the assignment
 * is sent after the signature and not before, once, and for the right order. They also cover
 * warnings, a refusal and start data that can't be read.
 */
import {refuse} from '../../../../host/backEnd/reply';
import {users} from '../../../../host/backEnd/story/people';
import {host, openScreen, pages, press, screen} from '../../../../host/testing/openScreen';
import {EventBus} from '../../../core/EventBus';

const ASSIGN = 'oms-app/carrier/common/bossAssignDriverVehicle';
const order = {orderId: '102506120831045', setId: '20250612000318'};

const open = async () => {
  host.login = users.boss;
  // The order travels as JSON text inside the start data, the form that the page has to unwrap.
  await openScreen('SpecifiedVehicleDriverActivity', {exreaData: JSON.stringify(order)}, () => {});
  await choose();
};

/**
 * Kept apart from opening, because a page opened for a second order starts without a choice.
 */
const choose = async () => {
  await press('选择我的车辆');
  await press('苏E7K931');
  await press('选择司机');
  await press('李志明');
};

/** The host has had the contract signed. */
const signed = () => host.perform(() => EventBus.getInstance().fireEvent('RxEventPointCar', undefined));

test('a vehicle owner assigns an order once, with the vehicle that he chose', async () => {
  await open();
  await press('派单');
  expect(host.sent('oms-app/carrier/common/queryCarrierDelistLimitRadius')).toEqual([
    {
      ...order,
      vehicleId: '560017820341',
      plateNumber: '苏E7K931',
      appLongitude: '120.745312',
      appLatitude: '31.366874',
    },
  ]);
  // A second press before the signature must not lead to a second assignment.
  await press('派单');
  expect(host.sent(ASSIGN)).toEqual([]);
  await signed();
  // The event is repeated on purpose: one assignment has to come of two reports.
  await signed();
  expect(host.sent(ASSIGN)).toEqual([
    {
      orderId: order.orderId,
      driverUserId: '102938475612',
      vehicleId: '560017820341',
      isAdvance: '0',
      esignFlag: '0',
    },
  ]);
  expect(host.toasts).toEqual(['派单成功']);
  expect(pages()).toEqual(['UnknownPage']);
});

test('a contract that is signed for another order assigns only that one', async () => {
  await open();
  await press('派单');
  const another = JSON.stringify({...order, orderId: '102506120412772'});
  // Opens the page again while the first order still waits for its signature. The event names no
  // order, so both could take it as theirs, yet one request may go out.
  await host.sendEvent({eventName: 'pageToJumpKey', page: 'SpecifiedVehicleDriverActivity', data: another});
  await choose();
  await press('派单');
  await signed();
  expect(host.sent(ASSIGN)).toEqual([expect.objectContaining({orderId: '102506120412772'})]);
});

test('a vehicle owner without an order is told so before he chooses anyone', async () => {
  host.login = users.boss;
  // The JSON breaks off in the middle, so no order can be read from it.
  await openScreen('SpecifiedVehicleDriverActivity', {exreaData: '{"orderId'});
  expect(host.toasts).toEqual(['未找到页面参数']);
});

test('he is warned of each objection, and can go on until the back end refuses', async () => {
  // These replies make the checks object. Three warnings are pressed away below, and the refusal
  // of the assignment itself shows up after the signature.
  const checks = {
    'oms-app/carrier/common/queryCarrierDelistLimitRadius': {
      delistLimitRadiusState: '2',
      resultMsg: '车辆离装货地较远',
    },
    'oms-app/carrier/common/checkPersonVehiclePhoto': {canContinueFlag: '1', resultMsg: '未上传人车合影'},
    'oms-app/carrier/common/checkVehicleAffiliatedCompany': {needSignAttachment: '1'},
    'oms-app/carrier/common/checkColdChainTransportation': {controlCarFlag: '2', resultMsg: '车辆无冷链资质'},
    'oms-app/carrier/etc/queryEtcSignFlag': {signFlag: '1'},
    [ASSIGN]: refuse('1111', '该司机有在途运单'),
  };
  for (const [path, reply] of Object.entries(checks)) host.backEnd.reply(path, reply);
  await open();
  await press('派单');
  await press('我知道了');
  await press('继续摘单');
  await press('我已知晓, 继续指派');
  await signed();
  screen.getByText('该司机有在途运单');
  await press('确定');
  // The page stays open after the refusal, with the chosen vehicle still in place.
  screen.getByText('苏E7K931');
});

// The replies carry limits that concern picking. No dialog is answered between the press and the
// signature, so a warning that waits for the user would keep the assignment from going out.
test('a driver under contract to the platform can be given an order, and nothing is said of picking', async () => {
  const driver = {carrierId: '102938475612', carrierName: '李志明', isVipContractCapacity: '1'};
  host.backEnd.reply('oms-app/carrier/common/queryBossCarrierDriver', {nowPage: 1, rootArray: [driver]});
  host.backEnd.reply('/oms-app/carrier/common/queryCarrierStates', {vehicleAndCarrierLimitationState: '1'});
  host.backEnd.reply('oms-app/carrier/common/queryUserAndVehicleDelistRiskStates', {
    userAndVehicleRiskStates: '1',
    riskLimitationDelistFlag: '1',
  });
  await open();
  await press('派单');
  await signed();
  expect(host.sent(ASSIGN)).toEqual([expect.objectContaining({vehicleId: '560017820341'})]);
});
