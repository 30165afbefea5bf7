import type {ReactNode} from 'react';
import {
  ScrollView,
  type StyleProp,
  StyleSheet,
  Text,
  type TextStyle,
  TouchableOpacity,
  View,
} from 'react-native';
import {Constant} from '../Constant';
import {gScreen_height, gScreen_width} from '../device/screen';
import {usePress} from '../usePress';

interface MessageCardProps {
  title?: string;
  msg?: string | null;
  /** Shown in place of `msg`. */
  views?: ReactNode;
  textAlign?: TextStyle['textAlign'];
  /** A short message stands at the top, not in the middle. */
  fromTop?: boolean;
  /** At the right end of the title. */
  corner?: ReactNode;
  /** From left to right. */
  buttons: DialogButtonProps[];
}

interface DialogButtonProps {
  text: string;
  textStyle?: StyleProp<TextStyle>;
  onPress?: () => void;
}

/** What every message dialog looks like. Long contents scroll: the buttons stay within reach. */
export const MessageCard = ({title, msg, views, textAlign, fromTop, corner, buttons}: MessageCardProps) => (
  <View style={styles.card}>
    <View style={styles.titleRow}>
      <Text style={styles.title}>{title}</Text>
      {corner}
    </View>
    <ScrollView
      contentContainerStyle={[styles.content, fromTop && styles.fromTop]}
      keyboardShouldPersistTaps="handled"
      style={styles.scroll}
    >
      {/* As a rule the message comes from the back end as it is: a record in its place would end all screens. */}
      {views ?? <Text style={[styles.message, {textAlign}]}>{String(msg ?? '')}</Text>}
    </ScrollView>
    <View style={styles.buttons}>
      {buttons.map((button, position) => (
        <View key={position} style={[styles.place, position > 0 && styles.divided]}>
          <DialogButton {...button} isMain={position === buttons.length - 1} />
        </View>
      ))}
    </View>
  </View>
);

const DialogButton = ({text, textStyle, onPress, isMain}: DialogButtonProps & {isMain: boolean}) => (
  // A second tap on it must not answer the next dialog.
  <TouchableOpacity accessibilityRole="button" style={styles.button} {...usePress(onPress)}>
    <Text style={[styles.buttonText, isMain && styles.main, textStyle]}>{text}</Text>
  </TouchableOpacity>
);

const RULE = '#eeeeee';
const EDGE = 15;

const styles = StyleSheet.create({
  card: {
    width: gScreen_width * 0.8,
    maxHeight: gScreen_height * 0.8,
    borderRadius: 6,
    backgroundColor: Constant.color_white,
    overflow: 'hidden',
  },
  titleRow: {minHeight: 45, justifyContent: 'center', paddingHorizontal: EDGE},
  title: {fontSize: 18, color: '#000000', textAlign: 'center'},
  scroll: {flexGrow: 0, flexShrink: 1},
  content: {
    minHeight: gScreen_height * 0.12,
    justifyContent: 'center',
    alignItems: 'center',
    paddingHorizontal: EDGE,
    paddingBottom: EDGE,
  },
  fromTop: {justifyContent: 'flex-start'},
  message: {fontSize: 16, color: '#4A4A4A'},
  buttons: {flexDirection: 'row', borderTopWidth: 1, borderTopColor: RULE},
  place: {flex: 1},
  divided: {borderLeftWidth: 1, borderLeftColor: RULE},
  button: {flex: 1, minHeight: 45, justifyContent: 'center', alignItems: 'center', paddingHorizontal: 5},
  buttonText: {fontSize: 16, color: Constant.color_5086fc, textAlign: 'center'},
  main: {fontWeight: 'bold'},
});
