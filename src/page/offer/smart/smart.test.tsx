/*
 * Plays a carrier and a vehicle owner who bid on recommended orders, against a simulated host. The
 * tests submit too early on purpose, collect the toasts and dialogs that stop them, fill the gaps
 * one by one and compare the whole body of the bid that finally goes out. The last test holds back
 * the planned days to check that a stale answer opens nothing.
 */
import {refuse} from '../../../../host/backEnd/reply';
import {users} from '../../../../host/backEnd/story/people';
import {sampleSource, type SourceKind} from '../../../../host/backEnd/story/sources';
import {
  goBack,
  host,
  openScreen,
  pages,
  press,
  screen,
  type as typeInto,
  typeKeys,
  wait,
} from '../../../../host/testing/openScreen';

const BID = 'oms-app/carrier/common/dispatcherShareCarrierBid';
const PLANS = 'oms-app/order/carrier/queryPresetPlanByHugeOrderId';
const VALIDITY = 'oms-app/carrier/common/getExpectValidityTimeListAndBiddingCount';

const open = (page: string, kind: SourceKind) => {
  // Some lists send numbers in place of texts.
  const order = {...sampleSource(kind), presetFlag: 1, presetPlanType: 1, haveInvoice: 0};
  return openScreen(page, {data: JSON.stringify(order), scene: 1}, () => {});
};

/**
 * Confirms the picker without moving it, so the bid gets the choice it starts on.
 */
const chooseValidity = async () => {
  await press('请选择时间范围');
  await press('确定');
};

test('a carrier is offered no red envelope, which the bid could not take along', async () => {
  await open('OrderCyrMindOfferPage', 'offer');
  screen.getByText('指不提供发票的运价');
  expect(screen.queryByText('衡远红包')).toBeNull();
});

test('a carrier bids for himself, and the time that the bid holds goes out by its key', async () => {
  // An owner left over from another screen. A first bid here is opened with `asHimself`, so his id
  // must be gone from the login in the end.
  host.login = {...users.carrier, carrierBossId: users.boss.userId};
  // The times cannot be had at first, so even a bid with a price must not go out yet.
  host.backEnd.reply(VALIDITY, refuse('1111', '系统繁忙'));
  await open('OrderCyrMindOfferPage', 'offer');
  await press('承运车辆');
  await press('豫N58206');
  await press('提交期望运价');
  screen.getByText('请输入正确报价金额');
  await typeInto('单价', '118');
  await press('提交期望运价');
  await press('确定');
  host.backEnd.reply(VALIDITY, {dictDtoList: [{dictKey: '12', value: '12小时'}]});
  await press('提交期望运价');
  await chooseValidity();
  await press('提交期望运价');
  expect(host.toasts).toEqual(['请选择报价有效期']);
  // `smartBid` fills `expectValidatityTime` from the form's `expectValidityTime`: the key '12' is
  // sent, not the words '12小时'.
  expect(host.sent(BID)).toEqual([
    {
      orderId: '102506120831027',
      carrierMoney: '118',
      vehicleId: '560017820355',
      expectValidatityTime: '12',
    },
  ]);
  expect(host.login.carrierBossId).toBe('');
  expect(pages().at(-1)).toBe('OrderOfferSuccessPage');
});

test('where only whole prices are taken, a point is refused and not dropped', async () => {
  host.backEnd.reply('oms-app/order/common/queryDelistSpecialOrderInfo', {specialOrderType: '1'});
  await open('OrderCyrMindOfferPage', 'offer');
  await press('承运车辆');
  await press('豫N58206');
  // If the input dropped the point, 210.5 would turn into 2105, ten times the price. The text has
  // to reach the check whole to be refused.
  await typeKeys('单价', '210.5');
  await press('提交期望运价');
  expect(host.surface('dialog').content.text).toBe('报价金额只能输入整数，请修改后再提交！');
  expect(host.sent(BID)).toEqual([]);
});

test('a vehicle owner chooses a loading day, and with it how much is loaded', async () => {
  host.login = users.boss;
  await open('OrderBossOfferMindPage', 'batch');
  await press('提交期望运价');
  await press('选择司机');
  await press('李志明');
  await typeInto('单价', '126.5');
  await press('提交期望运价');
  expect(host.toasts).toEqual(['请选择车辆', '请输入报价吨位']);

  await press('预计承载吨位(吨)');
  // No day is chosen yet, so the quantity is empty and the dialog asks for one.
  await press('确认选择');
  await press('装货时间：2025-06-13');
  await typeInto('承载量', '50');
  await press('确认选择');
  // 50 was over the limit of 49 and 40 is within it, but the next press chooses another day, which
  // clears the quantity. Were 40 kept, the confirmation after it would close the dialog.
  await typeInto('承载量', '40');
  await press('选择其他装货时间');
  await press('确认选择');
  expect(host.toasts.slice(2)).toEqual(['请输入承载量', '优选运单不得超过49吨', '请输入承载量']);
  // Each vehicle loads the same on this day, so choosing it sets the quantity to the plan's
  // `unitWeight`, the 31.5 that the bid carries as `weight`.
  await press('装货时间：2025-06-15');
  await press('确认选择');
  await chooseValidity();
  await press('提交期望运价');
  expect(host.sent(BID)).toEqual([
    {
      orderId: '102506120831031',
      weight: '31.5',
      carrierMoney: '126.5',
      driverUserId: '102938475612',
      vehicleId: '560017820355',
      expectValidatityTime: '2',
    },
  ]);
});

test('the loading days open once, however late they come', async () => {
  // Holds one function for each request for the plans, so the test decides when they are answered.
  const late: (() => void)[] = [];
  const plans = {
    cargoCategory: '1',
    totalRemainWeight: 60,
    plans: [{planId: 7719024, planType: 1, remainWeight: 60, planDayStr: null}],
  };
  host.backEnd.reply(PLANS, () => new Promise(answer => late.push(() => answer(plans))));
  await open('OrderCyrMindOfferPage', 'batch');
  await press('预计承载吨位(吨)');
  await goBack();
  await press('预计承载吨位(吨)');
  // Both answers arrive now, but the sheet of the first press is no longer awaited.
  for (const answer of late) answer();
  await wait(0);
  await press('选择其他装货时间');
  await goBack();
  // One step back must leave no dialog; had both answers opened one, the other would still show.
  expect(screen.queryByText('选择其他装货时间')).toBeNull();
});
