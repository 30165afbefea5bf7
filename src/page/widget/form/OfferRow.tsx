import type {ReactNode} from 'react';
import {StyleSheet, Text, View} from 'react-native';
import {LanguageType} from '../../../core/language/LanguageType';
import {CheckMark} from '../CheckMark';
import {HelpMark} from '../HelpMark';
import {colour, look} from '../look';
import {UITouchableOpacity} from '../UITouchableOpacity';

export interface OfferRowProps {
  title: string;
  /** A small label after the title. */
  tag?: string;
  /** Stands after it, in a look of its own. */
  badge?: ReactNode;
  /** Explains the offer. */
  explain?: () => void;
  /** What it costs, and what it did before a discount. */
  price?: string;
  oldPrice?: string | false;
  /** Stands in place of a price that is not known yet. */
  waitsFor?: string;
  isChosen?: boolean;
  /** The user has to take it as it is. */
  isFixed?: boolean;
  onPress?: () => void;
  children?: ReactNode;
}

/** What the user may buy or take with an order: a protection, a part of the freight in oil. */
export const OfferRow = ({
  title,
  tag,
  badge,
  explain,
  price,
  oldPrice,
  waitsFor,
  isChosen = false,
  isFixed = false,
  onPress,
  children,
}: OfferRowProps) => (
  <View style={styles.offer}>
    <View style={styles.row}>
      <UITouchableOpacity accessible={false} disabled={isFixed || !onPress} onPress={onPress}>
        <Text style={look.name}>{LanguageType.getTxt(title)}</Text>
      </UITouchableOpacity>
      {explain && <HelpMark about={title} style={styles.help} onPress={explain} />}
      {tag ? (
        <Text style={look.tag} onPress={explain}>
          {tag}
        </Text>
      ) : null}
      {badge}
      {onPress && (
        <UITouchableOpacity
          accessibilityLabel={title}
          accessibilityRole="checkbox"
          accessibilityState={{checked: isChosen, disabled: isFixed}}
          disabled={isFixed}
          hitSlop={10}
          style={styles.price}
          onPress={onPress}
        >
          {waitsFor ? <Text style={styles.note}>{waitsFor}</Text> : null}
          {price !== undefined && !waitsFor && (
            <View>
              <Text style={styles.amounts}>
                {oldPrice ? <Text style={styles.old}>¥{oldPrice}</Text> : null} ¥{price}
              </Text>
              <Text style={styles.note}>{LanguageType.getTxt('预计服务费')}</Text>
            </View>
          )}
          <CheckMark checked={isChosen} style={isFixed && styles.fixed} />
        </UITouchableOpacity>
      )}
    </View>
    {children}
  </View>
);

const styles = StyleSheet.create({
  offer: {gap: 6, padding: 14, backgroundColor: colour.card},
  // Beside long words in front of it, the price goes below them.
  row: {flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: 6},
  help: {marginRight: 0},
  price: {flexGrow: 1, flexDirection: 'row', justifyContent: 'flex-end', alignItems: 'center', gap: 8},
  amounts: {...look.text, fontWeight: 'bold', textAlign: 'right'},
  old: {...look.hint, fontWeight: 'normal', textDecorationLine: 'line-through'},
  note: {...look.hint, textAlign: 'right'},
  fixed: {opacity: 0.5},
});
