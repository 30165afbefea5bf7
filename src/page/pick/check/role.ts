import {OrderPickReactExtension} from '../../common/pick/OrderPickReactExtension';
import type {PickStep} from './Pick';

/**
 * The back end books the order for the login: where a form has a payee row, that is whom the row named at this press. A
 * bid without one stays in the role in which its form was opened: in another, a changed bid would become a second one.
 */
export const role: PickStep = async run => {
  const {form, payee, isBid} = run.form;
  const booked = form.checks.has('payee') ? payee : isBid && form.openedFor;
  if (!booked) return true;
  return Boolean(await run.query(() => OrderPickReactExtension.ensurePickRole(booked)));
};
