/*
 * Drives the vehicle row of the picking page through whole user actions, against a host and a back
 * end whose answers each test can replace or delay. Most tests set two things racing, such as two
 * choices of a vehicle or a choice and a change of payee, then wait longer than the delay and look
 * at what is left on the screen. A reply that is replaced holds from that moment on, so its place
 * before or after open() or choose() decides which request it meets.
 */
import {enterprises, users} from '../../../../host/backEnd/story/people';
import {sampleSource} from '../../../../host/backEnd/story/sources';
import {
  goBack,
  host,
  isWaiting,
  openScreen,
  pages,
  press,
  screen,
  tap,
  wait,
} from '../../../../host/testing/openScreen';
import {webPage} from '../../../../host/testing/webPage';
import {late} from '../../../../host/testing/late';

const LIST = 'oms-app/carrier/common/queryVehicleNew';
const FRANCHISEE = 'oms-app/carrier/common/queryCheckFranchiseesBlack';

const open = () =>
  openScreen('OrderCyrPickingPage', {data: JSON.stringify(sampleSource('perTon')), scene: 1}, () => {});

/**
 * The first press opens the sheet and the second taps a plate in it. Nothing has to be confirmed,
 * so the franchisee is asked right after the tap.
 */
const choose = async (plate: string) => {
  await press('选择我的车辆');
  await press(plate);
};

/**
 * Unlike a vehicle, a payee counts only once he is confirmed.
 */
const choosePayee = async (name: string) => {
  await press('摘牌人');
  await press(name);
  await press('确定');
};

/** The answer for the first vehicle comes last. */
const answerLate = (milliseconds: number) =>
  host.backEnd.reply(FRANCHISEE, async ({plateNumber}) => {
    // Other plates are answered at once, so a second choice overtakes the first.
    if (plateNumber === '苏E7K931') await new Promise(resolve => setTimeout(resolve, milliseconds));
    return {isFranchiseesBlack: '0'};
  });

test('the vehicle that was tapped last stays, however late the answers come', async () => {
  await open();
  answerLate(3000);
  await choose('苏E7K931');
  await choose('豫N58206');
  // Outlasts the 3000 ms of the first answer. With a shorter wait the test would pass before the
  // late answer had its chance to replace the second vehicle.
  await wait(5000);
  screen.getByText('豫N58206');
});

test('two taps open one list', async () => {
  await open();
  host.faults.late = 3000;
  await press('选择我的车辆');
  await goBack(); // closes the wait overlay
  await press('选择我的车辆');
  await wait(8000);
  await press('豫N58206');
  // Choosing a plate closes one sheet. A second one beneath would still show its heading with the
  // count of three.
  expect(screen.queryByText('可选车辆(3)')).toBeNull();
});

test('two rows, tapped in quick succession, open only the list of the last', async () => {
  await open();
  await tap('选择我的车辆');
  await press('摘牌人');
  await goBack();
  // Going back has closed the sheet of the payees, so a heading found now would belong to a
  // vehicle list that came after it.
  expect(screen.queryByText('可选车辆(3)')).toBeNull();
});

test.each(['选择我的车辆', '摘牌人'])('the sheet of "%s" does not open above another screen', async row => {
  await open();
  host.faults.late = 3000;
  await press(row);
  await goBack(); // closes the wait overlay
  await press('衡远红包');
  await wait(10_000);
  // One step back must lead straight to the form. A sheet that had opened above the other screen
  // would use up this step, and that screen would still be the last page.
  await goBack();
  expect(pages().at(-1)).toBe('OrderCyrPickingPage');
});

test('a late objection to one vehicle takes no other one away', async () => {
  host.backEnd.reply('oms-app/carrier/common/queryUserAndVehicleDelistRiskStates', async ({vehicleId}) => {
    // Only the first vehicle of the story is risky, and its answer needs three seconds. By then
    // the second vehicle has been chosen, so the objection must neither open a dialog nor empty
    // the row.
    if (vehicleId !== host.backEnd.story.vehicles[0].vehicleId) return {userAndVehicleRiskStates: '0'};
    await new Promise(resolve => setTimeout(resolve, 3000));
    return {userAndVehicleRiskStates: '1', riskLimitationDelistFlag: '1', resultMsg: '该车辆存在风险'};
  });
  await open();
  await choose('苏E7K931');
  await choose('豫N58206');
  await wait(5000);
  expect(host.surfaces).toEqual([]);
  screen.getByText('豫N58206');
});

test('a vehicle for one payee does not come late to another', async () => {
  await open();
  answerLate(3000);
  await choose('苏E7K931');
  await choosePayee('陈国强');
  await wait(5000);
  expect(screen.queryByText('苏E7K931')).toBeNull();
});

