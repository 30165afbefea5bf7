import {SafeJson} from './SafeJson';

/** A record class. `nested` names the classes of its nested records and of the items of its lists. */
export interface Class<T> {
  new (): T;
  nested?: Record<string, Class<object>>;
  /** The fields in which null says something. */
  nullable?: readonly string[];
}

type PlainRecord = Record<string, unknown>;

const isRecord = (value: unknown): value is PlainRecord =>
  typeof value === 'object' && value !== null && !Array.isArray(value);

/**
 * Makes a real instance of a record class from plain data, nested records included.
 * Missing fields keep the start value that the class gives them, and so do those that the back end sends as null, and
 * lists in whose place it sends anything else. A field that starts as a text is one: some services send numbers, which
 * would fail where screens compare or trim. Undeclared fields are copied as they come. A value that is no record is
 * returned unchanged.
 */
export function mapTo<T extends object>(recordClass: Class<T>, value: unknown): T {
  if (!isRecord(value)) {
    return value as T;
  }
  const target = new recordClass();
  const fields = target as PlainRecord;
  const {nested, nullable} = recordClass;
  for (const [key, plain] of Object.entries(value)) {
    const start = fields[key];
    const isDeclared = start !== undefined || Boolean(nested?.[key]);
    const isAbsent =
      plain === undefined ||
      (plain === null && isDeclared && !nullable?.includes(key)) ||
      (Array.isArray(start) && !Array.isArray(plain));
    if (!isAbsent && key !== '__proto__') {
      fields[key] = typeof start === 'string' ? asText(plain) : mapNested(nested?.[key], plain);
    }
  }
  return target;
}

/** A number or a flag in the place of a text. */
export const asText = (value: unknown) =>
  typeof value === 'number' || typeof value === 'boolean' ? String(value) : value;

/**
 * A record that came as its JSON text, or as a plain one, such as the order with which a host opens a screen. What can't
 * be read gives an empty record.
 */
export const recordFrom = <T extends object>(recordClass: Class<T>, value: unknown): T => {
  const plain = isRecord(value) ? value : SafeJson.parse(value);
  return mapTo(recordClass, isRecord(plain) ? plain : {});
};

/** Maps each entry of a list. Empty entries are left out, and anything but a list gives an empty one. */
export function mapList<T extends object>(recordClass: Class<T>, value: unknown): T[] {
  return entriesOf(value).map(item => mapTo(recordClass, item));
}

/** The records of a list that came from outside: screens read their fields without looking. */
export const entriesOf = <T extends object>(value: unknown): T[] =>
  Array.isArray(value) ? value.filter(Boolean) : [];

function mapNested(nestedClass: Class<object> | undefined, value: unknown) {
  if (!nestedClass) {
    return value;
  }
  return Array.isArray(value) ? mapList(nestedClass, value) : mapTo(nestedClass, value);
}
