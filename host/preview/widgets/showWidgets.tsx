/*
 * Sets up the surroundings for the given address and host first, then renders the list of widgets
 * into the page's `root` element, which must exist by then.
 */
import {createRoot} from 'react-dom/client';
import '../../../src/core/AppGlobals';
import type {HostApp} from '../../HostApp';
import type {PreviewAddress} from '../address';
import {showAround} from '../showAround';
import {WidgetList} from './WidgetList';

export const showWidgets = (address: PreviewAddress, host?: HostApp) => {
  showAround(host)(address);
  createRoot(document.getElementById('root')!).render(<WidgetList />);
};
