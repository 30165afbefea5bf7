import {OrderPickReactExtension} from '../../common/pick/OrderPickReactExtension';
import {CHANGED_MEANWHILE} from '../../widget/form/FormSections';
import type {PickStep} from './Pick';

/** Whether the form still shows what he pressed for: he may have closed the wait overlay and chosen otherwise. */
export const unchanged: PickStep = async run => {
  const {form, isAccepted} = run.form;
  if (isAccepted) return true;
  if (!(await form.sections.stillTaken(run))) return false;
  return run.form.isStillShown() || run.refuse(CHANGED_MEANWHILE);
};

/**
 * The back end books the order for the login: that has to be whom the form is for. In another role, a changed bid would
 * become a second one.
 */
export const role: PickStep = async run => {
  // Never back to a payee whom the user has given up.
  if (!(await unchanged(run))) return false;
  const {payee} = run.form;
  return Boolean(await run.query(() => OrderPickReactExtension.ensurePickRole(payee)));
};

/** What the user sees is what goes out, for whom he sees there. Asked before whatever is sent, and before he signs. */
export const asShown: PickStep = run => run.go([role, unchanged]);
