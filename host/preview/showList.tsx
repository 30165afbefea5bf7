import {createRoot} from 'react-dom/client';
import type {HostApp} from '../HostApp';
import {writeAddress, type PreviewAddress} from './address';
import {ScreenList, type ClosedScreen} from './list/ScreenList';

/** The host's side: all screens, and what the one that was just closed gave back. */
export const showList = (
  {language, user, conditions}: PreviewAddress,
  host?: HostApp,
  closed?: ClosedScreen,
) => {
  const options = {language, user, conditions};
  if (closed) {
    window.history.pushState(null, '', writeAddress(options));
    // The browser's own way back opens the screen anew.
    window.addEventListener('popstate', () => window.location.reload());
  }
  createRoot(document.getElementById('root')!).render(
    <ScreenList closed={closed} hasOptions={Boolean(host)} start={options} />,
  );
};
