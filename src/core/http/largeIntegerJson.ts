import {isInteger, parse} from 'lossless-json';

/** A number beyond 2^53 has at least 16 digits; without such a run the platform's own, faster reader serves. */
const LONG_NUMBER = /\d{16}/;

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
