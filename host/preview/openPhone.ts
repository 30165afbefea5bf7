import type {Root} from 'react-dom/client';
import {AppRegistry} from 'react-native';
import type {HostApp} from '../HostApp';
import {showHome} from '../home';
import '../../index';
import {writeAddress, type PreviewAddress} from './address';
import {showAround} from './showAround';

/** A phone with one of the app's screens, opened as the native app does. Who leaves them is at the host's home. */
export const openPhone = (address: PreviewAddress, host?: HostApp) => {
  let app: Root | undefined;
  let removeAround = () => {};

  const show = (page?: string, data?: string) => {
    app?.unmount();
    removeAround();
    removeAround = showAround({...address, page, data}, host);
    // On the web the tag is the element itself, and the answer is the root that React draws in.
    const rootTag = document.getElementById('root') as unknown as number;
    const initialProps = {page, data};
    app = page
      ? (AppRegistry.runApplication('ReactHost', {rootTag, initialProps}) as unknown as Root)
      : undefined;
  };
  const {language, user, conditions} = address;
  const toList = () => window.location.assign(writeAddress({language, user, conditions}));
  const leave = () => {
    if (!host) return toList();
    host.closed = false;
    show();
    settle();
  };
  /** The home is what lies beneath all else. */
  const settle = () => {
    const isCovered = host?.surfaces.some(({kind}) => kind !== 'toast' && kind !== 'loading');
    if (host && !app && !isCovered) showHome(host, toList);
  };

  // Later, since a screen may close the app while it is being drawn, and one surface may lead to the next.
  window.addEventListener('ReactHostClosed', () => setTimeout(leave));
  host?.subscribe(() => setTimeout(host.closed ? leave : settle));
  if (host) host.open = (page, data = {}) => show(page, JSON.stringify(data));

  show(address.page, address.data);
  settle();
};
