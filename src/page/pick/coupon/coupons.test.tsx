/*
 * Drives the coupon pages and the pick and offer forms through a simulated back end, and checks
 * what reaches the form or goes out with the order. The first group opens the envelope page alone
 * and listens for its event. The tests after it go through whole forms, where a change of price,
 * quantity or payee can make an earlier choice stale. Replies are set before the step that
 * triggers their request, and some tests replace one halfway to tell old answers from new.
 */
import {refuse} from '../../../../host/backEnd/reply';
import {sampleSource} from '../../../../host/backEnd/story/sources';
import {enterprises, users} from '../../../../host/backEnd/story/people';
import {
  goBack,
  host,
  openScreen,
  pageData,
  pages,
  press,
  screen,
  scrollToEnd,
  type,
  wait,
} from '../../../../host/testing/openScreen';
import {webPage} from '../../../../host/testing/webPage';
import {Constant} from '../../../core/Constant';
import {EventBus} from '../../../core/EventBus';

const {orderId} = sampleSource('perTon');
const ENVELOPES = 'oms-app/carrier/common/queryMyCoupon';
const CARGO = 'oms-app/carrier/common/queryMyPolicyCouponApp';
const PLANS = 'oms-app/order/carrier/queryPresetPlanByHugeOrderId';
const PICK_PART = 'oms-app/order/carrier/carrierHugeOrderDelist';
const QUANTITY = '预计承载吨位(吨)';

/** What a coupon screen answers to the form that has opened it. */
const heard = (event: string) => {
  const answers: unknown[] = [];
  // The listener adds to the array that was returned, so a test can start listening before it
  // opens the page and read the answers afterwards.
  const stop = EventBus.getInstance().addListener(event, (answer: unknown) => answers.push(answer));
  stops.push(stop);
  return answers;
};
/**
 * Read only when `heard` runs, by which time the module has loaded, so it may be declared below
 * it.
 */
const stops: (() => void)[] = [];
// `splice(0)` empties the list while handing over its entries, so no listener is stopped again
// after a later test.
afterEach(() => stops.splice(0).forEach(stop => stop()));

describe('red envelopes', () => {
  const envelope = (userCouponId: string, more?: object) => ({userCouponId, couponUnitMoney: '5', ...more});
  // Serves ten envelopes a page, while `applicable` gives the full number. With twelve, page 1
  // holds ten and page 2 the last two.
  const offer = (...rootArray: object[]) =>
    host.backEnd.reply(ENVELOPES, ({nowPage = 1}) => ({
      applicable: rootArray.length,
      rootArray: rootArray.slice((nowPage - 1) * 10, nowPage * 10),
    }));
  const open = (more?: object) => openScreen('UseCouponPage', {orderId, priceMoney: 100, ...more}, () => {});

  // The taps go against the order of the list, yet the ids come out as "31,12". The sum is 5 +
  // 10.5, written with two decimals.
  test('are answered in the order of the list, with their sum', async () => {
    const answers = heard(Constant.event_red_envelope_select);
    offer(envelope('31'), envelope('12', {couponUnitMoney: '10.5'}));
    await open();
    await press('¥ 10.5');
    await press('¥ 5');
    await press('确定');
    expect(answers).toEqual([{couponIds: '31,12', money: '15.50'}]);
    expect(pages()).toEqual(['UnknownPage']);
  });

  // The order is worth 100 and envelope 1 is tapped first. With `minMoney` 80 it leaves 20, so a
  // second that needs 30 is turned down and one that needs 20 just fits. A `maxCount` of 1 leaves
  // no room beside the first, and `haveAllowRepeat` "0" rules out company.
  test.each([
    ['two at most', [{maxCount: '1'}, {maxCount: '1'}], '1'],
    ['one that stands alone', [{}, {haveAllowRepeat: '0'}], '1'],
    ['what the order is worth', [{minMoney: '80'}, {minMoney: '30'}], '1'],
    ['both fit', [{minMoney: '80'}, {minMoney: '20'}], '1,2'],
  ])('go together within their limits: %s', async (_name, [first, second], couponIds) => {
    const answers = heard(Constant.event_red_envelope_select);
    offer(envelope('1', first), envelope('2', {couponUnitMoney: '7', ...second}));
    await open();
    await press('¥ 5');
    await press('¥ 7');
    await press('确定');
    expect(answers).toEqual([expect.objectContaining({couponIds})]);
    // A refused envelope is announced by one toast; two that fit cause none.
    expect(host.toasts).toHaveLength(couponIds === '1' ? 1 : 0);
  });

  // The envelope worth 12 is the twelfth, H11, so it is on the second page and cannot be tapped
  // before the list has loaded further.
  test('of further pages can be reached, though the service does not count its pages', async () => {
    const answers = heard(Constant.event_red_envelope_select);
    offer(
      ...Array.from({length: 12}, (_, place) => envelope(`H${place}`, {couponUnitMoney: `${place + 1}`})),
    );
    await open();
    await scrollToEnd();
    await press('¥ 12');
    await press('确定');
    expect(answers).toEqual([{couponIds: 'H11', money: '12.00'}]);
  });

  // Had the page answered without a list, the form would take the empty choice for a decision and
  // drop envelope 31. So confirming must neither send an event nor close the page.
  test('in use stay in use as long as their list has not come', async () => {
    const answers = heard(Constant.event_red_envelope_select);
    host.backEnd.reply(ENVELOPES, refuse('1111', '查询失败'));
    await open({selectCouponList: ['31']});
    await press('确定');
    expect(answers).toEqual([]);
    expect(pages()).toEqual(['UnknownPage', 'UseCouponPage']);
  });
});

