import {act, cleanupAsync, fireEvent, render, screen} from '@testing-library/react-native';
import {DeviceEventEmitter, RefreshControl} from 'react-native';
import {App} from '../../src/app/App';
import {EventBus} from '../../src/core/EventBus';
import {isUnknownPicture} from '../../src/core/host/hostPictures';
import {NavigationRef} from '../../src/core/navigation/NavigationRef';
import {RouterUrl} from '../../src/core/navigation/RouterUrl';
import {RouterUtils} from '../../src/core/navigation/RouterUtils';
import {tapAway} from '../../src/core/overlay/waitOverlay';
import {Guard} from '../../src/page/widget/page/Guard';
import {host} from './host';
import {followModals, isDrawnAs, topLayer, topModal, type TestElement} from './layers';
import {layOut, scroll} from './scroll';

export {screen} from '@testing-library/react-native';
export {host} from './host';

/**
 * A screen under test, as its user meets it: opened by its route name in the real app, with the stand-in host.
 *
 *   test('claims the waiting fee once the driver has confirmed', async () => {
 *     host.backEnd.reply('oms-app/fee/query', {money: '120.00'}); // only what differs from the sample replies
 *     await openScreen('WaitingFeePage', {orderId: '102506120831045'});
 *     screen.getByText('120.00元');
 *
 *     await type('请输入备注', '等待卸货3小时');
 *     await press('提交');
 *     await press('确定'); // in the dialog on top, whether the host's or the app's
 *
 *     expect(host.sent('oms-app/fee/apply')).toEqual([{orderId: '102506120831045', remark: '等待卸货3小时'}]);
 *     expect(host.toasts).toEqual(['提交成功']);
 *     expect(pages()).toEqual([]);
 *   });
 *
 * Each test starts at 08:30 on 12 June 2025 with a signed-in carrier. Time stands still between the actions. Await
 * every action: it ends when the app has settled.
 *
 * With `callBack` the screen is opened by another one, which waits for its result and lies beneath it.
 */
export const openScreen = async (
  page: string,
  data: object | string = {},
  callBack?: (result: never) => void,
) => {
  const name = `openScreen('${page}')`;
  const text = typeof data === 'string' ? data : JSON.stringify(data);
  // Opening another screen closes the earlier app, as the phone would.
  await run(name, cleanupAsync);
  host.closed = false;
  render(callBack ? <App page="" /> : <App page={page} data={text} />);
  await run(name, () => callBack && RouterUtils.skipRouter(RouterUrl.ReactPage, {page, data, callBack}));
};

/**
 * Taps a button by its words, or an element such as `picture('icon_close')`. Of several buttons with the same words the
 * place says which, from 0: `press('添加图片', 1)`.
 */
export const press = async (what: string | TestElement, place?: number): Promise<void> => {
  const dialog = host.surfaces.filter(({kind}) => kind === 'dialog').at(-1);
  if (dialog) return dialog.press(String(what));
  await tap(what, place);
  await wait(TAP);
};

/** Taps one after the other, sooner than the first press can run: `pressQuickly('5元', '7元', '确定')`. */
export const pressQuickly = async (...buttons: string[]) => {
  for (const words of buttons) await tap(words);
  await wait(TAP);
};

/** A finger goes down and up. The screen is drawn in between, and a press on it runs later. */
export const tap = async (what: string | TestElement, place?: number) => {
  const name = typeof what === 'string' ? `press('${what}')` : 'press(…)';
  const button = typeof what === 'string' ? buttonWith(what, place) : what;
  await run(name, () => {
    if (pressable(button)?.props.onPressIn) fireEvent(button, 'pressIn');
    around(button, 'onTouchStart')?.props.onTouchStart();
  });
  // What the button does may wait for an answer, which comes only as time goes on.
  await run(name, () => void fireEvent.press(button));
};

/** Fills a text field, found by its row's label, its placeholder or what it holds. Its old text goes. */
export const type = async (field: string | TestElement, text: string): Promise<void> => {
  const input = typeof field === 'string' ? fieldWith(field) : field;
  const {maxLength} = input.props;
  await run(`type('${text}')`, () => fireEvent.changeText(input, text.slice(0, maxLength)));
};

/** Types key by key: each goes behind what the field has kept of those before. */
export const typeKeys = async (field: string, keys: string) => {
  for (const key of keys) await type(field, fieldWith(field).props.value + key);
};

/** Fills in a code, one digit to a cell. */
export const typeCode = async (code: string) => {
  for (const [place, digit] of [...code].entries()) await type(`第${place + 1}位`, digit);
};

/** The phone's back key: it closes what the host shows, else the modal on top, else the screen. */
export const goBack = async (): Promise<void> => {
  const surface = host.surfaces.filter(({kind}) => kind !== 'toast' && kind !== 'loading').at(-1);
  if (surface) return surface.close();
  await run('goBack()', () => {
    const modal = topModal();
    if (modal) modal.props.onRequestClose?.();
    else DeviceEventEmitter.emit('hardwareBackPress');
  });
};

/** Lets time pass. */
export const wait = (milliseconds: number) => run(`wait(${milliseconds})`, () => {}, milliseconds);

