/*
 * Holds the notes and warnings shown around a prepayment: the coupon it earns, what happens to the
 * energy part, the legal notice and the conditions for approval. They keep no state and draw what
 * the offer and the fee answer give them, leaving out the parts that do not apply. Emphasis is
 * written into the texts as pairs of asterisks, which MarkedText turns into the marked style, so a
 * text built from pieces must keep its asterisks paired.
 */
import {StyleSheet, Text, View} from 'react-native';
import {LanguageType} from '../../../core/language/LanguageType';
import {colour, look} from '../../widget/look';
import {MarkedText} from '../../widget/MarkedText';
import {DialogPanel} from '../../widget/page/DialogPanel';
import {UIImage} from '../../widget/picture/UIImage';
import type {AdvanceInfoRsp, NextCouponJson} from './AdvanceInfoRsp';
import type {AdvanceServiceMoney} from './feeRequests';

/**
 * Type "0" is a share, shown like "8折"; another type is an amount, shown like "10元".
 */
const faceOf = (coupon: NextCouponJson) =>
  coupon.nextCouponDiscountType === '0'
    ? `${coupon.nextCouponDiscountRatioStr}折`
    : `${coupon.nextCouponUnitMoney}元`;

/** The coupon that the carrier earns with this prepayment, or with several in a row. */
export const CouponGift = ({offer}: {offer: AdvanceInfoRsp}) => {
  const {nextCouponJson, orderRecordCouponJson: repeated} = offer;
  // If both are there, the figures come from nextCouponJson, while the sentence below still
  // follows the repeated one with its remaining count.
  const coupon = nextCouponJson ?? repeated;
  if (!coupon) return null;
  const {nextCouponDiscountType, nextCouponUseThreshold, nextCouponDiscountMoneyTop: top} = coupon;
  const isShare = nextCouponDiscountType === '0';
  // Only a coupon for an amount names a threshold: 100 and 10 give "满*100元*减*10元*抵用券". A share
  // coupon starts directly with its ratio.
  const threshold = !isShare && nextCouponUseThreshold ? `满*${nextCouponUseThreshold}元*减` : '';
  const value = `${threshold}*${faceOf(coupon)}*抵用券`;
  // Kept as an empty text when there is no top, because undefined would be printed as a word
  // inside the templates below.
  const most = isShare && top ? top : '';
  return (
    <View style={styles.gift}>
      <MarkedText
        markStyle={styles.marked}
        style={styles.text}
        text={
          repeated
            ? `连续使用${repeated.remainRecordCount}次赠${value}${most && `，最高*${most}*`}`
            : `此单购买预付即赠${value}1张(下单可用）${most && ` 最高${most}元 `}`
        }
      />
      {!repeated && <Text style={look.hint}>{`券有效期截至 ${coupon.nextCouponEndTimeStr}`}</Text>}
    </View>
  );
};

/**
 * The answer may be false or absent, which hides the reward line but leaves the general rule in
 * place.
 */
interface EnergyNotesProps {
  offer: AdvanceInfoRsp;
  /** The answer for a chosen energy share, which may be rewarded. */
  answer?: AdvanceServiceMoney | false;
}

/** What becomes of the part that is paid as energy. */
export const EnergyNotes = ({offer, answer}: EnergyNotesProps) => {
  // All three conditions have to hold before the discount account is mentioned; a dispatch flag of
  // "1" or a plan of "2" is enough to drop the note.
  const isDiscounted =
    offer.oilSoureType === '2' && offer.isDispatchOilFlag !== '1' && offer.configOilPlan !== '2';
  return (
    <View style={[look.box, styles.notes]}>
      {answer && answer.oilRewardRatioFlag === '1' && (
        <View style={styles.reward}>
          <UIImage source="icon_award_tips_left" style={styles.icon} />
          <MarkedText
            markStyle={styles.marked}
            style={[styles.text, styles.rest]}
            text={`预计可获得*${answer.rewardOilRatio}%(柴油)奖励*（以实际到账奖励为准）`}
          />
        </View>
      )}
      <Text style={styles.text}>
        运单结算时，若能源预付金额超出最大可配比例，按以下规则处理：
        若未全部消费，超出比例的部分将自动转为现金。
      </Text>
      {isDiscounted && (
        <MarkedText
          markStyle={styles.marked}
          style={styles.text}
          text="此单预付油品审核通过后会发放到*特惠能源账户*中，使用*特惠能源账户*加油消费不享受配油现金奖励，该优惠已体现在油/气价中，当前运单配置的油/气金额不再结算。"
        />
      )}
    </View>
  );
};

/** What the platform warns of wherever money is paid in advance. */
export const ServiceNotice = () => (
  <View style={styles.notice}>
    <Text style={look.state}>服务须知</Text>
    <Text style={styles.text}>依据法律规定，各类骗取预付款的行为涉嫌诈骗，需承担相应的法律责任</Text>
  </View>
);

/**
 * Each text also serves as the React key of its row, so no two may be alike.
 */
const conditions = [
  '● *先摘单再承运，在装货地点击装货按钮*(后台会审核装货位置)',
  '● 全程保持*车辆北斗在线*且手机APP打开常亮',
  '● *单据*和*人车货合影*要*清晰*且*实时拍摄*',
];

/** What a prepayment needs to be granted. */
export const ShipmentsTerraceGuideDialog = ({onClose}: {onClose: () => void}) => (
  <DialogPanel
    actions={[{text: '我明白了', onPress: onClose}]}
    title={LanguageType.getTxt('预付申请通过要素')}
    onClose={onClose}
  >
    {conditions.map(condition => (
      <MarkedText key={condition} markStyle={styles.marked} style={styles.text} text={condition} />
    ))}
  </DialogPanel>
);

const styles = StyleSheet.create({
  gift: {gap: 4, padding: 14, backgroundColor: colour.warned},
  notes: {gap: 6, margin: 14, marginTop: 0},
  notice: {gap: 4, padding: 14},
  reward: {flexDirection: 'row', alignItems: 'center', gap: 6},
  icon: {width: 16, height: 16},
  rest: {flex: 1},
  text: {...look.text, lineHeight: 20},
  marked: {color: colour.waiting},
});
