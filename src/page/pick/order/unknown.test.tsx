/*
 * Opens the carrier's picking form against a simulated back end whose services refuse, lose, delay
 * or withhold their answers, and checks what a press of the pick button then shows and sends. The
 * replies are swapped between the steps, so their order matters: one set before the opening meets
 * the form's own questions, one set just before a press meets what the press asks for itself. What
 * reached the pick service, by `host.sent`, tells whether the order went out.
 */
import {refuse} from '../../../../host/backEnd/reply';
import {users} from '../../../../host/backEnd/story/people';
import {sampleSource} from '../../../../host/backEnd/story/sources';
import {host, openScreen, press, screen, type, wait} from '../../../../host/testing/openScreen';
import {webPage} from '../../../../host/testing/webPage';
import {late} from '../../../../host/testing/late';

/** While a form does not know yet what the order demands, it must not act as if that were nothing. */

const PICK = 'oms-app/order/carrier/carrierOrderDelist';
const CONFIG = 'oms-app/carrier/common/queryOrderConfig';
const CARDS = 'oms-app/carrier/common/queryOrderCardConfig';

const open = () =>
  openScreen('OrderCyrPickingPage', {data: JSON.stringify(sampleSource('perTon')), scene: 1}, () => {});

const chooseVehicle = async () => {
  await press('选择我的车辆');
  await press('豫N58206');
};

/**
 * A press that is held back may leave no contract page to sign, so a rejection from `say` is
 * swallowed. The helper therefore proves nothing by itself: callers have to look at `host.sent`.
 */
const pickAndSign = async () => {
  await press('确认抢单');
  await webPage.say('signContract').catch(() => {});
  await wait(600);
};

test.each([
  [
    'the notice of a factory',
    'oms-app/order/common/queryEntryIndustryNotice',
    {showEntryIndustryNoticeFlag: '1', noticeName: '入厂须知'},
    '《入厂须知》',
  ],
  [
    'the shipper’s agreement',
    'oms-app/carrier/common/queryCheckOrderConsignorMoneyPlay',
    {isConsignorMoneyPlay: '1'},
    '《货主指定运输要求》',
  ],
  [
    'the loading time',
    'oms-app/order/common/queryDelistSpecialOrderInfo',
    {specialOrderType: '1'},
    '预计装货时间',
  ],
  ['a share in oil', CONFIG, {sdOilCardFlag: '2', sdOilCardRatio: '30'}, '30%'],
])(
  '%s is asked for again at the press if it was lost at the opening, and shown before the order goes out',
  async (_what, path, demand, shown) => {
    host.backEnd.reply(path, () => Promise.reject(new Error('The connection breaks')));
    await open();
    await chooseVehicle();
    // Even after 20 seconds the demand is not on the form, so it can only come to light through
    // the press.
    await wait(20_000);
    expect(screen.queryByText(shown)).toBeNull();
    await pickAndSign();
    expect(host.toasts.at(-1)).toBe('网络异常，请稍后重试！');
    // The first press asked again and lost that answer, too. Now the service works, and the second
    // press finds a demand that the user has not seen: it has to show it and stop, not send.
    host.backEnd.reply(path, demand);
    await pickAndSign();
    screen.getByText(shown);
    expect(host.sent(PICK)).toEqual([]);
  },
);

/**
 * Services whose answers may hold an order back by what they say, but whose failure may cost the
 * user one more press at the most.
 */
const SIDE_SERVICES = [
  CONFIG,
  'oms-app/order/common/queryEntryIndustryNotice',
  'oms-app/order/common/queryDelistSpecialOrderInfo',
  'oms-app/carrier/common/queryCheckOrderConsignorMoneyPlay',
  'oms-app/carrier/common/queryVipContractCapacity',
  'oms-app/order/platformSelected/queryPlatformDispatchFeeTrialCalculation',
  'mms-app/plateFormTreaty/queryPlateFormTreatyList4App',
];

// Each service fails alone, then all seven at once: several lost answers together must not cost
// more presses than one.
describe.each([
  ...SIDE_SERVICES.map((path): [string, string[]] => [path, [path]]),
  ['all that the form can do without', SIDE_SERVICES],
])('while a service is out of order, orders can still be picked: %s', (_what, paths) => {
  test('it refuses', async () => {
    // A refusal counts as an answer, so the first press already sends the order. A broken
    // connection, in the next test, stops the first press and lets the second through.
    for (const path of paths) host.backEnd.reply(path, refuse('1111', '系统繁忙'));
    await open();
    await chooseVehicle();
    await pickAndSign();
    expect(host.sent(PICK)).toHaveLength(1);
  });

  test('it does not answer, and the user presses once more', async () => {
    for (const path of paths) {
      host.backEnd.reply(path, () => Promise.reject(new Error('The connection breaks')));
    }
    await open();
    await chooseVehicle();
    await pickAndSign();
    expect(host.toasts.at(-1)).toBe('网络异常，请稍后重试！');
    expect(host.sent(PICK)).toEqual([]);
    await pickAndSign();
    expect(host.sent(PICK)).toHaveLength(1);
  });
});

