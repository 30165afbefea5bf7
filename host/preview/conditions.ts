/*
 * Switches troubles on a running host, each through a setter that is told whether its trouble is
 * wanted.
 */
import type {HostApp} from '../HostApp';

/** What can be wrong with a phone, its network or its host app. */
export const conditions = {
  slow: {
    title: 'Slow answers',
    set: (host: HostApp, isSo: boolean) => (host.faults.late = isSo ? 3000 : host.platform.late),
  },
  offline: {
    title: 'No network',
    set: (host: HostApp, isSo: boolean) => (host.faults.network = isSo ? 'down' : 'up'),
  },
  nolocation: {title: 'Location off', set: (host: HostApp, isSo: boolean) => (host.gps = !isSo)},
  old: {title: 'Old host app', set: (host: HostApp, isSo: boolean) => isSo && host.lack()},
};

export type Condition = keyof typeof conditions;

/**
 * Sets the whole state, not a change to it: a name left out gets false. `old` alone ignores false,
 * so a later call does not undo it.
 */
export const setConditions = (host: HostApp, wanted: Condition[] = []) => {
  for (const [name, {set}] of Object.entries(conditions)) set(host, wanted.includes(name as Condition));
};
