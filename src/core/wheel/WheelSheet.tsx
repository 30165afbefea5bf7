/*
 * Draws the picker's sheet, a tool bar above the wheels. The entries to start on are settled once
 * and handed to `Wheels`, which reports each change back into a ref that is read only on
 * confirming. Cancelling, confirming, the backdrop and the system's request to close all go
 * through `WheelPicker.hide`, so the sheet keeps no open or closed state of its own.
 */
import {useRef, useState} from 'react';
import {StyleSheet, Text, TouchableOpacity, View} from 'react-native';
import {useSafeAreaInsets} from 'react-native-safe-area-context';
import {Constant} from '../Constant';
import {LanguageType} from '../language/LanguageType';
import {ModalFrame} from '../overlay/ModalFrame';
import {WheelPicker, type Wheel} from './WheelPicker';
import {Wheels} from './Wheels';

/** The wheels behind their tool bar. */
export function WheelSheet({wheel}: {wheel: Wheel}) {
  const {title, columns, selected = [], correct, onConfirm} = wheel;
  const {bottom} = useSafeAreaInsets();
  // Columns [a, b] and [c, d] with `selected` [b] start on [b, c]: a missing or unknown entry
  // falls back to the first of its column.
  const [start] = useState(() =>
    columns.map((entries, column) => (entries.includes(selected[column]) ? selected[column] : entries[0])),
  );
  // A ref, because the wheels report while they turn and nothing drawn here depends on it. Wheels
  // that nobody touches confirm `start`.
  const chosen = useRef(start);

  const confirm = () => {
    // Hiding comes first: `onConfirm` may show other wheels, which a later `hide` would close
    // again.
    WheelPicker.hide();
    onConfirm(chosen.current);
  };

  return (
    <ModalFrame
      animation="slideUp"
      position="bottom"
      onBackdropPress={WheelPicker.hide}
      onRequestClose={WheelPicker.hide}
    >
      <View style={[styles.sheet, {paddingBottom: bottom}]}>
        <View style={styles.toolBar}>
          <ToolButton text="取消" color={Constant.color_999999} onPress={WheelPicker.hide} />
          <Text
            accessibilityRole="header"
            style={[styles.text, styles.title, title && title.length > 12 && styles.small]}
          >
            {title}
          </Text>
          <ToolButton text="确定" color="#487FFF" onPress={confirm} />
        </View>
        <Wheels
          label={title}
          columns={columns}
          start={start}
          correct={correct}
          onChange={entries => (chosen.current = entries)}
        />
      </View>
    </ModalFrame>
  );
}

interface ToolButtonProps {
  text: string;
  color: string;
  onPress: () => void;
}

const ToolButton = ({text, color, onPress}: ToolButtonProps) => {
  // The size follows from the words that are shown, not from the key that was passed in.
  const words = LanguageType.getTxt(text);
  return (
    <TouchableOpacity accessibilityRole="button" style={styles.button} onPress={onPress}>
      <Text style={[styles.text, words.length > 4 && styles.small, {color}]}>{words}</Text>
    </TouchableOpacity>
  );
};

/**
 * Later entries of a style list win, so `small` has to stand after `text` for its 14 to replace
 * the 18.
 */
const styles = StyleSheet.create({
  sheet: {
    borderTopLeftRadius: 12,
    borderTopRightRadius: 12,
    overflow: 'hidden',
    backgroundColor: Constant.color_white,
  },
  toolBar: {
    flexDirection: 'row',
    alignItems: 'center',
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: Constant.color_e3e3e3,
  },
  // Leaves the title its room.
  button: {height: 50, maxWidth: '30%', paddingHorizontal: 15, justifyContent: 'center'},
  text: {fontSize: 18},
  title: {flex: 1, color: Constant.color_333333, fontWeight: 'bold', textAlign: 'center'},
  // Uyghur texts are long.
  small: {paddingVertical: 5, fontSize: 14},
});
