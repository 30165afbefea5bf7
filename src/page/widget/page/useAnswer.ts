import {useEffect, useState} from 'react';
import type {BaseRequest} from '../../../core/http/BaseRequest';
import type {BaseResponse} from '../../../core/http/BaseResponse';
import {query, quiet} from './exchange';

export type Asked<Data> = BaseRequest<object> & {request: () => Promise<BaseResponse<Data>>};

export interface AnswerOptions<Data> {
  /** What else it depends on: a change of this asks again. */
  also?: unknown;
  /** Told of a refusal; without it, that stays silent. */
  refused?: (reply: BaseResponse<Data>) => void;
  /** An earlier answer stays until a new one is there, so that nothing flickers while the user types. */
  keeps?: boolean;
  /** Asks only once the inputs have stayed the same for so many milliseconds. */
  after?: number;
}

/**
 * What a section shows only if there is any. It asks once for each change of the request's inputs, and only the latest
 * answer counts; until that is there, it is undefined. Without a request it asks nothing.
 *
 *   const price = useAnswer(orderId && new ReqPrice({orderId, weight}), {also: payee});
 */
export const useAnswer = <Data extends object>(
  request: Asked<Data> | false | '' | null | undefined,
  {also, refused, keeps = false, after}: AnswerOptions<Data> = {},
) => {
  const inputs = request ? JSON.stringify([request.params, also]) : undefined;
  const [answer, setAnswer] = useState<{inputs?: string; data?: Data}>({});

  useEffect(() => {
    if (!request) return;
    let isLatest = true;
    const ask = async () => {
      const reply = await query(request, quiet);
      if (!isLatest || !reply) return;
      if (reply.isSuccess()) setAnswer({inputs, data: reply.data});
      else refused?.(reply);
    };
    const waiting = after === undefined ? undefined : setTimeout(ask, after);
    if (after === undefined) void ask();
    return () => {
      isLatest = false;
      clearTimeout(waiting);
    };
    // oxlint-disable-next-line react/exhaustive-deps -- the request is made anew at each drawing: its inputs tell
  }, [inputs]);

  return keeps || answer.inputs === inputs ? answer.data : undefined;
};
