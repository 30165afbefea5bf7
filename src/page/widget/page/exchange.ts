import {reportError} from '../../../core/errorReport';
import {BaseResponse} from '../../../core/http/BaseResponse';
import {isHandled} from '../../../core/http/http';
import {Method} from '../../../core/Method';
import {TextUtils} from '../../../core/utils/TextUtils';
import type {BaseCommPage} from './BaseCommPage';
import {taps} from './usePress';

const indicators = {
  overlay: {show: Method.showWaitDialog, hide: Method.hideWaitDialog},
  /** The host's own. */
  host: {show: Method.showLoading, hide: Method.hideLoading},
  none: {show: () => {}, hide: () => {}},
};

type Indicator = keyof typeof indicators;

interface ExchangeOptions {
  /** What shows that the app is busy. */
  indicator?: Indicator;
  /** What the user is told when no answer comes, or what is done in place of telling him. */
  lost?: string | (() => void);
}

/**
 * Runs an exchange that changes nothing, such as a load, under the wait overlay. The overlay comes down whatever
 * happens. When no answer comes, the user has been told, the failure is reported, and the result is undefined.
 *
 *   const reply = await waiting(() => new ReqOrderDetail({orderId}).request());
 *   if (reply?.isSuccess()) ...
 */
export async function waiting<Answer>(
  exchange: () => Promise<Answer>,
  {indicator = 'overlay', lost = '网络异常，请稍后重试！'}: ExchangeOptions = {},
): Promise<Answer | undefined> {
  const {show, hide} = indicators[indicator];
  show();
  try {
    return await answerOf(exchange).finally(hide);
  } catch (failure) {
    reportError(failure);
    if (typeof lost === 'string') {
      Method.showToast(lost);
    } else {
      lost();
    }
    return undefined;
  }
}

/** The same for what the user can do without: nothing shows that it loads, and he is not told when it does not come. */
export const quietly = <Answer>(exchange: () => Promise<Answer>) =>
  waiting(exchange, {indicator: 'none', lost: () => {}});

async function answerOf<Answer>(exchange: () => Promise<Answer>) {
  const answer = await exchange();
  if (answer instanceof BaseResponse && saysNothing(answer)) {
    throw new Error('A reply came without a code, or without data');
  }
  return answer;
}

/** Whether a call went well is told by its data, and after a failure of the gateway by the code alone. */
const saysNothing = (reply: BaseResponse<unknown>) =>
  TextUtils.isEmpty(reply.code) || (isHandled(reply) && !reply.data && !reply.dataArray);

/**
 * What a screen needs to show, loaded under the wait overlay. When it is undefined, the user has been told why.
 *
 *   const detail = await load(this, () => new ReqOrderDetail({orderId}).request());
 *   if (detail) this.setState({detail});
 */
export async function load<Data>(
  page: BaseCommPage,
  exchange: () => Promise<BaseResponse<Data>>,
  options?: ExchangeOptions,
): Promise<Data | undefined> {
  const reply = await waiting(exchange, options);
  if (reply?.isSuccess()) return reply.data;
  if (reply && page.isUIWorking()) page._showMsgDialog(reply.getMsg());
  return undefined;
}

const LOOK_FIRST = '请先查看相关记录，确认没有成功后再重新操作。';
const LOST = `网络异常，暂时无法确认操作是否成功。${LOOK_FIRST}`;

/** No exchange takes longer, not even one that uploads photos: the host has forgotten to answer. */
const LONGEST = 120_000;

interface SentExchange {
  indicator: Indicator;
  start: number;
  /** The latest tap when it ended; absent while it is under way. */
  lastTap?: number;
}

/** The last exchange for each key. */
const sent = new Map<string, SentExchange>();

/** Whether another exchange may start for the key. If not, the user has been told why. */
const mayStart = (key: string, tellLost: () => void) => {
  const last = sent.get(key);
  if (!last) return true;
  // A press runs some time after its tap. When the answer came in between, the user did not ask for the same again.
  if (last.lastTap !== undefined) return taps.handled() > last.lastTap;

  if (Date.now() - last.start > LONGEST) {
    sent.delete(key);
    tellLost();
  } else {
    // He has tapped the overlay away and tries again, perhaps with another amount.
    if (last.indicator === 'overlay') Method.showWaitDialog();
    Method.showToast('上一次操作还在处理中，本次操作未提交，请稍候。');
  }
  return false;
};

/**
 * The guard for every exchange that changes something: money, orders, uploads, deletions. There is one at a time for a
 * key, whatever screen or tap starts it; the overlay guards nothing, since a tap closes it. The key names what must not
 * happen twice, for example `withdraw` or `breach ${orderId}`.
 *
 *   const reply = await send(`breach ${orderId}`, () => new ReqBreach({orderId}).request());
 *   if (!reply) return; // no answer, or still under way: the user knows
 *
 * Ask the user before, never within: a dialog that the back key closes gives no answer, and the key stays taken. But
 * what the phone or the back end has to answer first, such as the position, belongs within, or two taps could pass one
 * after the other.
 *
 * A lost answer may hide a success. The key is free again all the same, or the user could not go on. What then keeps
 * him from paying twice is that he looks first: so the message stays until he closes it and sends him to the records,
 * and nothing is ever sent again by itself. A screen that can look for him does so in `lost`.
 */
export async function send<Answer>(
  key: string,
  exchange: () => Promise<Answer>,
  {indicator = 'overlay', lost = LOST}: ExchangeOptions = {},
): Promise<NonNullable<Answer> | undefined> {
  const tellLost = typeof lost === 'string' ? () => Method.showDialogToast(lost) : lost;
  if (!mayStart(key, tellLost)) return undefined;

  const current: SentExchange = {indicator, start: Date.now()};
  sent.set(key, current);
  const exchangeOnce = async () => {
    try {
      const answer = await exchange();
      if (answer === undefined || answer === null) throw new Error('An exchange ended without an answer');
      return answer;
    } finally {
      current.lastTap = taps.latest();
    }
  };
  const answer = await waiting(exchangeOnce, {indicator, lost: tellLost});
  if (lost === LOST && answer instanceof BaseResponse && isUnclear(answer)) {
    answer.advice = answer.getMsg() ? LOOK_FIRST : LOST;
  }
  return answer;
}

/**
 * A refusal carries the service's own code. The number of a gateway or of the phone's network may hide a success, while
 * its message as a rule asks for another try.
 */
const isUnclear = (reply: BaseResponse<unknown>) =>
  isHandled(reply) ? TextUtils.isEmpty(reply.getCode()) : /^-?\d+$/.test(String(reply.code));

/** Whether the user still has this screen before him: a late answer must not close or replace another one. */
export const isShown = (page: BaseCommPage) => page.isUIWorking() && page.props.navigation.isFocused();

/** Goes back after a success, unless the user has left the screen meanwhile. */
export const leave = (page: BaseCommPage) => {
  if (isShown(page)) page._goBack();
};
