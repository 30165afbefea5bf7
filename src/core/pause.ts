/** What the user has just done on a widget. It waits, since he may do it again or go on with it. */
interface Unfinished {
  widget: object;
  takeEffect: () => void;
  timer: ReturnType<typeof setTimeout>;
}

let unfinished: Unfinished | undefined;

/**
 * Taps and typed numbers take effect once the user pauses for `ms`. On one widget only the last of them counts. On different
 * widgets they take effect in their order, however quick he is.
 */
export const afterPause = (widget: object, ms: number, takeEffect: () => void) => {
  endPause(widget);
  clearTimeout(unfinished?.timer);
  unfinished = {widget, takeEffect, timer: setTimeout(endPause, ms)};
};

/**
 * Ends the pause at once, unless the user is still at the widget `busy`. True: something has taken effect by that, and shows
 * in the next turn.
 */
export const endPause = (busy?: object) => {
  if (!unfinished || unfinished.widget === busy) return false;
  const {takeEffect, timer} = unfinished;
  clearTimeout(timer);
  unfinished = undefined;
  takeEffect();
  return true;
};

/** Lets what waits for a pause take effect now. Done once that shows. */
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
 * A finger goes down anywhere. A tick, a link or a text field acts at once, and must find what was done before it. The root
 * hears of the finger after the widget.
 */
export const touchScreen = () => {
  endPause(touched);
  touched = undefined;
};
