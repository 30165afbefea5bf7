/*
 * Drives the three carpool screens through a simulated host and back end, pressing the texts a
 * user sees and then comparing the requests that were sent. A test replaces single replies with
 * host.backEnd.reply, before the page opens or between two presses, and what it does not replace
 * is answered by the story data. There the vehicle of the other orders is 苏E7K931, which has the
 * user and another owner. Most results are read from host.sent with the path of a service, so an
 * empty list proves that a press was stopped before the order was taken.
 */
import {refuse} from '../../../../host/backEnd/reply';
import {users} from '../../../../host/backEnd/story/people';
import {sampleSource} from '../../../../host/backEnd/story/sources';
import {
  goBack,
  host,
  isWaiting,
  openScreen,
  pageData,
  pages,
  press,
  screen,
  wait,
} from '../../../../host/testing/openScreen';
import {webPage} from '../../../../host/testing/webPage';

/**
 * The path that receives the request shows for whom the order was taken. A carrier who picks
 * another owner as payee ends on PICK_FOR_OWNER, not on PICK.
 */
const PICK = 'oms-app/order/carrier/carrierDelistScatteredOrder';
const PICK_FOR_OWNER = 'oms-app/order/bossCarrier/bossCarrierDelistScatteredOrder';
const PICK_FOR_ENTERPRISE = 'oms-app/order/bigCarrier/bigCarrierDelistScatteredOrder';
const SHARED = 'oms-app/carrier/common/queryCarrierOrderCarpooling';
const RELATION = 'oms-app/carrier/common/queryVehicleCarrierRelation';
const LETTER = 'mms-app/member/queryUserElectronicSignByEntity';

const orderId = '102506120831095';
const open = (page: string) => openScreen(page, {data: JSON.stringify(sampleSource('carpool'))}, () => {});

/**
 * A driver is taken as soon as his name is pressed, while the payee sheet below needs a
 * confirmation as well.
 */
const chooseDriver = async (name: string) => {
  await press('选择司机');
  await press(name);
};

const choosePayee = async (name: string) => {
  await press('摘牌人');
  await press(name);
  await press('确定');
};

