/*
 * Follows the ordinary unloading screen from an empty form to its outcome, against a faked back
 * end. A press on 确认卸货 passes the checks of the form, asks about the money, then about the
 * tonnage, and then sends the receipt. The tests break into this chain with refusals, questions,
 * slow answers and lost ones. Requests are compared as whole lists in many places, so one that is
 * sent twice fails a test just as one with the wrong content does.
 */
import {refuse, type ReplyData} from '../../../../host/backEnd/reply';
import {
  goBack,
  host,
  isWaiting,
  openScreen,
  pageData,
  pages,
  press,
  run,
  screen,
  type,
  wait,
} from '../../../../host/testing/openScreen';
import {counted} from '../../../../host/testing/counted';
import {takePhoto, TAKEN, uploadSlowly} from '../../../../host/testing/photos';
import {useCheck} from '../../widget/form/useCheck';
import type {BillUI} from '../form/BillUI';
import * as notices from '../form/notices';

const ORDER = {orderId: '102506111994499', detailId: '10250611199449901'};
const LOAD = 'oms-app/order/receive/beforeReceiveQuery';
const MONEY = 'oms-app/order/receive/checkMoneyIsEnough';
const TONNAGE = 'oms-app/order/receive/checkReceiveAndDeliveryTonnage';
const RECEIVE = 'oms-app/order/receive/doConfirmReceive';

/**
 * Enters a weight and a photo, which is what the default order needs before its receipt can go
 * out.
 */
const fillIn = async (data: object = {}) => {
  await openScreen('BillNormalPage', {...ORDER, ...data}, () => {});
  await type('实际卸货总量', '17.5');
  await takePhoto();
};

test('what is missing is asked for in turn, then the receipt goes out once, with all that was entered', async () => {
  await openScreen('BillNormalPage', ORDER, () => {});
  await press('确认卸货');
  expect(host.toasts.at(-1)).toBe('请输入收货总量');
  screen.getByText('请输入卸货总量');

  // 49.5 is above the limit of 49, so the press ends at the weight and the photo is not mentioned
  // yet. With 17.5 the check of the photos has its turn.
  await type('实际卸货总量', '49.5');
  await press('确认卸货');
  expect(host.toasts.at(-1)).toBe('货物计量不能大于49，请重新确认');

  await type('实际卸货总量', '17.5');
  await press('确认卸货');
  expect(host.toasts.at(-1)).toBe('请选择上传回单回单单据照片!');
  // Three presses were turned down by the checks so far, and none of them counts as an unloading.
  expect(counted('UploadReceipt_unload')).toEqual([]);

  await takePhoto();
  // With slowed answers the second press falls into the run of the first. It must not start
  // another, which is why the lists below hold one request each.
  host.faults.late = 400;
  const button = screen.getByText('确认卸货');
  await press(button);
  await press(button);
  await wait(5000);
  host.faults.late = 0;

  const receipt = {
    ...ORDER,
    receiveWeight: '17.5',
    receiveCargoJsonArray: [expect.objectContaining({cargoId: `${ORDER.orderId}71`, cargoWeight: '17.5'})],
    picUrlsJsonArrayObj: [TAKEN],
    picUrls2JsonArrayObj: [],
    receiveVideoJsonArr: [],
    payType: '1',
    defaultPayType: '1',
    riskReceiveFlag: '',
    signalType: '4G',
    longitude: '120.745312',
    latitude: '31.366874',
    remark: '',
  };
  // The money check gets the same content as the receipt itself, the tonnage check just the weight
  // and the `detailId`.
  expect(host.sent(MONEY)).toEqual([receipt]);
  expect(host.sent(TONNAGE)).toEqual([{detailId: ORDER.detailId, receiveWeight: '17.5'}]);
  expect(host.sent(RECEIVE)).toEqual([receipt]);
  // One call with a single JSON string. It is compared as text, so even the order of its keys
  // counts.
  expect(host.called('onReceiveSuccsss')).toEqual([
    [
      JSON.stringify({
        coordinateFlag: '',
        detailId: ORDER.detailId,
        orderId: ORDER.orderId,
        haveOpenSdk: '0',
      }),
    ],
  ]);
  expect(pages().at(-1)).toBe('BillSuccessPage');
  expect(pageData()).toMatchObject({
    ...ORDER,
    isLoadPay: true,
    orderReceiptFlag: '1',
    mailingAddress: /星湖街/,
  });
});

