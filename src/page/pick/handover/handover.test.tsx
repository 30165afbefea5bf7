/*
 * Drives the handover screen as a user would, by pressing the texts he sees, against a simulated
 * back end. Each test sets the replies it needs before the screen opens, since the lookup starts
 * on mounting, and then reads back the claims that were sent, the toasts or the pages. The cases
 * cover which energy share goes out, how single and batch claims differ, the checks that hold a
 * claim back, and the logins that may take an order over.
 */
import {refuse} from '../../../../host/backEnd/reply';
import {users} from '../../../../host/backEnd/story/people';
import {host, openScreen, pages, press, screen, wait} from '../../../../host/testing/openScreen';

const CLAIM = 'oms-app/order/carrier/claimSharedHugeOrder';
const SINGLE_CLAIM = 'oms-app/carrier/shared/claimSharedOrder';
const DATA = 'oms-app/order/carrier/queryHugeOrderClaimData';
const PHOTO = 'oms-app/carrier/common/checkPersonVehiclePhoto';

/**
 * Without an orderId this is a batch order, so its claim goes to CLAIM; adding one sends it to
 * SINGLE_CLAIM.
 */
const handedOver = {
  hugeOrderId: '102506120831031',
  weight: '31.5',
  entryUnitMoney: '128',
  expectFreightType: '1',
};

/**
 * Brings the form to the point where only the button is left to press, with a vehicle chosen. The
 * photo check passes unless a test hands in another reply.
 */
const open = async (photo: object = {canContinueFlag: '1'}) => {
  host.backEnd.reply(PHOTO, {...photo});
  await openScreen('OrderCyrScanPickingPage', {qrCodeId: 'QR417'}, () => {});
  await press('选择我的车辆');
  await press('豫N58206');
};

/**
 * Gives every vehicle the same fuel type, so the one that open chooses has it too. Call it before
 * open.
 */
const drive = (fuelType: string) => {
  const vehicles = host.backEnd.story.vehicles.map(vehicle => ({...vehicle, fuelType}));
  host.backEnd.reply('oms-app/carrier/common/queryVehicleNew', {rootArray1: vehicles, rootArray2: []});
};

// The 10% on the screen must be the ratio that is sent. No gas was agreed, hence
// selectOilProductUsers is 1. Success shows the toast and leaves the page.
test('an order is taken over by its code, with the energy share that was agreed', async () => {
  await open();
  screen.getByText('10%');
  await press('确认认领');
  await press('我知道了');
  expect(host.sent(CLAIM)).toEqual([
    expect.objectContaining({
      qrcodeId: 'QR417',
      hugeOrderId: '102506120831031',
      vehicleId: '560017820355',
      sdOilCardRatio: '10',
      haveSupportSdOilCard: '1',
      selectOilProductUsers: 1,
    }),
  ]);
  expect(host.toasts).toEqual(['认领成功']);
  expect(pages()).toEqual(['UnknownPage']);
});

/**
 * The kind that is not chosen still goes out, as empty strings: the claim declares these fields
 * with empty defaults.
 */
const noOil = {oilFixedCredit: '', sdOilCardRatio: ''};
const noGas = {gasFixedCredit: '', sdGasCardRatio: ''};
const noElectricity = {
  electricityType: '',
  electricityCalculateType: '',
  electricityMoney: '',
  electricityRatio: '',
};

