import {useEffect, useRef, useState} from 'react';
import {StyleSheet, Text, View} from 'react-native';
import {Method} from '../../../core/Method';
import type {TrackingParams} from '../../../core/tracking/PageParamStore';
import {onEvent} from '../../../core/tracking/Tracking';
import {EAgreementType} from '../../common/agreement/EAgreementType';
import {ShowOilLineView} from '../../common/waybill/ShowOilLineView';
import {OfferRow} from '../../widget/form/OfferRow';
import {colour, look} from '../../widget/look';
import {useAnswer} from '../../widget/page/useAnswer';
import {PictureTag} from '../../widget/PictureTag';
import type {PickRun} from '../check/Pick';
import {usePickCheck, useChoice, useForm, useHeld} from '../form/FormContext';
import {payeeIdOf, untilDrawn} from '../form/PickForm';
import {useCharge} from '../money/useCharge';
import type {EOilInfo} from './EOilInfo';
import {DiscountStrip, PreferentialView} from './DiscountStrip';
import {EnergyCardView} from './EnergyCardView';
import {ReqQueryCarrierAdvanceOilCouponInfo, ReqQueryCarrierOilConsumeInfo} from './energyRequests';
import {FillOilConfigPopover, usePickOfferOil} from './FillOilConfigPopover';
import {useReward} from './reward';
import {chooseByRebate, remindOfShare, shareAccepted} from './saveShare';
import {isComplete, shareFields, shareText} from './shareFields';
import {type HandoverShare, GAS_VEHICLE, isAgreedFor, isTakenIn, OIL_VEHICLE, type Share} from './shareOffer';
import {ShareRows} from './ShareRows';
import {type EnergyTermsOptions, useEnergyTerms} from './useEnergyTerms';
import {type EditedShare, useShare} from './useShare';

/** In the usage records. */
const STATE_CODES = {left: '0', taken: '1', fixed: '2', offered: '3'};

/** The usage records of a handover know fewer elements. */
const HANDOVER_ELEMENTS = ['agdeddhyp', 'dhypbl'];

const titleFor = (handover: HandoverShare | undefined, fuelType?: string) => {
  if (handover && fuelType === OIL_VEHICLE && isAgreedFor(handover, 'oil')) return '优惠加油';
  return handover && fuelType === GAS_VEHICLE && isAgreedFor(handover, 'gas') ? '优惠加气' : '优惠加油/气';
};

/** How the user came to take the share, for the back end. */
const takenBy = ({state, takenAtPress}: EditedShare) => {
  if (takenAtPress) return takenAtPress === 'reminded' ? '2' : '1';
  return state === 'taken' ? '1' : '';
};

const TIP = '部分运费以油/气卡形式体现，加油时可享受优惠';

