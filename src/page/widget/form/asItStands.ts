import type {BaseCommPage} from '../page/BaseCommPage';
import type {Run, Step} from '../page/Run';
import {unlessChanged} from '../page/unlessChanged';

/**
 * A press holds by itself to what its screen tells as `entered`. This first step does so for anything else, such as an
 * amount in a sheet. `read` gives it, or undefined once the user has taken it back. `complete` tells him what is
 * missing, and waits for his pictures. It is asked again at the end, since he may have added one meanwhile.
 */
export const asItStands =
  <Form, Page extends BaseCommPage>(
    read: () => unknown,
    complete: Step<Form, Page> = () => true,
  ): Step<Form, Page> =>
  run => {
    const stands = unlessChanged(read);
    run.beforeSending = async () => (await complete(run)) && stands(run);
    return complete(run);
  };

/** Before something goes out by another way than the run: the host sends it, or the user confirms it in a sheet. */
export const stillStands = async <Form, Page extends BaseCommPage>(run: Run<Form, Page>) =>
  (await run.untilShown()) && (run.beforeSending?.(run) ?? true);
