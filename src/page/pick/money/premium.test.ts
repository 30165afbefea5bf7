/*
 * Pins the edge cases of the premium arithmetic, its units and its expiry time in a table of
 * inputs and expected texts.
 */
import {calcPremiumFreight, formatPremiumExpireTime, getPremiumPriceUnit} from './premium';

// First row: (100 + 5) * 3 - 12.5 = 302.50. A fee of 'x' ends in '0', while a price of 'abc' gives
// ''.
test.each([
  ['100', '5', '1', 3, '12.5', '302.50'],
  ['100', '5', '0', 30, '12.5', '92.50'],
  ['100', '5', '', 30, '12.5', '92.50'],
  ['', '', '1', 30, '', '0'],
  ['abc', '1', '1', 2, '', ''],
  ['100', '0', '1', 1, '150', '0'],
  ['100', '0', '1', 1, 'x', '0'],
  ['12.5abc', '0', '0', 1, '', '12.50'],
])('price %s with premium %s, type %s, for %d, less %s, is %s', (price, premium, type, count, fee, total) => {
  expect(calcPremiumFreight(price, premium, type, count, fee)).toBe(total);
});

test('units and validity', () => {
  expect(getPremiumPriceUnit('0', '2')).toBe('元');
  expect(getPremiumPriceUnit('1', '2')).toBe('元/方');
  expect(getPremiumPriceUnit()).toBe('元/吨');
  expect(['0', '-2', 'x'].map(formatPremiumExpireTime)).toEqual(['', '', '']);
});
