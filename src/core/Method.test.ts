/*
 * Checks what screens get from Method when the host has an operation, lacks it, fails or stays
 * silent. The real host object is replaced by an empty one that every test fills through give, so
 * an operation nobody gave is a missing one. Calls go through Method, or directly through
 * findPositionOnce, and the tests then compare the answer with what the host mocks received.
 * Records pushed by the host and the wait overlay travel over the EventBus instead, which is
 * shared by all tests.
 */
import {EventBus} from './EventBus';
import {gOpenNativeModule} from './host/gOpenNativeModule';
import {findPositionOnce} from './host/location';
import {Method} from './Method';

// The factory takes effect before the imports run, so Method and the test hold the same object.
jest.mock('./host/gOpenNativeModule', () => ({gOpenNativeModule: {}}));

/** The host of the test: it has the operations that the test gives it, and it can show a toast. */
const host = gOpenNativeModule as unknown as Record<string, jest.Mock>;
/**
 * A function becomes the operation itself; any other value becomes what the operation returns. So
 * getLogin: 'null' gives an operation that returns that text, while showToast: undefined gives one
 * that exists and returns nothing.
 */
const give = (operations: Record<string, unknown>) =>
  Object.entries(operations).forEach(([name, answer]) => {
    host[name] = jest.fn(typeof answer === 'function' ? (answer as () => unknown) : () => answer);
  });

beforeEach(() => {
  // The operations are deleted one by one because the modules keep a reference to this very
  // object; a new object would not reach them.
  Object.keys(host).forEach(name => delete host[name]);
  give({showToast: undefined});
});

const OLD = '当前版本过低，请更新app';
/**
 * A payment on a host that lacks it resolves to this record. The text comes as an answer for the
 * caller and no toast is shown.
 */
const NO_PAYMENT = {code: '9999', msg: OLD};
const listener = () => {};

// Each row names the member, its arguments and what is expected. Without an answer the call must
// give undefined, and without a toast showToast must not be called at all: getIP quietly answers
// '', while onPlayAudioFile answers nothing but tells the user.
test.each<[keyof typeof Method, unknown[], {answer?: unknown; toast?: string}]>([
  ['onCheckVersion', [], {}],
  ['postException', ['text'], {}],
  ['readText', ['text'], {}],
  ['onPlayAudioFile', ['url'], {toast: OLD}],
  ['startVideoRecordAction', ['', '15'], {}],
  ['getIP', [], {answer: ''}],
  ['checkPermissionsNew', [1, 2, 3, 4], {toast: OLD}],
  ['openSelectMapArddess', [], {toast: '请使用7.0.0版本及其以上'}],
  ['openMapLocationAction', ['{}'], {toast: OLD}],
  ['openWaybillSearch', [''], {toast: OLD}],
  ['openOrderChangeCarrier', [], {toast: OLD}],
  ['finish2', [], {}],
  ['setRequestedOrientation', [0], {}],
  ['onBillShipmentsServerNew', ['{}'], {}],
  ['onPostESDKInfoObj', ['{}'], {}],
  ['onEventShipmentsBillSuccess', [0], {}],
  ['onBillShipmentsServer', ['{}'], {}],
  ['onReceiveSuccsss', ['{}'], {}],
  ['startPayBankABC', ['1'], {answer: NO_PAYMENT}],
  ['startPayUni', ['1'], {answer: NO_PAYMENT}],
  ['startPayWX', ['path', {}], {answer: NO_PAYMENT}],
  ['startPayZfb', [1, 2], {answer: NO_PAYMENT}],
  ['addWebSocketListener', ['topic', 1, listener], {answer: -1}],
  ['rmoveWebSocketListener', ['topic', 1, listener], {answer: -1}],
  ['addSSEListener', [listener], {answer: -1}],
  ['removeSSEListener', [1], {answer: -1}],
  ['getSseDict', [], {answer: ''}],
  ['getSseCache', ['key'], {answer: ''}],
])('%s on a host that lacks it', async (member, args, {answer, toast}) => {
  const call = Method[member] as (...args: unknown[]) => unknown;
  // Awaiting serves both kinds of member, those that return a plain value and those that return a
  // promise.
  expect(await call(...args)).toEqual(answer);
  expect(host.showToast.mock.calls).toEqual(toast ? [[toast]] : []);
});

