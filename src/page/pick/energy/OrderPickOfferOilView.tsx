/*
 * Draws the row of a form in which the user takes part of the freight as energy. The share and its
 * terms come from useFormShare; this view turns taps into calls of change and records them. The
 * box and PreferentialView use the same handler, while the details are left to ShareRows, whose
 * edits also tick the box. With a handover the same view serves the form that takes over an order,
 * with fewer events and no request for a bonus.
 */
import {useEffect} from 'react';
import {StyleSheet, Text, View} from 'react-native';
import type {TrackingParams} from '../../../core/tracking/PageParamStore';
import {onEvent} from '../../../core/tracking/Tracking';
import {ShowOilLineView} from '../../common/waybill/ShowOilLineView';
import {OfferRow} from '../../widget/form/OfferRow';
import {colour, look} from '../../widget/look';
import {useAnswer} from '../../widget/page/useAnswer';
import {PictureTag} from '../../widget/PictureTag';
import {useChoice, useForm} from '../form/FormContext';
import type {EOilInfo} from './EOilInfo';
import {DiscountStrip, PreferentialView} from './DiscountStrip';
import {EnergyCardView} from './EnergyCardView';
import {ReqQueryCarrierAdvanceOilCouponInfo, ReqQueryCarrierOilConsumeInfo} from './energyRequests';
import {FillOilConfigPopover, usePickOfferOil} from './FillOilConfigPopover';
import {useReward} from './reward';
import {type HandoverShare, GAS_VEHICLE, isAgreedFor, OIL_VEHICLE, type Share} from './shareOffer';
import {ShareRows} from './ShareRows';
import type {EnergyTermsOptions} from './useEnergyTerms';
import {useFormShare} from './useFormShare';

/** In the usage records. */
const STATE_CODES = {left: '0', taken: '1', fixed: '2', offered: '3'};

/** The usage records of a handover know fewer elements. */
const HANDOVER_ELEMENTS = ['agdeddhyp', 'dhypbl'];

/**
 * Names a single fuel only if the handover has agreed on it and the vehicle burns it. Without a
 * handover, or with the fuel unknown, the title covers both.
 */
const titleFor = (handover: HandoverShare | undefined, fuelType?: string) => {
  if (handover && fuelType === OIL_VEHICLE && isAgreedFor(handover, 'oil')) return '优惠加油';
  return handover && fuelType === GAS_VEHICLE && isAgreedFor(handover, 'gas') ? '优惠加气' : '优惠加油/气';
};

const TIP = '部分运费以油/气卡形式体现，加油时可享受优惠';

/** Says what the share is, or what it earns the user. */
const Tip = ({fuelType, info, share}: {fuelType?: string; info: EOilInfo; share: Share}) => {
  // Weight, price and fee are read from the form, so the tip follows what the user enters there.
  // The fixed text stands as long as useReward gives nothing.
  const {record} = useForm();
  const {heavy, carrierBidingMoney} = useChoice('amount');
  const platformDispatchMoney = useChoice('charges', ({dispatch}) => dispatch);
  const reward = useReward(info, share, {
    record: {...record, platformDispatchMoney},
    fuelType,
    heavy,
    carrierBidingMoney,
  });
  return <Text style={styles.tip}>{reward ?? TIP}</Text>;
};

interface OrderPickOfferOilViewProps extends EnergyTermsOptions {
  /** Adds the line that explains the share. Picks always have it. */
  hasTip?: boolean;
}

