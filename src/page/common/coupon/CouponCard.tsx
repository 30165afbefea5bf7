import {StyleSheet, Text, View} from 'react-native';
import {CheckMark} from '../../widget/CheckMark';
import {colour, look} from '../../widget/look';
import {UIImage} from '../../widget/picture/UIImage';
import {UIImageBackGround} from '../../widget/picture/UIImageBackGround';
import {UITouchableOpacity} from '../../widget/UITouchableOpacity';
import type {EPickUserCoupon} from './EPickUserCoupon';

export interface CouponCardProps {
  coupon: EPickUserCoupon;
  isChosen?: boolean;
  /** Without it, the coupon does not fit. */
  onPress?: () => void;
  /** The picture in the corner. */
  badge?: string;
  /** False: nothing marks the choice. */
  hasMark?: boolean;
  /** A coupon for an amount tells from which price on it holds, whatever else it says. */
  tellsThreshold?: boolean;
}

const ANY_AMOUNT = '满任意金额可用';

/** What it is worth, and when it may be used. */
const termsOf = (coupon: EPickUserCoupon, tellsThreshold: boolean) => {
  const {couponTypeId, discountType, discountRatio, discountMoneyTop: top, useThreshold} = coupon;
  if (couponTypeId === '2' && discountType === '0') {
    const worth = discountRatio === '10.0' ? '全额抵用' : `${discountRatio}折`;
    return {worth, condition: top ? `最多抵用${top}元` : ANY_AMOUNT};
  }
  const isLimited =
    couponTypeId === '2' && discountType === '1' && (tellsThreshold ? useThreshold !== '' : top !== '');
  return {
    worth: `¥ ${coupon.couponUnitMoney}`,
    condition: isLimited ? `满${useThreshold}元可用` : ANY_AMOUNT,
  };
};

/** A coupon as all lists show it. */
export const CouponCard = ({
  coupon,
  isChosen = false,
  onPress,
  badge,
  hasMark = true,
  tellsThreshold = false,
}: CouponCardProps) => {
  const {worth, condition} = termsOf(coupon, tellsThreshold);
  const tone = onPress ? colour.action : colour.hint;
  return (
    <UITouchableOpacity
      accessibilityRole="checkbox"
      accessibilityState={{checked: isChosen, disabled: !onPress}}
      disabled={!onPress}
      onPress={onPress}
    >
      <UIImageBackGround
        resizeMode="stretch"
        source={onPress ? 'order_coupon_main_item_unused_bg' : 'order_coupon_main_item_used_bg'}
        style={styles.card}
      >
        <View style={styles.worth}>
          <Text numberOfLines={1} style={[look.heading, {color: tone}]}>
            {worth}
          </Text>
          <Text style={[look.hint, {color: tone}]}>{coupon.couponTypeName}</Text>
        </View>
        <View style={styles.terms}>
          <Text style={look.text}>{condition}</Text>
          <Text style={look.label}>{coupon.validityTime}</Text>
        </View>
        {onPress && hasMark && <CheckMark checked={isChosen} style={styles.mark} />}
        {badge ? (
          <UIImage source={badge} style={[styles.badge, badge === COMPENSATION && styles.wide]} />
        ) : null}
      </UIImageBackGround>
    </UITouchableOpacity>
  );
};

const COMPENSATION = 'icon_coupn_bjyj_use';

const GENERAL = 'coup_hw_cion';

/** A coupon that made up for something says so in place of its kind. */
const badgeOf = ({createdBy}: EPickUserCoupon, usual = GENERAL) =>
  createdBy === '200' ? COMPENSATION : usual;

/** A red envelope, or a coupon for a bill. */
export const PickCouponItemView = (props: CouponCardProps) => (
  <CouponCard badge={badgeOf(props.coupon)} {...props} />
);

interface InsuranceCouponItemViewProps extends CouponCardProps {
  personalProtection: boolean;
}

/** For the protection of the cargo, or of the driver himself. */
export const InsuranceCouponItemView = ({personalProtection, ...card}: InsuranceCouponItemViewProps) => (
  <CouponCard badge={badgeOf(card.coupon, personalProtection ? 'icon_yiwai' : GENERAL)} {...card} />
);

/** For a fee of the platform's services. */
export const TechServiceCouponItemView = (props: CouponCardProps) => <CouponCard tellsThreshold {...props} />;

/** For the earnest money. */
export const BoundMoneyCouponItemView = (props: CouponCardProps) => (
  <CouponCard badge={GENERAL} hasMark={props.coupon.couponType !== '3'} {...props} />
);

const styles = StyleSheet.create({
  card: {
    minHeight: 90,
    flexDirection: 'row',
    alignItems: 'center',
    marginHorizontal: 10,
    marginTop: 8,
    padding: 14,
    borderRadius: 8,
    backgroundColor: colour.card,
  },
  worth: {
    // On a narrow phone this leaves the dates of both ends a line.
    minWidth: 84,
    maxWidth: 110,
    gap: 4,
    marginRight: 16,
  },
  terms: {flex: 1, gap: 4},
  mark: {marginLeft: 4},
  badge: {position: 'absolute', top: 0, right: 0, width: 24, height: 24},
  wide: {width: 50, height: 18},
});
