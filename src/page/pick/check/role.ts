import {OrderPickReactExtension} from '../../common/pick/OrderPickReactExtension';
import type {PickStep} from './Pick';

/** Whether the form still shows what the user pressed for: he may have closed the wait overlay and chosen otherwise. */
export const unchanged: PickStep = run => run.form.isAccepted || run.form.pressed.sections.stillHolds(run);

/**
 * The back end books the order for the login, so that has to stand for the payee of the form. In another role, a changed bid
 * would become a second one. This step comes before the checks, before the user signs, and before anything is sent.
 */
export const role: PickStep = async run => {
  // The login must not go back to a payee whom the user has given up.
  if (!(await unchanged(run))) return false;
  const {payee} = run.form;
  const login = await run.query(() => OrderPickReactExtension.ensurePickRole(payee));
  return Boolean(login) && unchanged(run);
};
