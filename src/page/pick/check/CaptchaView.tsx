import {useRef, useState} from 'react';
import {StyleSheet, TextInput, View} from 'react-native';
import {colour, look} from '../../widget/look';
import {DialogPanel} from '../../widget/page/DialogPanel';
import {UIImage} from '../../widget/picture/UIImage';
import {UITouchableOpacity} from '../../widget/UITouchableOpacity';

interface CaptchaViewProps {
  /** Gives the address of a new picture at each call. */
  address: () => string;
  callback: (code: string) => void;
  title?: string;
  maxLength?: number;
  /** Lets the user cancel: by a button of its own, the back key and a tap beside the dialog. */
  onCancel?: () => void;
}

/** Asks for the digits of a picture. */
export const CaptchaView = ({
  address,
  callback,
  title = '请输入图形中的数字',
  maxLength = 4,
  onCancel,
}: CaptchaViewProps) => {
  const [picture, setPicture] = useState(address);
  const code = useRef('');
  return (
    <DialogPanel
      actions={[
        onCancel ? {text: '取消', outlined: true, onPress: onCancel} : false,
        {text: onCancel ? '确定' : '确认', onPress: () => callback(code.current)},
      ]}
      title={title}
      onClose={onCancel}
    >
      <View style={styles.row}>
        <TextInput
          accessibilityLabel="图形验证码"
          keyboardType="numeric"
          maxLength={maxLength}
          placeholder="请输入"
          placeholderTextColor={colour.hint}
          style={styles.input}
          onChangeText={text => (code.current = text)}
        />
        <UITouchableOpacity accessibilityLabel="换一张" onPress={() => setPicture(address())}>
          <UIImage source={picture} style={styles.picture} />
        </UITouchableOpacity>
      </View>
    </DialogPanel>
  );
};

const styles = StyleSheet.create({
  row: {flexDirection: 'row', alignItems: 'center', gap: 10},
  input: {flex: 1, height: 44, ...look.text, fontSize: 18, textAlign: 'right', ...look.line},
  picture: {width: 110, height: 44},
});
