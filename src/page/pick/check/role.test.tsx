/*
 * Drives the pick page against a simulated host and judges it by the requests sent and the login
 * left behind. Several cases hold up a reply or a change of login, alter the form or open another
 * one in the meantime, and look again once the delay is over. A delay therefore has to be set up
 * before the press that it should slow down, and the last wait has to outlast it.
 */
import {enterprises, users} from '../../../../host/backEnd/story/people';
import {sampleSource, type SourceKind} from '../../../../host/backEnd/story/sources';
import {goBack, host, openScreen, pages, press, screen, wait} from '../../../../host/testing/openScreen';
import {webPage} from '../../../../host/testing/webPage';
import {late} from '../../../../host/testing/late';

/** An order goes out only as the form shows it, and only for the payee whom it shows. */

const PICK = 'oms-app/order/carrier/carrierOrderDelist';
const PICK_FOR_OWNER = 'oms-app/order/bossCarrier/bossCarrierOrderDelist';
const PICK_FOR_ENTERPRISE = 'oms-app/order/bigCarrier/bigCarrierOrderDelist';
const LIMIT = 'oms-app/carrier/common/queryCarrierDelistConsignorLimit';
const CHANGED = '您刚修改了订单信息，请确认后重新提交';

const openPick = (page: string, kind: SourceKind) =>
  openScreen(page, {data: JSON.stringify(sampleSource(kind)), scene: 1}, () => {});

const choosePayee = async (name: string) => {
  await press('摘牌人');
  await press(name);
  await press('确定');
};
const chooseVehicle = async () => {
  await press('选择我的车辆');
  await press('豫N58206');
};

/** From now on the host takes three seconds to change the login. */
const changePayeeLate = () => {
  // The former function is kept and called after the pause with the same arguments, so the login
  // still changes, only later. The pause applies to every call that goes through
  // transferNativeMethod from here on.
  const {transferNativeMethod} = host.module;
  host.module.transferNativeMethod = async (...call) => {
    await new Promise(resolve => setTimeout(resolve, 3000));
    return transferNativeMethod(...call);
  };
};

/**
 * Covers the paths of all three roles, so an empty list proves that no pick went out in a wrong
 * role either.
 */
const sentPicks = () => [PICK, PICK_FOR_OWNER, PICK_FOR_ENTERPRISE].flatMap(path => host.sent(path));

/** Presses, taps the wait overlay away while a late check runs, and does something else. */
const pressAndThen = async (check: string, meanwhile: () => Promise<void>) => {
  // Has to be set before the press, or the check would be answered at once and leave no time for
  // the change.
  host.backEnd.reply(check, late({}, 9000));
  await press('确认抢单');
  await goBack();
  await meanwhile();
  // Twelve seconds outlast the nine of the check even if the action in between took no time.
  await wait(12_000);
};

const [enterprise] = enterprises;
const himself = users.carrier.memberName!;
const owner = users.boss.memberName!;

test.each([
  ['an enterprise', enterprise.company, himself],
  ['himself', himself, owner],
  ['a vehicle owner', owner, enterprise.company],
])(
  'a user who presses for %s and then chooses another payee picks for neither',
  async (_whom, pressedFor, chosenThen) => {
    await openPick('OrderCyrPickingPage', 'perTon');
    // The form opens with the user himself as payee, so that case needs no choice.
    if (pressedFor !== himself) await choosePayee(pressedFor);
    await chooseVehicle();
    let login = {};
    await pressAndThen(LIMIT, async () => {
      await choosePayee(chosenThen);
      // A copy taken right after the choice, for comparison once the late check is over.
      login = {...host.login};
    });
    screen.getByText(CHANGED);
    expect(sentPicks()).toEqual([]);
    expect(pages().at(-1)).toBe('OrderCyrPickingPage');
    // The login stays that of the payee whom the form shows.
    expect(host.login).toEqual(login);
  },
);

test('a payee who is chosen after the press stays chosen, though the host takes long to change the login', async () => {
  await openPick('OrderCyrPickingPage', 'perTon');
  await chooseVehicle();
  await pressAndThen(LIMIT, async () => {
    // The change starts about 7 seconds after the press and takes 3, so the check's answer at 9
    // arrives while the login is still changing.
    await wait(7000);
    changePayeeLate();
    await choosePayee(owner);
  });
  screen.getByText(CHANGED);
  expect(sentPicks()).toEqual([]);
  expect(host.login?.carrierBossId).toBe(users.boss.userId);
});

