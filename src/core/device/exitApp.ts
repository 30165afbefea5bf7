import {BackHandler, Platform} from 'react-native';
import {gOpenNativeModule} from '../host/gOpenNativeModule';

/** Closes the screen set; control returns to the host. iOS has no exit of its own, so the host closes there. */
export function exitApp() {
  if (Platform.OS === 'ios') {
    gOpenNativeModule.finish?.();
  } else {
    BackHandler.exitApp();
  }
}
