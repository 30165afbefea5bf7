import type {HostApp} from '../HostApp';

/** What can be wrong with a phone, its network or its host app. */
export const conditions = {
  slow: {title: 'Slow answers', apply: (host: HostApp) => (host.faults.late = 3000)},
  offline: {title: 'No network', apply: (host: HostApp) => (host.faults.network = 'down')},
  nolocation: {title: 'Location off', apply: (host: HostApp) => (host.gps = false)},
  old: {title: 'Old host app', apply: (host: HostApp) => host.lack()},
};

export type Condition = keyof typeof conditions;
