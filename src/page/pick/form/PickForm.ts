import {createRef, type ReactNode} from 'react';
import {Method} from '../../../core/Method';
import {settled} from '../../../core/pause';
import {taps} from '../../../core/usePress';
import {EAgreementType} from '../../common/agreement/EAgreementType';
import {UserType} from '../../common/login/UserType';
import type {EDriverUser} from '../../common/pick/EDriverUser';
import type {EVehicle} from '../../common/pick/EVehicle';
import type {MoneyWeightEvent} from '../../common/pick/MoneyWeightEvent';
import {OrderPickReactExtension} from '../../common/pick/OrderPickReactExtension';
import type {PickPayee} from '../../common/pick/pickRole';
import type {UIPickData} from '../../common/pick/UIPickData';
import type {FormHandle} from '../../widget/form/FormScroll';
import {CHANGED_MEANWHILE, FormSections} from '../../widget/form/FormSections';
import type {BaseCommPage} from '../../widget/page/BaseCommPage';
import type {Question} from '../../widget/page/DialogBuilder';
import {isShown} from '../../widget/page/exchange';
import {Run} from '../../widget/page/Run';
import type {RCorvelOrderInfo} from '../amount/amountRequests';
import {Pick, type PickRun, type PickStep, type Premium} from '../check/Pick';
import {role, unchanged} from '../check/role';
import type {CouponOffer} from '../coupon/CouponOffer';
import {pickDataFrom, PickOrder, type PickParams} from '../order/PickOrder';
import type {EOilInfo} from '../energy/EOilInfo';
import type {Charges} from '../money/Charges';
import type {EBondMoney} from '../money/EBondMoney';
import type {DiscountCard, DiscountCards} from '../protection/cargoRequests';
import {loginFor, type PayeeChoice} from '../payee/PayeeChoice';
import {ChoiceStore} from './ChoiceStore';
import {fire, type FormFire} from './PickEvents';
import {UnderWay} from './UnderWay';
import type {TrackedAction, Usage} from './usage';

/**
 * The sections that are asked at the press, in the common order, and where the form scrolls when one refuses, unless the
 * section sees to that itself.
 */
export const SECTIONS = {
  payee: 'top',
  order: 'top',
  driver: 'top',
  vehicle: 'top',
  price: 'top',
  amount: 'top',
  validity: undefined,
  arrival: undefined,
  time: 'top',
  /** Not a section, but a wait: the sections below depend on the answers to the choices above. */
  calm: undefined,
  energy: 'top',
  prepay: 'top',
  cargo: undefined,
  freight: undefined,
  personal: undefined,
  redMoney: undefined,
  entryNotice: 'end',
  agreements: 'end',
  fee: undefined,
  /** Asked by a step of its own, once the whole form is right. */
  energySave: undefined,
} as const;

/** Within this time a cheap phone has drawn an answer, and asked what follows from it. */
const CALM_MS = 150;
/** Done once the form shows what has just come. A press goes by that. */
export const untilDrawn = () => new Promise(resolve => setTimeout(resolve, CALM_MS));

/** An answer that never comes must not cost the driver his order. */
const PATIENCE_MS = 3000;

const ASKED_AT_PRESS = (Object.keys(SECTIONS) as SectionName[]).filter(name => name !== 'energySave');

export type SectionName = keyof typeof SECTIONS;
export type PickCheck = (record: UIPickData, run: PickRun) => boolean | Promise<boolean>;

