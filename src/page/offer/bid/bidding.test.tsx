/*
 * Plays whole bids by carriers, vehicle owners and enterprises, from opening the form to the
 * request that leaves. A test sets the login and the server's replies, opens an order with
 * openSource, fills in the form by its visible labels, submits, and reads host.sent. Replies are
 * replaced or delayed midway to place an answer before, between or after the user's actions, so
 * the order of the lines is part of what is tested.
 */
import {refuse} from '../../../../host/backEnd/reply';
import {users} from '../../../../host/backEnd/story/people';
import {chooseBidder, chooseFirst, fillInBid, openSource, signContract} from '../../../../host/testing/bids';
import {
  goBack,
  host,
  pageData,
  pages,
  press,
  screen,
  type as typeInto,
  wait,
} from '../../../../host/testing/openScreen';
import {late} from '../../../../host/testing/late';

/**
 * Each kind of bidder and order has its own service, so an assertion on one of these also proves
 * that the bid took the right route.
 */
const BID = 'oms-app/order/carrier/carrierOrderBidding';
const BATCH_BID = 'oms-app/order/carrier/carrierBatchGoodsOrderBidding';
const OWNERS_BID = 'oms-app/order/bossCarrier/bossSelfBidding';
const ENTERPRISES_BID = 'oms-app/order/bigCarrier/bigCarrierOrderBidding';
/**
 * Its answer also names the vehicle of the earlier bid, which is why tests of repeated bids script
 * it.
 */
const VALIDITY = 'oms-app/carrier/common/getExpectValidityTimeListAndBiddingCount';

const chooseVehicle = async (plateNumber: string) => {
  await press('承运车辆');
  await press(plateNumber);
};

test('a carrier bids for himself', async () => {
  await openSource('OrderCyrOfferPage', 'offer');
  await chooseBidder();
  await chooseVehicle('豫N58206');
  await fillInBid('118');
  await chooseFirst('预计到厂需要时长');
  await press('提交期望运价');
  await signContract();
  expect(host.sent(BID)).toEqual([
    expect.objectContaining({
      orderId: '102506120831027',
      carrierMoney: '118',
      plateNumber: '豫N58206',
      expectValidityTime: '2025-06-13 01:00:00',
      arriveTime: '1小时内',
      platformDispatchMoney: '36',
    }),
  ]);
  expect(pages().at(-1)).toBe('OrderOfferSuccessPage');
  expect(pageData()).toMatchObject({orderId: '102506120831027', flag: '0', isVoluntary: true});
});

test.each([
  [
    'with the vehicle of the earlier one',
    {vehicleId: '560017820355', plateNumber: '豫N58206', fuelType: '2'},
  ],
  ['without a vehicle where none is named', {vehicleId: '', plateNumber: ''}],
])('a changed bid goes out %s, and not before that is known', async (_what, earlier) => {
  await openSource('OrderCyrOfferPage', 'offer', {action: 'offer_again'});
  screen.getByText('修改报价');
  await fillInBid('110');
  // A refusal leaves the earlier vehicle unknown, which is not the same as an answer with an empty
  // vehicleId. The first blocks the bid; the second lets it go out with plateNumber ''.
  host.backEnd.reply(VALIDITY, refuse('1111', '系统繁忙'));
  await press('提交期望运价');
  await press('确定');
  expect(host.sent(BID)).toEqual([]);

  host.backEnd.reply(VALIDITY, earlier);
  await press('提交期望运价');
  await signContract();
  expect(host.sent(BID)).toEqual([
    expect.objectContaining({carrierMoney: '110', plateNumber: earlier.plateNumber}),
  ]);
  // The steps put timeConflict under when(isNew), so a changed bid must not ask about it.
  expect(host.sent('oms-app/order/bidding/queryWhetherExpectTimeConflict')).toEqual([]);
});

test.each([
  ['offer_cancle_again', 'when the form opens'],
  ['offer_again', 'at the press'],
])(
  'the vehicle of the earlier bid, exempt from a protection that the order demands, stays so: %s, known %s',
  async (action, since) => {
    host.backEnd.reply('oms-app/carrier/common/queryCarrierPolicyState', {
      isCarrierPolicy: '1',
      compulsoryCarrierPolicy: '1',
    });
    // The earlier plate is on this list of exempt vehicles, so carrierPolicyFlag has to end as '0'
    // although the order makes the protection compulsory.
    host.backEnd.reply('mms-app/dictConfig/queryDictConfig', {records: [{value: '豫N58206,苏E7K931'}]});
    const earlier = {vehicleId: '560017820355', plateNumber: '豫N58206', fuelType: '2'};
    const isLate = since === 'at the press';
    host.backEnd.reply(VALIDITY, isLate ? refuse('1111', '系统繁忙') : earlier);
    await openSource('OrderCyrOfferPage', 'offer', {action});
    // While the vehicle is unknown, the form cannot tell that it is exempt and shows the
    // protection, so the late case also has an agreement to accept. Known at opening, the row is
    // missing from the start.
    expect(screen.queryAllByText('货物安全保障')).toHaveLength(isLate ? 1 : 0);
    await fillInBid('110');
    if (isLate) await press('我已阅读');
    host.backEnd.reply(VALIDITY, earlier);
    await press('提交期望运价');
    await signContract();
    expect(host.sent(BID)).toEqual([expect.objectContaining({carrierPolicyFlag: '0'})]);
  },
);

