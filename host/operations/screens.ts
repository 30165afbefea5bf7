/*
 * Builds the operations that lead to another screen, a web page or a phone call, each by handing a
 * surface to the host. Those with a callback report 200 and the chosen value, or 0 and an empty
 * one when nothing was chosen. The search for a waybill returns what `host.ask` gives instead, and
 * two operations close the app's screen through `host.close`.
 */
import type {HostCallback, NativeScreenExtras} from '../../src/core/host/OpenNativeModule';
import {showHome} from '../home/home';
import type {HostApp} from '../HostApp';
import {showWeb} from './webView';

export const screens = (host: HostApp) => {
  const open = (title: string, details?: object) => host.show({kind: 'screen', title, details});
  // Both coupon operations end here. Declining a coupon is still a choice: its value is an object,
  // so it is reported with 200, empty ids and '0' as the money. Only a missing answer gives 0 and
  // {}.
  const chooseCoupons = (orderId: string, freight: string, service: string, callback: HostCallback) =>
    host.show(
      {
        kind: 'screen',
        title: '选择优惠券',
        details: {orderId, freight, service},
        answers: [
          {label: '满5000减30元', value: {userCouponIds: '880013526', couponMoney: '30'}},
          {label: '不使用优惠券', value: {userCouponIds: '', couponMoney: '0'}},
        ],
      },
      chosen => host.callBack(callback, chosen ? 200 : 0, chosen ?? {}),
    );

  return {
    openWeb: (title: string, address: string) => showWeb(host, title, address),
    openWebNoTitle: (address: string) => showWeb(host, '', address),
    openShareDialog: (first: unknown, second: unknown) => open('分享', [first, second]),
    callPhone: (number: string) => host.show({kind: 'phone', title: number}),
    openLineServer: () => open('在线客服'),
    // The app knows one by its class: the map with the way of a trip.
    openNativeActivity: (_class: string, {params}: NativeScreenExtras) => open('行车路线', params),
    openLogin: () => open('登录'),
    // The home takes a second argument, a function to call; from here it does nothing.
    openHomeTab: () => showHome(host, () => {}),
    userAuthent: () => open('身份认证'),
    openCity: (callback: HostCallback) =>
      host.show({kind: 'screen', title: '选择城市', answers: [{label: '苏州市', value: '苏州市'}]}, city =>
        host.callBack(callback, city ? 200 : 0, city ?? ''),
      ),
    // The callback gets the bare text of the code, not an object. The test is for truthiness, so
    // an empty text would count as nothing scanned.
    openScanActivity: (callback: HostCallback) =>
      host.show(
        {kind: 'screen', title: '扫一扫', answers: [{label: '扫描到运单码', value: '102506120831045'}]},
        code => host.callBack(callback, code ? 200 : 0, code ?? ''),
      ),
    openWaybillSearch: () => host.ask<unknown>({kind: 'screen', title: '搜索运单'}),
    openOrderChangeCarrier: (kind: number) => open('变更承运人', {kind}),
    openShipmentsCouponActivity: (
      orderId: string,
      freight: string,
      service: string,
      _chosen: string,
      callback: HostCallback,
    ) => chooseCoupons(orderId, freight, service, callback),
    // Needs its own signature, since the additional argument moves the callback from fifth to
    // sixth place.
    openShipmentsCouponActivity2: (
      orderId: string,
      freight: string,
      service: string,
      _chosen: string,
      _forceAdvance: string,
      callback: HostCallback,
    ) => chooseCoupons(orderId, freight, service, callback),
    finish: () => host.close(),
    setResult: () => {},
    setResultAndFinish: () => host.close(),
    setRequestedOrientation: () => host.answer(null),
  };
};
