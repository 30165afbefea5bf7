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
interface Kept extends Pick<StartedPayment, 'applyBatchNo' | 'order' | 'startedAt'> {
  earlier?: Kept;
}

/**
 * A payment that may have taken the user's money. The last one for each order outlives the screen: a user who leaves
 * it, or whose payment app never answers, must not pay twice. It outlives the app, too, since a phone short of memory ends
 * that while the user is in the payment app.
 */
export class StartedPayment {
  private static readonly all = new Map<string, StartedPayment>();

  /** The one that this user has begun for the order. */
  static of(pick: UIPickData) {
    const {all} = StartedPayment;
    const key = keyOf(pick);
    const kept = all.has(key) ? null : SafeJson.parse<Kept>(Method.getStringExtra(key));
    if (kept) all.set(key, StartedPayment.from(pick, kept));
    const payment = all.get(key);
    // The phone's clock may have been set back.
    return payment && Math.abs(Date.now() - payment.startedAt) < LONGEST_MS ? payment : undefined;
  }

  private static from(pick: UIPickData, {applyBatchNo, order, startedAt, earlier}: Kept) {
    const payment = new StartedPayment(pick, applyBatchNo, order, startedAt);
    payment.state = 'doubtful';
    if (earlier) payment.earlier = StartedPayment.from(pick, earlier);
    return payment;
  }

  /** "doubtful": no payment app will tell that it worked. Only the back end knows. */
  state: 'under way' | 'doubtful' | 'paid' = 'under way';
  private readonly key: string;
  /** It was in doubt, too, when the user chose to pay anew. */
  private earlier?: StartedPayment;

  constructor(
    pick: UIPickData,
    readonly applyBatchNo: string,
    /** What it is for: the user may have chosen another vehicle since. */
    readonly order = orderOf(pick),
    readonly startedAt = Date.now(),
  ) {
    this.key = keyOf(pick);
  }

  start() {
    this.earlier = StartedPayment.all.get(this.key);
    this.keep();
  }

  /** Nothing was paid by it. What became of the one before is still open. */
  undo() {
    this.end();
    this.earlier?.keep();
  }

  private keep() {
    StartedPayment.all.set(this.key, this);
    // Who has nothing to pay can ask for the order again.
    if (this.state !== 'paid') Method.putStringExtra(this.key, JSON.stringify(this));
  }

  /** The user knows whether the order is his. */
  end() {
    StartedPayment.all.delete(this.key);
    Method.removeStringExtra(this.key);
  }
}
