/*
 * Shows what a user gains by taking part of the freight as energy: a discount range, reward points
 * or a coupon. `DiscountStrip` needs a discount before it shows anything, and adds the points when
 * the bonus grants them; a tap on them opens the dialog that explains their use.
 * `PreferentialView` stands on its own and shows the coupon for the vehicle's fuel. For the same
 * bonus the two do not compete, since granted points hide the coupon.
 */
import {useState} from 'react';
import {StyleSheet, Text, View} from 'react-native';
import {LanguageType} from '../../../core/language/LanguageType';
import {ModalFrame} from '../../../core/overlay/ModalFrame';
import {colour, look} from '../../widget/look';
import {UIImage} from '../../widget/picture/UIImage';
import {UIImageBackGround} from '../../widget/picture/UIImageBackGround';
import {UIButton} from '../../widget/UIButton';
import {UITouchableOpacity} from '../../widget/UITouchableOpacity';
import type {EOilInfo} from './EOilInfo';
import type {OilCoupon, RspQueryCarrierAdvanceOilCouponInfo} from './energyRequests';
import {GAS_VEHICLE, OIL_VEHICLE} from './shareOffer';

interface DiscountStripProps {
  info?: EOilInfo;
  /**
   * Gets the number of points as the back end sent it, a string, and returns the whole line. Left
   * out, the wording for the form is used.
   */
  bonus?: RspQueryCarrierAdvanceOilCouponInfo;
  /** The words for that many points. */
  pointsText?: (points: string) => string;
  pointsIcon?: string;
  /** Called when the user closes the explanation of the points by its cross. */
  onCross?: () => void;
}

const onForm = (points: string) => `本单配置油气，限时送${points}积分`;

/**
 * With 2 and 5 the middle of the line reads "2%~5%"; the words around it are translated
 * separately, the numbers are put in as they come.
 */
const getOilGasDiscountText = ({minDiscountPercent, maxDiscountPercent}: EOilInfo) =>
  `${LanguageType.getTxt('加油/气/电/新能源享')}${minDiscountPercent}%~${maxDiscountPercent}%${LanguageType.getTxt('优惠')}`;

/** What the energy costs less, and the points that come with it. */
export const DiscountStrip = ({
  info,
  bonus,
  pointsText = onForm,
  pointsIcon = 'icon_reward_point',
  onCross,
}: DiscountStripProps) => {
  // The state has to stand before the early return below: React needs the same hooks on every
  // render, and `info` may arrive later than the first one.
  const [isExplained, setExplained] = useState(false);
  // Without a lower bound nothing is drawn, the points included, even if the bonus grants some.
  // The value is a string, so "0" still counts as present.
  if (!info?.minDiscountPercent) return null;
  return (
    <View style={styles.strip}>
      <Text style={styles.text}>{getOilGasDiscountText(info)}</Text>
      {bonus?.awardIntegralFlag === '1' && (
        <UITouchableOpacity
          accessibilityLabel="积分用途"
          style={styles.points}
          onPress={() => setExplained(true)}
        >
          <UIImage source={pointsIcon} style={styles.icon} />
          <Text style={[styles.text, styles.told]}>{pointsText(bonus.integralNum)}</Text>
          <UIImage source="quarro_home_question_mark" style={styles.icon} />
        </UITouchableOpacity>
      )}
      {isExplained && <PointsDialog onClose={() => setExplained(false)} onCross={onCross} />}
    </View>
  );
};

/**
 * `onClose` serves every way out of the dialog: the backdrop, the system's close request, the
 * button and the cross. `onCross` comes on top of it for the cross alone, so a caller can tell
 * that way from the others.
 */
interface PointsDialogProps {
  onClose: () => void;
  onCross?: () => void;
}

/** What the points are good for. */
const PointsDialog = ({onClose, onCross}: PointsDialogProps) => (
  <ModalFrame animation="slideUp" onBackdropPress={onClose} onRequestClose={onClose}>
    <UIImageBackGround resizeMode="stretch" source="icon_oil_point_dialog_bg" style={styles.dialog}>
      <UITouchableOpacity
        accessibilityLabel="关闭"
        hitSlop={10}
        style={styles.cross}
        onPress={() => {
          // Closing comes first, so the dialog is already told to go when the caller's own handler
          // runs.
          onClose();
          onCross?.();
        }}
      >
        <UIImage source="base_close_x_grey" style={styles.icon} />
      </UITouchableOpacity>
      <Text accessibilityRole="header" style={look.heading}>
        积分用途超丰富
      </Text>
      <Text style={look.text}>1、可在“优惠加油-积分秒杀”兑换油气消费优惠券，畅享实惠加油。</Text>
      <Text style={look.text}>2、可在“我的-会员积分-积分兑换”兑换话费充值及其他超值优惠券。</Text>
      <UIButton height={45} text="我知道了" onPress={onClose} />
    </UIImageBackGround>
  </ModalFrame>
);

interface PreferentialViewProps {
  bonus?: RspQueryCarrierAdvanceOilCouponInfo;
  fuelType?: string;
  onPress: () => void;
}

/** The coupon that taking the share brings. */
export const PreferentialView = ({bonus, fuelType, onPress}: PreferentialViewProps) => {
  // The coupons are looked up by the vehicle's fuel type, so a bonus with both shows the one that
  // fits. A vehicle that runs on neither oil nor gas, or whose type is not known yet, finds none
  // and the view stays away.
  const coupons: Record<string, OilCoupon | undefined> = {
    [OIL_VEHICLE]: bonus?.oilCouponInfo,
    [GAS_VEHICLE]: bonus?.gasCouponInfo,
  };
  const coupon = coupons[fuelType ?? ''];
  // A coupon without a name counts as no coupon. The points go first: with `awardIntegralFlag` at
  // "1" even a complete coupon is left out.
  if (!coupon?.oilCouponName || bonus?.awardIntegralFlag === '1') return null;
  return (
    <UITouchableOpacity style={styles.coupon} onPress={onPress}>
      <Text style={look.text}>
        {coupon.oilCouponTitle1}
        <Text style={styles.text}>{coupon.oilCouponTitle2}</Text>
        {coupon.oilCouponTitle3} <Text style={look.hint}>{coupon.oilCouponTitle4}</Text>
      </Text>
    </UITouchableOpacity>
  );
};

/**
 * The dialog's content is pushed to its lower edge, leaving any spare height of the background
 * picture free above it. The cross is placed absolutely and takes no part in that.
 */
const styles = StyleSheet.create({
  strip: {gap: 4},
  text: {...look.label, color: colour.refused},
  points: {flexDirection: 'row', alignItems: 'center', gap: 4},
  told: {flexShrink: 1},
  icon: {width: 15, height: 15},
  dialog: {
    width: 280,
    minHeight: 320,
    justifyContent: 'flex-end',
    gap: 12,
    padding: 20,
    borderRadius: 8,
    backgroundColor: colour.card,
  },
  cross: {position: 'absolute', top: 14, right: 14},
  coupon: {padding: 10, borderRadius: 6, backgroundColor: colour.warned},
});
