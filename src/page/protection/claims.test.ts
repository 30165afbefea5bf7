/*
 * Checks both edges of the claim hours: 8:00 is within them, 17:00 is not.
 */
import {checkTimeOn} from './claims';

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
