/*
 * Drives the picking page and the page for loading dates against a scripted back end, and checks
 * which quantity, plan and plan flag a batch order is picked with. Replies are set first, then the
 * page is opened and worked by its visible texts, and what was sent or shown is compared. The
 * first group has no loading dates, the second has the shipper's, and the tests after it cover the
 * date page by itself and the days that the platform offers.
 */
import {refuse} from '../../../../host/backEnd/reply';
import {sampleSource} from '../../../../host/backEnd/story/sources';
import {host, openScreen, press, screen, type, typeKeys, wait} from '../../../../host/testing/openScreen';
import {webPage} from '../../../../host/testing/webPage';

const PICK_PART = 'oms-app/order/carrier/carrierHugeOrderDelist';
const DEMANDS = 'oms-app/carrier/common/queryCorvelOrderInfo';
const LIMIT = 'oms-app/carrier/common/queryDepositInfo4BatchGoods';
const PLANS = 'oms-app/order/carrier/queryPresetPlanByHugeOrderId';
const FEE = 'oms-app/order/platformSelected/queryPlatformDispatchFeeTrialCalculation';
const PLATFORM_PLANS = 'oms-app/order/platformSelected/queryPlatformSelectedPresetPlan';

const LABEL = '预计承载吨位(吨)';

/**
 * The given fields override the sample batch order. A vehicle is chosen here as well, so that the
 * tests can go straight to the quantity.
 */
const open = async (order: object = {}) => {
  await openScreen(
    'OrderCyrPickingPage',
    {data: JSON.stringify({...sampleSource('batch'), ...order}), scene: 1},
    () => {},
  );
  await press('选择我的车辆');
  await press('豫N58206');
};

/**
 * The pick goes out after the web page reports the signature, hence the message and the wait
 * before a test looks at what was sent.
 */
const pickAndSign = async () => {
  await press('我已阅读');
  await press('确认抢单');
  await webPage.say('signContract');
  await wait(600);
};

describe('how much of a batch order is taken', () => {
  // An empty list of plans makes the weight row a field to type in; with dates it would open the
  // date page instead.
  beforeEach(() => host.backEnd.reply(PLANS, {plans: []}));

  test('is typed, up to a limit that stays while it is asked for again', async () => {
    await open();
    await press('确认抢单');
    expect(host.toasts).toEqual(['请填写预计承载吨位']);
    // Replies are held back while 4 grows to 400, so the field has to keep the typed text without
    // a new limit.
    host.faults.late = 3000;
    await type(LABEL, '4');
    await typeKeys(LABEL, '00');
    screen.getByDisplayValue('400');
    // The press asks for the limit again and needs its answer to refuse the 400.
    host.faults.late = 0;
    await press('确认抢单');
    expect(host.toasts.at(-1)).toMatch(/^不得超过[\d.]+吨$/);
    await type(LABEL, '4');
    await pickAndSign();
    // Flag "1" goes with a pick that has neither a plan nor dates to choose from.
    expect(host.sent(PICK_PART)).toEqual([expect.objectContaining({heavy: '4', orderPlanFlag: '1'})]);
  });

  // Nothing is typed in these cases. The demand of 28.5 goes before the proposed 30, and at one
  // price for the vehicle its full 32 stands in for a missing quantity.
  test.each([
    ['as the shipper proposes', {vehicleWeightStr: '30'}, {}, '30'],
    ['as he demands', {vehicleWeightStr: '30'}, {vehicleUnitWeight: 28.5}, '28.5'],
    ['a vehicle full, at one price for it', {freightType: '0', vehicleWeight: '32'}, {}, '32'],
  ])('is %s', async (_how, order, demands, heavy) => {
    host.backEnd.reply(DEMANDS, {...demands});
    await open(order);
    await pickAndSign();
    expect(host.sent(PICK_PART)).toEqual([expect.objectContaining({heavy})]);
  });

  // A demand of 0 leaves the quantity open. The typed "0" still counts as an entry, so the
  // vehicle's 33 does not replace it and the press refuses it. After either refusal a corrected 20
  // has to go through.
  test.each([
    ['above nothing', {}, {vehicleUnitWeight: 0}, '0', '请填写预计承载吨位'],
    ['within the limit, also at one price for the vehicle', {freightType: '0'}, {}, '200', /^不得超过/],
  ])('is %s', async (_how, order, demands, wrong, words) => {
    host.backEnd.reply(DEMANDS, {...demands});
    await open({vehicleWeight: '33', ...order});
    await type(LABEL, wrong);
    await press('我已阅读');
    await press('确认抢单');
    expect(host.toasts.at(-1)).toMatch(words);
    await type(LABEL, '20');
    await press('确认抢单');
    await webPage.say('signContract');
    await wait(600);
    expect(host.sent(PICK_PART)).toEqual([expect.objectContaining({heavy: '20'})]);
  });

  // The waits give the estimate time to follow the typed text, first to appear and then to go.
  test('has to be there for an estimate', async () => {
    await open();
    await type(LABEL, '20');
    await wait(500);
    screen.getByText('运费预计');
    await type(LABEL, '');
    await wait(500);
    expect(screen.queryByText('运费预计')).toBeNull();
  });

  // The limit depends on the payee, so the typed 31.5 is dropped when he changes.
  test('is asked for again for another payee', async () => {
    await open();
    await type(LABEL, '31.5');
    await press('摘牌人');
    await press('陈国强');
    await press('确定');
    expect(screen.queryByDisplayValue('31.5')).toBeNull();
  });
});

