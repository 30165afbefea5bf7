import {Method} from '../../../core/Method';
import type {DataOf, ScreenName} from '../../../core/navigation/ScreenName';
import type {BaseCommPage} from './BaseCommPage';
import {isShown} from './exchange';
import type {Step} from './Run';

/** The outcome takes the place of the form, also beneath a screen that the user has opened above it. */
export const showInstead =
  <Name extends ScreenName>(screen: Name, outcome: DataOf<Name>): Step =>
  ({page}) => {
    page._openPageExit2(screen, outcome);
    return true;
  };

/**
 * After a single request: the outcome takes the place of the form. A user who is on another screen by now hears `told`,
 * as he does by `accept` of a run.
 */
export const tellAndShowInstead = <Name extends ScreenName>(
  page: BaseCommPage,
  told: string,
  screen: Name,
  outcome?: DataOf<Name>,
) => {
  if (!isShown(page)) Method.showToast(told);
  page._openPageExit2(screen, outcome);
};
