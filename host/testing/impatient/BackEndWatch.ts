import {http} from '../../../src/core/http/http';
import {Guard} from '../../../src/page/widget/page/Guard';
import {plainPath} from '../../backEnd/BackEnd';
import type {Faults} from '../../HostApp';
import {host} from '../host';
import type {Chance} from './Chance';

type Fate = Faults['network'] | 'silent';

/** One request that changes something. */
interface Change {
  path: string;
  body: string;
  outcome: 'open' | 'accepted' | 'refused' | 'lost';
  /** The screen that the user had before him, of all that he has opened. */
  visit: unknown;
  fate: Fate;
  since: number;
  settled?: number;
}

const FATES: Partial<Record<Fate, number>> = {
  refuses: 5,
  down: 2,
  rejects: 2,
  loses: 3,
  blank: 1,
  garbage: 1,
  nulls: 2,
  numbers: 2,
  silent: 1,
};

const UPLOADS = {down: 1, rejects: 1} as const;

/** Whether the app itself says that what it sends just now changes something. */
let isSubmit = false;

const {whileSending} = Guard.prototype;
Guard.prototype.whileSending = function (exchange, tellLost) {
  const begin = () => {
    isSubmit = true;
    try {
      return exchange();
    } finally {
      isSubmit = false;
    }
  };
  return whileSending.call(this, begin, tellLost) as ReturnType<typeof exchange>;
};

/** What changes something by its name, though the app may send it as a question. */
const CHANGING =
  /\/(add|save|update|modify|edit|del|remove|submit|confirm|cancel|apply|bind|unbind|pay|upload|create|insert|agree|refuse|reject|accept|commit|renew|release|revoke|withdraw)[^/]*$/;
const ASKING = /query|list|detail|info|ocr/i;

/** After that time the app counts an answer as lost, tells so, and lets the user try again. */
const FORGOTTEN_MS = 120_000;

/**
 * Requests that the user may repeat as often as he needs. A payment gets its number from the last of them, before any money
 * moves. Settings stay open after they are saved. An ID card goes out anew until its owner has been certified with it.
 */
const REPEATABLE =
  /IdCard$|verifyCode|check$|cacheClear$|urge|delistAfterPay$|saveCoordinate$|saveOrderListen$/i;

/** An order is taken, bid for, loaded and unloaded once, whatever else the form says by then. */
const ONCE = /delist|bid(ding|Order)?$|confirm|breach$/i;

/** Lets exchanges fare at random, and notes what becomes of those that change something. */
export class BackEndWatch {
  readonly changes: Change[] = [];
  /** What was sent though it must not be. */
  readonly repeated: string[] = [];
  /** What no answer came for yet. */
  private readonly silent: (() => void)[] = [];
  /** Until the user begins, and once he has ended, all is well. */
  private isCalm = true;

  constructor(
    private readonly chance: Chance,
    /** How many of the exchanges go wrong. */
    private readonly trouble: number,
    private readonly latest: number,
    private readonly visit: () => unknown,
  ) {
    const {module} = host;
    const {httpReuest} = module;
    module.httpReuest = (...exchange) =>
      this.exchange(plainPath(exchange[1] || exchange[0]), () => httpReuest(...exchange));
    const {someTime, nextFate} = this;
    host.faults = {
      garbage: false,
      get late() {
        return someTime();
      },
      get network() {
        return nextFate();
      },
    };
  }

  private someTime = () => {
    if (this.isCalm) return 0;
    const latest = this.isChange ? Math.max(this.latest, 5000) : this.latest;
    return this.chance.below(this.chance.happens(0.6) ? Math.min(400, latest) : latest);
  };

  /** How the exchange that is just being sent will fare. Without one it is an upload. */
  private fate?: Faults['network'];
  /** Whether that exchange changes something. Its answer may be later than others: that is when the user presses again. */
  private isChange = false;
  private nextFate = () =>
    this.fate ?? (!this.isCalm && this.chance.happens(this.trouble) ? this.chance.weigh(UPLOADS) : 'up');

  begin() {
    this.isCalm = false;
  }

  /** From now on all is well, and whatever was without an answer fails. */
  end() {
    this.isCalm = true;
    this.silent.forEach(fail => fail());
  }

  private async exchange(path: string, send: () => Promise<string>) {
    const isChange = isSubmit || (CHANGING.test(path) && !ASKING.test(path));
    const goesWrong = !this.isCalm && this.chance.happens(isChange ? 0.4 : this.trouble);
    const fates = isChange ? FATES : {...FATES, empty: 1};
    const fate = goesWrong ? this.chance.weigh(fates) : 'up';
    this.fate = fate === 'silent' ? 'loses' : fate;
    this.isChange = isChange;
    const answer = send();
    this.isChange = false;
    this.fate = undefined;
    const {body} = host.requests.at(-1)!;
    const change = isChange ? this.note(path, JSON.stringify(body), fate) : undefined;
    try {
      if (fate === 'silent') {
        answer.catch(() => {});
        await new Promise<void>(resolve => this.silent.push(resolve));
        throw new Error('timeout');
      }
      const text = await answer;
      if (change) change.outcome = outcomeOf(text);
      return text;
    } catch (failure) {
      if (change) change.outcome = 'lost';
      throw failure;
    } finally {
      if (change) change.settled = Date.now();
    }
  }

  private note(path: string, body: string, fate: Fate) {
    const visit = this.visit();
    const earlier = this.changes.filter(each => each.path === path);
    // What another change has undone in between may well be done again.
    const last = this.changes.filter(({outcome}) => outcome !== 'refused').at(-1);
    // Without the new record's id a form has to ask for it by a second try.
    const isKnown = last?.outcome === 'accepted' && last.fate !== 'nulls' && last.visit === visit;
    const known = ONCE.test(path) ? thingOf : String;
    const isSame = isKnown && last.path === path && known(last.body) === known(body);
    const isDone = isSame && !REPEATABLE.test(path);
    const isUnderWay = earlier.some(
      each =>
        each.outcome === 'open' &&
        each.since > Date.now() - FORGOTTEN_MS &&
        thingOf(each.body) === thingOf(body),
    );
    if (isUnderWay) this.repeated.push(`${path} while the first was under way: ${body}`);
    else if (isDone) this.repeated.push(`${path} after it was accepted: ${body}`);
    const change: Change = {path, body, outcome: 'open', visit, fate, since: Date.now()};
    this.changes.push(change);
    return change;
  }
}

/** What is changed: the user may have typed something else before a second try. */
const thingOf = (body: string) =>
  JSON.stringify(Object.entries(JSON.parse(body) ?? {}).filter(([name]) => /(id|ids|no|type)$/i.test(name)));

const outcomeOf = (text: string): Change['outcome'] => {
  try {
    const reply = JSON.parse(text);
    if (http.success(reply)) return 'accepted';
    return String(reply.code) === '200' && http.code(reply) ? 'refused' : 'lost';
  } catch {
    return 'lost';
  }
};
