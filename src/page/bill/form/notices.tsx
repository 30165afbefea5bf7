import {Notice} from '../../widget/Notice';

export const CONSIGNEE_FIRST = '该运单需要收货人确认收货后，货主才能进行回单确认';

/** Why an earlier receipt was sent back, if it was. */
export const RejectReason = ({reason}: {reason: string}) => (
  <Notice refused text={reason && `回单打回原因：${reason}`} />
);
