import {Text} from 'react-native';
import {copyAndTell} from '../../core/copyAndTell';
import {look} from './look';
import {UITouchableOpacity} from './UITouchableOpacity';

/** Stands behind a number that the user may want elsewhere. */
export const CopyLink = ({text}: {text?: string}) => (
  <UITouchableOpacity hitSlop={12} onPress={() => copyAndTell(text)}>
    <Text style={look.link}>复制</Text>
  </UITouchableOpacity>
);
