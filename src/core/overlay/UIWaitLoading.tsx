import {ActivityIndicator, StyleSheet} from 'react-native';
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
      <ActivityIndicator
        testID="waitLoading"
        size="large"
        color={Constant.color_5086fc}
        style={styles.indicator}
      />
    </ModalFrame>
  );

const styles = StyleSheet.create({
  indicator: {width: 50, height: 50},
});
