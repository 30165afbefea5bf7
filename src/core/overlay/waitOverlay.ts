import {Listeners} from '../Listeners';

/** Whoever waits just now. The overlay is up as long as there is anyone. */
const waiting = new Set<object>();
const {follow, tell} = new Listeners();

/**
 * A switch of one's own for the wait overlay, which comes down when the last owner of a switch has turned it off. So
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

/** The user need not see it: whoever waits goes on waiting without. Only a further wait brings it back. */
export const tapAway = () => {
  waiting.clear();
  tell();
};
