import {useRef} from 'react';
import {ScrollView, StyleSheet, Text, View} from 'react-native';
import {gScreen_height} from '../../../core/device/screen';
import {ModalFrame} from '../../../core/overlay/ModalFrame';
import {CountdownButton} from '../../widget/form/CountdownButton';
import {UIButton} from '../../widget/UIButton';
import {colour, look} from '../../widget/look';

interface FlyingSingleDialogProps {
  /** Whether the user must take his time to read. */
  needTimer: boolean;
  tipMsg?: string;
  /** Runs before either of the others. */
  onClose: () => void;
  onCustomServer: () => void;
  onSubmit: () => void;
}

const READING_SECONDS = 30;

/** The warning before a recommended order. It shows as long as it is mounted; only its buttons close it. */
export const FlyingSingleDialog = ({
  needTimer,
  tipMsg,
  onClose,
  onCustomServer,
  onSubmit,
}: FlyingSingleDialogProps) => {
  const closed = useRef(false);
  const closeFor = (action: () => void) => () => {
    // Both buttons tapped in a hurry are both pressed.
    if (closed.current) return;
    closed.current = true;
    onClose();
    action();
  };

  return (
    <ModalFrame animation="slideUp">
      <View style={styles.box}>
        <Text accessibilityRole="header" style={styles.title}>
          注意
        </Text>
        <ScrollView style={styles.scroll}>
          <Text style={styles.text}>{tipMsg}</Text>
        </ScrollView>
        <View style={styles.buttons}>
          <UIButton
            outlined
            borderColor="#94B6FF"
            fontSize={15}
            style={styles.button}
            text="联系客服"
            onPress={closeFor(onCustomServer)}
          />
          <CountdownButton
            seconds={needTimer ? READING_SECONDS : 0}
            style={styles.button}
            text="我知道了"
            onPress={closeFor(onSubmit)}
          />
        </View>
      </View>
    </ModalFrame>
  );
};

const styles = StyleSheet.create({
  box: {
    width: 300,
    // A long warning scrolls: the buttons must stay within reach.
    maxHeight: gScreen_height * 0.8,
    paddingVertical: 18,
    borderRadius: 8,
    backgroundColor: colour.card,
  },
  title: {...look.heading, textAlign: 'center'},
  scroll: {flexGrow: 0, marginVertical: 15, paddingHorizontal: 28},
  text: {...look.text, lineHeight: 21},
  buttons: {flexDirection: 'row', gap: 10, paddingHorizontal: 15},
  button: {flex: 1},
});
