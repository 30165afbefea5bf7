import {useEffect, useState} from 'react';
import {Method} from '../../../core/Method';
import {amount} from '../../../core/utils/NumUtil';
import {countsVehicles, isOwnDate, type Plan} from '../../common/pick/presetPlans';
import {
  demandedWeight,
  NO_LIMIT,
  ReqDepositInfoBatchGoods,
  ReqQueryPresetHugeOrderConfig,
} from '../../pick/amount/amountRequests';
import {excessOver} from '../../pick/amount/WeightRow';
import {useOtherOwner} from '../../pick/form/events';
import {useCheck, useChoice, useForm, useFormAnswer, useTaken} from '../../pick/form/FormContext';

/** The loading dates that the shipper has set. */
export interface BidPlans {
  /** There are some: the user chooses one, and with it how much he loads. */
  arePreset: boolean;
  choose: (now: {heavy: string; most: string}, take: (plan: Plan, heavy: string) => void) => void;
}

/** How much of a batch order the bid is for, and on which of its loading dates. */
export const useBidAmount = ({arePreset, choose}: BidPlans) => {
  const {order, record, choices, fire} = useForm();
  const {isBatch, cargoCategory, unit} = order;
  const {orderId} = record;
  const {heavy = '', carrierBidingMoney} = useChoice('amount');
  const [plan, setPlan] = useState<Plan>();
  const [refusal, setRefusal] = useState<string>();

  const demanded = demandedWeight(useChoice('demands'));
  const fixed = isBatch && demanded;
  const Limit = arePreset && !isOwnDate(plan) ? ReqQueryPresetHugeOrderConfig : ReqDepositInfoBatchGoods;
  const limit = useFormAnswer(
    isBatch && new Limit({orderId, cargoCategory, heavy: heavy || order.weight, carrierBidingMoney}),
    {keeps: true},
  );
  const most = limit?.carrierMaxWeightOrVolume || NO_LIMIT;

  const change = (next: string) => {
    setRefusal(undefined);
    fire('event_order_heavy_change', {...choices.now.amount, heavy: next});
  };
  useEffect(() => {
    if (fixed) fire('event_order_heavy_change', {...choices.now.amount, heavy: fixed});
  }, [choices, fire, fixed]);
  // Another payee has other limits.
  useOtherOwner(() => {
    if (!isBatch || fixed) return;
    setPlan(undefined);
    change('');
  });

  const choosePlan = () =>
    choose({heavy, most}, (chosen, weight) => {
      setPlan(chosen);
      if (!fixed) change(weight);
    });

  useTaken(plan?.planId);
  useCheck('amount', (pick, run) => {
    if (isBatch && !(amount(heavy) > 0)) {
      Method.showToast('请输入报价吨位');
      setRefusal('请输入预计承载吨位');
      return false;
    }
    // It may have been typed before the limit was known.
    const excess = isBatch && !fixed && !countsVehicles(plan) && excessOver(most, heavy, unit);
    if (excess) {
      setRefusal(excess);
      return false;
    }
    if (arePreset && !plan && order.isPlanWanted) return run.refuse({msg: '请选择发货计划', ok: '我知道了'});
    if (isBatch) pick.bacthWeight = heavy;
    pick.planId = plan?.planId || undefined;
    pick.orderPlanFlag = plan?.planId ? '2' : plan || arePreset ? '3' : '1';
    return true;
  });

  return {
    plan,
    choosePlan,
    isPolicyCargo: limit?.isPolicyCargo === '0',
    /** For the `WeightRow`. */
    row: {
      isFixed: Boolean(fixed),
      most,
      refusal,
      unit,
      value: heavy,
      onChange: change,
      onPress: arePreset ? choosePlan : undefined,
    },
  };
};
