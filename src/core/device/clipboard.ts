import {NativeModules} from 'react-native';

/** React Native still ships the module, which takes nothing but texts, though it warns against its own wrapper for it. */
export const copyText = (text?: string | number | null) =>
  NativeModules.Clipboard?.setString(String(text ?? ''));
