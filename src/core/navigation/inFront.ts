import {leaveApp} from '../device/leaveApp';
import {Listeners} from '../Listeners';
import {NavigationRef} from './NavigationRef';
import type {ScreenProps} from './RouteEntry';

// The host may open the screens a second time, above the first.

const changes = new Listeners();

/** Calls the listener whenever other screens have come to the front. Returns what ends that. */
export const onFrontChange = changes.follow;

/** For the root. */
export const tellFrontChange = changes.tell;

/** Whether the screen belongs to the set that the host has opened last. Others may lie beneath that. */
export const isInFront = ({navigation}: Pick<ScreenProps, 'navigation'>) =>
  navigation.getState().key === NavigationRef.current?.getRootState()?.key;

/** Whether the user has this very screen before him. */
export const isOnTop = ({navigation}: Pick<ScreenProps, 'navigation'>) =>
  navigation.isFocused() && isInFront({navigation});

/**
 * Closes the whole set of this screen. The host can only close the set that it has opened last, in which the user may be
 * typing: one beneath it waits until he is back.
 */
export const leaveFrom = (screen: Pick<ScreenProps, 'navigation'>, leave = leaveApp) => {
  if (isInFront(screen)) return leave();
  const end = onFrontChange(() => {
    if (!isInFront(screen)) return;
    end();
    leave();
  });
};
