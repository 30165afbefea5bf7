/*
 * Reads and deletes entries of the host's cache by key; an empty stored value counts as missing.
 */
import type {HostApp} from '../HostApp';
import type {Extension} from './extension';

export const cache = (host: HostApp): Extension => ({
  getNativeCache: ({key}) => (host.cache[key] ? {code: '0', data: host.cache[key]} : {code: '-1', data: ''}),
  removeNativeCache: ({key}) => {
    delete host.cache[key];
    return null;
  },
});
