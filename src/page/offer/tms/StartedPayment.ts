import type {UIPickData} from '../../common/pick/UIPickData';

/**
 * A payment that may have taken the user's money. The last one for each order outlives the screen: a user who leaves
 * it, or whose payment app never answers, must not pay twice.
 */
export class StartedPayment {
  private static readonly all = new Map<string | undefined, StartedPayment>();

  static of = ({sourceId}: UIPickData) => StartedPayment.all.get(sourceId);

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
  }

  /** It never came to it. What became of the one before is still open. */
  undo() {
    this.end();
    this.earlier?.start();
  }

  /** It has failed, or the user knows whether the order is his. */
  end() {
    StartedPayment.all.delete(this.pick.sourceId);
  }
}
