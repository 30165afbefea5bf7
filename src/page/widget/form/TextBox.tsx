import {type StyleProp, StyleSheet, Text, TextInput, View, type ViewStyle} from 'react-native';
import {Method} from '../../../core/Method';
import {useFollowed} from './useFollowed';
import {colour, look} from '../look';

export interface TextBoxProps {
  /** The text at first. Another one later replaces what stands in the box. */
  text?: string | null;
  /** Keep what it gets in a field or a ref: as state it would render the whole screen again for each letter. */
  onChangeText?: (text: string) => void;
  placeholder?: string;
  /** Longer texts are cut. */
  maxLength: number;
  /** Turns the typed text into the one that the box takes. `before` stood there until now. */
  filter?: (typed: string, before: string) => string;
  /** Writes the counter as (12/50). */
  brackets?: boolean;
  /** Marks the box with a star. */
  required?: boolean;
  /** What is wrong with the text. It stands under the box, in red like the frame. */
  error?: string;
  /** The red frame alone. */
  isRefused?: boolean;
  accessibilityLabel?: string;
  lines?: number;
  editable?: boolean;
  style?: StyleProp<ViewStyle>;
}

/** A text of several lines with a counter. It holds what is typed. */
export const TextBox = ({
  text,
  onChangeText,
  placeholder,
  maxLength,
  filter = typed => typed,
  brackets = false,
  required = false,
  error,
  isRefused = Boolean(error),
  accessibilityLabel,
  lines = 4,
  editable = true,
  style,
}: TextBoxProps) => {
  const [held, setHeld] = useFollowed(text ?? '');

  const change = (typed: string) => {
    const taken = filter(cut(typed, maxLength), held);
    setHeld(taken);
    if (taken !== held) onChangeText?.(taken);
  };

  const counter = `${held.length}/${maxLength}`;
  return (
    <View style={style}>
      <View style={[styles.box, isRefused && styles.wrong]}>
        {required && <Text style={styles.star}>*</Text>}
        <TextInput
          multiline
          accessibilityLabel={accessibilityLabel}
          editable={editable}
          maxLength={maxLength}
          placeholder={placeholder}
          placeholderTextColor={colour.hint}
          style={[styles.input, {minHeight: lines * LINE_HEIGHT}]}
          value={held}
          onChangeText={change}
        />
        <Text style={styles.counter}>{brackets ? `(${counter})` : counter}</Text>
      </View>
      {error ? <Text style={styles.error}>{error}</Text> : null}
    </View>
  );
};

/** The half of an emoji at the cut would make the whole text unreadable for the back end. */
const cut = (text: string, most: number) => text.slice(0, most).replace(/[\uD800-\uDBFF]$/, '');

/** A filter for `TextBox`: a change that brings in something forbidden is told to the user and not taken. */
export const without =
  (isForbidden: (text: string) => boolean, message: string) => (typed: string, before: string) => {
    // An old text may hold such characters: the user must be able to delete them one by one.
    if (!isForbidden(typed) || (isForbidden(before) && typed.length < before.length)) return typed;
    Method.showToast(message);
    return before;
  };

const LINE_HEIGHT = 20;

const styles = StyleSheet.create({
  box: {
    padding: 10,
    borderWidth: 0.5,
    borderRadius: 6,
    borderColor: colour.line,
    backgroundColor: colour.box,
  },
  wrong: {borderColor: colour.refused, backgroundColor: colour.warned},
  star: {...look.star, position: 'absolute', top: 8, left: 2},
  input: {...look.text, padding: 0, lineHeight: LINE_HEIGHT, textAlignVertical: 'top'},
  counter: {...look.hint, textAlign: 'right'},
  error: {...look.text, marginTop: 4, color: colour.refused},
});
