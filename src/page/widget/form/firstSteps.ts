import type {BaseCommPage} from '../page/BaseCommPage';
import type {Step} from '../page/Run';
import {unlessChanged} from '../page/unlessChanged';

/**
 * A first step for what the page does not tell as `entered`, such as an amount in a sheet. It holds the press to what `read`
 * gives now: once that has changed, nothing is sent. Undefined means that the user has given up: then he is told nothing.
 */
export const holdTo =
  <Form, Page extends BaseCommPage>(read: () => unknown): Step<Form, Page> =>
  run => {
    run.beforeSending(unlessChanged(read));
    // A press runs a moment after its tap, and the back key may have closed the sheet in between.
    return read() !== undefined;
  };

/**
 * A first step that tells the user what is missing, and waits for his pictures. It runs again before anything is sent, since
 * he may have added a picture meanwhile: a request that is made only then includes it.
 */
export const stillComplete =
  <Form, Page extends BaseCommPage>(complete: Step<Form, Page>): Step<Form, Page> =>
  run => {
    run.beforeSending(complete);
    return complete(run);
  };
