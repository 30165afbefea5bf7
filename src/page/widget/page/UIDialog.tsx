import type {ReactNode} from 'react';
import {type StyleProp, StyleSheet, type TextStyle} from 'react-native';
import {MessageCard} from '../../../core/overlay/MessageCard';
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

/** The message dialog of a screen. It shows as long as it is mounted. */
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
  const ok = {text: okTxt, textStyle: rightStyle, onPress: rightOnClick};
  return (
    <ModalFrame onBackdropPress={leave} onRequestClose={leave}>
      <MessageCard
        buttons={model === 2 ? [{text: cancelTxt, textStyle: leftStyle, onPress: leftOnClick}, ok] : [ok]}
        corner={
          showCloseIcon && (
            <UITouchableOpacity accessibilityLabel="关闭" style={styles.close} onPress={dismiss}>
              <UIImage source="base_close_x_grey" style={styles.closeIcon} />
            </UITouchableOpacity>
          )
        }
        msg={msg}
        title={title}
        views={views}
      />
    </ModalFrame>
  );
};

const styles = StyleSheet.create({
  close: {position: 'absolute', right: 0, top: 0, padding: 15},
  closeIcon: {width: 15, height: 15},
});
