import {useRef} from 'react';
import {useForm} from './FormContext';
import {payeeIdOf, type PickForm} from './PickForm';

const begin = ({choices, page}: PickForm, turns: {latest: number}) => {
  const turn = ++turns.latest;
  const payee = payeeIdOf(choices.now.payee);
  return () => page.isUIWorking() && turn === turns.latest && payee === payeeIdOf(choices.now.payee);
};

/**
 * Begins a choice that something has to be asked for. The answer tells whether it still counts: the user may have chosen
 * again, or another payee.
 */
export const useTurn = () => {
  const form = useForm();
  const turns = useRef({latest: 0});
  return () => begin(form, turns.current);
};

/** The same for a sheet that is about to open. A tap on another row, too, ends it: two sheets would lie over each other. */
export const useOpening = () => {
  const form = useForm();
  return () => begin(form, form.openings);
};
