import {OrderPickReactExtension} from '../../common/pick/OrderPickReactExtension';
import type {PickStep} from './Pick';

/** Whether the form still shows what he pressed for: he may have closed the wait overlay and chosen otherwise. */
export const unchanged: PickStep = run => run.form.isAccepted || run.form.form.sections.stillTaken(run);

/**
 * The back end books the order for the login: that has to be whom the form is for. In another role, a changed bid would
 * become a second one. Asked before the checks, before he signs, and before whatever is sent.
 */
export const role: PickStep = async run => {
  // Never back to a payee whom the user has given up.
  if (!(await unchanged(run))) return false;
  const {payee} = run.form;
  const login = await run.query(() => OrderPickReactExtension.ensurePickRole(payee));
  return Boolean(login) && unchanged(run);
};
