import type {ReactNode} from 'react';
import {ScrollView, type StyleProp, StyleSheet, Text, type TextStyle, View} from 'react-native';
import {Constant} from '../../../core/Constant';
import {gScreen_height, gScreen_width} from '../../../core/device/screen';
import {ModalFrame} from '../../../core/overlay/ModalFrame';
import {UIImage} from '../picture/UIImage';
import {UITouchableOpacity} from '../UITouchableOpacity';

export interface UIDialogProps {
  title?: string;
  msg?: string | null;
  /** Shown in place of `msg`. */
  views?: ReactNode;
  /** 2: two buttons; otherwise the right one alone. */
  model?: number;
  cancelTxt?: string;
  okTxt?: string;
  leftOnClick?: () => void;
  rightOnClick?: () => void;
  /** Runs for the cross, the back key and a tap beside the dialog. */
  dismiss?: () => void;
  /** False: the back key and a tap beside the dialog do nothing. */
  canBack?: boolean;
  showCloseIcon?: boolean;
  leftStyle?: StyleProp<TextStyle>;
  rightStyle?: StyleProp<TextStyle>;
}

/** The message dialog. It shows as long as it is mounted. */
export const UIDialog = ({
  title,
  msg,
  views,
  model = 2,
  cancelTxt = '取消',
  okTxt = '确认',
  leftOnClick,
  rightOnClick,
  dismiss,
  canBack = true,
  showCloseIcon = false,
  leftStyle,
  rightStyle,
}: UIDialogProps) => {
  const leave = canBack ? dismiss : undefined;
  return (
    <ModalFrame onBackdropPress={leave} onRequestClose={leave}>
      <View style={styles.card}>
        <View style={styles.titleRow}>
          <Text style={styles.title}>{title}</Text>
          {showCloseIcon && (
            <UITouchableOpacity
              accessibilityLabel="关闭"
              accessibilityRole="button"
              style={styles.close}
              onPress={dismiss}
            >
              <UIImage source="base_close_x_grey" style={styles.closeIcon} />
            </UITouchableOpacity>
          )}
        </View>
        {views ? (
          <View style={[styles.content, styles.views]}>{views}</View>
        ) : (
          <ScrollView contentContainerStyle={styles.content} style={styles.scroll}>
            {/* As a rule it comes from the back end as it is: a record in its place would end all screens. */}
            <Text style={styles.message}>{String(msg ?? '')}</Text>
          </ScrollView>
        )}
        <View style={styles.buttons}>
          {model === 2 && <DialogButton text={cancelTxt} textStyle={leftStyle} onPress={leftOnClick} />}
          {model === 2 && <View style={styles.divider} />}
          <DialogButton text={okTxt} textStyle={rightStyle} onPress={rightOnClick} />
        </View>
      </View>
    </ModalFrame>
  );
};

interface DialogButtonProps {
  text: string;
  textStyle?: StyleProp<TextStyle>;
  onPress?: () => void;
}

const DialogButton = ({text, textStyle, onPress}: DialogButtonProps) => (
  <UITouchableOpacity accessibilityRole="button" style={styles.button} onPress={onPress}>
    <Text style={[styles.buttonText, textStyle]}>{text}</Text>
  </UITouchableOpacity>
);

const RULE = '#eeeeee';
const EDGE = 15;

const styles = StyleSheet.create({
  card: {
    width: gScreen_width * 0.8,
    // A long message scrolls: its buttons must stay within reach.
    maxHeight: gScreen_height * 0.8,
    borderRadius: 6,
    backgroundColor: Constant.color_white,
    overflow: 'hidden',
  },
  titleRow: {minHeight: 45, justifyContent: 'center', paddingHorizontal: EDGE},
  title: {fontSize: 18, color: '#000000', textAlign: 'center'},
  close: {position: 'absolute', right: 0, top: 0, padding: EDGE},
  closeIcon: {width: 15, height: 15},
  content: {minHeight: gScreen_height * 0.12, justifyContent: 'center', alignItems: 'center'},
  views: {flexShrink: 1},
  scroll: {flexGrow: 0},
  message: {paddingHorizontal: EDGE, paddingBottom: EDGE, fontSize: 16, color: '#4A4A4A'},
  buttons: {flexDirection: 'row', borderTopWidth: 1, borderTopColor: RULE},
  button: {flex: 1, minHeight: 45, justifyContent: 'center', alignItems: 'center', paddingHorizontal: 5},
  buttonText: {fontSize: 16, color: Constant.color_5086fc, textAlign: 'center'},
  divider: {width: 1, backgroundColor: RULE},
});
