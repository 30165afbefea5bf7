import {Constant} from '../../../core/Constant';
import type {BaseResponse} from '../../../core/http/BaseResponse';
import type {BaseCommPage} from '../../widget/page/BaseCommPage';
import type {Exchange, ExchangeOptions} from '../../widget/page/exchange';
import {finish} from '../../widget/page/finish';
import type {Run} from '../../widget/page/Run';
import {asPressed} from '../../widget/page/unlessChanged';

/** Whoever shows the papers of the user or of his vehicle asks for them anew. */
export const listenersOf = (page: BaseCommPage) => ({
  callBack: () => page._setResult(),
  event: Constant.event_certification_refresh,
  payload: {},
});

interface PaperOptions<Answer> extends Pick<ExchangeOptions<Answer>, 'lost'> {
  /** Where the screen doesn't tell them as `entered`, since they may still arrive after the press. */
  photos?: () => unknown;
}

/**
 * Has a paper saved. Undefined: the user knows why he is not done. It may have been saved all the same: then the others must
 * not show the old one.
 */
export const sendPaper = async <Data>(
  run: Pick<Run, 'send' | 'refuseChanged' | 'untilShown' | 'page'>,
  exchange: Exchange<BaseResponse<Data>>,
  {photos, ...options}: PaperOptions<BaseResponse<Data>> = {},
) => {
  const {page} = run;
  const stands = asPressed(() => [page.entered?.(), photos?.()]);
  const reply = await run.send(exchange, options);
  // What the user has changed while it was being saved would go with the screen. If he has left, he hears of the success.
  const hasChanged = reply?.isSuccess() && !(await stands()) && (await run.untilShown());
  if (reply && !hasChanged) return reply;
  if (hasChanged) await run.refuseChanged();
  finish(page, {back: false, ...listenersOf(page)});
  return undefined;
};
