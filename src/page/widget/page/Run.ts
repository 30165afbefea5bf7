import type {ReactNode} from 'react';
import {whenAppIsLeft} from '../../../core/device/leaveApp';
import {reportError} from '../../../core/errorReport';
import {BaseResponse} from '../../../core/http/BaseResponse';
import type {ResultData} from '../../../core/http/ResultData';
import {Method} from '../../../core/Method';
import {isOpen} from '../../../core/navigation/closeScreen';
import {isInFront} from '../../../core/navigation/inFront';
import {openPage} from '../../../core/navigation/openPage';
import type {DataOf, ScreenName} from '../../../core/navigation/ScreenName';
import {waitSwitch} from '../../../core/overlay/waitOverlay';
import {endPause, settled} from '../../../core/pause';
import {DONE, REFUSED} from '../../../core/words';
import type {BaseCommPage} from './BaseCommPage';
import type {Question} from './DialogBuilder';
import {
  answerOrLoss,
  dataOf,
  type Exchange,
  type ExchangeOptions,
  isShown,
  isUnclear,
  query,
  tellLoss,
  tellRefusal,
  tellUnclear,
} from './exchange';
import {enteredOn, Guard} from './Guard';
import {unlessChanged} from './unlessChanged';
import {asSent} from './unsent';
import {untilShown} from './whenBack';

/** True: go on. False: it ends here, and the user knows why. */
export type Step<Form = unknown, Page extends BaseCommPage = BaseCommPage> = (
  run: Run<Form, Page>,
) => boolean | Promise<boolean>;

type Options<Answer> = Omit<ExchangeOptions<Answer>, 'indicator'>;

interface SendOptions<Answer> extends Options<Answer> {
  /** The message of a success that comes without one. */
  done?: string;
  /** Refusals on which the caller acts. Some services send their codes where a gateway sends its numbers. */
  codes?: string[];
  /** Runs once the answer is there, or lost: often only the lists beneath then tell how things stand. */
  onSent?: () => void;
}

/**
 * The one way from a press to its result, for whatever changes something: money, orders, uploads, deletions. It takes a
 * list of steps through checks, questions and the request itself.
 *
 *   confirm = () => Run.start(this, `receive ${detailId}`, [located, weightRight, receive], new Receipt());
 *
 *   const weightRight: Step<Receipt> = async run => {
 *     const check = await run.load(new ReqWeight({weight: run.form.weight}));
 *     return check?.differs === '1' ? run.ask({msg: check.resultMsg, cancel: '重新输入'}) : Boolean(check);
 *   };
 *   const receive: Step<Receipt> = async run => {
 *     const done = await run.submit(new ReqReceive(run.form), {lost: '收货提交异常,请重试！'});
 *     return Boolean(done) && run.accept('确认卸货成功！', [showSuccess]);
 *   };
 *
 * - Call `start` first in the handler, before any `await`: it takes the lock.
 * - The key names what must not happen twice, from whatever screen. What is typed has no place in it.
 * - A newer press under the same key ends the run and its open question, and so does leaving the screen. While something is
 *   being sent, a press only tells the user to wait.
 * - A run that has ended asks, sends and tells nothing more: all its answers are "no".
 * - Nothing is sent once the user has changed what the page tells as `entered`: he is told to press again. Of what he changes
 *   after that he hears as the form closes.
 */
export class Run<Form = unknown, Page extends BaseCommPage = BaseCommPage> {
  /** The user has left, or pressed anew: the run asks, sends and tells nothing more. */
  isOver = false;
  /** Something went out and was not accepted yet: whatever fails from now on may hide a success. */
  private hasSent = false;
  /** The user left while something was being sent. He is still told the outcome, by a toast. */
  private wasLeftSending = false;
  private lastLooks: Step<Form, Page>[] = [];
  /** As it stood on the page at the press. */
  private readonly entered?: string;
  /** What the user may still change while it is being sent. Sections of a form and groups of pictures add theirs. */
  readonly shown = [() => this.page?.entered?.()];
  private readonly wait = waitSwitch();
  private closeQuestion?: () => void;