// The agreed amounts win over the order's configuration: 500 for gas although it says 200, and 400
// for oil although it says 300. In the second case oil is sent, yet selectOilProductUsers is 2,
// because an agreed gas ratio of 0 counts as given. An electric vehicle gets no oil fields, even
// with an oil ratio of 10 agreed.
test.each([
  [
    'gas alone for a gas vehicle',
    '1',
    {claimGasCardMoney: 500},
    {...noOil, gasFixedCredit: '500', sdGasCardRatio: '', ...noElectricity, selectOilProductUsers: 2},
  ],
  [
    'oil alone for the others',
    '2',
    {claimOilCardMoney: 400, claimGasCardMoney: '', claimGasCardRatio: 0},
    {oilFixedCredit: '400', sdOilCardRatio: '', ...noGas, ...noElectricity, selectOilProductUsers: 2},
  ],
  [
    'electricity for an electric vehicle',
    '3',
    {claimOilCardRatio: 10},
    {
      ...noOil,
      ...noGas,
      haveSupportSdOilCard: '1',
      electricityType: '2',
      electricityCalculateType: '1',
      electricityMoney: '',
      electricityRatio: '20',
      newEnergyRatio: '',
      selectOilProductUsers: 1,
    },
  ],
])('the energy share of a handover: %s', async (_name, fuelType, share, sent) => {
  drive(fuelType);
  host.backEnd.reply(DATA, {...handedOver, ...share});
  host.backEnd.reply('oms-app/carrier/common/queryOrderConfig', {
    sdOilCardFlag: '1',
    oilStatus: '2',
    oilFixedQuotaSwitch: '2',
    gasFixedQuotaSwitch: '2',
    oilFixedCredit: '300',
    gasFixedCredit: '200',
  });
  await open();
  await press('确认认领');
  // For the electric vehicle no notice has to be dismissed before the claim goes out.
  if (fuelType !== '3') await press('我知道了');
  expect(host.sent(CLAIM)).toEqual([expect.objectContaining(sent)]);
});

// In the first case the configuration offers 20 and the handover says 10: 10 is sent. In the
// second the order demands a fixed 300 of oil, so a gas vehicle with an agreed gas ratio still
// sends oil, and its gas fields stay empty.
test.each([
  [
    'as agreed, whatever trial the user is in',
    '2',
    {claimOilCardRatio: 10},
    {sdOilCardFlag: '1', oilStatus: '', oilPercents: [{value: '20'}]},
    {sdOilCardRatio: '10', haveSupportSdOilCard: '1'},
  ],
  [
    'as the order demands it, whatever the vehicle burns',
    '1',
    {claimGasCardRatio: 10},
    {sdOilCardFlag: '2', oilCalculateType: '2', oilFixedCredit: '300'},
    {...noGas, oilFixedCredit: '300', haveSupportSdOilCard: '1'},
  ],
])('the oil or gas of a handover: %s', async (_name, fuelType, share, config, sent) => {
  drive(fuelType);
  host.backEnd.reply(DATA, {...handedOver, ...share});
  host.backEnd.reply('oms-app/carrier/common/queryOrderConfig', config);
  await open();
  await press('确认认领');
  await press('我知道了');
  expect(host.sent(CLAIM)).toEqual([expect.objectContaining(sent)]);
});

// The orderId alone turns the claim into the single kind: another service, another failure title,
// and neither hugeOrderId nor platformDispatchMoney among the fields.
test('a single order is taken over without the fields of a batch order', async () => {
  host.backEnd.reply(DATA, {...handedOver, orderId: '102506120831045', carrierMoney: '4032'});
  host.backEnd.reply(SINGLE_CLAIM, refuse('6666', '该码已失效'));
  await open();
  screen.getByText('4032');
  await press('货物安全保障', 0);
  // Choosing the cargo protection here must not set off the check of the cargo's value.
  expect(host.sent('oms-app/carrier/common/queryPolicyCargoMoneyCheck')).toEqual([]);
  await press('确认认领');
  screen.getByText('摘单失败');
  const [sent] = host.sent(SINGLE_CLAIM);
  expect(sent).toMatchObject({carrierPolicyFlag: '1', compulsoryPolicy: '0', driverUserId: ''});
  expect(sent).not.toHaveProperty('hugeOrderId');
  expect(sent).not.toHaveProperty('platformDispatchMoney');
});

// The first confirmation of the purchase still fails, as the agreement is not ticked. After
// ticking, the whole run starts again and asks about the purchase once more, and just one claim
// results.
test('protections go with the handover: one that is demanded, and one that costs much only once confirmed', async () => {
  host.backEnd.reply('oms-app/carrier/common/queryCarrierPolicyMoney', {
    guaranteeFee: '180',
    cargoMoney: '900000',
  });
  host.backEnd.reply('oms-app/carrier/common/queryCarrierPersonalAccidentPolicyMoney', {
    isPersonalAccidentPolicy: '1',
    personalAccidentPolicyCompulsoryFlag: '2',
    actualPolicyFee: '3',
  });
  await open();
  await press('货物安全保障', 0);
  await press('确认认领');
  await press('我知道了');
  await press('确认购买');
  expect(host.toasts.at(-1)).toBe('请勾选阅读并勾选协议');
  await press('我已阅读');
  await press('确认认领');
  await press('确认购买');
  expect(host.sent(CLAIM)).toEqual([
    expect.objectContaining({
      compulsoryPolicy: '0',
      carrierPolicyFlag: '1',
      carrierCompulsoryFlag: '',
      personalAccidentPolicyFlag: '1',
    }),
  ]);
});

