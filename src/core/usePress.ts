import {useRef} from 'react';
import {afterPause, touchWidget} from './pause';

const BURST_MS = 300;

let latest = 0;
let handled = Infinity;

/** Taps are numbered in their order. So a press can tell what the user had not seen yet when he tapped. */
export const taps = {
  latest: () => latest,
  /** The tap whose press is running. What was not started by a tap counts as later than all taps. */
  handled: () => handled,
};

/**
 * Turns hurried taps into one press: `onPress` runs once, 300 ms after the last tap, even if the widget is gone by then. A
 * finger on another widget ends the wait, so a user who chooses and confirms in a hurry confirms what he chose.
 *
 * It is the `onPress` that stood there when the user tapped: a list that reloads in the meantime must not
 * turn the tap on one order into a tap on another.
 */
export const usePress = (onPress?: () => void) => {
  /** The tap whose finger is down. */
  const down = useRef<number>(undefined);
  /** The first of several hurried taps. They all count as made then: the user goes by what he saw at that moment. */
  const first = useRef<number>(undefined);
  return {
    onPressIn: () => {
      touchWidget(down);
      down.current = first.current ?? ++latest;
    },
    onPress: () => {
      // A screen reader presses without a finger.
      const tap = (first.current ??= down.current ?? ++latest);
      down.current = undefined;
      afterPause(down, BURST_MS, () => {
        first.current = undefined;
        handled = tap;
        try {
          onPress?.();
        } finally {
          handled = Infinity;
        }
      });
    },
  };
};
