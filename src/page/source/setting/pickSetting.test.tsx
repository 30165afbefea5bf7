/*
 * Runs the automatic pick settings from the list page to the saved request, against a simulated
 * back end and host. Each test opens a screen, presses labels as a user would, and then looks at
 * the requests sent, the toasts and the open pages. Replies are replaced, delayed or lost through
 * `host` to reach the cases where answers and user cross each other. The helpers for the order and
 * the remaining fields have to run in that sequence, since the vehicle row appears only once the
 * order's weight is known.
 */
import {refuse} from '../../../../host/backEnd/reply';
import {users} from '../../../../host/backEnd/story/people';
import {sampleSource} from '../../../../host/backEnd/story/sources';
import {newVehicles} from '../../../../host/backEnd/story/vehicles';
import {
  goBack,
  host,
  isWaiting,
  openScreen,
  pages,
  press,
  screen,
  wait,
} from '../../../../host/testing/openScreen';
import {late} from '../../../../host/testing/late';
import {ELECTRIC_VEHICLE} from '../../pick/energy/shareFields';

/**
 * These paths lack the leading slash that the request classes have, and serve both to replace a
 * reply and to look up what was sent.
 */
const STOP = 'oms-app/carrier/common/stopAutoDelistSetting';
const SAVE = 'oms-app/carrier/common/saveAutoDelistSetting';
const LIST = 'oms-app/carrier/common/queryAutoDelistSettingList';
const FENCE = 'oms-app/carrier/common/checkOrderFence';
const USABLE = 'oms-app/carrier/common/queryUserableBondMoneyOrder';
const INFO = 'oms-app/order/source/querySourceInfoToDelistPage';
const FEE = 'oms-app/order/platformSelected/queryPlatformDispatchFeeTrialCalculation';
const OWNERS = 'mms-app/mms/login/queryCarrierBossInfo';
const BOND = 'oms-app/carrier/common/queryCarrierBondMoney';
const TRADE = 'oms-app/carrier/common/checkChengchuanOrderBossCarrierDelist';
const SWITCH = 'oms-app/carrier/common/checkAutoDelistSettingTotalSwitch';

const batch = sampleSource('batch');
/**
 * Builds the text by which an order is found in the host's list, so the tests follow the sample
 * data instead of repeating it.
 */
const labelOf = ({despatchCity, deliverCity, allCargoName}: typeof batch) =>
  `${despatchCity} → ${deliverCity} ${allCargoName}`;
const BATCH = labelOf(batch);

// Cancelling the question must send nothing, hence the empty list before the second press. The
// stopped setting then offers copying as well, and the copy shows payee and order without any
// input.
test('an active setting is stopped, and can then be copied', async () => {
  await openScreen('PickSettingMainPage');
  expect(screen.getAllByText('复制')).toHaveLength(1);
  await press('停止');
  await press('取消');
  expect(host.sent(STOP)).toEqual([]);
  await press('停止');
  await press('确定');
  expect(host.sent(STOP)).toEqual([{settingId: '88031'}]);
  expect(screen.queryByText('停止')).toBeNull();
  await press('复制', 0);
  expect(pages()).toEqual(['PickSettingMainPage', 'PickSettingCopyPage']);
  screen.getByText('自己');
  screen.getByText(batch.orderId);
});

test('a new setting opens only if the platform lets the user have one', async () => {
  host.backEnd.reply(SWITCH, refuse('1111', '自动摘单暂未开放'));
  await openScreen('PickSettingMainPage');
  await press('摘单设置');
  screen.getByText('自动摘单暂未开放');
  expect(pages()).toEqual(['PickSettingMainPage']);
});

// The first press is answered after 2000 ms, when the user has already closed the overlay and
// pressed again. The late answer must not open a second form on top, so exactly one may follow the
// main page after 5000 ms.
test.each([
  ['摘单设置', 'PickSettingPage'],
  ['复制', 'PickSettingCopyPage'],
])('a user who does not wait for a new setting, and presses %s, gets one form', async (next, form) => {
  await openScreen('PickSettingMainPage');
  host.faults.late = 2000;
  await press('摘单设置');
  await goBack(); // closes the wait overlay
  await press(next);
  await wait(5000);
  expect(pages()).toEqual(['PickSettingMainPage', form]);
});