export interface Choices {
  payee: PayeeChoice;
  driver?: EDriverUser;
  vehicle?: EVehicle;
  /** It carries other orders, too, and so cannot be exchanged. */
  sharedVehicle?: EVehicle;
  /** The vehicle of his earlier bid, where the form lets him choose none. */
  earlierVehicle?: EVehicle;
  amount: MoneyWeightEvent;
  /** What the shipper demands of the carrier. `OrderRoundTripCargoView` asks for it. */
  demands?: RCorvelOrderInfo;
  /** Which part of the freight the order pays as oil or gas. */
  config?: EOilInfo;
  /** Whether `config` is for what is chosen now. Otherwise the press has to ask. */
  isConfigLatest?: boolean;
  /** What the user takes beside the order, by the node of its agreements. A prepayment is missing until it is known. */
  services: Record<string, boolean>;
  bondMoney?: EBondMoney;
  /** What the protections tell of their coupons. */
  coupons: {cargo?: CouponOffer; personal?: CouponOffer; freight?: CouponOffer};
  /** The discount cards on offer, and the one that the user takes. */
  cards?: DiscountCards;
  card?: DiscountCard;
  /** The prices that the sections show. */
  charges: Charges;
  /** How many percent too much the vehicle would carry. */
  overload?: number;
  /** The order has loading dates, and none is chosen. */
  isPlanMissing?: boolean;
}

const {INSURANCE, OIL, PERSONAL, FREIGHT} = EAgreementType;
const NOTHING_TAKEN = {[INSURANCE]: false, [OIL]: false, [PERSONAL]: false, [FREIGHT]: false};

/** Whose role the form is in: '' is the user himself. */
export const payeeIdOf = ({boss, enterprise}: Choices['payee']) =>
  boss?.carrierBossId || enterprise?.ownerUserId || enterprise?.userId || '';

/** What makes one form out of the common one. */
export interface PickPlan {
  /** 0 a pick, 1 a bid, 2 the settings for automatic picks. It chooses texts and the names of usage records. */
  source?: 0 | 1 | 2;
  /** What the record begins with beside what the order tells. */
  seed?: Partial<UIPickData>;
  usage?: Usage;
  /** Its services have fields for the user's coupons, as otherwise only a carrier's have. */
  takesCoupons?: boolean;
  /** Runs before the sections are asked. */
  gate?: PickStep;
  /** The host tells of a payment, and the attempt that the user left for it goes on by itself. */
  resumesAfterPayment?: boolean;
  /** These sections are asked before the others. */
  asksFirst?: SectionName[];
  /** From the complete form to the result; put together at the press. */
  steps: (form: PickForm) => PickStep[];
}

/** An order of a shipper's own system may have only its number there until it is taken. */
const numberOf = ({orderId, sourceId}: UIPickData) => orderId || sourceId;

/** The host may have opened the form with an order that cannot be read. In the settings the user chooses one. */
const isKnown: PickStep = run =>
  run.form.pressed.source === 2 ||
  Boolean(numberOf(run.form.record)) ||
  run.refuse('订单信息有误，请返回后重试');

/** The order, the record and the choices of one pick or bid form, and the way from its button to the result. */
export class PickForm {
  private static newest?: PickForm;
  private attempt?: {premium?: Premium; shown: string};

  readonly source: 0 | 1 | 2;
  readonly order: PickOrder;
  /** What the order and the sections tell, as far as it is known before the press. */
  readonly record: UIPickData;
  readonly choices = new ChoiceStore<Choices>({
    payee: {},
    amount: {},
    services: NOTHING_TAKEN,
    coupons: {},
    charges: {},
  });
  readonly underWay = new UnderWay();
  /** Counts the sheets of all rows: only that of the last tap opens. */
  private readonly sheets = {latest: 0};
  private closeSheet?: () => void;
  private readonly choosing = new Map<SectionName, Promise<boolean>>();
  private latestRun?: PickRun;
  /** What the user has been told about licences. */
  readonly notices = new Set<string>();
  readonly scroll = createRef<FormHandle>();
  readonly sections = new FormSections(this.scroll);
  readonly openedAt = Date.now();
  private readonly unnamedPayee: PickPayee;