// The tap on 10.5 brings the row to 25.50. Once the price is typed anew the choice is dropped, and
// the row is back at the proposal of 15.00.
test('envelopes that were chosen for one offer do not go with another', async () => {
  const order = {data: JSON.stringify(sampleSource('offer')), scene: 1};
  await openScreen('OrderCyrOfferPage', order, () => {});
  await type('单价(不含税)', '2100');
  await press('衡远红包');
  await press('¥ 10.5');
  await press('确定');
  screen.getByText('+25.50');
  await type('单价(不含税)', '900');
  // Leaves time for the new price to be asked about before the row is read.
  await wait(400);
  screen.getByText('+15.00');
});

test('envelopes that the driver chose for himself do not go with a pick for an enterprise', async () => {
  const order = {data: JSON.stringify(sampleSource('perTon')), scene: 1};
  await openScreen('OrderCyrPickingPage', order, () => {});
  await press('衡远红包');
  await press('¥ 10.5');
  await press('确定');
  // Set after the driver's own choice, so E1 can only come from a request made later. Finding it
  // in the pick proves that the earlier choice was not sent.
  host.backEnd.reply(ENVELOPES, {applicable: 1, defaultCouponMoney: '7.00', defaultCouponList: ['E1']});
  await press('摘牌人');
  await press(enterprises[0].company);
  await press('确定');
  await press('选择我的车辆');
  await press('豫N58206');
  await press('确认抢单');
  expect(host.sent('oms-app/order/bigCarrier/bigCarrierOrderDelist')).toEqual([
    expect.objectContaining({userCouponIds: 'E1'}),
  ]);
});

// Guards the wait in the row's pick check, which has to use the answer for the current quantity
// and not the last one that arrived.
test('the envelopes that go out are those for the quantity that was typed last', async () => {
  host.backEnd.reply(PLANS, {plans: []});
  host.backEnd.reply(ENVELOPES, async ({heavy}) => {
    // The answer for 10 takes 1.5 seconds while that for 30 comes without delay, so only the
    // envelopes for 30 can be known when the pick is confirmed.
    if (heavy === '10') await new Promise(answer => setTimeout(answer, 1500));
    return {applicable: 1, defaultCouponMoney: '7.00', defaultCouponList: [`for ${heavy}`]};
  });
  const order = {data: JSON.stringify(sampleSource('batch')), scene: 1};
  await openScreen('OrderCyrPickingPage', order, () => {});
  await press('选择我的车辆');
  await press('豫N58206');
  await press('我已阅读');
  await type(QUANTITY, '30');
  await type(QUANTITY, '10');
  await press('确认抢单');
  // Outlasts the delay of 1.5 seconds, so that the pick can go on to the contract.
  await wait(2000);
  await webPage.say('signContract');
  await wait(600);
  expect(host.sent(PICK_PART)).toEqual([expect.objectContaining({heavy: '10', userCouponIds: 'for 10'})]);
});