/**
 * The order list belongs to the host and not to the rendered tree, so its entry is pressed on the
 * host's surface.
 */
const chooseOrder = async () => {
  await press('选择运单');
  await host.surface('screen').press(BATCH);
};

/**
 * Two boxes carry the same label, so they are told apart by index, and both have to be ticked
 * before a save goes through.
 */
const fillIn = async () => {
  await press('选择我的车辆');
  await press('豫N58206');
  await press('我已阅读', 0);
  await press('我已阅读', 1);
};

// Saving too early names one missing thing at a time: first the order, then the vehicle.
test('a setting is made for one order, says what is missing, and stands in the list once it is saved', async () => {
  await openScreen('PickSettingMainPage');
  await press('摘单设置');
  screen.getByText('自己');
  await press('保存');
  expect(host.toasts).toEqual(['请选择运单!']);
  await chooseOrder();
  screen.getByText('¥3996.00');
  await press('保存');
  expect(host.toasts.at(-1)).toBe('请选择车辆');
  await press('货物安全保障', 0);
  await fillIn();
  await press('保存');
  // The whole request is compared, so a further field with a value would fail here too. The weight
  // 31.5 was never typed in; it comes from the order check.
  expect(host.sent(SAVE)).toEqual([
    {
      heavy: '31.5',
      orderId: batch.orderId,
      vehicleId: '560017820355',
      plateNumber: '豫N58206',
      haveSupportSdOilCard: '0',
      carrierPolicyFlag: '1',
      personalPolicyFlag: '0',
      carrierCompulsoryFlag: '',
    },
  ]);
  expect(host.toasts.at(-1)).toBe('摘单设置保存成功');
  expect(pages()).toEqual(['PickSettingMainPage']);
  // One active setting was there from the start, the new one is the second.
  expect(screen.getAllByText('停止')).toHaveLength(2);
  // At first, and when he is back.
  expect(host.sent(LIST)).toHaveLength(2);
});

test('a vehicle owner makes a setting for one of his own vehicles', async () => {
  host.login = {...users.boss};
  await openScreen('PickSettingPage');
  await chooseOrder();
  await fillIn();
  await press('保存');
  expect(host.sent(TRADE)).toHaveLength(1);
  expect(host.sent(SAVE)).toMatchObject([{orderId: batch.orderId, plateNumber: '豫N58206'}]);
});

/**
 * Without a `carrierUserType` of "10" the copy begins with the user himself as payee; `owners`
 * adds the type and the id by which the vehicle owner is looked up.
 */
const copied = {state: '2', orderId: batch.orderId};
const owners = {...copied, carrierUserType: '10', carrierUserId: users.boss.userId};

test('a copied setting is saved for the vehicle owner whom it shows, and a refusal keeps the form', async () => {
  host.backEnd.reply(SAVE, refuse('1111', '该运单已结束'));
  await openScreen('PickSettingCopyPage', {item: owners});
  screen.getByText('陈国强');
  await fillIn();
  // Opening the copy has switched the login to the owner. Setting it back to the plain carrier
  // means that the owner's id expected below can only come from the save itself.
  host.login = {...users.carrier};
  await press('保存');
  await wait(600);
  screen.getByText('该运单已结束');
  expect(host.login.carrierBossId).toBe(users.boss.userId);
  await press('确定');
  screen.getByText('豫N58206');
  await press('保存');
  expect(host.sent(SAVE)).toHaveLength(2);
});

