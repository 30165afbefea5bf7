/*
 * Draws the row that offers to protect the cargo while the user picks an order, and writes the
 * outcome into the pick when he submits. useCargoOffer turns the user's tick into state, price and
 * discount, and the component shows these, or nothing while there is no offer. A press on the row
 * flips the tick and may have the cover checked in the background. On submission the 'cargo' check
 * calls offer.buy, which asks for the price again, and copies the ids of the discount settled
 * there into the pick.
 */
import {useEffect} from 'react';
import {StyleSheet, Text, View} from 'react-native';
import {LanguageType} from '../../../core/language/LanguageType';
import {Method} from '../../../core/Method';
import {onEvent} from '../../../core/tracking/Tracking';
import {amount, NumUtil, shortest} from '../../../core/utils/NumUtil';
import {EAgreementType} from '../../common/agreement/EAgreementType';
import {ProtectionRow} from '../../common/protection/ProtectionCard';
import {colour, look} from '../../widget/look';
import {Notice} from '../../widget/Notice';
import {load} from '../../widget/page/exchange';
import {UIImage} from '../../widget/picture/UIImage';
import {PictureTag} from '../../widget/PictureTag';
import {ReqPolicyCargoMoneyCheck} from '../check/money';
import {usePickCheck, useChoice, useDecision, useEvent, useForm} from '../form/FormContext';
import type {ECarrierPolicyState} from './cargoRequests';
import {GiftBanner} from './GiftBanner';
import {ShowCardFavourableView} from './ShowCardFavourableView';
import {useCargoOffer} from './useCargoOffer';
import {useReductionRecord} from './useReductionRecord';

/** Above this, the user is asked once more. */
const MUCH = 100;

/**
 * The first match wins: the shipper's demand is named before a standing order to buy, and that
 * before the carrier's own duty. An empty string makes the row leave the hint out.
 */
const reasonOf = (state: ECarrierPolicyState) => {
  if (state.consignorChoosesCarrierPolicy === '1') {
    return '注：本单托运方已要求承运方购买货物保障服务，不支持手动选择货物保障服务。';
  }
  if (state.specialPolicyFlag === '1' && state.autoBuyFlag === '1') {
    return '注:您已授权平台配置自动购买模式，不支持手动选择货物保障服务。';
  }
  return state.carrierCompulsoryFlag === '1'
    ? '实际承运人须承担安全运输责任，为了降低货物赔偿风险，您需要购买此服务，费用将从运费中扣除。'
    : '';
};

/**
 * Strategies 1 and 2 name an amount per order or per ton, 3 and 4 a percentage: '3' with a value
 * of 0.5 gives 货值*费率(0.5%). A strategy outside the table gives an empty string.
 */
const pricingOf = ({pricingStrategy, priceStrategyValue: value}: ECarrierPolicyState) =>
  ({'1': `¥${value}元/单`, '2': `¥${value}元/吨`, '3': `货值*费率(${value}%)`, '4': `运费*费率(${value}%)`})[
    pricingStrategy
  ] ?? '';

/**
 * The cargo's worth comes in yuan. The Chinese text counts in units of 10,000, so 300000 becomes
 * 30 in front of 万, while the other text shows the yuan as they came.
 */
const coverOf = (fee: number, cargoMoney: string) =>
  LanguageType.isLanguageWY()
    ? `پەقەت ${shortest(fee)} يۈەن بىلەن ${cargoMoney} يۈەنلىك يۈكنى كاپالەتكە ئالالايسىز`
    : `仅需${shortest(fee)}元即可保障${NumUtil.round(amount(cargoMoney) / 10_000)}万元货值`;

interface OrderPickOfferInsuranceViewProps {
  /** A handover gets no discounts on it, and its use is not recorded. */
  isHandover?: boolean;
  /** Also sends the id of the order's set. */
  bySet?: boolean;
}

