/*
 * Drives the prepayment screens from opening to submission against a simulated host and back end,
 * and judges them by the requests, toasts, pages and counted events that result. Replies and host
 * values that differ from the defaults are set before the screen opens, because the offer is read
 * as it starts. Two submissions are told apart throughout: one sends the whole shipment, the other
 * applies for the prepayment alone.
 */
import type {ReplyData} from '../../../../host/backEnd/reply';
import {goBack, host, openScreen, pages, press, run, screen} from '../../../../host/testing/openScreen';
import {counted} from '../../../../host/testing/counted';

const ORDER = {orderId: '102506111994499', detailId: '10250611199449901', advanceState: '2'};
const SHIP = 'oms-app/order/deliver/doConfirmDeliver';
const APPLY = 'oms-app/order/deliver/doAdvanceApplyByDeliverAndNotReceive';
const OFFER = 'oms-app/order/deliver/queryAdvanceInfo';

// The first attempt stops at a message and sends nothing. A newly recorded video is enough for the
// second, which then passes the confirmation and sends the shipment once.
test('a refused prepayment needs the photos renewed that it was refused for', async () => {
  await openScreen('ReapplyTerracePayPage', ORDER);
  await press('我已阅读');
  await press('重新申请预付');
  screen.getByText('请根据预付驳回原因更新照片');
  await press('确定');

  await press('添加视频');
  await host.surface('screen').press('完成录制');
  await press('重新申请预付');
  await press('确定');
  expect(host.sent(SHIP)).toEqual([
    expect.objectContaining({
      applyAdvance: '1',
      isAdvanceButtonOn: '1',
      peopleVehicleVideoArrayObj: [{videoUrl: expect.any(String)}],
    }),
  ]);
  expect(pages()).toEqual(['ShipmentsSuccessPage']);
  screen.getByText('预付申请成功');
});

test('nothing goes out without a video that is still uploaded', async () => {
  await openScreen('ReapplyTerracePayPage', ORDER);
  await press('我已阅读');
  // This promise never settles, so the upload is still pending when the form is submitted.
  host.module.upFileNew = () => new Promise(() => {});
  await press('添加视频');
  await host.surface('screen').press('完成录制');
  await goBack(); // closes the wait overlay
  await press('重新申请预付');
  expect(host.toasts.at(-1)).toBe('视频正在上传，请稍候再提交');
  expect(host.sent(SHIP)).toEqual([]);
});

test('for an order on its way only the prepayment is applied for, with the weights that stand', async () => {
  await openScreen('PrepaidApplyPage', ORDER);
  expect(screen.queryByText('需要预付')).toBeNull();
  expect(host.sent('oms-app/order/deliver/queryCarrierDiscounts')).toEqual([
    expect.objectContaining({orderId: ORDER.orderId, advanceType: '1'}),
  ]);
  await press('我已阅读');
  await press('重新预付申请');
  await press('确定');
  expect(host.sent(APPLY)).toEqual([expect.objectContaining({orderId: ORDER.orderId, advanceWay: '1'})]);
  // The shipment request must stay unused here; sending it as well would submit the order a second
  // time.
  expect(host.sent(SHIP)).toEqual([]);
});

// Type "4" without a list of ways matches neither special text for owners, so the cash wording is
// expected.
test('what his vehicle owner gets goes with the shipment', async () => {
  host.backEnd.reply(OFFER, {isAdvance: '1', advanceType: '4'});
  await openScreen('PrepaidApplyPage', ORDER);
  await press('我已阅读');
  await press('重新预付申请');
  screen.getByText('提交后平台会进行审核，审核通过后您关联的车老板可在其衡远账本中进行查询');
  await press('确定');
  expect(host.sent(SHIP)).toEqual([expect.objectContaining({isAdvanceButtonOn: '1'})]);
});