// The second column is the host operation that a member ends in, which may have another name:
// getCityList goes through transferNativeMethod, and openSelectMapArddess through
// onOpenSelectAddress.
test.each<[keyof typeof Method, string, unknown[]]>([
  ['httpReuest', 'httpReuest', []],
  ['transferNativeMethod', 'transferNativeMethod', ['extension', 'operation']],
  ['getFaceInfo', 'transferNativeMethod', []],
  ['openMapNaviPage', 'transferNativeMethod', [31, 120, '']],
  ['getCityList', 'transferNativeMethod', []],
  ['upFileNew', 'upFileNew', ['path']],
  ['upFileNewWithPath', 'upFileNewWithPath', ['path']],
  ['startVideoRecordAction', 'startVideoRecordAction', ['', '15']],
  ['getIP', 'getIP', []],
  ['openSelectMapArddess', 'onOpenSelectAddress', []],
  ['openMapLocationAction', 'openMapLocationAction', ['{}']],
  ['openWaybillSearch', 'openWaybillSearch', ['']],
  ['setRequestedOrientation', 'setRequestedOrientation', [0]],
  ['startPayBankABC', 'startPayBankABC', ['1']],
  ['startPayUni', 'startPayUNI', ['1']],
  ['startPayWX', 'startPayWX', ['path', {}]],
  ['startPayZfb', 'startPayZfb', [1, 2]],
  ['addWebSocketListener', 'addWebSocketListener', ['topic', 1, listener]],
  ['rmoveWebSocketListener', 'rmoveWebSocketListener', ['topic', 1, listener]],
  ['addSSEListener', 'addSSEListener', [listener]],
  ['removeSSEListener', 'removeSSEListener', [1]],
  ['getSseDict', 'getSseDict', []],
  ['getSseCache', 'getSseCache', ['key']],
])('%s rejects when the host throws', async (member, operation, args) => {
  give({
    [operation]: () => {
      throw new Error('bridge');
    },
  });
  // The operation throws at once, yet the member must turn that into a rejected promise. If the
  // error came straight out of the call, it would be thrown on this statement and a caller's catch
  // on the promise would miss it.
  const answer = (Method[member] as (...args: unknown[]) => Promise<unknown>)(...args);
  await expect(answer).rejects.toThrow('bridge');
});

test('no password reaches the reports', () => {
  give({postException: undefined});
  const body = JSON.stringify({depositPwd: 'e10adc39', userPwd: '', money: '5'});
  Method.postException(JSON.stringify({message: 'failed', body}));
  const [report] = host.postException.mock.calls[0];
  // The report is JSON text whose body is JSON text again, hence the two parses. An empty password
  // is masked too, so the report does not even tell whether one was entered; the amount stays
  // readable.
  expect(JSON.parse(JSON.parse(report).body)).toEqual({depositPwd: '***', userPwd: '***', money: '5'});
});

// The first call finds no operation and does nothing; the second finds the one given in between. A
// reference taken while loading would miss it.
test('an operation is looked up on every call', () => {
  Method.readText('before');
  give({readText: undefined});
  Method.readText('after');
  expect(host.readText.mock.calls).toEqual([['after']]);
});

describe('dialogs', () => {
  const notice = {
    title: '提示',
    message: '操作失败，请稍后重试！',
    cancelText: '',
    okText: '确定',
    hideCancel: true,
    cancelable: true,
  };
  const question = {...notice, message: '请确认是否继续', cancelText: '取消', hideCancel: false};

  beforeEach(() => give({showDialog: undefined}));

  // The two members treat a null title differently: showDialogFormParams puts the default in its
  // place, showDialog hands the null on. They also differ in their defaults, since a plain notice
  // hides the cancel button and a question shows it.
  test.each([
    ['showDialogFormParams', {message: 'm'}, {...notice, message: 'm'}],
    ['showDialogFormParams', {title: null, hideCancel: false}, {...question, cancelText: ''}],
    ['showDialog', {message: 'm'}, {...question, message: 'm'}],
    ['showDialog', {title: null, cancelable: false}, {...question, title: null, cancelable: false}],
  ] as const)('%s %j', (member, params, shown) => {
    Method[member](params);
    // The comparison is of texts, so the order of the keys counts as well as their values.
    expect(host.showDialog.mock.calls[0][0]).toBe(JSON.stringify(shown));
  });

  test.each(['showDialogFormParams', 'showDialog'] as const)(
    '%s hands over cancel first, ok second',
    member => {
      const answers: string[] = [];
      Method[member]({cancelAction: () => answers.push('cancel'), okAction: () => answers.push('ok')});
      // The host tells its callbacks apart by position alone: swapped, a tap on cancel would run
      // the ok action.
      const [, onCancel, onOk] = host.showDialog.mock.calls[0];
      onCancel();
      onOk();
      expect(answers).toEqual(['cancel', 'ok']);
    },
  );
});

test('an absent message is never shown as "undefined"', () => {
  Method.showToast(undefined);
  Method.showToast(12);
  // The absent message becomes the general failure text, and the number 12 becomes the text '12'
  // before it reaches the host.
  expect(host.showToast.mock.calls).toEqual([['操作失败，请稍后重试！'], ['12']]);
});

