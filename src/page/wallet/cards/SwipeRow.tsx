/*
 * Puts an action beyond the right edge of a row, inside a horizontal scroll view that comes to
 * rest either closed or with the action in view. The scroll position is the source of truth:
 * `isOpen` follows it and is passed to the children, so they can change their look.
 */
import {type ReactNode, useRef, useState} from 'react';
import {ScrollView, StyleSheet, Text, useWindowDimensions, View} from 'react-native';
import {colour} from '../../widget/look';
import {UITouchableOpacity} from '../../widget/UITouchableOpacity';

/**
 * Both the open resting point and the measure for `isOpen`, which turns true beyond 82 / 2 = 41.
 */
const ACTION_WIDTH = 82;

interface SwipeRowProps {
  action: string;
  /** Runs once the row has closed. */
  onAction: () => void;
  children: (isOpen: boolean) => ReactNode;
}

/** A row that is drawn to the left, where it shows its action. Half the way is enough. */
export const SwipeRow = ({action, onAction, children}: SwipeRowProps) => {
  // The content is as wide as the window, which keeps the action out of sight at offset 0.
  const {width} = useWindowDimensions();
  const [isOpen, setOpen] = useState(false);
  const scroll = useRef<ScrollView>(null);
  const press = () => {
    scroll.current?.scrollTo({x: 0});
    onAction();
  };
  return (
    <ScrollView
      horizontal
      bounces={false}
      decelerationRate="fast"
      ref={scroll}
      scrollEventThrottle={32}
      showsHorizontalScrollIndicator={false}
      snapToOffsets={[0, ACTION_WIDTH]}
      onScroll={({nativeEvent}) => setOpen(nativeEvent.contentOffset.x > ACTION_WIDTH / 2)}
    >
      <View style={{width}}>{children(isOpen)}</View>
      <UITouchableOpacity style={styles.action} onPress={press}>
        <Text style={styles.text}>{action}</Text>
      </UITouchableOpacity>
    </ScrollView>
  );
};

/**
 * The top margin equals that of the card in WalletBankItemView, so that both start at the same
 * height.
 */
const styles = StyleSheet.create({
  action: {
    width: ACTION_WIDTH,
    justifyContent: 'center',
    alignItems: 'center',
    marginTop: 10,
    backgroundColor: colour.refused,
  },
  text: {fontSize: 16, color: colour.card},
});
