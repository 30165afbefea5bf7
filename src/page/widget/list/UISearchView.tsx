import {type ReactNode, type Ref, useEffect, useEffectEvent, useImperativeHandle, useRef} from 'react';
import {
  Keyboard,
  type KeyboardTypeOptions,
  type StyleProp,
  StyleSheet,
  TextInput,
  type TextStyle,
  TouchableOpacity,
  View,
  type ViewStyle,
} from 'react-native';
import {useFollowed} from '../form/useFollowed';
import {colour, look} from '../look';
import {UIImage} from '../picture/UIImage';
import {UIButton} from '../UIButton';

export interface UISearchViewHandle {
  /** The text of the last search with the keyboard's key, not what is being typed. */
  getInputText: () => string;
}

export interface UISearchViewProps {
  ref?: Ref<UISearchViewHandle>;
  placeholder?: string;
  placeholderTextColor?: string;
  /** The bar shows every new value. */
  value?: string;
  edit?: boolean;
  /** The keyboard opens with the bar. */
  autoFocus?: boolean;
  keyboardType?: KeyboardTypeOptions;
  showIcon?: boolean;
  /** Offers to clear the text. */
  clear?: boolean;
  /** Runs after the text was cleared, which otherwise searches for the empty text. */
  clearTouch?: () => void;
  searchButton?: boolean;
  /** The owner's own control in place of the search button. */
  searchView?: ReactNode;
  /** Also receives each `value`, at mount too, and then nothing when there is none. */
  onChangeText?: (text?: string) => void;
  onSubmitEditing?: (text: string) => void;
  /** The keyboard gets a plain return key in place of the search key. */
  onSubmitEditingEnable?: boolean;
  textStyle?: StyleProp<TextStyle>;
  backGroundStyle?: StyleProp<ViewStyle>;
}

/** The one-line search bar. */
export const UISearchView = ({
  ref,
  placeholder,
  placeholderTextColor = colour.hint,
  value,
  edit = true,
  autoFocus,
  keyboardType = 'default',
  showIcon = true,
  clear = false,
  clearTouch,
  searchButton = false,
  searchView,
  onChangeText,
  onSubmitEditing,
  onSubmitEditingEnable = false,
  textStyle,
  backGroundStyle,
}: UISearchViewProps) => {
  const [text, setText] = useFollowed(value ?? '');
  const searched = useRef('');
  useImperativeHandle(ref, () => ({getInputText: () => searched.current}), []);

  const reportValue = useEffectEvent(() => onChangeText?.(value));
  useEffect(() => {
    reportValue();
  }, [value]);

  return (
    <View style={[styles.bar, backGroundStyle]}>
      {showIcon && <UIImage source="base_search" style={styles.icon} />}
      <TextInput
        style={[styles.input, textStyle]}
        placeholder={placeholder}
        placeholderTextColor={placeholderTextColor}
        editable={edit}
        autoFocus={autoFocus}
        keyboardType={keyboardType}
        returnKeyType={onSubmitEditingEnable ? 'default' : 'search'}
        returnKeyLabel={onSubmitEditingEnable ? undefined : '搜索'}
        enablesReturnKeyAutomatically={onSubmitEditingEnable}
        value={text}
        onChangeText={next => {
          setText(next);
          onChangeText?.(next);
        }}
        onSubmitEditing={() => {
          searched.current = text;
          onSubmitEditing?.(text);
        }}
      />
      {clear && text !== '' && (
        <TouchableOpacity
          accessibilityLabel="清空"
          accessibilityRole="button"
          style={styles.clear}
          onPress={() => {
            setText('');
            if (clearTouch) {
              clearTouch();
            } else {
              onSubmitEditing?.('');
            }
          }}
        >
          <UIImage source="base_close_circle" style={styles.icon} />
        </TouchableOpacity>
      )}
      {searchButton &&
        (searchView ?? (
          <UIButton
            text="搜索"
            width={60}
            height={28}
            borderRadius={14}
            onPress={() => {
              Keyboard.dismiss();
              onSubmitEditing?.(text);
            }}
          />
        ))}
    </View>
  );
};

const styles = StyleSheet.create({
  bar: {
    height: 32,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    marginHorizontal: 15,
    paddingLeft: 10,
    paddingRight: 2,
    borderWidth: 0.5,
    borderRadius: 16,
    borderColor: colour.line,
    backgroundColor: colour.box,
  },
  icon: {width: 16, height: 16},
  input: {...look.text, flex: 1, height: '100%', paddingVertical: 0, paddingHorizontal: 8},
  clear: {height: '100%', justifyContent: 'center', paddingHorizontal: 8},
});
