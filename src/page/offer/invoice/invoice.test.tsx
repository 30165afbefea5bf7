/*
 * Takes and bids on orders of the invoice kind from end to end, as a carrier and as a vehicle
 * owner. The tests fill in the form, sign the contract and then compare the body that reached the
 * back end and the page that ended on top. Who is logged in and whom he acts for decide the path
 * and the fields of that body, so absent fields are checked as well as present ones.
 */
import {refuse} from '../../../../host/backEnd/reply';
import {users} from '../../../../host/backEnd/story/people';
import {sampleSource, type SourceKind} from '../../../../host/backEnd/story/sources';
import {fillInBid, openSource, signContract} from '../../../../host/testing/bids';
import {host, pageData, pages, press, screen} from '../../../../host/testing/openScreen';
import {webPage} from '../../../../host/testing/webPage';

const {orderId} = sampleSource('invoice');

const open = (page: string, kind: SourceKind = 'invoice', more?: object) => openSource(page, kind, more);

/**
 * The row has another label on the bid page than on the picking pages, hence the parameter.
 */
const chooseVehicle = async (row = '选择我的车辆') => {
  await press(row);
  await press('豫N58206');
};

test('a carrier takes an order that the platform invoices', async () => {
  await open('OrderCyrPickingInvoicePage');
  await press('确认抢单');
  expect(host.toasts).toEqual(['请选择车辆']);
  await chooseVehicle();
  await press('我已阅读');
  await press('确认抢单');
  expect(webPage.address()).toContain(`&orderId=${orderId}&modeType=1&platformOrDifferenceFee=&newCarrier=1`);
  await signContract();

  const [pick] = host.sent('oms-app/order/carrier/carrierOrderDelist');
  expect(pick).toMatchObject({orderId, vehicleId: '560017820355', appLongitude: '120.745312'});
  expect(pick).toMatchObject({electricityType: '', haveSupportSdOilCard: '0'});
  // Absent and empty are different here: this path gets no fee field at all, while
  // `bossCarrierOrderDelist` below gets it as an empty string.
  expect(pick).not.toHaveProperty('platformDispatchMoney');
  expect(pages().at(-1)).toBe('OrderPickSuccessPage');
  expect(pageData()).toMatchObject({orderId, modeType: '1'});
});

test('a carrier takes one for the vehicle owner for whom he drives', async () => {
  await open('OrderCyrPickingInvoicePage');
  await press('摘牌人');
  await press('陈国强');
  await press('确定');
  await chooseVehicle();
  await press('我已阅读');
  await press('确认抢单');
  await signContract();
  const [pick] = host.sent('oms-app/order/bossCarrier/bossCarrierOrderDelist');
  // The order goes out on the vehicle owner's path, and the carrier who is logged in is named as
  // its driver.
  expect(pick).toMatchObject({orderId, driverUserId: users.carrier.userId, platformDispatchMoney: ''});
  expect(pick).toMatchObject({appLongitude: '120.745312', electricityType: ''});
});

test('a vehicle owner takes one for a driver', async () => {
  host.login = users.boss;
  await open('OrderBossPickingInvoicePage');
  await press('确认抢单');
  expect(host.toasts).toEqual(['请选择司机']);
  await press('选择司机');
  await press('李志明');
  await press('我已阅读');
  await press('确认抢单');
  await signContract();
  const [pick] = host.sent('oms-app/order/bossCarrier/bossCarrierOrderDelist');
  expect(pick).toMatchObject({orderId, driverUserId: '102938475612', platformDispatchMoney: ''});
  // The position goes along when the carrier himself picks, also for an owner, but not when the
  // owner picks for a driver.
  expect(pick).not.toHaveProperty('appLongitude');
  expect(pages().at(-1)).toBe('OrderPickSuccessPage');
});

test('a carrier bids on one, beside his bid on other cargo of that time', async () => {
  // The conflict does not forbid the bid; it puts a question in between, and the bid goes on only
  // after 继续报价.
  host.backEnd.reply('oms-app/order/bidding/queryWhetherExpectTimeConflict', {haveSelfBidding: '1'});
  await open('OrderCyrOfferInvoicePage');
  await press('报价人');
  await press(users.carrier.memberName!);
  await press('确定');
  await chooseVehicle('承运车辆');
  await fillInBid('118');
  await press('预计到厂需要时长');
  await press('确定');
  await press('我已阅读');
  await press('提交期望运价');
  await press('继续报价');
  expect(host.called('UITrackingPostAction.onEvent').at(-1)).toEqual([
    expect.objectContaining({tableId: 'dialog_tv_postoffer', requestParam: {orderId}}),
  ]);
  await signContract();
  const [bid] = host.sent('oms-app/order/carrier/carrierOrderBidding');
  expect(bid).toMatchObject({orderId, carrierMoney: '118', plateNumber: '豫N58206'});
  expect(bid).not.toHaveProperty('platformDispatchMoney');
  expect(bid).not.toHaveProperty('delistMethod');
  expect(pages().at(-1)).toBe('OrderOfferSuccessPage');
});

test('a vehicle owner changes his bid on one, for the driver and vehicle that he named, and is refused', async () => {
  host.login = users.boss;
  // Only the bid itself is refused, so the form, its checks and the contract are passed before the
  // failure shows.
  host.backEnd.reply('oms-app/order/bossCarrier/bossSelfBidding', refuse('OD023058', '该货源已下架'));
  await open('OrderBossOfferInvoicePage', 'invoice', {action: 'offer_again'});
  screen.getByText('修改报价');
  await fillInBid('118');
  await press('我已阅读');
  await press('提交期望运价');
  await signContract();
  // The test chooses neither driver nor vehicle, so both ids must have come from the earlier bid.
  expect(host.sent('oms-app/order/bossCarrier/bossSelfBidding')).toEqual([
    expect.objectContaining({driverUserId: '102938475601', vehicleId: '560017820341', carrierMoney: '118'}),
  ]);
  // After a refusal the bank card must not be asked about; the user goes straight to the failure
  // page.
  expect(host.sent('oms-app/carrier/common/queryCheckBindBankCard')).toEqual([]);
  expect(pages().at(-1)).toBe('OrderPickOfferFailPage');
});

test.each(['OrderCyrPickingInvoicePage', 'OrderCyrOfferInvoicePage'])(
  'the shipper says how much of a batch order each vehicle takes: %s',
  async page => {
    // A weight per vehicle set by the shipper takes the place of the user's own: on the bid page
    // it becomes the tonnage of the bid, and the row shows 28.5 as fixed.
    host.backEnd.reply('oms-app/carrier/common/queryCorvelOrderInfo', {vehicleUnitWeight: '28.5'});
    await open(page, 'batch', {action: 'offer'});
    screen.getByText('28.5 吨');
    screen.getByText('货主要求承运吨位，不可修改');
  },
);