test('a user who no longer has a contract with his vehicle owner bids for nobody', async () => {
  host.login = {...users.carrier, carrierBossId: users.boss.userId};
  await openSource('OrderCyrOfferPage', 'offer', {action: 'offer_again'});
  await fillInBid('110');
  await press('提交期望运价');
  // Changed between the press and the signature, so that it is met by the second
  // queryCheckCarrierContract in OrderCyrOfferDto, the one after signing.
  host.backEnd.reply('oms-app/carrier/common/queryCheckCarrierContract', {carrierContractState: '1'});
  await signContract();
  screen.getByText('成交失败');
  expect(host.sent('oms-app/order/bossCarrier/bossCarrierDriverBidding')).toEqual([]);
});

test('what was filled in stays when the list of his vehicle owners comes late and empty', async () => {
  // The answer takes 5 s, and the wait of 6 s below outlasts it. It thus arrives after the
  // vehicle, price, tonnage and protection are filled in, but before the submission.
  host.backEnd.reply('mms-app/mms/login/queryCarrierBossInfo', late({rootArray: []}, 5000));
  await openSource('OrderCyrOfferPage', 'batch');
  await chooseVehicle('豫N58206');
  await fillInBid('120');
  await typeInto('预计承载吨位', '31.5');
  await press(screen.getByRole('checkbox', {name: '货物安全保障'}));
  await wait(6000);
  screen.getByText(users.carrier.memberName!);
  await chooseFirst('预计到厂需要时长');
  await press('我已阅读', 0);
  await press('我已阅读', 1);
  await press('提交期望运价');
  await signContract();
  expect(host.sent(BATCH_BID)).toEqual([
    expect.objectContaining({heavy: '31.5', plateNumber: '豫N58206', carrierPolicyFlag: '1'}),
  ]);
});

test.each([
  ['offer', 'yjy', 'yjy_rsaqbz'],
  ['offer_cancle_again', 'zcbj', 'zcbj_xzrsaqbz'],
])('it is recorded that a carrier protects himself with his bid: %s', async (action, pageId, tableId) => {
  await openSource('OrderCyrOfferPage', 'offer', {action});
  await press(screen.getByRole('checkbox', {name: '人身安全保障'}));
  const record = expect.objectContaining({pageId, tableId});
  // A recorded call is the array of its arguments, hence the brackets around the single event.
  expect(host.called('UITrackingPostAction.onEvent')).toContainEqual([record]);
});

test.each([
  ['offer', ENTERPRISES_BID],
  ['batch', 'oms-app/order/bigCarrier/bigCarrierBatchOrderBidding'],
] as const)('an enterprise is offered the protections that its bid can carry: %s', async (kind, service) => {
  host.login = users.enterprise;
  await openSource('OrderCysOfferPage', kind);
  await press('选择司机');
  await press('李志明');
  await fillInBid('120');
  if (kind === 'batch') await typeInto('预计承载吨位', '31.5');
  else await chooseFirst('预计到厂需要时长');
  const protections = screen.getAllByRole('checkbox', {name: /保障$/});
  for (const protection of protections) await press(protection);
  // The labels are identical, so each is pressed by its position; two of them give places 0 and 1.
  for (const place of screen.getAllByText('我已阅读').keys()) await press('我已阅读', place);
  await press('提交期望运价');
  const [bid] = host.sent(service);
  const flags = [bid?.carrierPolicyFlag, bid?.personalAccidentPolicyFlag, bid?.serviceFeePolicyFlag];
  // Every protection on offer was ticked, so three checkboxes need three flags of '1'. One that
  // the request cannot carry would make the count fall short.
  expect(flags.filter(flag => flag === '1')).toHaveLength(protections.length);
});

test('a vehicle owner and an enterprise find who drove in their earlier bid', async () => {
  const again = {action: 'offer_cancle_again'};
  host.login = users.boss;
  await openSource('OrderBossOfferPage', 'offer', again);
  await fillInBid('112');
  await press('提交期望运价');
  await signContract();
  // Nobody chose a driver or a vehicle in this test; both ids come from the earlier bid.
  expect(host.sent(OWNERS_BID)).toEqual([
    expect.objectContaining({driverUserId: '102938475601', vehicleId: '560017820341', carrierMoney: '112'}),
  ]);

  host.login = users.enterprise;
  await openSource('OrderCysOfferPage', 'offer', again);
  await fillInBid('115');
  await press('我已阅读');
  await press('提交期望运价');
  expect(host.sent(ENTERPRISES_BID)).toEqual([
    expect.objectContaining({driverMobile: '13862471905', plateNumber: '苏E7K931', carrierMoney: '115'}),
  ]);
});

