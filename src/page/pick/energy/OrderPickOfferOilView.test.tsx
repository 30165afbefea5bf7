/*
 * Plays the energy share through whole screens, from opening an order to the request that goes
 * out. Each test first sets what the simulated back end replies, then presses and types like a
 * user, and at last looks at the texts, the toasts or the bodies kept by host.sent. A reply holds
 * from the moment it is set, so its place among the presses matters: several tests replace one
 * halfway to imitate terms that change or get lost. Waits give delayed requests and late answers
 * time to arrive.
 */
import {refuse} from '../../../../host/backEnd/reply';
import {users} from '../../../../host/backEnd/story/people';
import {sampleSource} from '../../../../host/backEnd/story/sources';
import {fillInBid, openSource} from '../../../../host/testing/bids';
import {late} from '../../../../host/testing/late';
import {
  goBack,
  host,
  openScreen,
  pages,
  press,
  screen,
  tap,
  type,
  wait,
} from '../../../../host/testing/openScreen';
import {webPage} from '../../../../host/testing/webPage';

const PICK = 'oms-app/order/carrier/carrierOrderDelist';
const CONFIG = 'oms-app/carrier/common/queryOrderConfig';
const ACCEPTED = 'oms-app/carrier/common/queryCheckDelistOrderOilCard';

const percents = [{value: '10'}, {value: '20'}];
/**
 * The common offer with a free choice of 10 or 20. Tests spread it and override single fields,
 * above all oilStatus, which decides whether the share comes on the form, at the press or after
 * the pick.
 */
const free = {sdOilCardFlag: '1', oilStatus: '2', oilPercents: percents};
const order = {data: JSON.stringify(sampleSource('perTon')), scene: 1};

/**
 * Gives the same extra fields to every vehicle of the story. It has to run before a vehicle is
 * chosen, or the screen works with the old list.
 */
const vehiclesWith = (more: object) => {
  const vehicles = host.backEnd.story.vehicles.map(vehicle => ({...vehicle, ...more}));
  host.backEnd.reply('oms-app/carrier/common/queryVehicleNew', {rootArray1: vehicles, rootArray2: []});
};

const chooseVehicle = async () => {
  await press('选择我的车辆');
  await press('豫N58206');
};

const open = async () => {
  await openScreen('OrderCyrPickingPage', order, () => {});
  await chooseVehicle();
};

/**
 * Toggles, so a call on a share that is already taken gives it up again.
 */
const tick = () => press(screen.getByRole('checkbox', {name: '优惠加油/气'}));

/**
 * The order goes out only after the contract page has reported the signature. Tests in which a
 * notice has to be closed in between write these steps out themselves.
 */
const pickAndSign = async () => {
  await press('确认抢单');
  await webPage.say('signContract');
  await wait(600);
};

// No box is ticked and no agreement accepted before the pick: the part in electricity goes out by
// itself, and the oil flag stays "0".
test('an electric vehicle gets its part in electricity, also in the trial, and hears of no oil', async () => {
  vehiclesWith({fuelType: '3', fuelTypeStr: '3'});
  host.backEnd.reply(CONFIG, {...free, oilStatus: ''});
  await open();
  screen.getByText('优惠加电/新能源');
  await pickAndSign();
  expect(host.sent(PICK)).toEqual([
    expect.objectContaining({haveSupportSdOilCard: '0', electricityType: '2', electricityRatio: '20'}),
  ]);
  expect(pages().at(-1)).toBe('OrderPickSuccessPage');
});

// The common terms list only 10 and 20, so pressing 35% can succeed only if the second reply has
// replaced them.
test('the rules for light vehicles take the place of the common ones', async () => {
  host.backEnd.reply(CONFIG, {...free, strongOilFlag: '1', oilFlagLoad: '40'});
  host.backEnd.reply('oms-app/carrier/common/queryStrongOilFlag', {
    sdOilCardFlag: '1',
    oilPercents: [{value: '35'}],
  });
  await open();
  await tick();
  await press('兑换油品比例');
  await press('35%');
  await press('我已阅读');
  await press('确认抢单');
  await press('我知道了');
  await webPage.say('signContract');
  await wait(600);
  expect(host.sent(PICK)).toEqual([expect.objectContaining({sdOilCardRatio: '35'})]);
});

