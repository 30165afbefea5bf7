import {settled} from '../../../core/pause';
import type {Step} from '../page/Run';
import {CHANGED_MEANWHILE} from './FormSections';

/**
 * For `beforeSending` of a run: whether what the user has sent off still stands there. `read` gives it, at the press and
 * again when it would go out; undefined tells that he has taken it back.
 */
export const stillStands = (read: () => unknown): Step => {
  const pressed = JSON.stringify(read());
  return async run => {
    await settled();
    const now = read();
    return now !== undefined && (JSON.stringify(now) === pressed || run.refuse(CHANGED_MEANWHILE));
  };
};