test.each([
  ['请拨打4001234567', true],
  ['请联系在线客服', true],
  ['余额不足', false],
  ['', false],
  [undefined, false],
])('isShipAccountAbnormalMessage %s', (text, expected) => {
  expect(Method.isShipAccountAbnormalMessage(text)).toBe(expected);
});

// The host of this test can do no more than show a toast, so the two payloads can only have come
// over the bus.
test('the wait overlay is the script’s own', () => {
  const payloads: string[] = [];
  EventBus.getInstance().addListener('event_base_page', (payload: string) => payloads.push(payload));
  Method.showWaitDialog();
  Method.hideWaitDialog();
  expect(payloads).toEqual(['showWaitDialog', 'hideWaitDialog']);
});

test('older operations stand in for newer ones', () => {
  const callback = () => {};
  give({openCameraAndLib: undefined, openShipmentsCouponActivity: undefined});
  Method.openCameraLibNew(3, callback);
  Method.openShipmentsCouponActivity('1', '20', '2', 'c', '1', callback);
  // The older camera operation takes one more argument, a false between the number and the
  // callback.
  expect(host.openCameraAndLib.mock.calls).toEqual([[3, false, callback]]);
  // The older coupon operation has no place for the fifth argument, so the '1' is dropped.
  expect(host.openShipmentsCouponActivity.mock.calls).toEqual([['1', '20', '2', 'c', callback]]);

  give({openShipmentsCouponActivity2: undefined});
  Method.openShipmentsCouponActivity('1', '20', '2', 'c', '', callback);
  // With both operations present the newer one is preferred, and an empty fifth argument reaches
  // it as '0'.
  expect(host.openShipmentsCouponActivity2.mock.calls).toEqual([['1', '20', '2', 'c', '0', callback]]);
});

test('the time is the host’s, else the device’s', () => {
  // The fixed clock makes the device's time exactly 5000. The host's time arrives as text and must
  // come out as a number.
  jest.useFakeTimers({now: 5000});
  expect(Method.getSystemTime()).toBe(5000);
  give({getSystemTime: '7000'});
  expect(Method.getSystemTime()).toBe(7000);
  jest.useRealTimers();
});

test('the login is read anew on each call, and is empty when nobody is signed in', () => {
  give({getLogin: '{"userType":"2"}'});
  expect(Method.getLogin().userType).toBe('2');
  // The text 'null' is valid JSON for no object at all, while '' and undefined are no JSON. All
  // three must give an empty object, so that a screen can read a field without a check.
  for (const nobody of ['null', '', undefined]) {
    give({getLogin: nobody});
    expect(Method.getLogin()).toEqual({});
  }
});

test('a failed translation is "#"', async () => {
  give({transferNativeMethod: () => Promise.reject(new Error())});
  expect(await Method.translatePinyin('王')).toBe('#');
});

// A position counts only with code 200: the third row carries readable coordinates with code 500
// and still gives none. A missing coordinate becomes '' and the other one is kept.
test.each([
  ['a fix', 200, '{"longitude":"120.1","latitude":"30.2"}', {longitude: '120.1', latitude: '30.2'}],
  ['half a fix', 200, '{"longitude":"120.1"}', {longitude: '120.1', latitude: ''}],
  ['no fix', 500, '{"longitude":"120.1","latitude":"30.2"}', {longitude: '', latitude: ''}],
  ['an unreadable text', 200, 'oops', {longitude: '', latitude: ''}],
])('getLocation with %s', async (_, code, text, position) => {
  give({locationAndonLooper: (onFirst: (code: number, text: string) => void) => onFirst(code, text)});
  expect(await Method.getLocation()).toEqual(position);
});

test('a host that finds no position in time has none', async () => {
  jest.useFakeTimers();
  // Both operations exist but never call back, so only a time limit can end the wait.
  give({locationAndonLooper: undefined, loaction: undefined});
  // Both searches start before the clock moves, so one advance of 15 seconds covers them. The
  // async form also lets promise callbacks run between timers.
  const positions = Promise.all([Method.getLocation(), findPositionOnce()]);
  await jest.advanceTimersByTimeAsync(15_000);
  expect(await positions).toEqual([{longitude: '', latitude: ''}, null]);
  jest.useRealTimers();
});

// Unlike getLocation, findPositionOnce hands on half a fix as it came, without an empty text for
// the missing latitude.
test('a single fix is a position', async () => {
  give({loaction: (take: (code: number, text: string) => void) => take(200, '{"longitude":"120.1"}')});
  expect(await findPositionOnce()).toEqual({longitude: '120.1'});
});

