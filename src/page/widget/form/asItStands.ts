import type {BaseCommPage} from '../page/BaseCommPage';
import type {Step} from '../page/Run';
import {unlessChanged} from '../page/unlessChanged';

/**
 * A first step. A press holds by itself to what its screen tells as `entered`; this makes it hold to something else, too,
 * such as an amount in a sheet. `read` gives undefined once the user has taken it back.
 */
export const asItStands =
  <Form, Page extends BaseCommPage>(read: () => unknown): Step<Form, Page> =>
  run => {
    run.beforeSending(unlessChanged(read));
    return true;
  };

/**
 * A first step that tells the user what is missing, and waits for his pictures. It is taken again before anything goes out,
 * since he may have added one meanwhile: a request that is made only then takes it along.
 */
export const stillComplete =
  <Form, Page extends BaseCommPage>(complete: Step<Form, Page>): Step<Form, Page> =>
  run => {
    run.beforeSending(complete);
    return complete(run);
  };
