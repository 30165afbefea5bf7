/*
 * Draws one protection offer as a card: a title with optional help and tag, a price that works as
 * a checkbox, and the caller's own content below. It keeps no state. The caller passes isChosen
 * and changes it in onPress.
 */
import type {ReactNode} from 'react';
import {StyleSheet, Text, View} from 'react-native';
import {colour, look} from '../../widget/look';
import {UIImage} from '../../widget/picture/UIImage';
import {UITouchableOpacity} from '../../widget/UITouchableOpacity';

interface OfferRowProps {
  title: string;
  /** A small label after the title. */
  tag?: string;
  /** Explains the offer. */
  explain?: () => void;
  /** What it costs, and what it did before a discount. */
  price?: string;
  /**
   * May be false so that a caller can write a condition in front of the text. False and an empty
   * text both leave out the struck-out price.
   */
  oldPrice?: string | false;
  /**
   * Only chooses the tick image and the accessibility state; a press does not change it here.
   */
  isChosen?: boolean;
  /**
   * Attached to the price area, not to the whole card. Without a price that area is not drawn, so
   * this handler can't be reached.
   */
  onPress?: () => void;
  children?: ReactNode;
}

/** A protection that the carrier may buy with the shipment. */
export const OfferRow = ({
  title,
  tag,
  explain,
  price,
  oldPrice,
  isChosen = false,
  onPress,
  children,
}: OfferRowProps) => (
  <View style={styles.offer}>
    <View style={styles.row}>
      <Text style={look.name}>{title}</Text>
      {explain && (
        <UITouchableOpacity accessibilityLabel={`${title}说明`} hitSlop={10} onPress={explain}>
          <UIImage source="quarro_home_question_mark" style={styles.help} />
        </UITouchableOpacity>
      )}
      {tag ? <Text style={look.tag}>{tag}</Text> : null}
      {price !== undefined && (
        <UITouchableOpacity
          accessibilityLabel={title}
          accessibilityRole="checkbox"
          accessibilityState={{checked: isChosen}}
          style={styles.price}
          onPress={onPress}
        >
          <View>
            <Text style={styles.amounts}>
              {oldPrice ? <Text style={styles.old}>¥{oldPrice}</Text> : null} ¥{price}
            </Text>
            <Text style={styles.note}>预计服务费</Text>
          </View>
          <UIImage source={isChosen ? 'base_check_select' : 'base_check_unselect'} style={styles.mark} />
        </UITouchableOpacity>
      )}
    </View>
    {children}
  </View>
);

/**
 * The price area takes the rest of the row and aligns its content to the end. The amounts and the
 * tick therefore stay on the right, and the empty space before them can be pressed too.
 */
const styles = StyleSheet.create({
  offer: {gap: 6, padding: 14, backgroundColor: colour.card},
  row: {flexDirection: 'row', alignItems: 'center', gap: 6},
  help: {width: 15, height: 15},
  price: {flex: 1, flexDirection: 'row', justifyContent: 'flex-end', alignItems: 'center', gap: 8},
  amounts: {...look.text, fontWeight: 'bold', textAlign: 'right'},
  old: {...look.hint, fontWeight: 'normal', textDecorationLine: 'line-through'},
  note: {...look.hint, textAlign: 'right'},
  mark: {width: 18, height: 18},
});
