import {useEffect, useState} from 'react';
import {LanguageType} from '../../../core/language/LanguageType';
import {onEvent} from '../../../core/tracking/Tracking';
import {type Plan, ReqQueryPresetPlanByHugeOrderId} from '../../common/pick/presetPlans';
import {WeightRow} from '../../pick/amount/WeightRow';
import {useCheck, useChoice, useForm} from '../../pick/form/FormContext';
import {UIPicker} from '../../widget/form/UIPicker';
import {load} from '../../widget/page/exchange';
import {useValidity} from '../form/bidForm';
import {ReqValidityTimeList, type ValidityTimeList} from '../form/bidRequests';
import {ClosingTime} from '../form/ClosingTime';
import {PriceRow, useIntegerOnly} from '../form/PriceRow';
import {type BidPlans, useBidAmount} from '../form/useBidAmount';
import {OrderReleasePlanDialog} from './OrderReleasePlanDialog';

/** The loading dates are chosen in a sheet. */
const usePlans = (): BidPlans => {
  const {page, order} = useForm();
  const {goods, hugeOrderId, setId} = order;
  const arePreset =
    goods?.presetFlag === '1' && goods.presetPlanType === '1' && Boolean(hugeOrderId) && Boolean(setId);
  const choose: BidPlans['choose'] = async (_now, take) => {
    const planInfo = await load(page, new ReqQueryPresetPlanByHugeOrderId({hugeOrderId}));
    if (!planInfo) return;
    const choice = await page.askView<{plan: Plan; heavy: string}>(give => (
      <OrderReleasePlanDialog
        hugeOrderId={hugeOrderId}
        planInfo={planInfo}
        priorTabFlag={goods?.priorTabFlag === '1'}
        onClose={give}
        onSubmit={(plan, heavy) => give({plan, heavy})}
      />
    ));
    if (choice) take(choice.plan, choice.heavy);
  };
  return {arePreset, choose};
};

const VALIDITY = '请选择时间范围';

/** A bid on an order that was recommended: price, quantity, and how long it holds. */
export const OrderOfferMindMoneyWeightPacketView = () => {
  const form = useForm();
  const {order, record, scroll} = form;
  const {isBatch, isPricedByUnit, unit} = order;
  const {orderId, setId} = record;
  const {heavy, carrierBidingMoney: price} = useChoice('amount');
  const isIntegerOnly = useIntegerOnly();
  const plans = usePlans();
  const bid = useBidAmount(plans);

  const first = useValidity(form);
  const [later, setLater] = useState<ValidityTimeList>();
  const validity = later ?? first;
  const choices = validity?.dictDtoList ?? [];
  const [chosen, setChosen] = useState<string>();

  useEffect(() => {
    onEvent({pageId: 'OrderOfferMindMoneyWeightPacketView', tableId: 'join_detail_price'});
  }, [heavy, price]);

  useCheck('validity', async (pick, run) => {
    if (!choices.length) {
      // He can't choose from what never came.
      const found = await run.load(new ReqValidityTimeList({orderId, setId}));
      if (!found) return false;
      setLater(found);
    }
    if (!chosen) return scroll.current?.refuse(VALIDITY, '请选择报价有效期') ?? false;
    pick.expectValidityTime = chosen;
    return true;
  });

  return (
    <>
      <PriceRow isIntegerOnly={isIntegerOnly} label={isPricedByUnit ? '单价' : '包车价'} />
      <ClosingTime validity={validity}>
        {choices.length > 0 && (
          <UIPicker
            data={choices.map(({value}) => value)}
            title={VALIDITY}
            onSelect={text => setChosen(choices.find(({value}) => value === text)?.dictKey)}
          />
        )}
      </ClosingTime>
      {isBatch && (
        <WeightRow
          label={LanguageType.getTxt(unit === '吨' ? '预计承载吨位(吨)' : '预计承运方位(方)')}
          most={bid.most}
          note={`${bid.isPolicyCargo ? '预计承运吨位不得超过' : '最大承载力须小于等于'}${bid.most}${unit}`}
          refusal={bid.refusal}
          unit={unit}
          value={bid.heavy}
          onChange={bid.change}
          onPress={plans.arePreset ? bid.choosePlan : undefined}
        />
      )}
    </>
  );
};
