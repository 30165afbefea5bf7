import {SafeJson} from './SafeJson';

/**
 * A record class. `nested` names the classes of its nested records and of the items of its lists: `{first: Stop}`, or
 * `{stops: [Stop]}` where the field has no start value that says it is a list.
 */
export interface Class<T> {
  new (): T;
  nested?: Record<string, Nested>;
  /** Fields without a start value are texts, too: they stay absent until one comes. */
  hasTextsOnly?: boolean;
  /** The fields in which null has a meaning of its own. */
  nullable?: readonly string[];
}

type Nested = Class<object> | readonly Class<object>[];

type PlainRecord = Record<string, unknown>;

const isRecord = (value: unknown): value is PlainRecord =>
  typeof value === 'object' && value !== null && !Array.isArray(value);

/** A list, a record, or a single value such as a text. */
const shapeOf = (value: unknown) => (Array.isArray(value) ? 'list' : isRecord(value) ? 'record' : 'single');

/** The shape that a field is declared with, by its start value or its class. */
const declaredShape = (start: unknown, nested: Nested | undefined, {hasTextsOnly}: Class<object>) => {
  if (start !== undefined && start !== null) return shapeOf(start);
  if (nested) return Array.isArray(nested) ? 'list' : 'record';
  return hasTextsOnly ? 'single' : undefined;
};

/**
 * Makes a real instance of a record class from plain data, nested records included.
 * Missing fields keep the start value that the class gives them, and so do those that the back end sends as null or in
 * another shape, such as a list in place of a record. A field that starts as a text is one: some services send numbers,
 * which would fail where screens compare or trim. Undeclared fields are copied as they come, unless they would take the
 * place of one of the record's functions. A value that is no record is returned unchanged.
 */
export function mapTo<T extends object>(recordClass: Class<T>, given: unknown): T {
  if (!isRecord(given)) {
    return given as T;
  }
  const target = new recordClass();
  const fields = target as PlainRecord;
  for (const [key, plain] of Object.entries(given)) {
    const start = fields[key];
    const nested = recordClass.nested?.[key];
    const shape = declaredShape(start, nested, recordClass);
    // An empty text stands for no list and no record, too.
    const isNothing = plain === null || (plain === '' && (shape === 'list' || shape === 'record'));
    const fits = isNothing
      ? !shape || recordClass.nullable?.includes(key)
      : plain !== undefined && (!shape || shape === shapeOf(plain));
    if (fits && typeof start !== 'function' && key !== '__proto__') {
      const isText = typeof start === 'string' || (start === undefined && shape === 'single');
      fields[key] = isText ? asText(plain) : mapNested(nested, plain);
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

/** Maps each entry of a list. Entries that are no records are left out, and anything but a list gives an empty one. */
export function mapList<T extends object>(recordClass: Class<T>, value: unknown): T[] {
  return entriesOf(value).map(item => mapTo(recordClass, item));
}

/** The records of a list that came from outside: screens read their fields without looking. */
export const entriesOf = <T extends object>(value: unknown): T[] =>
  Array.isArray(value) ? (value.filter(isRecord) as T[]) : [];

function mapNested(nested: Nested | undefined, value: unknown) {
  if (!nested) {
    return Array.isArray(value) ? value.filter(entry => entry !== null) : value;
  }
  const recordClass = (Array.isArray(nested) ? nested[0] : nested) as Class<object>;
  return Array.isArray(value) ? mapList(recordClass, value) : mapTo(recordClass, value);
}
