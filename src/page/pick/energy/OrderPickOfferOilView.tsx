import {useEffect, useRef, useState} from 'react';
import {StyleSheet, Text, View} from 'react-native';
import {Method} from '../../../core/Method';
import type {TrackingParams} from '../../../core/tracking/PageParamStore';
import {onEvent} from '../../../core/tracking/Tracking';
import {EAgreementType} from '../../common/agreement/EAgreementType';
import {PickSourceTools} from '../../common/pick/PickSourceTools';
import {ShowOilLineView} from '../../common/waybill/ShowOilLineView';
import {OfferRow} from '../../widget/form/OfferRow';
import {colour, look} from '../../widget/look';
import {useAnswer} from '../../widget/page/useAnswer';
import type {PickRun} from '../check/Pick';
import {useCheck, useChoice, useForm} from '../form/FormContext';
import {DiscountStrip, PreferentialView} from './DiscountStrip';
import {EnergyCardView} from './EnergyCardView';
import {
  ReqQueryCarrierAdvanceOilCouponInfo,
  ReqQueryCarrierOilConsumeInfo,
  ReqQueryExpectVehicle,
  ReqQueryFuelTypeOilGasControl,
  ReqQueryOrderCardConfig,
  ReqQueryOrderConfig,
  ReqQueryStrongOilFlag,
} from './energyRequests';
import {FillOilConfigPopover, usePickOfferOil} from './FillOilConfigPopover';
import {useReward} from './reward';
import {chooseByRebate, remindOfShare, shareAccepted} from './saveShare';
import {energyCardOf, isComplete, isElectric, shareFields} from './shareFields';
import {
  type ClaimedShare,
  GAS_VEHICLE,
  hasLightRules,
  isAgreedFor,
  OIL_VEHICLE,
  ratioOffer,
  type Share,
  shareOffer,
} from './shareOffer';
import {ShareRows} from './ShareRows';
import {useShare} from './useShare';

/** In the usage records. */
const STATE_CODES = {left: '0', taken: '1', fixed: '2', offered: '3'};

/** The usage records of a claim know fewer elements. */
const CLAIM_ELEMENTS = ['agdeddhyp', 'dhypbl'];

const titleFor = (claim: ClaimedShare | undefined, fuelType?: string) => {
  if (claim && fuelType === OIL_VEHICLE && isAgreedFor(claim, 'oil')) return '优惠加油';
  return claim && fuelType === GAS_VEHICLE && isAgreedFor(claim, 'gas') ? '优惠加气' : '优惠加油/气';
};

const TIP = '部分运费以油/气卡形式体现，加油时可享受优惠';

/** The earlier bid of who bids once more doesn't tell all of its vehicle that the share goes by. */
const useVehicle = () => {
  const {action, orderId, setId} = useForm().record;
  const isRepeated = action === PickSourceTools.ACTION_OFFER_CANCLE_AGAIN;
  const expected = useAnswer(isRepeated && new ReqQueryExpectVehicle({orderId, setId}));
  const chosen = useChoice('vehicle');
  if (!expected || !chosen) return chosen ?? expected;
  const {vehicleId, selectOil, fuelTypeStr} = expected;
  return chosen.vehicleId === vehicleId ? {...chosen, selectOil, fuelTypeStr} : chosen;
};

interface OrderPickOfferOilViewProps {
  /** The order was handed on to the user, with what was agreed then. */
  claim?: ClaimedShare;
  /** The order's services know no amount of the user's own. */
  asRatio?: boolean;
}

