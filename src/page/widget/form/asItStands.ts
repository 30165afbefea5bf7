import {settled} from '../../../core/pause';
import type {Step} from '../page/Run';

/**
 * The first step for a form without sections: it goes out only as it stands at the press. `read` gives what the user has
 * entered, or undefined once he has taken it back. `isComplete` tells him what is missing; it is asked again at the end,
 * since he may have added a picture that is still on its way.
 */
export const asItStands =
  (read: () => unknown, isComplete = () => true): Step =>
  run => {
    const pressed = JSON.stringify(read());
    run.beforeSending = async () => {
      await settled();
      const now = read();
      if (now === undefined) return false;
      return JSON.stringify(now) === pressed ? isComplete() : run.refuse('您刚修改了内容，请确认后重新提交');
    };
    return isComplete();
  };
