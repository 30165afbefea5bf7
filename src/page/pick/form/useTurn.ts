import {useRef} from 'react';
import {useForm} from './FormContext';
import {payeeIdOf} from './PickForm';

/**
 * Begins a choice that something has to be asked for. The answer tells whether it still counts: the user may have chosen
 * again, or another payee.
 */
export const useTurn = () => {
  const {choices, page} = useForm();
  const latest = useRef(0);
  return () => {
    const turn = ++latest.current;
    const payee = payeeIdOf(choices.now.payee);
    return () => page.isUIWorking() && turn === latest.current && payee === payeeIdOf(choices.now.payee);
  };
};
