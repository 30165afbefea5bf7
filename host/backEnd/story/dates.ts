const DAY = 86_400_000;
const CHINA = 8 * 3_600_000;

/** A day near today, such as day(-1, '14:20:00') for yesterday afternoon. */
export const day = (offset: number, time = '') =>
  `${new Date(Date.now() + CHINA + offset * DAY).toISOString().slice(0, 10)} ${time}`.trim();

/** This moment, such as 2025-06-12 08:30:00. */
export const now = () => new Date(Date.now() + CHINA).toISOString().slice(0, 19).replace('T', ' ');

/** Milliseconds in digits, as the countdowns take them. */
export const inHours = (hours: number) => String(Date.now() + hours * 3_600_000);
