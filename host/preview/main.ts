import './page.css';
import type {OpenNativeModule} from '../../src/core/host/OpenNativeModule';
import type {HostApp} from '../HostApp';
import {readAddress} from './address';
import {framePhone} from './framePhone';
import {hostPictureUrl} from './pictures/hostPictureUrl';
import {startHost} from './startHost';

interface PreviewPage {
  OpenNativeModule?: OpenNativeModule;
  /** The stand-in itself, for the browser's console and for tests. */
  standInHost?: HostApp;
  hostPictureUrl?: typeof hostPictureUrl;
}

const page = globalThis as unknown as PreviewPage;
const address = readAddress(window.location.search);

page.hostPictureUrl ??= hostPictureUrl;
if (!page.OpenNativeModule) {
  page.standInHost = startHost(address);
  page.OpenNativeModule = page.standInHost.module;
}

// The app takes its bridge module and the size of its screen while it loads, so it may load only now.
if (address.list) {
  void import('./showList').then(({showList}) => showList(address, page.standInHost));
} else if (address.widgets) {
  framePhone();
  void import('./widgets/showWidgets').then(({showWidgets}) => showWidgets(address, page.standInHost));
} else {
  framePhone();
  void import('./openPhone').then(({openPhone}) => openPhone(address, page.standInHost));
}
