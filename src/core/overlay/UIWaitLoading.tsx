import {ActivityIndicator, StyleSheet, View} from 'react-native';
import {Constant} from '../Constant';
import {ModalFrame} from './ModalFrame';

interface UIWaitLoadingProps {
  visible?: boolean;
  /** The user closes the overlay: the screen that asked for it is not told. */
  dismiss: () => void;
}

export const UIWaitLoading = ({visible = false, dismiss}: UIWaitLoadingProps) =>
  visible && (
    <ModalFrame backdropOpacity={0} onBackdropPress={dismiss} onRequestClose={dismiss}>
      <View style={styles.disc} testID="waitLoading">
        <ActivityIndicator color={Constant.color_5086fc} size="large" />
      </View>
    </ModalFrame>
  );

const styles = StyleSheet.create({
  // It must show on blue and on white ground.
  disc: {
    width: 64,
    height: 64,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 32,
    backgroundColor: Constant.color_white,
    elevation: 4,
    shadowOpacity: 0.2,
    shadowRadius: 6,
  },
});
