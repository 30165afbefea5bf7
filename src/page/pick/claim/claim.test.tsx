/*
 * Plays the claim of a scanned order, accepted and refused, and the assignment of a driver by a
 * vehicle owner. Each case works through the screen and then compares the requests, toasts or
 * pages on the simulated host.
 */
import {refuse} from '../../../../host/backEnd/reply';
import {users} from '../../../../host/backEnd/story/people';
import {host, openScreen, pages, press, screen} from '../../../../host/testing/openScreen';
import {EventBus} from '../../../core/EventBus';

const CLAIM = 'oms-app/order/carrier/claimSharedHugeOrder';

const open = async () => {
  await openScreen('OrderCyrScanPickingPage', {qrCodeId: 'QR417'}, () => {});
  await press('选择我的车辆');
  await press('豫N58206');
};

test('an order is claimed by its code, with the energy share that was agreed', async () => {
  await open();
  // The agreed share appears before anything is sent; the same 10 has to return as sdOilCardRatio
  // in the request.
  screen.getByText('10%');
  await press('确认认领');
  await press('我知道了');
  expect(host.sent(CLAIM)).toEqual([
    expect.objectContaining({
      qrcodeId: 'QR417',
      hugeOrderId: '102506120831031',
      vehicleId: '560017820355',
      sdOilCardRatio: '10',
      haveSupportSdOilCard: '1',
      selectOilProductUsers: 1,
    }),
  ]);
  expect(host.toasts).toEqual(['认领成功']);
  expect(pages()).toEqual(['UnknownPage']);
});

test('a refused claim keeps the form', async () => {
  // The reply is set before the screen opens, so the first claim already meets the refusal.
  host.backEnd.reply(CLAIM, refuse('6666', '该码已失效'));
  await open();
  await press('确认认领');
  await press('我知道了');
  screen.getByText('成交失败');
  await press('关闭');
  screen.getByText('豫N58206');
});

test('a vehicle owner assigns an order once the host has had the contract signed', async () => {
  host.login = users.boss;
  await openScreen('SpecifiedVehicleDriverActivity', {exreaData: '{"orderId":"102506120831045"}'}, () => {});
  await press('选择司机');
  await press('李志明');
  await press('派单');
  const ASSIGN = 'oms-app/carrier/common/bossAssignDriverVehicle';
  // Pressing alone must not assign: the request may follow only after the event that reports the
  // contract as signed.
  expect(host.sent(ASSIGN)).toEqual([]);
  await host.perform(() => EventBus.getInstance().fireEvent('RxEventPointCar', undefined));
  // Compares the whole request, so an additional field with a value would fail, too.
  expect(host.sent(ASSIGN)).toEqual([
    {
      orderId: '102506120831045',
      driverUserId: '102938475612',
      vehicleId: '560017820355',
      isAdvance: '0',
      esignFlag: '0',
    },
  ]);
  expect(host.toasts).toEqual(['派单成功']);
});