// Takes back the spy on `notices` that the next test sets, so that the tests after it get the real
// section again.
afterEach(() => jest.restoreAllMocks());

test.each([
  ['我已知悉并同意，继续确认收货', expect.objectContaining({chosenOilRatio: '30'})],
  ['不同意', expect.not.objectContaining({chosenOilRatio: '30'})],
])('no share of the freight goes out as oil before its rules were shown: "%s"', async (answer, receipt) => {
  // In place of the section that will ask for the share.
  jest.spyOn(notices, 'RejectReason').mockImplementation(() => {
    // Stands in the form as one of its checks: it writes the share into the form and returns true,
    // so the run goes on.
    useCheck((form: BillUI) => {
      form.chosenOilRatio = '30';
      return true;
    });
    return <></>;
  });
  await fillIn();
  await press('确认卸货');
  // The rules are shown before the money check, so nothing has gone out while the question is
  // open.
  expect(host.sent(MONEY)).toEqual([]);
  await press(answer);
  // Declining does not stop the unloading. The receipt is still sent, but without the share of 30.
  expect(host.sent(RECEIVE)).toEqual([receipt]);
});

test('one press unloads, also while a photo is still on its way', async () => {
  uploadSlowly();
  await fillIn();
  await press('确认卸货');
  // The run waits for the photo behind an overlay. The receipt then leaves with the finished
  // photo, without a second press.
  expect(isWaiting()).toBe(true);
  await wait(10_000);
  expect(host.sent(RECEIVE)).toEqual([
    expect.objectContaining({receiveWeight: '17.5', picUrlsJsonArrayObj: [TAKEN]}),
  ]);
  expect(counted('UploadReceipt_unload')).toHaveLength(1);
});

test('a shipper who cannot pay: the carrier unloads on record, at his own risk', async () => {
  host.backEnd.reply(MONEY, refuse('21173', '货主运费余额不足'));
  await fillIn();
  await press('确认卸货');
  await press('备案卸货');
  // Without the tick the run stays at the question, and the tonnage is not asked about.
  expect(host.toasts.at(-1)).toBe('请勾选同意平台免责条例');
  expect(host.sent(TONNAGE)).toEqual([]);
  await press('同意');
  await press('备案卸货');
  // After the consent the run goes on behind the money check instead of starting over, and the
  // receipt carries the "2" that marks it as on record.
  expect(host.sent(MONEY)).toHaveLength(1);
  expect(host.sent(RECEIVE)).toEqual([expect.objectContaining({riskReceiveFlag: '2'})]);
});

test('a receipt refused for that is sent again on record, without another look at the money', async () => {
  // The answer depends on the request: a receipt without the mark is refused, one with "2" is
  // taken.
  host.backEnd.reply(RECEIVE, ({riskReceiveFlag}) =>
    riskReceiveFlag === '2' ? {} : refuse('21173', '货主运费余额不足'),
  );
  await fillIn();
  await press('确认卸货');
  await press('同意');
  await press('备案卸货');
  // The second round leaves out the money check but asks about the tonnage again, hence one
  // request here and two in the next line.
  expect(host.sent(MONEY)).toHaveLength(1);
  expect(host.sent(TONNAGE)).toHaveLength(2);
  expect(pages().at(-1)).toBe('BillSuccessPage');
});

