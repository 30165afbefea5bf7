import {UNREAD_MS} from '../ChangingButton';
import type {BaseCommPage} from '../page/BaseCommPage';

const unread = new WeakMap<BaseCommPage, ReturnType<typeof setTimeout>>();

const markUnread = (page: BaseCommPage) => {
  clearTimeout(unread.get(page));
  unread.set(
    page,
    setTimeout(() => unread.delete(page), UNREAD_MS),
  );
};

/**
 * For a list whose buttons act without a question, and which loses a row by that: another row then comes under the user's
 * finger. Reload the list by this, and do nothing for a press while `hasMoved` is true.
 */
export const reloadMoved = async (page: BaseCommPage, reload: () => unknown) => {
  // Some lists go to their top at once, and lose the row only when they have loaded.
  markUnread(page);
  await reload();
  markUnread(page);
};

/** Whether the user has not had the time yet to read the rows anew. */
export const hasMoved = (page: BaseCommPage) => unread.has(page);