// Two runs: in the first he cancels at the photo question, in the second he confirms it and the
// money check refuses. Neither may send a claim.
test('nothing is taken over as long as the photo or the money is in question', async () => {
  host.backEnd.reply('oms-app/carrier/common/checkCarrierOrderMoneyRestriction', refuse('1111', '查询失败'));
  await open({canContinueFlag: '0', resultMsg: '未上传人车合影'});
  await press('确认认领');
  await press('我知道了');
  screen.getByText('未上传人车合影');
  await press('取消');
  await press('确认认领');
  await press('确认');
  screen.getByText('查询失败');
  await press('确定');
  expect(host.sent(CLAIM)).toEqual([]);
});

// Skips open, because without a handover there is no vehicle row to press.
test('a code that cannot be looked up is told, and the screen closes', async () => {
  host.backEnd.reply(DATA, () => Promise.reject(new Error('The connection breaks')));
  await openScreen('OrderCyrScanPickingPage', {qrCodeId: 'QR417'}, () => {});
  await press('确定');
  expect(pages()).toEqual(['UnknownPage']);
});

// The chosen vehicle is still on the form after the refusal, so he can try again without filling
// it in anew.
test('a refused handover keeps the form', async () => {
  host.backEnd.reply(CLAIM, refuse('6666', '该码已失效'));
  await open();
  await press('确认认领');
  await press('我知道了');
  screen.getByText('成交失败');
  await press('关闭');
  screen.getByText('豫N58206');
});

// The first press fails along with the configuration and only brings a toast. The second loads it,
// but the claim waits until he has seen the 10% and dismissed the notice. The 20 from the
// configuration must not replace the agreed 10.
test('a handover whose agreed share cannot be loaded waits for it', async () => {
  const CONFIG = 'oms-app/carrier/common/queryOrderConfig';
  const config = {sdOilCardFlag: '1', oilStatus: '', oilPercents: [{value: '20'}]};
  host.backEnd.reply(DATA, {...handedOver, claimOilCardRatio: 10});
  host.backEnd.reply(CONFIG, () => Promise.reject(new Error('The connection breaks')));
  await open();
  await press('确认认领');
  expect(host.toasts.at(-1)).toBe('网络异常，请稍后重试！');

  host.backEnd.reply(CONFIG, config);
  await press('确认认领');
  await wait(600);
  screen.getByText(/（10%）/);
  expect(host.sent(CLAIM)).toEqual([]);
  await press('我知道了');
  expect(host.sent(CLAIM)).toEqual([
    expect.objectContaining({sdOilCardRatio: '10', haveSupportSdOilCard: '1'}),
  ]);
});

// The login starts out in a boss's name; opening the form has to clear carrierBossId before
// anything is claimed.
test('a carrier takes an order over for himself, whomever he picked for last', async () => {
  host.login = {...users.carrier, carrierBossId: users.boss.userId};
  await open();
  expect(host.login.carrierBossId).toBe('');
  screen.getByText('10%');
  await press('确认认领');
  await press('我知道了');
  expect(host.sent(CLAIM)).toEqual([expect.objectContaining({haveSupportSdOilCard: '1'})]);
});

// The steps of open are written out here because the sections appear only after the long wait for
// the role, and the vehicle row cannot be pressed earlier.
test('a logistics enterprise takes an order over under its own login', async () => {
  host.login = users.enterprise;
  host.backEnd.reply(PHOTO, {canContinueFlag: '1'});
  await openScreen('OrderCyrScanPickingPage', {qrCodeId: 'QR417'}, () => {});
  await wait(7000); // the host is asked to leave the role
  await press('选择我的车辆');
  await press('豫N58206');
  await press('确认认领');
  await press('我知道了');
  expect(host.sent(CLAIM)).toHaveLength(1);
});
