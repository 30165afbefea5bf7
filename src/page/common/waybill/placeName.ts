type MaybeText = string | null;

/** The municipalities have no city of their own below them, only a "市辖区", and some services leave it out. */
export const cityName = (province?: MaybeText, city?: MaybeText) =>
  (!city || String(city).includes('市辖区') ? province : city) ?? '';

/** A town with its district. */
export const placeName = (province?: MaybeText, city?: MaybeText, district?: MaybeText) =>
  [cityName(province, city), district].filter(Boolean).join(' ');