describe('with loading dates of the shipper’s', () => {
  test('their limit holds', async () => {
    // This 60 belongs to the query for orders without dates. The hint has to show 49, from the
    // query that is used once dates are set.
    host.backEnd.reply(LIMIT, {carrierMaxWeightOrVolume: '60'});
    await open();
    screen.getByText('预计承运不得超过49吨');
  });

  test('a quantity beyond it does not go out', async () => {
    // The date page accepts 45, and the refusal comes at the press on the picking page, where the
    // limit of 40 is checked.
    host.backEnd.reply('oms-app/carrier/common/queryPresetHugeOrderConfig', {carrierMaxWeightOrVolume: '40'});
    await open();
    await press(LABEL);
    await press('2025-06-13');
    await type('承载吨位', '45');
    await press('确认承载吨位');
    await press('确认抢单');
    expect(host.toasts).toEqual(['不得超过40吨']);
  });

  // The date page itself refuses 95 as more than what remains. The accepted 31.5 then replaces the
  // proposed 30, and the plan's id turns the flag to "2".
  test('one is chosen, and the quantity with it', async () => {
    await open({vehicleWeightStr: '30'});
    await press(LABEL);
    await press('2025-06-13');
    await type('承载吨位', '95');
    await press('确认承载吨位');
    screen.getByText('您填的吨位已超出剩余吨位，请刷新后重新填写');
    await press('确定');
    await type('承载吨位', '31.5');
    await press('确认承载吨位');
    await pickAndSign();
    expect(host.sent(PICK_PART)).toEqual([
      expect.objectContaining({heavy: '31.5', planId: '7719024', orderPlanFlag: '2'}),
    ]);
  });

  // A failed query must not pass for an order without plans: the row still leads to the date page,
  // and that page must not say that there are none.
  test('nothing is taken before they are known, and they are asked for again', async () => {
    host.backEnd.reply(PLANS, refuse('1111', '系统繁忙'));
    await open();
    await press(LABEL);
    screen.getByText('系统繁忙');
    await press('确定');
    await press('2025-06-13');
    expect(screen.queryByText(/当前暂无发货计划/)).toBeNull();

    const plan = {planDayStr: '2025-06-13'};
    // Confirming asks anew. Two plans share the day, with 7 and 90 left, and the page has to show
    // the 90.
    host.backEnd.reply(PLANS, {
      cargoCategory: '1',
      plans: [
        {...plan, remainWeight: '7'},
        {...plan, remainWeight: '90'},
      ],
    });
    await press('确认承载吨位');
    screen.getByText('（剩余：90吨）');
  });
});

test('a day for which all vehicles are found says so', async () => {
  const choose = jest.fn();
  // For plans of this type the remainder counts vehicles: 0 refuses the first day, while 3 on the
  // second lets one vehicle's 32 be taken, not 3.
  const plan = {planType: '2', unitWeight: '32'};
  host.backEnd.reply(PLANS, {
    plans: [
      {...plan, planDayStr: '2025-06-13', remainWeight: '0'},
      {...plan, planDayStr: '2025-06-14', remainWeight: '3'},
    ],
  });
  await openScreen('DetailLoadGoodsPage', {hugeOrderId: '1'}, choose);
  await press('2025-06-13');
  await press('确认承载吨位');
  screen.getByText('此装货日期已无车辆需求，请刷新后重新选择其他日期');
  await press('确定');
  await press('2025-06-14');
  await press('确认承载吨位');
  expect(choose).toHaveBeenCalledWith(expect.objectContaining({planDayStr: '2025-06-14'}), '32');
});

test('an order without loading dates can still be given one', async () => {
  const choose = jest.fn();
  // With null for the plans the remainder comes from the total, and the page hands back a plan of
  // type 3 that carries the typed 12.
  host.backEnd.reply(PLANS, {cargoCategory: 1, totalRemainWeight: 90, plans: null});
  await openScreen('DetailLoadGoodsPage', {hugeOrderId: '1'}, choose);
  screen.getByText('（剩余：90吨）');
  await type('承载吨位', '12');
  await press('确认承载吨位');
  expect(choose).toHaveBeenCalledWith(expect.objectContaining({planType: 3, planWeight: '12'}), '12');
});

test('of the loading days that the platform has chosen one is taken, with its quantity', async () => {
  // The platform's days count when this flag is "1" and their list is not empty; both replies are
  // needed.
  host.backEnd.reply(FEE, {platformSelectedFlag: '1', platformDispatchMoney: '36'});
  host.backEnd.reply(PLATFORM_PLANS, {
    vehicleWeight: 31.5,
    plans: [
      {planId: '1', planDayStr: '2025-06-13', remainWeight: '3', unitWeight: 32},
      {planId: '2', planDayStr: '2025-06-14', remainWeight: 4},
    ],
  });
  await open();
  await press('确认抢单');
  expect(host.toasts).toEqual(['请选择装货时间']);
  // The second press replaces the first choice. Its plan has no weight of its own, so the 31.5
  // given for the vehicle is sent instead of the first day's 32.
  await press('06-13');
  await press('06-14');
  await pickAndSign();
  expect(host.sent(PICK_PART)).toEqual([
    expect.objectContaining({heavy: '31.5', planId: '2', orderPlanFlag: '2'}),
  ]);
});
