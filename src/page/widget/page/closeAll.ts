import {Method} from '../../../core/Method';
import {isShown} from './exchange';
import type {Step} from './Run';

/**
 * Says `told`, and closes the whole screen set. A user who has opened another screen above this one may be typing there: the
 * set closes once he is back. Meanwhile `accept` tells him the outcome.
 */
export const closeAll =
  (told = ''): Step =>
  async run => {
    const {page} = run;
    if (told && isShown(page)) Method.showToast(told);
    if (!(await run.untilShown())) return false;
    page._finish();
    return true;
  };
