import {useEffect, useState} from 'react';
import {Method} from '../../../core/Method';
import {amount} from '../../../core/utils/NumUtil';
import {countsVehicles, type Plan} from '../../common/pick/presetPlans';
import {demandedWeight} from '../../pick/amount/amountRequests';
import {useWeightLimit} from '../../pick/amount/useWeightLimit';
import type {PickRun} from '../../pick/check/Pick';
import {usePickCheck, useChoice, useForm, useOtherOwner, useHeld} from '../../pick/form/FormContext';

/** The loading dates that the shipper has set. */
export interface BidPlans {
  /** There are some: the user chooses one, and with it how much he loads. */
  arePreset: boolean;
  /** At the press: false if there are some that the user has yet to see. */
  findDates?: (run: PickRun) => Promise<boolean>;
  choose: (now: {heavy: string; most: string}, take: (plan: Plan, heavy: string) => void) => void;
}

const allKnown = () => Promise.resolve(true);

/** How much of a batch order the bid is for, and on which of its loading dates. */
export const useBidAmount = ({arePreset, findDates = allKnown, choose}: BidPlans) => {
  const {order, choices, fire} = useForm();
  const {isBatch, unit} = order;
  const {heavy = '', carrierBidingMoney} = useChoice('amount');
  const [plan, setPlan] = useState<Plan>();
  const [refusal, setRefusal] = useState<string>();

  const demanded = useChoice('demands', demandedWeight);
  const fixed = isBatch && demanded;
  const {most, isPolicyCargo, excessAt} = useWeightLimit({
    heavy,
    carrierBidingMoney,
    hasDates: arePreset,
    plan,
  });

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

  useHeld(plan?.planId);
  usePickCheck('amount', async (pick, run) => {
    if (!(await findDates(run))) return false;
    if (isBatch && !(amount(heavy) > 0)) {
      Method.showToast('请输入报价吨位');
      setRefusal('请输入预计承载吨位');
      return false;
    }
    const excess = isBatch && !fixed && !countsVehicles(plan) && (await excessAt(run));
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
    isPolicyCargo,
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
