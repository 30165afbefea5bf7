import {useSyncExternalStore} from 'react';
import {Keyboard, KeyboardAvoidingView, type KeyboardAvoidingViewProps, Platform} from 'react-native';

const follow = (tell: () => void) => {
  const listening = [
    Keyboard.addListener('keyboardDidShow', tell),
    Keyboard.addListener('keyboardDidHide', tell),
  ];
  return () => listening.forEach(each => each.remove());
};

/**
 * Keeps its content above the keyboard. React Native's view renders the form again at its first layout, so on Android it is
 * enabled only while there is a keyboard. On iOS it moves along with the keyboard and has to be ready before.
 */
export const AboveKeyboard = (props: Omit<KeyboardAvoidingViewProps, 'behavior' | 'enabled'>) => {
  const isOpen = useSyncExternalStore(follow, () => Keyboard.isVisible());
  return <KeyboardAvoidingView behavior="padding" enabled={isOpen || Platform.OS === 'ios'} {...props} />;
};
