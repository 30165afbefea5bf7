import {PRIVATE_NAME} from '../host/withoutPersonalData';
import {SafeJson} from '../utils/SafeJson';

/** Who somebody is, what he owns, and what protects it: nobody shall read that in a log. */
const PRIVATE_FIELDS = new Set([
  'bankInfo',
  'code',
  'dataList',
  'friendData',
  'item',
  'mailingAddress',
  'name',
  'qualification',
  'vehicleJson',
]);

/** Where pictures lie, which may show a licence, and web pages, which may open to whoever has the address. */
const ADDRESSES = /(ur[il]|picture)(list)?$/i;

const isPrivate = (field: string) =>
  PRIVATE_FIELDS.has(field) || PRIVATE_NAME.test(field) || ADDRESSES.test(field);

/** A record may also travel as JSON text within another one. */
const isJson = (value: unknown) => typeof value === 'string' && /^\s*[{[]/.test(value);

/** The text under which a log may show a screen's parameters, given as a record or as JSON text. */
export function loggedParams(params: unknown): string {
  const visible = (field: string, value: unknown) => {
    if (isPrivate(field)) return undefined;
    return field && isJson(value) ? loggedParams(value) : value;
  };
  try {
    const record = typeof params === 'string' ? SafeJson.parse(params, {}) : params;
    return JSON.stringify(record, visible) ?? '';
  } catch {
    // A record that holds itself: no log line is worth a screen that doesn't open.
    return '';
  }
}