// With the check lost there is no weight, so the vehicle row stays away. The first save repeats
// the check and stops, because the user has not yet seen the fields it brings up; only the second
// save sends.
test('an order whose check was lost is checked again at the press, and the rest of the form is shown first', async () => {
  host.backEnd.reply(FENCE, () => Promise.reject(new Error('lost')));
  await openScreen('PickSettingCopyPage', {item: copied});
  expect(screen.queryByText('选择我的车辆')).toBeNull();
  host.backEnd.reply(FENCE, {defaultWeight: '31.5', cargoCategory: 1});
  await press('保存');
  await fillIn();
  expect(host.sent(SAVE)).toEqual([]);
  await press('保存');
  expect(host.sent(SAVE)).toMatchObject([{heavy: '31.5', plateNumber: '豫N58206'}]);
});

// The owner is found by his id but may not get the freight, so no first payee is set. The copied
// order waits for that payee, which is why no order check is sent either.
test('an owner who has lost his approval is no payee: the user has to choose', async () => {
  const tip = '该车老板已解除关系';
  const boss = {carrierBossId: users.boss.userId, carrierBossName: '陈国强', examineType: '2', tip};
  host.backEnd.reply(OWNERS, {rootArray: [boss]});
  await openScreen('PickSettingCopyPage', {item: owners});
  expect(host.toasts).toEqual([tip]);
  expect(host.sent(FENCE)).toEqual([]);
  await press('保存');
  screen.getByText('选择运费收款账户');
});

// 200 is due and the count of usable payments is 0, so the save leads to the payment screen and
// sends nothing. With a count of 2 the same press only asks whether to go on.
test('earnest money that is due has to be there before anything is saved', async () => {
  host.backEnd.reply(BOND, {bondMoney: '200', showDialog: '0', policyFlag: '0'});
  host.backEnd.reply(USABLE, {bondMoneyOrderCount: '0'});
  await openScreen('PickSettingCopyPage', {item: copied});
  await fillIn();
  await press('保存');
  await press('去支付');
  expect(host.surface('screen').content).toMatchObject({details: {earenstMoney: '200'}});
  await goBack();
  expect(host.sent(SAVE)).toEqual([]);

  host.backEnd.reply(USABLE, {bondMoneyOrderCount: '2'});
  await press('保存');
  await press('继续操作');
  expect(host.sent(SAVE)).toHaveLength(1);
});

test.each([
  ['一车一价', {freightType: '0'}, '批量货包车价暂不支持该功能'],
  ['优选专区', {platformSelectedFlag: '1', platformDispatchMoney: '36'}, '优选专区暂不支持该功能'],
])(
  'an order of the kind %s is refused at once, also if that is not known before',
  async (_, fields, told) => {
    const info = {price: '128', priceForSelected: '128', freightType: '1', ...fields};
    const trial = {platformSelectedFlag: '2', ...fields};
    // The first round knows the kind of order from the start. The second loses both answers, so
    // the press has to find out for itself.
    for (const isLost of [false, true]) {
      // Emptied for each round, as the exact comparison below is meant to count the toasts of that
      // round alone.
      host.toasts.length = 0;
      host.backEnd.reply(INFO, isLost ? () => Promise.reject(new Error('lost')) : info);
      host.backEnd.reply(FEE, isLost ? () => Promise.reject(new Error('lost')) : trial);
      await openScreen('PickSettingCopyPage', {item: copied});
      // From here on the answers arrive. This matters in the lost round, where the refusal can
      // only come from what is asked at the press.
      host.backEnd.reply(INFO, info);
      host.backEnd.reply(FEE, trial);
      await press('保存');
      expect(host.toasts).toEqual([told]);
    }
  },
);

// All vehicles are made electric, so the one that `fillIn` takes brings up the electricity row,
// and the flag becomes "1" where the plain truck above gave "0".
test('an electric truck gets its part in electricity by a setting, too', async () => {
  host.backEnd.reply('oms-app/carrier/common/queryVehicle', {
    rootArray: newVehicles().map(vehicle => ({...vehicle, fuelType: ELECTRIC_VEHICLE})),
  });
  await openScreen('PickSettingCopyPage', {item: copied});
  await fillIn();
  screen.getByText('优惠加电/新能源');
  await press('保存');
  expect(host.sent(SAVE)).toEqual([expect.objectContaining({haveSupportSdOilCard: '1'})]);
});

