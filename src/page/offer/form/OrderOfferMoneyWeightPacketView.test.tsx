/*
 * Plays a bid through the bid pages against a simulated back end, from typing a price to the
 * request that goes out. A test sets answers with `host.backEnd.reply`, opens a page, types and
 * presses, then looks at toasts, texts, the page on top or the bodies that were sent. When an
 * answer is set matters: before the page opens it feeds the rows, while one set right before the
 * press reaches the checks that ask again. An empty or one-element list from `host.sent` also
 * proves that the refused presses sent nothing.
 */
import {refuse} from '../../../../host/backEnd/reply';
import {users} from '../../../../host/backEnd/story/people';
import {sampleSource} from '../../../../host/backEnd/story/sources';
import {chooseBidder, chooseFirst, fillInBid, openSource, signContract} from '../../../../host/testing/bids';
import {
  goBack,
  host,
  openScreen,
  pages,
  press,
  screen,
  type as typeInto,
  typeKeys,
  wait,
} from '../../../../host/testing/openScreen';
import {late} from '../../../../host/testing/late';

const BID = 'oms-app/order/carrier/carrierOrderBidding';
const BATCH_BID = 'oms-app/order/carrier/carrierBatchGoodsOrderBidding';
const OWNERS_BID = 'oms-app/order/bossCarrier/bossSelfBidding';
const CAP = 'oms-app/order/carrier/checkExclusiveVehicle';
const VALIDITY = 'oms-app/carrier/common/getExpectValidityTimeListAndBiddingCount';

test('what is wrong with a bid is said, and nothing goes out', async () => {
  host.backEnd.reply(CAP, {blockPrice: '112'});
  await openSource('OrderCyrOfferPage', 'offer');
  await press('提交期望运价');
  await press(users.carrier.memberName!);
  await press('确定');
  screen.getByText(users.carrier.memberName!);
  await typeInto('单价(不含税)', '125');
  await press('承运车辆');
  await press('豫N58206');
  await press('提交期望运价');
  // Two matches, since the cap shows in the notice above the row and again as the row's error: 125
  // is more than 112.
  expect(screen.getAllByText('报价不得高于112元')).toHaveLength(2);
  await typeInto('单价(不含税)', '111.5');
  await press('提交期望运价');
  await chooseFirst('报价有效期');
  await press('提交期望运价');
  // The price of 125 was refused in its row without a toast. With 111.5 the next press stops at
  // the missing validity, and the one after it at the missing arrival time.
  expect(host.toasts).toEqual(['请选择报价有效期', '请选择报到厂时间']);
  expect(host.sent(BID)).toEqual([]);
});

test('a price above the cap is told while it is typed, and never becomes a tenth of it', async () => {
  await openSource('OrderCyrOfferPage', 'offer', {action: 'offer_again'});
  await typeKeys('单价(不含税)', '145');
  // The field must keep all three digits. If it dropped the one that breaks the cap, 14 would
  // remain, pass the check against 130 and go out as the bid.
  screen.getByDisplayValue('145');
  await wait(400);
  expect(screen.getAllByText('报价不得高于130元')).toHaveLength(2);
  await chooseFirst('报价有效期');
  await press('提交期望运价');
  await wait(600);
  expect(pages().at(-1)).toBe('OrderCyrOfferPage');
  await typeInto('单价(不含税)', '130');
  await press('提交期望运价');
  await signContract();
  // The cap itself is a valid price, as only a price greater than it is refused: 130 passes where
  // 145 did not.
  expect(host.sent(BID)).toEqual([expect.objectContaining({carrierMoney: '130'})]);
});

test('what depends on the price is asked for once the user pauses', async () => {
  await openSource('OrderCyrOfferPage', 'offer');
  await typeKeys('单价(不含税)', '120');
  await wait(400);
  const prices = host
    .sent('oms-app/carrier/common/queryCarrierBondMoney')
    .map(body => body?.carrierBidingMoney);
  // One request comes from the empty price and one from the finished one. The steps between, "1"
  // and "12", must not be asked for.
  expect(prices).toEqual(['', '120']);
});