test('a user who opens the vehicles while the payee is still changing is offered those of the new one', async () => {
  await open();
  // The real method is kept, because the replacement still has to call it after its delay.
  const {transferNativeMethod} = host.module;
  // Each native call now takes two seconds longer, so the change of payee is still under way when
  // the vehicle row is pressed.
  host.module.transferNativeMethod = async (...call) => {
    await new Promise(resolve => setTimeout(resolve, 2000));
    return transferNativeMethod(...call);
  };
  await choosePayee('陈国强');
  await goBack(); // closes the wait overlay
  await press('选择我的车辆');
  await wait(8000);
  screen.getByText(/可选车辆/);
  expect(host.login?.carrierBossId).toBe(users.boss.userId);
});

test('the only vehicle of the user does not come late to another payee', async () => {
  // Set before open(), because the search for an only vehicle starts with the form. Its answer
  // after 5000 ms falls behind the change of payee and within the wait of 8000 ms.
  host.backEnd.reply(LIST, late({rootArray1: host.backEnd.story.vehicles.slice(0, 1), rootArray2: []}, 5000));
  await open();
  await choosePayee('陈国强');
  await wait(8000);
  expect(screen.queryByText('苏E7K931')).toBeNull();
});

test('a vehicle that can no longer be chosen is taken away', async () => {
  await open();
  await choose('豫N58206');
  // The chosen vehicle is now in neither array, so opening the list drops it. The sheet is then
  // closed without a choice, which must not bring it back.
  host.backEnd.reply(LIST, {rootArray1: host.backEnd.story.vehicles.slice(0, 1), rootArray2: []});
  await press('选择我的车辆');
  await press(screen.getByLabelText('关闭'));
  expect(screen.queryByText('豫N58206')).toBeNull();
});

test('a user who picks for an enterprise hears what its vehicle lacks, and can change to another enterprise', async () => {
  await open();
  await choosePayee(enterprises[0].company);
  await choose('豫N58206');
  // An array with one element also demands that the request went out exactly once.
  expect(host.sent('oms-app/carrier/common/queryUserAndVehicleStates')).toEqual([
    expect.objectContaining({driverUserId: users.enterprise.userId}),
  ]);
  await choosePayee(enterprises[1].company);
  screen.getByText(enterprises[1].company);
});

/** Chooses a vehicle in place of another one, and presses before it is known whether a franchisee bars it. */
const chooseAndPress = async (isFranchiseesBlack: string, milliseconds = 2000) => {
  await open();
  await choose('苏E7K931');
  // Replaced only after the first vehicle has been accepted, so the delay meets the second one
  // alone.
  host.backEnd.reply(FRANCHISEE, late({isFranchiseesBlack}, milliseconds));
  await choose('豫N58206');
  await press('确认抢单');
  await wait(2500);
};

test.each([
  ['while the press waits for it', 2000],
  ['in the moment in which the press begins', 300],
])(
  'a user who presses right after his choice of a vehicle picks with that one, at this press: allowed %s',
  async (_, milliseconds) => {
    // With 2000 ms the press has to wait for the answer. With 300 ms the answer falls into the
    // start of the press.
    await chooseAndPress('0', milliseconds);
    expect(webPage.address()).toContain('plateNumber=豫N58206');
  },
);

test('a user who presses right after his choice of a vehicle that turns out to be barred picks with none', async () => {
  await chooseAndPress('1');
  expect(host.surface('dialog').content.text).toBe('该车辆被加盟商限制承运，请选择其他车辆');
  await press('确定');
  expect(pages().at(-1)).toBe('OrderCyrPickingPage');
  // The barred vehicle was only a candidate, so the earlier one is still the choice and a second
  // press goes on with it.
  await press('确认抢单');
  expect(webPage.address()).toContain('plateNumber=苏E7K931');
});

test('a press does not wait for ever for a vehicle about which the host never answers', async () => {
  await open();
  // This promise never settles, so only a time limit can end the wait.
  host.backEnd.reply(FRANCHISEE, () => new Promise(() => {}));
  await choose('苏E7K931');
  await press('确认抢单');
  await wait(120_000);
  expect(isWaiting()).toBe(false);
  expect(host.toasts).toEqual(['网络异常，请稍后重试！']);
});

test('a user who adds a vehicle in the host finds one list when he comes back, with the new vehicle', async () => {
  const vehicles = host.backEnd.story.vehicles.slice(0, 1);
  // Without vehicles the sheet shows its hint and the button for adding one, which the test
  // presses next.
  host.backEnd.reply(LIST, {rootArray1: [], rootArray2: []});
  await open();
  await press('选择我的车辆');
  await press('去添加车辆');
  await goBack();
  host.backEnd.reply(LIST, {rootArray1: vehicles, rootArray2: []});
  // Plays the host's message after a change in its vehicle management. The form answers it by
  // forgetting its vehicle and opening a freshly loaded list.
  await host.sendEvent({eventName: 'event_vehicle_management_refresh_list', data: '', page: ''});
  await press('苏E7K931');
  // The hint belongs to the empty list, so finding it here would mean that the first sheet is
  // still open beneath the second.
  expect(screen.queryByText('暂无可用车辆，添加新车并审核通过后可直接选择')).toBeNull();
  screen.getByText('苏E7K931');
});
