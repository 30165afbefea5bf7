/*
 * Checks how amounts are read, rounded, typed and masked. The first table compares finished
 * results, since the functions are pure and need no setup. The expected values pin down binary
 * rounding as well: 1.005 lies slightly below its decimal form and gives '1.00', while 0.125 is
 * exact and rounds up to '0.13'.
 */
import {amount, encryptPhoneNumber, isWhole, numberTyped, NumUtil, shortest} from './NumUtil';

it.each([
  [NumUtil.round(), '0.00'],
  [NumUtil.round(null), '0.00'],
  [NumUtil.round('12.5'), '12.50'],
  [NumUtil.round('面议'), '0.00'],
  [NumUtil.round(0.125), '0.13'],
  [NumUtil.round(-0.125), '-0.13'],
  [NumUtil.round(1.005), '1.00'],
  [NumUtil.round(12, 0), '12'],
  [NumUtil.sumV2(0.1, 0.2), '0.30'],
  [NumUtil.subV2(5, 7.5, 1), '-2.5'],
  [NumUtil.subV2(0.3, 0.1 + 0.2), '0.00'],
  [NumUtil.div(2, 3), 0.67],
  [NumUtil.div(5), 5],
  [NumUtil.halfup(2.345), 2.35],
  [NumUtil.halfup(2.675), 2.68],
  [NumUtil.halfup(1.005), 1],
  [NumUtil.halfup(1.255), 1.25],
  [NumUtil.halfup(-0.125), -0.12],
  [NumUtil.halfup(-0.001), 0],
  [NumUtil.halfup(NaN), NaN],
  [NumUtil.roundStr('2.5'), '3'],
  [NumUtil.roundStr('-2.5'), '-2'],
  [amount('12.50元'), 12.5],
  [amount(''), 0],
  [amount(undefined), 0],
  [shortest(0.1 + 0.2), '0.3'],
  [shortest(10 - 8.8), '1.2'],
  [shortest(32.5), '32.5'],
  [shortest(0.3 - (0.1 + 0.2)), '0'],
  [shortest(1.256, 2), '1.26'],
])('%#: %p is %p', (result, expected) => {
  // `toBe` tells 0 from -0 and accepts NaN as equal to itself, which the `halfup` rows for -0.001
  // and NaN rely on. In `halfup`, 2.675 * 100 comes to 267.5 and goes up to 2.68, but 1.255 * 100
  // stays just below 125.5 and gives 1.25.
  expect(result).toBe(expected);
});

it.each([
  [{decimals: 4, most: 30}, ['', '7', '12.', '0.1234', '30'], ['1.23456', '30.1', '1.2.3', '-1', '1e3']],
  [{decimals: 2, digits: 3}, ['0', '0.5', '999.99'], ['1000', '1.234']],
  [{decimals: 2}, ['100'], ['1 0', '一']],
])('an input for %j takes numbers only', (rule, taken, refused) => {
  // Accepted text comes back unchanged, also the unfinished '12.' and the empty input.
  expect(taken.map(text => numberTyped(text, rule))).toEqual(taken);
  // Compares with undefined, as '' is an accepted result and falsy, too. A failure lists the texts
  // that were wrongly taken: '30.1' exceeds `most`, and '1000' has four digits where three may
  // stand.
  expect(refused.filter(text => numberTyped(text, rule) !== undefined)).toEqual([]);
});

it.each([
  ['13862471905', '138****1905'],
  ['86247190', '862*7190'],
  ['8624719', '8624719'],
  ['95598', '95598'],
  [undefined, ''],
])('the phone %s is shown as %s', (phone, shown) => {
  // Three digits at the head and four at the tail stay, so 8 digits hide one and 7 hide none.
  // Shorter numbers are left whole.
  expect(encryptPhoneNumber(phone)).toBe(shown);
});

it('hides the middle of mobile and ID numbers, and of nothing else', () => {
  expect(NumUtil.hideMobile('13812345678')).toBe('138****5678');
  // A number has no `length`; it is masked because it is turned into text first.
  expect(NumUtil.hideMobile(13812345678 as unknown as string)).toBe('138****5678');
  expect(NumUtil.hideMobile('1381234567')).toBe('1381234567');
  expect(NumUtil.hideMobile(undefined)).toBe('');
  expect(NumUtil.hideIdCard('11010119900307721X')).toBe('1****************X');
  // An ID number of 15 digits misses the full length of 18 and is shown unmasked.
  expect(NumUtil.hideIdCard('110101900307721')).toBe('110101900307721');
  expect(NumUtil.hideIdCard(null)).toBe('');
});

it('knows whole amounts, however a service writes them', () => {
  const texts = ['100', '0', '150.00', '12.5', '12.', '1,000', '', undefined];
  // A point needs at least one zero behind it, so '12.' fails; so do separators and absent values.
  expect(texts.filter(isWhole)).toEqual(['100', '0', '150.00']);
});