test('the cap of a vehicle that was chosen a moment ago holds, too', async () => {
  host.login = users.boss;
  // With this request refused, the page has no cap for the vehicle, so the press has to ask for it
  // again.
  host.backEnd.reply(CAP, refuse('1111', '系统繁忙'));
  await openSource('OrderBossOfferPage', 'offer', {action: 'offer_again'});
  await fillInBid('118');
  host.backEnd.reply(CAP, {blockPrice: '112'});
  await press('提交期望运价');
  // `getByText` accepts a single match: the refusal stands in the price row, while the notice
  // still goes by the cap known before the press.
  screen.getByText('报价不得高于112元');
  expect(pages().at(-1)).toBe('OrderBossOfferPage');
});

test('the user types the price where the order should set it, but has none', async () => {
  host.backEnd.reply('oms-app/carrier/common/queryOrderModifyBiddingPriceType', {biddingPriceType: '1'});
  // Type "1" fixes the price only together with a `blockMoney`. With an empty one the input stays,
  // otherwise the user would face an empty price that he cannot change.
  const order = {...sampleSource('offer'), blockMoney: ''};
  await openScreen('OrderCyrOfferPage', {data: JSON.stringify(order), scene: 1}, () => {});
  await typeInto('单价(不含税)', '110');
  screen.getByDisplayValue('110');
});

test('a bid cannot end before it is made', async () => {
  await openSource('OrderCyrOfferPage', 'offer', {action: 'offer_again'});
  await fillInBid('110');
  // The clock moves on after the validity was chosen, so a time that was valid when picked has
  // passed by the press.
  jest.setSystemTime(new Date('2025-06-13T01:30:00+08:00'));
  await press('提交期望运价');
  expect(host.toasts).toEqual(['报价有效期已过，请重新选择']);
  screen.getByText('报价有效期已过，请重新选择');
  await chooseFirst('报价有效期');
  await press('提交期望运价');
  await signContract();
  // Hours 02 to 09 lie after the moved clock of 01:30, so the choice made anew is sent and not the
  // expired one.
  expect(host.sent(BID)).toEqual([
    expect.objectContaining({expectValidityTime: expect.stringMatching(/^2025-06-13 0[2-9]/)}),
  ]);
});

test('a price that is typed while the bid is checked does not go out with the fee of another', async () => {
  host.login = users.boss;
  host.backEnd.reply(CAP, refuse('1111', '系统繁忙'));
  // The fee is a hundredth of the price, which shows in the sent body which price it was worked
  // out for: 118 gives 1.18, 90 gives 0.9.
  host.backEnd.reply(
    'oms-app/order/platformSelected/queryPlatformDispatchFeeTrialCalculation',
    ({carrierBiddingMoney}) => ({
      platformSelectedFlag: '2',
      platformDispatchMoney: String(Number(carrierBiddingMoney) / 100),
    }),
  );
  await openSource('OrderBossOfferPage', 'offer', {action: 'offer_again'});
  await fillInBid('118');
  // The late answer keeps the check of 118 open long enough to type another price in the meantime.
  host.backEnd.reply(CAP, late({blockPrice: '130'}));
  await press('提交期望运价');
  await goBack(); // closes the wait overlay
  await wait(2800); // until right before the answer
  await typeInto('单价(不含税)', '90');
  await wait(5000);
  await press('确定');
  await press('提交期望运价');
  await wait(5000);
  await signContract();
  // Price and fee must belong together: 90 with 0.9, not with the 1.18 of the price that was being
  // checked. The single entry shows that the first press sent no bid.
  expect(host.sent(OWNERS_BID)).toEqual([
    expect.objectContaining({carrierMoney: '90', platformDispatchMoney: '0.9'}),
  ]);
});

