import {format} from 'date-fns/format';
import {isValid} from 'date-fns/isValid';
import {parse} from 'date-fns/parse';

export {addDays as dateAddDays} from 'date-fns/addDays';
export {addHours as dateAddHours} from 'date-fns/addHours';
export {addMinutes as dateAddMinutes} from 'date-fns/addMinutes';
export {addMonths as dateAddMonths} from 'date-fns/addMonths';
export {subDays as dateSubDays} from 'date-fns/subDays';
export {subHours as dateSubHours} from 'date-fns/subHours';
export {subMinutes as dateSubMinutes} from 'date-fns/subMinutes';
export {subMonths as dateSubMonths} from 'date-fns/subMonths';
export {differenceInDays as dateDifferenceInDays} from 'date-fns/differenceInDays';
export {differenceInHours as dateDifferenceInHours} from 'date-fns/differenceInHours';
export {differenceInMinutes as dateDifferenceInMinutes} from 'date-fns/differenceInMinutes';
export {differenceInWeeks as dateDifferenceInWeeks} from 'date-fns/differenceInWeeks';
export {differenceInMonths as dateDifferenceInMonths} from 'date-fns/differenceInMonths';
export {differenceInYears as dateDifferenceInYears} from 'date-fns/differenceInYears';
export {startOfDay as dateStartOfDay} from 'date-fns/startOfDay';
export {endOfDay as dateEndOfDay} from 'date-fns/endOfDay';
export {startOfMonth as dateStartOfMonth} from 'date-fns/startOfMonth';
export {endOfMonth as dateEndOfMonth} from 'date-fns/endOfMonth';
export {getDate as dateGetDate} from 'date-fns/getDate';
export {getDay as dateGetDay} from 'date-fns/getDay';
export {getHours as dateGetHours} from 'date-fns/getHours';
export {getMinutes as dateGetMinutes} from 'date-fns/getMinutes';
export {getMonth as dateGetMonth} from 'date-fns/getMonth';
export {getISOWeek as dateGetISOWeek} from 'date-fns/getISOWeek';
export {isAfter as dateIsAfter} from 'date-fns/isAfter';
export {isBefore as dateIsBefore} from 'date-fns/isBefore';
export {isToday as dateIsToday} from 'date-fns/isToday';
export {isTomorrow as dateIsTomorrow} from 'date-fns/isTomorrow';
export {isYesterday as dateIsYesterday} from 'date-fns/isYesterday';

const SECOND = 1000;
const MINUTE = 60 * SECOND;
const HOUR = 60 * MINUTE;
const DAY = 24 * HOUR;

/** The library writes days and years in small letters, and throws on capitals. */
const patternOf = (pattern: string) => pattern.replace(/Y/g, 'y').replace(/D/g, 'd');

/**
 * Writes a date in a pattern such as "YYYY-MM-DD HH:mm". It may be given as the text of a service. What names no date is
 * shown as it came, such as "长期", and a missing one as '': a screen must not fail on it.
 */
export const dateFormat = (date: Date | number | string | null | undefined, pattern: string): string => {
  const read = typeof date === 'string' ? dateOf(date) : date;
  if (read != null && isValid(read)) return format(read, patternOf(pattern));
  return typeof date === 'string' ? date : '';
};

/** What the pattern lacks is taken from the current date. */
export const dateParse = (text: string, pattern: string): Date => parse(text, patternOf(pattern), new Date());

/** 20250612, perhaps with 083015 behind it. */
const DIGITS_ONLY = /^(\d{4})(\d\d)(\d\d)(?:(\d\d)(\d\d)(\d\d))?$/;
const DIVIDED = /^(\d{4})\D(\d{1,2})(?:\D(\d{1,2}))?(?:\D+(\d{1,2}):(\d{1,2})(?::(\d{1,2}))?)?/;
/** For what such a text leaves out, from the year to the second. */
const EARLIEST = [0, 1, 1, 0, 0, 0];

/**
 * The date that the text of a service or a licence names, in whatever way: 2025-06-12 08:30:00, 2025/6/12, 2025.06.12,
 * 20250612, 2025年6月12日, the month 2025-06, or milliseconds. Undefined if it names none. The phone's own reader knows
 * only few of these.
 */
export const dateOf = (value: unknown): Date | undefined => {
  if (value instanceof Date) return isValid(value) ? value : undefined;
  const text = String(value ?? '').trim();
  if (/^\d{13}$/.test(text)) return new Date(Number(text));
  const parts = DIGITS_ONLY.exec(text) ?? DIVIDED.exec(text);
  if (!parts) return undefined;
  const [year, month, day, hours, minutes, seconds] = parts
    .slice(1)
    .map((part, place) => Number(part ?? EARLIEST[place]));
  const date = new Date(year, month - 1, day, hours, minutes, seconds);
  // The 31st of June would count as the 1st of July.
  return date.getMonth() === month - 1 && date.getDate() === day ? date : undefined;
};

/** A span of time in texts of at least two digits. */
interface DateInfo {
  day: string;
  hour: string;
  min: string;
  second: string;
}

/** The time between two dates, whichever comes first. */
export const getTimeDifference = (a: Date | number, b: Date | number): DateInfo => {
  const span = Math.abs(Number(a) - Number(b));
  const digits = (count: number) => String(Math.floor(count)).padStart(2, '0');
  return {
    day: digits(span / DAY),
    hour: digits((span % DAY) / HOUR),
    min: digits((span % HOUR) / MINUTE),
    second: digits((span % MINUTE) / SECOND),
  };
};

/** Subtracts spans of exactly 24 hours, unlike `dateSubDays`. */
export const subtractDaysFromTime = (date: Date | number, days: number): Date =>
  new Date(Number(date) - days * DAY);

export const subtractSecondsFromTime = (date: Date | number, seconds: number): Date =>
  new Date(Number(date) - seconds * SECOND);
