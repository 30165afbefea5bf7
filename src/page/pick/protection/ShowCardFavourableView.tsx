/*
 * Shows what the user saves on the protection through his discount card, as an amount beside the
 * card's badge and in a sentence below. Both figures derive from the full fee and the card's
 * ratio, so passing a fee that is already reduced would understate the saving.
 */
import {StyleSheet, Text, View} from 'react-native';
import {amount, NumUtil, shortest} from '../../../core/utils/NumUtil';
import {colour, look} from '../../widget/look';
import {UIImage} from '../../widget/picture/UIImage';
import {type DiscountCard, isMonthly} from './cargoRequests';

interface ShowCardFavourableViewProps {
  card: DiscountCard;
  /** The price of the protection without the card. */
  fee: number;
}

/** What the discount card saves on this order. */
export const ShowCardFavourableView = ({card, fee}: ShowCardFavourableViewProps) => {
  // The share that is still paid, as in byCard: 0.8 is printed as 8折.
  const ratio = amount(card.discountRatio);
  // For a fee of 50 and a ratio of 0.8 this is 50 × 0.2 = 10. Rounding removes the floating-point
  // tail of 1 - ratio.
  const saving = shortest(NumUtil.halfup(fee * (1 - ratio)));
  return (
    <View style={look.box}>
      <View style={styles.head}>
        <UIImage source="equity_bfh_icon" style={styles.icon} />
        <Text style={look.text}>衡远卡折扣</Text>
        <UIImage
          accessibilityLabel={card.cardType}
          source={isMonthly(card) ? 'equity_yk_icon2' : 'equity_nk_icon2'}
          style={styles.badge}
        />
        <Text style={styles.saving}>-¥{saving}</Text>
      </View>
      <Text style={look.hint}>
        成为衡远卡会员，本单正在享受会员服务费{shortest(ratio * 10)}折权益，预计将为您节省{saving}元
      </Text>
    </View>
  );
};

const styles = StyleSheet.create({
  head: {flexDirection: 'row', alignItems: 'center', gap: 4},
  icon: {width: 16, height: 16},
  badge: {width: 34, height: 15},
  saving: {...look.text, flex: 1, color: colour.refused, textAlign: 'right'},
});
