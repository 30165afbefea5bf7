/*
 * Checks the text helpers: emptiness, comparison by text form, character classes and the MD5
 * digest. The digest is compared with Node's own implementation instead of fixed values, so many
 * lengths can be covered.
 */
import {createHash} from 'node:crypto';
import {TextUtils} from './TextUtils';

it.each([
  [undefined, true],
  [null, true],
  ['', true],
  [' ', false],
  [0, false],
  [false, false],
])('isEmpty(%p) is %p', (value, expected) => {
  expect(TextUtils.isEmpty(value)).toBe(expected);
  expect(TextUtils.isNoEmpty(value)).toBe(!expected);
});

it.each([
  ['1', 1, true],
  ['1.50', 1.5, false],
  ['true', true, true],
  ['a', 'A', false],
  [undefined, undefined, true],
  [undefined, null, false],
  [undefined, '', false],
  [null, '', false],
  [undefined, 0, false],
])('equals(%p, %p) is %p', (a, b, expected) => {
  // Both sides go through `String`, so undefined becomes 'undefined' and equals neither null nor
  // ''.
  expect(TextUtils.equals(a, b)).toBe(expected);
});

it.each([
  ['13800138000', true],
  ['12800138000', false],
  ['1380013800', false],
  ['138001380001', false],
  ['13800138000\n', false],
  ['', false],
  [undefined, false],
])('isPhoneNumber(%p) is %p', (text, expected) => {
  // Without the m flag, `$` matches at the very end alone, so a trailing line break is refused.
  expect(TextUtils.isPhoneNumber(text)).toBe(expected);
});

it.each([
  ['请在8点前到，谢谢。\n联系人:张三 (电话)【急】~', false],
  ['!"#$%&\'()*+,-./:;<=>?@[\\]^_`{|}', false],
  ['', false],
  [undefined, false],
  ['好的👍', true],
  ['a＠b', true],
  ['é', true],
])('containsIllegalCharacters(%p) is %p', (text, expected) => {
  // Line breaks count as white space and pass. The full-width ＠ and the accented é lie outside the
  // permitted ranges.
  expect(TextUtils.containsIllegalCharacters(text)).toBe(expected);
});

it('finds emoji in a text', () => {
  expect(['好👍', '☝', '好的'].map(TextUtils.containsEmoji)).toEqual([true, true, false]);
  // 0x200d is the joiner within combined emoji and counts as one; 0x597d is 好.
  expect([0x1f600, 0x1f64f, 0x200d, 0x597d].map(TextUtils.isEmoji)).toEqual([true, true, true, false]);
});

it('makes the same digests as everyone else, at every length of the last block', () => {
  // Mixes characters of one, three and four UTF-8 bytes; the %41 must be hashed as three
  // characters, not as an A.
  const texts = ['支付密码123456👍%41'];
  // MD5 works in blocks of 64 bytes and appends padding and an 8-byte length. From 56 bytes in the
  // last block on, these need a further block, so 0 to 130 crosses that edge at 56 and again at
  // 120.
  for (let length = 0; length <= 130; length++) {
    texts.push('7'.repeat(length));
  }
  for (const text of texts) {
    expect(TextUtils.md5(text)).toBe(createHash('md5').update(text).digest('hex'));
  }
});
