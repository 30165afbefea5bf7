import {StyleSheet, Text} from 'react-native';
import {useCountdown} from '../../widget/form/useCountdown';
import {look} from '../../widget/look';
import {UITouchableOpacity} from '../../widget/UITouchableOpacity';

/** How long a user waits for another code, in seconds. */
const WAIT = 120;

interface CodeLinkProps {
  /** Sends a code. True: it is on its way. */
  send: () => Promise<boolean>;
  /** One is on its way when the link shows. */
  isSent?: boolean;
  text?: string;
  waitingText?: (left: number) => string;
}

/** Asks for a code by text message. */
export const CodeLink = ({
  send,
  isSent = false,
  text = '重新发送验证码',
  waitingText = left => `(${left}s)后重新获取短信验证码`,
}: CodeLinkProps) => {
  const {left, start} = useCountdown(isSent ? WAIT : 0);
  const press = async () => {
    if (await send()) start(WAIT);
  };
  return (
    <UITouchableOpacity disabled={left > 0} style={styles.link} onPress={press}>
      <Text style={left > 0 ? look.label : look.link}>{left > 0 ? waitingText(left) : text}</Text>
    </UITouchableOpacity>
  );
};

const styles = StyleSheet.create({link: {alignSelf: 'flex-end', paddingVertical: 6}});
