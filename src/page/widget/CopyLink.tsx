import {Text} from 'react-native';
import {copyText} from '../../core/device/clipboard';
import {Method} from '../../core/Method';
import {look} from './look';
import {UITouchableOpacity} from './UITouchableOpacity';

/** Stands behind a number that the user may want elsewhere. */
export const CopyLink = ({text}: {text?: string}) => {
  const copy = () => {
    copyText(text);
    Method.showToast('复制成功');
  };
  return (
    <UITouchableOpacity hitSlop={12} onPress={copy}>
      <Text style={look.link}>复制</Text>
    </UITouchableOpacity>
  );
};
