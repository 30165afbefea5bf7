import {useRef} from 'react';
import {afterPause, touchWidget} from './pause';

const BURST_MS = 300;

let latest = 0;
let handled = Infinity;

/** Taps by their order. What happened between a tap and its press, the user had not seen when he tapped. */
export const taps = {
  latest: () => latest,
  /** The tap whose press is running. Whatever no tap has started counts as later than all of them. */
  handled: () => handled,
};

/**
 * Turns hurried taps into one press: `onPress` runs once, 300 ms after the last tap, even if the widget is
 * gone by then. A finger on another widget ends the wait: whoever chooses and confirms at once confirms what he chose.
 *
 * It is the `onPress` that stood there when the user tapped: a list that reloads in the meantime must not
 * turn the tap on one order into a tap on another.
 */
export const usePress = (onPress?: () => void) => {
  /** The tap whose finger is down. */
  const down = useRef<number>(undefined);
  /** The first of hurried taps, as which all of them count: the user goes by what he saw then. */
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
