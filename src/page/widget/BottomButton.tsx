import type {ReactNode} from 'react';
import {StyleSheet, View} from 'react-native';
import {UIButton, type UIButtonProps} from './UIButton';
import {useMeant} from './useMeant';

interface BottomButtonProps extends UIButtonProps {
  /** What a press does, if that changes while the button is there. A tap that was still meant for the earlier one is void. */
  action?: string;
  /** Lies over the button, where its style places it, and takes no taps. */
  ornament?: ReactNode;
}

/** The action of the whole screen, across its bottom edge. */
export const BottomButton = ({action, ornament, onPress, ...button}: BottomButtonProps) => {
  const isMeant = useMeant(action);
  return (
    <View>
      <UIButton
        borderRadius={0}
        fontSize={17}
        height={53}
        width="100%"
        {...button}
        onPress={onPress && (() => isMeant() && onPress())}
      />
      {ornament && (
        <View pointerEvents="none" style={StyleSheet.absoluteFill}>
          {ornament}
        </View>
      )}
    </View>
  );
};
