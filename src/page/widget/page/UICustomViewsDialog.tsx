import type {ReactNode} from 'react';
import {StyleSheet, View} from 'react-native';
import {ModalFrame} from '../../../core/overlay/ModalFrame';

interface UICustomViewsDialogProps {
  views?: ReactNode;
  /** False: only the content closes the dialog. */
  canBack?: boolean;
  dismiss?: () => void;
}

/** Content with its own frame and buttons, centred over the dimmed screen. */
export const UICustomViewsDialog = ({views, canBack = true, dismiss}: UICustomViewsDialogProps) => {
  const leave = canBack ? dismiss : undefined;
  return (
    <ModalFrame position="full" onBackdropPress={leave} onRequestClose={leave}>
      <View pointerEvents="box-none" style={styles.content}>
        {views}
      </View>
    </ModalFrame>
  );
};

const styles = StyleSheet.create({
  // As big as the screen, so that a panel can also stand at an edge.
  content: {flex: 1, justifyContent: 'center', alignItems: 'center'},
});
