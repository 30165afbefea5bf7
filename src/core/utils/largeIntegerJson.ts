import {isInteger, parse} from 'lossless-json';

/**
 * A number beyond 2^53 has at least 16 digits and ends its entry; names of pictures, joined by commas, are as long.
 * Without such a number the platform's own reader serves, which is many times faster: a full page of orders must not wait
 * because their numbers, sent as texts, look alike.
 */
const LONG_NUMBER = /(^|[:[,\s])-?\d{16,}(?=\s*([,}\]]|$))/;

const options = {
  parseNumber: (digits: string) => {
    const value = Number(digits);
    return isInteger(digits) && !Number.isSafeInteger(value) ? digits : value;
  },
  onDuplicateKey: ({newValue}: {newValue: unknown}) => newValue,
};

/** Reads JSON and keeps integers beyond 2^53 as the text of their digits: order numbers have up to 21. */
export function parseJson(text: string): unknown {
  return LONG_NUMBER.test(text) ? parse(text, null, options) : JSON.parse(text);
}
