import {Listeners} from '../Listeners';
import {exitApp} from './exitApp';

const leaving = new Listeners();

/** Calls the listener once the user leaves all screens: the host takes a moment to close them. Returns what ends that. */
export const whenAppIsLeft = leaving.follow;

export const leaveApp = () => {
  leaving.tell();
  exitApp();
};
