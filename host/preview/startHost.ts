import {users} from '../backEnd/story/people';
import {newHost} from '../operations/install';
import type {PreviewAddress} from './address';
import {setConditions} from './conditions';
import {photos} from './pictures/photos';
import {samples} from './screens';

/** The stand-in as the page's address wants it. */
export const startHost = ({page, language, user, conditions}: PreviewAddress) => {
  const host = newHost({
    store: localStorage,
    deliver: event => window.dispatchEvent(new CustomEvent('NativeEventBus', {detail: event})),
    album: Object.keys(photos).map(name => `/storage/emulated/0/DCIM/Camera/${name}.jpg`),
    late: 150,
    // The preview brings a page for what is signed on the way.
    web: new URL('./', window.location.href).href,
  });
  localStorage.setItem('kovo_language', language ? '_wy' : '');
  host.login = {...users[user ?? samples[page ?? '']?.user ?? 'carrier']};
  setConditions(host, conditions);
  return host;
};
