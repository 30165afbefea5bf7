import {reportError} from '../../../core/errorReport';
import {BaseResponse} from '../../../core/http/BaseResponse';
import {isHandled} from '../../../core/http/http';
import {Method} from '../../../core/Method';
import {isOnTop} from '../../../core/navigation/inFront';
import {waitSwitch} from '../../../core/overlay/waitOverlay';
import {TextUtils} from '../../../core/utils/TextUtils';
import {REFUSED, NO_NETWORK} from '../../../core/words';
import type {BaseCommPage} from './BaseCommPage';
import {dateRows, nextMoment} from './rowAge';
import {tellUnsent} from './unsent';

/** A request as it stands, or whatever else answers: `() => Method.startPay(order)`. */
export type Exchange<Answer> = {request: () => Promise<Answer>} | (() => Promise<Answer>);

export interface ExchangeOptions<Answer = unknown> {
  /**
   * How the user is told of a refusal: by the screen's dialog, a toast or the host's dialog; or what is done in place of
   * that.
   */
  refused?: 'dialog' | 'toast' | 'host' | 'nothing' | ((reply: Answer) => void);
  /** What the user is told when no answer comes, or what is done in place of that. */
  lost?: string | (() => void);
  /** What shows that the app is busy. */
  indicator?: 'overlay' | 'host' | 'none';
}

/** For what the user can do without: nothing shows that it loads, and nothing tells that it did not come. */
export const quiet = {refused: 'nothing', lost: () => {}, indicator: 'none'} as const;

const indicators = {
  overlay: waitSwitch,
  /** The host's own. */
  host: () => ({on: Method.showLoading, off: Method.hideLoading}),
  none: () => ({on: () => {}, off: () => {}}),
};

/**
 * Asks for something, under the wait overlay, and gives the reply, be it a refusal. Undefined: no answer came in time, and
 * the user knows.
 */
export async function query<Answer>(
  exchange: Exchange<Answer>,
  {indicator = 'overlay', lost}: ExchangeOptions<Answer> = {},
) {
  const busy = indicators[indicator]();
  busy.on();
  try {
    return await answerOrLoss(inTime(exchange), lost);
  } finally {
    busy.off();
  }
}

/** Gives the answer, or tells the user that none came. It waits for as long as that takes. */
export async function answerOrLoss<Answer>(exchange: Exchange<Answer>, lost: ExchangeOptions['lost']) {
  try {
    return await answerOf(exchange);
  } catch (failure) {
    reportError(failure);
    tellLoss(lost);
    return undefined;
  }
}

export const tellLoss = (lost: ExchangeOptions['lost'] = NO_NETWORK) => {
  if (typeof lost === 'string') Method.showToast(lost);
  else lost();
};

/**
 * What a screen needs to show. Undefined: the user has been told why there is nothing; without a screen, by a toast.
 *
 *   const claim = await load(this, new ReqClaim({detailId}));
 *   if (claim) this.setState({claim});
 */
export async function load<Data>(
  page: BaseCommPage | undefined,
  exchange: Exchange<BaseResponse<Data>>,
  options: ExchangeOptions<BaseResponse<Data>> = {},
) {
  const reply = await query(exchange, options);
  return reply && dataOf(page, reply, options);
}

/** The data of a success. A refusal is told, unless the user has left: he no longer waits for it. */
export const dataOf = <Data>(
  page: BaseCommPage | undefined,
  reply: BaseResponse<Data>,
  {refused = 'dialog'}: ExchangeOptions<BaseResponse<Data>>,
) => {
  if (reply.isSuccess()) return reply.data;
  if (page?.isUIWorking() !== false) tellRefusal(page, reply, refused);
  return undefined;
};

export const tellRefusal = <Data>(
  page: BaseCommPage | undefined,
  reply: BaseResponse<Data>,
  refused: NonNullable<ExchangeOptions<BaseResponse<Data>>['refused']>,
) => {
  const message = reply.getMsg();
  if (typeof refused === 'function') refused(reply);
  else if (refused === 'dialog' && page) page._showMsgDialog(message);
  else if (refused === 'dialog' || refused === 'toast') Method.showToast(message || REFUSED);
  else if (refused === 'host') Method.showDialogToast(message || REFUSED);
};

const ask = <Answer>(exchange: Exchange<Answer>) =>
  typeof exchange === 'function' ? exchange() : exchange.request();

/** No exchange takes longer, not even one that uploads photos: the host has forgotten to answer. */
export const LONGEST_MS = 120_000;

/** Without an answer in this time an exchange counts as lost: neither a screen nor a press may wait for ever. */
const inTime =
  <Answer>(exchange: Exchange<Answer>): Exchange<Answer> =>
  () =>
    new Promise((resolve, reject) => {
      const end = setTimeout(reject, LONGEST_MS, new Error('The host has not answered'));
      void ask(exchange)
        .then(resolve, reject)
        .finally(() => clearTimeout(end));
    });

async function answerOf<Answer>(exchange: Exchange<Answer>) {
  const moment = nextMoment();
  const answer = await ask(exchange);
  if (answer instanceof BaseResponse) {
    if (saysNothing(answer)) throw new Error('A reply came without a code, or without data');
    dateRows([answer.dataArray, ...Object.values(answer.data ?? {})].flat(), moment);
  }
  return answer;
}

/** A reply of a service needs data, which tell whether the call went well. A failure of the gateway has only its code. */
const saysNothing = (reply: BaseResponse<unknown>) =>
  TextUtils.isEmpty(reply.code) || (isHandled(reply) && !reply.data && !reply.dataArray);

/**
 * A refusal carries the service's own code. The number of a gateway or of the phone's network may hide a success, while
 * its message as a rule asks for another try.
 */
export const isUnclear = (reply: BaseResponse<unknown>) =>
  isHandled(reply) ? TextUtils.isEmpty(reply.getCode()) : /^-?\d+$/.test(String(reply.code));

const LOOK_FIRST = '请先查看相关记录，确认没有成功后再重新操作。';
const UNKNOWN = '网络异常，暂时无法确认操作是否成功。';

export const unclearText = (words?: string | null) => `${words || UNKNOWN}\n${LOOK_FIRST}`;

/** The message stays until the user closes it, since it alone keeps him from paying twice. */
export const tellUnclear = (words?: string | null) => Method.showDialogToast(unclearText(words));

/** Whether the user still has this screen before him: a late answer must not close or replace another one. */
export const isShown = (page: BaseCommPage) => page.isUIWorking() && isOnTop(page.props);

/** Closes a form after a success. Beneath another screen, too: the user must not come back to it and send again. */
export const leave = (page: BaseCommPage) => {
  tellUnsent(page);
  if (page.isUIWorking()) page._goBack();
};
