import {Clipboard} from 'react-native';

export const copyText = (text = '') => Clipboard.setString(text);
