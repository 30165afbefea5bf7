/*
 * Drives the pick forms from opening to the request that books the order, for carriers, vehicle
 * owners and enterprises, and for premium bids. The tests press what a user would press, while the
 * simulated back end answers, refuses, delays or loses replies. They then compare the requests
 * sent, the page on top and the messages shown. The order of steps matters: a reply or fault that
 * is set after the form is filled in touches only what the press starts.
 */
import {refuse, type ReplyData} from '../../../../host/backEnd/reply';
import {enterprises, users} from '../../../../host/backEnd/story/people';
import {sampleSource, type SourceKind} from '../../../../host/backEnd/story/sources';
import {offerPremium} from '../../../../host/testing/bids';
import {
  goBack,
  host,
  openScreen,
  pageData,
  pages,
  press,
  run,
  screen,
  type,
  typeKeys,
  wait,
} from '../../../../host/testing/openScreen';
import {webPage} from '../../../../host/testing/webPage';
import {openPage} from '../../../core/navigation/openPage';

/**
 * The path tells in whose name an order is booked. Tests therefore check that the expected service
 * got the request and, where a mix-up is possible, that another got none.
 */
const PICK = 'oms-app/order/carrier/carrierOrderDelist';
const PICK_FOR_OWNER = 'oms-app/order/bossCarrier/bossCarrierOrderDelist';
const PICK_FOR_ENTERPRISE = 'oms-app/order/bigCarrier/bigCarrierOrderDelist';
const BID = 'oms-app/order/carrier/carrierPremiumBid';
const FEE = 'oms-app/order/platformSelected/queryPlatformDispatchFeeTrialCalculation';

/**
 * The extra fields are spread last, so a test can add to the page's data or override it.
 */
const open = (page: string, kind: SourceKind, more?: object) =>
  openScreen(page, {data: JSON.stringify(sampleSource(kind)), scene: 1, ...more}, () => {});

const chooseVehicle = async () => {
  await press('选择我的车辆');
  await press('豫N58206');
};

const openAsCarrier = async (more?: object) => {
  await open('OrderCyrPickingPage', 'perTon', more);
  await chooseVehicle();
};

/**
 * Needs a form that is filled in and whose press leads to a contract page. The pick goes out after
 * the signature, and the wait gives it time to be answered.
 */
const pickAndSign = async () => {
  await press('确认抢单');
  await webPage.say('signContract');
  await wait(600);
};

const chooseDriver = async () => {
  await press('选择司机');
  await press('李志明');
};

/** What the usage records say that the user tapped. */
const tapped = () =>
  host.called('UITrackingPostAction.onEvent').map(([record]) => (record as {tableId?: string}).tableId);

const picked = {orderId: '102506120831012', vehicleId: '560017820355', platformDispatchMoney: '36'};

test('a carrier picks an order, which then is a waybill', async () => {
  await open('OrderCyrPickingPage', 'perTon');
  screen.getByText('¥3996.00');
  // The vehicle is still missing, so the press ends in a message. The whole list of toasts is
  // compared, so a second message would fail too.
  await press('确认抢单');
  expect(host.toasts).toEqual(['请选择车辆']);

  await chooseVehicle();
  await pickAndSign();
  // Comparing the whole list also proves that there was no second request.
  expect(host.sent(PICK)).toEqual([
    expect.objectContaining({...picked, appLongitude: '120.745312', haveSupportSdOilCard: '0'}),
  ]);
  expect(pages().at(-1)).toBe('OrderPickSuccessPage');
  expect(pageData()).toMatchObject({orderId: picked.orderId, distance: '5'});
  // The story of the back end has to change as well, not just the screen.
  expect(host.backEnd.story.waybills[0]).toMatchObject({orderId: picked.orderId, plateNumber: '豫N58206'});
});

