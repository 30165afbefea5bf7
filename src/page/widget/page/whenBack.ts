import type {ScreenProps} from '../../../core/navigation/RouteEntry';

/** Runs whenever the user comes back to the screen, not when he first opens it. Returns what ends that. */
export const whenBack = (navigation: ScreenProps['navigation'], run: () => void) => {
  let hasLeft = false;
  const ends = [
    navigation.addListener('blur', () => {
      hasLeft = true;
    }),
    navigation.addListener('focus', () => {
      if (hasLeft) run();
    }),
  ];
  return () => ends.forEach(end => end());
};
