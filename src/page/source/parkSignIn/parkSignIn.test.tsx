/*
 * Runs the park's sign-in screen and queue screen against a simulated host, whose back end,
 * position, network and login the tests set. Most tests prepare the answers first, open a screen
 * with the same order, press buttons by their visible text and then look at the screen, at the
 * request bodies sent or at the calls made to the native app. Where the timing of answers matters,
 * replies are promises that resolve after a set delay, and `wait` moves on to them.
 */
import {
  goBack,
  host,
  openScreen,
  pageData,
  pages,
  press,
  run,
  screen,
  wait,
} from '../../../../host/testing/openScreen';
import type {HostCallback} from '../../../core/host/OpenNativeModule';

const SIGN = 'wo-app/park/oms/open/signIn';
const QUEUE = 'wo-app/park/oms/open/getAppointmentService';
const SWITCH = 'wo-app/park/oms/open/updateAppointmentService';
const order = {orderId: '102506100914027', taskType: '1', openOrderSource: 16};

const position = {longitude: '120.745312', latitude: '31.366874'};
/**
 * The body expected for a sign-in. `parkTask` compares the source as text, so the number 16
 * becomes '16' and gives sourceType 1.
 */
const asked = {businessCode: order.orderId, taskType: '1', sourceType: 1, ...position};
/**
 * Keeps just the first argument of each call, which is the event itself.
 */
const nativeEvents = () => host.called('Common.onNativeEvent').map(([event]) => event);

test('a refused driver tries again, and then stands in the queue', async () => {
  // The answer depends on the question: the check with whetherSign false gets no reason, the real
  // attempt gets one. That is why the refusal shows up after the press and not on opening.
  host.backEnd.reply(SIGN, ({whetherSign}) => ({
    data: {whetherCanSignIn: true, signResult: false, failReason: whetherSign ? '请先完成装货预约' : ''},
  }));
  await openScreen('OrderSignInPickPage', order);
  screen.getByText('08:30');
  await wait(60_000);
  screen.getByText('08:31');
  await press('签到入园');
  screen.getByText('请先完成装货预约');

  host.backEnd.reply(SIGN, {data: {signResult: true}});
  await press('重新签到');
  // Three bodies in this order: the check on opening, the refused attempt and the repeated one.
  // The comparison covers the whole list, so an extra check in between would fail the test.
  expect(host.sent(SIGN)).toEqual([
    {...asked, whetherSign: false},
    {...asked, whetherSign: true},
    {...asked, whetherSign: true},
  ]);
  expect(pages()).toEqual(['OrderSignSuccessPage']);
  // The source went in as the number 16 and reaches the next screen as the text '16'.
  expect(pageData()).toEqual({...order, openOrderSource: '16'});
  expect(nativeEvents()).toEqual([{type: 'onRNWaybillListRefresh', time: 500, json: '1'}]);
});

// Each row holds the name of the case, its preparation and the toasts expected. An empty `data`
// leaves whetherCanSignIn at its default of false.
test.each([
  ['out of range', () => host.backEnd.reply(SIGN, {data: {}}), []],
  ['not found', () => (host.position = null), ['未获取到您的位置，请开启定位后重新进入']],
])('a driver who is %s cannot sign in', async (_case, prepare, toasts) => {
  // Has to come before the screen opens, since opening it already asks for the position and the
  // right to sign in.
  prepare();
  await openScreen('OrderSignInPickPage', order);
  screen.getByText('未进入园区可签到范围内');
  // The press itself may fail here, and that is accepted. What counts is that no request with
  // whetherSign true went out, which the next line checks.
  await press('签到入园').catch(() => {});
  expect(host.sent(SIGN).filter(body => body?.whetherSign)).toEqual([]);
  expect(host.toasts).toEqual(toasts);
});

// Counting the waits from the first move: answer 1 (true) comes at 1000 ms, answer 2 (false) is
// asked for at 800 and comes at 3300, answer 3 (true) is asked for at 1000 and comes at 2000. The
// late answer 2 must not replace answer 3, so the text at 4000 is still the positive one.
test('the button follows the latest answer, also when positions come faster than answers', async () => {
  const answers = [
    {in: 1000, whetherCanSignIn: true},
    {in: 2500, whetherCanSignIn: false},
    {in: 1000, whetherCanSignIn: true},
  ];
  host.backEnd.reply(SIGN, () => {
    // Each request takes the next answer from the list. A fourth request would find it empty and
    // throw.
    const {in: after, ...data} = answers.shift()!;
    return new Promise(give => setTimeout(give, after, {data}));
  });
  let locate: HostCallback = () => {};
  // Keeps the screen's callback for positions instead of calling it, so the test alone decides
  // when a position arrives.
  host.module.locationAndonLooper = (_first, later) => (locate = later);
  await openScreen('OrderSignInPickPage', order);
  const move = () => run('move', () => void locate(200, JSON.stringify(position)));
  await move();
  await wait(800);
  await move();
  await wait(200);
  screen.getByText('已进入园区可签到范围内');
  await move();
  await wait(3000);
  screen.getByText('已进入园区可签到范围内');
});

