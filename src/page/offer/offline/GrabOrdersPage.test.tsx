/*
 * Drives the whole screen against a simulated host: the tests press what a user would press, then
 * look at the requests sent, the toasts and the pages still open. They cover the role in which the
 * order is taken, a missing position, refusals, and answers that arrive after the user has moved
 * on.
 */
import {refuse} from '../../../../host/backEnd/reply';
import {users} from '../../../../host/backEnd/story/people';
import {sampleSource} from '../../../../host/backEnd/story/sources';
import {goBack, host, openScreen, pages, press, screen, wait} from '../../../../host/testing/openScreen';

const GRAB = 'oms-app/tender/delist/delistOrder';
const orderId = '102506120831103';

const open = () => openScreen('GrabOrdersPage', {data: JSON.stringify(sampleSource('offline'))});

/**
 * Picks the vehicle by its plate and ticks the agreements, which leaves a carrier's form ready to
 * submit.
 */
const chooseVehicle = async () => {
  await press('选择我的车辆');
  await press('豫N58206');
  await press('我已阅读');
};

test('a carrier takes an order and is back in the host', async () => {
  await open();
  // Pressed with nothing chosen: it yields the toast about the vehicle and no request, which is
  // why one entry is expected under GRAB below.
  await press('确认抢单');
  await chooseVehicle();
  await press('确认抢单');
  expect(host.sent(GRAB)).toEqual([
    {orderId, vehicleId: '560017820355', appLongitude: '120.745312', appLatitude: '31.366874'},
  ]);
  expect(host.toasts).toEqual(['请选择车辆', '抢单成功']);
  expect(pages()).toEqual([]);
});

test('a carrier takes it for himself, whomever he picked for before or on another form meanwhile', async () => {
  const forOwner = {...users.carrier, carrierBossId: users.boss.userId};
  host.login = forOwner;
  await open();
  expect(host.login.carrierBossId).toBe('');
  await chooseVehicle();
  // The owner's role is put back after the form has opened, so the last expectation holds only if
  // submitting resets it again.
  host.login = forOwner;
  await press('确认抢单');
  expect(host.sent(GRAB)).toHaveLength(1);
  expect(host.login.carrierBossId).toBe('');
});

test('a vehicle owner names the driver, and without a position the order is taken all the same', async () => {
  host.login = users.boss;
  // Without a position the request must still go out, with '' for both coordinates.
  host.position = null;
  await open();
  await chooseVehicle();
  await press('确认抢单');
  expect(host.toasts).toEqual(['请选择司机']);
  await press('选择司机');
  await press('李志明');
  await press('确认抢单');
  expect(host.sent(GRAB)).toEqual([
    expect.objectContaining({driverUserId: '102938475612', appLongitude: '', appLatitude: ''}),
  ]);
});

// The first code opens the overload view; the other two take the general path for refusals. For
// '6666' the expected words differ from the message in the reply, so they are chosen on this side.
test.each([
  ['the vehicle would be overloaded', '21241', '运单吨位超出车辆核载'],
  ['somebody was faster', '6666', '成交失败'],
  ['the order is gone', '1111', '该货源已下架'],
])('the user is told why he does not get it: %s', async (_why, code, words) => {
  host.backEnd.reply(GRAB, {...refuse(code, '该货源已下架'), plateNumber: '豫N58206', vehicleLoad: '32'});
  await open();
  await chooseVehicle();
  await press('确认抢单');
  screen.getByText(words);
  expect(pages()[0]).toBe('GrabOrdersPage');
});

test('a user who leaves while the order is being taken hears that he does not get it', async () => {
  const refusal = refuse('21241', '车辆总质量超过核载');
  // setTimeout passes its third argument on to give, so the refusal arrives after 3000 ms.
  host.backEnd.reply(GRAB, () => new Promise(give => setTimeout(give, 3000, refusal)));
  await openScreen('GrabOrdersPage', {data: JSON.stringify(sampleSource('offline'))}, () => {});
  await chooseVehicle();
  await press('确认抢单');
  await goBack(); // closes the wait overlay
  await goBack();
  // Leaving by itself says nothing; the words come only with the answer.
  expect(host.toasts).toEqual([]);
  await wait(3000);
  expect(host.toasts).toEqual(['车辆总质量超过核载']);
});

test('a user who is on another screen when the order becomes his hears it there', async () => {
  host.login = users.boss;
  host.backEnd.reply(GRAB, () => new Promise(give => setTimeout(give, 3000, {})));
  await open();
  await press('选择司机');
  await press('李志明');
  await press('我已阅读');
  await press('确认抢单');
  await goBack(); // closes the wait overlay
  // The driver list now lies over the form when the answer arrives.
  await press('选择司机');
  await wait(3000);
  expect(host.toasts).toEqual(['抢单成功']);
  await goBack();
  // One step back from the driver list leaves no page at all, so the form beneath it is gone as
  // well.
  expect(pages()).toEqual([]);
  expect(host.toasts).toHaveLength(1);
});
