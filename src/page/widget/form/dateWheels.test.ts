/*
 * Checks that any position of the wheels is corrected to a date that exists, lies within the
 * bounds and is on offer, and that the year wheel spans the bounds.
 */
import {dateFormat} from '../../../core/utils/DateUtils';
import {dateWheels, type DateBounds} from './dateWheels';

const at = (text: string) => new Date(text);

// Each row gives a name, the bounds, the numbers turned to and the date expected. Seconds of a
// bound do not count, so 15:30 passes a minimum of 15:30:20. Bounds move inwards to a step: with
// 60 minutes, 23:20 rises to 00:00 of the next day; with 7, 23:59 falls to 8 * 7 = 56.
test.each<[string, DateBounds, string, string]>([
  ['the 31st of a short month', {mode: 'date'}, '2025 2 31', '2025-02-28 00:00'],
  ['the 31st of February in a leap year', {mode: 'date'}, '2024 2 31', '2024-02-29 00:00'],
  ['before the minimum', {minDate: at('2025-06-12T15:30:20')}, '2025 6 11 20 45', '2025-06-12 15:30'],
  ['the minute of the minimum', {minDate: at('2025-06-12T15:30:20')}, '2025 6 12 15 30', '2025-06-12 15:30'],
  ['after the maximum', {maxDate: at('2025-06-12T15:30:20')}, '2025 6 12 15 31', '2025-06-12 15:30'],
  [
    'the hour of the maximum',
    {mode: 'datetime-hour', maxDate: at('2025-06-12T15:30:20')},
    '2025 6 12 16',
    '2025-06-12 15:00',
  ],
  [
    'the day of both bounds',
    {mode: 'date', minDate: at('2025-06-12T15:30:20'), maxDate: at('2025-06-12T15:30:20')},
    '2025 6 12',
    '2025-06-12 00:00',
  ],
  [
    'a minimum between two steps',
    {minDate: at('2025-06-12T23:20:00'), minuteStep: 60},
    '2025 6 12 0 0',
    '2025-06-13 00:00',
  ],
  [
    'a maximum between two steps',
    {maxDate: at('2025-06-12T23:59:00'), minuteStep: 7},
    '2025 6 13 0 0',
    '2025-06-12 23:56',
  ],
])('%s', (_case, range, turnedTo, chosen) => {
  const wheels = dateWheels(range);
  const entries = wheels.correct(turnedTo.split(' ').map((number, wheel) => number + '年月日时分'[wheel]));
  expect(dateFormat(wheels.dateOf(entries), 'yyyy-MM-dd HH:mm')).toBe(chosen);
  // A corrected date has all its entries on the wheels.
  entries.forEach((entry, wheel) => expect(wheels.columns[wheel]).toContain(entry));
  // Correcting twice must change nothing more, or the wheels would not come to rest.
  expect(wheels.correct(entries)).toEqual(entries);
});

test('years run from bound to bound, and bounds the wrong way round do no harm', () => {
  const years = (range: DateBounds) => {
    const [column] = dateWheels(range).columns;
    return [column[0], column.at(-1), column.length];
  };
  expect(years({})).toEqual(['2000年', '2100年', 101]);
  expect(years({minDate: at('1980-01-01'), maxDate: at('2025-06-12')})).toEqual(['1980年', '2025年', 46]);
  // The last year is the greater of 2026 and 2025, which leaves one entry; ending at 2025 would
  // give an empty wheel.
  expect(years({minDate: at('2026-01-01'), maxDate: at('2025-06-12')})).toEqual(['2026年', '2026年', 1]);
});