test('reminders are switched here and bought in the other app', async () => {
  await openScreen('OrderSignSuccessPage', order);
  screen.getByText('第12位');
  await press('电话叫号');
  // The wanted state travels as the number 1, not as true, and serviceType 1 stands for the
  // telephone reminder.
  expect(host.sent(SWITCH)).toEqual([
    {
      appointmentId: '20250612000871',
      serviceType: 1,
      serviceOpenFlag: 1,
      sourceType: 1,
      operatePlatform: 'APP',
    },
  ]);
  screen.getByRole('switch', {name: '电话叫号', checked: true});
  expect(nativeEvents()).toEqual([{type: 'onRNWaybillInfoRefresh', time: 500, json: '1'}]);

  await press('开通短信叫号提醒服务');
  const [[{path}]] = host.called('Common.openMiniProgram') as [[{path: string}]];
  const {mobile, userId, userName} = host.login!;
  // The text reminder is type 2. The order of the parameters matters, as the path is compared as
  // one string.
  expect(path).toBe(
    `/packageReservation/buyService?appointmentId=20250612000871&parkId=3304&userMobile=${mobile}&userId=${userId}` +
      `&serviceType=2&serviceSourceOrderType=1&userName=${userName}&sourceType=1`,
  );
});

test('a purchase that the park does not know yet can be repeated', async () => {
  // A count of 0 and a service that is null both leave nothing to use, so the screen offers both
  // for sale.
  const none = {callOutService: {count: 0}, textService: null};
  host.backEnd.reply(QUEUE, {data: {queueSeq: 3, ...none}});
  await openScreen('OrderSignSuccessPage', order);
  // The space at the end belongs to the button's text in `RemindersToBuy`. The link in
  // `RemindersToSwitch` has none.
  await press('开通电话叫号提醒服务 ');
  await host.surface('screen').close();
  await press('未支付重新购买');
  await host.surface('screen').close();
  expect(host.called('Common.openMiniProgram')).toHaveLength(2);

  // Without network the question about the payment has to stay open, so that the driver can press
  // again later.
  host.faults.network = 'down';
  await press('已完成支付');
  screen.getByText('支付结果查询中');
  host.faults.network = 'up';
  host.backEnd.reply(QUEUE, {data: {queueSeq: 2, callOutService: {count: '5'}, textService: {count: '2'}}});
  await press('已完成支付');
  expect(screen.queryByText('支付结果查询中')).toBeNull();
  screen.getByText('电话叫号 剩余5次');
  screen.getByText('短信叫号 剩余2次');
});

test('a driver without network asks again for his place', async () => {
  host.faults.network = 'down';
  await openScreen('OrderSignSuccessPage', order);
  host.faults.network = 'up';
  await press('刷新');
  screen.getByText('第12位');
});

test('a reminder that he has just switched on is not shown as off by an answer from before', async () => {
  const queue = (queueSeq: number, serviceOpenFlag: boolean) => ({
    data: {queueSeq, callOutService: {count: '5', serviceOpenFlag}},
  });
  host.backEnd.reply(QUEUE, queue(12, false));
  await openScreen('OrderSignSuccessPage', order);
  // The third argument of setTimeout is handed to `give`, so this answer, with place 11 and the
  // reminder off, is fixed before the switch is pressed and arrives 3 seconds after the request.
  host.backEnd.reply(QUEUE, () => new Promise(give => setTimeout(give, 3000, queue(11, false))));
  await press('刷新');
  await goBack(); // closes the wait overlay
  await press('电话叫号');
  // Set after the press, so place 10 can only come from a request answered later than that. Seeing
  // it proves that the outdated place 11 did not have the last word.
  host.backEnd.reply(QUEUE, queue(10, true));
  await wait(3000);
  screen.getByText('第10位');
  screen.getByRole('switch', {name: '电话叫号', checked: true});
});
