/*
 * Asks the user to check the mobile number on record at the bank, and to correct it before the
 * card is bound. Each edit goes to the parent at once through `onChange`, while 确定 hands over the
 * current text.
 */
import {useState} from 'react';
import {StyleSheet, Text, TextInput} from 'react-native';
import {look} from '../../widget/look';
import {DialogPanel} from '../../widget/page/DialogPanel';

interface ReservedMobileSheetProps {
  mobile: string;
  onChange: (mobile: string) => void;
  onConfirm: (mobile: string) => void;
  onClose: () => void;
}

/** The bank binds a card only with the number that it has on record for it. */
export const ReservedMobileSheet = ({mobile, onChange, onConfirm, onClose}: ReservedMobileSheetProps) => {
  // `mobile` is just the starting value: a later change of the prop does not reach the field.
  const [text, setText] = useState(mobile);
  const change = (next: string) => {
    setText(next);
    onChange(next);
  };
  return (
    <DialogPanel actions={[{text: '确定', onPress: () => onConfirm(text)}]} title="提示" onClose={onClose}>
      <Text style={look.label}>
        请核实以下手机号与银行预留手机号是否一致，如果不一致，请在下方进行修改，以确保能够成功绑定：
      </Text>
      <Text style={look.text}>银行预留手机号:</Text>
      <TextInput
        accessibilityLabel="银行预留手机号"
        keyboardType="numeric"
        style={[look.box, styles.input]}
        value={text}
        onChangeText={change}
      />
    </DialogPanel>
  );
};

const styles = StyleSheet.create({input: {...look.name, height: 44}});
