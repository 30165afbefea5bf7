/** The fields that tell how a call went. They stay as they are. */
const KEPT = ['', 'code', 'msg', 'data', 'resultCode', 'resultMsg'];

const isSingle = (value: unknown) => typeof value !== 'object' || value === null;

/** The same number for the same text. */
const hash = (text: string) =>
  [...text].reduce((sum, letter) => (Math.imul(sum, 31) + letter.charCodeAt(0)) >>> 0, 7);

/** What services and hosts get wrong in the fields of a record. */
const distortions = {
  /** Numbers where texts are expected. */
  numbers: (_: string, value: unknown) => (String(Number(value)) === value ? Number(value) : value),
  nulls: (_: string, value: unknown) => (isSingle(value) ? null : value),
  /** Now and then nothing, or something of another shape. */
  shapes: (name: string, value: unknown) => {
    const chance = hash(name + JSON.stringify(value));
    return chance % 5 ? value : [null, {}, [], '无', [null]][(chance % 7) % 5];
  },
};

export type Distortion = keyof typeof distortions;

/** The JSON text of a record as sent by somebody who gets its fields wrong. */
export const distort = (json: string, kind: Distortion): string =>
  JSON.stringify(
    JSON.parse(json, (name, value) => (KEPT.includes(name) ? value : distortions[kind](name, value))),
  );
