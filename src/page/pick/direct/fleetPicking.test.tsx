/*
 * Tests how vehicle owners and enterprises take orders and boxes, and how they bid a premium. The
 * helpers log a user in, open his form and choose the driver; the tests then submit and read the
 * recorded requests, dialogs, toasts and pages. Many of them are about timing: a fee, a prepayment
 * or a bid whose reply comes late, and a payment that takes up a pick that was left. For these,
 * the order of scripting replies, pressing and waiting is what is being tested.
 */
import {Failure, refuse} from '../../../../host/backEnd/reply';
import {users} from '../../../../host/backEnd/story/people';
import {sampleSource, type SourceKind} from '../../../../host/backEnd/story/sources';
import {offerPremium} from '../../../../host/testing/bids';
import {goBack, host, openScreen, pages, press, screen, tap, wait} from '../../../../host/testing/openScreen';
import {webPage} from '../../../../host/testing/webPage';
import {late} from '../../../../host/testing/late';

/** Vehicle owners and enterprises take orders for their drivers. */

const PICK = {
  boss: 'oms-app/order/bossCarrier/bossCarrierOrderDelist',
  enterprise: 'oms-app/order/bigCarrier/bigCarrierOrderDelist',
  container: 'oms-app/order/bigCarrier/bigCarrierHugeOrderDelist',
};
const FEE = 'oms-app/order/platformSelected/queryPlatformDispatchFeeTrialCalculation';

/**
 * The login comes first, because the screen opens for whoever is logged in by then.
 */
const open = async (user: 'boss' | 'enterprise', page: string, kind: SourceKind) => {
  host.login = users[user];
  await openScreen(page, {data: JSON.stringify(sampleSource(kind)), scene: 1}, () => {});
  await press('选择司机');
  await press('李志明');
};

/**
 * Ticks the agreement and plays the contract's web page, which reports the signature by a message.
 * The wait gives the form time to go on and send the pick.
 */
const pickAsOwner = async () => {
  await press('我已阅读');
  await press('确认抢单');
  await webPage.say('signContract');
  await wait(600);
};

const openContainer = () => open('enterprise', 'OrderCysContainerPickingPage', 'container');
const addBox = () => press(screen.getByLabelText('增加'));

test('boxes are taken with only the fields that their service knows', async () => {
  await openContainer();
  await addBox();
  await press('确认抢单');
  // The object is compared whole and not with `objectContaining`, so a further field with a value
  // fails the test. `toEqual` ignores keys that are `undefined`, such as the `delistMethod` that
  // the container's request blanks out.
  expect(host.sent(PICK.container)).toEqual([
    {
      orderId: '102506120831082',
      driverMobile: '15037062418',
      vehicleId: '560017820355',
      heavy: '1',
      platformDispatchMoney: '36',
    },
  ]);
});

test('a driver whose number comes as `carrierMobile` is sent with it, too', async () => {
  // The number stands only under `carrierMobile`, yet the request has to carry it as
  // `driverMobile`.
  const driver = {carrierId: '102938475612', carrierName: '李志明', carrierMobile: '15037062418'};
  const vehicle = {vehicleId: '560017820355', plateNumber: '豫N58206'};
  host.backEnd.reply('oms-app/carrier/common/queryBigCarrierDriver', {rootArray: [{...driver, ...vehicle}]});
  await open('enterprise', 'OrderCysPickingPage', 'perTon');
  await press('我已阅读');
  await press('确认抢单');
  expect(host.sent(PICK.enterprise)).toEqual([expect.objectContaining({driverMobile: '15037062418'})]);
});

test('a vehicle owner who has traded too much reads why he gets no vehicles', async () => {
  const why = '您本月交易车辆已超出平台管控要求';
  // The body claims success although the reply is a failure. The dialog has to show `why` and not
  // the '操作成功' in here.
  const state = {resultCode: '0000', resultMsg: '操作成功', bossCarrierDelistState: '2'};
  host.backEnd.reply(
    'oms-app/carrier/common/checkChengchuanOrderBossCarrierDelist',
    new Failure('200', why, state),
  );
  await open('boss', 'OrderBossPickingPage', 'perTon');
  await press('选择我的车辆');
  expect(host.surface('dialog').content.text).toBe(why);
});

test('what a box earns is seen before one is taken, and the fee of the boxes taken before they are picked', async () => {
  // Fees by number of boxes: none and one both cost 20, so the form can show what a box earns
  // before one is taken, and two cost 40.
  const fees: Record<string, string> = {'0': '20', '1': '20', '2': '40'};
  host.backEnd.reply(FEE, async ({heavy}) => {
    // Only the fee for two boxes is slow. The form is submitted while it is still outstanding,
    // when the last known fee is the 20 of a single box.
    if (heavy === '2') await new Promise(answer => setTimeout(answer, 2000));
    return {platformSelectedFlag: '2', platformDispatchMoney: fees[heavy]};
  });
  await openContainer();
  screen.getByText('¥1430.00');
  await addBox();
  await addBox();
  await press('确认抢单');
  // Outlasts the 2 seconds of the slow fee. The form then tells the user about it instead of
  // picking, which is why no request has been recorded yet.
  await wait(5000);
  await press('确定');
  expect(host.sent(PICK.container)).toEqual([]);
  screen.getByText('已扣除运费差价(运营成本) 40元');
  await press('确认抢单');
  // After the new fee of 40 was shown, the second press sends two boxes together with exactly that
  // fee.
  expect(host.sent(PICK.container)).toEqual([
    expect.objectContaining({heavy: '2', platformDispatchMoney: '40'}),
  ]);
});

