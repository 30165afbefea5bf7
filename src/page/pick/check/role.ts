import {OrderPickReactExtension} from '../../common/pick/OrderPickReactExtension';
import type {PickStep} from './Pick';

/**
 * The back end books the order for the login: where a form has a payee row, that is whom the row named at this press. In
 * another role, a changed bid would become a second one.
 */
export const role: PickStep = async run => {
  const {form, payee, isBid} = run.form;
  const booked = form.sections.at('payee').length ? payee : isBid && form.unnamedPayee;
  if (!booked) return true;
  return Boolean(await run.query(() => OrderPickReactExtension.ensurePickRole(booked)));
};