  constructor(
    readonly page: BaseCommPage,
    private readonly plan: PickPlan,
    readonly params: PickParams = page.getParams<PickParams>(),
  ) {
    this.source = plan.source ?? 0;
    this.order = new PickOrder(params);
    this.record = Object.assign(pickDataFrom(this.order, params), plan.seed);
    // Another bid may have another price, and a further load of a batch order another vehicle.
    if (this.source || this.record.batchType) page.isRepeatable = true;
    const earlier = this.record.actionAgain() ? Method.getLogin().carrierBossId : undefined;
    this.unnamedPayee = UserType.isCarrier() ? {bossUserId: earlier ?? ''} : {};
    const {bacthWeight: heavy, carrierBidingMoney} = this.record;
    if (heavy) this.choices.put({amount: {heavy, carrierBidingMoney}});
  }

  /** The form that the user has before him. */
  open() {
    const earlier = PickForm.newest;
    PickForm.newest = this;
    return () => {
      if (PickForm.newest === this) PickForm.newest = earlier;
    };
  }

  /**
   * Whom the form is for. Where no row names the payee, that is the carrier himself, but a user who bids again stays in
   * the role in which he opened the form. Other screens may change the login meanwhile.
   */
  get payee(): PickPayee {
    return this.sections.at('payee').length ? loginFor(this.choices.now.payee) : this.unnamedPayee;
  }

  /** Makes the login stand for the payee of this form. An empty answer: that failed, and the user has been told. */
  async nameOwnPayee() {
    // The user may have just chosen another one, for whom the login is being changed.
    await this.choosing.get('payee');
    return OrderPickReactExtension.ensurePickRole(this.payee);
  }

  isNewest = () => PickForm.newest === this;

  /** Tells the other sections, and no other form. */
  readonly fire: FormFire = (name, payload) => fire(name, payload, this);

  /** Begins anew with an order that is chosen on the form itself. The payee stays. */
  setOrder(order: Partial<UIPickData>) {
    Object.assign(this.record, order);
    this.choices.put({
      amount: {heavy: order.bacthWeight},
      vehicle: undefined,
      config: undefined,
      isConfigLatest: false,
      bondMoney: undefined,
      services: NOTHING_TAKEN,
    });
  }

  /** Tells that a service with agreements of its own is taken or left. */
  take(node: string, isTaken: boolean) {
    const {services} = this.choices.now;
    if (services[node] !== isTaken) this.choices.put({services: {...services, [node]: isTaken}});
  }

  get takesCoupons() {
    return this.plan.takesCoupons;
  }

  track(action: TrackedAction) {
    this.plan.usage?.(action, this);
  }

  /** A choice that is still being checked: a press waits for it. False: it can't be had, and the user has been told why. */
  choose(section: SectionName, choice: Promise<boolean>) {
    const drawn = choice.then(async isTaken => {
      await untilDrawn();
      return isTaken;
    });
    this.choosing.set(section, drawn);
    void drawn.finally(() => {
      if (this.choosing.get(section) === drawn) this.choosing.delete(section);
    });
  }

  /** Asks what a choice depends on. The wait overlay of a press that waits for the choice must not cover the question. */
  ask(question: Question) {
    const {latestRun} = this;
    return !latestRun || latestRun.isUncovered() ? this.page.ask(question) : latestRun.ask(question);
  }

  /** See `useTurn`. `turns` counts the choices of one kind. */
  beginTurn(turns: {latest: number}) {
    const {page, choices} = this;
    const turn = ++turns.latest;
    const payee = payeeIdOf(choices.now.payee);
    return () => page.isUIWorking() && turn === turns.latest && payee === payeeIdOf(choices.now.payee);
  }

  /**
   * Begins the sheet of a row, for which something has to be asked first. Call its `ask` only while it `isAwaited`: otherwise
   * it would lie over the sheet of another row, or over another screen. A sheet that is still open closes first: the user may
   * have added a vehicle in the host.
   */
  beginSheet() {
    const isLatest = this.beginTurn(this.sheets);
    const isAwaited = () => isLatest() && isShown(this.page);
    const ask = <Answer>(draw: (give: (answer?: Answer) => void) => ReactNode) => {
      this.closeSheet?.();
      return this.page.askView(draw, close => {
        this.closeSheet = close;
      });
    };
    return {isAwaited, ask};
  }