// For the owner the dialog has a title and a button to close it. For boxes the container's own
// `refusal` applies: code 'OD023058' gives the reply's message, no title and '取消'.
test.each([
  ['the owner’s', '成交失败', '关闭'],
  ['an enterprise’s boxes', undefined, '取消'],
])('an order that cannot be had leaves the form as it was: %s', async (whose, title, button) => {
  const why = '该货源已下架';
  if (whose === 'the owner’s') {
    host.backEnd.reply(PICK.boss, new Failure('OD023058', why));
    await open('boss', 'OrderBossPickingPage', 'perTon');
    await pickAsOwner();
  } else {
    host.backEnd.reply(PICK.container, refuse('OD023058', why));
    await openContainer();
    await addBox();
    await press('确认抢单');
  }
  screen.getByText(why);
  // Without a title the dialog must not fall back on the usual '提示' either.
  if (title) screen.getByText(title);
  else expect(screen.queryByText('提示')).toBeNull();
  // The vehicle still being there shows that closing the dialog has kept the choices.
  await press(button);
  screen.getByText('豫N58206');
});

test('other refusals have a screen of their own, above the form', async () => {
  // The code is that of the owner's case above, but it comes as `refuse` and not as `Failure`;
  // this leads to a page instead of a dialog.
  host.backEnd.reply(PICK.boss, refuse('OD023058', '该货源已下架'));
  await open('boss', 'OrderBossPickingPage', 'perTon');
  await pickAsOwner();
  expect(pages().at(-1)).toBe('OrderPickOfferFailPage');
  // Returns from the failure page to the form beneath it, which still has its vehicle.
  await press('重新提交');
  screen.getByText('豫N58206');
});

test('a user who is paid in advance sees that he gets no red envelope with it', async () => {
  await open('boss', 'OrderBossPickingPage', 'perTon');
  screen.getByText('使用预付服务时不可用');
  expect(screen.queryByText('+15.00')).toBeNull();
  // Giving up the prepayment takes a second confirmation. Only then is the red envelope of 15
  // counted, and its id goes out with `isAdvance` '0'.
  await press('不需要');
  await press('放弃使用');
  screen.getByText('+15.00');
  await press('确认抢单');
  await webPage.say('signContract');
  await wait(600);
  expect(host.sent(PICK.boss)).toEqual([
    expect.objectContaining({isAdvance: '0', userCouponIds: 'H2025061200102'}),
  ]);
});

// In the first case the request that was open since the form appeared is answered just after the
// tap. In the second it stays unanswered, so the form can learn of the prepayment only from a
// newer request.
test.each(['just after the tap', 'at the press'])(
  'a prepayment that the form learns of only %s is shown first',
  async since => {
    const PREPAY = 'oms-app/carrier/common/bossDelistPrePayStatus';
    const prepay = {preStatus: '1', preRatio: '30'};
    let answer = () => {};
    // Holds the request back: the promise stays open until the test calls `answer`, which is set
    // once the service has been asked.
    host.backEnd.reply(PREPAY, () => new Promise(resolve => (answer = () => resolve(prepay))));
    await open('boss', 'OrderBossPickingPage', 'perTon');
    // Applies to requests made from here on. The one already under way still waits for `answer`.
    host.backEnd.reply(PREPAY, prepay);
    await press('我已阅读');
    await tap('确认抢单');
    if (since === 'just after the tap') await host.perform(answer);
    await wait(600);
    screen.getByText('预付服务信息已更新，请确认后重新提交');
    // The user has not seen these terms, so the pick is held back until he submits again.
    expect(host.sent(PICK.boss)).toEqual([]);
    await press('确定');
    screen.getByText(/可提前收到30%运费/);
  },
);

test('an enterprise decides on the protection of the cargo before the loading time', async () => {
  // Makes the order one that needs a loading time, which the test leaves open on purpose.
  host.backEnd.reply('oms-app/order/common/queryDelistSpecialOrderInfo', {specialOrderType: '1'});
  host.backEnd.reply('oms-app/carrier/common/queryCarrierPolicyMoney', {
    guaranteeFee: '180',
    cargoMoney: '900000',
  });
  await open('enterprise', 'OrderCysPickingPage', 'perTon');
  await press(screen.getByRole('checkbox', {name: '货物安全保障'}));
  await press('确认抢单');
  await press('暂不购买');
  // The protection was asked about first, and nothing has been said of the loading time. Only the
  // next press brings that toast, as `asksFirst` on the enterprise's form has it.
  expect(host.toasts).toEqual([]);
  await press('确认抢单');
  expect(host.toasts).toEqual(['请选择预计装货时间']);
});