// The recommendation has ticked the box already, so the tap on it declines the share.
test('a user who declines a recommended share and presses at once takes the order without it', async () => {
  host.backEnd.reply(CONFIG, {...free, recommendOilCardFlag: '1', recommendOilCardRatio: '10'});
  await open();
  await press('我已阅读');
  await tap(screen.getByRole('checkbox', {name: '优惠加油/气'}));
  await pickAndSign();
  expect(host.sent(PICK)).toEqual([expect.objectContaining({haveSupportSdOilCard: '0'})]);
});

// Nothing is ticked here, and still the check goes out, with an empty ratio. Its refusal must keep
// the order itself from being sent.
test('the back end can refuse an order without a share, too', async () => {
  host.backEnd.reply(ACCEPTED, refuse('1111', '该货源须配置油气品'));
  await open();
  await press('确认抢单');
  screen.getByText('该货源须配置油气品');
  expect(host.sent(PICK)).toEqual([]);
  expect(host.sent(ACCEPTED)).toEqual([
    expect.objectContaining({sdOilCardFlag: '1', oilCardOrGas: '1', sdOilCardRatio: ''}),
  ]);
});

// The suggestion takes the share, and the check of it is then held back by late. Unticking in that
// gap makes the checked order differ from the form, so the user has to submit anew.
test('a share that is left again while the back end still looks at it does not go out', async () => {
  host.backEnd.reply(CONFIG, free);
  host.backEnd.reply('oms-app/carrier/common/queryCheckOrderOilCardToSave', {isOrderOilCardToSave: '1'});
  host.backEnd.reply(ACCEPTED, late({carrierOrderOilCardType: '0'}));
  await open();
  await press('确认抢单');
  await press('一键配置');
  await wait(500);
  await goBack(); // closes the wait overlay
  await tick();
  await wait(3000);
  await press('我知道了');
  screen.getByText('您刚修改了订单信息，请确认后重新提交');
});

// Only the last request counts, as earlier ones may have gone out before the fee was known.
test('what a share earns is asked with the fee that the platform keeps', async () => {
  await open();
  await tick();
  await wait(600);
  const asked = host.sent('oms-app/carrier/common/queryAwardOilCardMoneyFun');
  expect(asked.at(-1)).toMatchObject({dispatchMoney: '36', fuelType: '2'});
});

// Covers three inputs: an empty amount and one with decimals are refused with different toasts,
// and 300 goes out unchanged.
test('an amount goes out as it was typed, or not at all', async () => {
  host.backEnd.reply(CONFIG, {...free, oilFixedQuotaSwitch: '2', defaultOilCardMoneyStr: '500'});
  await open();
  await tick();
  await press('我已阅读');
  await press('按固定额度兑换油品');
  await type('兑换油品金额', '');
  // This mode is chosen already, so the press must not bring the default of 500 back into the
  // cleared field.
  await press('按固定额度兑换油品');
  await press('确认抢单');
  expect(host.toasts.at(-1)).toBe('请输入额度');
  // Typed step by step as on a keyboard. If the point got lost on the way, 12.5 would end as 125
  // and pass as a whole number.
  for (const typed of ['1', '12', '12.', '12.5']) await type('兑换油品金额', typed);
  await press('确认抢单');
  expect(host.toasts.at(-1)).toBe('固定额度必须为大于0的正整数，请重新录入');
  await type('兑换油品金额', '300');
  await press('确认抢单');
  await press('我知道了');
  await webPage.say('signContract');
  await wait(600);
  expect(host.sent(PICK)).toEqual([
    expect.objectContaining({oilCalculateType: '2', oilFixedCredit: '300', haveSupportSdOilCard: '1'}),
  ]);
});

