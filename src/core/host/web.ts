import {gOpenNativeModule} from './gOpenNativeModule';
import {tellCommon} from './transport';

/** The host's web views and the chat app's mini programs. */
export const web = {
  /** Mind the order: `openWebView` takes the address first. */
  openWeb: (title: string, url: string) => gOpenNativeModule.openWeb(title, url),
  openWebNoTitle: (url: string) => gOpenNativeModule.openWebNoTitle(url),
  openWebView: (url: string, title?: string) => tellCommon('openWebView', {url, title}),
  /** For signing contracts. */
  openX5WebSignPickOfferPage: (url: string) => tellCommon('openX5WebViewNoTitle', {url}),
  openTencentQianWebView: (url: string) => tellCommon('openTencentQianWebView', {url}),
  openMiniProgram: (appId: string, path: string) => tellCommon('openMiniProgram', {appId, path}),
  openOtherWXmin: (appId: string, path: string) => tellCommon('openOtherWXmin', {appId, path}),
  openShareDialog: (first: unknown, second: unknown) => gOpenNativeModule.openShareDialog(first, second),
};
