/*
 * Checks reading, writing and subtracting dates, mostly around one fixed local time. Texts in many
 * notations go through `dateOf`, which `dateFormat` also uses for text input, so a notation that
 * is read can be written in another pattern. What names no date gives undefined when read, and its
 * own text or '' when written.
 */
import {dateFormat, dateOf, dateParse, getTimeDifference, subtractDaysFromTime} from './DateUtils';

const start = new Date(2024, 1, 28, 8, 30, 15);
/**
 * Carries days down to seconds before turning them into milliseconds: 1 day, 2 hours and 3 minutes
 * are 26 hours, then 1563 minutes. A day is thus exactly 24 hours.
 */
const later = (days: number, hours: number, minutes: number, seconds: number) =>
  new Date(start.getTime() + (((days * 24 + hours) * 60 + minutes) * 60 + seconds) * 1000);

it.each([
  [later(1, 2, 3, 4.9), {day: '01', hour: '02', min: '03', second: '04'}],
  [later(123, 23, 59, 59), {day: '123', hour: '23', min: '59', second: '59'}],
  [start, {day: '00', hour: '00', min: '00', second: '00'}],
])('tells the time to %p, whichever date comes first', (end, expected) => {
  // Parts are rounded down, so 4.9 seconds give '04'. Two digits are a minimum, and 123 days keep
  // all three.
  expect(getTimeDifference(end, start)).toEqual(expected);
  expect(getTimeDifference(start, end)).toEqual(expected);
});

it('reads and writes dates in the patterns of the back end', () => {
  expect(dateParse('20240229', 'yyyyMMdd')).toEqual(new Date(2024, 1, 29));
  // The zeros in the pattern are no pattern letters and are written as they stand, which drops the
  // 15 seconds.
  expect(dateFormat(start, 'yyyy-MM-dd HH:mm:00')).toBe('2024-02-28 08:30:00');
});

it.each([
  ['2025-06-12 08:30:15', new Date(2025, 5, 12, 8, 30, 15)],
  ['2025/6/2 8:05', new Date(2025, 5, 2, 8, 5)],
  ['2025.06.12', new Date(2025, 5, 12)],
  [20250612, new Date(2025, 5, 12)],
  ['2025年6月12日', new Date(2025, 5, 12)],
  ['20250612083015', new Date(2025, 5, 12, 8, 30, 15)],
  ['2025-11', new Date(2025, 10, 1)],
  ['2025年11月', new Date(2025, 10, 1)],
  [String(start.getTime()), start],
  ['2025-06-31', undefined],
  ['长期', undefined],
  [null, undefined],
])('reads %p', (text, date) => {
  // 13 digits are read as milliseconds, 8 or 14 as a date. June 31 would roll over to July 1, so
  // the changed month gives it away and the result is undefined.
  expect(dateOf(text)).toEqual(date);
});

it('takes the patterns in capitals, and no broken date ends a screen', () => {
  expect(dateFormat(start, 'YYYY-MM-DD HH:mm')).toBe('2024-02-28 08:30');
  expect([new Date(NaN), undefined, null, ''].map(date => dateFormat(date, 'YYYY-MM-DD'))).toEqual([
    '',
    '',
    '',
    '',
  ]);
});

it('writes the date of a service in another pattern, and what names no date as it came', () => {
  expect(dateFormat('2025/06/12 08:30:15', 'YYYY-MM-DD HH:mm')).toBe('2025-06-12 08:30');
  expect(dateFormat('长期', 'YYYY-MM-DD')).toBe('长期');
});

it('goes back by days of 24 hours', () => {
  // Works on milliseconds, so a change to or from summer time within the 30 days does not shift
  // the result.
  expect(subtractDaysFromTime(later(30, 0, 0, 0), 30)).toEqual(start);
});
