import {createContext, type ReactNode, type Ref, useContext, useRef} from 'react';
import {
  type StyleProp,
  StyleSheet,
  Text,
  TextInput,
  type TextInputProps,
  type TextStyle,
  TouchableOpacity,
  View,
  type ViewStyle,
} from 'react-native';
import {afterPause} from '../../../core/pause';
import {type NumberRule, numberTyped} from '../../../core/utils/NumUtil';
import {CheckMark} from '../CheckMark';
import {colour, look} from '../look';
import {TextBox, type TextBoxProps} from './TextBox';
import {UIImage} from '../picture/UIImage';
import {UITouchableOpacity} from '../UITouchableOpacity';
import {FormPlacesContext, FormPlace} from './FormPlace';
import {useFollowed} from './useFollowed';

export interface FormRowProps {
  label?: string;
  labelStyle?: StyleProp<TextStyle>;
  /** A picture before the label. */
  icon?: string;
  /** Where the red "*" of a required row stands. */
  required?: 'before' | 'after';
  /** A second line under the label. */
  note?: string;
  noteStyle?: StyleProp<TextStyle>;
  /** Frames the value, because it was refused. */
  error?: boolean;
  /** Says under the row why it was refused. */
  errorText?: string;
  /** Makes the whole row a button. */
  onPress?: () => void;
  style?: StyleProp<ViewStyle>;
  /** The value: `FormInput`, `FormValue`, `FormOptions` or anything else. */
  children?: ReactNode;
}

/**
 * A row of a form: the label on the left, its value on the right.
 *
 *   <FormRow label="申请人电话" required="before">
 *     <FormInput keyboardType="numeric" onChangeText={phone => (this.phone = phone)} />
 *   </FormRow>
 *   <FormRow label="事故时间" required="before" onPress={this.openPicker}>
 *     <FormValue value={time} />
 *   </FormRow>
 */
export const FormRow = ({
  label = '',
  labelStyle,
  icon,
  required,
  note,
  noteStyle,
  error = false,
  errorText,
  onPress,
  style,
  children,
}: FormRowProps) => {
  const form = useContext(FormPlacesContext);
  const name = label.trim();
  const isRefusedByForm = name !== '' && form.refused === name;
  const isRefused = error || isRefusedByForm;
  const reason = errorText ?? (isRefusedByForm ? form.message : undefined);
  const star = <Text style={styles.star}>*</Text>;
  const row = (
    <FormPlace name={name}>
      <View style={styles.line}>
        <View style={[styles.side, !children && styles.alone]}>
          <View style={styles.head}>
            {isRefused && <UIImage source="icon_warning_new" style={styles.warning} />}
            {icon && <UIImage source={icon} style={styles.icon} />}
            {required === 'before' && star}
            <Text style={[styles.label, labelStyle]}>{label}</Text>
            {required === 'after' && star}
          </View>
          {note ? <Text style={[styles.note, noteStyle]}>{note}</Text> : null}
        </View>
        <View style={[styles.value, isRefused && Boolean(children) && styles.refused]}>
          <RowLabel value={name}>{children}</RowLabel>
        </View>
      </View>
      {isRefused && reason ? <Text style={styles.errorText}>{reason}</Text> : null}
    </FormPlace>
  );
  const press = () => {
    form.forgive();
    onPress?.();
  };
  return onPress ? (
    <UITouchableOpacity style={[styles.row, style]} onPress={press}>
      {row}
    </UITouchableOpacity>
  ) : (
    <View style={[styles.row, style]}>{row}</View>
  );
};

/** The screen reader knows an input by its row's label. */
const RowLabel = createContext('');

interface FormInputProps extends TextInputProps {
  ref?: Ref<TextInput>;
  /** Takes a number only. A key that it refuses changes nothing, so the user sees what will be sent. */
  number?: NumberRule;
  /** Turns the typed text into the one that the input takes. */
  filter?: (typed: string) => string;
}

/** A value that the user types. It holds the text itself, so that typing draws this input alone. */
export const FormInput = ({
  value = '',
  onChangeText,
  number,
  filter = typed => typed,
  accessibilityLabel,
  placeholder = '请输入',
  style,
  ...props
}: FormInputProps) => {
  const label = useContext(RowLabel);
  const {refused, forgive} = useContext(FormPlacesContext);
  const [text, setText] = useFollowed(value);
  const change = (typed: string) => {
    const next = number ? numberTyped(typed, number) : filter(typed);
    if (next === undefined) return;
    setText(next);
    onChangeText?.(next);
    if (refused === label) forgive();
  };
  return (
    <TextInput
      accessibilityLabel={accessibilityLabel ?? (label || undefined)}
      keyboardType={number && 'numeric'}
      placeholder={placeholder}
      placeholderTextColor={colour.hint}
      // A long value wraps, but is sent as one line.
      submitBehavior="blurAndSubmit"
      {...props}
      style={[styles.text, styles.input, props.multiline && styles.wrapping, style]}
      value={text}
      onChangeText={change}
    />
  );
};

/** The pause in typing after which a value counts as typed. */
export const PAUSE_MS = 400;