// The coupon is chosen at 30 tons, for a price of 60. At 26 tons the price is 52, still at least
// 50, so Y1 goes along; at 10 tons it is 20, no coupon is offered, and the id goes out empty.
test.each([
  ['货物安全保障', 'policyCouponId', '10', ''],
  ['货物安全保障', 'policyCouponId', '26', 'Y1'],
  ['运费保障', 'serviceFeePolicyPolicyCouponId', '10', ''],
  ['运费保障', 'serviceFeePolicyPolicyCouponId', '26', 'Y1'],
])(
  'a chosen coupon goes with another price if it fits that: %s, %s, %s tons',
  async (service, field, heavy, id) => {
    host.backEnd.reply(PLANS, {plans: []});
    // Ties the price to the quantity at 2 per ton, so that typing another quantity moves it across
    // the threshold.
    const priceOf = ({heavy}: {heavy?: string}) => String(Number(heavy) * 2);
    host.backEnd.reply('oms-app/carrier/common/queryCarrierPolicyMoney', body => ({
      guaranteeFee: priceOf(body),
      cargoMoney: '900000',
    }));
    host.backEnd.reply('oms-app/carrier/common/queryPolicyServiceFeeInfo', body => ({
      existEffectiveProduct: '1',
      actualPaymentMoney: priceOf(body),
    }));
    const coupon = {couponTypeId: '2', discountType: '1', couponUnitMoney: '4', useThreshold: '50'};
    // A request without `guaranteeFee` also gets the coupon, because a comparison with NaN is
    // false. The page for the freight relies on this, as it asks by order id alone.
    const coupons = ({guaranteeFee}: {guaranteeFee?: string}) =>
      Number(guaranteeFee) < 50 ? {size: '0'} : {size: '1', rootArray: [{userCouponId: 'Y1', ...coupon}]};
    host.backEnd.reply(CARGO, coupons);
    host.backEnd.reply('oms-app/carrier/common/queryMyServiceFeePolicyCouponApp', coupons);

    const order = {data: JSON.stringify(sampleSource('batch')), scene: 1};
    await openScreen('OrderCyrPickingPage', order, () => {});
    await press('选择我的车辆');
    await press('豫N58206');
    await type(QUANTITY, '30');
    await press(screen.getByRole('checkbox', {name: service}));
    await press(`${service}优惠券`);
    await press('¥ 4');
    await press('确定');
    // Changes the price after the coupon was chosen, which is the case under test.
    await type(QUANTITY, heavy);
    // A ticked protection can bring an agreement of its own, so the same words may stand in
    // several places and are pressed one by one.
    for (const place of screen.getAllByText('我已阅读').keys()) await press('我已阅读', place);
    await press('确认抢单');
    await webPage.say('signContract');
    await wait(600);
    expect(host.sent(PICK_PART)).toEqual([expect.objectContaining({heavy, [field]: id})]);
  },
);