describe('a carrier whose vehicle carries other carpool orders', () => {
  test('takes this one on the same vehicle, for himself', async () => {
    await open('OrderCyrZeroAssumePickingPage');
    screen.getByText('苏E7K931');
    await press('确认抢单');
    // The vehicle has more than one possible payee, so none is set beforehand and the first press
    // on the order asks for one.
    await press('自己承运');
    await press('确定');
    await press('我已阅读');
    await press('确认抢单');
    // Energy that does not apply is sent as an empty string, not left out, so electricityType has
    // to be present here.
    expect(host.sent(PICK)).toEqual([
      expect.objectContaining({
        orderId,
        vehicleId: '560017820341',
        platformDispatchMoney: '36',
        haveSupportSdOilCard: '0',
        electricityType: '',
      }),
    ]);
    expect(pages().at(-1)).toBe('OrderPickSuccessPage');
    expect(pageData()).toMatchObject({orderId, isZero: true});
  });

  test('takes it on that vehicle, though the answer about it comes after his press', async () => {
    // The first query never settles, so the page has no shared vehicle and offers the ordinary
    // list. Once the flag is cleared, the query made by the press gets 苏E7K931, which replaces the
    // 豫N58206 chosen before.
    let isLate = true;
    host.backEnd.reply(SHARED, () =>
      isLate ? new Promise(() => {}) : {vehicleId: '560017820341', plateNumber: '苏E7K931'},
    );
    await open('OrderCyrZeroAssumePickingPage');
    await press('选择我的车辆');
    await press('豫N58206');
    isLate = false;
    await press('确认抢单');
    await wait(4000);
    await press('确定');
    screen.getByText('苏E7K931');
    // The vehicle has changed under the user's press, so nothing may be sent until he presses
    // again.
    expect(host.sent(PICK)).toEqual([]);
  });

  test('takes a part of a batch order, less the fee and with a protection whose price he sees', async () => {
    // An answer without a plate number leads to the rows in which the user chooses a vehicle
    // himself.
    host.backEnd.reply(SHARED, {});
    // The same order is handed over under hugeOrderId instead of orderId, which makes it a batch
    // order.
    const {orderId: hugeOrderId, ...order} = sampleSource('carpool');
    const data = JSON.stringify({...order, hugeOrderId});
    await openScreen('OrderCyrZeroAssumePickingPage', {data}, () => {});
    screen.getByText(/已扣除运费差价/);
    expect(screen.queryByText('请在上方填写吨位')).toBeNull();
    await press('选择我的车辆');
    await press('豫N58206');
    await press('我已阅读');
    await press('确认抢单');
    expect(host.sent(PICK)).toEqual([expect.objectContaining({platformDispatchMoney: '36'})]);
  });

  test('takes it for an owner of the vehicle, and for himself again after that', async () => {
    await open('OrderCyrZeroAssumePickingPage');
    await choosePayee(users.boss.memberName);
    // The refusal keeps the form open, so that the payee can be changed in it afterwards.
    host.backEnd.reply(PICK_FOR_OWNER, refuse('6666', '货源已成交'));
    await press('我已阅读');
    await press('确认抢单');
    await press('关闭');
    // Each owner knows 苏E7K931 by an id of his own: 560017829901 for this one, 560017820341 for
    // the user.
    expect(host.sent(PICK_FOR_OWNER)).toEqual([
      expect.objectContaining({vehicleId: '560017829901', driverUserId: users.carrier.userId}),
    ]);
    await choosePayee('自己承运');
    await press('确认抢单');
    // Going back to himself must also bring back his own vehicle id. The row builds each change
    // from the vehicle first announced, so the id of the other owner does not linger.
    expect(host.sent(PICK)).toEqual([expect.objectContaining({vehicleId: '560017820341'})]);
  });

  test('cannot take it on a vehicle that is neither his nor an owner’s', async () => {
    // With carrierOwn "0" and no owners nobody is left to choose, so the press ends in a dialog
    // instead of the payee sheet.
    host.backEnd.reply(RELATION, {carrierOwn: '0', ownUserVehicleList: []});
    await open('OrderCyrZeroAssumePickingPage');
    await press('确认抢单');
    expect(host.surface('dialog').content.text).toContain('苏E7K931，摘牌人未添加该车辆');
    expect(host.sent(PICK)).toEqual([]);
  });
});

test('an electric vehicle gets its share in electricity, and none in oil or another energy', async () => {
  host.backEnd.reply(SHARED, {vehicleId: '560017820399', plateNumber: '苏ED10382', fuelTypeStr: '3'});
  // The user is the only owner, so he is the payee from the start and this test needs no payee
  // sheet.
  host.backEnd.reply(RELATION, {carrierOwn: '1', ownUserVehicleList: []});
  host.backEnd.reply('oms-app/carrier/common/queryOrderCardConfig', {
    electricityType: '1',
    electricityCalculateType: '1',
    electricityRatio: '20',
  });
  await open('OrderCyrZeroAssumePickingPage');
  await press('我已阅读');
  await press('确认抢单');
  // haveSupportSdOilCard is "1" although no oil is involved: the ratio of 20 for electricity
  // counts as a share in energy. The fields of the other kinds must still be there, as empty
  // strings.
  expect(host.sent(PICK)).toEqual([
    expect.objectContaining({
      vehicleId: '560017820399',
      haveSupportSdOilCard: '1',
      electricityRatio: '20',
      oilCardOrGas: '',
      sdOilCardRatio: '',
      newEnergyType: '',
      newEnergyRatio: '',
    }),
  ]);
});