  /** For a button on the row of a list give that `row`: once a reload has replaced it, a press begins anew. */
  static async start<Form, Page extends BaseCommPage>(
    page: Page,
    key: string,
    steps: Step<Form, Page>[],
    form?: Form,
    row?: object,
  ) {
    const guard = Guard.of(key);
    if (guard.givesUpWaiting()) return false;
    if (guard.isSending()) {
      guard.run?.showWait();
      Method.showToast('上一次操作还在处理中，本次操作未提交，请稍候。');
      return false;
    }
    if (guard.wasTappedBeforeAnswer()) return false;
    guard.run?.end();
    const place = row ?? page;
    const {form: pressed, steps: due} = (place && guard.restFor(place)) ?? {form, steps};
    return new Run<Form, Page>(page, pressed as Form, guard, place).toEnd(due as Step<Form, Page>[]);
  }

  private constructor(
    readonly page: Page,
    /** What is checked and sent, as it stood at the press: the user types on. */
    readonly form: Form,
    private readonly guard: Guard,
    /** Where the button stands. */
    private readonly place: object,
  ) {
    this.entered = enteredOn(page);
    if (page?.entered) this.beforeSending(unlessChanged(() => page.entered?.()));
  }

  private async toEnd(steps: Step<Form, Page>[]) {
    this.guard.run = this;
    const leave = () => {
      this.wasLeftSending = this.guard.isSending();
      this.end();
    };
    const forgetPage = this.page?.whenLeft(leave);
    const forgetApp = whenAppIsLeft(() => {
      if (this.page && isInFront(this.page.props)) leave();
    });
    this.showWait();
    try {
      return await this.go(steps);
    } catch (fault) {
      reportError(fault);
      if (this.hasSent) tellUnclear();
      else if (!this.isOver) this.page._showMsgDialog();
      return false;
    } finally {
      this.end();
      forgetPage?.();
      forgetApp();
      if (this.guard.run === this) this.guard.run = undefined;
    }
  }

  /** For the guard alone. */
  end() {
    this.isOver = true;
    this.wait.off();
    this.closeQuestion?.();
  }

  /** For the guard alone: the user may have tapped the overlay away. */
  showWait() {
    this.wait.on();
  }

  /** Whether the user has tapped the overlay away, and may be changing what the press was for. */
  isUncovered() {
    return !this.wait.isOn();
  }

  /** Further steps, for what depends on an answer. */
  async go(steps: Step<Form, Page>[]) {
    for (const step of steps) {
      if (this.isOver || !(await step(this))) return false;
    }
    return !this.isOver;
  }

  // ---- What the user is asked and told ----

  /**
   * True: the user goes on. A user who has opened another screen above this one is asked when he comes back: he might take
   * it for a question about that screen.
   */
  async ask(question: Question) {
    return Boolean(await this.askBy(() => this.page.ask(question, this.holdQuestion)));
  }

  /** A sheet of one's own; his answer, or undefined. See `askView` of the page. */
  askView<Answer>(draw: (give: (answer?: Answer) => void) => ReactNode) {
    return this.askBy(() => this.page.askView(draw, this.holdQuestion));
  }

  private holdQuestion = (close: () => void) => {
    this.closeQuestion = close;
  };

  /** Tells the user why the press ends here. */
  async refuse(question: Question | string) {
    const told: Question = {...(typeof question === 'string' ? {msg: question} : question)};
    if (!told.views) told.msg ||= REFUSED;
    if (this.isOver) this.tellWhoIsAway(told.msg);
    else await this.withoutWait(() => this.page.ask(told, this.holdQuestion));
    return false;
  }

