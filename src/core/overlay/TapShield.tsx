import {useEffect, useState} from 'react';
import {StyleSheet, View} from 'react-native';
import {EventBus} from '../EventBus';

const LAYER_TAPPED = 'layerTapped';

/** A hurried driver taps twice within this time. */
const DOUBLE_TAP_MS = 400;

export const raiseTapShield = () => EventBus.getInstance().fireEvent(LAYER_TAPPED);

/**
 * Covers the screens for a moment after a tap on a dialog or a sheet. When that tap closes it, the second tap of a driver in
 * a hurry would hit what lies beneath, such as the arrow that leaves a form with all that was typed into it.
 */
export function TapShield() {
  const [up, setUp] = useState(false);

  useEffect(() => {
    let timer: ReturnType<typeof setTimeout>;
    const raise = () => {
      setUp(true);
      clearTimeout(timer);
      timer = setTimeout(() => setUp(false), DOUBLE_TAP_MS);
    };
    EventBus.getInstance().addListener(LAYER_TAPPED, raise);
    return () => {
      clearTimeout(timer);
      EventBus.getInstance().removeListener(raise);
    };
  }, []);

  // The native side finds out what a tap hits, and React Native does not hand it a view that draws nothing.
  return up && <View testID="tapShield" collapsable={false} style={StyleSheet.absoluteFill} />;
}
