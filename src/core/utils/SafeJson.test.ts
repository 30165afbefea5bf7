/*
 * Checks that JSON texts are read leniently: strict reading first, then once more with single
 * quotes turned into double ones, then the fallback. Integers too large for a number come back as
 * text.
 */
import {SafeJson} from './SafeJson';

beforeEach(() => {
  // Unreadable texts are expected here, and each of them would print a warning.
  jest.spyOn(console, 'warn').mockImplementation(() => {});
});
afterEach(() => jest.restoreAllMocks());

it.each([
  ['{"a":[1,null]}', {a: [1, null]}],
  ["{'a': 'b'}", {a: 'b'}],
  [`{'says': 'it\\'s "new"\\n', "plain": "it's"}`, {says: 'it\'s "new"\n', plain: "it's"}],
  ['{"orderId": 123456789012345678901}', {orderId: '123456789012345678901'}],
  ['[-12345678901234567, 0.1234567890123456]', ['-12345678901234567', 0.1234567890123456]],
  ['123456789012345678901', '123456789012345678901'],
  ['null', null],
  ['no JSON', 'fallback'],
  ["{'a': 'open\\", 'fallback'],
  ['', 'fallback'],
  [undefined, 'fallback'],
  [{a: 1}, 'fallback'],
])('reads %p', (text, expected) => {
  expect(SafeJson.parse<unknown>(text, 'fallback')).toEqual(expected);
});

it('gives null without a fallback', () => {
  // The lone brace fails both readings, and the fallback defaults to null.
  expect(SafeJson.parse('{')).toBeNull();
});

it.each([
  ['null', {}, []],
  ['0', {}, []],
  ['{', {}, []],
  ['[1]', [1], [1]],
  ['{"a":1}', {a: 1}, []],
])('reads %p as a record or as a list', (text, record, list) => {
  // 'null' and 0 are falsy and become {}, but a list is truthy and passes through as a record.
  expect(SafeJson.parseObject(text)).toEqual(record);
  expect(SafeJson.parseArray(text)).toEqual(list);
});
