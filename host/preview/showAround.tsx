import {createRoot} from 'react-dom/client';
import type {HostApp} from '../HostApp';
import {type PreviewAddress, writeAddress} from './address';
import {beside} from './beside';
import {setConditions} from './conditions';
import listCss from './list/list.css?inline';
import {ScreenList, type ScreenListProps} from './list/ScreenList';
import {HostPanel} from './panel/HostPanel';
import panelCss from './panel/panel.css?inline';
import {HostSurfaces} from './surfaces/HostSurfaces';

/** What holds from the start of the app to its end. All else may change while the user types. */
const startOf = ({language, user, conditions}: PreviewAddress) =>
  [language, user, conditions?.includes('old')].join();

/** Shows the host above the screens, all screens at the left of the phone, and at its right what the one shown asks. */
export const showAround = (host?: HostApp, onOpen?: ScreenListProps['onOpen']) => {
  const layer = document.body.appendChild(document.createElement('div'));
  layer.id = 'host';
  if (host) createRoot(layer).render(<HostSurfaces host={host} />);

  const showLeft = beside('left', listCss);
  const showRight = beside('right', panelCss);
  const show = (address: PreviewAddress) => {
    const change = (options: PreviewAddress) => {
      const link = writeAddress(options);
      if (!host || startOf(options) !== startOf(address)) return window.location.assign(link);
      setConditions(host, options.conditions);
      window.history.replaceState(null, '', link);
      show(options);
    };
    showLeft(<ScreenList hasOptions={Boolean(host)} onChange={change} onOpen={onOpen} options={address} />);
    showRight(<HostPanel address={address} host={host} />);
  };
  return show;
};
