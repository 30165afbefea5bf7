/*
 * Copies through React Native's own `Clipboard`; null and undefined become an empty text, while 0
 * is kept as "0".
 */
import {Clipboard} from 'react-native';

export const copyText = (text?: string | number | null) => Clipboard.setString(String(text ?? ''));