// While the share is only offered, the mode buttons change nothing, so the row for the ratio is
// still there to press. Picking a percentage is what ticks the box.
test('a share is not taken by choosing between a ratio and an amount', async () => {
  host.backEnd.reply(CONFIG, {...free, oilFixedQuotaSwitch: '2'});
  await open();
  await press('按固定额度兑换油品');
  expect(screen.getByRole('checkbox', {name: '优惠加油/气'})).not.toBeChecked();
  await press('兑换油品比例');
  await press('20%');
  expect(screen.getByRole('checkbox', {name: '优惠加油/气'})).toBeChecked();
});

// The steps of open are written out because the reply has to change between the opening and the
// choice of the vehicle.
test('an offer that was lost at the opening comes with the vehicle', async () => {
  host.backEnd.reply(CONFIG, refuse('1111', '系统繁忙'));
  await openScreen('OrderCyrPickingPage', order, () => {});
  expect(screen.queryByText('优惠加油/气')).toBeNull();
  host.backEnd.reply(CONFIG, {sdOilCardFlag: '2', sdOilCardRatio: '20'});
  await chooseVehicle();
  screen.getByText('20%');
});

// The promise stays pending until host.perform calls answer, which puts the usual ratio of 10
// after the user's choice of 20. The reply is set after the opening, so that it is the question
// after the pick that hangs.
test('the usual ratio, when it comes late, leaves what was chosen after the pick', async () => {
  host.backEnd.reply(CONFIG, {...free, oilStatus: '0'});
  vehiclesWith({fuelType: '2', fuelTypeStr: '2'});
  let answer = () => {};
  await open();
  host.backEnd.reply(
    'oms-app/carrier/common/queryCarrierOilConsumeInfo',
    () => new Promise(resolve => (answer = () => resolve({defaultOilCardRatio: '10'}))),
  );
  await pickAndSign();
  await press('兑换油品比例');
  await press('20%');
  await host.perform(answer);
  screen.getByText('20%');
  await press('我已阅读');
  await press('确认兑换');
  expect(host.sent('oms-app/carrier/common/addDelistOilCard')).toEqual([
    expect.objectContaining({sdOilCardRatio: '20', oilCalculateType: '1', configOilPlan: '3'}),
  ]);
});

// Nothing is pressed after the second reply is set: the offer has to appear because the terms are
// asked for again by themselves.
test('the user is told why nothing is offered after the pick, and a later offer still comes', async () => {
  host.backEnd.reply(CONFIG, {...free, oilStatus: '0'});
  vehiclesWith({fuelType: '2', fuelTypeStr: '2'});
  await open();
  host.backEnd.reply(CONFIG, refuse('1111', '正在计算优惠'));
  await pickAndSign();
  expect(host.toasts).toContain('正在计算优惠');
  host.backEnd.reply(CONFIG, {...free, oilStatus: '0'});
  await wait(2000);
  screen.getByText('兑换油品比例');
});

test('a user who drives for an owner and bids once more may take what the owner allows', async () => {
  host.login = {...users.carrier, carrierBossId: users.boss.userId};
  await openScreen('OrderCyrOfferPage', {...order, action: 'offer_cancle_again'}, () => {});
  screen.getByText('优惠加油/气');
});

// The vehicle is known only after 8000 ms, well after the bid is submitted. The 12 belongs to the
// oil terms; reading 20% in electricity shows that the bid waited for the fuel type.
test('a repeated bid waits until it is known what its vehicle burns', async () => {
  host.backEnd.reply(CONFIG, {...free, sdOilCardFlag: '2', sdOilCardRatio: '12'});
  host.backEnd.reply(
    'oms-app/carrier/common/queryExpectVehicle',
    late({vehicleId: '1', fuelType: '3'}, 8000),
  );
  await openSource('OrderCyrOfferPage', 'offer', {action: 'offer_cancle_again'});
  await fillInBid('110');
  await press('我已阅读');
  await press('提交期望运价');
  await wait(15_000);
  screen.getByText('此运单部分运费（20%）将以电 / 新能源金额结算，请确认。');
});

