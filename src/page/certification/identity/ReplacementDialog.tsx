import {StyleSheet, Text} from 'react-native';
import {look} from '../../widget/look';
import {DialogPanel} from '../../widget/page/DialogPanel';

interface ReplacementDialogProps {
  text: string;
  ok: string;
  cancel?: string;
  /** Nothing: the user has closed it, which he can do by the back key alone. */
  onAnswer: (isAgreed?: boolean) => void;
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
