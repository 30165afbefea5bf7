/** What the user has just done on a widget, and may do again or go on with. */
interface Unfinished {
  widget: object;
  takeEffect: () => void;
  timer: ReturnType<typeof setTimeout>;
}

let unfinished: Unfinished | undefined;

/**
 * Taps and typed numbers take effect once the user pauses for so long, the last on a widget in place of those before.
 * What he does on different widgets takes effect in its order, however quick he is.
 */
export const afterPause = (widget: object, ms: number, takeEffect: () => void) => {
  endPause(widget);
  clearTimeout(unfinished?.timer);
  unfinished = {widget, takeEffect, timer: setTimeout(endPause, ms)};
};

/**
 * No longer waits: he has turned to another widget than `busy`, or something is about to be sent. True: something has
 * taken effect by that, which shows in the next turn.
 */
export const endPause = (busy?: object) => {
  if (!unfinished || unfinished.widget === busy) return false;
  const {takeEffect, timer} = unfinished;
  clearTimeout(timer);
  unfinished = undefined;
  takeEffect();
  return true;
};
