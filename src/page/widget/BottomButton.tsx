import type {ReactNode} from 'react';
import {StyleSheet, View} from 'react-native';
import {ChangingButton, type ChangingButtonProps} from './ChangingButton';

interface BottomButtonProps extends ChangingButtonProps {
  /** Lies over the button, where its style places it, and takes no taps. */
  ornament?: ReactNode;
}

/** The action of the whole screen, across its bottom edge. */
export const BottomButton = ({ornament, ...button}: BottomButtonProps) => (
  <View>
    <ChangingButton borderRadius={0} fontSize={17} height={53} width="100%" {...button} />
    {ornament && (
      <View pointerEvents="none" style={StyleSheet.absoluteFill}>
        {ornament}
      </View>
    )}
  </View>
);
