import type {Inputs} from '../../reply';

interface Wanted {
  /** Also a part of the number. */
  orderId?: string;
  /** YYYY-MM-DD; both days belong to it. */
  from?: string;
  to?: string;
}

/** The records of a waybill and a period. `time` names the field that tells when. */
export const matching = <Row extends Inputs>(rows: Row[], time: keyof Row, {orderId, from, to}: Wanted) =>
  rows.filter(row => {
    const day = String(row[time]).slice(0, 10);
    return (!orderId || row.orderId?.includes(orderId)) && (!from || day >= from) && (!to || day <= to);
  });
