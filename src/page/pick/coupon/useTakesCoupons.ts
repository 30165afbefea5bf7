import {UserType} from '../../common/login/UserType';
import {useChoice, useForm} from '../form/FormContext';
import {payeeIdOf} from '../form/PickForm';

/**
 * Whether a pick takes coupons and reductions along. Elsewhere they would lower a price of which the user is charged the
 * whole. They are his own: none goes with what he picks for somebody else.
 */
export const useTakesCoupons = () => {
  const {source, takesCoupons} = useForm();
  const payee = useChoice('payee', payeeIdOf);
  return source === 0 && !payee && (takesCoupons || UserType.isCarrier());
};
