import {OrderPickReactExtension} from '../../common/pick/OrderPickReactExtension';
import {when} from './Pick';

/** The back end books the order for the login: where a form has a payee row, that is whom the row named at this press. */
export const role = when(
  ({form}) => form.checks.has('payee'),
  async run => Boolean(await run.query(() => OrderPickReactExtension.ensurePickRole(run.form.payee))),
);
