/*
 * Lays out the price, tonnage and time rows of a bid and supplies what they share: the price cap,
 * the loading dates and the validity answer. Typed values live in the form's choices, and the rows
 * register checks with `usePickCheck` that fill the pick or refuse it at the press. Data that
 * failed to load earlier is asked for again there, so a rule can still hold although the row never
 * showed it.
 */
import {useState} from 'react';
import {LanguageType} from '../../../core/language/LanguageType';
import {openPage} from '../../../core/navigation/openPage';
import {PickSourceTools} from '../../common/pick/PickSourceTools';
import {UIPicker} from '../../widget/form/UIPicker';
import {Notice} from '../../widget/Notice';
import {quiet} from '../../widget/page/exchange';
import {useAnswer} from '../../widget/page/useAnswer';
import {usePresetPlans} from '../../pick/amount/useAmountPlans';
import {limitNote, WeightRow} from '../../pick/amount/WeightRow';
import type {PickRun} from '../../pick/check/Pick';
import {usePickCheck, useChoice, useForm, useHeld} from '../../pick/form/FormContext';
import {BidEstimate} from './BidEstimate';
import {ReqBiddingCount, ReqCheckExclusiveVehicle, ReqValidityTimeList} from './bidRequests';
import {BidValidityRow} from './BidValidityRow';
import {ClosingTime} from './ClosingTime';
import {PriceRow} from './PriceRow';
import {type BidPlans, useBidAmount} from './useBidAmount';

/**
 * `hasArrival` follows `hasTimes` when it is left out, so `hasTimes={false}` alone removes both
 * time rows.
 */
interface OrderOfferMoneyWeightPacketViewProps {
  /** False: the shipper asks neither how long the bid holds nor when the vehicle arrives. */
  hasTimes?: boolean;
  /** False: the bid can't tell when the vehicle arrives. */
  hasArrival?: boolean;
  /** False: the platform's fee is not settled with the bid. */
  hasEstimate?: boolean;
}

const QUOTE_CONFIRM_TIP = '请仔细确认报价金额，后续平台将按此报价金额结算。';

/** The loading dates have a screen of their own. */
const usePlans = (): BidPlans => {
  const {hugeOrderId, setId} = useForm().order;
  const {preset, findDates} = usePresetPlans(setId ? ['1'] : []);
  return {
    arePreset: Boolean(preset),
    findDates,
    // The page gets the current tonnage and limit under its own parameter names, and its callback
    // hands the chosen plan and weight back to `useBidAmount`.
    choose: ({heavy: inputWeight, most: carrierMaxWeightOrVolume}, callBack) =>
      openPage('DetailLoadGoodsPage', {hugeOrderId, inputWeight, carrierMaxWeightOrVolume}, {callBack}),
  };
};

/** The bid itself: price, quantity, and how long it holds. */
export const OrderOfferMoneyWeightPacketView = ({
  hasTimes = true,
  hasArrival = hasTimes,
  hasEstimate = true,
}: OrderOfferMoneyWeightPacketViewProps) => {
  const {order, record} = useForm();
  const {orderId, action} = record;
  const {isBatch, unit, isPricedByUnit} = order;
  const validity = useChoice('validity');
  const plateNumber = useChoice('vehicle')?.plateNumber;
  const bids = useAnswer(new ReqBiddingCount({orderId}));
  const request = plateNumber ? new ReqCheckExclusiveVehicle({orderId, plateNumber}) : undefined;
  const exclusive = useAnswer(request);
  // The test is on the answer, not on its price: a vehicle answered with an empty `blockPrice` has
  // no cap, even if the order has one.
  const cap = exclusive ? exclusive.blockPrice : order.blockMoney;
  const askForCap = async (run: PickRun) => {
    // An answer already there is used as it is. Otherwise the vehicle is asked about now: if the
    // order says 130 and this answer 112, a bid of 118 is refused.
    const now = exclusive ?? (request && (await run.load(request, quiet)));
    // Without a vehicle, or if the request fails again, the order's own cap still counts.
    return now ? now.blockPrice : cap;
  };
  const plans = usePlans();
  const bid = useBidAmount(plans);
  // The count is compared as text because "0" is a truthy string; an empty count and zero both
  // hide the notice.
  const isCounted = Boolean(bids?.bidCount) && String(bids?.bidCount) !== '0';
  const isNew = action === PickSourceTools.ACTION_OFFER;

  return (
    <>
      <Notice calm closable text={isCounted && `${bids?.bidCount}人已报价，货主将选最优`} />
      <Notice refused text={cap && `报价不得高于${cap}元`} />
      <PriceRow
        mayBeFixed
        askForCap={askForCap}
        cap={cap}
        label={isPricedByUnit ? '单价(不含税)' : '包车价(不含税)'}
        tip={QUOTE_CONFIRM_TIP}
      />
      {isBatch && (
        <WeightRow
          label={LanguageType.getTxt(unit === '吨' ? '预计承载吨位' : '预计承运方位')}
          note={limitNote(bid.isPolicyCargo ? '不得超过' : '最大承载力须小于等于', bid.row.most, unit)}
          {...bid.row}
        />
      )}
      {hasEstimate && <BidEstimate />}
      <ClosingTime validity={validity}>
        {hasTimes && (
          <BidValidityRow
            choosePlan={bid.choosePlan}
            earliest={validity?.minExpectValidityTime}
            hasPresetPlans={plans.arePreset}
            plan={bid.plan}
          />
        )}
      </ClosingTime>
      {hasArrival && isNew && <ArrivalRow />}
    </>
  );
};

const ArrivalRow = () => {
  const {choices, record, scroll} = useForm();
  const {orderId, setId} = record;
  const validity = useChoice('validity');
  const title = LanguageType.getTxt('预计到厂需要时长');
  const [arrival, setArrival] = useState('');
  useHeld(arrival);
  usePickCheck('arrival', async (pick, run) => {
    // The list may be missing because its request failed, so the press tries once more and refuses
    // if that fails too.
    const found = validity ?? (await run.load(new ReqValidityTimeList({orderId, setId})));
    if (!found) return false;
    // Storing the answer makes the picker appear. The user had nothing to choose from until now,
    // so this press is still refused if the list has entries.
    if (!validity) choices.put({validity: found});
    // With no arrival times on offer there is nothing to ask, and the bid passes without
    // `arriveTime`.
    if (!found.arriveTimeList.length) return true;
    pick.arriveTime = arrival;
    return arrival !== '' || (scroll.current?.refuse(title, '请选择报到厂时间') ?? false);
  });
  const {arriveTimeList = []} = validity ?? {};
  // This return has to stay below the hooks: the check must be registered even while the row is
  // hidden, or a list that failed to load would go unnoticed.
  if (!arriveTimeList.length) return null;
  return <UIPicker data={arriveTimeList.map(({value}) => value)} title={title} onSelect={setArrival} />;
};