test('the earlier vehicle does not take the place of one that he has just tapped', async () => {
  // The delay starts when a request arrives, not when the reply is set. The comma in the type
  // parameter keeps TSX from reading it as a tag.
  const after = async <Answer,>(seconds: number, answer: Answer) => {
    await new Promise(resolve => setTimeout(resolve, seconds * 1000));
    return answer;
  };
  host.login = users.boss;
  host.backEnd.reply(VALIDITY, () => after(2, {vehicleId: '560017820341', plateNumber: '苏E7K931'}));
  // The earlier vehicle arrives after 2 s, while the check of the tapped one still runs until
  // about 4 s. A check of the earlier one, begun at 2 s, would end near 6 s, so the wait of 9 s
  // covers either outcome.
  host.backEnd.reply('oms-app/carrier/common/queryCheckFranchiseesBlack', () =>
    after(4, {isFranchiseesBlack: '0'}),
  );
  await openSource('OrderBossOfferPage', 'offer', {action: 'offer_cancle_again'});
  await chooseVehicle('豫N58206');
  await wait(9000);
  screen.getByText('豫N58206');
});

test.each([
  ['nothing, and his bid goes out', async () => {}, 1],
  ['the price, and has to press again', () => typeInto('单价(不含税)', '12'), 0],
  ['the vehicle, and has to press again', () => chooseVehicle('豫N58206'), 0],
])('after a press that waits for his choice of a vehicle he changes %s', async (_what, change, sent) => {
  host.login = users.enterprise;
  await openSource('OrderCysOfferPage', 'offer');
  await press('选择司机');
  await press('李志明');
  await fillInBid('118');
  await chooseFirst('预计到厂需要时长');
  await press('我已阅读');
  // The vehicle's check takes 6 s, so the press comes while the choice is still pending and has to
  // wait for it.
  host.backEnd.reply(
    'oms-app/carrier/common/queryCheckFranchiseesBlack',
    late({isFranchiseesBlack: '0'}, 6000),
  );
  await chooseVehicle('苏E7K931');
  await press('提交期望运价');
  await goBack(); // closes the wait overlay
  await change();
  await wait(15_000);
  // With sent = 1 the notice must appear 0 times; with sent = 0 it must appear once. A bid is thus
  // either sent or explained.
  expect(screen.queryAllByText('您刚修改了订单信息，请确认后重新提交')).toHaveLength(1 - sent);
  expect(host.sent(ENTERPRISES_BID)).toHaveLength(sent);
});

test.each([
  ['报价有效期', '23时'],
  ['预计到厂需要时长', '3小时内'],
  ['预计装货时间', '23时'],
])('%s does not go out as it was at the press, once he has changed it', async (row, other) => {
  host.backEnd.reply('oms-app/order/common/queryDelistSpecialOrderInfo', {specialOrderType: '1'});
  await openSource('OrderCyrOfferPage', 'offer');
  await chooseBidder();
  await chooseVehicle('豫N58206');
  await fillInBid('118');
  await chooseFirst('预计到厂需要时长');
  for (const button of ['预计装货时间', '22时', '确定']) await press(button);
  // Keeps the submission waiting in its transport check for 6 s, long enough to change a row
  // before the bid would leave.
  host.backEnd.reply('oms-app/carrier/common/vehicleTransportCheck', late({}, 6000));
  await press('提交期望运价');
  await goBack(); // closes the wait overlay
  // The new value must differ from the one at the press: the loading time goes from 22时 to 23时,
  // for example. Choosing the same one again would prove nothing.
  for (const button of [row, other, '确定']) await press(button);
  await wait(6000);
  screen.getByText('您刚修改了订单信息，请确认后重新提交');
  expect(host.sent(BID)).toEqual([]);
});

test('a vehicle that has been barred since the earlier bid is not offered again', async () => {
  host.login = users.boss;
  // Only a request that names a plate is answered as barred; one without a plate passes, so the
  // vehicle alone is turned down.
  host.backEnd.reply('oms-app/carrier/common/queryCheckFranchiseesBlack', ({plateNumber}) => ({
    isFranchiseesBlack: plateNumber ? '1' : '0',
  }));
  await openSource('OrderBossOfferPage', 'offer', {action: 'offer_cancle_again'});
  expect(host.surface('dialog').content.text).toBe('该车辆被加盟商限制承运，请选择其他车辆');
  await press('确定');
  await fillInBid('112');
  await press('提交期望运价');
  // The barred vehicle was not kept in the form, so the submission stops at the missing vehicle.
  expect(host.toasts).toEqual(['请选择车辆']);
});