/** The part of the freight that the user takes as oil, gas or electricity. */
export const OrderPickOfferOilView = ({claim, asRatio = false}: OrderPickOfferOilViewProps) => {
  const form = useForm();
  const {record, source} = form;
  const {orderId} = record;
  const isPick = source === 0 && !claim;
  const vehicle = useVehicle();
  const {enterprise} = useChoice('payee');
  const weight = useChoice('amount');
  const config = useChoice('config');
  const {fuelType, fuelTypeStr} = vehicle ?? {};
  const hasMotor = isElectric(fuelType);

  const light = useAnswer(hasLightRules(config, vehicle) && new ReqQueryStrongOilFlag({orderId}));
  const info = light ?? config;
  const cards = useAnswer(hasMotor && new ReqQueryOrderCardConfig({orderId}));
  const control = useAnswer(fuelTypeStr && new ReqQueryFuelTypeOilGasControl({fuelType: fuelTypeStr}));
  const usual = useAnswer(new ReqQueryCarrierOilConsumeInfo({orderId}));
  const bonus = useAnswer(isPick && new ReqQueryCarrierAdvanceOilCouponInfo({orderId}));

  useEffect(() => {
    if (!bonus) return;
    const requestParam = {orderId, proActId: bonus.policyId};
    onEvent({pageId: 'OrderPickOfferOilView', tableId: `OrderPickOfferOilView${source}`, requestParam});
  }, [bonus, orderId, source]);

  // The trial concerns picks only, and no electric vehicles. The rules for light vehicles don't tell of it.
  const isAskedLater = isPick && Boolean(config?.isAskedLater());
  const isInTrial = isAskedLater || (isPick && Boolean(config?.isAskedAtPress()));
  const isAskedAtPress = isInTrial && !isAskedLater && !hasMotor;
  const card = enterprise ? undefined : energyCardOf(cards, fuelType, Boolean(claim));
  const isOffered = !enterprise && !isAskedLater && !hasMotor;
  const offer = asRatio ? ratioOffer(info, vehicle ?? {}) : shareOffer(info, vehicle ?? {}, claim);
  const {share, change} = useShare(isOffered ? offer : undefined);
  const canTake = (control?.fuelTypeOilGasState ?? '0') === '0';
  const isTaken = Boolean(card) || (canTake && ['taken', 'fixed'].includes(share?.state ?? ''));
  const agreed = usePickOfferOil((hasMotor ? cards : info)?.supplementOilRateConfigs, fuelType);
  const {heavy, carrierBidingMoney} = weight;
  const platformDispatchMoney = useChoice('dispatchFee');
  const reward = useReward(info, isAskedAtPress ? undefined : share, {
    record: {...record, platformDispatchMoney},
    fuelType,
    heavy,
    carrierBidingMoney,
  });

  const [missingShare, setMissing] = useState<string>();
  const isConfirmed = useRef(false);

  useEffect(() => {
    form.take(EAgreementType.OIL, isTaken && !isAskedAtPress && !isAskedLater);
  }, [form, isAskedAtPress, isAskedLater, isTaken]);

  const confirmed = async (run: PickRun) => {
    isConfirmed.current ||= await run.ask({
      msg: '此运单部分运费将以油品 / 气品金额结算，无法撤回，请确认。',
      ok: '我知道了',
      canBack: false,
    });
    return isConfirmed.current;
  };

  /** What was agreed must not be left out because it could not be loaded: he sees it first, and presses again. */
  const showAgreed = async (run: PickRun) => {
    const {setId} = record;
    const found = await run.load(new ReqQueryOrderConfig({orderId, heavy, setId}));
    if (!found) return false;
    form.choices.put({config: found});
    return run.refuse('优惠加油/气信息已更新，请确认后重新提交');
  };
  const hasAgreed = claim && !enterprise && (isAgreedFor(claim, 'oil') || isAgreedFor(claim, 'gas'));

  useCheck('energy', async (pick, run) => {
    if (hasAgreed && !config) return showAgreed(run);
    pick.clearOil();
    if (card) {
      pick.clearOilData();
      Object.assign(pick, card.fields, {
        haveSupportSdOilCard: !isInTrial && Boolean(info?.haveSupportSdOilCard()),
        businessPromotionOilType: info?.businessPromotionOilType,
      });
      return true;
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
    const chosenBy = {taken: share.isReminded ? '2' : '1', fixed: '', offered: '', left: ''};
    Object.assign(pick, shareFields(info, share), {
      haveSupportSdOilCard: true,
      selectOilType: info.force() ? undefined : chosenBy[share.state],
    });
    return confirmed(run);
  });

  useCheck('energySave', async (pick, run) => {
    if (enterprise || hasMotor || !info || !share || !canTake) return true;
    if (isTaken && !isAskedAtPress) return shareAccepted(run);
    const ratio = await (isAskedAtPress ? chooseByRebate(run) : remindOfShare(run, share.kind));
    if (ratio === undefined) return false;
    // Nothing speaks for a share. Whether the order can go without one, the back end knows.
    if (ratio === null) return shareAccepted(run, shareFields(info, {...share, ratio: '', amount: ''}));
    if (!ratio) return true;
    const taken: Share = {...share, state: 'taken', mode: 'ratio', ratio};
    const selectOilType = isAskedAtPress ? '1' : '2';
    Object.assign(pick, shareFields(info, taken), {haveSupportSdOilCard: true, selectOilType});
    if (!isAskedAtPress) change({...taken, isReminded: true});
    return (await shareAccepted(run)) && (isAskedAtPress || confirmed(run));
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
    if (!claim || CLAIM_ELEMENTS.includes(element)) {
      onEvent({pageId, tableId: `${pageId}_${element}`, requestParam});
    } else if (element === 'dhypblxz') {
      onEvent({pageId: 'OrderPickOfferOilView', tableId: '#tv_onSelectRate_select', requestParam});
    }
  };
  const turn = () => {
    if (!claim) {
      onEvent({
        pageId: 'OrderPickOfferOilView',
        tableId: `cbOilRatio${source}`,
        requestParam: {orderId, proActId: bonus?.policyId},
      });
    }
    const usualRatio = info.force() ? '' : usual?.defaultOilCardRatio;
    change({
      state: isTaken ? 'left' : 'taken',
      isReminded: false,
      ...(!isTaken && !share.ratio && usualRatio && {ratio: usualRatio}),
    });
    track('yhjyq', {checkButton: STATE_CODES[share.state]});
  };

  return (
    <OfferRow
      isChosen={isTaken}
      isFixed={share.state === 'fixed'}
      tag={info.oilcardCopywritin}
      title={titleFor(claim, fuelType)}
      onPress={turn}
    >
      <Text style={styles.tip}>{reward ?? TIP}</Text>
      {share.state !== 'left' && (
        <View style={styles.rows}>
          <ShareRows
            hint={<FillOilConfigPopover rate={agreed.rate} />}
            info={info}
            isAgreed={agreed.isAgreed}
            isMissing={missingShare === JSON.stringify(share)}
            share={share}
            track={track}
            onChange={change}
          />
        </View>
      )}
      {share.state !== 'fixed' && <PreferentialView bonus={bonus} fuelType={fuelType} onPress={turn} />}
      {isTaken && !claim && <ShowOilLineView orderId={orderId} />}
      {!claim && <DiscountStrip bonus={bonus} info={info} />}
    </OfferRow>
  );
};

/** The same on a claim. */
export const OrderScanPickOfferOilView = ({claim}: {claim: ClaimedShare}) => (
  <OrderPickOfferOilView claim={claim} />
);

const styles = StyleSheet.create({
  tip: {...look.hint, color: colour.waiting, lineHeight: 18},
  // The rows have an edge of their own.
  rows: {marginHorizontal: -14},
});