// Turning the question down leaves the vehicle off the form, and the same vehicle can be picked
// again and confirmed.
test('a vehicle of another setting is taken only if the user wants it', async () => {
  await openScreen('PickSettingCopyPage', {item: copied});
  await press('选择我的车辆');
  await press('苏E7K931');
  await press('返回修改');
  expect(screen.queryByText('苏E7K931')).toBeNull();
  await press('选择我的车辆');
  await press('苏E7K931');
  await press('确认无误');
  screen.getByText('苏E7K931');
});

// The form already holds 豫N58206 when the second vehicle is tapped. That the other plate is saved
// shows that the save waited for the pending choice instead of sending the old one.
test('a user who saves before the question about the vehicle appears can answer it, and it is saved', async () => {
  await openScreen('PickSettingCopyPage', {item: copied});
  await fillIn();
  await press('选择我的车辆');
  host.faults.late = 2000;
  await press('苏E7K931');
  await goBack(); // closes the wait overlay
  await press('保存');
  await wait(5000);
  host.faults.late = 0;
  // The overlay must be gone by now, otherwise it would cover the question that the save is
  // waiting for.
  expect(isWaiting()).toBe(false);
  await press('确认无误');
  await wait(1000);
  expect(host.sent(SAVE)).toEqual([expect.objectContaining({plateNumber: '苏E7K931'})]);
});

test('after a lost answer the list shows whether the setting was saved', async () => {
  await openScreen('PickSettingMainPage');
  await press('复制', 0);
  await fillIn();
  host.backEnd.reply(SAVE, () => Promise.reject(new Error('lost')));
  await press('保存');
  await press('确定');
  // This plate exists only in the replaced reply, so seeing it proves that the list was asked for
  // again on return.
  host.backEnd.reply(LIST, {nowPage: 1, totalPage: 1, rootArray: [{state: '1', plateNumber: '苏A00001'}]});
  await goBack();
  screen.getByText('苏A00001');
});

test('a lost answer is not taken for a failure, and a second press meanwhile sends nothing', async () => {
  await openScreen('PickSettingCopyPage', {item: copied}, () => {});
  await fillIn();
  // This promise never settles, which keeps the first save open while the second press is made.
  host.backEnd.reply(SAVE, () => new Promise(() => {}));
  await press('保存');
  await goBack(); // closes the wait overlay
  await press('保存');
  expect(host.sent(SAVE)).toHaveLength(1);
  expect(pages().at(-1)).toBe('PickSettingCopyPage');
  screen.getByText('豫N58206');
});

// Each case changes one thing that the running save has already read.
test.each([
  [
    'payee',
    async () => {
      await press('收款人');
      await press(users.boss.memberName!);
      await press('确定');
    },
  ],
  [
    'order',
    async () => {
      await press('选择运单');
      await host.surface('screen').press(labelOf(sampleSource('multiStop')));
    },
  ],
])('a setting is not saved for a %s that was changed meanwhile', async (_what, change) => {
  await openScreen('PickSettingPage');
  await chooseOrder();
  await fillIn();
  // The answer about the earnest money takes 5000 ms and holds the save up. The change falls into
  // that time, and the 6000 ms below let the answer come in afterwards.
  host.backEnd.reply(BOND, late({showDialog: '0'}, 5000));
  await press('保存');
  await goBack(); // closes the wait overlay
  await change();
  await wait(6000);
  screen.getByText('您刚修改了订单信息，请确认后重新提交');
  expect(host.sent(SAVE)).toEqual([]);
});

// The enterprise role has a vehicle request of its own; one call to that path shows that the role
// was recognised.
test('a logistics enterprise makes a setting for one of its own vehicles', async () => {
  host.login = {...users.enterprise};
  await openScreen('PickSettingPage');
  await wait(7000); // the host is asked to leave the role
  await chooseOrder();
  await fillIn();
  await press('保存');
  expect(host.sent('oms-app/carrier/common/queryBigCarrierVehicle')).toHaveLength(1);
  expect(host.sent(SAVE)).toMatchObject([{orderId: batch.orderId, plateNumber: '豫N58206'}]);
});