/** The part of the freight that the user takes as oil, gas or electricity. */
export const OrderPickOfferOilView = ({handover, ownShare, hasTip}: OrderPickOfferOilViewProps) => {
  const {record, source} = useForm();
  const {orderId} = record;
  const {terms, share, change, isTaken, isAskedAtPress, isMissing} = useFormShare({handover, ownShare});
  const {info, cards, card, hasMotor, canTake} = terms;
  const {fuelType} = terms.vehicle ?? {};
  const usual = useAnswer(new ReqQueryCarrierOilConsumeInfo({orderId}));
  // The condition sits in the argument and not around the hook, because React needs the same hooks
  // at each render. For the same reason the hooks stand above the early returns.
  const bonus = useAnswer(source === 0 && !handover && new ReqQueryCarrierAdvanceOilCouponInfo({orderId}));

  useEffect(() => {
    if (!bonus) return;
    const requestParam = {orderId, proActId: bonus.policyId};
    onEvent({pageId: 'OrderPickOfferOilView', tableId: `OrderPickOfferOilView${source}`, requestParam});
  }, [bonus, orderId, source]);

  const agreed = usePickOfferOil((hasMotor ? cards : info)?.supplementOilRateConfigs, fuelType);

  // A card goes before everything else, so it is shown even when there are no oil terms or no
  // share.
  if (card) return <EnergyCardView card={card} info={info} rate={agreed.rate} />;
  // With isAskedAtPress the row stays away although there is a share, as the user is asked only
  // when he presses.
  if (!info || !share || isAskedAtPress) return null;
  if (!canTake) {
    return (
      <OfferRow title="优惠加油/气">
        <Text style={look.label}>此车辆燃料类型不支持配置油气品</Text>
      </OfferRow>
    );
  }

  const pageId = source === 1 ? 'yjy' : 'qdy';
  const track = (element: string, more?: TrackingParams) => {
    const requestParam = {orderid: orderId, ...more};
    // In a handover the choice of a percentage goes out under another page and element, and what
    // is neither that nor in the list is not recorded.
    if (!handover || HANDOVER_ELEMENTS.includes(element)) {
      onEvent({pageId, tableId: `${pageId}_${element}`, requestParam});
    } else if (element === 'dhypblxz') {
      onEvent({pageId: 'OrderPickOfferOilView', tableId: '#tv_onSelectRate_select', requestParam});
    }
  };
  const turn = () => {
    if (!handover) {
      onEvent({
        pageId: 'OrderPickOfferOilView',
        tableId: `cbOilRatio${source}`,
        requestParam: {orderId, proActId: bonus?.policyId},
      });
    }
    // The usual ratio only fills a gap: with "10" as usual, ticking an empty share sets 10, but a
    // ratio of "20" stays. It is not used where info.force() holds.
    const usualRatio = info.force() ? '' : usual?.defaultOilCardRatio;
    // Spreading false or an empty string adds nothing, so unticking passes no ratio along.
    change({
      state: isTaken ? 'left' : 'taken',
      takenAtPress: undefined,
      ...(!isTaken && !share.ratio && usualRatio && {ratio: usualRatio}),
    });
    // The share is still the one of this render, so the code tells the state before the tap.
    track('yhjyq', {checkButton: STATE_CODES[share.state]});
  };

  // The details show for a share that is only offered, too, so that picking a ratio there can take
  // it. A fixed share gets no PreferentialView, whose press would turn it.
  return (
    <OfferRow
      badge={<PictureTag picture="oil_red_bg" text={info.oilcardCopywritin} />}
      isChosen={isTaken}
      isFixed={share.state === 'fixed'}
      title={titleFor(handover, fuelType)}
      onPress={turn}
    >
      {(hasTip || source === 0) && <Tip fuelType={fuelType} info={info} share={share} />}
      {share.state !== 'left' && (
        <View style={styles.rows}>
          <ShareRows
            hint={<FillOilConfigPopover rate={agreed.rate} />}
            info={info}
            isAgreed={agreed.isAgreed}
            isMissing={isMissing}
            share={share}
            track={track}
            // A user who enters how much he takes wants the share.
            onChange={next => change({state: 'taken', ...next})}
          />
        </View>
      )}
      {share.state !== 'fixed' && <PreferentialView bonus={bonus} fuelType={fuelType} onPress={turn} />}
      {isTaken && !handover && <ShowOilLineView orderId={orderId} />}
      {!handover && <DiscountStrip bonus={bonus} info={info} />}
    </OfferRow>
  );
};

/** The energy share on the form that takes over an order. */
export const OrderScanPickOfferOilView = ({handover}: {handover: HandoverShare}) => (
  <OrderPickOfferOilView handover={handover} />
);

const styles = StyleSheet.create({
  tip: {...look.hint, color: colour.waiting, lineHeight: 18},
  // The rows have an edge of their own.
  rows: {marginHorizontal: -14},
});
