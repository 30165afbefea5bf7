import {useRef, useState} from 'react';
import {type StyleProp, StyleSheet, TextInput, type TextStyle, View} from 'react-native';
import {useOpenKeyboard} from '../../../core/overlay/useOpenKeyboard';
import {colour} from '../../widget/look';

interface SmsCodeInputProps {
  /** How many digits there are; fixed from the first drawing on. */
  maxNum?: number;
  /** For a password. */
  secureTextEntry?: boolean;
  /** Laid over each cell. */
  inputStyle?: StyleProp<TextStyle>;
  onChangeText?: (code: string) => void;
  /** Gets the code at each change that leaves all cells filled: also when the user corrects one of them. */
  handleSubmit?: (code: string) => void;
}

/** A cell for each digit of a code or password. */
export const SmsCodeInput = ({
  maxNum,
  secureTextEntry = false,
  inputStyle,
  onChangeText,
  handleSubmit,
}: SmsCodeInputProps) => {
  const [cells, setCells] = useState<string[]>(() => Array(maxNum || 6).fill(''));
  // Two quick digits may come between two drawings.
  const typed = useRef(cells);
  const inputs = useRef<(TextInput | null)[]>([]);

  // The keyboard opens at once, since there is nothing else to do where a code is asked for.
  useOpenKeyboard(() => inputs.current[0]);

  const change = (place: number, digit: string) => {
    const next = typed.current.map((held, index) => (index === place ? digit : held));
    typed.current = next;
    setCells(next);
    const code = next.join('');
    onChangeText?.(code);
    if (next.every(Boolean)) handleSubmit?.(code);
    if (digit) inputs.current[place + 1]?.focus();
  };

  return (
    <View style={styles.row}>
      {cells.map((digit, place) => (
        <TextInput
          key={place}
          accessibilityLabel={`第${place + 1}位`}
          keyboardType="number-pad"
          maxLength={1}
          ref={input => {
            inputs.current[place] = input;
          }}
          secureTextEntry={secureTextEntry}
          style={[styles.cell, inputStyle]}
          value={digit}
          onChangeText={text => change(place, text)}
          onKeyPress={({nativeEvent: {key}}) => {
            if (key === 'Backspace' && !digit) inputs.current[place - 1]?.focus();
          }}
        />
      ))}
    </View>
  );
};

const styles = StyleSheet.create({
  row: {flexDirection: 'row', justifyContent: 'center', gap: 8},
  cell: {
    flex: 1,
    // On the web a field has a width of its own, which six of them would not fit beside each other.
    minWidth: 0,
    maxWidth: 46,
    height: 46,
    padding: 0,
    borderWidth: 1,
    borderColor: colour.line,
    borderRadius: 6,
    color: colour.text,
    fontSize: 20,
    fontWeight: 'bold',
    textAlign: 'center',
  },
});
