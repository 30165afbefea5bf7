import {act} from '@testing-library/react-native';
import {host, openScreen, pageData, pages} from '../../../host/testing/openScreen';
import {NavigationRef} from './NavigationRef';
import type {ScreenProps} from './RouteEntry';
import {RouterUrl} from './RouterUrl';
import {RouterUtils, type RouterParams} from './RouterUtils';

jest.mock('../../app/RouteTable', () => ({
  RouteTable: ['Home', 'Order', 'Pay', 'SettingPayPasswordTwo'].map(name => ({
    title: '',
    name,
    component: () => () => null,
  })),
}));

const open = (params: RouterParams) => act(() => RouterUtils.skipRouter(RouterUrl.ReactPage, params));

test('before the screens exist, nothing opens and nothing fails', async () => {
  await open({page: 'Order'});
  RouterUtils.skipPopToPop();
  expect(NavigationRef.isReady()).toBe(false);
});

describe("the script's own screens", () => {
  beforeEach(() => openScreen('Home'));

  test.each([
    [{page: 'Order'}, ['Home', 'Order', 'Order']],
    [{page: 'Pay', action: RouterUtils.ACTION_REPLACE}, ['Home', 'Pay']],
    [{page: 'Pay', action: 'REPLACE'}, ['Home', 'Order', 'Pay']],
    [{page: 'Pay', action: RouterUtils.ACTION_RESET_TO}, ['Pay']],
  ])('%j above an order gives %j', async (params, expected) => {
    await open({page: 'Order'});
    await open(params);
    expect(pages()).toEqual(expected);
    expect(host.called('Common.SkipRouter')).toEqual([]);
  });

  test.each([undefined, RouterUtils.ACTION_REPLACE, RouterUtils.ACTION_RESET_TO])(
    'a page that does not exist opens nothing (action %s)',
    async action => {
      const log = jest.spyOn(console, 'error').mockImplementation();
      await open({page: 'DriverModifyActivity', action});
      expect(pages()).toEqual(['Home']);
      log.mockRestore();
    },
  );

  test('reach the navigator before the first wait', () => {
    act(() => {
      void RouterUtils.skipRouter(RouterUrl.ReactPage, {page: 'Order'});
      void RouterUtils.skipRouter(RouterUrl.ReactPage, {page: 'Pay'});
      RouterUtils.skipPop();
    });
    expect(pages()).toEqual(['Home', 'Order']);
  });

  test('get the callback beside their data, whose record stays as it was', async () => {
    const data = {orderId: '1'};
    const callBack = () => {};
    await open({page: 'Order', data, callBack});
    expect(pageData()).toEqual({orderId: '1', callBack});
    expect(data).toEqual({orderId: '1'});
  });

  test('go back one by one or to the first, which only going back closes', async () => {
    await open({page: 'Order'});
    await open({page: 'Pay'});
    await open({page: 'Pay'});
    act(() => RouterUtils.skipPop());
    expect(pages()).toEqual(['Home', 'Order', 'Pay']);

    act(() => RouterUtils.skipPopToPop());
    act(() => RouterUtils.skipPopToPop());
    expect(pages()).toEqual(['Home']);

    act(() => RouterUtils.skipPop());
    expect(pages()).toEqual([]);
  });

  test('never have the pay password or its token in the log', async () => {
    const secrets = {code: '135790', token: 'T-1'};
    await open({page: 'SettingPayPasswordTwo', data: {...secrets, type: '2'}});
    RouterUtils.getParams({route: NavigationRef.getCurrentRoute() as ScreenProps['route']});

    expect(host.reports).toHaveLength(2);
    expect(host.reports[0]).toContain('"data":{"type":"2"}');
    expect(host.reports.join()).not.toMatch(/135790|T-1/);
    expect(pageData()).toMatchObject(secrets);
  });
});

describe("the host's screens", () => {
  const uri = 'https://a.cn/b?c=1&d=2#e';

  test.each([
    [{uri, onClose: () => {}}, `kovo://driver/web/page?pageParams={"uri":"${uri}"}`],
    [undefined, 'kovo://driver/web/page?pageParams={}'],
  ])('get %j unencoded', async (params, link) => {
    await act(() => RouterUtils.skipRouter(RouterUrl.WebViewPage, params));
    expect(host.called('Common.SkipRouter')).toEqual([[{uri: link}]]);
    expect(host.reports).toEqual(['跳转页面: 跳转路由：kovo://driver/web/page?pageParams={}']);
  });
});
