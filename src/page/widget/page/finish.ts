import {EventBus} from '../../../core/EventBus';
import {Method} from '../../../core/Method';
import type {BaseCommPage} from './BaseCommPage';
import {isShown, leave} from './exchange';
import type {Step} from './Run';

interface Ending {
  /** A toast. */
  say?: string;
  /** A toast for a user who is on another screen by now. One who is still here sees this one close. */
  sayIfAway?: string;
  /** False: the screen stays. */
  back?: boolean;
  /** Tells whoever opened the screen. */
  callBack?: () => void;
  /** Tells all who listen, such as the list that shows the record. */
  event?: string;
  payload?: unknown;
}

/** What follows a success, always in this order: it is said, the screen closes, and the others hear of it. */
export const finish = (
  page: BaseCommPage,
  {say, sayIfAway, back = true, callBack, event, payload}: Ending = {},
) => {
  const words = say || (!isShown(page) && sayIfAway);
  if (words) Method.showToast(words);
  if (back) leave(page);
  callBack?.();
  if (event) EventBus.getInstance().fireEvent(event, payload);
};

/** The last step of a run. A user who is on another screen by then has heard `told` from `accept`. */
export const finished =
  (told?: string): Step =>
  ({page}) => {
    finish(page, {say: isShown(page) ? told : ''});
    return true;
  };