test('an order goes out for its own payee, though another form has changed the login meanwhile', async () => {
  await openPick('OrderCyrPickingPage', 'perTon');
  await choosePayee(owner);
  await chooseVehicle();
  await press('确认抢单');
  const another = JSON.stringify({data: JSON.stringify(sampleSource('batch')), scene: 1});
  await host.sendEvent({eventName: 'pageToJumpKey', page: 'OrderCyrPickingPage', data: another});
  await wait(1000);
  // Proves that the second form really changed the login. Without this, the expectation after the
  // signing would hold even if nothing had been restored.
  expect(host.login?.carrierBossId).toBe('');
  await goBack();
  await webPage.say('signContract');
  await wait(1000);
  expect(host.login?.carrierBossId).toBe(users.boss.userId);
  // One pick over all paths, and that one on the owner's path: the order went out once and in the
  // right role.
  expect(sentPicks()).toHaveLength(1);
  expect(host.sent(PICK_FOR_OWNER)).toHaveLength(1);
});

test('a form that comes back into view asks for its own payee again', async () => {
  await openPick('OrderCyrPickingPage', 'perTon');
  const another = JSON.stringify({data: JSON.stringify(sampleSource('batch')), scene: 1});
  await host.sendEvent({eventName: 'pageToJumpKey', page: 'OrderCyrPickingPage', data: another});
  // Chosen on the second form, which lies on top; the first one keeps its own payee.
  await choosePayee(owner);
  expect(host.login?.carrierBossId).toBe(users.boss.userId);
  await goBack();
  expect(host.login?.carrierBossId).toBe('');
});

test('a late change of payee on another form leaves this one in its own role', async () => {
  await openPick('OrderCyrPickingPage', 'perTon');
  const another = JSON.stringify({data: JSON.stringify(sampleSource('batch')), scene: 1});
  await host.sendEvent({eventName: 'pageToJumpKey', page: 'OrderCyrPickingPage', data: another});
  changePayeeLate();
  await choosePayee(owner);
  // The first step back only closes the overlay, the second leaves the form while its change of
  // payee is still under way.
  await goBack(); // closes the wait overlay
  await goBack();
  expect(host.login?.carrierBossId).toBe('');
  // The login is looked at again well after the 3 second delay, when a late change would have
  // landed.
  await wait(9000);
  expect(host.login?.carrierBossId).toBe('');
});

test.each([
  ['unticks a protection', async () => press(screen.getByRole('checkbox', {name: '人身安全保障'}))],
  [
    'chooses another coupon',
    async () => {
      await press('货物安全保障优惠券');
      await press('8.5折');
      await press('确定');
    },
  ],
  ['chooses a discount card in place of his coupon', async () => press('保障8折')],
])('a user who %s after his press does not buy what he has taken back', async (_what, takeBack) => {
  await openPick('OrderCyrPickingPage', 'perTon');
  await chooseVehicle();
  // Both protections are ticked before the press, so that there is something to take back
  // afterwards.
  for (const name of ['货物安全保障', '人身安全保障']) await press(screen.getByRole('checkbox', {name}));
  await press('我已阅读');
  await pressAndThen(LIMIT, takeBack);
  screen.getByText(CHANGED);
  expect(sentPicks()).toEqual([]);
});

test('a user who presses while the payee is still changing picks for the new one, and needs a vehicle of that one', async () => {
  await openPick('OrderCyrPickingPage', 'perTon');
  await chooseVehicle();
  changePayeeLate();
  await choosePayee(owner);
  await goBack(); // closes the wait overlay
  await press('确认抢单');
  // Five seconds cover the three of the login change, after which the waiting press goes on.
  await wait(5000);
  // The vehicle was chosen under the former payee and does not count for the new one.
  expect(host.toasts.at(-1)).toBe('请选择车辆');
  screen.getByText(owner);
  expect(host.login?.carrierBossId).toBe(users.boss.userId);
  expect(sentPicks()).toEqual([]);
});
