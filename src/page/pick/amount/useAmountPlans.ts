import {ReqQueryPresetPlanByHugeOrderId, RsqQueryPresetPlanInfo} from '../../common/pick/presetPlans';
import {quiet} from '../../widget/page/exchange';
import {useAnswer} from '../../widget/page/useAnswer';
import {useNeededAnswer} from '../../widget/page/useNeededAnswer';
import type {PickRun} from '../check/Pick';
import {useForm} from '../form/FormContext';
import {QueryPlatformDispatchFeeTrialCalculation} from '../money/premium';
import {ReqQueryOrderInfoToDelistPage, ReqQueryPlatformSelectedPresetPlan} from './amountRequests';

interface AmountPlans {
  /** The loading dates that the platform has chosen: the user takes one of them, and with it the quantity. */
  platform?: RsqQueryPresetPlanInfo;
  /** Those that the shipper has set. */
  preset?: RsqQueryPresetPlanInfo;
  /** At the press: false if there are dates that the user has yet to see. */
  findPlans: (run: PickRun) => Promise<boolean>;
}

const UNKNOWN = new RsqQueryPresetPlanInfo();

const UNSEEN = '装货时间已更新，请选择后重新提交';

/**
 * The loading dates that the shipper has set. The `presetPlanType` of an order tells whether it may have any. Until it is
 * known that there are none, the quantity can't be given without a date.
 */
export const usePresetPlans = (types: string[]) => {
  const {order, record} = useForm();
  const {goods, hugeOrderId} = order;
  const type = goods?.presetPlanType ?? '';
  const {orderId} = record;
  const isOpen = Boolean(hugeOrderId) && type === '0';
  const [source, askForSource] = useNeededAnswer(isOpen && new ReqQueryOrderInfoToDelistPage({orderId}));
  const isPreset = isOpen ? source?.presetPlanType === '2' : Boolean(hugeOrderId) && types.includes(type);
  const plans = useAnswer(isPreset && new ReqQueryPresetPlanByHugeOrderId({hugeOrderId}));
  const areNone = plans?.plans.length === 0;
  const findDates = async (run: PickRun) => {
    const found = source ?? (await askForSource(run, quiet));
    return found === source || found?.presetPlanType !== '2' || run.refuse(UNSEEN);
  };
  return {preset: isPreset && !areNone ? (plans ?? UNKNOWN) : undefined, findDates};
};

/** The loading dates of a batch order, if it has any. */
export const useAmountPlans = (): AmountPlans => {
  const {order, record} = useForm();
  const {waybill, isBatch, hugeOrderId} = order;
  const {orderId} = record;

  const key = hugeOrderId || waybill?.yardId || orderId;
  const [plans, askForPlans] = useNeededAnswer(
    isBatch && new ReqQueryPlatformSelectedPresetPlan({hugeOrderId: key}),
  );
  const [trial, askForTrial] = useNeededAnswer(
    isBatch && new QueryPlatformDispatchFeeTrialCalculation({orderId}),
  );
  const platformOf = (info = plans, fees = trial) =>
    info?.plans.length && fees?.platformSelectedFlag === '1' ? info : undefined;
  const platform = platformOf();
  const {preset, findDates} = usePresetPlans(['', '1', '2']);
  const findPlans = async (run: PickRun) => {
    const found = platformOf(await askForPlans(run, quiet), await askForTrial(run, quiet));
    if (found) return Boolean(platform) || run.refuse(UNSEEN);
    return findDates(run);
  };

  return {platform, preset, findPlans};
};
