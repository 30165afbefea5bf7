import type {HostEvent} from './OpenNativeModule';

/** Calls the listener with every record that the host pushes, until the returned function is called. */
export const onHostEvent = (listener: (record: HostEvent) => void) => {
  const handle = (event: Event) => listener((event as CustomEvent<HostEvent>).detail);
  window.addEventListener('NativeEventBus', handle);
  return () => window.removeEventListener('NativeEventBus', handle);
};
