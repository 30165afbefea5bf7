/*
 * Plays the clock-in page against a simulated host and back end, from the tap on the button to
 * what is sent, shown and stored. The tests cover the one-minute lock, slow answers, the obstacles
 * that stop a clock-in, and the search for earlier ones. Time is moved on with `wait`, and delays
 * come from `host.faults.late`, so the waits below have to add up to the delays and lock times
 * that a test sets up.
 */
import {refuse} from '../../../../host/backEnd/reply';
import {places} from '../../../../host/backEnd/story/places';
import {
  goBack,
  host,
  isWaiting,
  openScreen,
  pictures,
  press,
  screen,
  type,
  wait,
} from '../../../../host/testing/openScreen';

const SAVE = 'oms-app/order/punch/saveCoordinate';
const SEARCH = 'oms-app/order/punch/querySaveCoordinateRecord';

/**
 * The lock shows in the picture alone. The button can still be pressed, which is why the tests
 * also count what was sent.
 */
const isLocked = () => pictures().includes('icon_clocked');

test('a driver clocks in once a minute, also when he has left the app in between', async () => {
  await openScreen('HomeClockPage');
  await press('打卡');
  const {latitude, longitude, address} = places.suzhou;
  expect(host.sent(SAVE)).toEqual([{latitude, longitude, address}]);
  screen.getByText('打卡成功');
  await press('我知道了');
  expect(isLocked()).toBe(true);

  // The page starts anew here, so the lock can come only from the time that the host has stored.
  await openScreen('HomeClockPage');
  expect(isLocked()).toBe(true);
  await press('打卡');
  expect(host.sent(SAVE)).toHaveLength(1);

  await wait(60_000);
  expect(isLocked()).toBe(false);
  await press('打卡');
  expect(host.sent(SAVE)).toHaveLength(2);
});

// The delay counts twice, once before the clock-in is sent and once for its answer. After 3000 ms
// the page is thus still waiting, and after 6000 ms it is done.
test('impatient taps, while the phone looks for its position, clock in once', async () => {
  host.faults.late = 3000;
  await openScreen('HomeClockPage');
  await press('打卡');
  await goBack(); // closes the wait overlay
  await press('打卡');
  await wait(3000);
  expect(isWaiting()).toBe(true);
  await wait(3000);
  expect(host.sent(SAVE)).toHaveLength(1);
  expect(isWaiting()).toBe(false);
  screen.getByText('打卡成功');
});

test('a user who leaves the screen in the meantime is told, and stays locked', async () => {
  await openScreen('HomeClockPage', {}, () => {});
  host.faults.late = 1000;
  await press('打卡');
  await wait(1000);
  await goBack(); // closes the wait overlay
  await goBack();
  await wait(1000);
  // With the page gone, the result arrives as a toast that carries just the title of the dialog.
  expect(host.toasts).toEqual(['打卡成功']);
  await openScreen('HomeClockPage');
  expect(isLocked()).toBe(true);
});

// The last column is the lock time left in milliseconds. A time 45,000 ago leaves 60,000 - 45,000
// = 15,000, a time in the future starts a full minute, and text that is no number means no lock.
test.each([
  ['in the future, since the clock was set back', () => Date.now() + 3_600_000, 60_000],
  ['a while ago', () => Date.now() - 45_000, 15_000],
  ['unreadable', () => '昨天', 0],
])('the last clock-in is %s', async (_name, time, left) => {
  host.module.putStringExtra('CLOCK_LAST_TIME', String(time()));
  await openScreen('HomeClockPage');
  if (left) {
    await wait(left - 1000);
    expect(isLocked()).toBe(true);
    await wait(1000);
  }
  expect(isLocked()).toBe(false);
  // Opening the page again reads the stored time once more, so an expired lock must not come back.
  await openScreen('HomeClockPage');
  expect(isLocked()).toBe(false);
});

describe('what keeps a driver from clocking in is told, and he can try again', () => {
  const shown = (text: string) => screen.getByText(text);

  // The first three cases end in the same dialog by different ways: two fail before anything is
  // sent, the third by the code in the back end's answer.
  test.each([
    ['there is no position', () => (host.position = null), () => shown('获取不到您的定位')],
    ['the position cannot be read', () => (host.faults.garbage = true), () => shown('获取不到您的定位')],
    [
      'the back end finds no place',
      () => host.backEnd.reply(SAVE, refuse('21399', '')),
      () => shown('获取不到您的定位'),
    ],
    [
      'the back end refuses',
      () => host.backEnd.reply(SAVE, refuse('1111', '当前无运输中的运单')),
      () => shown('当前无运输中的运单'),
    ],
  ])('%s', async (_name, arrange, isTold) => {
    arrange();
    await openScreen('HomeClockPage');
    await press('打卡');
    isTold();

    // Takes the obstacle away, so that the second attempt can succeed.
    host.reset();
    await openScreen('HomeClockPage');
    await press('打卡');
    shown('打卡成功');
  });

  test('the permission is refused', async () => {
    host.permitted = false;
    await openScreen('HomeClockPage');
    await press('打卡');
    await press('确定');
    expect(host.toasts).toEqual(['请开启APP定位权限']);
  });

  test('location is off', async () => {
    host.gps = false;
    await openScreen('HomeClockPage');
    await press('打卡');
    await press('去设置');
    await host.surface('screen').press('开启');
    await press('打卡');
    shown('打卡成功');
  });
});

describe('the clock-ins of a waybill', () => {
  const search = async (orderId: string) => {
    await type('输入运单号可查询打卡记录', orderId);
    await press('查询');
  };

  test('are listed', async () => {
    // The empty second record checks that a row without time and address can be drawn.
    host.backEnd.reply(SEARCH, {rootArray: [{createdTime: '2025-06-11 21:36:40', addr: '合肥市肥东县'}, {}]});
    await openScreen('HomeClockPage');
    await search('102506120831045');
    expect(host.sent(SEARCH)).toEqual([{orderId: '102506120831045'}]);
    screen.getByText('打卡时间 2025-06-11 21:36:40');
    screen.getByText('合肥市肥东县');

    host.backEnd.reply(SEARCH, refuse('1111', '系统繁忙'));
    await press('查询');
    await press('确定');
    // The refused search must leave the earlier list in place.
    screen.getByText('合肥市肥东县');

    await press('清空');
    await press('查询');
    expect(host.toasts).toEqual(['请输入运单号']);
  });

  test('may be none, which is only said once it is known', async () => {
    host.faults.late = 1000;
    await openScreen('HomeClockPage');
    await search('9');
    expect(screen.queryByText('该运单未查询到打卡记录')).toBeNull();
    await wait(1000);
    screen.getByText('该运单未查询到打卡记录');
  });
});