  /** Ends the press because the user has changed something since. He is told so on the screen where he has changed it. */
  async refuseChanged(told = '您刚修改了内容，请确认后重新提交') {
    return (await this.untilShown()) && this.refuse(told);
  }

  /** Tells by a sheet of the caller's own why the press ends here. A user who has left the screen hears `told` instead. */
  async refuseView(told: string | null | undefined, draw: (give: () => void) => ReactNode) {
    if (this.isOver) this.tellWhoIsAway(told);
    else await this.withoutWait(() => this.page.askView(draw, this.holdQuestion));
    return false;
  }

  /** Opens a screen that goes on only by its callback, such as a signature. True once that was called. */
  async through<Name extends ScreenName>(screen: Name, data: DataOf<Name>) {
    const went = await this.askBy(
      () =>
        new Promise<boolean>(resolve => {
          // The user may come back without a signature. But the callback, too, may come just after the screen has closed.
          const returned = this.page.props.navigation.addListener('focus', () => {
            returned();
            setTimeout(resolve, 500, false);
          });
          openPage(screen, data, {callBack: () => resolve(true)});
        }),
    );
    return went === true;
  }

  /** For whatever else the user has to answer: permissions, screens of the host. He is asked as by `ask`. */
  async askBy<Answer>(answer: () => Promise<Answer>) {
    return (await this.untilShown()) ? this.withoutWait(answer) : undefined;
  }

  /** The wait overlay is down meanwhile. */
  private async withoutWait<Answer>(answer: () => Promise<Answer>) {
    if (this.isOver) return undefined;
    this.wait.off();
    const given = await answer();
    if (this.isOver) return undefined;
    this.wait.on();
    return given;
  }

  // ---- Exchanges ----

  /**
   * A last look, taken before anything goes out: the user may have closed the wait overlay and changed what he sees. The
   * newest comes first, since it may wait for his pictures, and he may change something meanwhile.
   */
  beforeSending(look: Step<Form, Page>) {
    this.lastLooks.unshift(look);
  }

  /** Takes the last looks for what is sent in another way than by `send`: by the host, or by a sheet. */
  async stillHolds() {
    return (await this.untilShown()) && this.go(this.lastLooks);
  }

  /** Asks for something, and gives the reply, be it a refusal. Undefined: no answer came, and the user knows. */
  async query<Answer>(exchange: Exchange<Answer>, options: Options<Answer> = {}) {
    if (this.isOver) return undefined;
    const lost = () => {
      if (!this.isOver) tellLoss(options.lost);
    };
    const reply = await query(exchange, {indicator: 'none', lost});
    return this.isOver ? undefined : reply;
  }

  /** Asks for something, and gives the data of a success. Undefined: the user has been told why there is none. */
  async load<Data>(exchange: Exchange<BaseResponse<Data>>, options: Options<BaseResponse<Data>> = {}) {
    const reply = await this.query(exchange, options);
    return reply && dataOf(this.page, reply, options);
  }

  /**
   * Changes something, and gives the reply, be it a refusal. Undefined: no answer came, which may hide a success. So the
   * user is sent to look first, and the next press may send again.
   */
  async send<Answer>(
    exchange: Exchange<Answer>,
    {lost, done = DONE, codes = [], onSent}: SendOptions<Answer> = {},
  ) {
    // Not by `go`: with no look to take, the request has to leave in this very turn.
    for (const look of this.lastLooks) if (!(await look(this))) return undefined;
    // The user may have pressed anew, or left, a moment ago.
    endPause();
    if (this.page && !isOpen(this.page.props)) this.end();
    if (this.isOver) return undefined;
    this.hasSent = true;
    const keepSent = this.page && asSent(this.page, this.shown);
    const tell = typeof lost === 'function' ? lost : () => tellUnclear(lost);
    const reply = await this.guard.whileSending(() => answerOrLoss(exchange, tell), tell);
    onSent?.();
    if (reply === undefined || reply === null) return undefined;
    if (reply instanceof BaseResponse && !codes.includes(String(reply.code)) && isUnclear(reply)) {
      if (lost) tell();
      else tellUnclear(reply.getMsg());
      return undefined;
    }
    if (reply instanceof BaseResponse && reply.isSuccess()) {
      (reply.data as ResultData).resultMsg ||= done;
      keepSent?.();
    }
    return reply;
  }