test('the share in oil depends on the payee, and one that was declined stays declined', async () => {
  const RECOMMENDED = {...free, recommendOilCardFlag: '1', oilPercents: [{value: '15'}, {value: '20'}]};
  // Answers by the weight in the request: 30 tons get a recommendation of 20, anything up to 25
  // gets 15. The new recommendation must not tick the box that the user has cleared.
  host.backEnd.reply(CONFIG, ({heavy}) => ({
    ...RECOMMENDED,
    recommendOilCardRatio: Number(heavy) > 25 ? '20' : '15',
  }));
  host.backEnd.reply('oms-app/order/carrier/queryPresetPlanByHugeOrderId', {plans: []});
  await openScreen('OrderCyrPickingPage', {...order, data: JSON.stringify(sampleSource('batch'))}, () => {});
  const box = () => screen.getByRole('checkbox', {name: '优惠加油/气'});
  expect(box()).toBeChecked();
  await press(box());
  await type('预计承载吨位(吨)', '30');
  await wait(500);
  expect(box()).not.toBeChecked();

  // The terms are asked for again when the payee changes. As that fails, the offer for the former
  // payee must not stay on the form.
  host.backEnd.reply(CONFIG, refuse('1111', '系统繁忙'));
  await press('摘牌人');
  await press(users.boss.memberName!);
  await press('确定');
  expect(screen.queryByText('优惠加油/气')).toBeNull();
});

// The choice comes up only at the press, when the agreement cannot have been accepted yet. The
// first press therefore ends in a toast with 20% now on the form, and a second one sends the
// order.
test('in the trial, too, a share that is chosen at the press needs its agreement', async () => {
  host.backEnd.reply(CONFIG, {...free, oilStatus: '1'});
  host.backEnd.reply('oms-app/carrier/oilCard/queryCarrierOilCardRewardInfo', {
    rebateList: ['0', '10', '20'].map(oilCardPercent => ({oilCardPercent, oilRebateMoney: '130'})),
  });
  await open();
  await press('确认抢单');
  await press('20%');
  await press('确认选择');
  await wait(500);
  expect(host.toasts.at(-1)).toBe('请勾选阅读并勾选协议');
  screen.getByText('20%');
  await press('我已阅读');
  await pickAndSign();
  expect(host.sent(PICK)).toEqual([
    expect.objectContaining({haveSupportSdOilCard: '1', sdOilCardRatio: '20', selectOilType: '1'}),
  ]);
});

// Consent is given before the events, so a missing consent cannot be the reason that nothing goes
// out.
test('an event of the host for another pick takes no oil for this order', async () => {
  host.backEnd.reply(CONFIG, {...free, oilStatus: '0'});
  vehiclesWith({fuelType: '2', fuelTypeStr: '2'});
  await open();
  await pickAndSign();
  await press('我已阅读');
  await host.sendEvent({eventName: 'pageToJumpKey', page: 'OrderPickSuccessPage', data: '{}'});
  await host.sendEvent({eventName: 'event_pick_success_page', data: '', page: ''});
  expect(host.sent('oms-app/carrier/common/addDelistOilCard')).toEqual([]);
});

// A new recommendation of 10 arrives after the user chose 20, and must not replace it. The event
// then starts the exchange, which stops at the missing consent; only the button pressed after
// consenting sends it.
test('after the pick, too, the ratio stays as chosen, and goes out only with his consent', async () => {
  const EXCHANGE = 'oms-app/carrier/common/addDelistOilCard';
  const recommended = {...free, oilStatus: '0', recommendOilCardFlag: '1', recommendOilCardRatio: '10'};
  host.backEnd.reply(CONFIG, {...free, oilStatus: '0'});
  vehiclesWith({fuelType: '2', fuelTypeStr: '2'});
  await open();
  await pickAndSign();
  await press('兑换油品比例');
  await press('20%');
  host.backEnd.reply(CONFIG, recommended);
  await wait(2500);
  await host.sendEvent({eventName: 'event_pick_success_page', data: '', page: ''});
  expect(host.toasts.at(-1)).toBe('请勾选阅读并勾选协议');
  expect(host.sent(EXCHANGE)).toEqual([]);
  await press('我已阅读');
  await press('确认兑换');
  expect(host.sent(EXCHANGE)).toEqual([expect.objectContaining({sdOilCardRatio: '20'})]);
});
