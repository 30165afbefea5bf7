/*
 * Draws a bank or card as a radio button with its logo, text and optional marks. The row does not
 * remember a choice: the parent answers `onPress` by passing a new `isChosen`.
 */
import type {ReactNode} from 'react';
import {StyleSheet, Text} from 'react-native';
import {http} from '../../../core/http/http';
import {look} from '../../widget/look';
import {UIImage} from '../../widget/picture/UIImage';
import {UITouchableOpacity} from '../../widget/UITouchableOpacity';

interface BankRowProps {
  logo?: string;
  text?: string;
  /** Behind the text. */
  badge?: string | false;
  /**
   * Reaches screen readers alone; a visible sign of the choice has to be passed as `mark`.
   */
  isChosen?: boolean;
  /** At the right end. */
  mark?: ReactNode;
  onPress: () => void;
}

/** A bank or one of its cards, to be chosen. */
export const BankRow = ({logo, text, badge, isChosen = false, mark, onPress}: BankRowProps) => (
  <UITouchableOpacity
    accessibilityRole="radio"
    accessibilityState={{checked: isChosen}}
    style={[styles.row, look.line]}
    onPress={onPress}
  >
    <UIImage placeholder="wallet_bank_icon_2" source={http.imagUrl(logo)} style={styles.logo} />
    <Text style={styles.text}>{text}</Text>
    {badge && <UIImage source={badge} style={styles.badge} />}
    {mark}
  </UITouchableOpacity>
);

/**
 * The text takes the free width, which pushes the badge and the mark to the right end.
 */
const styles = StyleSheet.create({
  row: {minHeight: 56, flexDirection: 'row', alignItems: 'center', gap: 10},
  logo: {width: 28, height: 28},
  text: {...look.text, flex: 1, fontSize: 15, paddingVertical: 8},
  badge: {width: 60, height: 18},
});
