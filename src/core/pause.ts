/** What the user has just done on a widget, and may do again or go on with. */
interface Unfinished {
  widget: object;
  takeEffect: () => void;
  timer: ReturnType<typeof setTimeout>;
}

let unfinished: Unfinished | undefined;

/**
 * Taps and typed numbers take effect once the user pauses for that long, the last on a widget in place of those before.
 * What he does on different widgets takes effect in its order, however quick he is.
 */
export const afterPause = (widget: object, ms: number, takeEffect: () => void) => {
  endPause(widget);
  clearTimeout(unfinished?.timer);
  unfinished = {widget, takeEffect, timer: setTimeout(endPause, ms)};
};

/**
 * Ends the pause at once, unless he is still at the widget `busy`. True: something has taken effect by that, and shows in the
 * next turn.
 */
export const endPause = (busy?: object) => {
  if (!unfinished || unfinished.widget === busy) return false;
  const {takeEffect, timer} = unfinished;
  clearTimeout(timer);
  unfinished = undefined;
  takeEffect();
  return true;
};

/** What still waits for a pause takes effect now. Done once that shows. */
export const settled = async () => {
  if (endPause()) await new Promise(resolve => setTimeout(resolve));
};

let touched: object | undefined;

/** A finger goes down on a widget that counts taps in quick succession as one. */
export const touchWidget = (widget: object) => {
  endPause(widget);
  touched = widget;
};

/**
 * A finger goes down anywhere, be it on a tick, a link or a text field, which act at once: they, too, find what was done
 * before. The root hears of it after the widget.
 */
export const touchScreen = () => {
  endPause(touched);
  touched = undefined;
};