test('a user who applies once more for a prepayment gets it, though he wants none for other orders', async () => {
  // The stored wish turns the switch off only for scene 0 in startOf; an application made on
  // purpose has to keep it on.
  host.module.putStringExtra('Shipment_pay_select', '1');
  await openScreen('ReapplyTerracePayPage', ORDER);
  await press('我已阅读');
  await press('添加视频');
  await host.surface('screen').press('完成录制');
  await press('重新申请预付');
  await press('确定');
  expect(host.sent(SHIP)).toEqual([expect.objectContaining({isAdvanceButtonOn: '1'})]);
});

test('a coupon does not outlive the fee that it was chosen for', async () => {
  const FEE = 'oms-app/order/deliver/queryNewAdvanceServiceMoney';
  // Replaced by the real resolver when the fee request is made, so the test decides when the
  // answer arrives.
  let answer = (_reply: ReplyData) => {};
  host.backEnd.reply(FEE, () => new Promise(resolve => (answer = resolve)));
  host.backEnd.reply(OFFER, {
    isAdvance: '1',
    advanceType: '2',
    advanceWay: [{type: '3'}],
    newAdvanceServiceMoney: '36',
  });
  await openScreen('PrepaidApplyPage', ORDER);
  await press('优惠券');
  await host.surface('screen').press('满5000减30元');
  screen.getByText('-¥30元');
  // Comes after the coupon was chosen on purpose: the choice was made at a fee of 36, and the
  // answer now lowers it to 12.
  await run('the fee', () => answer({realAdvanceServiceMoney: '12'}));
  await press('我已阅读');
  await press('重新预付申请');
  await press('确定');
  expect(host.sent(APPLY)).toEqual([expect.objectContaining({advanceWay: '3'})]);
  expect(host.sent(APPLY)[0]?.userCouponId).toBeFalsy();
});

// The offer allows a prepayment but names no way, which must not block the submission.
test('without a list of ways the prepayment is applied for all the same', async () => {
  host.backEnd.reply(OFFER, {isAdvance: '1', advanceType: '2'});
  await openScreen('PrepaidApplyPage', ORDER);
  await press('我已阅读');
  await press('重新预付申请');
  await press('确定');
  expect(host.sent(APPLY)).toHaveLength(1);
});

test('a way of prepayment that nobody has chosen is not sent', async () => {
  // Neither way carries the default flag, so nothing is preselected. The application still goes
  // out with the switch on, but with its way left empty.
  const advanceWay = [{type: '1'}, {type: '2'}];
  host.backEnd.reply(OFFER, {isAdvance: '1', advanceType: '4', advanceWay});
  await openScreen('PrepaidApplyPage', ORDER);
  await press('我已阅读');
  await press('重新预付申请');
  await press('确定');
  const [application] = host.sent(SHIP);
  expect(application).toMatchObject({isAdvanceButtonOn: '1'});
  expect(application?.advanceWay).toBeFalsy();
});

// Covers two refusals. With isAdvance "0" the form can be worked through but sends no shipment;
// without isAdvance, confirming the message leaves no page open.
test('without a prepayment nothing is applied for', async () => {
  host.backEnd.reply('oms-app/order/deliver/checkAdvanceEnable', {});
  host.backEnd.reply(OFFER, {isAdvance: '0', noAdvanceReason: '该运单已结算'});
  await openScreen('ReapplyTerracePayPage', ORDER);
  await press('我已阅读');
  await press('重新申请预付');
  await press('确定');
  expect(host.sent(SHIP)).toEqual([]);

  host.backEnd.reply(OFFER, {noAdvanceReason: '该运单已结算'});
  await openScreen('ReapplyTerracePayPage', ORDER);
  await press('确定');
  expect(pages()).toEqual([]);
});

test.each([
  ['2', 'qrfh_ypyf'],
  ['3', 'qrfh_ypxjyf'],
])('way %s of a prepayment is counted, though nobody has tapped it', async (type, element) => {
  host.backEnd.reply(OFFER, {
    isAdvance: '1',
    advanceType: '2',
    advanceWay: [{type: '1'}, {type, defaultAdvanceWayFlag: '1'}],
  });
  await openScreen('ShipmentsPage', ORDER);
  // Exactly one event: the preselected way has to be counted on opening, and not again on a later
  // render.
  expect(counted(element)).toHaveLength(1);
});
