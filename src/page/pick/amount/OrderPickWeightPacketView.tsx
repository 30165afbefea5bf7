/*
 * Settles one quantity for a batch order out of what the shipper demands or proposes, what the
 * user types and what a loading date brings. That quantity feeds the limit query, the events for
 * the rest of the form and the row on the screen. At the press the check looks up dates and limit
 * again before it fills in the pick. Days chosen by the platform replace the weight row
 * altogether.
 */
import {useEffect, useState} from 'react';
import {LanguageType} from '../../../core/language/LanguageType';
import {Method} from '../../../core/Method';
import {openPage} from '../../../core/navigation/openPage';
import {onEvent} from '../../../core/tracking/Tracking';
import {amount as numberOf} from '../../../core/utils/NumUtil';
import {countsVehicles, type Plan} from '../../common/pick/presetPlans';
import {usePickCheck, useChoice, useHeld, useForm, useOtherOwner} from '../form/FormContext';
import {demandedWeight} from './amountRequests';
import {PlatformSelectedPresetPlanView} from './PlatformSelectedPresetPlanView';
import {useAmountPlans} from './useAmountPlans';
import {useWeightLimit} from './useWeightLimit';
import {limitNote, WeightRow} from './WeightRow';

/** How much of a batch order the user takes, and on which of its loading dates. A single order goes whole. */
export const OrderPickWeightPacketView = () => {
  const {order, record, fire} = useForm();
  const {isBatch, unit, hugeOrderId, vehicleWeight, isCharter} = order;
  const {orderId} = record;
  const [typed, setTyped] = useState('');
  const [plan, setPlan] = useState<Plan>();
  const [refusal, setRefusal] = useState<string>();

  const {platform, preset, findPlans} = useAmountPlans();
  const fixed = useChoice('demands', demandedWeight);
  const guideWeight = numberOf(order.guideWeight) > 0 ? order.guideWeight : '';
  // While a date is due, typed text does not count: it belongs to the date it was entered with.
  const isDateMissing = Boolean(preset) && !plan;
  // A demand goes first, then the user's entry, then the proposal: with 30 proposed, a typed 31.5
  // gives 31.5, and clearing it gives 30 again.
  const own = fixed || (!isDateMissing && typed) || guideWeight;
  // The chosen day's weight goes before the one for the whole answer. Answers may hold numbers, so
  // the result is made a string.
  const amount = platform ? String(plan?.unitWeight || platform.vehicleWeight || own || vehicleWeight) : own;
  // Where one price holds for the whole vehicle, the user need not give a quantity: a full load counts.
  const taken = amount || (isCharter ? vehicleWeight : '');

  const {most, isPolicyCargo, excessAt} = useWeightLimit({heavy: amount, hasDates: Boolean(preset), plan});

  useEffect(() => {
    if (isBatch) fire('event_order_heavy_change', {heavy: taken});
  }, [fire, isBatch, taken]);
  useEffect(() => {
    if (platform) {
      const hasSelectedPlan = Boolean(plan?.planId);
      fire('event_platform_selected_plan_status', {isPlatformSelectedScene: true, hasSelectedPlan});
    }
  }, [fire, plan, platform]);
  // Another payee has other limits.
  useOtherOwner(() => {
    // These quantities do not come from typing and stay. With a proposal the date stays too, and
    // the quantity falls back to the proposal.
    if (platform || fixed) return;
    if (!guideWeight) setPlan(undefined);
    setTyped('');
  });

  const change = (text: string) => {
    setTyped(text);
    setRefusal(undefined);
    onEvent({pageId: 'OrderPickWeightPacketView', tableId: 'pick_detail_weight'});
  };
  const choosePlan = () =>
    openPage(
      'DetailLoadGoodsPage',
      {hugeOrderId, inputWeight: amount, carrierMaxWeightOrVolume: most},
      {
        callBack: (chosen: Plan, weight: string) => {
          setPlan(chosen);
          // Goes through the same path as typing, which also clears an earlier refusal.
          change(weight);
        },
      },
    );

  useHeld(plan?.planId);
  usePickCheck('amount', async (pick, run) => {
    if (!isBatch) {
      pick.orderPlanFlag = '1';
      return true;
    }
    // Has to come first: dates that turn up only now stop the pick, so that the user sees them
    // before anything is sent.
    if (!(await findPlans(run))) return false;
    if (platform && !plan?.planId) {
      Method.showToast('请选择装货时间');
      return false;
    }
    if (!(numberOf(taken) > 0)) {
      Method.showToast('请填写预计承载吨位');
      setRefusal('请输入承运吨位');
      return false;
    }
    // A quantity that the shipper or a date with whole vehicles has set is not the user's own.
    const isOwn = !platform && !fixed && amount !== guideWeight && !countsVehicles(plan);
    // The limit on the screen may belong to an earlier quantity, so it is asked for again with the
    // present one.
    const excess = isOwn && (await excessAt(run));
    if (excess) {
      Method.showToast(excess);
      setRefusal(excess);
      return false;
    }
    // Reached without a date when a demand, a proposal or a full load supplies the quantity; a
    // typed one would have been ignored and refused above.
    if (!platform && isDateMissing && order.isPlanWanted) {
      return run.refuse({msg: '请选择发货计划', ok: '我知道了'});
    }
    pick.bacthWeight = taken;
    pick.planId = plan?.planId || undefined;
    // "2" is a plan with an id, "3" a plan without one or dates left unchosen, "1" an order with
    // neither.
    pick.orderPlanFlag = plan?.planId ? '2' : plan || preset?.plans.length ? '3' : '1';
    return true;
  });

  if (!isBatch) return null;
  if (platform) {
    return (
      <PlatformSelectedPresetPlanView
        plans={platform.plans}
        selectedPlanId={plan?.planId}
        onSelectPlan={setPlan}
      />
    );
  }
  const hint = isPolicyCargo ? '预计承运不得超过' : '最大承载力须小于等于';
  return (
    <WeightRow
      isFixed={Boolean(fixed)}
      isLocked={Boolean(guideWeight)}
      label={LanguageType.getTxt(unit === '吨' ? '预计承载吨位(吨)' : '预计承运方位(方)')}
      most={most}
      note={
        guideWeight
          ? '该承运数量为货主填写的指导值，实际承运数量可能存在浮动，以您在装卸货现场实际过磅数据为准'
          : limitNote(hint, most, unit)
      }
      refusal={refusal}
      unit={unit}
      value={amount}
      onChange={text => {
        change(text);
        onEvent({pageId: 'qd', tableId: 'qd_yjczdw', requestParam: {orderId}});
      }}
      onPress={preset ? choosePlan : undefined}
    />
  );
};
