/*
 * Draws a small tappable picture and leaves the explaining to the caller's onPress.
 */
import {type ImageStyle, type StyleProp, StyleSheet} from 'react-native';
import {UIImage} from './picture/UIImage';
import {UITouchableOpacity} from './UITouchableOpacity';

interface HelpMarkProps {
  /** What it explains. */
  about: string;
  onPress: () => void;
  style?: StyleProp<ImageStyle>;
}

/** The question mark beside something that not everyone knows. */
export const HelpMark = ({about, onPress, style}: HelpMarkProps) => (
  <UITouchableOpacity accessibilityLabel={`${about}说明`} hitSlop={10} onPress={onPress}>
    <UIImage source="quarro_home_question_mark" style={[styles.mark, style]} />
  </UITouchableOpacity>
);

/**
 * The margin lies inside the touchable, so with a hitSlop of 10 on each side the tap area is 41 by
 * 35.
 */
const styles = StyleSheet.create({mark: {width: 15, height: 15, marginRight: 6}});
