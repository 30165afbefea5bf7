import type {ComponentProps} from 'react';
import {StyleSheet, View} from 'react-native';
import {FullWindowOverlay} from 'react-native-screens';
import type {ModalLayer as CommonModalLayer} from './ModalLayer';

/**
 * iOS opens only one Modal at a time, and closes the host's alerts along with it: a dialog above a sheet would never
 * show, and the message after a wait would be lost.
 */
export const ModalLayer = ({onRequestClose, children}: ComponentProps<typeof CommonModalLayer>) => (
  <FullWindowOverlay>
    <View style={StyleSheet.absoluteFill} onAccessibilityEscape={onRequestClose}>
      {children}
    </View>
  </FullWindowOverlay>
);
