/*
 * Lets the carrier decide whether part of the freight is paid in advance, in which way, with what
 * energy share and with which coupon. The parent owns the switch; way, share and chosen coupon are
 * state here. Way and share determine the fee request, its answer gives the fees, and the fees
 * decide whether the chosen coupon still holds. The form check copies the choice into the form,
 * while the ref lets the screen read it, set the share or give up the prepayment.
 */
import {type Ref, useEffect, useEffectEvent, useImperativeHandle, useState} from 'react';
import {StyleSheet, Text, View} from 'react-native';
import {LanguageType} from '../../../core/language/LanguageType';
import {Method} from '../../../core/Method';
import {onEvent} from '../../../core/tracking/Tracking';
import {UserType} from '../../common/login/UserType';
import {ShowOilLineView} from '../../common/waybill/ShowOilLineView';
import {UICheckBox} from '../../widget/form/UICheckBox';
import {useCheck} from '../../widget/form/useCheck';
import {HelpMark} from '../../widget/HelpMark';
import {colour, look} from '../../widget/look';
import {MarkedText} from '../../widget/MarkedText';
import {Notice} from '../../widget/Notice';
import {useAnswer} from '../../widget/page/useAnswer';
import type {ShipmentsEGoodInfoRsp} from '../form/ShipmentsEGoodInfoRsp';
import type {ShipmentUI} from '../form/ShipmentUI';
import type {AdvanceInfoRsp, EAdvanceType} from './AdvanceInfoRsp';
import {
  ReqAdvanceCashOilServiceMoney,
  ReqNewAdvanceServiceMoney,
  ReqQueryCarrierDiscounts,
} from './feeRequests';
import {type CouponInfo, couponFields, feeOf, feesOf, wholeFee} from './fees';
import {NotPrepayable} from './NotPrepayable';
import {ShowUserCouponView} from './ShowUserCouponView';
import {startOf} from './startOf';
import {CouponGift, EnergyNotes, ServiceNotice, ShipmentsTerraceGuideDialog} from './tips';
import {defaultWay, ShipmentsSelectAdvanceWayView, ShowPlayOilMoneyRadio} from './ways';

/** On which form it stands: a shipment, a renewed application, or one after the shipment. */
export type PrepayScene = 0 | 1 | 2;

/**
 * Offered through `ref`, since way and share live in the component and not in its screen.
 */
export interface PrepaymentHandle {
  /** Takes over the energy share that the back end proposes. */
  setOilRatio: (ratio: string) => void;
  /** The user does without a prepayment, because it was refused. */
  notAdvanceOn: () => void;
  /** What is chosen now. */
  getChoice: () => {advanceWay?: string; dlOilCardRatio?: string};
}

interface ShipmentsTerracePayProps {
  shipmentsEGoodInfo: ShipmentsEGoodInfoRsp;
  advanceInfo: AdvanceInfoRsp;
  sceneAdvance: PrepayScene;
  /** Its screen keeps the switch, since the photos depend on it. */
  isAdvanceButtonOn: boolean;
  onSwitch: (isOn: boolean) => void;
  ref?: Ref<PrepaymentHandle>;
}

/** Whether an order has a prepayment that is chosen in the form. */
export const hasPrepayment = ({goodsSource}: ShipmentsEGoodInfoRsp, {advanceType}: AdvanceInfoRsp) =>
  goodsSource !== '2' && ['2', '4'].includes(advanceType);

/**
 * Keyed by the type of the way. Cash has no entry: "1" and an unknown type fall back to the cash
 * text in `Benefit`.
 */
const benefits: Record<string, string> = {
  2: '提前收到一部分能源费用',
  3: '提前收到一部分现金和能源费用',
};

const FAR = '检测到本次运距超过500公里，使用运费预付可提前支取部分运费，有效缓解长途运输资金压力。';

