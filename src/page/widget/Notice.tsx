/*
 * Renders a band whose look follows from two flags, refused and calm, which choose the default
 * picture and the colours. A tap on the band goes to the caller, while closing is handled here and
 * not reported.
 */
import {type ReactNode, useState} from 'react';
import {StyleSheet, Text} from 'react-native';
import {colour, look} from './look';
import {UIImage} from './picture/UIImage';
import {UITouchableOpacity} from './UITouchableOpacity';

interface NoticeProps {
  text?: ReactNode;
  /** Why something was refused, in red. */
  refused?: boolean;
  /** A deadline or good news: no warning. */
  calm?: boolean;
  /** The user can close it. */
  closable?: boolean;
  /**
   * Left out, it follows the flags, and refused wins over calm.
   */
  icon?: string;
  /**
   * Without it the band is disabled and is no button to the screen reader; the cross has a
   * touchable of its own and still works.
   */
  onPress?: () => void;
}

/** A band with a picture and a text. Without a text it takes no room. */
export const Notice = ({
  text,
  refused = false,
  calm = false,
  closable = false,
  icon = refused ? 'base_info_red' : calm ? undefined : 'base_warning_red',
  onPress,
}: NoticeProps) => {
  // Once closed, the band stays closed even if a new text comes; only a fresh mount opens it
  // again.
  const [isOpen, setOpen] = useState(true);
  if (!isOpen || !text) return null;
  return (
    <UITouchableOpacity
      accessibilityRole={onPress ? 'button' : 'none'}
      disabled={!onPress}
      style={[styles.band, calm && styles.calmBand]}
      onPress={onPress}
    >
      {icon && <UIImage source={icon} style={styles.icon} />}
      <Text style={[look.text, styles.text, calm && styles.calm, refused && styles.refused]}>{text}</Text>
      {closable && (
        <UITouchableOpacity accessibilityLabel="关闭" style={styles.close} onPress={() => setOpen(false)}>
          <UIImage source="base_close_x_grey" style={styles.closeIcon} />
        </UITouchableOpacity>
      )}
    </UITouchableOpacity>
  );
};

/**
 * The icon's top margin of 10 is the text's padding of 8 plus half of what a line of 20 exceeds
 * 16. The negative margin of the cross cancels the band's padding, so its tap area reaches the
 * edge.
 */
const styles = StyleSheet.create({
  band: {
    alignSelf: 'stretch',
    flexDirection: 'row',
    gap: 8,
    paddingHorizontal: 14,
    backgroundColor: colour.warned,
  },
  calmBand: {backgroundColor: colour.card},
  // Beside the first line.
  icon: {width: 16, height: 16, marginTop: 10},
  text: {flex: 1, paddingVertical: 8, lineHeight: 20, color: colour.waiting},
  calm: {fontSize: 13, color: colour.label},
  refused: {color: colour.refused},
  close: {alignSelf: 'stretch', justifyContent: 'center', marginRight: -14, paddingHorizontal: 14},
  closeIcon: {width: 15, height: 15},
});
