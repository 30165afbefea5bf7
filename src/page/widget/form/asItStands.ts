import {settled} from '../../../core/pause';
import type {BaseCommPage} from '../page/BaseCommPage';
import type {Step} from '../page/Run';

/**
 * The first step for a form without sections: it goes out only as it stands at the press. `read` gives what the
 * user has entered, or undefined once he has taken it back. `complete` tells him what is missing, and waits for his
 * pictures. It is asked again at the end, since he may have added one: what is sent takes those that are there by then.
 */
export const asItStands =
  <Form, Page extends BaseCommPage>(
    read: () => unknown,
    complete: Step<Form, Page> = () => true,
  ): Step<Form, Page> =>
  run => {
    const pressed = JSON.stringify(read());
    run.beforeSending = async () => {
      if (!(await complete(run))) return false;
      await settled();
      const now = read();
      if (now === undefined) return false;
      return JSON.stringify(now) === pressed || run.refuse('您刚修改了内容，请确认后重新提交');
    };
    return complete(run);
  };
