type MaybeText = string | null | undefined;

export const NumUtil = {
  /** The value with exactly that many decimals, a tie going away from zero. */
  round(value = 0, places = 2): string {
    // A reply may hold null or a text where a number belongs.
    const text = Number(value).toFixed(places);
    // What is left of a sum such as 0.3 - (0.1 + 0.2) shall not be shown as "-0.00".
    return Number(text) === 0 ? (0).toFixed(places) : text;
  },

  sum: (a = 0, b = 0) => a + b,
  sumV2: (a = 0, b = 0, places = 2) => NumUtil.round(a + b, places),
  sub: (a = 0, b = 0) => a - b,
  subV2: (a = 0, b = 0, places = 2) => NumUtil.round(a - b, places),
  mul: (a = 0, b = 0) => a * b,
  div: (a = 0, b = 1, places = 2) => Number(NumUtil.round(a / b, places)),

  /** Rounds to cents, halves up. */
  halfup: (value = 0) => Number(NumUtil.round(Math.round(value * 100) * 0.01)),

  /** Rounds the number that the text holds to a whole one, halves up. */
  roundStr: (text: string) => String(Math.round(parseFloat(text))),

  /** 138****5678 */
  hideMobile: (text: MaybeText) => hideMiddle(text, 11, 3, 4),

  /** 3****************X */
  hideIdCard: (text: MaybeText) => hideMiddle(text, 18, 1, 1),
};

/** Only a text of the full length is masked: anything else is no such number and shown as it is. */
const hideMiddle = (value: MaybeText, fullLength: number, head: number, tail: number): string => {
  // A reply may hold the digits as a number.
  const text = String(value ?? '');
  return text.length === fullLength
    ? text.slice(0, head) + '*'.repeat(fullLength - head - tail) + text.slice(-tail)
    : text;
};
