import {StyleSheet, Text} from 'react-native';
import {look} from '../../widget/look';
import {DialogPanel} from '../../widget/page/DialogPanel';

interface ReplacementDialogProps {
  text: string;
  ok: string;
  cancel?: string;
  /** Undefined: the user has closed it, by the button or the back key. */
  onAnswer: (isAgreed?: true) => void;
}

/** About another account that was certified with the user's ID card. */
export const ReplacementDialog = ({text, ok, cancel, onAnswer}: ReplacementDialogProps) => (
  <DialogPanel
    actions={[
      cancel !== undefined && {text: cancel, outlined: true, onPress: () => onAnswer()},
      {text: ok, onPress: () => onAnswer(true)},
    ]}
    ground="com_certification_for_driver_exit_dialog_bg"
    title="提示"
    onBack={() => onAnswer()}
  >
    <Text style={styles.text}>{text}</Text>
  </DialogPanel>
);

const styles = StyleSheet.create({text: {...look.text, textAlign: 'center', lineHeight: 22}});
