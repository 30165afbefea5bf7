import {useEffect, useState} from 'react';
import {StyleSheet, View} from 'react-native';
import {EventBus} from '../EventBus';

const LAYER_TAPPED = 'layerTapped';

/** The two taps of a hurried driver begin no further apart. */
const DOUBLE_TAP_MS = 400;

export const raiseTapShield = () => EventBus.getInstance().fireEvent(LAYER_TAPPED);

/**
 * Covers the screens for a moment after a tap on a dialog or a sheet. When the tap closes that, the second one of a
 * driver in a hurry would hit what lay beneath: beside a dialog, that is the arrow which leaves a form and all that was
 * typed into it.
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

  // A view that draws nothing would not reach the native side, which finds out what a tap hits.
  return up && <View testID="tapShield" collapsable={false} style={StyleSheet.absoluteFill} />;
}
