import {isOwnDate, type Plan} from '../../common/pick/presetPlans';
import {quiet} from '../../widget/page/exchange';
import type {PickRun} from '../check/Pick';
import {useCurrentAnswer, useForm} from '../form/FormContext';
import {
  NO_LIMIT,
  type RBulkGoods,
  ReqDepositInfoBatchGoods,
  ReqQueryPresetHugeOrderConfig,
} from './amountRequests';
import {excessOver} from './WeightRow';

interface Quantity {
  heavy: string;
  /** What the user bids for it. */
  carrierBidingMoney?: string;
  /** The shipper has set loading dates, and this is the one that the user has chosen. */
  hasDates: boolean;
  plan?: Plan;
}

const mostOf = (limit?: RBulkGoods) => limit?.carrierMaxWeightOrVolume || NO_LIMIT;

/** How much of a batch order the user may take. It depends on how much he wants. */
export const useWeightLimit = ({heavy, carrierBidingMoney, hasDates, plan}: Quantity) => {
  const {order, record} = useForm();
  const {cargoCategory, isBatch, unit, weight} = order;
  const {orderId} = record;
  const Limit = hasDates && !isOwnDate(plan) ? ReqQueryPresetHugeOrderConfig : ReqDepositInfoBatchGoods;
  const {shown: limit, ask} = useCurrentAnswer(
    isBatch && new Limit({orderId, cargoCategory, heavy: heavy || weight, carrierBidingMoney}),
  );
  /** For the press: the user may have typed the quantity a moment ago. */
  const excessAt = async (run: PickRun) => excessOver(mostOf(await ask(run, quiet)), heavy, unit);
  return {most: mostOf(limit), isPolicyCargo: limit?.isPolicyCargo === '0', excessAt};
};
