/*
 * Plays the pick form against a simulated back end and checks what the pick request carries. The
 * tests replace the replies for price and coupons, some of them in the middle of a test, so the
 * order of replies and presses is the point of each case. Most are about the personal protection;
 * the test with a table runs the freight protection through the same steps.
 */
import {refuse} from '../../../../host/backEnd/reply';
import {sampleSource} from '../../../../host/backEnd/story/sources';
import {host, openScreen, press, screen, type, wait} from '../../../../host/testing/openScreen';
import {webPage} from '../../../../host/testing/webPage';

const PRICE = 'oms-app/carrier/common/queryCarrierPersonalAccidentPolicyMoney';

const COUPONS = 'oms-app/carrier/common/queryMyPersonalAccidentPolicyCouponApp';
const PICK = 'oms-app/order/carrier/carrierHugeOrderDelist';

const offer = (actualPolicyFee: string) => ({isPersonalAccidentPolicy: '1', actualPolicyFee});

/** Fills in the form with the protection, up to the quantity that the user takes. */
const fillIn = async () => {
  await openScreen('OrderCyrPickingPage', {data: JSON.stringify(sampleSource('batch')), scene: 1}, () => {});
  await press('选择我的车辆');
  await press('豫N58206');
  await press(screen.getByRole('checkbox', {name: '人身安全保障'}));
  // Two agreements are on the form at this point; the second argument says which of the equal
  // texts is pressed.
  await press('我已阅读', 0);
  await press('我已阅读', 1);
  await press('预计承载吨位(吨)');
  await press('2025-06-13');
  await type('承载吨位', '31.5');
  await press('确认承载吨位');
};

/**
 * The message from the web page stands for the signing of the contract, after which the pick can
 * go out. It has to come after the wait, because the pick check may still be waiting for answers.
 */
const pickAndSign = async () => {
  await press('确认抢单');
  // The press waits no longer than this for an answer that never comes.
  await wait(3100);
  await webPage.say('signContract');
  await wait(600);
};

test('the fee that goes out is that of the quantity picked, and was seen before', async () => {
  // Without a quantity the fee is 3. The question with a quantity hangs as long as `isLate` holds,
  // so the form has not learned the new fee of 5 when the user presses.
  let isLate = true;
  host.backEnd.reply(PRICE, ({heavy}) => {
    if (!heavy) return offer('3');
    return isLate ? new Promise(() => {}) : offer('5');
  });
  await fillIn();
  // From here on a new question with a quantity is answered. The one already sent still hangs.
  isLate = false;
  await press('确认抢单');
  // The press waits no longer than this for an answer that never comes.
  await wait(3100);
  await press('确定');
  screen.getByText(/¥5.00/);
  // The first press only brings the 5.00 to the screen. Nothing may go out until the user presses
  // again with that fee in view.
  expect(host.sent(PICK)).toEqual([]);
  await pickAndSign();
  expect(host.sent(PICK)).toEqual([
    expect.objectContaining({personalAccidentPolicyFlag: '1', platformSecurityServiceFee: '5'}),
  ]);
});

test('the coupon that goes out is the one proposed for the quantity picked, though its answer was late', async () => {
  // The fee rises from 3 to 5 with the quantity, and the coupon id repeats the fee it was asked
  // with. So `for 5` shows that the coupon belongs to the new fee, not to the first one. Its delay
  // of 1.5 seconds fits into the wait after the press.
  host.backEnd.reply(PRICE, ({heavy}) => offer(heavy ? '5' : '3'));
  host.backEnd.reply(COUPONS, async ({guaranteeFee}) => {
    await new Promise(resolve => setTimeout(resolve, 1500));
    return {userCouponId: `for ${guaranteeFee}`, couponMoney: '1', discountType: '1'};
  });
  await fillIn();
  await pickAndSign();
  expect(host.sent(PICK)).toEqual([expect.objectContaining({personalAccidentPolicyCouponId: 'for 5'})]);
});

const FREIGHT = 'oms-app/carrier/common/queryPolicyServiceFeeInfo';

test.each([
  ['人身安全保障', PRICE, offer('3'), {personalAccidentPolicyFlag: '1'}],
  ['运费保障', FREIGHT, {existEffectiveProduct: '1', actualPaymentMoney: '3'}, {serviceFeePolicyFlag: '1'}],
])(
  '%s, once ticked, is bought, though the answer for a corrected quantity is not there',
  async (name, path, answer, bought) => {
    // Without preset plans the quantity is typed straight into the form, with no sheet in between.
    host.backEnd.reply('oms-app/order/carrier/queryPresetPlanByHugeOrderId', {plans: []});
    host.backEnd.reply(path, answer);
    await openScreen(
      'OrderCyrPickingPage',
      {data: JSON.stringify(sampleSource('batch')), scene: 1},
      () => {},
    );
    await press('选择我的车辆');
    await press('豫N58206');
    await type('预计承载吨位(吨)', '20');
    await wait(1000);
    await press(screen.getByRole('checkbox', {name}));
    // The number of agreements depends on the protection, so as many are pressed as there are.
    for (const place of screen.getAllByText('我已阅读').keys()) await press('我已阅读', place);
    // The correction from 20 to 30 meets a refusal, so only the answer for 20 has arrived. The
    // tick has to outlast this.
    host.backEnd.reply(path, refuse('1111', '系统繁忙'));
    await type('预计承载吨位(吨)', '30');
    await wait(1000);
    // The service answers again before the press, so the check can get a price for 30.
    host.backEnd.reply(path, answer);
    await pickAndSign();
    expect(host.sent(PICK)).toEqual([expect.objectContaining({heavy: '30', ...bought})]);
  },
);

test('a refused price is told, also when the service gives no reason', async () => {
  host.backEnd.reply(PRICE, refuse('1111', ''));
  // The price is asked as soon as the form opens, so the refusal shows without a press.
  await openScreen('OrderCyrPickingPage', {data: JSON.stringify(sampleSource('batch')), scene: 1}, () => {});
  expect(host.toasts).toEqual(['操作失败，请稍后重试！']);
});
