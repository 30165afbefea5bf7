import {useState} from 'react';
import {Text} from 'react-native';
import {look} from '../../widget/look';
import {DialogPanel} from '../../widget/page/DialogPanel';
import {CodeLink} from './CodeLink';
import {SmsCodeInput} from './SmsCodeInput';

interface CodeDialogProps {
  title: string;
  text: string;
  digits: number;
  button: string;
  /** Sends another code. True: it is on its way. */
  resend: () => Promise<boolean>;
  onSubmit: (code: string) => void;
  onClose: () => void;
}

/** Takes the code that has just been sent to a phone. */
export const CodeDialog = ({title, text, digits, button, resend, onSubmit, onClose}: CodeDialogProps) => {
  const [code, setCode] = useState('');
  return (
    <DialogPanel
      actions={[{text: button, enabled: code.length === digits, onPress: () => onSubmit(code)}]}
      canBack={false}
      title={title}
      onClose={onClose}
    >
      <Text style={look.label}>{text}</Text>
      <SmsCodeInput maxNum={digits} onChangeText={setCode} />
      <CodeLink isSent send={resend} />
    </DialogPanel>
  );
};
