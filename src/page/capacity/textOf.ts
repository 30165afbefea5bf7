/** The words for the codes of a service, which may send them as numbers. An unknown code has none. */
export const textOf = (texts: Record<string, string>) => (code?: string | number | null) =>
  texts[String(code)] ?? '';
