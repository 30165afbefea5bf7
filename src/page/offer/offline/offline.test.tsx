/*
 * Drives the three tender bid forms and the offline zone through whole screens against a scripted
 * host and back end. A test sets the login and the replies it needs, presses and types as a user
 * would, then checks what was sent, which page is on top or what the user was told. `bidAs` opens
 * a form, chooses who bids and leaves the rest to `fillIn`, so a change to a form's labels or to
 * the order of its fields shows up here first.
 */
import {refuse} from '../../../../host/backEnd/reply';
import {users} from '../../../../host/backEnd/story/people';
import {sampleSource} from '../../../../host/backEnd/story/sources';
import {chooseBidder, chooseFirst} from '../../../../host/testing/bids';
import {
  goBack,
  host,
  openScreen,
  pageData,
  pages,
  press,
  screen,
  type as typeInto,
  wait,
} from '../../../../host/testing/openScreen';
import {late} from '../../../../host/testing/late';

const BID = 'oms-app/tender/bidding/bidOrder';
const TENDER = 'oms-app/tender/bidding/queryTenderBidData';
const LIST = 'oms-app/tender/carrier/querySeniorCarrierTenderOrderList';
const orderId = '102506120831103';

const data = JSON.stringify(sampleSource('offline'));
/**
 * `more` is spread last, so a test can add an action or replace the order given by default.
 */
const openBid = (page: string, more?: object) => openScreen(page, {data, scene: 1, ...more}, () => {});

/**
 * Kept apart from `bidAs` because a changed bid from the list needs only these four fields: its
 * driver and vehicle are not asked for again.
 */
const fillIn = async (price: string) => {
  await typeInto('单价', price);
  await chooseFirst('报价有效期');
  await chooseFirst('预计到厂时间');
  await typeInto('车辆可装载吨位', '31.5');
};

/**
 * The carrier's form needs a bidder and a vehicle pressed, the other two only a driver. The
 * expected bid holds the same vehicle id in all three cases.
 */
const bidAs = async (page: string, price = '148') => {
  await openBid(page);
  if (page === 'OrderCyrOfflineOfferPage') {
    await chooseBidder(users.carrier.memberName);
    await press('承运车辆');
    await press('豫N58206');
  } else {
    await press('选择司机');
    await press('李志明');
  }
  await fillIn(price);
  await press('提交期望运价');
};

/**
 * The part of the request that is the same for all three forms. The price and load are the typed
 * texts, the validity and the arrival time come from taking the first choice; each case adds its
 * own driver and user type.
 */
const bid = {
  orderId,
  vehicleId: '560017820355',
  carrierMoney: '148',
  expectValidityHours: '2',
  vehicleLoad: '31.5',
  arrivalTime: '2025-06-12 08:30:00',
};

// The last column is the flag that the success page gets: '1' for the vehicle owner, '0' for the
// carrier and the enterprise. The carrier is his own driver, so his user id is expected as
// `driverUserId`.
test.each([
  [
    'OrderCyrOfflineOfferPage',
    users.carrier,
    {driverUserId: users.carrier.userId, carrierUserType: '2'},
    '0',
  ],
  ['OrderOfflineBossOfferPage', users.boss, {driverUserId: '102938475612', carrierUserType: '10'}, '1'],
  ['OrderOfflineCysOfferPage', users.enterprise, {driverUserId: '102938475612', carrierUserType: '3'}, '0'],
])('a bid goes out once, with what the form shows: %s', async (page, user, bidder, flag) => {
  host.login = user;
  await bidAs(page);
  // Comparing the whole array checks the content and also that there was just one request.
  expect(host.sent(BID)).toEqual([{...bid, ...bidder}]);
  expect(pages().at(-1)).toBe('OrderOfferSuccessPage');
  expect(pageData()).toMatchObject({orderId, flag});
});

test.each([
  ['OrderCyrOfflineOfferPage', 'forced', users.carrier, false],
  ['OrderOfflineBossOfferPage', 'forced', users.boss, true],
  // His bid could not carry a share that he takes.
  ['OrderOfflineBossOfferPage', 'optional', users.boss, false],
  ['OrderOfflineCysOfferPage', 'forced', users.enterprise, false],
])(
  'no red envelopes are offered, and only an owner reads of oil: %s, %s',
  async (page, share, user, readsOfOil) => {
    host.login = user;
    // A forced share comes as flag '2' with one ratio, an optional one as flag '1' with a list of
    // percentages. The owner reads of oil only in the forced case.
    host.backEnd.reply(
      'oms-app/carrier/common/queryOrderConfig',
      share === 'forced'
        ? {sdOilCardFlag: '2', sdOilCardRatio: '20'}
        : {sdOilCardFlag: '1', oilPercents: [{value: '10'}]},
    );
    await openBid(page);
    // This throws if the form has not been drawn. Without it the checks for absent texts below
    // would also pass on an empty screen.
    screen.getByText('报价有效期');
    expect(screen.queryByText(/红包/)).toBeNull();
    expect(screen.queryAllByText(/加油\/气/)).toHaveLength(readsOfOil ? 1 : 0);
  },
);

