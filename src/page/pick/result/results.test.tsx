/*
 * Opens the screens that follow a pick or a refused offer and checks what they show, send and
 * open. Replies are scripted on the host before a screen opens, then buttons are pressed by their
 * label, and the host is asked what was sent. The tables pair each case with a count of 1 or 0, so
 * one body proves both that something happens and that it does not.
 */
import {users} from '../../../../host/backEnd/story/people';
import {host, openScreen, pages, press, screen} from '../../../../host/testing/openScreen';

const WAYBILL = 'oms-app/display/queryOrderInfoForAppSkip';
const SHIP = 'oms-app/order/deliverOfTms/doConfirmDeliverNoInvoicing';

const picked = {orderId: '102506120831045', sourceId: 'TMS250612', modeType: '2'};

test("an order from a shipper's own system is shipped under the numbers of the pick, once it is loaded", async () => {
  // The loaded waybill has empty ids, so the request expected below can get its numbers only from
  // the parameters of the screen.
  host.backEnd.reply(WAYBILL, {orderId: '', sourceId: ''});
  host.backEnd.reply(SHIP, {});
  await openScreen('OrderPickSuccessTMSPage', picked, () => {});
  await press('确认发货');
  await press('暂未装车');
  // The answer that the goods are not loaded yet sends nothing, and the button can then be pressed
  // again.
  expect(host.sent(SHIP)).toEqual([]);
  await press('确认发货');
  await press('是的，已装车');
  expect(host.sent(SHIP)).toEqual([{orderId: picked.orderId, sourceId: picked.sourceId}]);
  expect(pages()).toEqual(['UnknownPage', 'ShipmentsTrnSuccessPage']);
});

test('nothing is shipped of a waybill that is not there', async () => {
  // Here the ids are absent from the reply, not empty as in the test above, and that counts as no
  // waybill.
  host.backEnd.reply(WAYBILL, {});
  await openScreen('OrderPickSuccessTMSPage', picked, () => {});
  await press('确认发货');
  screen.getByText('未查询到运单信息！');
  await press('确定');
  expect(host.sent(SHIP)).toEqual([]);
});

test.each([
  ['gets points for an order that he found, and hears of a licence that runs out', true, '2', 1],
  ['gets neither points nor a warning otherwise', false, '0', 0],
])('after a pick a carrier %s', async (_what, isVoluntary, vehicleAndCarrierLimitationState, times) => {
  const {orderId} = picked;
  const resultMsg = '从业资格证将于7日后到期';
  host.backEnd.reply('oms-app/carrier/common/queryCarrierStates', {
    vehicleAndCarrierLimitationState,
    resultMsg,
  });
  // Set in both rows, so the difference in points comes from the row's own values.
  host.cache.integral = '1';
  await openScreen('OrderPickSuccessPage', {orderId, isVoluntary, activityShowFlag: '1'});
  expect(host.sent('ims-app/integral/obtain')).toHaveLength(times);
  expect(screen.queryAllByText(`4.${resultMsg}`)).toHaveLength(times);
  // He hears of the activity, and the platform where he is, in any case.
  expect(host.surface('dialog').content.title).toBe('货物保障');
  expect(host.sent('oms-app/order/carrier/saveTJDelistCoordinate')).toEqual([
    {orderId, appLongitude: '120.745312', appLatitude: '31.366874'},
  ]);
});

test.each([
  ['carrier', '1', ['继续签署协议']],
  ['boss', '2', ['微信分享司机']],
  ['enterprise', '2', []],
] as const)('%s, mode %s: the way on is %j', async (user, modeType, shown) => {
  host.login = users[user];
  await openScreen('OrderPickSuccessTMSPage', {...picked, modeType}, () => {});
  const ways = ['确认发货', '继续签署协议', '电话通知司机', '微信分享司机'];
  // The filter keeps the order of the list of ways, so the expected labels must stand in that
  // order too.
  expect(ways.filter(way => screen.queryByText(way))).toEqual(shown);
});

test.each([
  ['衡远宝余额不足', '立即转入', 1],
  ['您关联的车老板衡远宝余额不足', '重新提交', 0],
])(
  'refused with "%s", the user recharges only where his own money is missing: %s',
  async (title, way, times) => {
    await openScreen('OrderPickOfferFailPage', {title});
    await press(way);
    // The second title speaks of the vehicle owner's balance: its button must not lead to a
    // recharge, hence 0 calls.
    expect(host.called('OrderPick.goRecharge')).toHaveLength(times);
  },
);
