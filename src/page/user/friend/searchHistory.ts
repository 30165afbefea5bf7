import {Method} from '../../../core/Method';
import {SafeJson} from '../../../core/utils/SafeJson';

const KEY = 'SP_SEARCH_FRIEND_HISTORY';
const MOST = 5;

/** What the user has last looked for among his friends, the newest first. */
export const searchHistory = {
  read: () => SafeJson.parseArray<unknown>(Method.getStringExtra(KEY)).map(String),

  add: (text: string) => store([text, ...without(text)].slice(0, MOST)),

  remove: (text: string) => store(without(text)),

  clear: () => store([]),
};

const without = (text: string) => searchHistory.read().filter(each => each !== text);

/** Gives what is stored now. */
const store = (texts: string[]) => {
  Method.putStringExtra(KEY, JSON.stringify(texts));
  return texts;
};