test.each([
  ['electricity, just after it', '3', CARDS, 200],
  ['electricity, after the press', '3', CARDS, 1500],
  ['electricity, long after it', '3', CARDS, 5000],
  ['oil', '2', CONFIG, 2500],
  ['oil, long after it', '2', CONFIG, 5000],
])(
  'a share that turns up after his tap is named before it goes out: %s',
  async (_what, fuelType, path, after) => {
    // All vehicles get the fuel of the row, so the one that `chooseVehicle` taps has it as well.
    const vehicles = host.backEnd.story.vehicles.map(vehicle => ({...vehicle, fuelType}));
    host.backEnd.reply('oms-app/carrier/common/queryVehicleNew', {rootArray1: vehicles, rootArray2: []});
    const electricity = {electricityType: '2', electricityCalculateType: '1', electricityRatio: '17'};
    const oil = {sdOilCardFlag: '2', oilCalculateType: '1', sdOilCardRatio: '17'};
    // One reply carries both shares at 17 per cent, so the same text is expected whichever fuel
    // and service the row names.
    host.backEnd.reply(path, late({...electricity, ...oil}, after));
    await open();
    await chooseVehicle();
    await press('确认抢单');
    // Outlasts the longest delay of 5000 ms. No second press follows: the first has to wait for
    // the share by itself and name it.
    await wait(10_000);
    screen.getByText(/（17%）/);
    expect(host.sent(PICK)).toEqual([]);
  },
);

test('the energy share that goes out is that of the payee, however quickly the user presses', async () => {
  host.backEnd.reply(CONFIG, async () => {
    // Read when the question arrives, before the delay of a second: an answer belongs to the payee
    // of that moment, 30 for the user himself and 5 for the owner, even if the payee changes
    // meanwhile.
    const sdOilCardRatio = host.login?.carrierBossId ? '5' : '30';
    await new Promise(answer => setTimeout(answer, 1000));
    return {sdOilCardFlag: '2', oilCalculateType: '1', sdOilCardRatio};
  });
  await open();
  await wait(1500);
  screen.getByText('30%');
  await press('我已阅读');
  await press('摘牌人');
  await press(users.boss.memberName!);
  await press('确定');
  await chooseVehicle();
  // Nothing waits between the change of payee and this press, so the form may still hold the 30%
  // that the user has accepted. That consent must not count for the owner's 5%.
  await press('确认抢单');
  await wait(3000);
  screen.getByText(/（5%）/);
  await press('我知道了');
  await webPage.say('signContract');
  await wait(600);
  expect(host.sent('oms-app/order/bossCarrier/bossCarrierOrderDelist')).toEqual([
    expect.objectContaining({sdOilCardRatio: '5'}),
  ]);
});

test('an energy share that a press has found is not taken for that of another payee', async () => {
  // The form's own questions stay without an answer.
  host.backEnd.reply(CONFIG, () => new Promise(() => {}));
  await open();
  await chooseVehicle();
  // Only questions asked from here on get an answer, so the 30% can come from the press alone.
  host.backEnd.reply(CONFIG, {sdOilCardFlag: '2', oilCalculateType: '1', sdOilCardRatio: '30'});
  await press('确认抢单');
  await wait(4000);
  screen.getByText(/（30%）/);
  await press('取消');
  host.backEnd.reply(CONFIG, () => new Promise(() => {}));
  await press('摘牌人');
  await press(users.boss.memberName!);
  await press('确定');
  // The new payee's question stays open, so a 30% here could only be left over from the press.
  // `OrderConfig` prevents that by putting its own state back when the payee changes.
  expect(screen.queryByText('30%')).toBeNull();
});

test('an energy share whose new terms cannot be had leaves the form, and the order is picked without it', async () => {
  host.backEnd.reply('oms-app/order/carrier/queryPresetPlanByHugeOrderId', {plans: []});
  host.backEnd.reply(CONFIG, {sdOilCardFlag: '2', oilCalculateType: '1', sdOilCardRatio: '10'});
  await openScreen('OrderCyrPickingPage', {data: JSON.stringify(sampleSource('batch')), scene: 1}, () => {});
  await chooseVehicle();
  // Accepts each text by its position. The positions are counted once, before the first press, so
  // the texts have to stay on the screen when they are accepted.
  for (const place of screen.getAllByText('我已阅读').keys()) await press('我已阅读', place);
  host.backEnd.reply(CONFIG, () => new Promise(() => {}));
  // The quantity is part of the question for the share, so the 10% no longer fits, and the answer
  // for 31 tons never comes.
  await type('预计承载吨位(吨)', '31');
  await wait(1000);
  host.backEnd.reply(CONFIG, () => Promise.reject(new Error('The connection breaks')));
  await press('确认抢单');
  await wait(4000);
  expect(host.toasts.at(-1)).toContain('网络异常');
  await press('确认抢单');
  await wait(4000);
  expect(screen.queryByText('10%')).toBeNull();
  await webPage.say('signContract');
  await wait(600);
  const sent = host.sent('oms-app/order/carrier/carrierHugeOrderDelist');
  // Exactly one order goes out, without the outdated ratio: the first press failed with the toast,
  // the second gave the share up.
  expect(sent).toEqual([expect.not.objectContaining({sdOilCardRatio: '10'})]);
});

test('a vehicle under contract to the platform is refused, though that is not known yet at the press', async () => {
  const VIP = 'oms-app/carrier/common/queryVipContractCapacity';
  host.backEnd.reply(VIP, () => new Promise(() => {}));
  await open();
  await chooseVehicle();
  // The form's own question is still open and stays so; the refusal has to come from what the
  // press asks anew.
  host.backEnd.reply(VIP, {isVipContractCapacity: '1'});
  await press('确认抢单');
  expect(host.surface('dialog').content.text).toContain('VIP签约运力');
});
