import {Method} from '../../../core/Method';
import type {UIPickData} from '../../common/pick/UIPickData';

/** A phone short of memory ends the app while the user is in the payment app: the host keeps the number. */
const keyOf = ({sourceId}: UIPickData) => `tms_payment_${Method.getLogin().userId}_${sourceId}`;

/**
 * A payment that may have taken the user's money. The last one for each order outlives the screen: a user who leaves
 * it, or whose payment app never answers, must not pay twice.
 */
export class StartedPayment {
  private static readonly all = new Map<string | undefined, StartedPayment>();

  static of(pick: UIPickData) {
    const known = StartedPayment.all.get(pick.sourceId);
    const applyBatchNo = !known && Method.getStringExtra(keyOf(pick));
    if (!applyBatchNo) return known;
    const payment = new StartedPayment(pick, applyBatchNo);
    payment.state = 'doubtful';
    return payment;
  }

  /** "doubtful": the payment app says that it failed, but only the back end knows. */
  state: 'under way' | 'doubtful' | 'paid' = 'under way';
  private earlier?: StartedPayment;

  constructor(
    /** What it is for: the user may have chosen another vehicle since. */
    readonly pick: UIPickData,
    readonly applyBatchNo: string,
  ) {}

  start() {
    this.earlier = StartedPayment.of(this.pick);
    StartedPayment.all.set(this.pick.sourceId, this);
    // Where nothing is left to pay, the next press tells whether the order is his.
    if (this.state !== 'paid') Method.putStringExtra(keyOf(this.pick), this.applyBatchNo);
  }

  /** It never came to it. What became of the one before is still open. */
  undo() {
    this.end();
    this.earlier?.start();
  }

  /** It has failed, or the user knows whether the order is his. */
  end() {
    StartedPayment.all.delete(this.pick.sourceId);
    Method.removeStringExtra(keyOf(this.pick));
  }
}
