import type {BaseResponse} from '../../../core/http/BaseResponse';
import {isHandled} from '../../../core/http/http';
import {type Exchange, type ExchangeOptions, query, quiet} from './exchange';

/** Milliseconds. A user who has no network after a minute of this opens the screen anew. */
const FIRST_PAUSE = 2000;
const LAST_PAUSE = 32_000;

/**
 * Tries, and again after ever longer pauses as long as `attempt` fails: on the road the network goes and returns, and a
 * form must not stay without what it failed to ask for when it was opened. The function given back ends it.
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
 * Asks until an answer comes. `take` gets the outcome of the first attempt, and after that an answer only. What the user
 * waits for has other options than `quiet` for the first attempt.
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
