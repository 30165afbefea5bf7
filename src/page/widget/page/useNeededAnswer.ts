import {useState} from 'react';
import type {ExchangeOptions} from './exchange';
import type {Run} from './Run';
import {type AnswerOptions, type Asked, useAnswer} from './useAnswer';

/**
 * An answer without which a form can't be sent. If it is still missing at the press, `ask` asks once more, and then the
 * user hears why there is none.
 *
 *   const [fees, askForFees] = useNeededAnswer(orderId && new ReqFees({orderId}));
 */
export const useNeededAnswer = <Data extends object>(
  request: Asked<Data> | '' | undefined,
  options?: AnswerOptions<Data>,
) => {
  const first = useAnswer(request, options);
  const [later, setLater] = useState<Data>();
  const ask = async (run: Pick<Run, 'load'>, told?: ExchangeOptions) => {
    const found = request ? await run.load(request, told) : undefined;
    if (found) setLater(found);
    return found;
  };
  return [later ?? first, ask] as const;
};
