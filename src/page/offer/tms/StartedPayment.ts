import {Method} from '../../../core/Method';
import {SafeJson} from '../../../core/utils/SafeJson';
import type {UIPickData} from '../../common/pick/UIPickData';

/** After that a payment is over: if the order is still on offer, it has to be paid for again. */
const LONGEST_MS = 24 * 3600_000;

const keyOf = ({sourceId}: UIPickData) => `tms_payment_${Method.getLogin().userId}_${sourceId}`;

const orderOf = (pick: UIPickData) => ({
  orderId: pick.orderId,
  sourceId: pick.sourceId,
  modeType: pick.modeType,
  shareAddress: pick.shareAddress,
  consignorUserId: pick.consignorUserId,
  carrierMobile: pick.driverUser?.getCarrierMobile(),
  vehicleId: pick.vehicle?.vehicleId,
  plateNumber: pick.vehicle?.plateNumber,
});

/** What is needed of the JSON that the host keeps. */
type Kept = Pick<StartedPayment, 'applyBatchNo' | 'order' | 'startedAt'>;

/**
 * A payment that may have taken the user's money. It outlives the screen: a user who leaves it, or whose payment app never
 * answers, must not pay twice. It outlives the app, too, since a phone short of memory ends that while the user is in the
 * payment app.
 */
export class StartedPayment {
  /** By order, the last one first: the user may have paid anew while another one was in doubt. */
  private static readonly all = new Map<string, StartedPayment[]>();

  /** The last one that this user has begun for the order. */
  static of(pick: UIPickData): StartedPayment | undefined {
    const key = keyOf(pick);
    const payments = StartedPayment.all.get(key) ?? StartedPayment.kept(pick);
    // The phone's clock may have been set back.
    const recent = payments.filter(({startedAt}) => Math.abs(Date.now() - startedAt) < LONGEST_MS);
    StartedPayment.all.set(key, recent);
    return recent[0];
  }

  private static kept(pick: UIPickData) {
    const kept = SafeJson.parseArray<Kept>(Method.getStringExtra(keyOf(pick)));
    return kept.map(({applyBatchNo, order, startedAt}) => {
      const payment = new StartedPayment(pick, applyBatchNo, order, startedAt);
      payment.state = 'doubtful';
      return payment;
    });
  }

  /** "doubtful": no payment app will tell that it worked. Only the back end knows. "free": nothing was to pay. */
  state: 'under way' | 'doubtful' | 'paid' | 'free' = 'under way';
  private readonly key: string;

  constructor(
    pick: UIPickData,
    readonly applyBatchNo: string,
    /** What it is for: the user may have chosen another vehicle since. */
    readonly order = orderOf(pick),
    readonly startedAt = Date.now(),
  ) {
    this.key = keyOf(pick);
  }

  /** All for the same order, this one first. */
  get all(): StartedPayment[] {
    return [this, ...this.others];
  }

  private get others() {
    return (StartedPayment.all.get(this.key) ?? []).filter(each => each !== this);
  }

  start() {
    this.keep(this.all);
  }

  /** It has not brought the order. What became of the others is still open. */
  undo() {
    this.keep(this.others);
  }

  /** The order is the user's, and he knows. */
  end() {
    this.keep([]);
  }

  private keep(payments: StartedPayment[]) {
    StartedPayment.all.set(this.key, payments);
    // Where nothing was to pay, the user can ask for the order again.
    const charged = payments.filter(({state}) => state !== 'free');
    if (charged.length) Method.putStringExtra(this.key, JSON.stringify(charged));
    else Method.removeStringExtra(this.key);
  }
}