  /** Changes something, and gives the data of a success. Undefined: the user has been told why it did not succeed. */
  async submit<Data>(exchange: Exchange<BaseResponse<Data>>, options: SendOptions<BaseResponse<Data>> = {}) {
    const reply = await this.send(exchange, options);
    if (!reply || reply.isSuccess()) return reply?.data;
    tellRefusal(this.page, reply, options.refused ?? 'dialog');
    return undefined;
  }

  /**
   * Call this after a success, and give as `rest` what follows it. Should a part of that fail, a further press on the same form
   * or row does only the `rest`. A user who has left the screen, or has opened another one above it, hears `told`.
   */
  async accept(told: string | undefined, rest: Step<Form, Page>[]) {
    this.guard.keepRest(this.place, {steps: rest, form: this.form, entered: this.entered});
    this.hasSent = false;
    this.lastLooks = [];
    this.tellWhoIsAway(told);
    return this.go(rest);
  }

  // ---- A user who has gone to another screen ----

  /** The same as `untilShown` of a page, with the wait overlay down meanwhile. False also once the run is over. */
  async untilShown() {
    const {page} = this;
    // The user may have tapped his way to another screen, or pressed anew, a moment ago.
    await settled();
    if (isShown(page)) return !this.isOver;
    return Boolean(await this.withoutWait(() => untilShown(page)));
  }

  /** Opens the screen to which the press leads. A user who has gone on to another one meanwhile stays there. */
  async open<Name extends ScreenName>(screen: Name, data?: DataOf<Name>) {
    // The user may have tapped his way there a moment ago.
    await settled();
    const isHere = !this.isOver && isShown(this.page);
    if (isHere) openPage(screen, data);
    return isHere;
  }

  /**
   * Tells the outcome to a user who left while it was being sent, or who has opened another screen above this one. Otherwise
   * he sees it on the screen.
   */
  tellWhoIsAway(text?: string | null) {
    const isAway = this.isOver ? this.wasLeftSending : this.page && !isShown(this.page);
    if (isAway && text) Method.showToast(text);
  }
}

export interface SubmitOptions<Data> extends SendOptions<BaseResponse<Data>> {
  /** What comes first, such as a question. While an earlier change is on its way, a press does not even ask. */
  asked?: Step;
  /**
   * The row of a list on which the button stands. After a success it stands there until the list has loaded anew: till
   * then a further press sends nothing.
   */
  row?: object;
  /**
   * Loads the list anew once the row has changed, be it by an earlier press. A refused or lost change leaves the list
   * where it stands.
   */
  reload?: () => unknown;
}

/**
 * One request that changes something, guarded as a whole run. Undefined: the user has been told why it did not succeed.
 *
 *   const done = await submit(this, `fee claim ${orderId}`, new ReqAddClaim({orderId, money}));
 *   if (done) leave(this);
 */
export const submit = async <Data>(
  page: BaseCommPage | undefined,
  key: string,
  exchange: Exchange<BaseResponse<Data>>,
  {asked, row, reload, ...options}: SubmitOptions<Data> = {},
) => {
  let done: Data | undefined;
  const send: Step = async run => {
    done = await run.submit(exchange, options);
    return Boolean(done) && (!row || run.accept('', []));
  };
  const steps = asked ? [asked, send] : [send];
  // Without a screen nothing is asked, and a toast tells of a refusal.
  const hasChanged = await Run.start(page as BaseCommPage, key, steps, undefined, row);
  if (done || hasChanged) void reload?.();
  return done;
};
