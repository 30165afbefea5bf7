import {createRoot} from 'react-dom/client';
import type {HostApp} from '../../HostApp';
import type {PreviewAddress} from '../address';
import {HostPanel} from './HostPanel';
import css from './panel.css?inline';

/** Puts the panel beside the phone; the returned function takes it away. */
export const showPanel = (address: PreviewAddress, host?: HostApp) => {
  const place = document.documentElement.appendChild(document.createElement('aside'));
  // Closed, so that a test that looks for a text on the page finds the phone's alone.
  const shadow = place.attachShadow({mode: 'closed'});
  const root = createRoot(shadow);
  root.render(
    <>
      <style>{css}</style>
      <HostPanel address={address} host={host} />
    </>,
  );
  return () => {
    root.unmount();
    place.remove();
  };
};
