import {Method} from '../../../core/Method';
import type {BaseCommPage} from '../../widget/page/BaseCommPage';

/** Tells of a refusal: one that names the customer service has a dialog of the host, which leads there. */
export const tellOfAccount = (page: BaseCommPage, message?: string | null) => {
  if (Method.isShipAccountAbnormalMessage(message)) Method.showShipAccountAbnormalDialog(message);
  else page._showMsgDialog(message);
};
