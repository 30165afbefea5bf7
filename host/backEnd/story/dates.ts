const DAY = 86_400_000;
const CHINA = 8 * 3_600_000;

/** A day near today, such as day(-1, '14:20:00') for yesterday afternoon. */
export const day = (offset: number, time = '') =>
  `${new Date(Date.now() + CHINA + offset * DAY).toISOString().slice(0, 10)} ${time}`.trim();

/** The time in so many hours, such as 2025-06-12 10:30:00. */
export const timeIn = (hours: number) =>
  new Date(Date.now() + CHINA + hours * 3_600_000).toISOString().slice(0, 19).replace('T', ' ');

export const now = () => timeIn(0);

/** Milliseconds in digits, as the countdowns take them. */
export const inHours = (hours: number) => String(Date.now() + hours * 3_600_000);
