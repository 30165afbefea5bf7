import {type DimensionValue, type StyleProp, StyleSheet, Text, type ViewStyle} from 'react-native';
import {Constant} from '../../core/Constant';
import {UITouchableOpacity} from './UITouchableOpacity';
import {colour} from './look';

export interface UIButtonProps {
  text?: string;
  /** A second label under the first. */
  subText?: string;
  onPress?: () => void;
  enabled?: boolean;
  /** Looks disabled, but a tap still counts: to tell what is missing. */
  greyed?: boolean;
  width?: DimensionValue;
  /** More when the text needs more lines. */
  height?: DimensionValue;
  /** Blue on white, for the lesser of two actions. */
  outlined?: boolean;
  backgroundColor?: string;
  borderColor?: string;
  borderRadius?: number;
  textColor?: string;
  fontSize?: number;
  /** Bold. */
  fontWeight?: boolean;
  subTextColor?: string;
  subFontSize?: number;
  subFontWeight?: boolean;
  /** Laid over everything else: a colour given here also holds while the button is disabled. */
  style?: StyleProp<ViewStyle>;
}

/** The standard button. */
export const UIButton = ({
  text,
  subText,
  onPress,
  enabled = true,
  greyed = !enabled,
  width,
  height = 45,
  outlined = false,
  backgroundColor = outlined ? Constant.color_white : colour.action,
  borderColor = outlined ? colour.action : backgroundColor,
  borderRadius = 6,
  textColor = outlined && !greyed ? colour.action : Constant.color_white,
  fontSize = 14,
  fontWeight = false,
  subTextColor = Constant.color_white,
  subFontSize = 14,
  subFontWeight = false,
  style,
}: UIButtonProps) => {
  const colours = greyed
    ? {backgroundColor: Constant.color_cccccc, borderColor: Constant.color_cccccc}
    : {backgroundColor, borderColor};
  return (
    <UITouchableOpacity
      activeOpacity={0.7}
      disabled={!enabled}
      onPress={onPress}
      style={[styles.button, {width, minHeight: height, borderRadius}, colours, style]}
    >
      <Text style={[styles.text, fontWeight && styles.bold, {color: textColor, fontSize}]}>{text}</Text>
      {subText ? (
        <Text
          style={[styles.text, subFontWeight && styles.bold, {color: subTextColor, fontSize: subFontSize}]}
        >
          {subText}
        </Text>
      ) : null}
    </UITouchableOpacity>
  );
};

const styles = StyleSheet.create({
  button: {alignItems: 'center', justifyContent: 'center', paddingHorizontal: 4, borderWidth: 0.5},
  text: {textAlign: 'center'},
  bold: {fontWeight: 'bold'},
});
