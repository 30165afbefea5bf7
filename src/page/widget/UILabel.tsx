/*
 * Draws a row 44 high with a 2 by 18 bar and a title, centred vertically. The caller's styles
 * stand last in each style array and so win over these.
 */
import {type StyleProp, StyleSheet, Text, type TextStyle, View, type ViewStyle} from 'react-native';
import {colour, look} from './look';

interface UILabelProps {
  title?: string;
  style?: StyleProp<ViewStyle>;
  /** Laid over the bar before the title. */
  lineStyle?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
}

/** The heading of a section. */
export const UILabel = ({title, style, lineStyle, textStyle}: UILabelProps) => (
  <View style={[styles.row, style]}>
    <View style={[styles.line, lineStyle]} />
    <Text style={[styles.title, textStyle]}>{title}</Text>
  </View>
);

/**
 * `flexShrink` lets a long title wrap beside the bar instead of running past the right edge.
 */
const styles = StyleSheet.create({
  row: {height: 44, flexDirection: 'row', alignItems: 'center', backgroundColor: colour.card},
  line: {width: 2, height: 18, borderRadius: 1, backgroundColor: colour.action},
  title: {...look.heading, flexShrink: 1, marginLeft: 8},
});
