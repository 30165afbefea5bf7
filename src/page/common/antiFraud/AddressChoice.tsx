/*
 * Draws the addresses as lettered radio rows and holds no state of its own. A tap hands the row's
 * position to `onSelect`, and the row changes its look once the parent passes that position back
 * as `selected`. Only `addressStr` is read here: which address is the real one stays with the
 * parent, so nothing on screen gives it away.
 */
import {StyleSheet, Text, TouchableOpacity, View} from 'react-native';
import {Constant} from '../../../core/Constant';
import {gradient} from '../../widget/gradient';
import type {RespAddress} from './antiFraudRequests';
import {colour, look} from '../../widget/look';
import {MarkedText} from '../../widget/MarkedText';

interface AddressChoiceProps {
  title: string;
  instruction: string;
  addressList: RespAddress[];
  /** -1: none yet. */
  selected: number;
  /**
   * The position counts from 0 in `addressList`. The parent looks the address up by it, so rows
   * must be drawn in the order of the list.
   */
  onSelect: (position: number) => void;
}

/**
 * Position 0 gives "A" and 3 gives "D". The letters end with position 25, "Z".
 */
const letterOf = (position: number) => String.fromCharCode('A'.charCodeAt(0) + position);

/** The addresses of which one is real. */
export const AddressChoice = ({title, instruction, addressList, selected, onSelect}: AddressChoiceProps) => (
  <View style={styles.block}>
    <View style={styles.heading}>
      <Text style={look.name}>{title}</Text>
      <View style={styles.underline} />
    </View>
    <MarkedText markStyle={styles.blue} style={styles.instruction} text={instruction} />
    {addressList.map(({addressStr}, position) => {
      // With -1 no position matches, so no row starts out checked.
      const chosen = position === selected;
      return (
        // Chosen at once: a driver in a hurry presses the button right after it.
        <TouchableOpacity
          key={position}
          accessibilityRole="radio"
          accessibilityState={{checked: chosen}}
          style={[styles.address, chosen ? styles.chosen : styles.other]}
          onPress={() => onSelect(position)}
        >
          <Text style={[styles.letter, chosen && styles.white]}>{letterOf(position)}</Text>
          <Text numberOfLines={2} style={[styles.addressText, chosen && styles.white]}>
            {addressStr}
          </Text>
        </TouchableOpacity>
      );
    })}
  </View>
);

/**
 * A row takes `chosen` or `other` on top of `address`, never both. `underline` fades out by adding
 * `00` as alpha to the action colour, which needs that colour to be a six-digit hex string.
 */
const styles = StyleSheet.create({
  block: {marginTop: 12, paddingTop: 10, borderTopWidth: 0.5, borderTopColor: colour.line},
  heading: {alignSelf: 'flex-start'},
  underline: {
    width: 48,
    height: 6,
    borderRadius: 3,
    ...gradient([colour.action, `${colour.action}00`], 'to right'),
  },
  instruction: {marginTop: 6, fontSize: 10, color: colour.hint, textAlign: 'left'},
  blue: {color: colour.action},
  address: {
    minHeight: 44,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 10,
    marginTop: 8,
    paddingHorizontal: 12,
    paddingVertical: 6,
    borderRadius: 6,
  },
  chosen: {backgroundColor: colour.action},
  other: gradient(['#EDF3FF', '#E6EEFF', '#CFD5DC']),
  letter: {fontSize: 19, fontWeight: 'bold', color: colour.action},
  addressText: {flex: 1, fontSize: 11, color: colour.text},
  white: {color: Constant.color_white},
});
