/*
 * Exercises App from the side of the host: the start page and its data, jumps requested by events,
 * the wait overlay and error reports. Small pages replace the real route table and mostly print
 * their name and parameters, so the text on the screen tells which page is open and what it
 * received. Events enter through host.sendEvent, overlay commands through the shared EventBus.
 */
import {act, fireEvent, render, screen} from '@testing-library/react-native';
import {useLayoutEffect, type ComponentType} from 'react';
import {Text} from 'react-native';
import {host} from '../../host/testing/host';
import {App} from './App';
import {Constant} from './Constant';
import {EventBus} from './EventBus';
import type {ScreenProps} from './routes/RouteEntry';
import {RouterUtils} from './RouterUtils';

const bus = EventBus.getInstance();

/** Shows its name and the parameters that it gets. */
const page = (name: string) => (props: ScreenProps) => (
  <Text>{`${name} ${JSON.stringify(RouterUtils.getParams(props))}`}</Text>
);

const mockPages: Record<string, ComponentType<ScreenProps>> = {
  StartPage: page('StartPage'),
  OrderPage: page('OrderPage'),
  CyrAuthAllPage: page('CyrAuthAllPage'),
  BusyPage: () => {
    // A layout effect of a child runs before the effects of its ancestors, so this request comes
    // at the earliest moment after drawing.
    useLayoutEffect(() => bus.fireEvent(Constant.event_base_page, 'showWaitDialog'), []);
    return <Text>BusyPage</Text>;
  },
  ForwardingPage: ({navigation}) => {
    useLayoutEffect(() => navigation.replace('OrderPage', {id: 3}), [navigation]);
    return null;
  },
  BrokenPage: () => {
    throw new TypeError('no order');
  },
};

// Jest lifts this call above the imports, so the factory runs before mockPages has a value.
// Therefore the names are spelled out and mockPages is read only inside component. The prefix mock
// is what lets the factory refer to it.
jest.mock('./RouteTable', () => ({
  RouteTable: ['StartPage', 'OrderPage', 'CyrAuthAllPage', 'BusyPage', 'ForwardingPage', 'BrokenPage'].map(
    name => ({title: '', name, component: () => mockPages[name]}),
  ),
}));

beforeEach(() => {
  // Wraps what the host does in act, so that React has applied the updates before a test looks at
  // the screen.
  host.perform = action => act(async () => action());
});

test('the start page gets the host data, and the host the version', () => {
  render(<App page="StartPage" data='{"orderId":"1"}' />);

  screen.getByText('StartPage {"orderId":"1"}');
  // Compared as text, so the order of the keys counts as well as their values.
  expect(host.called('onCheckVersion')).toEqual([
    ['{"versionCode":7144,"aliasName":"bundle","pluginPackageName":"com.kovo.moxan.single"}'],
  ]);
});

test('a start page may go on to another one at once', () => {
  render(<App page="ForwardingPage" />);
  screen.getByText('OrderPage {"id":3}');
});

test('a start page that this version lacks leaves the user a way back to the host', () => {
  const close = jest.spyOn(host, 'close');
  render(<App page="PageOfTomorrow" />);

  screen.getByText('页面不存在或当前版本过低，请更新app');
  fireEvent.press(screen.getByText('返回'));
  expect(close).toHaveBeenCalledTimes(1);
});

describe('host events', () => {
  const jump = (to: string, data?: string) => host.sendEvent({eventName: 'pageToJumpKey', page: to, data});

  // Twenty digits exceed what a JavaScript number holds exactly, and plain JSON.parse would round
  // them. The id must therefore arrive as a string, while a small number such as 1 stays a number.
  test.each([
    ['data', '{"type":1}', '{"type":1}'],
    ['an order number of twenty digits', '{"id":12345678901234567890}', '{"id":"12345678901234567890"}'],
    ['no data, but that of the start', '', '{"orderId":"1"}'],
  ])('open a page with %s', async (_, data, shown) => {
    render(<App page="StartPage" data='{"orderId":"1"}' />);
    await jump('OrderPage', data);
    screen.getByText(`OrderPage ${shown}`);
  });

  test('never open the certification of an individual driver, nor tell of it', async () => {
    const listener = jest.fn();
    bus.addListener('pageToJumpKey', listener);
    render(<App page="StartPage" />);
    await jump('CyrAuthAllPage', '{}');

    expect(screen.queryByText(/CyrAuthAllPage/)).toBeNull();
    expect(listener).not.toHaveBeenCalled();
    // The bus is shared by all tests here, so a listener left behind would hear the events of
    // later ones.
    bus.removeListener(listener);
  });

  test('with broken data are reported once and open nothing; the next one is served', async () => {
    render(<App page="StartPage" />);
    await jump('OrderPage', '{"id":');
    expect(screen.queryByText(/OrderPage/)).toBeNull();
    expect(host.reports.filter(report => report.includes('js_error'))).toHaveLength(1);

    await jump('OrderPage', '{"id":2}');
    screen.getByText('OrderPage {"id":2}');
  });

  test('of any other name reach its listeners as they are, until the app closes', async () => {
    const listener = jest.fn();
    bus.addListener('event_cyr_car_add_page', listener);
    const {unmount} = render(<App page="StartPage" />);
    const event = {eventName: 'event_cyr_car_add_page', data: '{}', page: '', finishPage: '1'};
    await host.sendEvent(event);
    unmount();
    await host.sendEvent(event);

    // One call in total: the event sent after unmount must not be passed on.
    expect(listener.mock.calls).toEqual([[event]]);
    bus.removeListener(listener);
  });
});

describe('the wait overlay', () => {
  const fire = (command: string) => act(() => bus.fireEvent(Constant.event_base_page, command));
  const overlay = () => screen.queryByTestId('waitLoading');

  // Shows are not counted: the page asks once, the test asks again, and a single hide removes the
  // overlay.
  test('shows for a start page that asks at once; one request hides it after any number', () => {
    render(<App page="BusyPage" />);
    expect(overlay()).not.toBeNull();
    fire('showWaitDialog');
    fire('hideWaitDialog');
    expect(overlay()).toBeNull();
  });

  test.each([
    ['the back key', () => fireEvent(overlay()!, 'requestClose')],
    ['a tap', () => fireEvent.press(screen.getByTestId('modalBackdrop'))],
  ])('is closed by %s, and the page stays', (_, close) => {
    render(<App page="StartPage" />);
    fire('showWaitDialog');
    close();
    expect(overlay()).toBeNull();
    screen.getByText('StartPage {}');
  });
});

test('a page that cannot be drawn leaves the request to reopen the app, and one report', () => {
  // React logs errors thrown while drawing; the empty mock keeps this expected one out of the test
  // output.
  const log = jest.spyOn(console, 'error').mockImplementation();
  render(<App page="BrokenPage" />);

  screen.getByText('应用遇到问题，请退出应用，重新打开。');
  expect(host.reports.map(report => JSON.parse(report))).toEqual([
    {name: 'TypeError', message: 'no order', stack: expect.stringContaining('no order')},
  ]);
  log.mockRestore();
});
