import {useFallback} from '../../widget/page/useFallback';
import type {PickRun} from '../check/Pick';
import {useCurrentAnswer, useForm} from '../form/FormContext';
import {
  PlatformDispatchFeeTrialCalculationDto,
  type QueryPlatformDispatchFeeTrialCalculation,
} from './premium';
import {useCharge} from './useCharge';

/**
 * What the platform keeps of the freight. There is no `request` as long as that depends on what the user has yet to
 * say.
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

  /** For what goes out at this press; undefined when there is none to be had. */
  const findTrial = async (run: PickRun) => {
    if (!request) return none;
    // Not every order can have a setting, which the answer tells. The others can do without it.
    return source === 2 ? ask(run) : orNone(told => ask(run, told));
  };
  /** Undefined also when the user has yet to see the fee. */
  const askTrial = async (run: PickRun) => {
    const found = await findTrial(run);
    return found && (await isSeen(run, found.getDispatchMoney())) ? found : undefined;
  };
  return {trial, fee: fee ?? '', findTrial, isSeen, askTrial};
};
