/*
 * Lays a titled panel over the screen in a modal frame, with the children scrolling below a fixed
 * head. Closing goes through `onClose`: without it there is no cross, and the back key and a tap
 * on the backdrop reach it just when `canBack` is set too. The panel holds no state, so the caller
 * must take it away when `onClose` is called.
 */
import type {ReactNode} from 'react';
import {KeyboardAvoidingView, ScrollView, StyleSheet, Text, View} from 'react-native';
import {ModalFrame} from '../../core/overlay/ModalFrame';
import {colour, look} from '../widget/look';
import {UIImage} from '../widget/picture/UIImage';
import {UITouchableOpacity} from '../widget/UITouchableOpacity';

interface DialogPanelProps {
  title: string;
  /** The cross. */
  onClose?: () => void;
  /** The back key and a tap beside the panel close it, too. */
  canBack?: boolean;
  children: ReactNode;
}

/** A panel in the middle of the screen, for what has fields or buttons of its own. */
export const DialogPanel = ({title, onClose, canBack = false, children}: DialogPanelProps) => (
  <ModalFrame
    animation="slideUp"
    position="full"
    onBackdropPress={canBack ? onClose : undefined}
    onRequestClose={canBack ? onClose : undefined}
  >
    <KeyboardAvoidingView behavior="padding" pointerEvents="box-none" style={styles.screen}>
      <View style={styles.panel}>
        <View style={styles.head}>
          <Text accessibilityRole="header" style={[look.heading, styles.title]}>
            {title}
          </Text>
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
      </View>
    </KeyboardAvoidingView>
  </ModalFrame>
);

/**
 * Also the side padding of the head and the size of the cross's button, so a long centred title
 * wraps before it runs under the cross.
 */
const HEAD_HEIGHT = 48;

/**
 * The panel takes 86% of the width up to 400: a screen 360 wide gives about 310, one of 500 would
 * give 430 and is held at 400. Since panel and scroll view may shrink but the latter does not
 * grow, short content keeps the panel small and long content scrolls.
 */
const styles = StyleSheet.create({
  screen: {flex: 1, justifyContent: 'center', alignItems: 'center', paddingVertical: 30},
  panel: {width: '86%', maxWidth: 400, flexShrink: 1, borderRadius: 8, backgroundColor: colour.card},
  head: {minHeight: HEAD_HEIGHT, justifyContent: 'center', paddingHorizontal: HEAD_HEIGHT},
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
  content: {gap: 14, paddingHorizontal: 16, paddingTop: 4, paddingBottom: 18},
});
