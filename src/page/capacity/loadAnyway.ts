import type {BaseResponse} from '../../core/http/BaseResponse';
import {isHandled} from '../../core/http/http';
import type {BaseCommPage} from '../widget/page/BaseCommPage';
import {type Exchange, type ExchangeOptions, query, tellRefusal} from '../widget/page/exchange';

/** For a service whose refusals bring the record along: the user is told, and sees what there is. */
export const loadAnyway = async <Data>(
  page: BaseCommPage,
  exchange: Exchange<BaseResponse<Data>>,
  refused: NonNullable<ExchangeOptions<BaseResponse<Data>>['refused']> = 'dialog',
) => {
  const reply = await query(exchange);
  if (!reply) return undefined;
  if (!reply.isSuccess()) tellRefusal(page, reply, refused);
  return isHandled(reply) ? reply.data : undefined;
};
