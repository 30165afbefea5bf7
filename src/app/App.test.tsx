/*
 * Tests `App` as a whole: navigation, events from the host, the wait overlay, dialogs and
 * failures, with a handful of tiny pages in place of the real route table. Most tests open a page
 * with `openScreen` and then look at the text on the screen, at `pages()` or at what the `host`
 * double has recorded. Those that need two roots at once, or a page that fails, render `App`
 * themselves.
 */
import {act, cleanupAsync, fireEvent, render} from '@testing-library/react-native';
import {useLayoutEffect, useState, type ComponentType} from 'react';
import {DeviceEventEmitter, Text} from 'react-native';
import {
  goBack,
  host,
  isWaiting,
  openScreen,
  pageData,
  pages,
  press,
  pressQuickly,
  screen,
  wait,
} from '../../host/testing/openScreen';
import {App} from './App';
import {Constant} from '../core/Constant';
import {DialogNewBuilder} from '../core/overlay/DialogNewBuilder';
import {EventBus} from '../core/EventBus';
import {LanguageType} from '../core/language/LanguageType';
import {messages} from '../core/host/messages';
import type {ScreenProps} from '../core/navigation/RouteEntry';
import {RouterUrl} from '../core/navigation/RouterUrl';
import {RouterUtils} from '../core/navigation/RouterUtils';
import {UITouchableOpacity} from '../page/widget/UITouchableOpacity';

/** Shows the parameters that it gets. */
const ParamsPage = (props: ScreenProps) => {
  // Each render adds an entry, so a page that is drawn twice stands twice in the list.
  drawn.push(props.route.name);
  return <Text>{JSON.stringify(RouterUtils.getParams(props))}</Text>;
};
/**
 * Shared by all tests, so a test that counts renders has to empty it first.
 */
let drawn: string[] = [];

/**
 * The name must begin with `mock`: Jest lifts `jest.mock` above the imports and accepts outer
 * variables in its factory when they have that prefix.
 */
const mockPages: Record<string, ComponentType<ScreenProps>> = {
  StartPage: ParamsPage,
  OrderPage: ParamsPage,
  CyrAuthAllPage: ParamsPage,
  ConfirmPage: () => <Text>{LanguageType.getTxt('确定')}</Text>,
  BusyPage: () => {
    // A layout effect runs before ordinary ones, so this request is lost unless the overlay's
    // listener is already in place by then.
    useLayoutEffect(() => fire('showWaitDialog'), []);
    return null;
  },
  ForwardingPage: ({navigation}) => {
    // Replaces itself while it is being mounted, which works only if the navigator can already
    // take actions.
    useLayoutEffect(() => navigation.replace('OrderPage', {id: 3}), [navigation]);
    return null;
  },
  CouponPage: () => {
    // The text below shows the choice as of the last render. Its toast therefore says 8元 only if
    // the page was drawn again between the two taps.
    const [chosen, choose] = useState('');
    return (
      <>
        <UITouchableOpacity onPress={() => choose('8元')}>
          <Text>8元</Text>
        </UITouchableOpacity>
        <Text onPress={() => messages.showToast(chosen)}>使用说明</Text>
      </>
    );
  },
  BrokenPage: () => {
    throw new TypeError('no order');
  },
};

jest.mock('./RouteTable', () => ({
  // A getter puts off reading `mockPages` until a screen is looked up. The factory itself runs
  // while the imports load, when that constant has no value yet.
  get RouteTable() {
    return Object.entries(mockPages).map(([name, Page]) => ({title: '', name, component: () => Page}));
  },
}));

const fire = (command: string) => EventBus.getInstance().fireEvent(Constant.event_base_page, command);

test('the start page gets the host data, and the host the version', async () => {
  await openScreen('StartPage', {orderId: '1'});
  screen.getByText('{"orderId":"1"}');
  // There is one inner list for each call, so this also proves that the version is sent just once.
  expect(host.called('onCheckVersion')).toEqual([
    ['{"versionCode":7144,"aliasName":"bundle","pluginPackageName":"com.kovo.moxan.single"}'],
  ]);
});

test('a start page gets no data from a host that has none and sends the text "null"', async () => {
  // "null" is valid JSON that holds no object; the page must still get an empty set of parameters.
  await openScreen('StartPage', 'null');
  screen.getByText('{}');
});

test('the screens follow the language that the user has chosen since they were last open', async () => {
  await openScreen('ConfirmPage');
  screen.getByText('确定');
  // `App` initialises the language once for each mount, so the change shows at the second opening.
  host.module.putStringExtra('kovo_language', '_wy');
  await openScreen('ConfirmPage');
  screen.getByText('بەلگىلەش');
});