/**
 * An input for a value on which much else depends: its owner hears of it once the user pauses or taps, not with each key.
 * Only for what is read when a press takes effect, as by a form's checks: a button's `onPress` may know the earlier value.
 */
export const CalmInput = ({onChangeText, ...props}: FormInputProps) => {
  const input = useRef<TextInput>(null);
  const change = (text: string) =>
    afterPause(input, PAUSE_MS, () => {
      // A fixed value may have taken the place of the input meanwhile.
      if (input.current) onChangeText?.(text);
    });
  return <FormInput {...props} ref={input} onChangeText={change} />;
};

interface FormValueProps {
  value?: string;
  placeholder?: string;
  placeholderColor?: string;
  textStyle?: StyleProp<TextStyle>;
  /** Stands behind the value. */
  icon?: ReactNode;
}

/** A value that the user chooses elsewhere. */
export const FormValue = ({
  value,
  placeholder = '请选择',
  placeholderColor = colour.hint,
  textStyle,
  icon = <UIImage source="base_right_arrow_gray" style={styles.arrow} />,
}: FormValueProps) => (
  <>
    <Text style={[styles.text, styles.chosen, textStyle, !value && {color: placeholderColor}]}>
      {value || placeholder}
    </Text>
    {icon}
  </>
);

interface FormOptionsProps<T> {
  options: {label: string; value: T}[];
  selected?: T;
  onChange?: (value: T) => void;
  disabled?: boolean;
}

/** A value out of a few that all show. */
export const FormOptions = <T extends string | number>({
  options,
  selected,
  onChange,
  disabled = false,
}: FormOptionsProps<T>) => {
  const {forgive} = useContext(FormPlacesContext);
  return (
    <View style={styles.options}>
      {options.map(({label, value}) => (
        <TouchableOpacity
          key={value}
          accessibilityRole="radio"
          accessibilityState={{checked: value === selected, disabled}}
          disabled={disabled}
          style={styles.option}
          onPress={() => {
            forgive();
            onChange?.(value);
          }}
        >
          <CheckMark checked={value === selected} style={styles.optionMark} />
          <Text style={styles.text}>{label}</Text>
        </TouchableOpacity>
      ))}
    </View>
  );
};

interface FormTextBoxProps extends Omit<TextBoxProps, 'style'> {
  label: string;
  /** Of the whole row. */
  style?: StyleProp<ViewStyle>;
}

/** A row whose value is a text of several lines, under the label. */
export const FormTextBox = ({label, required = false, style, onChangeText, ...textBox}: FormTextBoxProps) => {
  const {refused, forgive} = useContext(FormPlacesContext);
  const name = label.trim();
  return (
    <View style={[styles.row, style]}>
      <FormPlace name={name} style={styles.longText}>
        <View style={styles.head}>
          <Text style={styles.label}>{label}</Text>
          {required && <Text style={styles.star}>*</Text>}
        </View>
        <TextBox
          accessibilityLabel={name}
          isRefused={refused === name}
          {...textBox}
          onChangeText={text => {
            onChangeText?.(text);
            if (refused === name) forgive();
          }}
        />
      </FormPlace>
    </View>
  );
};

const EDGE = 14;

const styles = StyleSheet.create({
  row: {paddingHorizontal: EDGE, backgroundColor: colour.card},
  longText: {gap: 10, paddingVertical: EDGE},
  line: {flexDirection: 'row', alignItems: 'center'},
  side: {maxWidth: '60%', paddingVertical: EDGE},
  alone: {flexShrink: 1, maxWidth: '100%'},
  head: {flexDirection: 'row', alignItems: 'center'},
  label: {flexShrink: 1, fontSize: 16, color: colour.text, textAlign: 'left'},
  // Beside the first line of a label that wraps.
  star: {...look.star, alignSelf: 'flex-start'},
  icon: {width: 18, height: 18, marginRight: 6},
  warning: {width: 15, height: 15, marginRight: 4},
  note: {...look.hint, marginTop: 5},
  // As high as the row, so that a thumb finds what is in it.
  value: {
    flex: 1,
    alignSelf: 'stretch',
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'flex-end',
    marginLeft: 10,
  },
  refused: {
    marginVertical: 7,
    paddingHorizontal: 8,
    borderWidth: 1,
    borderRadius: 4,
    borderColor: colour.refused,
    backgroundColor: colour.warned,
  },
  errorText: {...look.text, marginBottom: 10, color: colour.refused},
  text: {flexShrink: 1, fontSize: 16, color: colour.text, textAlign: 'right'},
  // Room around a value of several lines, such as an address.
  chosen: {paddingVertical: 8},
  input: {flex: 1, alignSelf: 'stretch', padding: 0},
  wrapping: {alignSelf: 'center', paddingVertical: 8},
  arrow: {width: 10, height: 18, marginLeft: 10},
  // On a narrow phone they stand below each other.
  options: {
    flexShrink: 1,
    alignSelf: 'stretch',
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignContent: 'stretch',
    justifyContent: 'flex-end',
  },
  option: {flexDirection: 'row', alignItems: 'center', minHeight: 40, marginLeft: 16},
  optionMark: {marginRight: 6},
});
