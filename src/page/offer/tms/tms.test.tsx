/*
 * Drives the two pick screens for orders of a shipper's own system against a simulated back end,
 * from choosing a vehicle or driver to the payment screen. The tests open a screen with the sample
 * order, tap by visible text, and then look at the requests sent, the stack of pages or the text
 * shown. A special answer has to be set with host.backEnd.reply before the tap that asks for it,
 * because the checks send their requests one after another once the pick button is pressed.
 */
import {refuse} from '../../../../host/backEnd/reply';
import {users} from '../../../../host/backEnd/story/people';
import {sampleSource} from '../../../../host/backEnd/story/sources';
import {newVehicles} from '../../../../host/backEnd/story/vehicles';
import {goBack, host, openScreen, pages, press, screen, wait} from '../../../../host/testing/openScreen';
import {late} from '../../../../host/testing/late';

const PRE_CHECK = 'oms-app/order/carrier/carrierOrdDelistPreCheck';
const ACCOUNT = 'oms-app/carrier/common/checkHaveAccountState';
const OPEN_ACCOUNT = 'oms-app/carrier/common/openAccount';
const VEHICLES = 'oms-app/carrier/common/queryTmsVehicle';

const order = sampleSource('tms');
const {sourceId, consignorUserId} = order;
/**
 * The order travels as a JSON string inside the parameters. The fields of more are spread last, so
 * a test can blank single fields of the sample.
 */
const open = (page: string, more?: object) =>
  openScreen(page, {data: JSON.stringify({...order, ...more}), scene: 1}, () => {});

const chooseVehicle = async () => {
  await press('选择我的车辆');
  await press('豫N58206');
};

test('a carrier passes the checks with his vehicle and comes to the payment', async () => {
  await open('OrderCyrPickingTMSPage');
  screen.getByText('38.5');
  await press('退还');
  expect(host.surface('dialog').content.text).toContain('收货后退还给您');
  await press('我知道了');
  await press('确认抢单');
  expect(host.toasts).toEqual(['请选择车辆']);

  await chooseVehicle();
  await press('确认抢单');
  // The list has exactly one entry, so the first press, made without a vehicle, did not get as far
  // as this request. The fee of 38.5 goes out with flag '2', as the order is not exempt from it.
  expect(host.sent(PRE_CHECK)).toEqual([
    expect.objectContaining({
      sourceId,
      consignorUserId,
      plateNumber: '豫N58206',
      driverUserId: users.carrier.userId,
      commissionMoney: '38.5',
      commissionFreeFlag: '2',
      appLongitude: '120.745312',
    }),
  ]);
  expect(pages().at(-1)).toBe('OrderPickingTMSPayPage');
  screen.getByText('128元/吨');
  // The form still lies beneath the payment. The count stays at 1, so the news of the payment must
  // not start the checks there again.
  await host.sendEvent({eventName: 'event_pay_success_dialog', data: '', page: ''});
  expect(host.sent(PRE_CHECK)).toHaveLength(1);
});

test('an order that has only its number at the shipper can be taken', async () => {
  await open('OrderCyrPickingTMSPage', {orderId: '', hugeOrderId: ''});
  await chooseVehicle();
  await press('确认抢单');
  expect(pages().at(-1)).toBe('OrderPickingTMSPayPage');
});

test.each([
  [9, 'OrderCyrPickingTMSPage'],
  [10, 'OrderTMSrCarListPage'],
])('%i vehicles are chosen from on %s', async (count, page) => {
  // Places count from 0, so the plate ending in 6 exists among nine vehicles as well as among ten.
  // Nine are offered on the form itself, ten on a page of their own.
  host.backEnd.reply(VEHICLES, {
    rootArray: Array.from({length: count}, (_, place) => ({
      vehicleId: `${place}`,
      plateNumber: `豫N5820${place}`,
    })),
  });
  await open('OrderCyrPickingTMSPage');
  await press('选择我的车辆');
  expect(pages().at(-1)).toBe(page);
  await press('豫N58206');
  // On the list page a tap only marks the vehicle, and the choice has to be confirmed.
  if (page === 'OrderTMSrCarListPage') await press('确定');
  expect(pages().at(-1)).toBe('OrderCyrPickingTMSPage');
  screen.getByText('豫N58206');
});

test('a lone vehicle is chosen by itself', async () => {
  host.backEnd.reply(VEHICLES, {rootArray: newVehicles().slice(1, 2)});
  await open('OrderCyrPickingTMSPage');
  screen.getByText(newVehicles()[1].plateNumber);
});

