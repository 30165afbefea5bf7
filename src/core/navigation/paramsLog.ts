import {PRIVATE_NAME} from '../host/withoutPersonalData';
import {SafeJson} from '../utils/SafeJson';

/** The fields that tell who somebody is, what he owns, or what protects it: none of them may stand in a log. */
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

/** Addresses of pictures, which may show a licence, and of web pages, which may open to anyone who has the address. */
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
    // A record that holds itself can't be written down. Its screen has to open all the same.
    return '';
  }
}
