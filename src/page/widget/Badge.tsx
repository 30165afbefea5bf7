/*
 * Shows a count as a small label: 99 stays 99, 100 becomes 99+, and zero, a negative or a missing
 * count renders nothing.
 */
import {type StyleProp, StyleSheet, Text, type TextStyle} from 'react-native';
import {Constant} from '../../core/Constant';
import {colour} from './look';

interface BadgeProps {
  n?: number;
  style?: StyleProp<TextStyle>;
}

/** A count on a red ground, if there is anything to count. */
export const Badge = ({n = 0, style}: BadgeProps) =>
  n > 0 ? <Text style={[styles.badge, style]}>{n < 100 ? n : '99+'}</Text> : null;

/**
 * With minWidth equal to height, one digit gets a round ground; 99+ widens it.
 */
const styles = StyleSheet.create({
  badge: {
    minWidth: 16,
    height: 16,
    borderRadius: 8,
    paddingHorizontal: 4,
    overflow: 'hidden',
    backgroundColor: colour.refused,
    color: Constant.color_white,
    fontSize: 10,
    lineHeight: 16,
    textAlign: 'center',
  },
});
