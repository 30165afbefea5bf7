import {DeviceEventEmitter} from 'react-native';
import type {HostEvent} from './OpenNativeModule';

/** Calls the listener with every record that the host pushes, until the returned function is called. */
export const onHostEvent = (listener: (record: HostEvent) => void) => {
  const subscription = DeviceEventEmitter.addListener('NativeEventBus', listener);
  return () => subscription.remove();
};
