import {useEffect, useState, type ReactNode} from 'react';
import {Animated, Platform, Pressable, StyleSheet, View} from 'react-native';
import {gScreen_height} from '../device/screen';
import {endPause} from '../pause';
import {ModalLayer} from './ModalLayer';
import {raiseTapShield} from './TapShield';

interface ModalFrameProps {
  /** How the content enters. */
  animation?: 'zoom' | 'slideUp' | 'slideDown' | 'fade';
  /** How much the screen beneath is darkened. */
  backdropOpacity?: number;
  /** Where the content stands. Except in the centre it takes the whole width. */
  position?: 'center' | 'bottom' | 'top' | 'full';
  onBackdropPress?: () => void;
  /** The back key. Without a handler it does nothing. */
  onRequestClose?: () => void;
  children: ReactNode;
}

const ENTRY_DURATION = 150;

const entries = {
  zoom: (progress: Animated.Value) => ({transform: [{scale: from(progress, 0.8, 1)}]}),
  slideUp: (progress: Animated.Value) => ({transform: [{translateY: from(progress, gScreen_height, 0)}]}),
  slideDown: (progress: Animated.Value) => ({transform: [{translateY: from(progress, -gScreen_height, 0)}]}),
  fade: (progress: Animated.Value) => ({opacity: from(progress, 0.1, 1)}),
};

const from = (progress: Animated.Value, start: number, end: number) =>
  progress.interpolate({inputRange: [0, 1], outputRange: [start, end]});

/** Called for each tap, before whatever it hits. */
const watchTap = () => {
  raiseTapShield();
  return false;
};

/** The frame of every dialog, sheet and overlay. It shows as long as it is mounted, above those mounted before. */
export function ModalFrame({
  animation = 'zoom',
  backdropOpacity = 0.3,
  position = 'center',
  onBackdropPress,
  onRequestClose = () => {},
  children,
}: ModalFrameProps) {
  const [progress] = useState(() => new Animated.Value(0));

  useEffect(() => {
    Animated.timing(progress, {
      toValue: 1,
      duration: ENTRY_DURATION,
      useNativeDriver: Platform.OS !== 'web',
    }).start();
  }, [progress]);

  return (
    <ModalLayer onRequestClose={() => onRequestClose()}>
      <View style={StyleSheet.absoluteFill} onStartShouldSetResponderCapture={watchTap}>
        <Animated.View
          style={[StyleSheet.absoluteFill, styles.backdrop, {opacity: from(progress, 0, backdropOpacity)}]}
        />
        <Pressable
          testID="modalBackdrop"
          style={StyleSheet.absoluteFill}
          accessible={false}
          tabIndex={-1}
          // A slip of the thumb must not take back an answer tapped just before. In a browser the root does not see to that.
          onPressIn={() => endPause()}
          // Without the event, which a sheet would take for the user's answer.
          onPress={() => onBackdropPress?.()}
        />
        <View style={[styles.content, styles[position]]} pointerEvents="box-none">
          <Animated.View
            style={[position === 'full' && styles.fill, entries[animation](progress)]}
            pointerEvents="box-none"
          >
            {children}
          </Animated.View>
        </View>
      </View>
    </ModalLayer>
  );
}

const styles = StyleSheet.create({
  backdrop: {backgroundColor: '#000000'},
  content: {flex: 1},
  fill: {flex: 1},
  center: {justifyContent: 'center', alignItems: 'center'},
  bottom: {justifyContent: 'flex-end'},
  top: {justifyContent: 'flex-start'},
  full: {},
});
