import {parseJson} from '../utils/largeIntegerJson';
import {asText} from '../utils/objectMapper';
import {gOpenNativeModule} from './gOpenNativeModule';
import type {ELogin} from './OpenNativeModule';
import {callOrAskForUpdate} from './optional';
import {askCommon} from './transport';

const wholeNumber = (value: number | string) => Number.parseInt(String(value), 10);

/** What the host knows: the user, the device, and the texts that it keeps for the script. */
export const hostData = {
  getIntent: (key: string) => gOpenNativeModule.getIntent(key),
  putStringExtra: (key: string, text: string) => gOpenNativeModule.putStringExtra(key, text),
  getStringExtra: (key: string) => gOpenNativeModule.getStringExtra(key),
  removeStringExtra: (key: string) => gOpenNativeModule.removeStringExtra(key),

  /** Read anew on each call, since the host may switch the role at any time. Empty when nobody is signed in. */
  getLogin: (): ELogin => {
    const login = parseJson(gOpenNativeModule.getLogin() || 'null') ?? {};
    // Some hosts send the codes as numbers.
    return Object.fromEntries(Object.entries(login).map(([field, value]) => [field, asText(value)]));
  },
  onLoseToken: (code = '', message = '') => gOpenNativeModule.onLoseToken(code, message),

  getHostVersion: () => wholeNumber(gOpenNativeModule.getHostVersion()),
  getHostVersionName: () => gOpenNativeModule.getHostVersionName(),
  getMacAddress: () => gOpenNativeModule.getMacAddress(),
  getNetworkType: () => gOpenNativeModule.getNetworkType(),
  getSystemTime: () => wholeNumber(gOpenNativeModule.getSystemTime?.() ?? Date.now()),
  getIP: async () => (await gOpenNativeModule.getIP?.()) ?? '',

  /** The JSON text of the region list. */
  getCityList: () => askCommon<string>('getCityList'),
  translatePinyin: (words: string) => askCommon<string>('translatePinyin', {words}).catch(() => '#'),

  checkPackInfo: (packName: string) => askCommon('CheckPackInfo', {packName}),
  startApp: (packName: string) => askCommon('StartApp', {packName}),
  checkPermissions: (first: unknown, second: unknown, third: unknown) =>
    gOpenNativeModule.checkPermissions(first, second, third),
  checkPermissionsNew: (first: unknown, second: unknown, third: unknown, fourth: unknown) =>
    callOrAskForUpdate('checkPermissionsNew', [first, second, third, fourth]),
};
