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

/** A form whose agreements have been ticked. */
interface TickedPage extends BaseCommPage {
  checkIntegrity: boolean;
  form: {current: {scrollTo: (place: string) => void} | null};
}

export const AGREEMENTS = '协议';

/** Asked for also when there is nothing to read. */
export const ticked: Step<unknown, TickedPage> = ({page}) => {
  if (page.checkIntegrity) return true;
  Method.showToast('必须勾选我已阅读，才能确认发货');
  page.form.current?.scrollTo(AGREEMENTS);
  return false;
};
