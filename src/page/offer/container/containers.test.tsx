/*
 * Plays whole picks of container boxes against the pretended back end: taps go in, and toasts,
 * sent requests and the page on top are compared. Both kinds of user are covered, as are refused
 * presses and a pick that fails. The login and prepared replies are set before the page opens,
 * since the page may read them at once.
 */
import {users} from '../../../../host/backEnd/story/people';
import {sampleSource} from '../../../../host/backEnd/story/sources';
import {host, openScreen, pages, press, screen} from '../../../../host/testing/openScreen';

/**
 * The path tells for whom the boxes are taken: the first for the carrier himself, the second for a
 * vehicle owner.
 */
const PICK = 'oms-app/order/carrier/carrierHugeOrderDelist';
const PICK_FOR_OWNER = 'oms-app/order/bossCarrier/bossCarrierHugeOrderDelist';

const orderId = '102506120831082';

const open = (page: string) =>
  openScreen(page, {data: JSON.stringify(sampleSource('container')), scene: 1}, () => {});

/**
 * Each press is awaited before the next, so that every one adds to the count left by the last.
 */
const takeBoxes = async (count: number) => {
  for (let box = 0; box < count; box += 1) await press(screen.getByLabelText('增加'));
};

const chooseVehicle = async () => {
  await press('选择我的车辆');
  await press('豫N58206');
};

test('a carrier takes boxes at the price that he sees', async () => {
  await open('OrderCyrContainerPickingPage');
  await press('确认抢单');
  await chooseVehicle();
  await press('确认抢单');
  // Two presses were refused, first for the vehicle and then for the count of 0. The single
  // request expected below shows that neither of them sent anything.
  expect(host.toasts).toEqual(['请选择车辆', '箱数不能为0！']);
  await takeBoxes(2);
  screen.getByText('¥2864.00');
  await press('确认抢单');
  expect(host.sent(PICK)).toEqual([
    expect.objectContaining({
      orderId,
      heavy: '2',
      vehicleId: '560017820355',
      platformDispatchMoney: '36',
      appLongitude: '120.745312',
    }),
  ]);
  expect(pages().at(-1)).toBe('OrderPickSuccessPage');
});

test('the boxes go to whom the payee row names, whomever the login stood for before', async () => {
  // The login still points to an owner, while the payee row names the carrier himself. The row
  // must win, so the owner's path stays unused.
  host.login = {...users.carrier, carrierBossId: users.boss.userId};
  await open('OrderCyrContainerPickingPage');
  screen.getByText('自己承运');
  await chooseVehicle();
  await takeBoxes(1);
  await press('确认抢单');
  expect(host.sent(PICK)).toHaveLength(1);
  expect(host.sent(PICK_FOR_OWNER)).toEqual([]);
});

test('a vehicle owner freezes what he is told, without a coupon that the pick cannot carry', async () => {
  host.login = users.boss;
  host.backEnd.reply('oms-app/carrier/common/queryCarrierBondMoney', {
    showDialog: '1',
    newModelFlag: '0',
    bondMoney: '200',
  });
  await open('OrderBossContainerPickingPage');
  await press('选择司机');
  await press('李志明');
  await takeBoxes(1);
  expect(host.sent('oms-app/carrier/common/queryCarrierBondMoney').at(-1)).toMatchObject({heavy: '1'});
  // Boxes are taken behind the open form, which still asks for 1, so the request is sent but the
  // pick ends on the failure page.
  host.backEnd.story.pick(orderId, {heavy: '5'});
  await press('确认抢单');
  screen.getByText('200元');
  expect(screen.queryByText('诚意金优惠券减免：')).toBeNull();
  await press('同意');
  expect(host.sent(PICK_FOR_OWNER)).toEqual([
    expect.objectContaining({orderId, heavy: '1', driverUserId: '102938475612'}),
  ]);

  expect(pages().at(-1)).toBe('OrderPickOfferFailPage');
  await press('重新提交');
  expect(pages().at(-1)).toBe('OrderBossContainerPickingPage');
  // The driver chosen before the failure is still there, so the user need not start over.
  screen.getByText('李志明');
});
