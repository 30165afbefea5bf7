/*
 * Drives the picking pages against a simulated back end to check that the cargo protection follows
 * the payee. The tests change the payee or log in as someone else, then look at the row on screen
 * and at the requests that were sent. Replies are set by path and apply to later requests, so each
 * has to be in place before the press that causes the request.
 */
import {refuse} from '../../../../host/backEnd/reply';
import {enterprises, users} from '../../../../host/backEnd/story/people';
import {sampleSource} from '../../../../host/backEnd/story/sources';
import {late} from '../../../../host/testing/late';
import {host, openScreen, press, screen, type, wait} from '../../../../host/testing/openScreen';
import {webPage} from '../../../../host/testing/webPage';

/** Protections and their prices depend on the payee. */

const PICK_FOR_OWNER = 'oms-app/order/bossCarrier/bossCarrierOrderDelist';
const PICK_FOR_ENTERPRISE = 'oms-app/order/bigCarrier/bigCarrierOrderDelist';
const STATE = 'oms-app/carrier/common/queryCarrierPolicyState';
const FREIGHT = 'oms-app/carrier/common/queryPolicyServiceFeeInfo';
const COVER = 'oms-app/carrier/common/queryPolicyCargoMoneyCheck';
const CARGO_COUPONS = 'oms-app/carrier/common/queryMyPolicyCouponApp';

const [enterprise] = enterprises;
const order = {data: JSON.stringify(sampleSource('perTon')), scene: 1};
const tick = (service: string) => press(screen.getByRole('checkbox', {name: service}));

const chooseVehicle = async () => {
  await press('选择我的车辆');
  await press('豫N58206');
};

const choosePayee = async (payee: string) => {
  await press('摘牌人');
  await press(payee);
  await press('确定');
};

/**
 * Opens the page with both choices made, the vehicle before the payee.
 */
const openFor = async (payee: string) => {
  await openScreen('OrderCyrPickingPage', order, () => {});
  await chooseVehicle();
  await choosePayee(payee);
};

// With both flags at '1' isCanSelect is false, so the box is checked without a press.
test('a protection that the driver always buys is not bought in a vehicle owner’s name', async () => {
  host.backEnd.reply(STATE, {isCarrierPolicy: '1', specialPolicyFlag: '1', autoBuyFlag: '1'});
  await openScreen('OrderCyrPickingPage', order, () => {});
  expect(screen.getByRole('checkbox', {name: '货物安全保障'})).toBeChecked();
  // Refusing from here on leaves the new payee without a state. The rows must vanish rather than
  // keep showing the driver's answer, and the pick must carry carrierPolicyFlag '0'.
  host.backEnd.reply(STATE, refuse('1111', '系统繁忙'));
  host.backEnd.reply(FREIGHT, refuse('1111', '系统繁忙'));
  await choosePayee(users.boss.memberName!);
  await chooseVehicle();
  expect(screen.queryByText('货物安全保障')).toBeNull();
  expect(screen.queryByText('运费保障')).toBeNull();
  await press('确认抢单');
  await webPage.say('signContract');
  await wait(600);
  expect(host.sent(PICK_FOR_OWNER)).toEqual([expect.objectContaining({carrierPolicyFlag: '0'})]);
});

// The first tick starts a cover check whose refusal takes 9000 ms, and the payee changes
// meanwhile. The refusal then calls the tick of the former payee, which must not reach the new
// one.
test('a late refusal of the user’s own protection does not untick the one for a vehicle owner', async () => {
  host.backEnd.reply('oms-app/order/carrier/queryPresetPlanByHugeOrderId', {plans: []});
  host.backEnd.reply(COVER, late(refuse('2222', '超出保障上限'), 9000));
  const batch = {data: JSON.stringify(sampleSource('batch')), scene: 1};
  await openScreen('OrderCyrPickingPage', batch, () => {});
  // The weight is needed for the test to work: turn sends no cover check while heavy is empty.
  await type('预计承载吨位(吨)', '20');
  await tick('货物安全保障');
  await choosePayee(users.boss.memberName!);
  // The second check is accepted, so the late refusal is the only one that could untick the box.
  host.backEnd.reply(COVER, {});
  await tick('货物安全保障');
  await wait(9000);
  // Closing the dialog proves that the late refusal did arrive. Without it the last expectation
  // could pass for the wrong reason.
  await press('我知道了');
  expect(screen.getByRole('checkbox', {name: '货物安全保障'})).toBeChecked();
});

test.each([
  ['a vehicle owner', 'OrderBossPickingPage', users.boss, PICK_FOR_OWNER],
  ['an enterprise', 'OrderCysPickingPage', users.enterprise, PICK_FOR_ENTERPRISE],
])(
  '%s, whose picks take no coupons along, pays the price that he sees',
  async (_whose, page, login, path) => {
    host.login = login;
    await openScreen(page, order, () => {});
    await press('选择司机');
    await press('李志明');
    await tick('货物安全保障');
    // The price stays below the limit of 100 above which the form asks once more, so the pick goes
    // out without a further dialog.
    screen.getByText('¥38.00', {exact: false});
    expect(screen.queryByText('货物安全保障优惠券')).toBeNull();
    await press('我已阅读');
    await press('确认抢单');
    if (path === PICK_FOR_OWNER) await webPage.say('signContract');
    await wait(600);
    // Hiding the coupons is not enough: the query for them must not be sent at all, or a coupon
    // could change the price.
    expect(host.sent(CARGO_COUPONS)).toEqual([]);
    expect(host.sent(path)).toEqual([expect.objectContaining({carrierPolicyFlag: '1'})]);
  },
);

// Here the login stays the same and only the payee is an enterprise. All three services are
// ticked, so a coupon line under any of them would fail the test.
test('a user who picks for an enterprise sees prices without his own coupons', async () => {
  await openFor(enterprise.company);
  await chooseVehicle();
  for (const service of ['货物安全保障', '运费保障', '人身安全保障']) await tick(service);
  screen.getByText('¥38.00', {exact: false});
  expect(screen.queryByText(/优惠券/)).toBeNull();
});
