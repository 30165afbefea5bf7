import {type Asked, type AskedOptions, useAsked} from './useAsked';

export interface AnswerOptions<Data> extends AskedOptions<Data> {
  /** An earlier answer of the service stays until a new one is there, so that nothing flickers while the user types. */
  keeps?: boolean;
}

/**
 * An answer without which a form can't be sent. If it is still missing at the press, `ask` asks once more, and then the
 * user hears why there is none.
 *
 *   const [fees, askForFees] = useNeededAnswer(orderId && new ReqFees({orderId}));
 */
export const useNeededAnswer = <Data extends object>(
  request: Asked<Data> | false | '' | null | undefined,
  {keeps = false, ...options}: AnswerOptions<Data> = {},
) => {
  const {latest, earlier, ask} = useAsked(request, options);
  return [keeps ? earlier : latest, ask] as const;
};