/** The protection of the cargo. Some orders leave it to the user, some demand it. */
export const OrderPickOfferInsuranceView = ({
  isHandover = false,
  bySet = false,
}: OrderPickOfferInsuranceViewProps) => {
  const form = useForm();
  const {page, record, source} = form;
  const {orderId, batchType} = record;
  const {heavy = '', carrierBidingMoney} = useChoice('amount');
  const overload = useChoice('overload');
  const isPlanMissing = useChoice('isPlanMissing');
  const [isTicked, tick] = useDecision(false);

  // A handover passes false for hasDiscounts, which switches off the queries for coupons, discount
  // cards and the activity together.
  const offer = useCargoOffer(isTicked, !isHandover, bySet);
  const {state, price, fee, discount, coupons, activity, isFixed, isOffered, isBought} = offer;
  // The agreement follows isBought and not the tick, so a protection that the user cannot refuse
  // brings its agreement along without a press.
  useEffect(() => form.take(EAgreementType.INSURANCE, isBought), [form, isBought]);
  useReductionRecord('OrderPickOfferInsuranceView', discount.policyId);
  // The event's payload becomes the tick directly, without the cover check and the tracking that a
  // press on the row sets off in turn.
  useEvent('event_pick_insurance_select', tick);

  /** Whether the protection covers as much as the user takes. */
  const checkCover = async () => {
    const request = new ReqPolicyCargoMoneyCheck({
      hugeOrderId: orderId,
      heavy,
      carrierBidingMoney,
      compulsoryPolicy: state?.compulsoryCarrierPolicy,
    });
    await load(page, request, {
      indicator: 'none',
      // A lost connection changes nothing: the tick stays and no message appears, since the user
      // did not ask for this check himself.
      lost: () => {},
      refused: reply => {
        // Code 2222 alone takes the tick back. Other refusals show their message too but leave the
        // protection chosen.
        if (String(reply.getCode()) === '2222') tick(false);
        Method.showDialog({message: reply.getMsg(), hideCancel: true, okText: '我知道了', cancelable: false});
      },
    });
  };
  // Within one press isTicked keeps its value from before, even after the call of tick. So
  // !isTicked below means that the user has just switched the protection on.
  const turn = () => {
    tick(!isTicked);
    // Without a batchType a handover covers the whole order, and the cover check is skipped. It
    // also needs a weight, so an empty heavy sends nothing.
    const goesWhole = isHandover && !batchType;
    if (!isTicked && heavy && !goesWhole) void checkCover();
    if (isHandover) return;
    onEvent({
      pageId: 'OrderPickOfferInsuranceView',
      tableId: `needService${source}`,
      requestParam: {orderId, proActId: coupons?.advancePolicyId},
    });
    // A true isTicked stands for a press that removed the tick, so the first id of each pair
    // belongs to unticking.
    onEvent({pageId: 'qd', tableId: isTicked ? 'qd_aqbz_bgm' : 'qd_aqbz_gm', requestParam: {orderId}});
    const tableId = isTicked ? 'qdy_aqbz_qxxz' : 'qdy_aqbz_xz';
    if (source === 0) onEvent({pageId: 'qdy', tableId, requestParam: {orderid: orderId}});
  };

  usePickCheck('cargo', async (pick, run) => {
    const none = {
      compulsoryPolicy: '',
      carrierPolicyFlag: '0',
      carrierCompulsoryFlag: '',
      policyMoneyCouponId: '',
      advancePolicyId: '',
      policyReductionActivityCouponId: '',
      policyReductionActivityRuleFlag: '',
    };
    // The empty values go in before the first await, so a check that ends early leaves a pick with
    // carrierPolicyFlag '0' and no ids.
    Object.assign(pick, none);
    const bought = await offer.buy(run);
    if (!bought) return false;
    // Set again because the answer at this press can differ from the row: a vehicle that turns out
    // to be excepted gives 'nothing' although isBought was true.
    form.take(EAgreementType.INSURANCE, bought !== 'nothing');
    if (bought === 'nothing') return true;
    const {isGift, card, fee: due, cargoMoney} = bought;
    // A gift coupon's id goes along only if the user could have refused the protection. The rule
    // flag is sent for a gift in both cases.
    const givesCoupon = isGift && !isFixed;
    Object.assign(pick, {
      compulsoryPolicy: isFixed ? '1' : '0',
      carrierPolicyFlag: '1',
      carrierCompulsoryFlag: state?.carrierCompulsoryFlag,
      policyMoneyCouponId: bought.couponId ?? '',
      advancePolicyId: bought.policyId ?? '',
      cardNum: card?.cardNum,
      policyReductionActivityCouponId: givesCoupon ? coupons?.advanceCouponId : '',
      policyReductionActivityRuleFlag: isGift ? coupons?.ruleFlag : '',
      activityId: activity?.activityId,
    });
    // No question follows for a protection that is fixed or under the special policy, nor for a
    // fee up to and including MUCH: 100 passes, 100.01 is asked about.
    if (isFixed || state?.specialPolicyFlag === '1' || due <= MUCH) return true;
    return run.ask({
      msg: `此单预计扣除${due}元货物保障服务费,保障货值${cargoMoney}元`,
      cancel: '暂不购买',
      // Declining ends this attempt and removes the tick. As isFixed is false here, the next
      // submission finds isBought false and goes through without the protection.
      onCancel: () => tick(false),
      ok: '确认购买',
    });
  });

  // Has to stay below the hooks, which must run in the same order on each render, whether or not
  // there is an offer.
  if (!state || !isOffered) return null;
  const missing = isPlanMissing ? '请在上方选择装货时间' : '请在上方填写吨位';
  // While this is set, the row asks for the missing entry and holds back the discount label and
  // the cover text.
  const waitsFor = offer.isWaiting ? missing : undefined;
  const isSpecial = state.specialPolicyFlag === '1' && state.isStandardRate !== '1' && isBought;
  const reason = reasonOf(state);
  return (
    <>
      {state.compulsoryCarrierPolicy === '1' && (
        <Notice text="为保障货物运输安全，承运此运单须购买保障服务！" />
      )}
      <ProtectionRow
        isChosen={isBought}
        isFixed={isFixed}
        oldPrice={discount.fee !== fee && NumUtil.round(fee)}
        price={price && NumUtil.round(discount.fee)}
        tag={waitsFor ? undefined : discount.label}
        title="货物安全保障"
        waitsFor={waitsFor}
        onPress={turn}
      >
        {!waitsFor && price && <Text style={look.label}>{coverOf(discount.fee, price.cargoMoney)}</Text>}
        {isBought && overload ? <Text style={styles.warning}>因超载引起的事故存在无法赔付风险</Text> : null}
        {isBought && activity?.isPolicyActivity === '1' && (
          <PictureTag picture="icon_order_pick_bx_jzhd" text={activity.advertName} />
        )}
        {isSpecial && (
          <Text style={look.text}>
            计费方式 {pricingOf(state)} 待支付服务费 <Text style={styles.warning}>￥{discount.fee}</Text>
          </Text>
        )}
        {reason ? <Text style={look.hint}>{LanguageType.getTxt(reason)}</Text> : null}
        {isBought && price?.deductibleDesc ? (
          <Text style={look.hint}>免赔额说明：{price.deductibleDesc}</Text>
        ) : null}
        {state.openMonthlyServiceFlag === '1' && (
          <View style={styles.monthly}>
            <UIImage source="order_hzbaoz_by_icon" style={styles.icon} />
            <Text style={look.hint}>当前货物已开通包月服务，享受优惠折{state.discount}扣折；</Text>
          </View>
        )}
        {isBought && discount.card && <ShowCardFavourableView card={discount.card} fee={fee} />}
        {discount.isGift && coupons && !isFixed && (
          <GiftBanner count={coupons.cargoCount} coupons={coupons} service="货物保障" />
        )}
      </ProtectionRow>
    </>
  );
};

/** The protection of the cargo on the form that takes over an order. */
export const OrderScanPickOfferInsuranceView = () => <OrderPickOfferInsuranceView isHandover />;

const styles = StyleSheet.create({
  warning: {...look.label, color: colour.refused},
  monthly: {flexDirection: 'row', alignItems: 'center', gap: 4},
  icon: {width: 16, height: 16},
});
