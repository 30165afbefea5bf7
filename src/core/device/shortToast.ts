import {Platform, ToastAndroid} from 'react-native';
import {messages} from '../host/messages';

/** The platform's own toast in the middle of the screen. Only Android has one; elsewhere the host shows its toast. */
export const shortToast = (text = '') => {
  if (Platform.OS === 'android') {
    ToastAndroid.showWithGravity(text, ToastAndroid.SHORT, ToastAndroid.CENTER);
  } else {
    messages.showToast(text);
  }
};
