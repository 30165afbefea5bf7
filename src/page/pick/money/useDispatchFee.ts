import {useFallback} from '../../widget/page/useFallback';
import type {PickRun} from '../check/Pick';
import {useCurrentAnswer, useForm} from '../form/FormContext';
import {
  PlatformDispatchFeeTrialCalculationDto,
  type QueryPlatformDispatchFeeTrialCalculation,
} from './premium';
import {useCharge} from './useCharge';

/**
 * What the platform keeps of the freight. There is no `request` as long as the fee depends on something that the user has
 * yet to enter.
 */
export const useDispatchFee = (
  request: QueryPlatformDispatchFeeTrialCalculation | false | undefined | '',
) => {
  const {source} = useForm();
  const {shown: trial, ask} = useCurrentAnswer(request);
  const fee = trial?.getDispatchMoney();
  const isSeen = useCharge('dispatch', fee);
  const none = new PlatformDispatchFeeTrialCalculationDto();
  const orNone = useFallback(none);

  /** The fee for this press; undefined if it can't be had. */
  const findTrial = async (run: PickRun) => {
    if (!request) return none;
    // For a setting, the answer also tells whether the order can have one. The other forms can do without it.
    return source === 2 ? ask(run) : orNone(told => ask(run, told));
  };
  /** Undefined also when the user has yet to see the fee. */
  const askTrial = async (run: PickRun) => {
    const found = await findTrial(run);
    return found && (await isSeen(run, found.getDispatchMoney())) ? found : undefined;
  };
  return {trial, fee: fee ?? '', findTrial, isSeen, askTrial};
};
