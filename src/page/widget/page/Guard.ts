import {taps} from '../../../core/usePress';
import {LONGEST_MS} from './exchange';
import {isRow, isRowOlder, isScreenOlder, nextMoment} from './rowAge';

/** What is left to do after a success, for a further press on the same form or row, and with which values. */
interface Rest {
  steps: unknown[];
  form: unknown;
  /** What stood on the form at the press. The user may have changed it while it was being sent. */
  entered?: string;
}

/** See `entered` of the page. */
export const enteredOn = (page?: {entered?: () => unknown}) => JSON.stringify(page?.entered?.());

/**
 * For a form that was opened before the success. It may show old photos, which must not replace the new ones, and what the
 * user has entered there was not part of that success.
 */
const outdated = (run: {refuse: (why: string) => Promise<boolean>}) =>
  run.refuse('上一次操作已成功，本次操作未提交。如需再次提交，请重新打开此页面。');

/** What is known of the exchanges under one key, such as `pick ${orderId}`, whatever screen has started them. */
export class Guard {
  private static readonly all = new Map<string, Guard>();

  static of(key: string) {
    const guard = Guard.all.get(key) ?? new Guard();
    Guard.all.set(key, guard);
    return guard;
  }

  /** Each test begins without a past. */
  static forgetAll() {
    Guard.all.clear();
  }

  /** The run under way. */
  run?: {end: () => void; showWait: () => void};
  private sendingSince?: number;
  private tellLost?: () => void;
  private tapAtLastAnswer = -1;
  private readonly rests = new WeakMap<object, Rest>();
  private accepted?: {place?: object; kind: unknown; rest: Rest; moment: number};

  isSending() {
    return this.sendingSince !== undefined;
  }

  /** Whether the answer can no longer come. It then counts as lost, the user is told so, and the key is free again. */
  givesUpWaiting() {
    const isLost = this.sendingSince !== undefined && Date.now() - this.sendingSince > LONGEST_MS;
    if (isLost) {
      this.sendingSince = undefined;
      this.tellLost?.();
    }
    return isLost;
  }

  /** A press runs some time after its tap. If the answer came in between, the user did not ask for the same again. */
  wasTappedBeforeAnswer() {
    return taps.handled() <= this.tapAtLastAnswer;
  }

  async whileSending<Answer>(exchange: () => Promise<Answer>, tellLost: () => void) {
    const start = Date.now();
    this.sendingSince = start;
    this.tellLost = tellLost;
    try {
      return await exchange();
    } finally {
      this.tapAtLastAnswer = taps.latest();
      // An answer after the longest time must not free the key for the exchange that has begun since.
      if (this.sendingSince === start) this.sendingSince = undefined;
    }
  }

  restFor(place: object) {
    const rest = this.rests.get(place) ?? this.restForEarlier(place);
    // If the user has entered something else since, that has to be sent.
    return rest && [undefined, rest.entered].includes(enteredOn(place)) ? rest : undefined;
  }

  /** For a row or a form that was there before the acceptance. */
  private restForEarlier(place: {isRepeatable?: boolean}) {
    if (!this.accepted) return undefined;
    const {place: row, kind, rest, moment} = this.accepted;
    const isMeant = row
      ? // The list may have loaded anew between the tap and the acceptance. Two rows may share a key.
        isRowOlder(place, moment) && JSON.stringify(place) === JSON.stringify(row)
      : // The user left the form while it was being sent, and has opened it again.
        isScreenOlder(place, moment) && place.constructor === kind;
    if (!isMeant) return undefined;
    return place.isRepeatable ? {...rest, steps: [outdated]} : rest;
  }

  keepRest(place: object, rest: Rest) {
    this.rests.set(place, rest);
    this.accepted = {
      place: isRow(place) ? place : undefined,
      kind: place.constructor,
      rest,
      moment: nextMoment(),
    };
  }
}
