/*
 * Draws a bank card on a blue gradient in three lines: the bank with its badge, the kind of card,
 * and the formatted number. The parent can add its own elements through `beside` and `atNumber`,
 * and they take care of their own presses, as the face itself has none.
 */
import type {ReactNode} from 'react';
import {type StyleProp, StyleSheet, Text, View, type ViewStyle} from 'react-native';
import {http} from '../../../core/http/http';
import {colour} from '../../widget/look';
import {gradient} from '../../widget/gradient';
import {UIImage} from '../../widget/picture/UIImage';
import {bindStateImg, formatCardNumberV1, type RsqBankList} from './bankCards';

interface CardFaceProps {
  card: RsqBankList;
  /** At the right, in the middle of the card. */
  beside?: ReactNode;
  /** Behind the number. */
  atNumber?: ReactNode;
  /**
   * Applied after the face's own style, so it can override it.
   */
  style?: StyleProp<ViewStyle>;
}

/** A bank card as it looks in the lists. */
export const CardFace = ({card, beside, atNumber, style}: CardFaceProps) => {
  const badge = bindStateImg(card);
  return (
    <View style={[styles.face, style]}>
      <View style={styles.row}>
        <UIImage placeholder="wallet_bank_icon_2" source={http.imagUrl(card.logo)} style={styles.logo} />
        <Text numberOfLines={1} style={styles.name}>
          {card.bankName}
        </Text>
        {badge ? <UIImage source={badge} style={styles.badge} /> : null}
      </View>
      <View style={styles.row}>
        <Text style={styles.kind}>借记卡</Text>
        {beside}
      </View>
      <View style={styles.row}>
        <Text adjustsFontSizeToFit numberOfLines={1} style={styles.number}>
          {formatCardNumberV1(card.bankCardNo)}
        </Text>
        {atNumber}
      </View>
    </View>
  );
};

/**
 * The left margin of `kind` is the logo's width plus the row's gap, 28 + 8 = 36, which puts it
 * under the bank's name; change the three together. The number fills its line, so `atNumber` sits
 * at the right edge.
 */
const styles = StyleSheet.create({
  face: {gap: 8, padding: 14, ...gradient(['#71A1EE', '#316CCF'], 'to right')},
  row: {flexDirection: 'row', alignItems: 'center', gap: 8},
  logo: {width: 28, height: 28, borderRadius: 14, backgroundColor: colour.card},
  name: {flexShrink: 1, fontSize: 16, fontWeight: 'bold', color: colour.card},
  badge: {width: 60, height: 18},
  kind: {marginLeft: 36, fontSize: 14, color: colour.card},
  number: {flex: 1, fontSize: 18, fontWeight: 'bold', color: colour.card},
});
