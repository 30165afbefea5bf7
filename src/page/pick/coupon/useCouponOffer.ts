import {useEffect} from 'react';
import {useForm} from '../form/FormContext';
import type {CouponOffer} from './CouponOffer';

/** Tells the form what coupons a protection has, for the row that shows them. */
export const useCouponOffer = (service: 'cargo' | 'personal' | 'freight', offer: CouponOffer | undefined) => {
  const {choices} = useForm();
  const told = JSON.stringify(offer);
  useEffect(() => {
    const coupons = {...choices.now.coupons, [service]: told && (JSON.parse(told) as CouponOffer)};
    choices.put({coupons});
  }, [choices, service, told]);
};