/** Part of the freight is paid in advance: whether, in which way, and what that costs. */
export const ShipmentsTerracePay = ({
  shipmentsEGoodInfo: order,
  advanceInfo: offer,
  sceneAdvance: scene,
  isAdvanceButtonOn: isOn,
  onSwitch,
  ref,
}: ShipmentsTerracePayProps) => {
  const {orderId} = order;
  // Every other flag value leads to `NotPrepayable` and stops the fee requests.
  const isPossible = offer.isAdvance === '1';
  /** Only then there is something to choose. */
  const hasWays = offer.advanceType === '2' && isOn;

  // Worked out once from the first props. Later changes of the switch do not alter it, so
  // `isForced` holds for as long as the component is mounted.
  const [start] = useState(() => startOf(order, offer, scene, isOn));
  const [isFarHinted, setFarHinted] = useState(start.isFarHinted);
  // Nothing sets this back to false, so giving up lasts until the component is mounted anew. It
  // hides the checkbox and all below the heading.
  const [isGivenUp, setGivenUp] = useState(false);
  const [isGuideOpen, setGuideOpen] = useState(false);
  const [way, setWay] = useState(() => defaultWay(offer));
  // A default of "30.7" becomes 30; an empty or non-numeric one becomes 0.
  const [oilRatio, setOilRatio] = useState(() => Math.trunc(Number(offer.oilDefaultRatio) || 0));
  const [chosenCoupon, setCoupon] = useState<CouponInfo>();

  // With no way to choose, or where `feeRequest` finds nothing to ask, the hook receives a falsy
  // value in place of a request.
  const answer = useAnswer(isPossible && hasWays && feeRequest(order, offer, way, oilRatio));
  const advanceServiceMoney = wholeFee(feeOf(offer, answer));
  // A coupon is valid only for the fee it was picked for. If it was picked at a fee of 20 and a
  // new energy share makes it 25, it drops out of the fees and the form at once. The state keeps
  // it, so it counts again if the fee returns to 20.
  const coupon = chosenCoupon?.serverMoney === advanceServiceMoney ? chosenCoupon : undefined;
  const fees = feesOf(offer, way, answer, coupon);
  // The back end expects this with each fee, though nothing shows the answer.
  const feeShown = {advanceServiceMoney, advanceType: way?.type ?? '1'};
  // It does not depend on the switch: a possible offer is enough, and without a chosen way it is
  // sent as cash, "1".
  useAnswer(isPossible && new ReqQueryCarrierDiscounts({orderId, ...feeShown}));
  const track = (tableId: string) => onEvent({pageId: 'qrfh', tableId, requestParam: {orderid: orderId}});

  const onSelectPrepay = (next: boolean) => {
    // Only a change from off to on resets the way. Choosing it again while the switch is already
    // on would throw away the user's way and coupon.
    if (next && !isOn) choose(defaultWay(offer));
    onSwitch(next);
    track(next ? 'qrfh_yffwxy' : 'qrfh_yffwbxy');
  };

  // Called for a tap, for switching on and at the start. It drops the coupon, since that was
  // picked under the previous way, and on a shipment form it tracks the two ways that include
  // energy.
  const choose = (next?: EAdvanceType) => {
    setWay(next);
    setCoupon(undefined);
    if (scene === 0 && next?.type === '2') track('qrfh_ypyf');
    if (scene === 0 && next?.type === '3') track('qrfh_ypxjyf');
  };

  // As an effect event it sees the current props and state without being a dependency, so the
  // effect below can run once on mounting.
  const begin = useEffectEvent(() => {
    // The platform also counts the way that nobody has tapped.
    if (isPossible && isOn) choose(way);
    // Undefined means that the switch stays as the parent has it. True or false goes through the
    // same path as a tap, including tracking and, when it turns on, the default way.
    if (start.isOn !== undefined) onSelectPrepay(start.isOn);
    if (start.told) Method.showToast(start.told);
    const proActId = offer.activityInfo?.activityId;
    onEvent({pageId: 'ShipmentsTerracePay', tableId: 'view', requestParam: {orderid: orderId, proActId}});
  });
  useEffect(() => begin(), []);

  // Clearing comes before the first return, so a form that is sent without a prepayment goes
  // through it too and does not depend on what an earlier check wrote.
  const check = (form: ShipmentUI) => {
    form.clearTerracePay();
    // Doing without a prepayment is no mistake, so the check passes and writes nothing more.
    if (!isPossible || !isOn || !hasPrepayment(order, offer)) return true;
    // A way is demanded only if the offer lists some; with an empty list the form goes on with
    // `advanceWay` undefined.
    if (hasWays && !way && offer.advanceWay.length) {
      Method.showToast('请选择预付方式!');
      return false;
    }
    form.isAdvanceButtonOn = '1';
    form.advanceWay = way?.type;
    // A share of 30 is sent as "30", while 0 is sent as an empty string.
    form.oilRatio = oilRatio > 0 ? String(oilRatio) : '';
    Object.assign(form, couponFields(offer, way, coupon));
    // The two ids exclude each other here: energy alone takes the policy, and every other way
    // takes the activity, provided the offer shows it.
    if (way?.type === '2') form.oilOnPrePolicyId = offer.oilOnPrePolicyId || undefined;
    else if (offer.activityShowFlag === '1') form.activityId = offer.activityInfo?.activityId;
    return true;
  };
  useCheck(check, {holds: () => isOn && [way?.type, oilRatio, coupon?.userCouponId]});
  // Without a dependency list the handle is rebuilt after each render. With an empty one,
  // `getChoice` would keep returning the way and share of the first render.
  useImperativeHandle(ref, () => ({
    // A ratio that is not a number becomes 0. Unlike the default, it is not cut to a whole number.
    setOilRatio: ratio => setOilRatio(Number(ratio) || 0),
    notAdvanceOn: () => {
      // Only the shipment form can go on without a prepayment; the two application forms ignore
      // the call.
      if (scene !== 0) return;
      setGivenUp(true);
      onSelectPrepay(false);
    },
    // Cash has no energy share, so the ratio is left undefined for it.
    getChoice: () => ({
      advanceWay: way?.type,
      dlOilCardRatio: way?.type === '1' ? undefined : String(oilRatio),
    }),
  }));

  // Has to stay below the hooks, because React needs them to run in the same order at each render.
  if (!isPossible) return <NotPrepayable offer={offer} orderId={orderId} />;

  const turn = (next: boolean) => {
    onSelectPrepay(next);
    // The hint appears when the user switches off on a long trip and goes when he switches on
    // again. The limit itself is not included: 501 shows it, 500 does not.
    setFarHinted(!next && order.distance > 500);
  };
  const isEnergy = hasWays && (way?.type === '2' || way?.type === '3');
  // Anything but "3" and "4" counts as oil, an empty flag too.
  const isOil = !['3', '4'].includes(offer.dlOilCardRealTypeFlag);
  // The gift gives way to a coupon the user has picked, and energy alone earns none. Scene 1 is
  // left out because `ReapplyTerracePayPage` shows the gift at its own end.
  const isGift = offer.couponAmountType === '5' && !coupon && way?.type !== '2' && scene !== 1;
  // The notes get the answer only if the carrier sets the share himself; otherwise they have to do
  // with the offer.
  const chosenShareAnswer = offer.oilSelectBySelf === '1' && answer;
  return (
    <View style={styles.block}>
      {scene === 0 && (
        <View style={styles.head}>
          <Text style={look.name}>{LanguageType.getTxt('预付服务')}</Text>
          <HelpMark about="预付服务" onPress={() => setGuideOpen(true)} />
          {!start.isForced && !isGivenUp && (
            <UICheckBox
              checked={isOn}
              label={LanguageType.getTxt('需要预付')}
              size={18}
              style={styles.switch}
              onChange={turn}
            />
          )}
        </View>
      )}
      {!isGivenUp && (
        <>
          {scene === 0 && !start.isForced && isOn && (
            <Text style={[look.hint, styles.text]}>（{LanguageType.getTxt('不需要预付，可取消勾选')}）</Text>
          )}
          {isFarHinted && <Notice text={LanguageType.getTxt(FAR)} />}
          {isOn && offer.mapleCreditRatio !== '' && (
            <MarkedText
              markStyle={styles.marked}
              style={[look.text, styles.text]}
              text={`开通青枫信用分此单预计可节省约*${offer.mapleCreditRatio}%*预付服务费`}
            />
          )}
          {offer.documentPromptObj?.documentPromptFlag === '1' && (
            <Notice icon="icon_renzhen" text={offer.documentPromptObj.documentPromptTips} />
          )}
          {hasWays && (
            <ShipmentsSelectAdvanceWayView
              advanceInfo={offer}
              fees={fees}
              selectedType={way?.type}
              onSelectAdvanceWay={choose}
            />
          )}
          {isOn && isGift && UserType.isCarrier() && <CouponGift offer={offer} />}
          {hasWays && way && offer.oilSelectBySelf === '1' && (
            <ShowPlayOilMoneyRadio
              advanceInfo={offer}
              advanceWay={way}
              oilRatio={oilRatio}
              onSelectRatio={setOilRatio}
            />
          )}
          {isOn && <Benefit type={way?.type} />}
          {isOn && way?.type !== '1' && <EnergyNotes answer={chosenShareAnswer} offer={offer} />}
          {isEnergy && isOil && (
            <View style={styles.oilLine}>
              <ShowOilLineView orderId={orderId} />
            </View>
          )}
          {hasWays && way && way.type !== '2' && (
            <ShowUserCouponView
              advanceInfo={offer}
              callBack={setCoupon}
              chosen={coupon}
              discount={fees.discount}
              fee={fees.fee}
              shipmentsEGoodInfo={order}
            />
          )}
          {isOn && <ServiceNotice />}
        </>
      )}
      {isGuideOpen && <ShipmentsTerraceGuideDialog onClose={() => setGuideOpen(false)} />}
    </View>
  );
};

