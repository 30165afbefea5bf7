/*
 * Two forms take the number of the phone that the user calls from, both built on one text field
 * that keeps digits only. The first can be confirmed as soon as the number passes the phone number
 * check. The second looks up the report status once 11 digits are there, offers the way to report
 * the number, and leaves it to the call button to go on or to say what is missing. The typed
 * digits live in the state of the form and reach the caller through its callbacks.
 */
import {useRef, useState} from 'react';
import {StyleSheet, Text, TextInput, View} from 'react-native';
import {useOpenKeyboard} from '../../../core/overlay/useOpenKeyboard';
import {TextUtils} from '../../../core/utils/TextUtils';
import {ButtonRow} from '../../widget/Card';
import {colour, look} from '../../widget/look';
import {UITouchableOpacity} from '../../widget/UITouchableOpacity';
import {CallButton, ReportNotice} from './ReportNotice';
import {STATUS_UNKNOWN, useReportStatus} from './reportStatus';

const digitsOf = (typed: string) => typed.replace(/\D/g, '');

interface InputerProps {
  onConfirm: (mobile: string) => void;
  onCancel: () => void;
}

/** The user names the number of the phone in his hand. */
export const Inputer = ({onConfirm, onCancel}: InputerProps) => {
  const [mobile, setMobile] = useState('');
  return (
    <View style={styles.content}>
      <Text style={styles.title}>请输入本机号码</Text>
      <NumberField label="本机号码" value={mobile} onChange={setMobile} />
      <ButtonRow
        actions={[
          {text: '取消', outlined: true, onPress: onCancel},
          {text: '确认', enabled: TextUtils.isPhoneNumber(mobile), onPress: () => onConfirm(mobile)},
        ]}
      />
    </View>
  );
};

const LENGTH = 11;
const ASKED = '请输入11位手机号码';

interface ReportedInputerProps {
  onConfirm: (mobile: string) => void;
  onGoReport: (mobile: string) => void;
}

/** The user names the number of the phone in his hand, which has to be reported: he calls from here. */
export const ReportedInputer = ({onConfirm, onGoReport}: ReportedInputerProps) => {
  const [mobile, setMobile] = useState('');
  // Shorter input is passed as '', for which the hook sends no request, so typing costs one lookup
  // at the 11th digit instead of one for each key. A lookup without an answer also gives
  // STATUS_UNKNOWN here, so such a number can't be called from.
  const status = useReportStatus(mobile.length === LENGTH ? mobile : '', STATUS_UNKNOWN);
  return (
    <View style={styles.content}>
      <Text style={styles.title}>呼出号码修改</Text>
      <Text style={look.label}>请输入当前手机号</Text>
      <View style={styles.line}>
        <NumberField
          label="当前手机号"
          maxLength={LENGTH}
          placeholder={ASKED}
          value={mobile}
          onChange={setMobile}
        />
        {mobile !== '' && (
          <UITouchableOpacity accessibilityLabel="清空" style={styles.clear} onPress={() => setMobile('')}>
            <Text style={look.text}>✕</Text>
          </UITouchableOpacity>
        )}
      </View>
      <ReportNotice status={status} onReport={() => onGoReport(mobile)} />
      <CallButton
        fault={mobile.length < LENGTH ? ASKED : undefined}
        status={status}
        onCall={() => onConfirm(mobile)}
      />
    </View>
  );
};

interface NumberFieldProps {
  label: string;
  value: string;
  maxLength?: number;
  placeholder?: string;
  onChange: (digits: string) => void;
}

/**
 * maxLength is kept back from TextInput and applied after the other characters are gone: a pasted
 * "138 0000 0000" has 13 characters, yet keeps its 11 digits. Without maxLength, slice(0,
 * undefined) cuts nothing.
 */
const NumberField = ({label, maxLength, onChange, ...input}: NumberFieldProps) => {
  const field = useRef<TextInput>(null);
  // A getter is passed because the ref is still null during the first render.
  useOpenKeyboard(() => field.current);
  return (
    <TextInput
      accessibilityLabel={label}
      keyboardType="phone-pad"
      placeholderTextColor={colour.hint}
      ref={field}
      style={styles.input}
      onChangeText={typed => onChange(digitsOf(typed).slice(0, maxLength))}
      {...input}
    />
  );
};

const styles = StyleSheet.create({
  content: {gap: 12, padding: 16},
  title: {...look.heading, marginRight: 30},
  line: {flexDirection: 'row', alignItems: 'center'},
  input: {
    ...look.name,
    flexGrow: 1,
    minHeight: 44,
    paddingHorizontal: 10,
    borderWidth: 0.5,
    borderRadius: 6,
    borderColor: colour.line,
    backgroundColor: colour.box,
  },
  clear: {position: 'absolute', right: 0, padding: 12},
});
