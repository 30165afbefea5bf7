import {createRoot} from 'react-dom/client';
import type {HostApp} from '../HostApp';
import type {PreviewAddress} from './address';
import {showPanel} from './panel/showPanel';
import {HostSurfaces} from './surfaces/HostSurfaces';

/** Shows the host above the screens and beside the phone; the returned function takes both away. */
export const showAround = (address: PreviewAddress, host?: HostApp) => {
  const removePanel = showPanel(address, host);
  const layer = document.body.appendChild(document.createElement('div'));
  layer.id = 'host';
  const surfaces = createRoot(layer);
  if (host) surfaces.render(<HostSurfaces host={host} />);
  return () => {
    surfaces.unmount();
    layer.remove();
    removePanel();
  };
};
