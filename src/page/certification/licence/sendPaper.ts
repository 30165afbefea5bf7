import {Constant} from '../../../core/Constant';
import type {BaseResponse} from '../../../core/http/BaseResponse';
import {settled} from '../../../core/pause';
import type {BaseCommPage} from '../../widget/page/BaseCommPage';
import type {Exchange, ExchangeOptions} from '../../widget/page/exchange';
import {finish} from '../../widget/page/finish';
import type {Run} from '../../widget/page/Run';
import {isUnsent} from '../../widget/page/unsent';

/** Has all screens that show the papers of the user or of his vehicle load them anew. */
export const listenersOf = (page: BaseCommPage) => ({
  callBack: () => page._setResult(),
  event: Constant.event_certification_refresh,
  payload: {},
});

/** Has the other screens load the papers anew, while this one stays open. */
export const refreshOthers = (page: BaseCommPage) => finish(page, {back: false, ...listenersOf(page)});

/**
 * Has a paper saved. Undefined: the user knows why he is not done. It may have been saved all the same, so the other screens
 * must not show the old one.
 */
export const sendPaper = async <Data>(
  run: Pick<Run, 'send' | 'refuseChanged' | 'untilShown' | 'page'>,
  exchange: Exchange<BaseResponse<Data>>,
  options?: Pick<ExchangeOptions<BaseResponse<Data>>, 'lost'>,
) => {
  const {page} = run;
  const reply = await run.send(exchange, options);
  // The user may have changed something a moment ago.
  await settled();
  // What he has changed while it was being saved would go with the screen. If he has left, he hears of the success.
  const hasChanged = reply?.isSuccess() && isUnsent(page) && (await run.untilShown());
  if (reply && !hasChanged) return reply;
  if (hasChanged) await run.refuseChanged();
  refreshOthers(page);
  return undefined;
};