/** Scrolls the list to its end, where it loads the next page. */
export const scrollToEnd = async () => {
  const list = only('list', element => isDrawnAs(element, 'RCTScrollView') && element.props.onEndReached);
  const fromTop = () => {
    layOut(list);
    scroll(list, 'top');
  };
  await run('scrollToEnd()', fromTop, STEP);
  await run('scrollToEnd()', () => scroll(list, 'end'), 2 * STEP);
};

/** Pulls the list down, so that it loads anew. */
export const pullToRefresh = () =>
  run('pullToRefresh()', () =>
    only('list to pull down', ({type}) => type === RefreshControl).props.onRefresh(),
  );

/** A picture on the screen, by its name or address. */
export const picture = (name: string) => only(`picture "${name}"`, element => pictureName(element) === name);

/** The names or addresses of all pictures on the screen. */
export const pictures = () => topLayer().findAll(isPicture).map(pictureName);

/** Whether the wait overlay is up. */
export const isWaiting = (): boolean => screen.queryByTestId('waitLoading') !== null;

/** The route names of the open screens, the shown one last. None once the user has left them. */
export const pages = (): string[] =>
  host.closed ? [] : NavigationRef.getRootState()!.routes.map(({name}) => name);

/** What the shown screen was opened with by another one. */
export const pageData = (): object | undefined => NavigationRef.getCurrentRoute()?.params;

// ---- How it works ----

/** What a tap starts runs this long after it. */
const TAP = 300;

const STEP = 100;

const pass = (milliseconds: number) => act(() => jest.advanceTimersByTimeAsync(milliseconds));

/** The action under way. */
let running: {name: string; end: Promise<void>} | undefined;

/** Does something to the app and lets it settle; for what none of the actions above does. */
export const run = async (name: string, action: () => unknown, time = 0) => {
  if (running) throw new Error(`Write "await ${running.name}": it had not ended when ${name} began`);
  running = {name, end: settle(action, time)};
  await running.end.finally(() => (running = undefined));
  if (screen.isDetached) return;
  followModals();
  if (screen.queryByText(/^应用遇到问题/)) throw new Error('The app has crashed: see the error above');
  // A widget under test alone may show whatever it likes.
  const shown = NavigationRef.isReady() ? screen.UNSAFE_root.findAll(isPicture) : [];
  const unknown = shown.map(pictureName).find(isUnknownPicture);
  if (unknown) throw new Error(`The host carries no picture "${unknown}": take one of hostPictures.ts`);
};

const settle = async (action: () => unknown, time: number) => {
  await act(async () => action());
  // In small steps, since the screen is drawn only between them.
  for (let left = time; left > 0; left -= STEP) await pass(Math.min(left, STEP));
  // One answer of the host may lead to the next question.
  for (let calls = -1; calls !== host.calls.length;) {
    calls = host.calls.length;
    await pass(0);
  }
};

const buttonWith = (words: string, place?: number) => {
  const layer = topLayer();
  const found = layer.withWords(words);
  if (!found.length) throw new Error(`Nothing to press says "${words}". The user sees: ${layer}`);
  const buttons = new Map(found.map(element => [pressable(element), element]));
  buttons.delete(null);
  if (!buttons.size) throw new Error(`"${words}" is not a button`);
  if (buttons.size > 1 && place === undefined)
    throw new Error(`${buttons.size} buttons say "${words}": say which, as in press('${words}', 1)`);
  const button = [...buttons.values()][place ?? 0];
  if (!button) throw new Error(`Only ${buttons.size} buttons say "${words}"`);
  return button;
};

/** The nearest that listens, from the element outwards. */
const around = (element: TestElement | null, listener: 'onPress' | 'onTouchStart'): TestElement | null =>
  // The outermost has no props.
  !element || element.props?.[listener] ? element : around(element.parent, listener);

const pressable = (element: TestElement) => around(element, 'onPress');

const fieldWith = (words: string) => {
  const layer = topLayer();
  const says = (element: TestElement, ...names: string[]) =>
    isDrawnAs(element, 'TextInput') && names.some(name => element.props[name] === words);
  const byLabel = layer.findAll(element => says(element, 'accessibilityLabel'));
  const found = byLabel.length ? byLabel : layer.findAll(element => says(element, 'placeholder', 'value'));
  if (!found.length) throw new Error(`No text field "${words}". The user sees: ${layer}`);
  if (found.length > 1)
    throw new Error(`${found.length} text fields say "${words}": name the label or give one`);
  return found[0];
};

const isPicture = (element: TestElement) => isDrawnAs(element, 'Image');
const pictureName = (element: TestElement): string | undefined =>
  isPicture(element) ? element.props.source?.uri : undefined;

const only = (what: string, fits: (element: TestElement) => boolean) => {
  const layer = topLayer();
  const found = layer.findAll(fits);
  if (!found.length) throw new Error(`No ${what}. The user sees: ${layer}`);
  return found[0];
};

// The clock, too, is part of what the sample replies and the screens tell.
const START = new Date('2025-06-12T08:30:00+08:00');

beforeEach(() => {
  jest.useFakeTimers({now: START});
  Guard.forgetAll();
  tapAway();
  host.perform = action => (running ? Promise.resolve(action()) : run('an answer of the host', action));
  EventBus['eventListeners'].clear();
});

afterEach(async () => {
  const forgotten = running;
  await forgotten?.end.catch(() => {});
  jest.useRealTimers();
  if (forgotten) throw new Error(`Write "await ${forgotten.name}"`);
});
