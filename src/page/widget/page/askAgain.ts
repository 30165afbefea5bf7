import type {BaseResponse} from '../../../core/http/BaseResponse';
import {isHandled} from '../../../core/http/http';
import {type Exchange, query, quiet} from './exchange';

/** Milliseconds. Who has no network after a minute of this opens the screen anew. */
const FIRST_PAUSE = 2000;
const LAST_PAUSE = 32_000;

/**
 * Asks quietly, and again after ever longer pauses as long as no answer comes: on the road the network goes and returns,
 * and a form must not stay without what it failed to ask for when it was opened. `take` gets the outcome of the first
 * attempt, and after that an answer only. The function given back ends it.
 */
export const askAgain = <Data>(
  exchange: Exchange<BaseResponse<Data>>,
  take: (reply: BaseResponse<Data> | undefined) => void,
) => {
  let isOver = false;
  let waiting: ReturnType<typeof setTimeout> | undefined;
  const ask = async (pause: number) => {
    const reply = await query(exchange, quiet);
    if (isOver) return;
    const isAnswered = reply && isHandled(reply);
    if (isAnswered || pause === FIRST_PAUSE) take(reply);
    if (!isAnswered && pause <= LAST_PAUSE) waiting = setTimeout(() => void ask(pause * 2), pause);
  };
  void ask(FIRST_PAUSE);
  return () => {
    isOver = true;
    clearTimeout(waiting);
  };
};
