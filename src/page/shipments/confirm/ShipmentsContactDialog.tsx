/*
 * Shows a reminder with a field for a phone number and saves the number if it is valid.
 * Acknowledging, closing and a successful save all end in onNext, so whatever waits behind the
 * dialog goes on in each case.
 */
import {useRef, useState} from 'react';
import {StyleSheet, Text, TextInput} from 'react-native';
import {TextUtils} from '../../../core/utils/TextUtils';
import {colour, look} from '../../widget/look';
import {DialogPanel} from '../../widget/page/DialogPanel';
import {submit} from '../../widget/page/Run';
import {ReqUpdateContacterPhone} from './confirmRequests';

/** Asks for somebody to call when something happens to the goods. */
export const ShipmentsContactDialog = ({onNext}: {onNext: () => void}) => {
  // Kept in a ref because nothing displays it; the input holds its own text.
  const phone = useRef('');
  const [isWrong, setWrong] = useState(false);

  const save = async () => {
    const contacterPhone = phone.current;
    setWrong(!TextUtils.isPhoneNumber(contacterPhone));
    // Tests the number again instead of reading isWrong, which still has its old value until the
    // next render.
    if (!TextUtils.isPhoneNumber(contacterPhone)) return;
    const done = await submit(undefined, 'emergency contact', new ReqUpdateContacterPhone({contacterPhone}));
    // After a failed save the dialog stays open and the number can be sent again.
    if (done) onNext();
  };

  return (
    <DialogPanel
      actions={[
        {text: '我知道了', outlined: true, onPress: onNext},
        {text: '提交', onPress: save},
      ]}
      title="提醒"
      onClose={onNext}
    >
      <Text style={look.text}>当前检测到您紧急联系人联系方式未填写或与注册手机号一致，请补充填写</Text>
      <TextInput
        keyboardType="numeric"
        maxLength={11}
        placeholder="请输入手机号"
        placeholderTextColor={colour.hint}
        style={[look.box, look.text, isWrong && styles.wrong]}
        onChangeText={text => {
          phone.current = text;
          // The red border and the message go away with the first change and return only with the
          // next press on submit.
          setWrong(false);
        }}
      />
      {isWrong && <Text style={styles.error}>请填写正确的手机号</Text>}
    </DialogPanel>
  );
};

const styles = StyleSheet.create({
  wrong: {borderWidth: 1, borderColor: colour.refused},
  error: {...look.text, color: colour.refused},
});
