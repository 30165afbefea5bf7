/**
 * What the host opens a screen with. Screens compare texts and give default values to what is absent, but some hosts send
 * numbers, and null for a field that they have nothing for.
 */
export const hostParams = (data: unknown): Record<string, unknown> => {
  if (typeof data !== 'object' || data === null || Array.isArray(data)) return {};
  const given = Object.entries(data).filter(([, value]) => value !== null);
  return Object.fromEntries(given.map(([field, value]) => [field, withTexts(value)]));
};

const withTexts = (value: unknown): unknown => {
  if (typeof value === 'number') return String(value);
  if (Array.isArray(value)) return value.filter(entry => entry !== null).map(withTexts);
  if (typeof value !== 'object' || value === null) return value;
  return Object.fromEntries(Object.entries(value).map(([field, each]) => [field, withTexts(each)]));
};
