import {useEffect, useRef} from 'react';
import type {SectionName} from '../form/PickForm';
import type {Premium} from '../check/Pick';
import {useForm} from '../form/FormContext';
import {OrderPickViewButton} from './OrderPickViewButton';
import {PremiumBidDialog} from './PremiumBidDialog';
import {useEstimate} from './useEstimate';

/** What has to be right before the user thinks about a price. */
const ASKED_FIRST: SectionName[] = ['payee', 'driver', 'vehicle', 'amount', 'time', 'prepay', 'agreements'];

/** The foot of a direct pick. Where the order allows it, the user may ask for more than its price. */
export const PremiumBidPickSection = () => {
  const form = useForm();
  const {order, record, params} = form;
  const estimate = useEstimate();
  // The checks may have had to ask for a part of it.
  const latest = useRef(estimate);
  useEffect(() => {
    latest.current = estimate;
  });

  const offerPremium = async () => {
    form.track('premium');
    let premium: Premium | undefined;
    await form.run([
      form.checked(ASKED_FIRST),
      async run => {
        premium = await run.askView<Premium>(give => (
          <PremiumBidDialog
            cargoCategory={order.cargoCategory}
            estimate={{...latest.current, price: latest.current.price || order.price}}
            orderId={record.orderId}
            onClose={give}
            onConfirm={give}
          />
        ));
        return true;
      },
    ]);
    if (premium) void form.submit(premium);
  };

  return (
    <OrderPickViewButton
      estimate={estimate}
      onPremiumBidPress={String(params.premiumBidEntry) === '1' ? offerPremium : undefined}
      onPress={() => void form.submit()}
    />
  );
};
