import type {BaseResponse} from '../../../core/http/BaseResponse';
import {isHandled} from '../../../core/http/http';
import type {BaseCommPage} from '../../widget/page/BaseCommPage';
import {type Exchange, query} from '../../widget/page/exchange';

/**
 * What the user has stored before, or `none`: a refusal says that there is nothing. Undefined: it did not load, as the user
 * knows, and nothing may be saved over it.
 */
export const loadStored = async <Data>(
  page: BaseCommPage,
  exchange: Exchange<BaseResponse<Data>>,
  none: Data,
): Promise<Data | undefined> => {
  const reply = await query(exchange);
  if (!reply || !page.isUIWorking()) return undefined;
  if (isHandled(reply)) return reply.isSuccess() ? reply.data : none;
  page._showMsgDialog(reply.getMsg());
  return undefined;
};
