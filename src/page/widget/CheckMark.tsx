import type {ImageStyle, StyleProp} from 'react-native';
import {UIImage} from './picture/UIImage';

interface CheckMarkProps {
  checked: boolean;
  style?: StyleProp<ImageStyle>;
}

/** The mark beside something that can be chosen. The press belongs to what stands around it. */
export const CheckMark = ({checked, style}: CheckMarkProps) => (
  <UIImage source={checked ? 'base_check_select' : 'base_check_unselect'} style={[SIZE, style]} />
);

const SIZE = {width: 18, height: 18};
