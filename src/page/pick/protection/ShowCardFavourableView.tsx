import {StyleSheet, Text, View} from 'react-native';
import {amount, NumUtil, shortest} from '../../../core/utils/NumUtil';
import {colour, look} from '../../widget/look';
import type {DiscountCard} from './cargoRequests';

interface ShowCardFavourableViewProps {
  card: DiscountCard;
  /** The price of the protection without the card. */
  fee: number;
}

/** What the discount card saves on this order. */
export const ShowCardFavourableView = ({card, fee}: ShowCardFavourableViewProps) => {
  const ratio = amount(card.discountRatio);
  const saving = shortest(NumUtil.halfup(fee * (1 - ratio)));
  return (
    <View style={look.box}>
      <Text style={look.text}>
        衡远卡折扣 <Text style={styles.saving}>-¥{saving}</Text>
      </Text>
      <Text style={look.hint}>
        成为衡远卡会员，本单正在享受会员服务费{shortest(ratio * 10)}折权益，预计将为您节省{saving}元
      </Text>
    </View>
  );
};

const styles = StyleSheet.create({saving: {color: colour.refused}});
