/*
 * Gives the app the host's stored texts, login and device facts, mostly as plain values returned
 * at once.
 */
import type {HostApp} from '../HostApp';

/** A phone does what needs no answer on another thread, and lets the script go on. */
const soon = (action: () => void) => void Promise.resolve().then(action);

export const hostData = (host: HostApp) => ({
  getIntent: () => undefined,
  // The write waits for a microtask, so a getStringExtra later in the same synchronous run still
  // finds the old text. Removal is put off likewise, which keeps the two in order.
  putStringExtra: (key: string, text: string) => soon(() => host.platform.store.setItem(key, text)),
  getStringExtra: (key: string) => host.platform.store.getItem(key),
  removeStringExtra: (key: string) => soon(() => host.platform.store.removeItem(key)),
  getLogin: () => JSON.stringify(host.login),
  onLoseToken: () =>
    host.show({
      kind: 'dialog',
      title: '提示',
      text: '登录已失效，请重新登录',
      answers: [{label: '重新登录'}],
    }),
  getHostVersion: () => 7200,
  getHostVersionName: () => '7.2.0',
  getMacAddress: () => '3C:7D:0A:5E:92:1B',
  getNetworkType: () => '4G',
  getSystemTime: () => Date.now(),
  getIP: () => host.answer('192.168.1.23'),
  checkPermissions: () => true,
  checkPermissionsNew: () => {},
});
