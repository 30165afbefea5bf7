import {Method} from '../../../core/Method';
import type {EVehicle} from '../../common/pick/EVehicle';
import {UIPickData} from '../../common/pick/UIPickData';
import type {PickPayee} from '../../common/pick/pickRole';
import type {Run, Step} from '../../widget/page/Run';
import type {EOilInfo} from '../energy/EOilInfo';
import type {Charges} from '../money/Charges';
import type {FormFire} from '../form/PickEvents';
import type {PickOrder} from '../order/PickOrder';

/** What the checks need of the form on which the button was pressed. */
interface PressedForm {
  /** 0 a pick, 1 a bid, 2 the settings for automatic picks. */
  readonly source: 0 | 1 | 2;
  readonly order: PickOrder;
  readonly record: UIPickData;
  readonly choices: {
    now: {
      vehicle?: EVehicle;
      config?: EOilInfo;
    };
    seen: {charges: Charges};
  };
  /** For whom the user picks or bids. */
  readonly payee: PickPayee;
  readonly sections: {stillHolds: PickStep};
  readonly fire: FormFire;
  /** Asks these sections. */
  checked: (names: ('calm' | 'fee' | 'energySave')[]) => PickStep;
  /** The user leaves to pay what this attempt lacks. */
  keepAttempt: (premium?: Premium) => void;
}

/** The user offers the shipper more than his price, for some hours. */
export interface Premium {
  amount: string;
  hours: string;
  /** What the platform keeps of the higher price. */
  fee: string;
}

/** What one press takes through the checks: the form as it stood, to which its sections add when they are asked. */
export class Pick {
  readonly record = new UIPickData();
  /** For whom the user pressed. */
  payee: PickPayee = {};
  /** The prices that the form showed at the tap. */
  readonly charges: Charges;
  position: {longitude?: string; latitude?: string} = {};
  /** The user has overridden a warning, and is not asked about the next one. */
  isWarned = false;
  /** Once the order is taken, the remaining steps go by the deal, whatever the form shows. */
  isAccepted = false;
  /** The earnest money that the deal freezes. */
  bondMoney = '';

  constructor(
    readonly pressed: PressedForm,
    readonly premium?: Premium,
  ) {
    this.charges = {...pressed.choices.seen.charges};
    this.begin();
  }

  /** Takes over what the form shows. */
  begin() {
    const {record, payee, choices} = this.pressed;
    Object.assign(this.record, record, {oilStatus: choices.now.config?.oilStatus});
    this.payee = payee;
  }

  get isBid() {
    return this.pressed.source === 1;
  }

  get vehicleId() {
    return this.record.vehicle?.vehicleId ?? '';
  }

  get plateNumber() {
    return this.record.vehicle?.plateNumber ?? '';
  }

  /** Who will drive; nobody while a carrier picks for himself. */
  get driverId() {
    return this.record.driverUser?.getCarrierId();
  }

  /** The quantity of a batch order; a single one goes whole. */
  get batchWeight() {
    return this.record.batchType ? this.record.bacthWeight : undefined;
  }

  /** The carrier drives for a vehicle owner. Read anew each time: the role may have changed. */
  drivesForOwner() {
    return Boolean(Method.getLogin().carrierBossId);
  }
}

export type PickRun = Run<Pick>;
export type PickStep = Step<Pick>;

/** Steps for some picks only. */
export const when =
  (test: (pick: Pick) => boolean, ...steps: PickStep[]): PickStep =>
  run =>
    !test(run.form) || run.go(steps);
