import {Listeners} from '../Listeners';
import {endPause} from '../pause';
import {exitApp} from './exitApp';

const leaving = new Listeners();

/** Calls the listener once the user leaves all screens: the host takes a moment to close them. Returns what ends that. */
export const whenAppIsLeft = leaving.follow;

export const leaveApp = () => {
  // What he has tapped before begins before, and ends with the rest.
  endPause();
  leaving.tell();
  exitApp();
};