test('a user who is far away says why, and is asked only once', async () => {
  host.backEnd.reply(MONEY, {distanceWarningFlag: '1'});
  // Refusing the receipt keeps the form open, so the button can be pressed once more after the
  // reason was given.
  host.backEnd.reply(RECEIVE, refuse('1111', '系统繁忙'));
  await fillIn();
  await press('确认卸货');
  // Going back leaves the question unanswered, which ends the run before the tonnage check.
  await goBack();
  expect(host.sent(TONNAGE)).toEqual([]);

  await press('确认卸货');
  await press('我在卸货地，定位不准确');
  await press('提交反馈，继续卸货');
  expect(host.sent('oms-app/order/receive/saveFarawayDistanceReceiveReason')).toHaveLength(1);
  await press('确定');
  await press('确认卸货');
  // The first two presses asked about the money, and the third went without. Receipts were sent by
  // the second and the third, and the reason was given once.
  expect(host.sent(MONEY)).toHaveLength(2);
  expect(host.sent(RECEIVE)).toHaveLength(2);
});

test('a weight that does not fit is entered anew, or confirmed', async () => {
  host.backEnd.reply(TONNAGE, refuse('300', '卸货吨位与发货吨位不一致，请确认'));
  await fillIn();
  await press('确认卸货');
  await press('重新输入');
  // Choosing to enter the weight anew clears the field, so the doubtful 17.5 cannot go out with
  // the next press.
  expect(screen.queryByDisplayValue('17.5')).toBeNull();
  expect(host.sent(RECEIVE)).toEqual([]);

  await type('实际卸货总量', '17.8');
  await press('确认卸货');
  // The reply is fixed, so 17.8 is refused as well. This time the user insists, and the receipt
  // goes out.
  await press('确认无误');
  expect(host.sent(RECEIVE)).toEqual([expect.objectContaining({receiveWeight: '17.8'})]);
});

test.each([
  ['21501', '卸货吨位超出车辆核载'],
  ['21241', '运单吨位超出车辆核载'],
])('the refusal %s shows by how much the vehicle is overloaded', async (code, title) => {
  // The load stands beside the code in the reply, and the popup shows it as 31.5吨.
  host.backEnd.reply(RECEIVE, {...refuse(code, '车辆已超载'), vehicleLoad: '31.5'});
  await fillIn();
  await press('确认卸货');
  screen.getByText(title);
  screen.getByText('31.5吨');
  await press('我知道了');
  // Closing the popup leaves the typed weight in the form.
  screen.getByDisplayValue('17.5');
});

test('photos that can only be stored are stored elsewhere, without being taken again', async () => {
  host.backEnd.reply(MONEY, refuse('3999', '货主账户异常，请拨打400-300-9656咨询'));
  await fillIn();
  await press('确认卸货');
  screen.getByText('在线客服');
  await press('回单预存');
  expect(pages().at(-1)).toBe('BillReceiptReservationPage');
  await press('提交至平台');
  await press('确定');
  // The photo taken on the form is in the list although `takePhoto` was not called again on the
  // second page.
  expect(host.sent('oms-app/order/receive/savePreReceivePhotos')).toEqual([
    expect.objectContaining({imgList: [expect.objectContaining({etag: 'etag-receipt'}), TAKEN]}),
  ]);
});

test('what was loaded is corrected on the way, and the carrier sees what he has changed', async () => {
  host.backEnd.reply(LOAD, {
    ...ORDER,
    deliverUpdateInfoFlag: '1',
    goodsSource: '0',
    unloadCompulsionWriteGrossTonnageSwitch: '1',
    cargoCategory: '1',
    rootArray: [{cargoId: 'C1', cargoName: '钢板6*8', unit: '1', weight: '30'}],
    receiveCargoArray: [{cargoId: 'C1', cargoName: '钢板6*8', unit: '1', weight: '30'}],
  });
  await openScreen('BillNormalPage', ORDER, () => {});
  // A shipped weight of 0 is turned down, even though the unloaded 28 would do.
  await type('实际发货吨数', '0');
  await type('实际卸货总量', '28');
  await press('确认卸货');
  expect(host.toasts.at(-1)).toBe('[钢板6*8]货物,发货量不能小于等于0，请重新确认！');

  await type('实际发货吨数', '29');
  await press('确认卸货');
  // The old value is the 30 that was loaded with the order, not the 0 that was typed in between.
  screen.getByText('【钢板6*8】发货吨位原值30吨，修改值：29吨');
  await press('确定');
  // A weight goes out as the id of its goods and the number, here "C1:29". The tonnage check gets
  // these texts alone; the receipt adds the list of photos, which is empty here.
  const deliverDataObj = {weightDetails: 'C1:29', grossWeightDetails: '', tareWeightDetails: ''};
  expect(host.sent(TONNAGE)).toEqual([expect.objectContaining({deliverDataObj})]);
  expect(host.sent(RECEIVE)).toEqual([
    expect.objectContaining({deliverDataObj: {...deliverDataObj, orderPicArray: []}}),
  ]);
});

