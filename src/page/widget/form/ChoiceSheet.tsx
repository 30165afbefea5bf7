import {Fragment, type ReactNode, useRef} from 'react';
import {ScrollView, StyleSheet, Text} from 'react-native';
import {keysOf} from '../../../core/utils/keysOf';
import {CheckMark} from '../CheckMark';
import {TextBox, type TextBoxProps} from './TextBox';
import {UIImage} from '../picture/UIImage';
import {UIPopup, type UIPopupProps} from '../UIPopup';
import {UITouchableOpacity} from '../UITouchableOpacity';
import {colour, look} from '../look';

interface Choice<Value> {
  value: Value;
  label: string;
  /** A picture before the label. */
  icon?: string;
  /** Stands above the option: it is the first of several that belong together. */
  heading?: string;
  /** For the free text behind "其他". It shows while the option is chosen, and keeps its text meanwhile. */
  textBox?: TextBoxProps;
}

export interface ChoiceSheetProps<Value> extends Omit<UIPopupProps, 'disableScrollView'> {
  options: Choice<Value>[];
  /** The chosen value, or a list of several. */
  chosen?: Value | Value[];
  onChoose: (value: Value) => void;
  onClose: () => void;
  /** A tap on an option only chooses. A button among `children` then closes the sheet. */
  staysOpen?: boolean;
  centered?: boolean;
  /** Stands above the options. */
  header?: ReactNode;
  /** Stands under the options, also while they scroll. */
  children?: ReactNode;
}

/** The bottom sheet with one row per option. It shows as long as it is mounted. */
export const ChoiceSheet = <Value,>({
  options,
  chosen,
  onChoose,
  onClose,
  staysOpen = false,
  centered = false,
  header,
  children,
  ...popup
}: ChoiceSheetProps<Value>) => {
  const closed = useRef(false);
  const keys = keysOf(options, ({label}) => label);
  const isChosen = (value: Value) => (Array.isArray(chosen) ? chosen.includes(value) : chosen === value);

  const choose = (value: Value) => {
    if (!staysOpen) {
      // Two options tapped in a hurry are both pressed.
      if (closed.current) return;
      closed.current = true;
      // First, since a choice may open the next sheet.
      onClose();
    }
    onChoose(value);
  };

  return (
    <UIPopup {...popup} disableScrollView onClose={onClose}>
      {header}
      <ScrollView bounces={false} keyboardShouldPersistTaps="handled" style={styles.options}>
        {options.map(({value, label, icon, heading}, position) => {
          return (
            <Fragment key={keys[position]}>
              {heading ? <Text style={styles.heading}>{heading}</Text> : null}
              <UITouchableOpacity
                accessibilityState={{selected: isChosen(value)}}
                style={[styles.option, position > 0 && !heading && styles.line]}
                onPress={() => choose(value)}
              >
                {icon ? <UIImage source={icon} style={styles.icon} /> : null}
                <Text style={[styles.label, centered && styles.centered, isChosen(value) && styles.chosen]}>
                  {label}
                </Text>
                {staysOpen && <CheckMark checked={isChosen(value)} />}
                {!staysOpen && !centered && isChosen(value) && (
                  <UIImage source="ic_selected" style={styles.mark} />
                )}
              </UITouchableOpacity>
            </Fragment>
          );
        })}
      </ScrollView>
      {options.map(({value, textBox}, position) => (
        <Fragment key={keys[position]}>
          {textBox && <TextBox {...textBox} style={[styles.textBox, !isChosen(value) && styles.hidden]} />}
        </Fragment>
      ))}
      {children}
    </UIPopup>
  );
};

const styles = StyleSheet.create({
  options: {flexGrow: 0, flexShrink: 1},
  heading: {...look.label, paddingHorizontal: 15, paddingVertical: 8, backgroundColor: colour.box},
  option: {minHeight: 48, flexDirection: 'row', alignItems: 'center', gap: 10, marginHorizontal: 15},
  line: {borderTopWidth: 0.5, borderColor: colour.line},
  icon: {width: 28, height: 28},
  label: {flex: 1, paddingVertical: 8, fontSize: 16, color: colour.text},
  centered: {textAlign: 'center'},
  chosen: {color: colour.action},
  mark: {width: 18, height: 18},
  textBox: {marginHorizontal: 15, marginTop: 5},
  hidden: {display: 'none'},
});
