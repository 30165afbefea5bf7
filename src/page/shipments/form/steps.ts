import {mayLocate} from '../../../core/device/locationGate';
import {Method} from '../../../core/Method';
import {ARRIVAL_REASON} from '../../common/waybill/arrivalReason';
import type {BaseCommPage} from '../../widget/page/BaseCommPage';
import {quiet} from '../../widget/page/exchange';
import type {Run, Step} from '../../widget/page/Run';
import type {FormPage} from './FormPage';

const locate = (run: Run<unknown, BaseCommPage>, refused: (message: string) => void) =>
  run.askBy(() => mayLocate({opensSettings: true, reason: ARRIVAL_REASON, refused})).then(Boolean);

/** The phone may be located: a shipment counts only where the goods are. */
export const located: Step = run => locate(run, Method.showToast);

/** The phone may be located; if not, a dialog tells how to allow it. */
export const locatedOrTold: Step = run => locate(run, message => run.page._showMsgDialog(message));

/**
 * When the form was opened, the phone may not have been allowed to tell where it is. The search may take long, so the form
 * is checked before: the user hears at once what is missing.
 */
export const positioned: Step<unknown, FormPage> = async run => {
  const {position} = run.page;
  if (!position.longitude) await run.query(position.find, quiet);
  return true;
};

/** For what is sent with the position of the press, or without any: then both are ''. */
export const positionOf = async <Form>(run: Run<Form, FormPage>) => {
  const {longitude = '', latitude = ''} = (await run.query(run.page.position.find, quiet)) ?? {};
  return {longitude, latitude};
};
