import {Listeners} from '../Listeners';
import {endPause} from '../pause';
import {exitApp} from './exitApp';

const leaving = new Listeners();

/** Calls the listener once the user leaves all screens: the host takes a moment to close them. Returns what ends that. */
export const whenAppIsLeft = leaving.follow;

export const leaveApp = () => {
  // Starts a press that still waits for its pause, so that it ends with the others.
  endPause();
  leaving.tell();
  exitApp();
};
