import type {BaseResponse} from '../../../core/http/BaseResponse';
import {Method} from '../../../core/Method';
import {Notice} from '../../widget/Notice';
import type {BaseCommPage} from '../../widget/page/BaseCommPage';

export const CONSIGNEE_FIRST = '该运单需要收货人确认收货后，货主才能进行回单确认';

/** Why an earlier receipt was sent back, if it was. */
export const RejectReason = ({reason}: {reason: string}) => (
  <Notice refused text={reason && `回单打回原因：${reason}`} />
);

/** Tells of a refusal: one that names the customer service has a dialog of the host, which leads there. */
export const tellOfAccount = (page: BaseCommPage) => (reply: BaseResponse<object>) => {
  const message = reply.getMsg();
  if (Method.isShipAccountAbnormalMessage(message)) Method.showShipAccountAbnormalDialog(message);
  else page._showMsgDialog(message);
};
