const DAY = 86_400_000;

/** As the clock of the phone has it: the screens ask for the records up to their own today. */
const written = (time: number) =>
  new Date(time - new Date(time).getTimezoneOffset() * 60_000).toISOString().slice(0, 19).replace('T', ' ');

/** A day near today, such as day(-1, '14:20:00') for yesterday afternoon. */
export const day = (offset: number, time = '') =>
  `${written(Date.now() + offset * DAY).slice(0, 10)} ${time}`.trim();

/** When something has happened: while it is still night, nothing of this morning has. */
export const past = (daysAgo: number, time: string) => {
  const moment = day(-daysAgo, time);
  return moment > now() ? day(-daysAgo - 1, time) : moment;
};

/** A month near today, such as month(-1) for the last one: its name, its first and its last day. */
export const month = (offset: number) => {
  const today = new Date();
  const dayOf = (months: number, date: number) =>
    written(new Date(today.getFullYear(), today.getMonth() + months, date, 12).getTime()).slice(0, 10);
  const first = dayOf(offset, 1);
  return {name: first.slice(0, 7), first, last: dayOf(offset + 1, 0)};
};

/** The time in that many hours, such as 2025-06-12 10:30:00. */
export const timeIn = (hours: number) => written(Date.now() + hours * 3_600_000);

export const now = () => timeIn(0);

/** Milliseconds in digits, as the countdowns take them. */
export const inHours = (hours: number) => String(Date.now() + hours * 3_600_000);
