import {settled} from '../../../core/pause';

/**
 * Remembers what the user has entered, and gives a step that tells him when something else stands there by then: he may
 * have closed the wait overlay. Once he has taken it back (undefined), the press ends without a word.
 */
export const unlessChanged = (read: () => unknown) => {
  const pressed = JSON.stringify(read());
  return async (run: {refuse: (told: string) => Promise<boolean>}) => {
    await settled();
    const now = JSON.stringify(read());
    if (now === pressed) return true;
    return now !== undefined && run.refuse('您刚修改了内容，请确认后重新提交');
  };
};
