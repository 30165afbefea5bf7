/*
 * Shows the amount and takes a six-digit password in a panel. The cells hand the digits to
 * `submit`, which closes the dialog and passes them on. The link for a forgotten password also
 * closes it, but leads to the page that resets the password, and `onSubmit` is then not called.
 */
import {useRef} from 'react';
import {StyleSheet, Text} from 'react-native';
import {openPage} from '../../../core/navigation/openPage';
import {colour, look} from '../../widget/look';
import {DialogPanel} from '../../widget/page/DialogPanel';
import {UITouchableOpacity} from '../../widget/UITouchableOpacity';
import {SmsCodeInput} from '../code/SmsCodeInput';

interface PayPasswordDialogProps {
  money: string;
  /** Gets the six digits, once for each opening: their digest is made where it is sent, and kept nowhere. */
  onSubmit: (password: string) => void;
  /**
   * Called after the sixth digit as well as on giving up, so the call alone does not mean that the
   * user has cancelled.
   */
  onClose: () => void;
}

/** Asks for the pay password. The sixth digit closes it. */
export const PayPasswordDialog = ({money, onSubmit, onClose}: PayPasswordDialogProps) => {
  // A ref holds at once, without waiting for a render, so a second call from the cells before the
  // dialog is gone is dropped.
  const isGiven = useRef(false);
  const submit = (password: string) => {
    if (isGiven.current) return;
    isGiven.current = true;
    onClose();
    onSubmit(password);
  };
  const reset = () => {
    onClose();
    openPage('SettingPayPasswordOne', {type: 1});
  };
  return (
    <DialogPanel title="请输入支付密码" onClose={onClose}>
      <Text style={styles.money}>{`¥${money}`}</Text>
      <SmsCodeInput secureTextEntry inputStyle={styles.cell} maxNum={6} handleSubmit={submit} />
      <UITouchableOpacity style={styles.link} onPress={reset}>
        <Text style={look.link}>忘记密码</Text>
      </UITouchableOpacity>
    </DialogPanel>
  );
};

const styles = StyleSheet.create({
  money: {fontSize: 28, fontWeight: 'bold', color: colour.text, textAlign: 'center'},
  cell: {borderRadius: 0, backgroundColor: colour.box},
  link: {alignSelf: 'flex-end', paddingVertical: 6},
});
