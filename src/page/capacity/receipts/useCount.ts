import {useState} from 'react';
import {useAnswer} from '../../widget/page/useAnswer';
import type {Asked} from '../../widget/page/useAsked';

/** A count that stands over a list, and what asks for it: to be called whenever the rows load anew. */
export const useCount = <Data extends object>(request: Asked<Data>) => {
  const [asked, setAsked] = useState(0);
  const count = useAnswer(asked > 0 && request, {also: asked, keeps: true});
  return [count, () => setAsked(before => before + 1)] as const;
};
