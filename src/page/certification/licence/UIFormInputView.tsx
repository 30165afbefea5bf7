import {FormInput, FormRow, FormValue} from '../../widget/form/FormRow';
import {UIImage} from '../../widget/picture/UIImage';

interface UIFormInputViewProps {
  label: string;
  value?: string;
  isRequired?: boolean;
  /** The user chooses the value elsewhere. */
  isSelect?: boolean;
  placeholder?: string;
  /** Why the check refused the value. */
  error?: string;
  onChangeText?: (text: string) => void;
  onSelect?: () => void;
}

/** A row of a licence that was read from its picture and can be corrected. */
export const UIFormInputView = ({
  label,
  value,
  isRequired = true,
  isSelect = false,
  placeholder,
  error,
  onChangeText,
  onSelect,
}: UIFormInputViewProps) => {
  const pen = (
    <UIImage source={error ? 'certification_fill_in_red' : 'certification_fill_in_gray'} style={PEN} />
  );
  return (
    <FormRow
      error={Boolean(error)}
      errorText={error}
      label={label}
      required={isRequired ? 'after' : undefined}
      onPress={isSelect ? onSelect : undefined}
    >
      {isSelect ? (
        <FormValue icon={pen} placeholder={placeholder} value={value} />
      ) : (
        <>
          <FormInput placeholder={placeholder} value={value} onChangeText={onChangeText} />
          {pen}
        </>
      )}
    </FormRow>
  );
};

const PEN = {width: 14, height: 14, marginLeft: 8};