describe('on a pick form', () => {
  const tick = (service: string) => press(screen.getByRole('checkbox', {name: service}));
  const open = async () => {
    await openScreen(
      'OrderCyrPickingPage',
      {data: JSON.stringify(sampleSource('perTon')), scene: 1},
      () => {},
    );
    await press('选择我的车辆');
    await press('豫N58206');
  };

  // The form counts the coupons and the page lists them, so two requests go out. Both must carry
  // "1", or the row could promise coupons that the list does not hold.
  test('the coupons for a demanded protection are those that were counted', async () => {
    host.backEnd.reply('oms-app/carrier/common/queryCarrierPolicyState', {
      isCarrierPolicy: '1',
      compulsoryCarrierPolicy: '1',
    });
    await open();
    await press('货物安全保障优惠券');
    expect(pageData()).toMatchObject({compulsoryPolicy: '1'});
    expect(host.sent(CARGO).map(sent => sent?.compulsoryPolicy)).toEqual(['1', '1']);
  });

  const FREIGHT = 'oms-app/carrier/common/queryMyServiceFeePolicyCouponApp';
  const rootArray = [{userCouponId: 'Y1', couponTypeId: '2', discountType: '1', couponUnitMoney: '4'}];
  const proposed = {size: '1', userCouponId: 'Y1', discountType: '1', couponMoney: '4', rootArray};
  // Holds a coupon worth 4 and a reduction worth 5 at once, to show which of them is applied when
  // the user has not decided.
  const reduced = {...proposed, advancePolicyId: 'P8', advancePolicyType: '1', advancePolicyMoney: '5'};

  // The full price is 12. The coupon makes it 8, the reduction 7, and they do not add up. The
  // reduction goes first until the user picks a coupon in its place, and confirming without one
  // leaves it standing. The last two columns are the ids sent, of which at most one is filled.
  test.each([
    ['the proposed coupon', proposed, [], '¥8.00', 'Y1', ''],
    ['no coupon once it is left out', proposed, ['-4.00元', '¥ 4', '确定'], '¥12.00', '', ''],
    ['the platform’s reduction', reduced, [], '¥7.00', '', 'P8'],
    ['the reduction, though a coupon was looked for', reduced, ['1个可用', '确定'], '¥7.00', '', 'P8'],
    ['a coupon in place of the reduction', reduced, ['1个可用', '¥ 4', '确定'], '¥8.00', 'Y1', ''],
  ])('the protection of the freight takes %s', async (_name, reply, taps, price, coupon, policy) => {
    host.backEnd.reply(FREIGHT, reply);
    await open();
    await tick('运费保障');
    // The taps run in turn, as a later one may need the page that an earlier one opens.
    for (const tap of taps) await press(tap);
    // A pattern is used because the price can stand within a longer text.
    screen.getByText(new RegExp(price));
    await press('我已阅读');
    await press('确认抢单');
    await webPage.say('signContract');
    await wait(600);
    expect(host.sent('oms-app/order/carrier/carrierOrderDelist')).toEqual([
      expect.objectContaining({
        serviceFeePolicyFlag: '1',
        serviceFeePolicyPolicyCouponId: coupon,
        advanceServiceFeePolicyId: policy,
      }),
    ]);
  });

  // Neither going back nor confirming without a coupon may change the 200 that is due. Only the
  // coupon of 30 lowers it, to 170, and its id must then be in the pick.
  test('a coupon lowers the earnest money, and the pick takes it along', async () => {
    const due = {bondMoney: '200', showDialog: '1', newModelFlag: '0'};
    host.backEnd.reply('oms-app/carrier/common/queryCarrierBondMoney', due);
    await open();
    await press('确认抢单');
    await press('诚意金优惠券减免：');
    await goBack();
    screen.getByText('200元');
    await press('诚意金优惠券减免：');
    await press('确定');
    screen.getByText('200元');
    await press('诚意金优惠券减免：');
    await press('¥ 30');
    await press('确定');
    screen.getByText('170元');
    await press('同意');
    await webPage.say('signContract');
    await wait(600);
    expect(host.sent('oms-app/order/carrier/carrierOrderDelist')).toEqual([
      expect.objectContaining({bondMoneyCouponId: 'B2025061200031'}),
    ]);
  });

  // Changes the payee to another person and back. The tick from before must not return with the
  // first payee, since the user would then pay for a protection without asking for it again.
  test('a protection is not bought again when the payee changes back', async () => {
    await open();
    await tick('运费保障');
    await press('摘牌人');
    await press('陈国强');
    await press('确定');
    await press('摘牌人');
    await press(users.carrier.memberName);
    await press('确定');
    await press('选择我的车辆');
    await press('豫N58206');
    expect(screen.getByRole('checkbox', {name: '运费保障'})).not.toBeChecked();
  });
});