/** What a way costs, unless the offer says it already. */
const feeRequest = (
  {orderId, detailId}: ShipmentsEGoodInfoRsp,
  {oilSelectBySelf}: AdvanceInfoRsp,
  way: EAdvanceType | undefined,
  oilRatio: number,
) => {
  const advanceWay = way?.type;
  // Cash needs no request, and without a way there is nothing to ask about.
  if (!advanceWay || advanceWay === '1') return undefined;
  // The share is part of this request because the carrier can change it: way "3" with 30 asks for
  // exactly that split.
  if (oilSelectBySelf === '1') {
    return new ReqAdvanceCashOilServiceMoney({orderId, dlOilCardRatio: String(oilRatio), advanceWay});
  }
  // With a fixed share only the mixed way is asked for; energy alone, "2", gets no request.
  return advanceWay === '3' ? new ReqNewAdvanceServiceMoney({orderId, detailId, advanceWay}) : undefined;
};

/** What the carrier has of it. */
const Benefit = ({type = ''}) => (
  <>
    <Text style={[look.text, styles.text]}>
      {LanguageType.getTxt('使用预付: 平台审核通过后将')}
      <Text style={styles.marked}>{LanguageType.getTxt(benefits[type] ?? '提前收到一部分现金费用')}</Text>
    </Text>
    {/* It has no translation, and would be torn apart in a line that runs from right to left. */}
    {type === '1' && (
      <Text style={[look.text, styles.text]}>
        发货吨位与核定载重偏差会影响预付比例，预付比例以实际发货为准。
      </Text>
    )}
  </>
);

const styles = StyleSheet.create({
  block: {backgroundColor: colour.card},
  head: {flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: 6, padding: 14},
  switch: {marginLeft: 'auto'},
  text: {paddingHorizontal: 14, paddingVertical: 6, lineHeight: 20},
  oilLine: {paddingHorizontal: 14},
  marked: {color: colour.waiting},
});
