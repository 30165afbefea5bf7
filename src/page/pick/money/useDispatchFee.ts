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

  /** For what goes out at this press; undefined when the user has yet to see it, or there is none to be had. */
  const askTrial = async (
    run: PickRun,
    mayTake: (trial: typeof none) => Promise<boolean> | boolean = () => true,
  ) => {
    if (!request) return (await mayTake(none)) ? none : undefined;
    // Not every order can have a setting, which the answer tells. The others can do without it.
    const found = source === 2 ? await ask(run) : await orNone(told => ask(run, told));
    return found && (await mayTake(found)) && (await isSeen(run, found.getDispatchMoney()))
      ? found
      : undefined;
  };
  return {trial, fee: fee ?? '', askTrial};
};
