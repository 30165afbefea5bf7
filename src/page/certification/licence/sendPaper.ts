import {Constant} from '../../../core/Constant';
import type {BaseCommPage} from '../../widget/page/BaseCommPage';
import type {Exchange, ExchangeOptions} from '../../widget/page/exchange';
import {finish} from '../../widget/page/finish';
import type {Run} from '../../widget/page/Run';

/** Whoever shows the papers of the user or of his vehicle asks for them anew. */
export const listenersOf = (page: BaseCommPage) => ({
  callBack: () => page._setResult(),
  event: Constant.event_certification_refresh,
  payload: {},
});

/** Has a paper saved. That may have happened without an answer, too: then the others must not show the old one. */
export const sendPaper = async <Answer>(
  run: Pick<Run, 'send' | 'page'>,
  exchange: Exchange<Answer>,
  options?: Pick<ExchangeOptions<Answer>, 'lost'>,
) => {
  const reply = await run.send(exchange, options);
  if (!reply) finish(run.page, {back: false, ...listenersOf(run.page)});
  return reply;
};
