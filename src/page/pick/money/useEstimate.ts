import {amount as numberOf} from '../../../core/utils/NumUtil';
import {ReqQueryOrderInfoToDelistPage} from '../amount/amountRequests';
import type {PickRun} from '../check/Pick';
import {useChoice, useCurrentAnswer, useForm} from '../form/FormContext';
import {calcPremiumFreight, QueryPlatformDispatchFeeTrialCalculation} from './premium';
import {useDispatchFee} from './useDispatchFee';

/** What the user will earn, as far as it is known. `atFirst` is the quantity before one is chosen. */
export const useEstimate = (atFirst?: string) => {
  const {order, record, source} = useForm();
  const {orderId} = record;
  const heavy = useChoice('amount', amount => amount.heavy) ?? atFirst;
  const {enterprise} = useChoice('payee');
  const isEnterprise = Boolean(enterprise);
  const {shown: info, ask: askInfo} = useCurrentAnswer(
    new ReqQueryOrderInfoToDelistPage({
      orderId,
      driverReplaceBigCarrierDelistFlag: isEnterprise ? '1' : '',
    }),
  );
  // The fee for a part of an order depends on how much that is.
  const isPart = order.isBatch || source === 2;
  const request = new QueryPlatformDispatchFeeTrialCalculation({orderId, heavy: isPart ? heavy : undefined});
  const {trial, fee, findTrial, isSeen, askTrial} = useDispatchFee((!isPart || heavy) && request);
  // The price that the order names is not for enterprises.
  const listed = isEnterprise ? undefined : order.price;
  const price = info ? info.priceForSelected : listed;
  const quantity = numberOf(heavy || order.weight);
  const freightType = record.freightType || info?.freightType || '';
  const askFreightType = async (run: PickRun) => record.freightType || (await askInfo(run))?.freightType;
  return {
    price,
    fee,
    findTrial,
    isFeeSeen: isSeen,
    askTrial,
    askFreightType,
    freightType,
    /** Only for a part of an order, where the quantity is sent. */
    heavy: isPart ? heavy : undefined,
    quantity: quantity > 0 ? quantity : 1,
    isEnterprise,
    isKnown: Boolean(trial),
    platformSelectedFlag: trial?.platformSelectedFlag,
    total: price && calcPremiumFreight(price, '0', freightType, quantity > 0 ? quantity : 1, fee),
  };
};

export type Estimate = ReturnType<typeof useEstimate>;