test('a user who has no account for the payment opens one, and may try again', async () => {
  host.backEnd.reply(ACCOUNT, {...refuse('1111', '您还未开通账户'), operateType: '2'});
  host.backEnd.reply(OPEN_ACCOUNT, refuse('1111', '开户失败'));
  await open('OrderCyrPickingTMSPage');
  await chooseVehicle();
  await press('确认抢单');
  // Going back presses neither button of the question. That must count as a no, so no account is
  // opened.
  await goBack();
  expect(host.sent(OPEN_ACCOUNT)).toEqual([]);

  await press('确认抢单');
  await press('确定开户');
  // The first attempt has been refused by now. The new answer lets the second one succeed, which
  // makes two requests in all.
  host.backEnd.reply(OPEN_ACCOUNT, {});
  await press('重新开户');
  expect(host.sent(OPEN_ACCOUNT)).toHaveLength(2);
  // A newly opened account ends the account step with success. The pre-check is nested in that
  // step and runs only for a user who already had an account.
  expect(host.sent(PRE_CHECK)).toEqual([]);
});

test('a vehicle owner names a driver, who brings his vehicle', async () => {
  host.login = users.boss;
  await open('OrderBossPickingTMSPage');
  await press('选择司机');
  await press('李志明');
  await press('确认抢单');
  // No vehicle was tapped here, so the vehicleId can only have come with the driver.
  expect(host.sent('oms-app/carrier/common/queryWhTmsUserAndVehicleState')).toEqual([
    {consignorUserId, sourceId, vehicleId: '560017820355', drierUserId: '102938475612'},
  ]);
  expect(host.sent(ACCOUNT)).toEqual([{sourceId, consignorUserId}]);
});

test('a carrier pays in his own name, though a form above the payment has changed the login', async () => {
  const names: unknown[] = [];
  host.backEnd.reply('oms-app/order/carrier/carrierOrdDelistAfterPay', () => {
    // The login is read at the moment the payment is requested, since it can change before and
    // after.
    names.push(host.login?.carrierBossId);
    return refuse('1111', '货源已被抢走');
  });
  await open('OrderCyrPickingTMSPage');
  await chooseVehicle();
  await press('确认抢单');
  await press('我已阅读');
  const another = JSON.stringify({data: JSON.stringify(sampleSource('batch')), scene: 1});
  await host.sendEvent({eventName: 'pageToJumpKey', page: 'OrderCyrPickingPage', data: another});
  for (const tap of ['摘牌人', users.boss.memberName!, '确定']) await press(tap);
  // Proves that the form above really changed the login. Otherwise the last expectation would hold
  // without testing anything.
  expect(host.login?.carrierBossId).toBe(users.boss.userId);
  await goBack();
  await press('立即支付');
  screen.getByText('货源已被抢走');
  expect(names).toEqual(['']);
});

test.each([
  ['the vehicle', 'OrderCyrPickingTMSPage', '选择我的车辆'],
  ['the driver', 'OrderBossPickingTMSPage', '选择司机'],
])('a user who changes %s while he waits does not pay for what he gave up', async (_what, page, row) => {
  const isOwner = page.includes('Boss');
  host.login = isOwner ? users.boss : users.carrier;
  await open(page);
  if (isOwner) {
    await press('选择司机');
    await press('李志明');
  }
  await chooseVehicle();
  // The answer is held back for 5 seconds, which leaves time to change the form while the run
  // waits. The wait of 6 seconds below outlasts it.
  host.backEnd.reply(ACCOUNT, late({}, 5000));
  await press('确认抢单');
  await goBack(); // closes the wait overlay
  await press(row);
  // This has to be another driver or vehicle than the first, or the order would not count as
  // changed.
  await press(isOwner ? '张海涛' : newVehicles()[0].plateNumber);
  await wait(6000);
  screen.getByText('您刚修改了订单信息，请确认后重新提交');
  expect(pages().at(-1)).toBe(page);
});

test('the payment does not come over a screen that the user has opened meanwhile', async () => {
  await open('OrderCyrPickingTMSPage');
  await chooseVehicle();
  host.backEnd.reply(PRE_CHECK, () => new Promise(give => setTimeout(give, 3000, {})));
  await press('确认抢单');
  await host.sendEvent({eventName: 'pageToJumpKey', page: 'HomeClockPage'});
  await wait(3000);
  expect(pages().at(-1)).toBe('HomeClockPage');
  // The run that was dropped must leave the form usable, so a second press gets through to the
  // payment.
  await goBack();
  await press('确认抢单');
  await wait(3000);
  expect(pages().at(-1)).toBe('OrderPickingTMSPayPage');
});
