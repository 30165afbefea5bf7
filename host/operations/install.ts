import type {OpenNativeModule} from '../../src/core/host/OpenNativeModule';
import type {HostApp} from '../HostApp';
import {transferNativeMethod} from '../extensions/transferNativeMethod';
import {channels} from './channels';
import {files} from './files';
import {hostData} from './hostData';
import {identity} from './identity';
import {location} from './location';
import {messages} from './messages';
import {notices} from './notices';
import {payments} from './payments';
import {pictures} from './pictures';
import {screens} from './screens';
import {transport} from './transport';

/** One call of the app. */
export interface HostCall {
  /** An operation of the bridge module, or one of an extension, such as "Common.openWebView". */
  name: string;
  /** As they crossed the bridge, callbacks left out. */
  args: unknown[];
}

const operationsOf = (host: HostApp): Required<OpenNativeModule> => ({
  ...transport(host),
  ...messages(host),
  ...pictures(host),
  ...files(host),
  ...hostData(host),
  ...location(host),
  ...screens(host),
  ...notices(),
  ...payments(host),
  ...channels(host),
  ...identity(host),
  transferNativeMethod: transferNativeMethod(host),
});

/** Puts every operation into the host's module, each noting its calls. */
export const installOperations = (host: HostApp): void => {
  const module = host.module as unknown as Record<string, unknown>;
  for (const [name, operation] of Object.entries(operationsOf(host))) {
    module[name] = (...args: unknown[]) => {
      host.calls = [...host.calls, callOf(name, args)];
      return (operation as (...args: unknown[]) => unknown)(...args);
    };
  }
};

const callOf = (name: string, args: unknown[]): HostCall => {
  const crossed = JSON.parse(JSON.stringify(args.filter(arg => typeof arg !== 'function')));
  if (name !== 'transferNativeMethod') return {name, args: crossed};
  const [extension, operation, ...rest] = crossed;
  return {name: `${extension.replace(/(React)?NativeExtension$/, '')}.${operation}`, args: rest};
};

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
