const DAY = 86_400_000;

/** As the clock of the phone has it: the screens ask for the records up to their own today. */
const written = (time: number) =>
  new Date(time - new Date(time).getTimezoneOffset() * 60_000).toISOString().slice(0, 19).replace('T', ' ');

/** A day near today, such as day(-1, '14:20:00') for yesterday afternoon. */
export const day = (offset: number, time = '') =>
  `${written(Date.now() + offset * DAY).slice(0, 10)} ${time}`.trim();

/** The time in so many hours, such as 2025-06-12 10:30:00. */
export const timeIn = (hours: number) => written(Date.now() + hours * 3_600_000);

export const now = () => timeIn(0);

/** Milliseconds in digits, as the countdowns take them. */
export const inHours = (hours: number) => String(Date.now() + hours * 3_600_000);