describe('pushed records', () => {
  const received: unknown[] = [];
  const receive = (record: unknown) => received.push(record);
  // Plays the host's part: a pushed record arrives as an event on the shared bus.
  const push = (record: object) => EventBus.getInstance().fireEvent('event_ws_price', record);

  afterEach(() => {
    EventBus.getInstance().removeListener(receive);
    // Emptied in place, because receive goes on pushing into this same array.
    received.length = 0;
  });

  // Only a positive id is a registration. For anything else the caller gets -1 and the listener
  // must not stay on the bus.
  test.each([0, -5, undefined, null])('the host’s id %s registers nothing', async id => {
    give({addWebSocketListener: Promise.resolve(id)});
    expect(await Method.addWebSocketListener('price', 1, receive)).toBe(-1);
    push({taskId: 1});
    expect(received).toEqual([]);
  });

  test('reach the listener from the host’s id until the removal begins', async () => {
    // The removal itself pushes record 2. It must not arrive, which shows that the listener leaves
    // the bus before the host is asked to stop.
    give({addWebSocketListener: Promise.resolve(7), rmoveWebSocketListener: () => push({taskId: 2})});
    const registration = Method.addWebSocketListener('price', 1, receive);
    // The host has not given its id yet, so record 0 is not delivered; of the three records only
    // number 1 is.
    push({taskId: 0});
    expect(await registration).toBe(7);
    push({taskId: 1});
    await Method.rmoveWebSocketListener('price', 7, receive);
    expect(received).toEqual([{taskId: 1}]);
    // The listener is kept on the script's side: the host gets just the topic and the id.
    expect(host.rmoveWebSocketListener.mock.calls).toEqual([['price', 7]]);
  });

  test('end even when the host cannot end them', async () => {
    give({addWebSocketListener: Promise.resolve(7)});
    await Method.addWebSocketListener('price', 1, receive);
    // The host lacks the removal, hence -1, yet the listener is gone all the same.
    expect(await Method.rmoveWebSocketListener('price', 7, receive)).toBe(-1);
    push({taskId: 1});
    expect(received).toEqual([]);
  });
});

describe('recognition', () => {
  // An immediate runs after the promise callbacks already queued, so the chains that start from
  // resolved promises have finished by then.
  const settle = () => new Promise(resolve => setImmediate(resolve));
  // Builds an operation that answers with JSON text: code '200' stands for the request, while the
  // result code inside data tells whether the order was granted.
  const reply = (data: object) => () => Promise.resolve(JSON.stringify({code: '200', data}));
  const order = {resultCode: '0000', orderNo: 'n1', sign: 's'};

  // Runs after the outer reset and gives a host on which each step succeeds; a test then replaces
  // just the operation it wants to fail.
  beforeEach(() =>
    give({
      getUrl: 'https://host/',
      httpReuest: reply(order),
      startFaceRecognition: () => Promise.resolve('{"code":"200"}'),
      startOcrInfo: () => Promise.resolve('{"name":"王"}'),
    }),
  );

  test('hands the prepared order to the host and its answer to the caller', async () => {
    const onFace = jest.fn();
    const onText = jest.fn();
    Method.startFaceRecognition({idCardName: '王', idCardNo: '33', callBack: onFace});
    Method.startOcrInfo('front', onText);
    await settle();
    expect(JSON.parse(host.startFaceRecognition.mock.calls[0][0])).toEqual(order);
    // The face callback gets the host's text unparsed, and with it the order number 'n1' from the
    // preparation.
    expect(onFace.mock.calls).toEqual([['{"code":"200"}', 'n1']]);
    expect(host.startOcrInfo.mock.calls[0][0]).toBe('front');
    expect(onText.mock.calls).toEqual([['{"name":"王"}']]);
  });

  test.each([
    ['a refusal', reply({resultCode: '1111', resultMsg: '次数已用完'}), '次数已用完'],
    ['a lost answer', () => Promise.reject(new Error()), '网络异常，请稍后重试！'],
  ])('tells the user of %s and does not call back', async (_, httpReuest, toast) => {
    const callBack = jest.fn();
    give({httpReuest});
    Method.startFaceRecognition({callBack});
    Method.startOcrInfo('front', callBack);
    await settle();
    // One toast for each of the two calls: a refusal shows the server's own message, a lost answer
    // the general network text.
    expect(host.showToast.mock.calls).toEqual([[toast], [toast]]);
    expect(callBack).not.toHaveBeenCalled();
  });

  // The two members fail differently. Face recognition tells the user and does not call back; text
  // recognition shows nothing and calls back with undefined, so its caller must expect that.
  test('a host that fails', async () => {
    const onFace = jest.fn();
    const onText = jest.fn();
    const fail = () => Promise.reject(new Error());
    give({startFaceRecognition: fail, startOcrInfo: fail});
    Method.startFaceRecognition({callBack: onFace});
    Method.startOcrInfo('front', onText);
    await settle();
    expect(host.showToast.mock.calls).toEqual([['人脸识别失败']]);
    expect(onFace).not.toHaveBeenCalled();
    expect(onText.mock.calls).toEqual([[undefined]]);
  });
});
