import type {BaseResponse} from '../../../core/http/BaseResponse';
import {isHandled} from '../../../core/http/http';
import {type Exchange, type ExchangeOptions, query, quiet} from './exchange';

/** In milliseconds. The attempts end after a minute: a user who then still has no network opens the screen anew. */
const FIRST_PAUSE = 2000;
const LAST_PAUSE = 32_000;

/**
 * Repeats `attempt` after ever longer pauses until it succeeds: on the road the network comes and goes, and a form must not
 * stay without what it failed to load at first. Returns what ends that.
 */
export const tryAgain = (attempt: (isOver: () => boolean) => Promise<boolean>) => {
  let isOver = false;
  let waiting: ReturnType<typeof setTimeout> | undefined;
  const go = async (pause: number) => {
    const hasSucceeded = await attempt(() => isOver);
    if (!isOver && !hasSucceeded && pause <= LAST_PAUSE) {
      waiting = setTimeout(() => void go(pause * 2), pause);
    }
  };
  void go(FIRST_PAUSE);
  return () => {
    isOver = true;
    clearTimeout(waiting);
  };
};

/**
 * Asks until an answer comes. `take` gets the outcome of the first attempt, be it a failure, and later only an answer. Where
 * the user waits for the first attempt, give it other options than `quiet`.
 */
export const askAgain = <Data>(
  exchange: Exchange<BaseResponse<Data>>,
  take: (reply: BaseResponse<Data> | undefined) => void,
  first: ExchangeOptions = quiet,
) => {
  let isFirst = true;
  return tryAgain(async isOver => {
    const reply = await query(exchange, isFirst ? first : quiet);
    const isAnswered = Boolean(reply && isHandled(reply));
    if (!isOver() && (isAnswered || isFirst)) take(reply);
    isFirst = false;
    return isAnswered;
  });
};
