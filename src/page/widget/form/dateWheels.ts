export interface DateBounds {
  /** "date" or "datetime-hour"; anything else goes down to the minute. */
  mode?: string;
  minDate?: Date;
  maxDate?: Date;
  minuteStep?: number;
}

/** Year, month, day, hour and minute, as far as there are wheels for them. */
type DateNumbers = number[];

const UNITS = ['年', '月', '日', '时', '分'];
const WHEELS: Record<string, number> = {date: 3, 'datetime-hour': 4};

const range = (first: number, last: number) =>
  Array.from({length: last - first + 1}, (_, index) => first + index);

/** Later dates have greater ranks. */
const rankOf = (numbers: DateNumbers) => numbers.reduce((rank, number) => rank * 100 + number);

const toEntries = (numbers: DateNumbers) => numbers.map((number, wheel) => number + UNITS[wheel]);
const toNumbers = (entries: string[]) => entries.map(entry => Number.parseInt(entry, 10));

/** Dates are often read from texts of the back end, which may hold none. */
export const validDate = (date?: Date) => (Number.isNaN(Number(date)) ? undefined : date);

/** The wheels that ask for a date: their entries, and which of them go together. */
export const dateWheels = ({
  mode = '',
  minDate = new Date(2000, 0, 1),
  maxDate = new Date(2100, 11, 31, 23, 59),
  minuteStep = 1,
}: DateBounds) => {
  const count = WHEELS[mode] ?? UNITS.length;
  const step = count === UNITS.length ? minuteStep : 1;

  /** The wheels' numbers for a date, with its minute moved to one that is offered. */
  const numbersOf = (date: Date, round: (steps: number) => number) => {
    const moved = new Date(date);
    moved.setMinutes(Math.min(60, round(date.getMinutes() / step) * step));
    return [
      moved.getFullYear(),
      moved.getMonth() + 1,
      moved.getDate(),
      moved.getHours(),
      moved.getMinutes(),
    ].slice(0, count);
  };

  const earliest = numbersOf(minDate, Math.ceil);
  const latest = numbersOf(maxDate, Math.floor);

  return {
    columns: [
      range(minDate.getFullYear(), Math.max(earliest[0], latest[0])),
      range(1, 12),
      range(1, 31),
      range(0, 23),
      range(0, Math.ceil(60 / step) - 1).map(steps => steps * step),
    ]
      .slice(0, count)
      .map((numbers, wheel) => numbers.map(number => number + UNITS[wheel])),

    entriesOf: (date: Date) => toEntries(numbersOf(date, Math.floor)),

    /** The nearest date that exists and lies within the bounds. */
    correct: (entries: string[]) => {
      const [year, month, day, ...time] = toNumbers(entries);
      const lastDay = new Date(year, month, 0).getDate();
      const existing = [year, month, Math.min(day, lastDay), ...time];
      const date = rankOf(existing) > rankOf(latest) ? latest : existing;
      return toEntries(rankOf(date) < rankOf(earliest) ? earliest : date);
    },

    dateOf: (entries: string[]) => {
      const [year, month, day, hour = 0, minute = 0] = toNumbers(entries);
      return new Date(year, month - 1, day, hour, minute);
    },
  };
};
