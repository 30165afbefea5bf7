import {Listeners} from '../Listeners';

/** All who wait at the moment. The overlay is up as long as there is one. */
const waiting = new Set<object>();
const {follow, tell} = new Listeners();

/**
 * Gives the caller a switch of its own for the wait overlay, which comes down when all switches are off. So
 * exchanges that run side by side don't take it from each other.
 */
export const waitSwitch = () => {
  const owner = {};
  return {
    /** Also brings back an overlay that the user has tapped away. */
    on: () => {
      waiting.add(owner);
      tell();
    },
    off: () => {
      if (waiting.delete(owner)) tell();
    },
    /** False also once the user has tapped it away. */
    isOn: () => waiting.has(owner),
  };
};

export const isWaitUp = () => waiting.size > 0;

/** For the root, which draws the overlay. */
export const onWaitChange = follow;

/** The user has tapped the overlay away. What he waits for goes on, and only a further wait brings the overlay back. */
export const tapAway = () => {
  waiting.clear();
  tell();
};
