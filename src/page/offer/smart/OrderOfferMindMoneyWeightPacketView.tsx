/*
 * Shows the price, the time that a bid holds and, for a batch order, the quantity. The rows share
 * the form through its context. `usePlans` gives `useBidAmount` a way to fill the quantity from a
 * sheet: it loads the planned days, opens the dialog and hands the chosen day and quantity back
 * through `take`.
 */
import {useEffect} from 'react';
import {LanguageType} from '../../../core/language/LanguageType';
import {onEvent} from '../../../core/tracking/Tracking';
import {type Plan, ReqQueryPresetPlanByHugeOrderId} from '../../common/pick/presetPlans';
import {limitNote, WeightRow} from '../../pick/amount/WeightRow';
import {useChoice, useForm} from '../../pick/form/FormContext';
import {load} from '../../widget/page/exchange';
import {useNeededAnswer} from '../../widget/page/useNeededAnswer';
import {ReqValidityTimeList} from '../form/bidRequests';
import {ClosingTime} from '../form/ClosingTime';
import {PriceRow} from '../form/PriceRow';
import {type BidPlans, useBidAmount} from '../form/useBidAmount';
import {ValidityPicker} from '../form/ValidityPicker';
import {OrderReleasePlanDialog} from './OrderReleasePlanDialog';

/** The loading dates are chosen in a sheet. */
const usePlans = (): BidPlans => {
  const form = useForm();
  const {goods, hugeOrderId, setId} = form.order;
  // The flags are compared with texts, so a number 1 that reached `goods` unconverted would not
  // count as preset.
  const arePreset =
    goods?.presetFlag === '1' && goods.presetPlanType === '1' && Boolean(hugeOrderId) && Boolean(setId);
  const choose: BidPlans['choose'] = async (_now, take) => {
    // Begun before the load, so that `isAwaited()` can tell an answer that comes after the user
    // went back or pressed again. Begun after it, each late answer would open a dialog of its own.
    const sheet = form.beginSheet();
    const planInfo = await load(form.page, new ReqQueryPresetPlanByHugeOrderId({hugeOrderId}));
    if (!planInfo || !sheet.isAwaited()) return;
    const choice = await sheet.ask<{plan: Plan; heavy: string}>(give => (
      <OrderReleasePlanDialog
        hugeOrderId={hugeOrderId}
        planInfo={planInfo}
        priorTabFlag={goods?.priorTabFlag === '1'}
        onClose={give}
        onSubmit={(plan, heavy) => give({plan, heavy})}
      />
    ));
    // Closing the dialog gives no choice, and the form keeps the quantity it had.
    if (choice) take(choice.plan, choice.heavy);
  };
  return {arePreset, choose};
};

/** A bid on an order that was recommended: price, quantity, and how long it holds. */
export const OrderOfferMindMoneyWeightPacketView = () => {
  const {order, record} = useForm();
  const {isBatch, isPricedByUnit, unit} = order;
  const {orderId, setId} = record;
  const {heavy, carrierBidingMoney: price} = useChoice('amount');
  const bid = useBidAmount(usePlans());

  // With an empty `orderId` the hook gets no request to send.
  const [validity, ask] = useNeededAnswer(orderId && new ReqValidityTimeList({orderId, setId}));

  // Runs once when the rows appear and again after each change of price or quantity.
  useEffect(() => {
    onEvent({pageId: 'OrderOfferMindMoneyWeightPacketView', tableId: 'join_detail_price'});
  }, [heavy, price]);

  return (
    <>
      <PriceRow label={isPricedByUnit ? '单价' : '包车价'} />
      <ClosingTime validity={validity}>
        <ValidityPicker
          ask={ask}
          choices={validity?.dictDtoList}
          field="expectValidityTime"
          title="请选择时间范围"
        />
      </ClosingTime>
      {isBatch && (
        <WeightRow
          label={LanguageType.getTxt(unit === '吨' ? '预计承载吨位(吨)' : '预计承运方位(方)')}
          note={limitNote(
            bid.isPolicyCargo ? '预计承运吨位不得超过' : '最大承载力须小于等于',
            bid.row.most,
            unit,
          )}
          {...bid.row}
        />
      )}
    </>
  );
};
