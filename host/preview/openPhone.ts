import type {Root} from 'react-dom/client';
import {AppRegistry} from 'react-native';
import {users} from '../backEnd/story/people';
import type {HostApp} from '../HostApp';
import {showHome} from '../home/home';
import '../../index';
import {readAddress, writeAddress, type PreviewAddress} from './address';
import {samples} from './screens';
import {showAround} from './showAround';

const sampleData = (page = '') => {
  const {data} = samples[page] ?? {};
  return typeof data === 'object' ? JSON.stringify(data) : data;
};

/** The conditions may have changed since the start. */
const addressNow = () => readAddress(window.location.search);

/** A phone with one of the app's screens, opened as the native app does, or with the host's home. */
export const openPhone = (address: PreviewAddress, host?: HostApp) => {
  let app: Root | undefined;

  const show = (page?: string, data = sampleData(page)) => {
    app?.unmount();
    // On the home one can still read what the last screen asked.
    if (host && page) {
      host.calls = [];
      host.requests = [];
    }
    const shown = {...addressNow(), page, data};
    window.history.replaceState(null, '', writeAddress(shown));
    showBeside(shown);
    // On the web the tag is the element itself, and the answer is the root that React draws in.
    const rootTag = document.getElementById('root') as unknown as number;
    const initialProps = {page, data};
    app = page
      ? (AppRegistry.runApplication('ReactHost', {rootTag, initialProps}) as unknown as Root)
      : undefined;
  };
  const leave = () => {
    if (host) host.closed = false;
    show();
    settle();
  };
  const toList = () => window.location.assign(writeAddress({...addressNow(), list: true}));
  /** The home is what lies beneath all else. */
  const settle = () => {
    const isCovered = host?.surfaces.some(({kind}) => kind !== 'toast' && kind !== 'loading');
    if (host && !app && !isCovered) showHome(host, toList);
  };
  /** What was done on other screens still holds on this one, unless somebody else has to be signed in for it. */
  const openFromList = (page?: string) => {
    const wanted = users[address.user ?? samples[page ?? '']?.user ?? 'carrier'];
    // By his id: his type changes once he is certified.
    if (host?.login?.userId !== wanted.userId) return false;
    host.surfaces = [];
    host.changed();
    show(page);
    return true;
  };

  const showBeside = showAround(host, openFromList);
  // Later, since a screen may close the app while it is being drawn, and one surface may lead to the next.
  window.addEventListener('ReactHostClosed', () => setTimeout(leave));
  host?.subscribe(() => setTimeout(host.closed ? leave : settle));
  if (host) host.open = (page, data = {}) => show(page, JSON.stringify(data));

  show(address.page, address.data);
  settle();
};
