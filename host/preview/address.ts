import type {users} from '../backEnd/story/people';
import type {Condition} from './conditions';

export type User = keyof typeof users;

/** What the page's address asks for. */
export interface PreviewAddress {
  /** The route name of the screen to open. */
  page?: string;
  /** The host's start data, as the text it is. */
  data?: string;
  widgets?: boolean;
  /** The list of all screens alone, for windows that have no room for it beside the phone. */
  list?: boolean;
  language?: 'ul';
  user?: User;
  conditions?: Condition[];
}

export const readAddress = (query: string): PreviewAddress => {
  const fields = new URLSearchParams(query);
  return {
    page: fields.get('page') ?? undefined,
    data: fields.get('data') ?? undefined,
    widgets: fields.has('widgets'),
    list: fields.has('list'),
    language: fields.get('lang') === 'ul' ? 'ul' : undefined,
    user: (fields.get('user') as User) ?? undefined,
    conditions: (fields.get('host')?.split(',') as Condition[]) ?? [],
  };
};

export const writeAddress = ({page, data, widgets, list, language, user, conditions}: PreviewAddress) => {
  const fields = {
    widgets: widgets ? '1' : undefined,
    list: list ? '1' : undefined,
    page,
    data,
    lang: language,
    user,
    host: conditions?.join(','),
  };
  const parts = Object.entries(fields).flatMap(([name, value]) =>
    value ? `${name}=${encodeURIComponent(value)}` : [],
  );
  return `./${parts.length ? '?' : ''}${parts.join('&')}`;
};
