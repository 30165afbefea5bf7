import type {Root} from 'react-dom/client';
import {AppRegistry} from 'react-native';
import type {HostApp} from '../HostApp';
import '../../index';
import type {PreviewAddress} from './address';
import {unframePhone} from './framePhone';
import {showAround} from './showAround';
import {showList} from './showList';

/** Opens a screen as the native app does, until the app is left. */
export const openScreen = (address: PreviewAddress, host?: HostApp) => {
  const {page, data} = address;
  const removeAround = showAround(address, host);
  // On the web the tag is the element itself, and the answer is the root that React draws in.
  const rootTag = document.getElementById('root') as unknown as number;
  const app = AppRegistry.runApplication('ReactHost', {
    rootTag,
    initialProps: {page, data},
  }) as unknown as Root;

  const leave = () => {
    stopWatching?.();
    window.removeEventListener('ReactHostClosed', leave);
    // Later, since a screen may close the app while it is being drawn.
    setTimeout(() => {
      app.unmount();
      removeAround();
      unframePhone();
      const results = host?.calls.filter(({name}) => name.startsWith('setResult')).map(({args}) => args[0]);
      showList(address, host, {page, answer: results?.at(-1)});
    });
  };
  window.addEventListener('ReactHostClosed', leave);
  const stopWatching = host?.subscribe(() => {
    if (host.closed) leave();
  });
};
