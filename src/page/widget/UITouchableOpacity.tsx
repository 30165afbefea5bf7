import type {ReactNode} from 'react';
import {Pressable, type PressableProps, type StyleProp, type ViewStyle} from 'react-native';
import {usePress} from '../../core/usePress';

interface UITouchableOpacityProps extends Omit<
  PressableProps,
  'onPress' | 'onPressIn' | 'style' | 'children'
> {
  onPress?: () => void;
  /** While a finger is on it. */
  activeOpacity?: number;
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

/**
 * The tappable area around its children. To the screen reader it is a button, unless it is given another role:
 * a browser takes no button within a button, so an area with further buttons in it has the role "none".
 */
export const UITouchableOpacity = ({
  onPress,
  activeOpacity = 0.2,
  style,
  ...rest
}: UITouchableOpacityProps) => {
  const press = usePress(onPress);
  return (
    // React Native's own `TouchableOpacity` animates its opacity: each key in a large form would run a quarter more code.
    <Pressable
      accessibilityRole="button"
      {...rest}
      style={({pressed}) => [style, pressed && {opacity: activeOpacity}]}
      {...press}
    />
  );
};
