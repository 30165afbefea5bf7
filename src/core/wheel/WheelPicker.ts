import {Listeners} from '../Listeners';

export interface Wheel {
  title?: string;
  /** The entries of each column. */
  columns: string[][];
  /** The entries to start on; a column that lacks its entry starts on the first. */
  selected?: string[];
  /**
   * The entries that the wheels are to stand on in place of those that the user has turned them to. It also holds
   * for what is confirmed while they still turn.
   */
  correct?: (entries: string[]) => string[];
  /** Receives one entry of each column. The picker is closed by then. */
  onConfirm: (entries: string[]) => void;
  /** The picker has closed, with or without a choice, or other wheels have taken its place. */
  onHide?: () => void;
}

/** Each opening has a key of its own, so that nothing is left of the wheels whose place it takes. */
let shown: (Wheel & {key: number}) | undefined;
let openings = 0;
const listeners = new Listeners();

const change = (next: typeof shown) => {
  shown = next;
  listeners.tell();
};

/** The one wheel picker. It stands at the bottom of the screen, above whatever shows there. */
export const WheelPicker = {
  /** Takes the place of the wheels that are shown. Returns a function that closes the new ones, and no later ones. */
  show(wheel: Wheel) {
    const opening = {...wheel, key: ++openings};
    WheelPicker.hide();
    change(opening);
    return () => {
      if (shown === opening) change(undefined);
    };
  },

  hide() {
    const hidden = shown;
    change(undefined);
    hidden?.onHide?.();
  },

  isShowing: () => shown !== undefined,
};

export const getShownWheel = () => shown;

export const followWheelPicker = listeners.follow;
