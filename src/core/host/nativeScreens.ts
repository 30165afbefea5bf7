import {leaveApp} from '../device/leaveApp';
import {RouterUrl} from '../navigation/RouterUrl';
import {RouterUtils} from '../navigation/RouterUtils';
import {gOpenNativeModule} from './gOpenNativeModule';
import type {HostCallback, NativeScreenExtras} from './OpenNativeModule';
import {callOrAskForUpdate} from './optional';
import {tellCommon} from './transport';

/** The host's own screens, and the way back to them. */
export const nativeScreens = {
  callPhone: (number: string) => gOpenNativeModule.callPhone(number),
  openLineServer: () => gOpenNativeModule.openLineServer(),
  openLineServerHaveParams: (params: Record<string, unknown>) =>
    tellCommon('openLineServerHaveParams', params),
  openServerPopWindow: () => tellCommon('openServerPopWindow'),

  openNativeActivity: (screen: string, extras: NativeScreenExtras, callback: HostCallback) =>
    gOpenNativeModule.openNativeActivity(screen, extras, callback),
  openLogin: () => gOpenNativeModule.openLogin(),
  openHomeTab: (index: number) => gOpenNativeModule.openHomeTab(index),
  userAuthent: () => gOpenNativeModule.userAuthent(),
  openUserAuthent: () => tellCommon('openUserAuthent'),
  openOilCollectionList: () => tellCommon('openOilCollectionList'),
  openCity: (callback: HostCallback = () => {}) => gOpenNativeModule.openCity(callback),
  openScanActivity: (callback: HostCallback = () => {}) => gOpenNativeModule.openScanActivity(callback),
  openWaybillSearch: async (value: unknown) => callOrAskForUpdate('openWaybillSearch', [value]),
  openOrderChangeCarrier: (kind = 0) => callOrAskForUpdate('openOrderChangeCarrier', [kind]),
  /** Code 200 comes with the JSON text of `ChosenCoupons`. */
  openShipmentsCouponActivity: (
    orderId: string,
    freightMoney: string,
    serviceMoney: string,
    userCouponIds: string,
    forceAdvanceFlag: string | number | undefined,
    callback: HostCallback,
  ) => {
    const choice = [orderId, freightMoney, serviceMoney, userCouponIds] as const;
    if (gOpenNativeModule.openShipmentsCouponActivity2) {
      gOpenNativeModule.openShipmentsCouponActivity2(...choice, String(forceAdvanceFlag || '0'), callback);
    } else {
      gOpenNativeModule.openShipmentsCouponActivity(...choice, callback);
    }
  },
  jumpToFine: () => tellCommon('jumpToFine'),
  refreshOrderList: () => tellCommon('refreshOrderList'),
  gotoExpiredCertificateManagement: () =>
    RouterUtils.skipRouter(RouterUrl.ReactPage, {page: 'CertificateManagerPage'}),

  /** Closes the whole screen set. */
  finish: leaveApp,
  finish2: () => gOpenNativeModule.finish?.(),
  setResult: (value: unknown) => gOpenNativeModule.setResult(value),
  setResultAndFinish: (value: unknown) => gOpenNativeModule.setResultAndFinish(value),
  setRequestedOrientation: async (value: unknown) => gOpenNativeModule.setRequestedOrientation?.(value),
};
