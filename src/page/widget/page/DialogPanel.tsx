import type {ReactNode} from 'react';
import {ScrollView, StyleSheet, Text, View} from 'react-native';
import {AboveKeyboard} from '../AboveKeyboard';
import {ModalFrame} from '../../../core/overlay/ModalFrame';
import {type Action, ButtonRow} from '../Card';
import {colour, look} from '../look';
import {UIImage} from '../picture/UIImage';
import {UITouchableOpacity} from '../UITouchableOpacity';

interface DialogPanelProps {
  /** Left out where the content has a heading of its own. */
  title?: string;
  /** The cross, the back key and a tap beside the panel. Without it, only the buttons close it. */
  onClose?: () => void;
  /** The back key, where a tap beside the panel must not close it. */
  onBack?: () => void;
  /** False: a slip of the thumb must not close it. The cross still does. */
  canBack?: boolean;
  /** They stay within reach while the rest scrolls. */
  actions?: (Action | false)[];
  /** The host's picture behind it. */
  ground?: string;
  children?: ReactNode;
}

/** A panel in the middle of the screen, for more than a message: with fields, pictures or a list. */
export const DialogPanel = ({
  title,
  onClose,
  onBack,
  canBack = true,
  actions,
  ground,
  children,
}: DialogPanelProps) => {
  const leave = canBack ? onClose : undefined;
  return (
    <ModalFrame
      animation="slideUp"
      position="full"
      onBackdropPress={onBack ? undefined : leave}
      onRequestClose={onBack ?? leave}
    >
      <AboveKeyboard pointerEvents="box-none" style={styles.screen}>
        <View style={styles.panel}>
          {ground && <UIImage resizeMode="stretch" source={ground} style={styles.ground} />}
          <View style={styles.head}>
            {title !== undefined && (
              <Text accessibilityRole="header" style={[look.heading, styles.title]}>
                {title}
              </Text>
            )}
            {onClose && (
              <UITouchableOpacity accessibilityLabel="关闭" style={styles.close} onPress={onClose}>
                <UIImage source="base_close_x_grey" style={styles.cross} />
              </UITouchableOpacity>
            )}
          </View>
          <ScrollView
            contentContainerStyle={styles.content}
            keyboardShouldPersistTaps="handled"
            style={styles.scroll}
          >
            {children}
          </ScrollView>
          {actions && <ButtonRow actions={actions} style={styles.buttons} />}
          <View style={styles.foot} />
        </View>
      </AboveKeyboard>
    </ModalFrame>
  );
};

const HEAD_HEIGHT = 48;

const styles = StyleSheet.create({
  screen: {flex: 1, justifyContent: 'center', alignItems: 'center', paddingVertical: 30},
  panel: {width: '86%', maxWidth: 400, flexShrink: 1, borderRadius: 8, backgroundColor: colour.card},
  ground: {...StyleSheet.absoluteFill, width: '100%', height: '100%', borderRadius: 8},
  head: {
    minHeight: HEAD_HEIGHT,
    justifyContent: 'center',
    paddingVertical: 6,
    paddingHorizontal: HEAD_HEIGHT,
  },
  title: {textAlign: 'center'},
  close: {
    position: 'absolute',
    right: 0,
    width: HEAD_HEIGHT,
    height: HEAD_HEIGHT,
    justifyContent: 'center',
    alignItems: 'center',
  },
  cross: {width: 15, height: 15},
  scroll: {flexGrow: 0, flexShrink: 1},
  content: {gap: 12, paddingHorizontal: 14, paddingTop: 4, paddingBottom: 10},
  // The picture behind the panel shows through.
  buttons: {backgroundColor: 'transparent'},
  foot: {height: 6},
});