describe('a premium bid', () => {
  const BID = 'oms-app/order/bigCarrier/bigCarrierPremiumBid';

  const openAndOffer = async (user = users.enterprise, page = 'OrderCysPickingPage') => {
    host.login = user;
    // The bid's entry is opened by a parameter of the page, so this helper cannot use `open` from
    // above.
    const order = {data: JSON.stringify(sampleSource('perTon')), scene: 1, premiumBidEntry: '1'};
    await openScreen(page, order, () => {});
    await press('选择司机');
    await press('李志明');
    await press('我已阅读');
    await offerPremium();
  };

  test('of an enterprise needs neither a signature nor a pick', async () => {
    await openAndOffer();
    expect(host.sent(BID)).toEqual([
      expect.objectContaining({premiumAmount: '3', driverMobile: '15037062418'}),
    ]);
    // The bid takes the place of the pick: it ends the steps before the request that takes the
    // order.
    expect(host.sent(PICK.enterprise)).toEqual([]);
    // The seconds are left open, since they depend on how much time has passed in the test.
    screen.getByText(/在2025-06-12 10:30:\d\d前您的加价有效/);
  });

  test('of a vehicle owner goes out as his', async () => {
    await openAndOffer(users.boss, 'OrderBossPickingPage');
    expect(host.sent('oms-app/order/bossCarrier/bossCarrierPremiumBid')).toEqual([
      expect.objectContaining({premiumAmount: '3', driverMobile: '15037062418'}),
    ]);
  });

  test('is told to a user who leaves while it is being sent', async () => {
    host.backEnd.reply(BID, late({premiumExpireTime: '2025-06-12 10:30:00'}, 5000));
    await openAndOffer();
    await goBack(); // closes the wait overlay
    // Leaves the form while the bid is still under way, as its reply takes 5 seconds. With the
    // form gone, a toast is the way to tell the user.
    await goBack();
    await wait(6000);
    expect(host.toasts).toEqual(['加价申请已提交']);
  });

  test('is told to a user who was called to another screen meanwhile, and shown once he is back', async () => {
    host.backEnd.reply(BID, late({premiumExpireTime: '2025-06-12 10:30:00'}, 5000));
    await openAndOffer();
    // Puts another page above the form, which stays open beneath it. The result is told by a toast
    // at once and shown on the form after the return.
    await host.sendEvent({eventName: 'pageToJumpKey', page: 'OrderPickOfferFailPage', data: '{}'});
    await wait(6000);
    expect(host.toasts).toEqual(['加价申请已提交']);
    await press('重新提交');
    screen.getByText('本单已成功申请加价!');
    // '重新提交' on the page above only leads back; it must not send the bid a second time.
    expect(host.sent(BID)).toHaveLength(1);
  });

  test('freezes the whole earnest money: it takes no coupon along', async () => {
    host.backEnd.reply('oms-app/carrier/common/queryCarrierBondMoney', {
      showDialog: '1',
      newModelFlag: '0',
      bondMoney: '200',
    });
    await openAndOffer();
    // The full 200 is asked for, and the line for a coupon's reduction is missing.
    screen.getByText('200元');
    expect(screen.queryByText('诚意金优惠券减免：')).toBeNull();
  });
});

test('a vehicle owner hears why he cannot call a driver without a number', async () => {
  host.login = users.boss;
  // The data of the pick is an empty object, so there is no number to call.
  await openScreen('OrderPickSuccessPage', {orderId: '102506120831012', pickData: '{}'});
  await press('电话通知司机');
  expect(host.toasts).toEqual(['未获取到司机联系电话']);
});

// The same payment event comes after both answers. It picks once if the user left to pay, and not
// at all if he cancelled.
test.each([
  ['去支付诚意金', 1],
  ['取消', 0],
])('after "%s" a payment picks %i times', async (answer, times) => {
  const EARNEST = 'oms-app/carrier/common/queryCarrierBondMoney';
  host.backEnd.reply(EARNEST, {bondMoney: '200', showDialog: '1', newModelFlag: '1'});
  await open('enterprise', 'OrderCysPickingPage', 'perTon');
  await press('我已阅读');
  await press('确认抢单');
  await press(answer);
  // The earnest money no longer holds a pick up, also in the row with '取消'. That no pick follows
  // there is thus due to the cancelling and not to a second dialog.
  host.backEnd.reply(EARNEST, {bondMoney: '200', showDialog: '0', newModelFlag: '1'});
  await host.sendEvent({eventName: 'event_pay_success_dialog', data: '', page: ''});
  await wait(600);
  expect(host.sent(PICK.enterprise)).toHaveLength(times);
});
