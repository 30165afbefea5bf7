import {StyleSheet, Text} from 'react-native';
import {look} from '../../widget/look';
import {UITouchableOpacity} from '../../widget/UITouchableOpacity';

/** How long a user waits for another code, in seconds. */
export const CODE_WAIT = 120;

interface CodeLinkProps {
  /** The seconds left, from `useCountdown`. */
  left: number;
  text?: string;
  waitingText?: string;
  onPress: () => void;
}

/** Asks for another code by text message. */
export const CodeLink = ({
  left,
  text = '重新发送验证码',
  waitingText = `(${left}s)后重新获取短信验证码`,
  onPress,
}: CodeLinkProps) => (
  <UITouchableOpacity disabled={left > 0} style={styles.link} onPress={onPress}>
    <Text style={left > 0 ? look.label : look.link}>{left > 0 ? waitingText : text}</Text>
  </UITouchableOpacity>
);

const styles = StyleSheet.create({link: {alignSelf: 'flex-end', paddingVertical: 6}});
