import {NativeModules} from 'react-native';

/** React Native warns against its own clipboard wrapper, but still ships the native module, which takes only texts. */
export const copyText = (text?: string | number | null) =>
  NativeModules.Clipboard?.setString(String(text ?? ''));
