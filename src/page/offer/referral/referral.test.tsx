/*
 * Plays a bidder on the referral screens against a simulated host and checks which bid request
 * goes out, with which fields. The tests prime the login and the back end's replies where they
 * need to, open a screen on a sample order, press and type, then read the requests that the host
 * recorded. The path of the request matters as much as its body, since it tells in whose name the
 * bid is made. Small helpers share the steps that lead up to the signed contract.
 */
import {refuse} from '../../../../host/backEnd/reply';
import {users} from '../../../../host/backEnd/story/people';
import {sampleSource, type SourceKind} from '../../../../host/backEnd/story/sources';
import {chooseBidder, signContract} from '../../../../host/testing/bids';
import {
  host,
  openScreen,
  pageData,
  pages,
  press,
  screen,
  type as typeInto,
} from '../../../../host/testing/openScreen';

/**
 * `carrierReferralBid` takes this path for a single order unless `drivesForOwner()` holds.
 */
const BID = '/oms-app/order/carrier/carrieSetOrderBidding';
const BID_FOR_OWNER = '/oms-app/order/bossCarrier/carrieSetOrderBidding';
/**
 * Any order with a `batchType` goes here, whether a carrier or a vehicle owner bids.
 */
const BATCH_BID = '/oms-app/order/carrier/preferenceBidHugeOrder';
const EXPECTED = 'oms-app/carrier/common/queryCheckExpectMoneyNew';

const setId = '20250612000327';

/**
 * The order travels as JSON text in `data`. `more` is spread last, so it can add an `action` or
 * replace what stands before it.
 */
const open = (page: string, kind: SourceKind, more?: object) =>
  openScreen(
    page,
    {data: JSON.stringify({...sampleSource(kind), presetPlanType: '1'}), scene: 1, ...more},
    () => {},
  );

const bidAndSign = async () => {
  await press('提交期望运价');
  await signContract();
};

/**
 * Counts the submits that got as far as the tracking event, which tells a press stopped by the
 * form from one stopped later by the back end.
 */
const bidRecords = () =>
  host
    .called('UITrackingPostAction.onEvent')
    .filter(([record]) => (record as {tableId?: string}).tableId === 'edit_tv_offer');

const tick = (service: string) => press(screen.getByRole('checkbox', {name: service}));

const bidAs = async (name: string) => {
  await chooseBidder(name);
  await press('承运车辆');
  await press('豫N58206');
};

test('a carrier is asked for no times, which the bid could not take along, and hears that the order is his at once', async () => {
  // With '1' `referralOutcome` returns its text for an order already taken; any other flag would
  // give the waiting text.
  host.backEnd.reply(BID, {delistFlag: '1'});
  await open('OrderCyrReferralOfferPage', 'offer');
  expect(screen.queryByText(/报价有效期$|到厂需要时长/)).toBeNull();
  await bidAs(users.carrier.memberName!);
  await typeInto('单价(不含税)', '118');
  await bidAndSign();
  const [bid, ...others] = host.sent(BID);
  expect(bid).toMatchObject({
    setId,
    carrierMoney: '118',
    vehicleId: '560017820355',
    driverUserId: users.carrier.userId,
    carrierUserId: users.carrier.userId,
    haveSupportSdOilCard: '0',
  });
  // The fields declared for a single order name `setId` and no `orderId`.
  expect(bid).not.toHaveProperty('orderId');
  expect(others).toEqual([]);
  expect(pages().at(-1)).toBe('OrderOfferSuccessPage');
  expect(pageData()).toMatchObject({delistFlag: '1', msg: expect.stringContaining('已成功摘取运单')});
});

test('a user who drives for a vehicle owner bids in his name', async () => {
  await open('OrderCyrReferralOfferPage', 'offer');
  await bidAs('陈国强');
  await typeInto('单价(不含税)', '118');
  await bidAndSign();
  // `carrierUserId` is `carrierBossId || userId`, so it names the owner here, while the driver is
  // still the user himself.
  expect(host.sent(BID_FOR_OWNER)).toEqual([
    expect.objectContaining({
      setId,
      carrierUserId: users.boss.userId,
      driverUserId: users.carrier.userId,
    }),
  ]);
  expect(host.sent(BID)).toEqual([]);
});

