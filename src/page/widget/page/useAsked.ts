import {useEffect, useRef, useState} from 'react';
import type {BaseRequest} from '../../../core/http/BaseRequest';
import type {BaseResponse} from '../../../core/http/BaseResponse';
import {askAgain} from './askAgain';
import {type ExchangeOptions, tellRefusal} from './exchange';
import type {Run} from './Run';

export type Asked<Data> = BaseRequest<object> & {request: () => Promise<BaseResponse<Data>>};

export interface AskedOptions<Data> {
  /** What else it depends on: a change of this asks again. */
  also?: unknown;
  /** For whom or what it is asked: `earlier` never gives an answer for another one. */
  of?: string;
  /** Without it, a refusal stays silent. */
  refused?: 'toast' | ((reply: BaseResponse<Data>) => void);
  /** Asks only once the inputs have stayed the same for that many milliseconds. */
  after?: number;
  /** Holds an entry for as long as the answer is awaited. */
  underWay?: Set<unknown>;
}

interface Answer<Data> {
  service?: unknown;
  inputs?: string;
  of?: string;
  data?: Data;
  /** The inputs to which there is no answer so far: the service has refused, or has not answered. */
  missing?: string;
}

/**
 * What a section asks the back end. Take the first of these that fits:
 *
 *   useAnswer         it is only shown
 *   useNeededAnswer   the press needs it, too
 *   useCurrentAnswer  on a pick or bid form: the answer depends on whom the user picks for
 *   useAsked          the section has to know that there is no answer
 *
 * Asks once for each change of the service or of its inputs. `latest` is the answer to what is asked now, `earlier`
 * that or the one before. `isMissing`: after an earlier one, the latest did not come. `ask` gets it at a press, if need be.
 */
export const useAsked = <Data extends object>(
  request: Asked<Data> | false | '' | null | undefined,
  {also, of, refused, after, underWay}: AskedOptions<Data> = {},
) => {
  const service = request ? request.constructor : undefined;
  const inputs = request ? JSON.stringify([request.params, also]) : undefined;
  const [answer, setAnswer] = useState<Answer<Data>>({});
  const asked = useRef<unknown[]>([]);
  /** Of two answers to the same question the first stays: the user may have chosen from it before the second arrives. */
  const take = (data?: Data) =>
    setAnswer(before => {
      const isKnown = before.service === service && before.inputs === inputs && before.missing !== inputs;
      if (isKnown && before.of === of) return before;
      if (data) return {service, inputs, of, data};
      // No earlier answer is shown, so nothing changes on the screen.
      return before.data ? {...before, missing: inputs} : before;
    });

  useEffect(() => {
    asked.current = [service, inputs];
    if (!request) return;
    const exchange = {};
    underWay?.add(exchange);
    let end = () => {};
    const ask = () => {
      end = askAgain(request, reply => {
        underWay?.delete(exchange);
        take(reply?.isSuccess() ? reply.data : undefined);
        if (reply && !reply.isSuccess() && refused) tellRefusal(undefined, reply, refused);
      });
    };
    const waiting = after === undefined ? undefined : setTimeout(ask, after);
    if (after === undefined) ask();
    return () => {
      end();
      clearTimeout(waiting);
      underWay?.delete(exchange);
    };
    // oxlint-disable-next-line react/exhaustive-deps -- the request is made anew on each render: service and inputs tell
  }, [service, inputs]);

  const earlier = service && answer.service === service && answer.of === of ? answer.data : undefined;
  const isMissing = answer.missing === inputs;
  const latest = answer.inputs === inputs && !isMissing ? earlier : undefined;
  const ask = async (run: Pick<Run, 'load'>, told?: ExchangeOptions<BaseResponse<Data>>) => {
    if (latest || !request) return latest;
    const data = await run.load(request, told);
    const [serviceNow, inputsNow] = asked.current;
    if (data && serviceNow === service && inputsNow === inputs) take(data);
    return data;
  };
  return {latest, earlier, isMissing, ask};
};
