import {SafeJson} from '../utils/SafeJson';

/** The first entry of the pay password and the token that allows to set it travel between these screens. */
const PASSWORD_PAGES = ['SettingPayPasswordTwo', 'SettingPayPasswordThree'];
const SECRETS = ['code', 'token'];

/** The text under which a log may show a screen's parameters, given as a record or as JSON text. */
export function loggedParams(page: string | undefined, params: unknown): string {
  if (!page || !PASSWORD_PAGES.includes(page)) {
    return typeof params === 'string' ? params : JSON.stringify(params);
  }
  const record = typeof params === 'string' ? SafeJson.parseObject(params) : params;
  return JSON.stringify(record, (key, value) => (SECRETS.includes(key) ? undefined : value));
}
