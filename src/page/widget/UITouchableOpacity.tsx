import {TouchableOpacity, type TouchableOpacityProps} from 'react-native';
import {usePress} from './page/usePress';

export interface UITouchableOpacityProps extends Omit<TouchableOpacityProps, 'onPress'> {
  onPress?: () => void;
}

/**
 * The tappable area around its children. It has no accessibility role of its own, because whole cards with
 * further buttons in them are tappable too, and a browser takes no button within a button.
 */
export const UITouchableOpacity = ({onPress, ...rest}: UITouchableOpacityProps) => {
  const press = usePress(onPress);
  return <TouchableOpacity {...rest} onPress={press} />;
};