test('a part of a batch order is bid for in tons', async () => {
  await openSource('OrderCyrOfferPage', 'batch');
  await chooseBidder();
  await press('承运车辆');
  await press('豫N58206');
  await fillInBid('120');
  await chooseFirst('预计到厂需要时长');
  await press('提交期望运价');
  await typeInto('预计承载吨位', '0');
  await press('提交期望运价');
  await typeInto('预计承载吨位', '31.5');
  await press('我已阅读');
  await press('提交期望运价');
  await signContract();
  // An empty tonnage and a typed 0 are refused alike, because the check wants an amount greater
  // than zero.
  expect(host.toasts).toEqual(['请输入报价吨位', '请输入报价吨位']);
  expect(host.sent(BATCH_BID)).toEqual([
    expect.objectContaining({hugeOrderId: '102506120831031', carrierMoney: '120', heavy: '31.5'}),
  ]);
});

test.each([
  ['oms-app/carrier/common/queryOrderModifyBiddingPriceType', {biddingPriceType: '1'}, /^本单报价固定为/],
  ['oms-app/order/common/queryDelistSpecialOrderInfo', {specialOrderType: '1'}, /^报价只能输入整数/],
  ['oms-app/order/source/querySourceInfoToDelistPage', {presetPlanType: '2'}, /^装货时间已更新/],
  ['oms-app/carrier/common/queryDepositInfo4BatchGoods', {carrierMaxWeightOrVolume: '20'}, '不得超过20吨'],
  [VALIDITY, {arriveTimeList: [{dictKey: '1', value: '1小时内'}]}, '请选择报到厂时间'],
])(
  'what a bid has to keep to counts, though it is known at the press only: %s',
  async (path, rule, words) => {
    // The rule is unknown while the form is filled in, as its request fails. It is answered only
    // right before the press, so a check that relied on what the page had loaded would let the bid
    // through.
    host.backEnd.reply(path, refuse('1111', '系统繁忙'));
    // The values are picked to break one rule per row: 120.5 stays below the cap of 130 but is no
    // whole number and not the fixed price, and 30 tons exceed the limit of 20.
    const data = JSON.stringify({...sampleSource('batch'), presetPlanType: '0', blockMoney: '130'});
    await openScreen('OrderCyrOfferPage', {data, scene: 1}, () => {});
    await chooseBidder();
    await press('承运车辆');
    await press('豫N58206');
    await fillInBid('120.5');
    // Without the validity answer there is no list of arrival times, hence no row to choose from.
    if (path !== VALIDITY) await chooseFirst('预计到厂需要时长');
    await typeInto('预计承载吨位', '30');
    await press('我已阅读');
    host.backEnd.reply(path, {...rule});
    await press('提交期望运价');
    screen.getAllByText(words);
    expect(pages().at(-1)).toBe('OrderCyrOfferPage');
  },
);

test('with a loading date of the shipper the bid holds until its end, also when he comes back to it', async () => {
  host.backEnd.reply('oms-app/order/carrier/queryPresetPlanByHugeOrderId', {
    cargoCategory: '1',
    totalRemainWeight: '90',
    plans: [{planId: '7', planType: 1, planDayStr: '2025-06-14', remainWeight: '60'}],
  });
  const order = {...sampleSource('batch'), presetPlanType: '1'};
  await openScreen(
    'OrderCyrOfferPage',
    {data: JSON.stringify(order), scene: 1, action: 'offer_again'},
    () => {},
  );
  const takeDay = async (weight: string) => {
    await press('预计承载吨位');
    await press('14');
    await typeInto('承载吨位', weight);
    await press('确认承载吨位');
  };
  await typeInto('单价(不含税)', '120');
  await takeDay('30');
  await press('预计承载吨位');
  await press('其他装货日期');
  await typeInto('承载吨位', '20');
  await press('确认承载吨位');
  await chooseFirst('报价有效期');
  screen.getByText('2025-06-14 23:00:00'); // a time of his own
  // Going back to the 14th after another date must replace both the 20 tons and the 23:00 chosen
  // meanwhile: 31 tons and the end of that day, 23:59, are sent.
  await takeDay('31');
  await press('我已阅读');
  await press('提交期望运价');
  await signContract();
  expect(host.sent(BID)).toEqual([
    expect.objectContaining({expectWeight: '31', expectValidityTime: '2025-06-14 23:59:00'}),
  ]);
});
