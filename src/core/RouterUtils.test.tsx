/*
 * Checks where skipRouter leads: pages of the script go onto the navigator's stack, while other
 * addresses go to the host as a link. A small route table replaces the real one, and its pages
 * draw nothing but their own name. The tests render App, navigate through RouterUtils and compare
 * the route names on the stack with what the host was asked to do and what it was given to log.
 */
import {act, render, screen} from '@testing-library/react-native';
import {Text} from 'react-native';
import {host} from '../../host/testing/host';
import {App} from './App';
import {NavigationRef} from './NavigationRef';
import type {ScreenProps} from './routes/RouteEntry';
import {RouterUrl} from './RouterUrl';
import {RouterUtils, type RouterParams} from './RouterUtils';

/**
 * Jest lets a mock factory use an outer variable only if its name begins with mock.
 */
const mockPage = ({route}: ScreenProps) => <Text>{route.name}</Text>;

jest.mock('./RouteTable', () => ({
  RouteTable: ['Home', 'Order', 'Pay', 'SettingPayPasswordTwo'].map(name => ({
    title: '',
    name,
    // The page is read when the component is asked for, not when the factory runs. At that time,
    // during the imports, mockPage has no value yet.
    component: () => mockPage,
  })),
}));

const open = (params: RouterParams) => act(() => RouterUtils.skipRouter(RouterUrl.ReactPage, params));
const stack = () => NavigationRef.getRootState()?.routes.map(route => route.name);

// No App is rendered here, so the navigator is not attached and both calls must return quietly.
test('before the screens exist, nothing opens and nothing fails', async () => {
  await open({page: 'Order'});
  RouterUtils.skipPopToPop();
  expect(NavigationRef.isReady()).toBe(false);
});

describe("the script's own screens", () => {
  beforeEach(() => void render(<App page="Home" />));

  // The stack is Home, Order before each step. A page may lie above itself, and replacing takes
  // away only the top. The bare text 'REPLACE' is not the action's constant, so the page is simply
  // added.
  test.each([
    [{page: 'Order'}, ['Home', 'Order', 'Order']],
    [{page: 'Pay', action: RouterUtils.ACTION_REPLACE}, ['Home', 'Pay']],
    [{page: 'Pay', action: 'REPLACE'}, ['Home', 'Order', 'Pay']],
    [{page: 'Pay', action: RouterUtils.ACTION_RESET_TO}, ['Pay']],
  ])('%j above an order gives %j', async (params, expected) => {
    await open({page: 'Order'});
    await open(params);
    expect(stack()).toEqual(expected);
    expect(host.called('Common.SkipRouter')).toEqual([]);
  });

  test.each([undefined, RouterUtils.ACTION_REPLACE, RouterUtils.ACTION_RESET_TO])(
    'a page that does not exist opens nothing (action %s)',
    async action => {
      const log = jest.spyOn(console, 'error').mockImplementation();
      await open({page: 'DriverModifyActivity', action});
      // Replacing and resetting must not clear the stack first, or the user would be left without
      // a screen.
      expect(stack()).toEqual(['Home']);
      screen.getByText('Home');
      log.mockRestore();
    },
  );

  // Nothing is awaited between the three calls. Each page must be on the stack when skipRouter
  // returns, so that skipPop takes away Pay and leaves Order.
  test('are open to the navigator before the first wait', () => {
    act(() => {
      void RouterUtils.skipRouter(RouterUrl.ReactPage, {page: 'Order'});
      void RouterUtils.skipRouter(RouterUrl.ReactPage, {page: 'Pay'});
      RouterUtils.skipPop();
    });
    expect(stack()).toEqual(['Home', 'Order']);
  });

  test('get the callback beside their data, whose record stays as it was', async () => {
    const data = {orderId: '1'};
    const callBack = () => {};
    await open({page: 'Order', data, callBack});
    expect(NavigationRef.getCurrentRoute()?.params).toEqual({orderId: '1', callBack});
    expect(data).toEqual({orderId: '1'});
  });

  // On the first screen the two ways back differ: skipPopToPop does nothing there, while skipPop
  // closes the script's part in the host.
  test('go back one by one or to the first, which only going back closes', async () => {
    const close = jest.spyOn(host, 'close');
    await open({page: 'Order'});
    await open({page: 'Pay'});
    await open({page: 'Pay'});
    act(() => RouterUtils.skipPop());
    expect(stack()).toEqual(['Home', 'Order', 'Pay']);

    act(() => RouterUtils.skipPopToPop());
    act(() => RouterUtils.skipPopToPop());
    expect(stack()).toEqual(['Home']);
    expect(close).not.toHaveBeenCalled();

    act(() => RouterUtils.skipPop());
    expect(close).toHaveBeenCalledTimes(1);
  });

  test('never have the pay password or its token in the log', async () => {
    await open({page: 'SettingPayPasswordTwo', data: {code: '135790', token: 'T-1', type: '2'}});
    RouterUtils.getParams({route: NavigationRef.getCurrentRoute() as ScreenProps['route']});

    // One report comes from opening the page and one from reading its parameters. Both must leave
    // out code and token, though the screen itself still gets them.
    expect(host.reports).toHaveLength(2);
    expect(host.reports[0]).toMatch(/"data":{"type":"2"}/);
    expect(host.reports.join()).not.toMatch(/135790|T-1/);
    expect(NavigationRef.getCurrentRoute()?.params).toMatchObject({code: '135790', token: 'T-1'});
  });
});

describe("the host's screens", () => {
  const uri = 'https://a.cn/b?c=1&d=2#e';

  // The function is lost in the JSON text, and the address keeps its ?, & and # as they are.
  // Without parameters the link still carries an empty object.
  test.each([
    [{uri, onClose: () => {}}, `kovo://driver/web/page?pageParams={"uri":"${uri}"}`],
    [undefined, 'kovo://driver/web/page?pageParams={}'],
  ])('get %j unencoded', async (params, link) => {
    await RouterUtils.skipRouter(RouterUrl.WebViewPage, params);
    expect(host.called('Common.SkipRouter')).toEqual([[{uri: link}]]);
    expect(host.reports).toEqual([`跳转页面: 跳转路由：${link}`]);
  });
});
