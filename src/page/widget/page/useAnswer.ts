import type {Asked} from './useAsked';
import {type AnswerOptions, useNeededAnswer} from './useNeededAnswer';

/**
 * What a section shows only if there is any. It asks once for each change of the service or of its inputs, and only the
 * latest answer counts; until that is there, it is undefined. Without a request it asks nothing.
 *
 *   const price = useAnswer(orderId && new ReqPrice({orderId, weight}), {also: payee});
 */
export const useAnswer = <Data extends object>(
  request: Asked<Data> | false | '' | null | undefined,
  options?: AnswerOptions<Data>,
) => useNeededAnswer(request, options)[0];
