import {isInFront, isOnTop, onFrontChange} from '../../../core/navigation/inFront';
import type {ScreenProps} from '../../../core/navigation/RouteEntry';
import {settled} from '../../../core/pause';
import type {BaseCommPage} from './BaseCommPage';
import {isShown} from './exchange';

/**
 * Calls `run` whenever the user comes back to the screen, be it from one above it or from further screens of the host. Give
 * `isAway` if he is elsewhere at this moment. Returns what ends that.
 */
export const whenBack = (navigation: ScreenProps['navigation'], run: () => void, isAway = false) => {
  const leave = () => {
    isAway = true;
  };
  const look = () => {
    if (!isAway || !isOnTop({navigation})) return;
    isAway = false;
    run();
  };
  const ends = [
    navigation.addListener('blur', leave),
    // Never taken for a leaving: as a screen opens, it is not known yet which screens are in front.
    navigation.addListener('focus', look),
    onFrontChange(() => (isInFront({navigation}) ? look() : leave())),
  ];
  return () => ends.forEach(end => end());
};

/** Waits for a user who has gone on to another screen to come back to this one. False: he has left it for good. */
export const untilShown = async (page: BaseCommPage) => {
  // The user may have tapped his way to another screen a moment ago.
  await settled();
  if (isShown(page)) return true;
  if (!page.isUIWorking()) return false;
  return new Promise<boolean>(resolve => {
    const ends = [whenBack(page.props.navigation, () => end(true), true), page.whenLeft(() => end(false))];
    const end = (isBack: boolean) => {
      for (const stop of ends) stop();
      resolve(isBack);
    };
  });
};
