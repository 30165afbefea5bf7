import {useState} from 'react';
import type {KeyboardTypeOptions} from 'react-native';
import {encryptPhoneNumber} from '../../../core/utils/NumUtil';
import {FormInput, FormRow} from '../../widget/form/FormRow';
import {colour} from '../../widget/look';

interface Typed {
  value?: string;
  onChangeText: (text: string) => void;
}

interface ApplicantRowsProps {
  name: Typed;
  phone: Typed;
  backupPhone: Typed;
  /** The colour of the known number. */
  phoneColour?: string;
  backupKeyboard?: KeyboardTypeOptions;
}

/** Who files the claim. */
export const ApplicantRows = ({
  name,
  phone,
  backupPhone,
  phoneColour = colour.hint,
  backupKeyboard,
}: ApplicantRowsProps) => {
  // The known number is shown masked. If the user types no other one, it is sent in full.
  const [known, setKnown] = useState(phone.value);
  return (
    <>
      <FormRow label="申请人姓名" required="before">
        <FormInput {...name} />
      </FormRow>
      <FormRow label="申请人电话" required="before">
        <FormInput
          keyboardType="numeric"
          placeholder={encryptPhoneNumber(known) || '请输入'}
          placeholderTextColor={known ? phoneColour : colour.hint}
          onChangeText={text => {
            setKnown('');
            phone.onChangeText(text);
          }}
        />
      </FormRow>
      <FormRow label="备用电话">
        <FormInput keyboardType={backupKeyboard} {...backupPhone} />
      </FormRow>
    </>
  );
};
