import {TouchableOpacity, type TouchableOpacityProps} from 'react-native';
import {usePress} from '../../core/usePress';

export interface UITouchableOpacityProps extends Omit<TouchableOpacityProps, 'onPress'> {
  onPress?: () => void;
}

/**
 * The tappable area around its children. To the reader of the screen it is a button, unless it is given another role:
 * a browser takes no button within a button, so an area with further buttons in it has the role "none".
 */
export const UITouchableOpacity = ({onPress, ...rest}: UITouchableOpacityProps) => {
  const press = usePress(onPress);
  return <TouchableOpacity accessibilityRole="button" {...rest} onPress={press} />;
};