test('what is wrong with a bid is said, and nothing goes out', async () => {
  // With this action the carrier's form leaves out the person and the vehicle, so the first press
  // gets as far as the price.
  await openBid('OrderCyrOfflineOfferPage', {action: 'offer_again'});
  await press('提交期望运价');
  screen.getByText('请输入正确报价金额');
  await typeInto('单价', '0');
  await press('提交期望运价');
  screen.getByText('请输入正确报价金额');
  await typeInto('单价', '150.01');
  // The message about the cap is expected after a pause and without a press, unlike the one about
  // a missing price.
  await wait(400);
  screen.getByText('报价不得高于150元');
  // The cap itself is allowed: 150.01 was refused against 150, while 150 passes and the next press
  // goes on to the validity.
  await typeInto('单价', '150');
  await press('提交期望运价');
  await chooseFirst('报价有效期');
  await press('提交期望运价');
  await chooseFirst('预计到厂时间');
  await press('提交期望运价');
  // The list holds one toast for each of the last three presses, in the order validity, arrival,
  // load. The price messages are texts on the screen and must not turn up here.
  expect(host.toasts).toEqual(['请选择报价有效期', '请选择预计到厂时间', '请输入车辆载重']);
  expect(host.sent(BID)).toEqual([]);
});

test('a user who corrects a bid while it is checked sends the corrected one', async () => {
  // The reply to the weight check is held back, so the load can go from 31.5 to 30 while the first
  // attempt is still under way. One bid may go out in the end, and it has to carry 30.
  host.backEnd.reply('oms-app/carrier/common/checkCarrierOverWeightLimit', late({}));
  await bidAs('OrderCyrOfflineOfferPage');
  await goBack(); // closes the wait overlay
  await typeInto('车辆可装载吨位', '30');
  await wait(3000);
  await press('确定');
  await press('提交期望运价');
  await wait(3000);
  expect(host.sent(BID)).toEqual([expect.objectContaining({vehicleLoad: '30'})]);
});

describe('a tender that closes', () => {
  test('before the form is filled in says so at the press', async () => {
    // Here the question about the tender's terms is refused, not the bid. The form still opens and
    // takes a price; the reason is looked for after the press.
    host.backEnd.reply(TENDER, refuse('1111', '该招标已截止'));
    await openBid('OrderCyrOfflineOfferPage', {action: 'offer_again'});
    await typeInto('单价', '148');
    await press('提交期望运价');
    screen.getByText('该招标已截止');
  });

  test('while the form is open leaves it as it was filled in', async () => {
    // Now the terms load and only the bid is refused. The failure page tells why, and going back
    // has to find the price of 148 still in its field.
    host.backEnd.reply(BID, refuse('1111', '该招标已截止'));
    await bidAs('OrderCyrOfflineOfferPage');
    expect(pages().at(-1)).toBe('OrderPickOfferFailPage');
    screen.getByText('该招标已截止');
    await goBack();
    screen.getByDisplayValue('148');
  });
});

// The payment page is given different parameters: the carrier's form passes `statementId` with an
// empty `statementMoney`, the enterprise's passes `statementIdStr`. Both carry the id 7723 from
// the refusal.
test.each([
  ['OrderCyrOfflineOfferPage', users.carrier, '"statementId":"7723","statementMoney":""'],
  ['OrderOfflineCysOfferPage', users.enterprise, '"statementIdStr":"7723"'],
])('an unpaid statement is paid first: %s', async (page, user, params) => {
  host.login = user;
  // '2222' is the code that the forms answer with the offer to pay; other codes do not lead there.
  host.backEnd.reply(BID, {...refuse('2222', '请先支付对账单'), statementId: '7723'});
  await bidAs(page);
  await press('去支付');
  expect(host.called('Common.SkipRouter')).toEqual([[{uri: expect.stringContaining(params)}]]);
});

test('the terms of a tender are agreed to, or the form closes', async () => {
  host.backEnd.reply(TENDER, {alertNoticeFlag: '1', expectValidityTimeList: []});
  await openBid('OrderCyrOfflineOfferPage');
  // Going back must not dismiss the terms: the button to agree is still there to be pressed
  // afterwards.
  await goBack();
  await press('同意');
  screen.getByText('报价人');
  await openBid('OrderCyrOfflineOfferPage');
  await press('拒绝');
  expect(pages()).not.toContain('OrderCyrOfflineOfferPage');
});

