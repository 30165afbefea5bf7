import {md5} from './md5';

type Optional<T> = T | null | undefined;

const emoji = /[\u{10000}-\u{10FFFF}\u261D]/u;
/** Any character but white space, visible ASCII, Chinese characters and Chinese punctuation marks. */
const illegalCharacter = /[^\s!-~\u4E00-\u9FA5！？。，、；：（）【】《》～·…—]/;
const mobileNumber = /^1[3-9]\d{9}$/;

const emojiRanges = [
  [0x1f600, 0x1f64f],
  [0x1f300, 0x1f5ff],
  [0x1f680, 0x1f6ff],
  [0x1f900, 0x1f9ff],
  [0x2600, 0x26ff],
  [0x2700, 0x27bf],
  [0x1f1e6, 0x1f1ff],
  [0x200d, 0x200d],
];

export const TextUtils = {
  /** Only an absent value and '' are empty: 0, false and a blank are not. */
  isEmpty(value: unknown): value is '' | null | undefined {
    return value === undefined || value === null || value === '';
  },

  isNoEmpty<T>(value: T): value is Exclude<T, '' | null | undefined> {
    return !TextUtils.isEmpty(value);
  },

  /** Compares the text forms, since hosts and services send the same code as text or as number. */
  equals(a: unknown, b: unknown): boolean {
    return String(a) === String(b);
  },

  containsEmoji(text: string): boolean {
    return emoji.test(text);
  },

  containsIllegalCharacters(text: Optional<string>): boolean {
    return illegalCharacter.test(text ?? '');
  },

  isEmoji(codePoint: number): boolean {
    return emojiRanges.some(([first, last]) => codePoint >= first && codePoint <= last);
  },

  isPhoneNumber(text: Optional<string>): boolean {
    return mobileNumber.test(text ?? '');
  },

  md5,
};
