/*
 * Plays the protection of the goods through the pick and offer forms against a simulated back end.
 * One part checks which discount counts if a card and a coupon are both chosen. The other checks
 * that a price or a demand that arrives late has to be on the screen before a pick goes out.
 * `chooseVehicle` and `open` bring the form to its starting point, so a reply needed from the
 * start has to be set before they are called.
 */
import {refuse} from '../../../../host/backEnd/reply';
import {sampleSource} from '../../../../host/backEnd/story/sources';
import {host, openScreen, press, screen, wait} from '../../../../host/testing/openScreen';
import {webPage} from '../../../../host/testing/webPage';
import {late} from '../../../../host/testing/late';

const PICK = 'oms-app/order/carrier/carrierOrderDelist';
const PRICE = 'oms-app/carrier/common/queryCarrierPolicyMoney';
const COUPONS = 'oms-app/carrier/common/queryMyPolicyCouponApp';

const chooseVehicle = async () => {
  await openScreen('OrderCyrPickingPage', {data: JSON.stringify(sampleSource('perTon')), scene: 1}, () => {});
  await press('选择我的车辆');
  await press('豫N58206');
};

/**
 * Needs the vehicle first, then ticks the protection.
 */
const open = async () => {
  await chooseVehicle();
  await press(screen.getByRole('checkbox', {name: '货物安全保障'}));
};

const takeCoupon = async () => {
  await press('货物安全保障优惠券');
  await press('8.5折');
  await press('确定');
};

// The later choice replaces the earlier one. Both prices fit a fee of 38.00: the card at 80
// percent gives 30.40, the coupon at 85 percent gives 32.30. The last two columns are the card
// number and coupon id expected in the pick.
test.each([
  ['the card that was chosen after a coupon', [takeCoupon, () => press('保障8折')], '30.40', 'HY-M', ''],
  [
    'the coupon that was chosen after a card',
    [() => press('保障8折'), takeCoupon],
    '32.30',
    undefined,
    'C2025061200423',
  ],
])(
  'what counts is %s, on the screen and for the pick',
  async (_name, steps, price, cardNum, policyCouponId) => {
    // A coupon that is proposed would go with the card.
    host.backEnd.reply(COUPONS, {
      size: '1',
      rootArray: [
        {userCouponId: 'C2025061200423', couponTypeId: '2', discountType: '0', discountRatio: '8.5'},
      ],
    });
    await open();
    for (const step of steps) await step();
    screen.getByText(new RegExp(price));
    expect(screen.queryAllByText(/衡远卡折扣/)).toHaveLength(cardNum ? 1 : 0);
    await press('我已阅读');
    await press('确认抢单');
    await webPage.say('signContract');
    await wait(600);
    expect(host.sent(PICK)).toEqual([expect.objectContaining({carrierPolicyFlag: '1', policyCouponId})]);
    // Compared apart from the other fields, so that a missing card number and an undefined one
    // count alike.
    expect(host.sent(PICK).map(pick => pick?.cardNum)).toEqual([cardNum]);
  },
);

test('a discount card without the protection keeps nobody from the order', async () => {
  await chooseVehicle();
  await press('保障8折');
  await press('确认抢单');
  await webPage.say('signContract');
  await wait(600);
  // The card alone does not buy the protection, and the pick still goes out, without a purchase.
  expect(host.sent(PICK)).toEqual([expect.objectContaining({carrierPolicyFlag: '0'})]);
});

// Both pages open with the same data, so the difference in `setId` comes from the page. The
// comparison of the whole list also fixes that the price is asked exactly once on opening.
test.each([
  ['OrderCyrOfferPage', undefined],
  ['OrderCyrReferralOfferPage', '20250612000327'],
])('only a referral has a price of its own for its set: %s', async (page, setId) => {
  await openScreen(page, {data: JSON.stringify(sampleSource('offer')), scene: 1}, () => {});
  expect(host.sent(PRICE).map(sent => sent?.setId)).toEqual([setId]);
});

test('an unknown price is not shown as ¥0.00, and has to be seen before it is paid', async () => {
  host.backEnd.reply(PRICE, refuse('1111', '系统繁忙'));
  await open();
  expect(screen.queryByText(/¥0.00/)).toBeNull();
  await press('我已阅读');
  await press('确认抢单');
  screen.getByText('系统繁忙');
  await press('确定');

  // Now the price is known, but the next press only shows the 96.00 and sends nothing. It takes
  // one more press, with the fee in view, for the pick to go out.
  host.backEnd.reply(PRICE, {guaranteeFee: '96', cargoMoney: '900000'});
  await press('确认抢单');
  await press('确定');
  screen.getByText(/¥96.00/);
  expect(host.sent(PICK)).toEqual([]);
  await press('确认抢单');
  await webPage.say('signContract');
  await wait(600);
  expect(host.sent(PICK)).toHaveLength(1);
});

test('a price that comes only after the press has to be seen before it is paid', async () => {
  // The answer needs 1.5 seconds, so it is still on its way at the press and arrives during the
  // wait that follows.
  host.backEnd.reply(PRICE, late({guaranteeFee: '96', cargoMoney: '900000'}, 1500));
  await open();
  await press('我已阅读');
  await press('确认抢单');
  await wait(3000);
  screen.getByText('费用信息已更新，请确认后重新提交');
  screen.getByText(/¥96.00/);
});

test('a protection that turns out to be demanded only after the press has to be seen before it is paid', async () => {
  // A promise runs its function at once, so the empty `tell` is replaced before anything calls it.
  // The state then stays unanswered until the test calls `tell` after the press.
  let tell = () => {};
  const demanded = new Promise<{isCarrierPolicy: string}>(resolve => {
    const state = {isCarrierPolicy: '1', compulsoryCarrierPolicy: '1', consignorChoosesCarrierPolicy: '1'};
    tell = () => resolve(state);
  });
  host.backEnd.reply('oms-app/carrier/common/queryCarrierPolicyState', () => demanded);
  await chooseVehicle();
  await press('确认抢单');
  tell();
  await wait(3000);
  screen.getByText('费用信息已更新，请确认后重新提交');
  screen.getByText('货物安全保障');
});

// Both replies carry the same amount of 5. Only the type decides whether the label names it as a
// fixed reduction or as a random one.
test.each([
  [{advancePolicyId: '8817', advancePolicyType: '1', advancePolicyMoney: '5'}, '立减5'],
  [{advancePolicyId: '8817', advancePolicyType: '3', advancePolicyMoney: '5'}, '随机减5元'],
])('the reduction %j reads %s', async (reply, label) => {
  host.backEnd.reply(COUPONS, reply);
  await open();
  screen.getByText(label);
});
