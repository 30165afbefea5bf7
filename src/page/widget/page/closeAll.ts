import {Method} from '../../../core/Method';
import {isShown} from './exchange';
import type {Step} from './Run';

/**
 * Closes the whole screen set after an acceptance, and says `told`. Who is on another screen has heard it by `accept`: the
 * set closes once he is back, and not with what he is just typing there.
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
