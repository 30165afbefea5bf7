/*
 * Checks the claim hours on both sides of opening and closing time, and the masking of phone
 * numbers by length.
 */
import {checkTimeOn, encryptPhoneNumber} from './claimTools';

test.each([
  [7, 59, false],
  [8, 0, true],
  [16, 59, true],
  [17, 0, false],
])('claims at %i:%i are taken: %s', (hour, minute, taken) => {
  jest.useFakeTimers({now: new Date(2025, 5, 12, hour, minute)});
  expect(checkTimeOn()).toBe(taken);
  jest.useRealTimers();
});

// Eight digits leave one star between the first three and the last four; seven leave none.
test.each([
  ['13862471905', '138****1905'],
  ['86247190', '862*7190'],
  ['8624719', '8624719'],
  ['95598', '95598'],
  [undefined, ''],
])('%s is shown as %s', (phone, shown) => {
  expect(encryptPhoneNumber(phone)).toBe(shown);
});
