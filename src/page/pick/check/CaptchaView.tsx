import {useRef, useState} from 'react';
import {StyleSheet, Text, TextInput, View} from 'react-native';
import {colour, look} from '../../widget/look';
import {UICustomViewsDialog} from '../../widget/page/UICustomViewsDialog';
import {UIImage} from '../../widget/picture/UIImage';
import {UIButton} from '../../widget/UIButton';
import {UITouchableOpacity} from '../../widget/UITouchableOpacity';

interface CaptchaViewProps {
  /** Of a new picture at each call. */
  address: () => string;
  callback: (code: string) => void;
}

/** Asks for the digits of a picture. Only the button closes it. */
export const CaptchaView = ({address, callback}: CaptchaViewProps) => {
  const [picture, setPicture] = useState(address);
  const code = useRef('');
  return (
    <UICustomViewsDialog
      canBack={false}
      views={
        <View style={styles.card}>
          <Text style={look.name}>请输入图形中的数字</Text>
          <View style={styles.row}>
            <TextInput
              accessibilityLabel="图形验证码"
              keyboardType="numeric"
              maxLength={4}
              placeholder="请输入"
              placeholderTextColor={colour.hint}
              style={styles.input}
              onChangeText={text => (code.current = text)}
            />
            <UITouchableOpacity accessibilityLabel="换一张" onPress={() => setPicture(address())}>
              <UIImage source={picture} style={styles.picture} />
            </UITouchableOpacity>
          </View>
          <UIButton text="确认" width="100%" onPress={() => callback(code.current)} />
        </View>
      }
    />
  );
};

const styles = StyleSheet.create({
  card: {width: '80%', gap: 14, padding: 20, borderRadius: 8, backgroundColor: colour.card},
  row: {flexDirection: 'row', alignItems: 'center', gap: 10},
  input: {flex: 1, height: 44, ...look.text, fontSize: 18, textAlign: 'right', ...look.line},
  picture: {width: 110, height: 44},
});
