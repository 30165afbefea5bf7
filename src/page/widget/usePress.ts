import {useRef} from 'react';

const BURST_MS = 300;

/**
 * Turns hurried taps into one press: `onPress` runs once, 300 ms after the last tap, even if the widget is
 * gone by then.
 *
 * It is the `onPress` that stood there when the user tapped: a list that reloads in the meantime must not
 * turn the tap on one order into a tap on another.
 */
export const usePress = (onPress?: () => void) => {
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  return () => {
    clearTimeout(timer.current);
    timer.current = setTimeout(() => onPress?.(), BURST_MS);
  };
};
