import {useSyncExternalStore} from 'react';
import type {HostApp} from '../HostApp';

/** Reads something of the host, and draws again when it has changed. */
export const useHost = <Value>(host: HostApp, read: (host: HostApp) => Value): Value =>
  useSyncExternalStore(
    listener => host.subscribe(listener),
    () => read(host),
  );