  submit = (premium?: Premium) => {
    this.track(premium ? 'premium' : 'pick');
    const {gate, steps} = this.plan;
    const chain: PickStep = run => run.go(steps(this));
    const begun = premium ? [] : [this.tracked('check')];
    return this.run(
      [...(gate ? [gate] : []), ...begun, this.checked(), this.tracked('complete'), chain],
      premium,
    );
  };

  private tracked =
    (action: TrackedAction): PickStep =>
    () => {
      this.track(action);
      return true;
    };

  /** The user leaves to pay what this attempt lacks. Without this, no payment makes `resume` go on. */
  keepAttempt(premium?: Premium) {
    if (this.plan.resumesAfterPayment) this.attempt = {premium, shown: this.shown()};
  }

  /** After a payment: goes on with the attempt that the user left for it, if he has this form before him. */
  resume() {
    const {attempt} = this;
    this.attempt = undefined;
    if (!attempt || !isShown(this.page)) return;
    if (attempt.shown === this.shown()) void this.submit(attempt.premium);
    else void this.run([run => run.refuse(CHANGED_MEANWHILE)]);
  }

  /** Any way through the form takes the same lock: an order is picked once. */
  run(steps: PickStep[], premium?: Premium) {
    // A user who presses something else here has given up the attempt that he left for a payment.
    this.attempt = undefined;
    const pick = new Pick(this, premium);
    return Run.start(this.page, `pick ${numberOf(this.record)}`, [isKnown, this.begin, ...steps], pick);
  }

  /** If the user presses while his last choice is still being checked, the press waits for it. */
  private begin: PickStep = async run => {
    this.latestRun = run;
    // Once the wait overlay is closed, the user may go on tapping, and a price may be half typed.
    const actions = () => JSON.stringify([taps.latest(), this.choices.now.amount]);
    const before = actions();
    while (this.choosing.size) {
      const choices = await Promise.all(this.choosing.values());
      if (choices.includes(false)) return false;
      // The user may have pressed anew a moment ago, which is no change.
      await settled();
      if (run.isUncovered() && actions() !== before) return run.refuse(CHANGED_MEANWHILE);
      run.form.begin();
    }
    this.sections.begin(run, role);
    return true;
  };

  /** Asks the sections one after the other; one that the form doesn't show passes. */
  checked =
    (names: Iterable<SectionName> = new Set([...(this.plan.asksFirst ?? []), ...ASKED_AT_PRESS])): PickStep =>
    run =>
      // While a section asks the back end, the user may type on: price and fee would not belong together.
      run.go([this.sections.checked(...names), unchanged]);

  /**
   * A user who presses right after typing an amount would send the coupons proposed for the earlier one. The answer to one
   * question may lead a section to the next, so the press waits until nothing has been asked for a moment.
   */
  settle: PickCheck = async (_record, {form: {charges}}) => {
    const end = Date.now() + PATIENCE_MS;
    while (!this.underWay.isCalmFor(CALM_MS) && Date.now() < end) {
      await new Promise(resolve => setTimeout(resolve, CALM_MS / 4));
    }
    // The user can't decline this fee, so a price that came after his tap counts, too. All else needs a price at the tap.
    charges.dispatch ??= this.choices.now.charges.dispatch;
    return true;
  };

  /** What the user goes by when he presses. */
  shown = () => {
    const {payee, driver, vehicle, amount} = this.choices.now;
    const {heavy, carrierBidingMoney} = amount;
    return JSON.stringify([
      numberOf(this.record),
      payeeIdOf(payee),
      driver?.getCarrierId(),
      vehicle?.vehicleId,
      heavy,
      carrierBidingMoney,
      // Another choice is about to take the place of the one shown.
      this.choosing.size,
    ]);
  };
}