test('a letter for all orders of a period is signed first, and once signed the pick goes on', async () => {
  host.backEnd.reply(SHARED, {vehicleId: ''});
  // Without an answer it is unknown whether a letter is due, so the press must stop there and not
  // go on unsigned.
  host.backEnd.reply(LETTER, () => Promise.reject(new Error('The connection breaks')));
  await open('OrderCyrZeroAssumePickingPage');
  await press('确认抢单');
  expect(host.toasts).toEqual(['网络异常，请稍后重试！']);
  host.backEnd.reply(LETTER, {cycleCommitmentLetterState: 1});
  await press('确认抢单');
  // biddingMoney and plateNumber are empty because the user has neither bid nor chosen a vehicle
  // when the letter opens.
  expect(pageData()).toMatchObject({
    url: expect.stringContaining(
      `cycleCommitmentLetter?userType=2&biddingMoney=&plateNumber=&heavy=4.2&orderId=${orderId}&modeType=1&platformOrDifferenceFee=36&`,
    ),
  });
  await webPage.say('signContract');
  await wait(600);
  expect(host.sent('mms-app/member/doCycleCommitmentLetterSign')).toHaveLength(1);
  // The request for a vehicle comes from the checks after the letter, which proves that the same
  // press went on once it was signed.
  expect(host.toasts.at(-1)).toBe('请选择车辆');
});

test('a user who lacks the earnest money is led to where he can pay it', async () => {
  host.backEnd.reply(SHARED, {vehicleId: ''});
  // Only the press gets an answer, not the row that shows the amount.
  host.backEnd.reply('oms-app/carrier/common/queryCarrierBondMoney', ({setId}) =>
    setId === undefined ? {bondMoney: '200', showDialog: '0'} : refuse('1111', '系统繁忙'),
  );
  // This code alone leads to the offer to pay. The amount of 200 in the address below comes from
  // the answer about the earnest money.
  host.backEnd.reply(PICK, refuse('OD036189', '诚意金不足'));
  await open('OrderCyrZeroAssumePickingPage');
  await press('选择我的车辆');
  await press('豫N58206');
  await press('我已阅读');
  await press('确认抢单');
  await press('支付诚意金');
  expect(host.called('Common.SkipRouter')).toEqual([
    [{uri: expect.stringContaining('/quarro/earnesrBuy?pageParams={"earenstMoney":"200"')}],
  ]);
  await goBack();
  // Whatever he has paid, he presses again if he still wants the order.
  await host.sendEvent({eventName: 'event_pay_success_dialog', data: '', page: ''});
  await wait(1000);
  // Still one request: the event about the payment does not send the order again.
  expect(host.sent(PICK)).toHaveLength(1);
});

test('a vehicle owner takes it on the vehicle of the driver’s other orders, not on that of the driver before', async () => {
  host.login = users.boss;
  await open('OrderBossZeroAssumePickingPage');
  await chooseDriver('王建军');
  screen.getByText('苏E7K931');
  // From here on a driver has no shared vehicle. That of 王建军 must go with him, or the order would
  // be sent with a vehicle that 张海涛 does not drive.
  host.backEnd.reply(SHARED, {vehicleId: ''});
  await chooseDriver('张海涛');
  await press('我已阅读');
  await press('确认抢单');
  expect(host.toasts).toEqual(['请选择车辆']);

  host.backEnd.reply(RELATION, {carrierCarpoolingState: '1', resultMsg: '该司机不可拼车'});
  await chooseDriver('李志明');
  await press('确定');
  await press('选择我的车辆');
  await press('豫N58206');
  await press('确认抢单');
  // The driver is still 张海涛. 李志明, whose id is 102938475612, was turned down because he may not
  // share, and so did not replace him.
  expect(host.sent(PICK_FOR_OWNER)).toEqual([
    expect.objectContaining({orderId, vehicleId: '560017820355', driverUserId: '102938475634'}),
  ]);
});

