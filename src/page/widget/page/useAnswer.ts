import {type Asked, type AskedOptions, useAsked} from './useAsked';

export interface AnswerOptions<Data> extends AskedOptions<Data> {
  /** An earlier answer of the service stays until a new one is there, so that nothing flickers while the user types. */
  keeps?: boolean;
}

/**
 * What a section shows only if there is any. It asks once for each change of the service or of its inputs, and only the
 * latest answer counts; until that is there, it is undefined. Without a request it asks nothing.
 *
 *   const price = useAnswer(orderId && new ReqPrice({orderId, weight}), {also: payee});
 */
export const useAnswer = <Data extends object>(
  request: Asked<Data> | false | '' | null | undefined,
  {keeps = false, ...options}: AnswerOptions<Data> = {},
) => {
  const {latest, earlier} = useAsked(request, options);
  return keeps ? earlier : latest;
};