test('screens that the host opens before it removes the earlier ones still open pages and dialogs', async () => {
  const earlier = render(<App page="StartPage" />);
  const {getByText} = render(<App page="StartPage" />);
  // The order matters: the earlier root goes after the later one has mounted, and its cleanup must
  // not take the navigation or the dialogs away from the later one.
  earlier.unmount();
  await act(() => RouterUtils.skipRouter(RouterUrl.ReactPage, {page: 'OrderPage', data: {id: 4}}));
  getByText('{"id":4}');
  act(() => new DialogNewBuilder().setMsg('运单已取消').show());
  getByText('运单已取消');
});

test('a root above another one has its own pages and its own way back', async () => {
  const open = (id: number) =>
    act(() => RouterUtils.skipRouter(RouterUrl.ReactPage, {page: 'OrderPage', data: {id}}));
  const earlier = render(<App page="StartPage" />);
  await open(1);
  const later = render(<App page="StartPage" />);
  // The earlier root still holds StartPage and OrderPage, but only the pages of the latest root
  // count.
  expect(pages()).toEqual(['StartPage']);
  await open(2);
  later.getByText('{"id":2}');
  await goBack();
  expect(pages()).toEqual(['StartPage']);
  // The first step back closed OrderPage; this one finds the start page alone and leaves the root,
  // though it is still mounted.
  await goBack();
  expect(pages()).toEqual([]);

  // Leaving has marked the host as closed; the flag is reset because the test goes on with the
  // earlier root.
  host.closed = false;
  later.unmount();
  expect(pages()).toEqual(['StartPage', 'OrderPage']);
  await open(3);
  earlier.getByText('{"id":3}');
});

test('a root that was left steps aside before the host has removed it', async () => {
  const earlier = render(<App page="StartPage" />);
  await act(() => RouterUtils.skipRouter(RouterUrl.ReactPage, {page: 'OrderPage'}));
  const later = render(<App page="StartPage" />);
  // The later root has a single page, so this step leaves it. The next one already belongs to the
  // earlier root and closes its OrderPage, with the later root still mounted.
  await goBack();
  host.closed = false;
  await goBack();
  expect(pages()).toEqual(['StartPage']);
  await act(() => RouterUtils.skipRouter(RouterUrl.ReactPage, {page: 'OrderPage', data: {id: 5}}));
  earlier.getByText('{"id":5}');
  later.unmount();
  expect(pages()).toEqual(['StartPage', 'OrderPage']);
});

test('a root that has failed above another one closes by the back key, and nothing beneath it', async () => {
  // React logs errors that a boundary catches; the spy keeps the expected one out of the output.
  const log = jest.spyOn(console, 'error').mockImplementation();
  render(<App page="StartPage" />);
  await act(() => RouterUtils.skipRouter(RouterUrl.ReactPage, {page: 'OrderPage'}));
  const later = render(<App page="BrokenPage" />);
  // The boundary has replaced the navigator, so no screen can answer the key. The handler that
  // `App` sets outside the boundary has to do it.
  act(() => DeviceEventEmitter.emit('hardwareBackPress'));
  expect(host.closed).toBe(true);

  host.closed = false;
  later.unmount();
  // Had the key also reached the root beneath, OrderPage would be gone here.
  expect(pages()).toEqual(['StartPage', 'OrderPage']);
  log.mockRestore();
});

test('of two roots only the latest serves the host events and shows the overlay', () => {
  const listener = jest.fn();
  EventBus.getInstance().addListener('event_pay_success_dialog', listener);
  const pay = () =>
    act(() => DeviceEventEmitter.emit('NativeEventBus', {eventName: 'event_pay_success_dialog'}));
  const earlier = render(<App page="StartPage" />);
  const later = render(<App page="StartPage" />);
  pay();
  // Two roots are mounted; if both listened to the host, the count would be 2.
  expect(listener).toHaveBeenCalledTimes(1);

  act(() => fire('showWaitDialog'));
  expect(earlier.queryByTestId('waitLoading')).toBeNull();
  later.getByTestId('waitLoading');

  // Whether the overlay is up is kept outside the roots and is cleared when a root mounts, not
  // when it unmounts. The earlier root therefore shows it as soon as it is the latest again.
  later.unmount();
  earlier.getByTestId('waitLoading');
  pay();
  expect(listener).toHaveBeenCalledTimes(2);
});

test('a start page may go on to another one at once', async () => {
  await openScreen('ForwardingPage');
  screen.getByText('{"id":3}');
});

test('a start page that this version lacks leaves the user a way back to the host', async () => {
  await openScreen('PageOfTomorrow');
  screen.getByText('页面不存在或当前版本过低，请更新app');
  await press('返回');
  expect(pages()).toEqual([]);
});

test('a page is not rendered again when another one opens above it', async () => {
  drawn = [];
  await openScreen('StartPage');
  await act(() => RouterUtils.skipRouter(RouterUrl.ReactPage, {page: 'OrderPage'}));
  // Opening OrderPage adds a name to the navigator's list and renders the stack again. StartPage
  // stands here once because its draw function is kept and reused.
  expect(drawn).toEqual(['StartPage', 'OrderPage']);
});