test('a signature waits until the driver is back from another screen', async () => {
  // The request puts its resolve function in here, so the test decides when the answer comes.
  // Calling it before the press has sent the request would do nothing.
  let answer = (_reply: ReplyData) => {};
  host.backEnd.reply(
    'oms-app/carrier/etc/queryEtcSignFlag',
    () => new Promise(resolve => (answer = resolve)),
  );
  await openAsCarrier();
  await press('确认抢单');
  await goBack(); // closes the wait overlay
  await run('another screen', () => openPage('HomeClockPage'));
  await run('the answer', () => answer({signFlag: '1'}));
  // The answer is in, but the signing page must not cover the screen the driver has moved to. It
  // opens once he goes back.
  expect(pages().at(-1)).toBe('HomeClockPage');
  await goBack();
  expect(pages().at(-1)).toBe('OrderPickSignETCPage');
});

test('a form that was opened without network asks for all consents once it is back', async () => {
  host.login = users.boss;
  // The network fails before the form opens, so its first queries are lost. Nothing is pressed
  // later: the form has to ask again by itself within 2500 ms.
  host.faults.network = 'down';
  await open('OrderBossPickingPage', 'batch');
  expect(screen.queryByText('《恒润钢材入厂须知》')).toBeNull();
  host.faults.network = 'up';
  await wait(2500);
  screen.getByText('《恒润钢材入厂须知》');
  screen.getByText('《运费预付服务协议》');
});

test('an order with several stops shows them all, and goes without a share in oil or a cargo protection', async () => {
  await open('OrderCyrMultiPickingPage', 'multiStop');
  const {lines} = sampleSource('multiStop');
  // Guards the loop below, which would pass without checking anything if the sample had no stops.
  expect(lines).toHaveLength(3);
  for (const {address} of lines) screen.getByText(address);
  await chooseVehicle();
  await pickAndSign();
  const [sent] = host.sent(PICK);
  expect(sent).toMatchObject({orderId: '102506120831074', haveSupportSdOilCard: '0'});
  // The key itself has to be absent, not just blank.
  expect(sent).not.toHaveProperty('carrierPolicyFlag');
  expect(pages().at(-1)).toBe('OrderPickSuccessPage');
});

test('the order is picked once, whatever is pressed meanwhile', async () => {
  await openAsCarrier();
  // Set once the form is filled in, so only the requests of the press are slow. The overlay is
  // closed at 4000 ms, after one delay of 3000 ms and before two have passed.
  host.faults.late = 3000;
  await press('确认抢单');
  await wait(4000);
  await goBack(); // closes the wait overlay
  await press('确认抢单');
  await wait(120_000);
  await webPage.say('signContract');
  // A second report of the same signature must not book the order again.
  await webPage.say('signContract');
  await wait(60_000);
  expect(host.sent(PICK)).toHaveLength(1);
  expect(pages().at(-1)).toBe('OrderPickSuccessPage');
});

test('a driver who presses again while his vehicle is being checked hears of no change', async () => {
  await open('OrderCyrPickingPage', 'perTon');
  // The 1000 ms wait below covers two delays of 400 ms, enough for the list of vehicles. The check
  // of the chosen vehicle is then still slow.
  host.faults.late = 400;
  await press('选择我的车辆');
  await wait(1000);
  await press('豫N58206');
  await press('确认抢单');
  await goBack(); // closes the wait overlay
  await press('确认抢单');
  expect(screen.queryByText('您刚修改了订单信息，请确认后重新提交')).toBeNull();
});

test('an order that is gone is told, and the form stands as it was filled in', async () => {
  await openAsCarrier();
  // The order is taken in the back end after the form has loaded it, so only the pick itself finds
  // out.
  host.backEnd.story.pick(picked.orderId);
  await pickAndSign();
  expect(pages().at(-1)).toBe('OrderPickOfferFailPage');
  screen.getByText(/已被他人摘单/);
  await press('重新提交');
  expect(pages().at(-1)).toBe('OrderCyrPickingPage');
  screen.getByText('豫N58206');
});

