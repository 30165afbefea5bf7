/*
 * Draws the headed groups of chips that make up the region panel. `RegionBand` sets a heading and
 * an optional action, such as a `RegionLink`, in one row and lets its children wrap below. Nothing
 * here keeps state: the owner says which chip is chosen and must pass the new value after a press.
 */
import type {ReactNode} from 'react';
import {StyleSheet, Text, View} from 'react-native';
import {Constant} from '../../../core/Constant';
import {UIImage} from '../picture/UIImage';
import {UITouchableOpacity} from '../UITouchableOpacity';
import {colour, look} from '../look';

interface BandProps {
  title: string;
  /**
   * The panel passes an undefined action at its top level; the head's minimum height of 40 then
   * holds the row open.
   */
  action?: ReactNode;
  children: ReactNode;
}

/** A heading with chips under it. */
export const RegionBand = ({title, action, children}: BandProps) => (
  <View style={styles.band}>
    <View style={styles.head}>
      <Text style={styles.title}>{title}</Text>
      {action}
    </View>
    <View style={styles.chips}>{children}</View>
  </View>
);

interface TapProps {
  text: string;
  icon?: string;
  onPress: () => void;
}

/** An action beside the heading. */
export const RegionLink = ({text, icon, onPress}: TapProps) => (
  <UITouchableOpacity style={styles.action} onPress={onPress}>
    {icon && <UIImage source={icon} style={styles.icon} />}
    <Text style={look.link}>{text}</Text>
  </UITouchableOpacity>
);

/**
 * The choice is also given as accessibility state, since sighted users see it by colour alone.
 */
export const RegionChip = ({
  text,
  icon,
  isChosen: selected = false,
  onPress,
}: TapProps & {isChosen?: boolean}) => (
  <UITouchableOpacity
    accessibilityState={{selected}}
    style={[styles.chip, selected && styles.chosenChip]}
    onPress={onPress}
  >
    <Text numberOfLines={1} style={[styles.chipText, selected && styles.chosenText]}>
      {text}
    </Text>
    {icon && <UIImage source={icon} style={styles.icon} />}
  </UITouchableOpacity>
);

/**
 * Names wider than 100 are cut to one line, so a chip without an icon grows from 60 to at most 124
 * (100 and twice 12 of padding). The title may shrink, which keeps a long one from pushing the
 * action out of the row.
 */
const styles = StyleSheet.create({
  band: {paddingHorizontal: 15, paddingBottom: 5},
  head: {minHeight: 40, flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between'},
  title: {...look.label, flexShrink: 1},
  action: {flexDirection: 'row', alignItems: 'center', gap: 4, paddingVertical: 10, paddingLeft: 15},
  icon: {width: 12, height: 12},
  chips: {flexDirection: 'row', flexWrap: 'wrap', gap: 10, paddingBottom: 5},
  chip: {
    minWidth: 60,
    height: 36,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 6,
    paddingHorizontal: 12,
    borderRadius: 6,
    backgroundColor: colour.box,
  },
  chosenChip: {backgroundColor: colour.action},
  chipText: {...look.text, maxWidth: 100},
  chosenText: {color: Constant.color_white},
});
