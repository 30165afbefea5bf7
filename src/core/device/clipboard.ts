import {NativeModules} from 'react-native';

/** React Native still ships the module, though it warns against its own wrapper for it. */
export const copyText = (text = '') => NativeModules.Clipboard?.setString(text);
