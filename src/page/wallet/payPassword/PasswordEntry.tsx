/*
 * Draws a page on which six hidden digits are typed, with a prompt above the cells and room for
 * the caller's own content below. It keeps no state and judges nothing: what SmsCodeInput hands
 * over goes straight to `onFilled`, and the calling page decides what follows.
 */
import type {ReactNode} from 'react';
import {StyleSheet, Text, View} from 'react-native';
import {colour, look} from '../../widget/look';
import type {BaseCommPage} from '../../widget/page/BaseCommPage';
import {PageFrame} from '../../widget/page/PageFrame';
import {SmsCodeInput} from '../code/SmsCodeInput';

interface PasswordEntryProps {
  page: BaseCommPage;
  text: string;
  onFilled: (password: string) => void;
  /** Under the cells. */
  children?: ReactNode;
}

/** What both entries of a new pay password look like. */
export const PasswordEntry = ({page, text, onFilled, children}: PasswordEntryProps) => (
  <PageFrame page={page} style={styles.page} title="设置支付密码">
    <View style={styles.content}>
      <Text style={[look.text, styles.text]}>{text}</Text>
      <SmsCodeInput secureTextEntry maxNum={6} handleSubmit={onFilled} />
      {children}
    </View>
  </PageFrame>
);

const styles = StyleSheet.create({
  page: {backgroundColor: colour.card},
  content: {gap: 24, paddingHorizontal: 20, paddingTop: 40},
  text: {textAlign: 'center'},
});
