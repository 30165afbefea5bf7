import {DeviceEventEmitter, NativeEventEmitter, Platform} from 'react-native';
import {gOpenNativeModule} from './gOpenNativeModule';
import type {HostEvent} from './OpenNativeModule';

/** On iOS a module drops its events until it is told that somebody listens, which only its own emitter does. */
const emitter = () =>
  Platform.OS === 'ios'
    ? new NativeEventEmitter(gOpenNativeModule as unknown as NativeModuleWithEvents)
    : DeviceEventEmitter;

type NativeModuleWithEvents = NonNullable<ConstructorParameters<typeof NativeEventEmitter>[0]>;

/** Calls the listener with every record that the host pushes, until the returned function is called. */
export const onHostEvent = (listener: (record: HostEvent) => void) => {
  const subscription = emitter().addListener('NativeEventBus', listener);
  return () => subscription.remove();
};
