import {parseJson} from './largeIntegerJson';

/** Lenient reading of JSON texts from the host and the back end: no failure leaves these operations. */
export const SafeJson = {
  parse<T = unknown>(text: unknown, fallback: T | null = null): T | null {
    if (typeof text !== 'string' || text === '') {
      return fallback;
    }
    try {
      return parseJson(text) as T;
    } catch {
      try {
        return parseJson(SafeJson.normalizeSingleQuote(text)) as T;
      } catch (error) {
        // oxlint-disable-next-line no-console -- for the developer at the device; the text may be private, so no report
        console.warn('SafeJson.parse failed:', error, 'json:', text);
        return fallback;
      }
    }
  },

  /** Turns single-quoted strings into double-quoted ones. */
  normalizeSingleQuote(text: string): string {
    let result = '';
    let openQuote = '';
    for (let i = 0; i < text.length; i++) {
      const char = text[i];
      if (openQuote && char === '\\') {
        const next = text[++i] ?? '';
        result += openQuote === "'" && next === "'" ? next : char + next;
      } else if (char === openQuote) {
        openQuote = '';
        result += '"';
      } else if (!openQuote && (char === '"' || char === "'")) {
        openQuote = char;
        result += '"';
      } else {
        result += openQuote === "'" && char === '"' ? '\\"' : char;
      }
    }
    return result;
  },

  parseObject<T extends object = Record<string, unknown>>(text: unknown): Partial<T> {
    return SafeJson.parse<Partial<T>>(text) || {};
  },

  parseArray<T = unknown>(text: unknown): T[] {
    const value = SafeJson.parse(text);
    return Array.isArray(value) ? value : [];
  },
};