describe('host events', () => {
  const jump = (page: string, data?: string) => host.sendEvent({eventName: 'pageToJumpKey', page, data});

  // Numbers become texts, a null at the top level is dropped and one inside `order` stays. The
  // twenty digits exceed what a JavaScript number holds exactly, so they must become text before
  // they are parsed as a number.
  test.each([
    ['data', '{"type":"1"}', '{"type":"1"}'],
    [
      'a number for a text, and nulls',
      '{"type":1,"msg":null,"order":{"no":7,"to":null}}',
      '{"type":"1","order":{"no":"7","to":null}}',
    ],
    ['an order number of twenty digits', '{"id":12345678901234567890}', '{"id":"12345678901234567890"}'],
    ['no data, but that of the start', '', '{"orderId":"1"}'],
  ])('open a page with %s', async (_, data, shown) => {
    // Start data is there in each case: the first three show that an event's own data replaces it
    // and is not merged with it.
    await openScreen('StartPage', {orderId: '1'});
    await jump('OrderPage', data);
    expect(pages()).toEqual(['StartPage', 'OrderPage']);
    screen.getByText(shown);
  });

  test('for a page that this version lacks say so', async () => {
    await openScreen('StartPage');
    await jump('PageOfTomorrow', '{}');
    expect(pages()).toEqual(['StartPage']);
    expect(host.toasts).toEqual(['页面不存在或当前版本过低，请更新app']);
  });

  test('never open the certification of an individual driver, nor tell of it', async () => {
    const listener = jest.fn();
    await openScreen('StartPage');
    // Listens to the very name of the jump event, to show that the event is withheld from other
    // listeners too.
    EventBus.getInstance().addListener('pageToJumpKey', listener);
    await jump('CyrAuthAllPage', '{}');
    expect(pages()).toEqual(['StartPage']);
    expect(listener).not.toHaveBeenCalled();
  });

  test('with broken data are reported once and open nothing; the next one is served', async () => {
    await openScreen('StartPage');
    await jump('OrderPage', '{"id":');
    expect(pages()).toEqual(['StartPage']);
    expect(host.reports.filter(report => report.includes('js_error'))).toHaveLength(1);

    // A sound event after the broken one shows that the failure did not end the subscription.
    await jump('OrderPage', '{"id":2}');
    expect(pageData()).toEqual({id: '2'});
  });

  test('of any other name reach its listeners as they are, until the app closes', async () => {
    const listener = jest.fn();
    const event = {eventName: 'event_cyr_car_add_page', data: '{}', page: '', finishPage: '1'};
    await openScreen('StartPage');
    EventBus.getInstance().addListener('event_cyr_car_add_page', listener);
    await host.sendEvent(event);
    // This unmounts the app but leaves the listener on the bus, so the second event can be missing
    // only because the app stopped passing host events on.
    await cleanupAsync();
    await host.sendEvent(event);
    expect(listener.mock.calls).toEqual([[event]]);
  });
});

describe('the wait overlay', () => {
  test('shows for a start page that asks at once; one request hides it after any number', async () => {
    await openScreen('BusyPage');
    expect(isWaiting()).toBe(true);
    // The overlay is now asked for twice and hidden once: it works as a switch, not as a counter.
    act(() => fire('showWaitDialog'));
    act(() => fire('hideWaitDialog'));
    expect(isWaiting()).toBe(false);
  });

  test.each([
    ['the back key', goBack],
    ['a tap', () => press(screen.getByTestId('modalBackdrop'))],
  ])('is closed by %s, and the page stays', async (_, close) => {
    await openScreen('BusyPage');
    await close();
    expect(isWaiting()).toBe(false);
    expect(pages()).toEqual(['BusyPage']);
  });

  test('keeps the second tap of a hurried driver from what lay beneath it', async () => {
    await openScreen('BusyPage');
    // This question is asked as a touch begins, before the press ends and the overlay closes, so
    // the shield is up in time for a second tap.
    fireEvent(screen.getByTestId('modalBackdrop'), 'startShouldSetResponderCapture');
    screen.getByTestId('tapShield');
    await wait(500);
    expect(screen.queryByTestId('tapShield')).toBeNull();
  });
});

test('a page that cannot be drawn leaves the request to reopen the app, and one report', () => {
  const log = jest.spyOn(console, 'error').mockImplementation();
  // Rendered directly, since `openScreen` fails once the error boundary has taken over.
  render(<App page="BrokenPage" />);
  screen.getByText('应用遇到问题，请退出应用，重新打开。');
  // Compares the whole list, so a second report or an additional field would fail the test.
  expect(host.reports.map(report => JSON.parse(report))).toEqual([
    {name: 'TypeError', message: 'no order', stack: expect.stringContaining('no order')},
  ]);
  log.mockRestore();
});

test('what acts at once, such as a link, finds what was tapped a moment before', async () => {
  await openScreen('CouponPage');
  await pressQuickly('8元', '使用说明');
  expect(host.toasts).toEqual(['8元']);
});
