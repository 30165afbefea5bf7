import {UserType} from '../../common/login/UserType';
import {useChoice, useForm} from '../form/FormContext';
import {payeeIdOf} from '../form/PickForm';

/**
 * Whether coupons and reductions go with the pick. Where they don't, the form must not lower a price that the user is
 * charged in full. They are his own: none goes with what he picks for somebody else.
 */
export const useTakesCoupons = () => {
  const {source, takesCoupons} = useForm();
  const payee = useChoice('payee', payeeIdOf);
  return source === 0 && !payee && (takesCoupons || UserType.isCarrier());
};