/** Says what the share is, or what it earns the user. */
const Tip = ({fuelType, info, share}: {fuelType?: string; info: EOilInfo; share: Share}) => {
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
  const form = useForm();
  const {record, source} = form;
  const {orderId} = record;
  const terms = useEnergyTerms({handover, ownShare});
  const {info, cards, card, hasMotor, canTake, isAskedLater, isInTrial} = terms;
  const {fuelType} = terms.vehicle ?? {};
  const usual = useAnswer(new ReqQueryCarrierOilConsumeInfo({orderId}));
  const bonus = useAnswer(source === 0 && !handover && new ReqQueryCarrierAdvanceOilCouponInfo({orderId}));

  useEffect(() => {
    if (!bonus) return;
    const requestParam = {orderId, proActId: bonus.policyId};
    onEvent({pageId: 'OrderPickOfferOilView', tableId: `OrderPickOfferOilView${source}`, requestParam});
  }, [bonus, orderId, source]);

  const {share, edit, change} = useShare(info, terms.offer, useChoice('payee', payeeIdOf));
  useHeld(edit, 'energy');
  const isAskedAtPress = isInTrial && !isAskedLater && !hasMotor && share?.takenAtPress !== 'trial';
  const isTaken = Boolean(card) || (canTake && !isAskedAtPress && isTakenIn(share));
  const part = card ?? share;
  /** What the row tells of a share that the user takes. */
  const told = isTaken && part ? `${part.kind} ${shareText(part)}` : undefined;
  useCharge('energy', told);
  const agreed = usePickOfferOil((hasMotor ? cards : info)?.supplementOilRateConfigs, fuelType);

  const [missingShare, setMissing] = useState<string>();
  const isConfirmed = useRef(false);

  useEffect(() => {
    form.take(EAgreementType.OIL, isTaken && !isAskedLater);
  }, [form, isAskedLater, isTaken]);

  /**
   * The user confirms once on each form that he takes oil or gas. Any share that came after his tap is named to him, and he
   * may decline it.
   */
  const confirmed = async (run: PickRun, isSeen = true) => {
    if (isSeen && (hasMotor || isConfirmed.current)) return true;
    const unseen = !isSeen && part && shareText(part);
    const settled = hasMotor ? '电 / 新能源金额结算' : '油品 / 气品金额结算，无法撤回';
    const isAgreed = await run.ask({
      msg: `此运单部分运费${unseen ? `（${unseen}）` : ''}将以${settled}，请确认。`,
      ok: '我知道了',
      cancel: isSeen ? undefined : '取消',
      canBack: false,
    });
    isConfirmed.current ||= isAgreed && !hasMotor;
    return isAgreed;
  };

  usePickCheck('energy', async (pick, run) => {
    const isDrawn = await terms.complete(run, isTaken);
    if (isDrawn === undefined) return false;
    if (!isDrawn) {
      // The section goes by what it shows, so it is asked once more.
      await untilDrawn();
      return run.go([form.sections.checked('energy')]);
    }
    const isSeen = told === run.form.charges.energy;
    // The share has gone since the tap, and not because the user has just left it.
    if (!isSeen && !isTaken && edit.state !== 'left') {
      return run.refuse(`优惠加${hasMotor ? '电/新能源' : '油/气'}信息已更新，请确认后重新提交`);
    }
    pick.oilStatus = form.choices.now.config?.oilStatus;
    pick.clearOil();
    if (card) {
      pick.clearOilData();
      Object.assign(pick, card.fields, {
        haveSupportSdOilCard: !isInTrial && Boolean(info?.haveSupportSdOilCard()),
        businessPromotionOilType: info?.businessPromotionOilType,
      });
      return confirmed(run, isSeen);
    }
    if (!info || !share || !canTake || isAskedAtPress) return true;
    if (!isTaken) {
      if (info.force()) Method.showToast(`请选择使用${share.kind === 'gas' ? '气' : '油'}卡`);
      return !info.force();
    }
    if (!info.force() && !isComplete(share)) {
      setMissing(JSON.stringify(share));
      return false;
    }
    Object.assign(pick, shareFields(info, share), {
      haveSupportSdOilCard: true,
      selectOilType: info.force() ? undefined : takenBy(share),
    });
    return confirmed(run, isSeen);
  });

  usePickCheck('energySave', async (pick, run) => {
    if (hasMotor || !info || !share || !canTake) return true;
    if (isTaken) return shareAccepted(run);
    const ratio = await (isAskedAtPress ? chooseByRebate(run) : remindOfShare(run, share.kind));
    if (ratio === undefined) return false;
    // The user would earn nothing by a share. The back end knows whether the order can go without one.
    if (ratio === null) return shareAccepted(run, shareFields(info, {...share, ratio: '', amount: ''}));
    if (!ratio) return true;
    const taken: EditedShare = {
      ...share,
      state: 'taken',
      mode: 'ratio',
      ratio,
      takenAtPress: isAskedAtPress ? 'trial' : 'reminded',
    };
    const fields = {haveSupportSdOilCard: true, selectOilType: takenBy(taken)};
    Object.assign(pick, shareFields(info, taken), fields);
    change(taken);
    form.take(EAgreementType.OIL, true);
    // In the trial the user has just confirmed the share.
    isConfirmed.current ||= isAskedAtPress;
    // Meanwhile the form shows the share with its agreements, which are checked at the end.
    if (!(await shareAccepted(run)) || !(await confirmed(run))) return false;
    form.sections.holdAnew(run, 'energy');
    return run.go([form.checked(['agreements'])]);
  });

  if (card) return <EnergyCardView card={card} info={info} rate={agreed.rate} />;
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
    const usualRatio = info.force() ? '' : usual?.defaultOilCardRatio;
    change({
      state: isTaken ? 'left' : 'taken',
      takenAtPress: undefined,
      ...(!isTaken && !share.ratio && usualRatio && {ratio: usualRatio}),
    });
    track('yhjyq', {checkButton: STATE_CODES[share.state]});
  };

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
            isMissing={missingShare === JSON.stringify(share)}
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
