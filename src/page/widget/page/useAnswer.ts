import {useEffect, useState} from 'react';
import type {BaseRequest} from '../../../core/http/BaseRequest';
import type {BaseResponse} from '../../../core/http/BaseResponse';
import {askAgain} from './askAgain';
import {tellRefusal} from './exchange';

export type Asked<Data> = BaseRequest<object> & {request: () => Promise<BaseResponse<Data>>};

export interface AnswerOptions<Data> {
  /** What else it depends on: a change of this asks again. */
  also?: unknown;
  /** Without it, a refusal stays silent. */
  refused?: 'toast' | ((reply: BaseResponse<Data>) => void);
  /** An earlier answer of the service stays until a new one is there, so that nothing flickers while the user types. */
  keeps?: boolean;
  /** Asks only once the inputs have stayed the same for so many milliseconds. */
  after?: number;
  /** Holds an entry for as long as the answer is awaited. */
  underWay?: Set<unknown>;
}

/**
 * What a section shows only if there is any. It asks once for each change of the service or of its inputs, and only the
 * latest answer counts; until that is there, it is undefined. Without a request it asks nothing.
 *
 *   const price = useAnswer(orderId && new ReqPrice({orderId, weight}), {also: payee});
 */
export const useAnswer = <Data extends object>(
  request: Asked<Data> | false | '' | null | undefined,
  {also, refused, keeps = false, after, underWay}: AnswerOptions<Data> = {},
) => {
  const service = request ? request.constructor : undefined;
  const inputs = request ? JSON.stringify([request.params, also]) : undefined;
  const [answer, setAnswer] = useState<{service?: unknown; inputs?: string; data?: Data}>({});

  useEffect(() => {
    if (!request) return;
    const exchange = {};
    underWay?.add(exchange);
    let end = () => {};
    const ask = () => {
      end = askAgain(request, reply => {
        underWay?.delete(exchange);
        if (reply?.isSuccess()) setAnswer({service, inputs, data: reply.data});
        else if (reply && refused) tellRefusal(undefined, reply, refused);
      });
    };
    const waiting = after === undefined ? undefined : setTimeout(ask, after);
    if (after === undefined) ask();
    return () => {
      end();
      clearTimeout(waiting);
      underWay?.delete(exchange);
    };
    // oxlint-disable-next-line react/exhaustive-deps -- the request is made anew at each drawing: service and inputs tell
  }, [service, inputs]);

  const isOfService = !service || answer.service === service;
  return isOfService && (keeps || answer.inputs === inputs) ? answer.data : undefined;
};
