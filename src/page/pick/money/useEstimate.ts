import {useEffect} from 'react';
import {amount as numberOf} from '../../../core/utils/NumUtil';
import {quiet} from '../../widget/page/exchange';
import {ReqQueryOrderInfoToDelistPage} from '../amount/amountRequests';
import type {PickRun} from '../check/Pick';
import {useChoice, useCurrentAnswer, useForm, useFormAnswer} from '../form/FormContext';
import {calcPremiumFreight, QueryPlatformDispatchFeeTrialCalculation} from './premium';

/** What the user will earn, as far as it is known. `atFirst` is the quantity before one is chosen. */
export const useEstimate = (atFirst?: string) => {
  const {choices, order, record} = useForm();
  const {orderId} = record;
  const {heavy = atFirst} = useChoice('amount');
  const {enterprise} = useChoice('payee');
  const isEnterprise = Boolean(enterprise);
  const info = useFormAnswer(
    new ReqQueryOrderInfoToDelistPage({
      orderId,
      driverReplaceBigCarrierDelistFlag: isEnterprise ? '1' : '',
    }),
    {keeps: true},
  );
  // The fee for a part of a batch order depends on how much that is.
  const isAsked = order.isBatch ? heavy : info;
  const request = new QueryPlatformDispatchFeeTrialCalculation({orderId, heavy});
  const {latest, shown: trial} = useCurrentAnswer(isAsked && request);
  const price = info ? info.priceForSelected : order.price;
  const quantity = numberOf(heavy || order.weight);
  const freightType = record.freightType || info?.freightType || '';
  const fee = trial?.getDispatchMoney() ?? '';
  useEffect(() => choices.put({dispatchFee: fee}), [choices, fee]);
  const askFee = async (run: PickRun) => {
    if (order.isBatch && !heavy) return fee;
    const now = latest ?? (await run.load(request, quiet));
    return now ? now.getDispatchMoney() : fee;
  };
  return {
    price,
    fee,
    /** The fee for what is picked at this press. */
    askFee,
    freightType,
    quantity: quantity > 0 ? quantity : 1,
    isEnterprise,
    isKnown: Boolean(trial),
    platformSelectedFlag: trial?.platformSelectedFlag,
    total: price && calcPremiumFreight(price, '0', freightType, quantity > 0 ? quantity : 1, fee),
  };
};

export type Estimate = ReturnType<typeof useEstimate>;
