import {dateEndOfMonth, dateFormat, dateStartOfMonth} from '../../../core/utils/DateUtils';

/** From when to when the bills were made. */
export interface BillPeriod {
  label: string;
  /** 2026-3-1 00:00:00: the service knows months and days without leading zeros. */
  start: string;
  end: string;
}

/** 2026-3-5 */
export const shortDay = (date: Date) => dateFormat(date, 'YYYY-M-D');

const fullDays = (from: Date, to: Date) => ({
  start: `${shortDay(from)} 00:00:00`,
  end: `${shortDay(to)} 23:59:59`,
});

export const monthOf = (date: Date): BillPeriod => ({
  label: dateFormat(date, 'YYYY-M'),
  ...fullDays(dateStartOfMonth(date), dateEndOfMonth(date)),
});

export const daysFrom = (from: Date, to: Date): BillPeriod => ({
  label: `${shortDay(from)}至${shortDay(to)}`,
  ...fullDays(from, to),
});

/** Twelve months of 30.44 days. */
const LONGEST_MS = 12 * 2_630_016_000;

export const isOverAYear = (from: Date, to: Date) => Number(to) - Number(from) > LONGEST_MS;
