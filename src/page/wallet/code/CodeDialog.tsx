import {useState} from 'react';
import {Text} from 'react-native';
import {look} from '../../widget/look';
import {UIButton} from '../../widget/UIButton';
import {DialogPanel} from '../DialogPanel';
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
    <DialogPanel title={title} onClose={onClose}>
      <Text style={look.label}>{text}</Text>
      <SmsCodeInput maxNum={digits} onChangeText={setCode} />
      <CodeLink isSent send={resend} />
      <UIButton enabled={code.length === digits} text={button} width="100%" onPress={() => onSubmit(code)} />
    </DialogPanel>
  );
};
