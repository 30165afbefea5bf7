/** A town with its district. The municipalities have no city of their own below them, only a "市辖区". */
export const placeName = (province?: string, city?: string, district?: string) =>
  [city === '市辖区' ? province : city, district].filter(Boolean).join(' ');
