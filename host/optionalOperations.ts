/*
 * Names the optional members of the bridge module as a value, since its type is gone at run time.
 * The record's key type makes a forgotten or surplus name a type error.
 */
import type {OpenNativeModule} from '../src/core/host/OpenNativeModule';

/**
 * Maps an optional member to its own name and any other to never, which drops out of the union
 * that the final index makes. Without `-?` undefined would get into that union.
 */
type OptionalOperation = {
  [Name in keyof OpenNativeModule]-?: undefined extends OpenNativeModule[Name] ? Name : never;
}[keyof OpenNativeModule];

/** What an older host app may lack. */
export const optionalOperations: Record<OptionalOperation, true> = {
  getWebUrl: true,
  getWebUrl2: true,
  getWebUrl3: true,
  getOcrUrl: true,
  onCheckVersion: true,
  postException: true,
  readText: true,
  onPlayAudioFile: true,
  openCameraLibNew: true,
  startVideoRecordAction: true,
  getSystemTime: true,
  getIP: true,
  checkPermissionsNew: true,
  onOpenSelectAddress: true,
  openMapLocationAction: true,
  openWaybillSearch: true,
  openOrderChangeCarrier: true,
  openShipmentsCouponActivity2: true,
  finish: true,
  setRequestedOrientation: true,
  onBillShipmentsServerNew: true,
  onPostESDKInfoObj: true,
  onEventShipmentsBillSuccess: true,
  onBillShipmentsServer: true,
  onReceiveSuccsss: true,
  startPayBankABC: true,
  startPayUNI: true,
  startPayWX: true,
  startPayZfb: true,
  addWebSocketListener: true,
  rmoveWebSocketListener: true,
  addSSEListener: true,
  removeSSEListener: true,
  getSseDict: true,
  getSseCache: true,
};
