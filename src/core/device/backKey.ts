import {BackHandler} from 'react-native';

/** Calls the listener at the phone's back key, unless a later one has answered true. Returns what ends that. */
export const onBackKey = (listener: () => boolean) => {
  const listening = BackHandler.addEventListener('hardwareBackPress', listener);
  return () => listening.remove();
};