describe('the offline zone', () => {
  test('shows the tenders by state, and what can be done about each', async () => {
    await openScreen('OfflineZoneListPage');
    // All four lists are asked for at opening, before a tab is pressed, in the order of the tabs.
    // The empty state belongs to the last one, which shows every order.
    expect(host.sent(LIST).map(body => body?.orderState)).toEqual(['1', '6', '7', '']);
    await press('待装货');
    await press('取消运单');
    expect(host.toasts).toEqual(['取消运单成功']);
    screen.getByText('暂无数据');
    expect(screen.getAllByText('1')).toHaveLength(1); // the count of what is to be unloaded

    await press('待卸货');
    // With positioning off, the press has to end in a dialog. Once it is on, the same press opens
    // the page for unloading with the ids of the order.
    host.gps = false;
    await press('确认卸货');
    expect(host.surface('dialog').content.text).toContain('定位功能未打开');
    await goBack();
    host.gps = true;
    await press('确认卸货');
    expect(pageData()).toEqual({orderId: '102506111576226', detailId: '10250611157622601'});
  });

  test('a bid is changed in the role in which it was made, whatever he has been in between', async () => {
    // He starts out acting for an owner. Opening a new bid clears `carrierBossId`, and changing
    // the earlier bid has to bring it back before the request goes out.
    host.login = {...users.carrier, carrierBossId: users.boss.userId};
    const tenderButtonDto = {modifyPrice: true, quotePrice: true};
    host.backEnd.reply(LIST, {rootArray: [{...sampleSource('offline'), tenderButtonDto}]});
    await openScreen('OfflineZoneListPage');
    await press('我要报价');
    expect(host.login.carrierBossId).toBe('');
    await goBack();
    host.backEnd.reply(LIST, refuse('1111', '系统繁忙'));
    await host.sendEvent({eventName: 'event_offlinezone_page'}); // the orders stay as they were loaded
    await press('修改报价');
    await fillIn('147');
    await press('提交期望运价');
    expect(host.login.carrierBossId).toBe(users.boss.userId);
    expect(host.sent(BID)).toEqual([expect.objectContaining({orderId, carrierMoney: '147'})]);
  });

  // In the first two rows the last column is a request, in the other two a page. The test tells
  // them apart by whether that name ends up on top of the page stack.
  test.each([
    ['取消报价', 'cancelPrice', 'oms-app/tender/bidding/cancelBid'],
    ['取消运单', 'cancelRelease', 'oms-app/tender/delist/cancelOrderTender'],
    ['确认发货', 'deliverGoods', 'OffLineShipmentsPage'],
    ['确认卸货', 'receiveGoods', 'OffLineBillNormalPage'],
  ])('takes an order further in the role in which it was bid on: %s', async (button, flag, next) => {
    host.login = {...users.carrier, carrierBossId: users.boss.userId};
    host.backEnd.reply(LIST, {rootArray: [{...sampleSource('offline'), tenderButtonDto: {[flag]: true}}]});
    await openScreen('OfflineZoneListPage');
    host.login = users.carrier; // by another screen
    let owner: string | undefined;
    // A reply given as a function runs when the request comes in, so it catches the role in force
    // at that moment.
    host.backEnd.reply(next, () => {
      owner = host.login?.carrierBossId;
      return {resultMsg: ''};
    });
    await press(button);
    if (pages().at(-1) === next) owner = host.login?.carrierBossId;
    else expect(host.toasts).toEqual(['取消成功']);
    expect(owner).toBe(users.boss.userId);
  });

  test('loads anew when a bid’s answer is lost: he is sent to look whether it stands', async () => {
    const tenderButtonDto = {modifyPrice: true};
    host.backEnd.reply(LIST, {rootArray: [{...sampleSource('offline'), tenderButtonDto}]});
    // A rejected promise is not a refusal: nobody can tell whether the bid was taken. The user is
    // therefore told to look, and the lists have to be fresh when he does.
    host.backEnd.reply(BID, () => Promise.reject(new Error('The connection breaks')));
    await openScreen('OfflineZoneListPage');
    await press('修改报价');
    await fillIn('147');
    const asked = host.sent(LIST).length;
    await press('提交期望运价');
    expect(host.surface('dialog').content.text).toContain('请先查看相关记录');
    // The four tabs each load once more, counted from the number taken just before the press.
    expect(host.sent(LIST)).toHaveLength(asked + 4);
  });

  test('turns to the tab that the host names', async () => {
    await openScreen('OfflineZoneListPage');
    const asked = host.sent(LIST).length;
    // The index counts from 0, so 2 is the third tab, the one for unloading. The order looked for
    // next is the same one that is unloaded in the test above.
    await host.sendEvent({eventName: 'event_offlinezone_page', key: 'setIndex', value: 2});
    screen.getByText('102506111576226');
    expect(host.sent(LIST)).toHaveLength(asked + 4);
  });
});
