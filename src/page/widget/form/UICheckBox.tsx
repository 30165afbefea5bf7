/*
 * Draws an icon with an optional label as one touchable and keeps the tick in its own state. A tap
 * reports the new state and sets it; `useFollowed` lets a later change of `checked` override it.
 * While it is unticked, `setBubble` adds a bubble that lets touches through.
 */
import {
  type StyleProp,
  StyleSheet,
  Text,
  type TextStyle,
  TouchableOpacity,
  View,
  type ViewStyle,
} from 'react-native';
import {Constant} from '../../../core/Constant';
import {UIImage} from '../picture/UIImage';
import {useFollowed} from './useFollowed';

interface UICheckBoxProps {
  checked?: boolean;
  /**
   * Gets the new state, and only on a tap: a change of `checked` does not call it.
   */
  onChange?: (checked: boolean) => void;
  label?: string;
  textStyle?: StyleProp<TextStyle>;
  size?: number;
  checkedIcon?: string;
  uncheckedIcon?: string;
  /** False: shows its state and leaves taps to what lies around it. */
  enable?: boolean;
  /** Asks for the tick in a bubble over the view that holds the check box. */
  setBubble?: boolean;
  /**
   * Applies to the touchable row, not to the bubble, which is its sibling.
   */
  style?: StyleProp<ViewStyle>;
}

/** A check box: a tap turns it over at once, and a change of `checked` sets it again. */
export const UICheckBox = ({
  checked = false,
  onChange,
  label,
  textStyle,
  size = 14,
  checkedIcon = 'base_check_select',
  uncheckedIcon = 'base_check_unselect',
  enable = true,
  setBubble = false,
  style,
}: UICheckBoxProps) => {
  const [ticked, setTicked] = useFollowed(checked);
  return (
    <>
      <TouchableOpacity
        accessibilityRole="checkbox"
        accessibilityState={{checked: ticked, disabled: !enable}}
        activeOpacity={0.7}
        disabled={!enable}
        hitSlop={THUMB}
        onPress={() => {
          // Both lines use the `ticked` of this render, so the owner is told the same value that
          // the box takes, whether or not it passes it back.
          onChange?.(!ticked);
          setTicked(!ticked);
        }}
        style={[styles.row, style]}
      >
        <UIImage source={ticked ? checkedIcon : uncheckedIcon} style={{width: size, height: size}} />
        {label ? <Text style={[styles.label, textStyle]}>{label}</Text> : null}
      </TouchableOpacity>
      {setBubble && !ticked && (
        <View pointerEvents="none" style={styles.bubble}>
          <Text style={styles.bubbleText}>请勾选</Text>
          <View style={styles.bubbleArrow} />
        </View>
      )}
    </>
  );
};

/**
 * Without a label, the 14 by 14 icon can be hit on an area 34 wide and 44 high.
 */
const THUMB = {top: 15, bottom: 15, left: 10, right: 10};
const BUBBLE_COLOUR = 'rgba(0, 0, 0, 0.8)';

/**
 * The bubble is placed from the top of the view around the check box, 40 above it. Its arrow is a
 * box without size whose coloured top border, between two transparent ones, forms a triangle
 * pointing down.
 */
const styles = StyleSheet.create({
  row: {flexDirection: 'row', alignItems: 'center', justifyContent: 'center'},
  label: {flexShrink: 1, marginLeft: 8},
  bubble: {position: 'absolute', top: -40, left: 5, zIndex: 999},
  bubbleText: {
    padding: 10,
    borderRadius: 6,
    overflow: 'hidden',
    backgroundColor: BUBBLE_COLOUR,
    color: Constant.color_white,
    fontSize: 12,
  },
  bubbleArrow: {
    width: 0,
    height: 0,
    marginLeft: 6,
    borderLeftWidth: 5,
    borderRightWidth: 5,
    borderTopWidth: 5,
    borderLeftColor: 'transparent',
    borderRightColor: 'transparent',
    borderTopColor: BUBBLE_COLOUR,
  },
});