test('a bid is changed in the role in which it was made, whatever other screens have made of the login', async () => {
  host.login = {...users.carrier, carrierBossId: users.boss.userId};
  await open('OrderCyrReferralOfferPage', 'offer', {action: 'offer_again'});
  await typeInto('单价(不含税)', '108');
  // The owner vanishes from the login between opening and submitting. A role read from the login
  // only at the submit would send this bid to `BID`.
  host.login = users.carrier;
  await bidAndSign();
  expect(host.sent(BID_FOR_OWNER)).toEqual([expect.objectContaining({setId, carrierMoney: '108'})]);
  expect(host.sent(BID)).toEqual([]);
});

test('a price that the shipper will not take is told before anything is signed', async () => {
  host.backEnd.reply(EXPECTED, refuse('1111', '您的报价高于货主期望运价，请重新报价'));
  await open('OrderCyrReferralOfferPage', 'offer', {action: 'offer_again'});
  await press('提交期望运价');
  screen.getByText('请输入正确报价金额');
  // Without a price the form itself refuses, before the event is recorded.
  expect(bidRecords()).toHaveLength(0);
  await typeInto('单价(不含税)', '128');
  await press('提交期望运价');
  // The event comes before the shipper's limit is checked, so a refused price of 128 is recorded
  // as well.
  expect(bidRecords()).toHaveLength(1);
  screen.getByText('您的报价高于货主期望运价，请重新报价');
  await press('确定');

  // An empty answer is enough: `expectedPrice` asks whether one came, not what is in it.
  host.backEnd.reply(EXPECTED, {});
  await typeInto('单价(不含税)', '108');
  await bidAndSign();
  // One request in all shows that the refused 128 never went out as a bid.
  expect(host.sent(BID)).toEqual([expect.objectContaining({setId, carrierMoney: '108'})]);
});

test('a vehicle owner bids again for a part of a batch order, with the share of gas that he sees', async () => {
  host.login = users.boss;
  // The driver and the vehicle of the bid come from this reply; the test picks neither by hand.
  host.backEnd.reply('oms-app/carrier/common/getExpectValidityTimeListAndBiddingCount', {
    chosenCarrierId: '102938475601',
    chosenCarrierCustomerName: '王建军',
    vehicleId: '560017820341',
    plateNumber: '苏E7K931',
    fuelType: '1',
  });
  await open('OrderBossReferralOfferPage', 'batch', {action: 'offer_cancle_again'});
  screen.getByText('重新报价');
  await typeInto('单价(不含税)', '126');
  // The price is there but no quantity yet, which gives the one toast expected below.
  await press('提交期望运价');
  await press('预计承载吨位');
  await press('2025-06-13');
  await typeInto('承载吨位', '31.5');
  await press('确认承载吨位');
  await tick('优惠加油/气');
  await press('我已阅读', 0);
  await press('我已阅读', 1);
  await press('提交期望运价');
  await press('我知道了');
  await signContract();
  expect(host.toasts).toEqual(['请输入报价吨位']);
  // `batchBid` copies `oilCardOrGas` to `sdOilCardRealTypeFlag` and lets a gas ratio take the
  // place of the oil ratio, so the share of gas arrives in `sdOilCardRatio`.
  expect(host.sent(BATCH_BID)).toEqual([
    expect.objectContaining({
      orderId: '102506120831031',
      carrierMoney: '126',
      heavy: '31.5',
      planId: '7719024',
      orderPlanFlag: '2',
      driverUserId: '102938475601',
      vehicleId: '560017820341',
      sdOilCardRealTypeFlag: '2',
      sdOilCardRatio: '15',
    }),
  ]);
});

test('a share of oil is a ratio, which is all that the bid can carry', async () => {
  host.login = users.boss;
  await open('OrderBossReferralOfferPage', 'offer', {action: 'offer_again'});
  await typeInto('单价(不含税)', '112');
  await tick('优惠加油/气');
  // The request has a field for a ratio, so a choice of a fixed amount would be lost on the way.
  expect(screen.queryByText('按固定额度兑换油品')).toBeNull();
  await press('我已阅读');
  await press('提交期望运价');
  await press('我知道了');
  await signContract();
  expect(host.sent(BID_FOR_OWNER)).toEqual([
    expect.objectContaining({setId, carrierMoney: '112', oilCardOrGas: '1', sdOilCardRatio: '15'}),
  ]);
});