test('as long as it is not known which contract is due, nobody signs a letter for a whole period', async () => {
  const CONTRACT = 'oms-app/carrier/common/queryDelistUserElectronicSignState';
  // A rejected promise stands for a broken connection, where no answer exists. The press stops
  // with a message and the form stays open; the next test has a refusal, which is an answer, and
  // goes on.
  host.backEnd.reply(CONTRACT, () => Promise.reject(new Error('The connection breaks')));
  await openAsCarrier();
  await press('确认抢单');
  expect(host.toasts).toEqual(['网络异常，请稍后重试！']);
  expect(pages().at(-1)).toBe('OrderCyrPickingPage');
  // The same press now learns which contract is due and opens that one instead of the letter.
  host.backEnd.reply(CONTRACT, {electronicSignState: '1', cycleState: '0'});
  await press('确认抢单');
  expect(webPage.address()).toContain('/driver?');
});

test('a refusal to say which contract is due leads to the letter, and the order is picked', async () => {
  host.backEnd.reply(
    'oms-app/carrier/common/queryDelistUserElectronicSignState',
    refuse('1111', '签署状态查询失败'),
  );
  await openAsCarrier();
  await press('确认抢单');
  expect(host.toasts).toEqual(['签署状态查询失败']);
  expect(webPage.address()).toContain('/cycleCommitmentLetter?userType=2');
  await webPage.say('signContract');
  await wait(600);
  expect(host.sent(PICK)).toHaveLength(1);
  // The contract state never became known, so the pick must not carry this field at all.
  expect(host.sent(PICK)[0]).not.toHaveProperty('esignFlag');
});

test('a lost answer sends the driver to look first', async () => {
  await openAsCarrier();
  await press('确认抢单');
  // Set between press and signature, because the signature is what sends the pick. The request may
  // have been carried out although its answer is lost, so the user is told to look before he tries
  // again.
  host.backEnd.reply(PICK, () => Promise.reject(new Error('The connection breaks')));
  await webPage.say('signContract');
  await wait(600);
  expect(host.surface('dialog').content.text).toContain('请先查看相关记录');
  expect(pages().at(-1)).toBe('OrderCyrPickingPage');
});

test.each([
  ['位置服务关闭', () => (host.gps = false)],
  ['定位权限被拒', () => (host.permitted = false)],
])('without a position no order is picked: %s', async (_why, refuseLocation) => {
  await openAsCarrier();
  // The position is taken away only after the form is filled in, so the press is what has to
  // notice.
  refuseLocation();
  await press('确认抢单');
  // The press must stop before this query, so it may not be the last request.
  expect(host.requests.at(-1)?.path).not.toContain('queryDelistSpecialOrderInfo');
  expect(pages().at(-1)).toBe('OrderCyrPickingPage');
});

test('a carrier may pick for a vehicle owner, and the order is booked for that one', async () => {
  await openAsCarrier();
  await press('摘牌人');
  await press('陈国强');
  await press('确定');
  expect(host.login?.carrierBossId).toBe(users.boss.userId);
  // The vehicle chosen before the switch no longer counts. The form asks for one again, now on
  // behalf of the owner.
  await press('确认抢单');
  expect(host.toasts).toEqual(['请选择车辆']);
  await chooseVehicle();
  await pickAndSign();
  // The owner's service gets the request, with the carrier himself as the driver.
  expect(host.sent(PICK_FOR_OWNER)).toEqual([
    expect.objectContaining({...picked, driverUserId: users.carrier.userId}),
  ]);
  expect(host.sent(PICK)).toEqual([]);
});

test('a carrier may pick for an enterprise, without signing for it', async () => {
  await openAsCarrier();
  await press('摘牌人');
  await press(enterprises[0].company);
  await press('确定');
  await chooseVehicle();
  await press('确认抢单');
  // The request is already there after the press, with no signature in between.
  expect(host.sent(PICK_FOR_ENTERPRISE)).toEqual([expect.objectContaining(picked)]);
});

