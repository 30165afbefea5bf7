import {mayLocate} from '../../../core/device/locationGate';
import {Method} from '../../../core/Method';
import {ARRIVAL_REASON} from '../../common/waybill/arrivalReason';
import type {BaseCommPage} from '../../widget/page/BaseCommPage';
import type {Run, Step} from '../../widget/page/Run';

const locate = (run: Run<unknown, BaseCommPage>, refused: (message: string) => void) =>
  run.pause(() => mayLocate({opensSettings: true, reason: ARRIVAL_REASON, refused})).then(Boolean);

/** The phone may be located: a shipment counts only where the goods are. */
export const located: Step = run => locate(run, Method.showToast);

/** The same, with a dialog that tells how to allow it. */
export const locatedOrTold: Step = run => locate(run, message => run.page._showMsgDialog(message));
