import {SafeJson} from '../utils/SafeJson';

/** Who somebody is, what he owns, and what protects it: nobody shall read that in a log. */
const PRIVATE_FIELDS = new Set([
  'bankInfo',
  'bookName',
  'bookNo',
  'code',
  'customerNm',
  'dataList',
  'driverMobile',
  'driverName',
  'friendData',
  'item',
  'memberName',
  'mobile',
  'name',
  'passportAccount',
  'threeElementsName',
  'token',
  'userName',
  'vehicleJson',
]);
const PRIVATE_NAMES = /idcard|pwd|password|bankcard|cardno|phone/i;

const isPrivate = (field: string) => PRIVATE_FIELDS.has(field) || PRIVATE_NAMES.test(field);

/** The text under which a log may show a screen's parameters, given as a record or as JSON text. */
export function loggedParams(params: unknown): string {
  try {
    const record = typeof params === 'string' ? SafeJson.parse(params, {}) : params;
    return JSON.stringify(record, (field, value) => (isPrivate(field) ? undefined : value)) ?? '';
  } catch {
    // A record that holds itself: no log line is worth a screen that doesn't open.
    return '';
  }
}