test('photos are asked for also where the rule comes in numbers', async () => {
  // The flags are the number 1 here. A strict comparison with "1" would miss them and let the
  // receipt out without a photo. The weight of 30 is there from the start, so the photo is all
  // that the press can stumble over.
  host.backEnd.reply(LOAD, {
    ...ORDER,
    unloadCompulsionWriteGrossTonnageSwitch: '1',
    receiveWeight: '30',
    receivePageUploadRequire: {showUploadFlag: 1, uploadFlag: 1, limitCount: 3},
  });
  await openScreen('BillNormalPage', ORDER, () => {});
  await press('确认卸货');
  expect(host.toasts.at(-1)).toBe('请选择上传回单回单单据照片!');
});

test('photos that are missing are shown where they were folded away', async () => {
  host.backEnd.reply(LOAD, {
    ...ORDER,
    deliverUpdateInfoFlag: '1',
    rootArray: [{cargoId: 'C1', cargoName: '钢板6*8', unit: '1', weight: '30'}],
    deliverOrderImageUploadRequire: {uploadFlag: '1'},
  });
  await openScreen('BillNormalPage', ORDER, () => {});
  await type('实际发货吨数', '29');
  await press('收起发货信息');
  await press('确认卸货');
  expect(host.toasts.at(-1)).toBe('请选择上传发货发货单据照片!');
  // This label belongs to the open section. Finding it again shows that the failed check has
  // unfolded what was folded away above.
  screen.getByText('收起发货信息');
});

test('after a lost answer the user is told to look at his records before he sends again', async () => {
  // After an error like this the page cannot know whether the platform took the receipt. Sending
  // it again blindly could make a second one.
  host.backEnd.reply(RECEIVE, () => {
    throw new Error('timeout');
  });
  await fillIn();
  await press('确认卸货');
  expect(host.surface('dialog').content.text).toMatch(/^收货提交异常,请重试！\n请先查看相关记录/);
});

/**
 * The fee of 20 appears as 20.00元. The coupon K3 takes 5 off, which leaves 15.00元.
 */
const OFFER = {quickPayFlag: '1', quickPayRatio: '70', pbCarrierMoney: '4600', serviceMoney: '20'};
const APPLY = 'oms-app/order/receive/settleApplyQuickPay';

test('a part of the freight can be paid at once; the sheet comes back until it is answered', async () => {
  host.backEnd.reply(RECEIVE, OFFER);
  await fillIn();
  await press('确认卸货');
  screen.getByText('20.00元');
  await goBack();
  await press('确认卸货');
  // The receipt has already been taken, so the second press brings back the sheet instead of
  // sending it again.
  expect(host.sent(RECEIVE)).toHaveLength(1);

  await press('您有优惠券可用');
  await press(screen.getByText('满任意金额可用'));
  await press('确定');
  screen.getByText('为您减免5元');
  screen.getByText('本次15.00元');
  await press('立即申请');
  expect(host.toasts.at(-1)).toBe('请勾选收货付服务条款');
  await press('我已阅读');
  await press('立即申请');
  // The application names the order and the coupon but no amounts.
  expect(host.sent(APPLY)).toEqual([{...ORDER, userCouponId: 'K3'}]);
  await press('确定');
  expect(pages().at(-1)).toBe('BillSuccessPage');
});

test('a coupon that is chosen for another order leaves the offer beneath as it is', async () => {
  host.backEnd.reply(RECEIVE, OFFER);
  await fillIn();
  await press('确认卸货');
  await press('您有优惠券可用');
  // A second coupon page comes up from outside while the one of this offer is open. The coupon is
  // then chosen on the second one.
  await host.sendEvent({eventName: 'pageToJumpKey', page: 'BillCouponPage'});
  await press(screen.getByText('满任意金额可用'));
  await press('确定');
  expect(screen.queryByText('立即申请')).toBeNull();
  await goBack();
  // The offer still says that a coupon is available, so the choice made on the other page has not
  // reached it.
  screen.getByText('您有优惠券可用');
});

