/*
 * Chooses payees through the row of the picking form and then picks. The order goes to a different
 * service for the user himself, a vehicle owner and an enterprise, so the service that was called
 * proves who the payee was. Lists are set before the tap that opens the sheet, because that tap
 * loads the owners anew.
 */
import {refuse} from '../../../../host/backEnd/reply';
import {users} from '../../../../host/backEnd/story/people';
import {sampleSource} from '../../../../host/backEnd/story/sources';
import {
  goBack,
  host,
  openScreen,
  pages,
  pictures,
  press,
  screen,
  wait,
} from '../../../../host/testing/openScreen';
import {webPage} from '../../../../host/testing/webPage';

const OWNERS = 'mms-app/mms/login/queryCarrierBossInfo';
const ENTERPRISES = 'mms-app/driver/queryAllowAgentPickOrderLEInfo';
const PICK = 'oms-app/order/carrier/carrierOrderDelist';
const PICK_FOR_OWNER = 'oms-app/order/bossCarrier/bossCarrierOrderDelist';
const PICK_FOR_ENTERPRISE = 'oms-app/order/bigCarrier/bigCarrierOrderDelist';

/**
 * May be chosen as he stands; tests spread him and override single fields, such as `examineType`
 * '2' for one who may not.
 */
const owner = {
  carrierBossId: users.boss.userId,
  carrierBossName: '陈国强',
  carrierBossMobile: '13951806637',
  examineType: '1',
};

const open = () =>
  openScreen('OrderCyrPickingPage', {data: JSON.stringify(sampleSource('perTon')), scene: 1}, () => {});

const choosePayee = async (name: string) => {
  await press('摘牌人');
  await press(name);
  await press('确定');
};

const pick = async () => {
  await press('选择我的车辆');
  await press('豫N58206');
  await press('确认抢单');
  await webPage.say('signContract');
  await wait(600);
};

test('an owner who has not passed his examination gets no freight', async () => {
  host.backEnd.reply(OWNERS, {rootArray: [{...owner, examineType: '2', tip: '车老板资料审核中'}]});
  await open();
  await choosePayee('陈国强');
  expect(host.toasts).toEqual(['车老板资料审核中']);
  screen.getByText('自己承运');
  await pick();
  expect(host.sent(PICK)).toHaveLength(1);
  expect(host.sent(PICK_FOR_OWNER)).toEqual([]);
});

test('a user who is under contract to the platform cannot be picked for, except an enterprise', async () => {
  const vip = {isVipContractCapacity: '1'};
  host.backEnd.reply(OWNERS, {rootArray: [{...owner, ...vip}]});
  host.backEnd.reply(ENTERPRISES, {rootArray: [{ownerUserId: '77', ownerName: '顺恒物流', ...vip}]});
  await open();
  await choosePayee('陈国强');
  // The choice itself is accepted, and the payee check refuses at the press, here before a vehicle
  // is even chosen.
  await press('确认抢单');
  expect(host.surface('dialog').content.text).toContain('当前司机或车辆为平台VIP签约运力');
  await goBack();
  expect(pages().at(-1)).toBe('OrderCyrPickingPage');
  expect(host.toasts).toEqual([]);

  // Carries the same flag as the owner, but the check exempts enterprises; the mark is still
  // shown.
  await choosePayee('顺恒物流');
  const marks = ['payee_enterprise.png', 'vip_capacity.png'].map(name => expect.stringContaining(`/${name}`));
  expect(pictures()).toEqual(expect.arrayContaining(marks));
  await pick();
  expect(host.sent(PICK_FOR_ENTERPRISE)).toHaveLength(1);
});

test('the user stays the payee when the list is refused, or closed without a choice', async () => {
  host.backEnd.reply(OWNERS, refuse('1111', '查询失败'));
  await open();
  await press('摘牌人');
  expect(host.toasts).toEqual(['查询失败']);
  host.backEnd.reply(OWNERS, {rootArray: [owner]});
  // The refused list opened no sheet. This tap asks again and gets the new reply.
  await press('摘牌人');
  await press('陈国强');
  // Tapping a name only marks it; without 确定 the sheet gives back no choice.
  await goBack();
  screen.getByText('自己承运');
  await pick();
  expect(host.sent(PICK)).toHaveLength(1);
});

test('a service for enterprises that never answers keeps nobody from his vehicle owner', async () => {
  host.backEnd.reply(ENTERPRISES, () => new Promise<never>(() => {}));
  await open();
  await press('摘牌人');
  // Longer than the 1000 ms that the sheet grants the enterprises, after which it opens with the
  // owners alone.
  await wait(1500);
  screen.getByText('陈国强');
});