describe('the vehicle of the other orders, which cannot be exchanged,', () => {
  beforeEach(() => {
    host.login = users.boss;
  });

  test('stays when the host has changed the list of vehicles', async () => {
    await open('OrderBossZeroAssumePickingPage');
    await chooseDriver('王建军');
    // The refreshed list must neither clear nor exchange a vehicle that was not chosen from it.
    await host.sendEvent({eventName: 'event_vehicle_management_refresh_list'});
    await press('我已阅读');
    await press('确认抢单');
    expect(host.sent(PICK_FOR_OWNER)).toEqual([expect.objectContaining({vehicleId: '560017820341'})]);
  });

  test('comes back with its driver after the user has refused its risk', async () => {
    host.backEnd.reply('oms-app/carrier/common/queryUserAndVehicleDelistRiskStates', {
      userAndVehicleRiskStates: '1',
      riskLimitationDelistFlag: '0',
      resultMsg: '车辆存在风险',
    });
    await open('OrderBossZeroAssumePickingPage');
    await chooseDriver('王建军');
    await press('我知道了');
    expect(screen.queryByText('苏E7K931')).toBeNull();
    // Choosing the same driver once more has to ask again. Were he taken as unchanged, the vehicle
    // could not come back.
    await chooseDriver('王建军');
    await press('继续提交');
    screen.getByText('苏E7K931');
  });
});

test('the driver is the one chosen last, however late the answer about the one before', async () => {
  host.login = users.boss;
  const mayShare = {carrierCarpoolingState: '0'};
  // The answer for 王建军 takes three seconds, while the others come at once. setTimeout hands its
  // third argument to the callback, so the promise settles with mayShare.
  const late = new Promise<typeof mayShare>(give => setTimeout(give, 3000, mayShare));
  host.backEnd.reply(RELATION, ({driverUserId}) => (driverUserId === users.carrier.userId ? late : mayShare));
  await open('OrderBossZeroAssumePickingPage');
  await chooseDriver('王建军');
  await goBack(); // closes the wait overlay
  await chooseDriver('张海涛');
  // By now the late answer has arrived, and it must not put 王建军 back.
  await wait(3000);
  screen.getByText('张海涛');
});

test.each([
  ['a vehicle owner', users.boss, 'OrderBossZeroAssumePickingPage', PICK_FOR_OWNER],
  ['an enterprise', users.enterprise, 'OrderCysZeroAssumePickingPage', PICK_FOR_ENTERPRISE],
  ['a carrier', users.carrier, 'OrderCyrZeroAssumePickingPage', PICK_FOR_OWNER],
])(
  'one press of %s takes it, right after his choice, with a slow network',
  async (_who, user, page, path) => {
    host.login = user;
    await open(page);
    await press('我已阅读');
    // The delay is set after the page has opened, so it slows only the requests that follow.
    host.faults.late = 1500;
    const isCarrier = user === users.carrier;
    await press(isCarrier ? '摘牌人' : '选择司机');
    await wait(4500);
    await press(isCarrier ? users.boss.memberName! : '王建军');
    if (isCarrier) await press('确定');
    // Pressing is held back until the wait overlay is gone, because the test allows a single press
    // on the order.
    while (isWaiting()) await wait(100);
    await press('确认抢单');
    // Each request of the chain is late by 1.5 seconds, so a whole minute is left for them to
    // finish one after the other.
    await wait(60_000);
    expect(host.sent(path)).toHaveLength(1);
    expect(pages().at(-1)).toBe('OrderPickSuccessPage');
  },
);

test('an enterprise takes it without a share in oil', async () => {
  host.login = users.enterprise;
  await open('OrderCysZeroAssumePickingPage');
  await chooseDriver('李志明');
  await press('我已阅读');
  await press('确认抢单');
  // No vehicle is pressed here: 560017820355 comes with the driver, and not from the answer about
  // shared vehicles.
  expect(host.sent(PICK_FOR_ENTERPRISE)).toEqual([
    expect.objectContaining({orderId, vehicleId: '560017820355', driverUserId: '102938475612'}),
  ]);
  // The enterprise request declares no energy fields, so the flag is missing altogether and is not
  // "0".
  expect(host.sent(PICK_FOR_ENTERPRISE)[0]).not.toHaveProperty('haveSupportSdOilCard');
});
