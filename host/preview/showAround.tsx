import {createRoot} from 'react-dom/client';
import type {HostApp} from '../HostApp';
import {type PreviewAddress, writeAddress} from './address';
import {beside} from './beside';
import listCss from './list/list.css?inline';
import {ScreenList, type ScreenListProps} from './list/ScreenList';
import {HostPanel} from './panel/HostPanel';
import panelCss from './panel/panel.css?inline';
import {HostSurfaces} from './surfaces/HostSurfaces';

/** Shows the host above the screens, all screens at the left of the phone, and at its right what the one shown asks. */
export const showAround = (host?: HostApp, onOpen?: ScreenListProps['onOpen']) => {
  const layer = document.body.appendChild(document.createElement('div'));
  layer.id = 'host';
  if (host) createRoot(layer).render(<HostSurfaces host={host} />);

  const showLeft = beside('left', listCss);
  const showRight = beside('right', panelCss);
  return (address: PreviewAddress) => {
    showLeft(
      <ScreenList
        hasOptions={Boolean(host)}
        onChange={options => window.location.assign(writeAddress(options))}
        onOpen={onOpen}
        options={address}
      />,
    );
    showRight(<HostPanel address={address} host={host} />);
  };
};
