type MaybeText = string | null | undefined;

/** The number with which the text of a reply or an input begins; 0 without one. */
export const amount = (value: number | MaybeText): number => Number.parseFloat(String(value ?? '')) || 0;

/** A sum or difference as people write it: 12.5, and 0.3 for 0.1 + 0.2. */
export const shortest = (value: number, places = 6): string => String(Number(value.toFixed(places)) || 0);

export interface NumberRule {
  decimals: number;
  /** At most this many before the point. */
  digits?: number;
  most?: number;
}

/**
 * What an input for a number takes of what was typed; undefined where it refuses that. People type ".5", and copy 08.60
 * from a weighbill: it takes "0.5" and "8.60". "12." passes, being on the way to "12.5". An input for whole numbers takes
 * the point, too, and `isWhole` refuses the result: without the point, the keys of 12.5 would make 125.
 */
export const numberTyped = (typed: string, {decimals, digits, most = Infinity}: NumberRule) => {
  const text = typed.replace(/^\./, '0.').replace(/^0+(?=\d)/, '');
  const pattern = new RegExp(`^\\d{1,${digits ?? ''}}(\\.\\d{0,${decimals}})?$`);
  return text === '' || (pattern.test(text) && Number(text) <= most) ? text : undefined;
};

/** "150.00", as services write it, is whole, too. */
export const isWhole = (text: MaybeText) => /^\d+(\.0+)?$/.test(text ?? '');

export const NumUtil = {
  /** An amount as it is shown, with exactly that many decimals. Halves are rounded away from zero. */
  round(value?: number | MaybeText, places = 2): string {
    const text = amount(value).toFixed(places);
    // What is left of a sum such as 0.3 - (0.1 + 0.2) shall not be shown as "-0.00".
    return Number(text) === 0 ? (0).toFixed(places) : text;
  },

  sum: (a = 0, b = 0) => a + b,
  sumV2: (a = 0, b = 0, places = 2) => NumUtil.round(a + b, places),
  sub: (a = 0, b = 0) => a - b,
  subV2: (a = 0, b = 0, places = 2) => NumUtil.round(a - b, places),
  mul: (a = 0, b = 0) => a * b,
  div: (a = 0, b = 1, places = 2) => Number(NumUtil.round(a / b, places)),

  /** Rounds to cents, halves up. What is no number stays none. */
  halfup: (value = 0) => Number((Math.round(value * 100) * 0.01).toFixed(2)) + 0,

  /** Rounds the number that the text holds to a whole one, halves up. */
  roundStr: (text: string) => String(Math.round(parseFloat(text))),

  /** 138****5678 */
  hideMobile: (text: MaybeText) => hideMiddle(text, 11, 3, 4),

  /** 3****************X */
  hideIdCard: (text: MaybeText) => hideMiddle(text, 18, 1, 1),
};

/** For any kind of phone number, also one of a company: 138****5678, 862*7190 */
export const encryptPhoneNumber = (text: MaybeText) => {
  const phone = String(text ?? '');
  return phone.length < 7 ? phone : phone.slice(0, 3) + '*'.repeat(phone.length - 7) + phone.slice(-4);
};

/** Only a text of the full length is masked: anything else is no such number and shown as it is. */
const hideMiddle = (value: MaybeText, fullLength: number, head: number, tail: number): string => {
  // A reply may hold the digits as a number.
  const text = String(value ?? '');
  return text.length === fullLength
    ? text.slice(0, head) + '*'.repeat(fullLength - head - tail) + text.slice(-tail)
    : text;
};
