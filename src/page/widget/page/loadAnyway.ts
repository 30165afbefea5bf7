import type {BaseResponse} from '../../../core/http/BaseResponse';
import {isHandled} from '../../../core/http/http';
import type {BaseCommPage} from './BaseCommPage';
import {dataOf, type Exchange, type ExchangeOptions, query} from './exchange';

/**
 * For records that may be refused: the user is told, and sees what came with the refusal, if only an empty record.
 * Undefined: no answer came.
 */
export const loadAnyway = async <Data>(
  page: BaseCommPage | undefined,
  exchange: Exchange<BaseResponse<Data>>,
  options: ExchangeOptions<BaseResponse<Data>> = {},
) => {
  const reply = await query(exchange, options);
  return reply && (dataOf(page, reply, options) ?? (isHandled(reply) ? reply.data : undefined));
};