test('a part of the freight is applied for once, however slow the answer', async () => {
  // The coupon comes with the reply, so none has to be picked before the application.
  host.backEnd.reply(RECEIVE, {...OFFER, userCouponId: 'K3', discountType: '1', couponUnitMoney: '5'});
  let answer = () => {};
  // The promise stays open until `answer` is called. The real `answer` is put in place when the
  // request arrives, so calling it earlier would do nothing.
  host.backEnd.reply(
    APPLY,
    () => new Promise(resolve => (answer = () => resolve({resultMsg: '收货付申请已提交'}))),
  );
  await fillIn();
  await press('确认卸货');
  await press('我已阅读');
  await press('立即申请');
  // He taps the wait overlay away.
  await goBack();
  await press('确认卸货');
  // The application is still on its way, so the press must not bring the sheet back and invite a
  // second one.
  expect(screen.queryByText('立即申请')).toBeNull();
  // The late answer still leads to the outcome, although its overlay is gone.
  await run('the answer', () => answer());
  await press('确定');
  expect(host.sent(APPLY)).toEqual([{...ORDER, userCouponId: 'K3'}]);
  expect(pages().at(-1)).toBe('BillSuccessPage');
});

test('the offer to be paid at once waits until the driver is back from another screen', async () => {
  let accept = (_reply: ReplyData) => {};
  host.backEnd.reply(RECEIVE, () => new Promise(resolve => (accept = resolve)));
  await fillIn();
  await press('确认卸货');
  // Another screen covers the form while the receipt is still on its way.
  await host.sendEvent({eventName: 'pageToJumpKey', page: 'HomeClockPage'});
  await run('the answer', () => accept(OFFER));
  // The toast tells of the success at once; the sheet is held back until the form is on view
  // again.
  expect(host.toasts).toEqual(['确认卸货成功！']);
  expect(screen.queryByText('立即申请')).toBeNull();
  await goBack();
  screen.getByText('立即申请');
});

test('a user who has sent his receipt and closes the offer is led to the outcome, not asked whether to leave', async () => {
  host.backEnd.reply(RECEIVE, OFFER);
  await fillIn();
  await press('确认卸货');
  // The first step back closes the sheet. The second would leave the form, and as the receipt is
  // already sent it leads on to the outcome.
  await goBack();
  await goBack();
  expect(pages().at(-1)).toBe('BillSuccessPage');
});

test('the form asks before it is left', async () => {
  await fillIn();
  await goBack();
  await press('取消');
  expect(pages().at(-1)).toBe('BillNormalPage');
  // The button on the screen leads to the same question as `goBack` above.
  await press('返回');
  await press('确定');
  expect(pages()).not.toContain('BillNormalPage');
});

test('without an Alipay account nothing is unloaded, if the platform says so', async () => {
  host.backEnd.reply(LOAD, {...ORDER, alipayBindFlag: 0, unbindPaytypePromptModel: 1});
  await openScreen('BillNormalPage', ORDER, () => {});
  // Going back must not close the popup, or the next press would not find its button.
  await goBack();
  await press('提交绑定');
  expect(host.toasts.at(-1)).toBe('请输入支付宝账号');
  await type('支付宝账号', ' 13800000417 ');
  await press('提交绑定');
  expect(host.sent('pps-app/alipayAccount/bind')).toEqual([{alipayAccount: '13800000417'}]);
  // The payment settings are asked for a second time once the account is bound.
  expect(host.sent('oms-app/order/receive/queryReceivePayTypeShowConfig')).toHaveLength(2);

  // The reply set above still holds, so the popup comes up again. Declining it now leads out of
  // the page.
  await openScreen('BillNormalPage', ORDER, () => {});
  await press('暂不绑定，退出卸货');
  expect(pages()).not.toContain('BillNormalPage');
});