test('the order is the carrier’s own, though his login still stood for an enterprise when the form opened', async () => {
  await openAsCarrier();
  await press('摘牌人');
  await press(enterprises[0].company);
  await press('确定');
  const {transferNativeMethod} = host.module;
  // The native method is replaced while the form opens and for 7 seconds more, then put back
  // before the vehicle is chosen. The pick must still go to the carrier's own service, not to that
  // of the enterprise chosen earlier.
  host.module.transferNativeMethod = async () => '';
  await open('OrderCyrPickingPage', 'perTon');
  await wait(7000);
  host.module.transferNativeMethod = transferNativeMethod;
  await chooseVehicle();
  await pickAndSign();
  expect(host.sent(PICK)).toHaveLength(1);
  expect(host.sent(PICK_FOR_ENTERPRISE)).toEqual([]);
});

test('a vehicle owner gives the order to a driver, who brings his vehicle', async () => {
  host.login = users.boss;
  await open('OrderBossPickingPage', 'perTon');
  await chooseDriver();
  await press('我已阅读');
  await pickAndSign();
  // No vehicle was pressed, yet the expected vehicleId is there: it came with the driver.
  expect(host.sent(PICK_FOR_OWNER)).toEqual([
    expect.objectContaining({...picked, driverUserId: '102938475612', isAdvance: '1'}),
  ]);
});

test('an enterprise picks for one of its drivers', async () => {
  host.login = users.enterprise;
  await open('OrderCysPickingPage', 'perTon');
  await chooseDriver();
  await press('确认抢单');
  // The consent is checked at the press, and without it nothing goes on.
  expect(host.toasts).toEqual(['请勾选阅读并勾选协议']);
  await press('我已阅读');
  await press('确认抢单');
  expect(host.sent(PICK_FOR_ENTERPRISE)).toEqual([
    expect.objectContaining({...picked, driverMobile: '15037062418'}),
  ]);
});

test('boxes of a container order are picked, two at most', async () => {
  host.login = users.enterprise;
  await open('OrderCysContainerPickingPage', 'container');
  await chooseDriver();
  // The count starts at 0, which gives the first message. Three additions make 3, over the limit
  // of 2, which gives the second. One box less makes 2, and only that press sends a request, with
  // heavy '2'.
  await press('确认抢单');
  for (const _box of [1, 2, 3]) await press(screen.getByLabelText('增加'));
  await press('确认抢单');
  await press(screen.getByLabelText('减少'));
  await press('确认抢单');
  expect(host.toasts).toEqual(['箱数不能为0！', '最多摘单2箱！']);
  expect(host.sent('oms-app/order/bigCarrier/bigCarrierHugeOrderDelist')).toEqual([
    expect.objectContaining({orderId: '102506120831082', heavy: '2'}),
  ]);
});

test('boxes can be added once it is known how many are left, though not at first', async () => {
  const CARGO = 'oms-app/order/source/queryContainerHugeOrderCargoData';
  host.login = users.enterprise;
  // Without this answer the form does not know how many boxes are left, so adding one ends in a
  // message.
  host.backEnd.reply(CARGO, () => Promise.reject(new Error('The connection breaks')));
  await open('OrderCysContainerPickingPage', 'container');
  await press(screen.getByLabelText('增加'));
  expect(host.toasts).toEqual(['网络异常，请稍后重试！']);
  host.backEnd.reply(CARGO, {containerName: '40英尺普柜', remainWeight: '5'});
  await press(screen.getByLabelText('增加'));
  screen.getByText('40英尺普柜 剩余5箱');
  // The count is 1 after two presses, so the one that failed added nothing.
  screen.getByText('1');
});

