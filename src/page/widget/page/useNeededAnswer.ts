import type {AnswerOptions} from './useAnswer';
import {type Asked, useAsked} from './useAsked';

/**
 * An answer without which a form can't be sent. If it is still missing at the press, `ask` asks once more, and then the
 * user hears why there is none.
 *
 *   const [fees, askForFees] = useNeededAnswer(orderId && new ReqFees({orderId}));
 */
export const useNeededAnswer = <Data extends object>(
  request: Asked<Data> | false | '' | undefined,
  {keeps = false, ...options}: AnswerOptions<Data> = {},
) => {
  const {latest, earlier, ask} = useAsked(request, options);
  return [keeps ? earlier : latest, ask] as const;
};
