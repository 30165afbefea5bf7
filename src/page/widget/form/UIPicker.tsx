import {useEffect, useState} from 'react';
import type {StyleProp, TextStyle, ViewStyle} from 'react-native';
import {WheelPicker, type Wheel} from '../../../core/wheel/WheelPicker';
import {FormRow, FormValue} from './FormRow';

export interface UIPickerProps {
  title?: string;
  isMust?: boolean;
  /** 2: the "*" of a required row stands behind the title. */
  isMustRight?: number;
  data?: string[];
  /** What the row shows at first. Later values are not followed. */
  value?: string;
  /** The title over the wheel. */
  popTitle?: string;
  unit?: string;
  /** Runs on every tap, also when there is nothing to choose from. */
  onEvent?: () => void;
  onSelect?: (text: string) => void;
  style?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
}

/** The form row of a text out of a list. */
export const UIPicker = ({
  title,
  isMust = false,
  isMustRight,
  data = [],
  value = '',
  popTitle = title,
  unit = '',
  onEvent,
  onSelect,
  style,
  textStyle,
}: UIPickerProps) => {
  const [chosen, setChosen] = useState(value);
  // A tap takes effect a moment later. If the row has gone by then, this state is never set, and no wheel opens.
  const [wheel, setWheel] = useState<Wheel>();
  useEffect(() => wheel && WheelPicker.show(wheel), [wheel]);

  const open = () => {
    onEvent?.();
    if (data.length) {
      setWheel({
        title: popTitle,
        columns: [data],
        selected: [chosen],
        onConfirm: ([text]) => {
          setChosen(text);
          onSelect?.(text);
        },
      });
    }
  };

  return (
    <FormRow
      label={title}
      labelStyle={textStyle}
      required={isMust ? (isMustRight === 2 ? 'after' : 'before') : undefined}
      style={style}
      onPress={open}
    >
      <FormValue placeholder={`请选择${unit}`} value={chosen && chosen + unit} />
    </FormRow>
  );
};