describe('a premium bid', () => {
  test('takes the place of the pick', async () => {
    await openAsCarrier({premiumBidEntry: '1'});
    await offerPremium();
    // The bid goes out before the signature, unlike the pick, which follows it.
    expect(host.sent(BID)).toEqual([
      expect.objectContaining({premiumAmount: '3', premiumValidityHours: '2', platformDispatchMoney: '36'}),
    ]);
    await webPage.say('signContract');
    await wait(600);
    expect(pages().at(-1)).toBe('PremiumBidSuccessPage');
    expect(tapped()).not.toContain('qdy_qrqd');
    expect(host.sent(PICK)).toEqual([]);
  });

  test('goes out only with a fee of its own, which the user has seen', async () => {
    const fee = {platformSelectedFlag: '2'};
    // The fee is refused only when the query names a premium. The 36 for the plain pick is
    // therefore known, but must not stand in for the fee of the bid.
    host.backEnd.reply(FEE, ({premiumCarrierMoney}) =>
      premiumCarrierMoney ? refuse('1111', '系统繁忙') : {...fee, platformDispatchMoney: '36'},
    );
    await openAsCarrier({premiumBidEntry: '1'});
    await offerPremium();
    expect(host.toasts.at(-1)).toBe('平台调度费不可为空');
    host.backEnd.reply(FEE, {...fee, platformDispatchMoney: '41'});
    // This press brings the fee of 41 and shows it, but sends nothing, because the user had not
    // seen it. Only the next press sends the bid with 41.
    await press('确认加价');
    expect(host.sent(BID)).toEqual([]);
    screen.getByText('41 元/车');
    await press('确认加价');
    expect(host.sent(BID)).toEqual([expect.objectContaining({platformDispatchMoney: '41'})]);
  });

  test('for a part of an order costs the fee for that part', async () => {
    host.backEnd.reply('oms-app/order/carrier/queryPresetPlanByHugeOrderId', {plans: []});
    // The fee is twice the quantity, and a query without one counts as 0. So 20 gives 40, which
    // shows that the fee follows the typed part.
    host.backEnd.reply(FEE, ({heavy = '0'}) => ({
      platformSelectedFlag: '2',
      platformDispatchMoney: String(Number(heavy) * 2),
    }));
    await open('OrderCyrPickingPage', 'batch', {premiumBidEntry: '1'});
    await chooseVehicle();
    for (const place of screen.getAllByText('我已阅读').keys()) await press('我已阅读', place);
    await type('预计承载吨位(吨)', '20');
    await press('我要加价');
    await press('+3元/吨');
    screen.getByText('40 元/车');
    await press('加价有效时间');
    await press('2小时');
    await press('确认加价');
    expect(host.sent('oms-app/order/carrier/carrierPremiumBidHugeOrder')).toEqual([
      expect.objectContaining({heavy: '20', platformDispatchMoney: '40'}),
    ]);
  });

  test('adds to the listed price, where the payee has none of his own', async () => {
    // The payee's own price is blank, so the raise must start from the listed one. The raise is
    // per ton, while the sum shown is for the vehicle.
    host.backEnd.reply('oms-app/order/source/querySourceInfoToDelistPage', {priceForSelected: ''});
    await openAsCarrier({premiumBidEntry: '1'});
    await press('我要加价');
    await press('+3元/吨');
    screen.getByText('4090.50 元/车');
  });

  test('is a whole number: 12.5 does not become 125', async () => {
    await openAsCarrier({premiumBidEntry: '1'});
    await press('我要加价');
    await press('加价有效时间');
    await press('2小时');
    // If the point were dropped, 125 would lie between 1 and 1000 and pass. The input has to be
    // refused as 12.5 instead.
    await typeKeys('本次加价', '12.5');
    await press('确认加价');
    expect(host.toasts).toEqual(['加价金额请输入1-1000整数']);
    expect(host.sent(BID)).toEqual([]);
  });

  test('that was refused leaves nothing for the next pick', async () => {
    host.backEnd.reply(BID, refuse('1111', '加价金额过高'));
    await openAsCarrier({premiumBidEntry: '1'});
    await offerPremium();
    screen.getByText('加价金额过高');
    await press('确定');
    await pickAndSign();
    // If the premium had stayed in the form, the second press would have sent another bid in place
    // of the pick.
    expect(host.sent(BID)).toHaveLength(1);
    expect(host.sent(PICK)).toHaveLength(1);
  });
});
