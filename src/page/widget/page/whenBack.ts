import {isInFront, isOnTop, onFrontChange} from '../../../core/navigation/inFront';
import type {ScreenProps} from '../../../core/navigation/RouteEntry';

/**
 * Runs whenever the user comes back to the screen: from a screen above it, or from others that the host had opened above
 * them all. `isAway`: he is not there now. Without it the opening of the screen doesn't count. Returns what ends that.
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
    // It comes first as the screen opens, when nobody knows yet which screens are in front: so it never counts as leaving.
    navigation.addListener('focus', look),
    onFrontChange(() => (isInFront({navigation}) ? look() : leave())),
  ];
  return () => ends.forEach(end => end());
};
