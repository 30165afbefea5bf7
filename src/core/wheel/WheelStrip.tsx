import {useEffect, useImperativeHandle, useRef, type ReactNode, type Ref} from 'react';
import {ScrollView, View} from 'react-native';

export interface WheelStripHandle {
  turnTo: (row: number) => void;
}

interface WheelStripProps {
  ref: Ref<WheelStripHandle>;
  label?: string;
  /** The entry it stands on, for those who don't see it. */
  entry: string;
  rowHeight: number;
  startRow: number;
  /** The user of a screen reader asks for the next or the previous row. */
  onStep: (rows: 1 | -1) => void;
  /** The user turns the strip, and it passes a row. */
  onTurn: (row: number) => void;
  /** The strip has come to rest after the user turned it. */
  onRest: (row: number) => void;
  children: ReactNode;
}

/** Platforms tell of the end of a fling in different ways, and not always. Silence is the same on all. */
const SILENCE_MS = 150;

/** A strip of rows that scrolls and stops on whole rows. */
export function WheelStrip({
  ref,
  label,
  entry,
  rowHeight,
  startRow,
  onStep,
  onTurn,
  onRest,
  children,
}: WheelStripProps) {
  const scroll = useRef<ScrollView>(null);
  const row = useRef(startRow);
  const isHeld = useRef(false);
  /** The strip moves by itself to a given row: the rows on the way don't count. */
  const isSent = useRef(false);
  const silence = useRef<ReturnType<typeof setTimeout>>(undefined);

  useEffect(() => () => clearTimeout(silence.current), []);

  useImperativeHandle(ref, () => ({
    turnTo: target => {
      clearTimeout(silence.current);
      row.current = target;
      isSent.current = true;
      scroll.current?.scrollTo({y: target * rowHeight});
    },
  }));

  const awaitRest = () => {
    clearTimeout(silence.current);
    silence.current = setTimeout(() => {
      isSent.current = false;
      onRest(row.current);
    }, SILENCE_MS);
  };

  return (
    <View
      accessible
      accessibilityRole="adjustable"
      accessibilityLabel={label}
      accessibilityValue={{text: entry}}
      accessibilityActions={[{name: 'increment'}, {name: 'decrement'}]}
      onAccessibilityAction={({nativeEvent}) => onStep(nativeEvent.actionName === 'increment' ? 1 : -1)}
      style={{flex: 1}}
    >
      <ScrollView
        ref={scroll}
        contentOffset={{x: 0, y: startRow * rowHeight}}
        snapToInterval={rowHeight}
        showsVerticalScrollIndicator={false}
        scrollEventThrottle={16}
        onScrollBeginDrag={() => {
          clearTimeout(silence.current);
          isHeld.current = true;
          isSent.current = false;
        }}
        onScrollEndDrag={() => {
          isHeld.current = false;
          awaitRest();
        }}
        onScroll={({nativeEvent}) => {
          row.current = Math.round(nativeEvent.contentOffset.y / rowHeight);
          if (!isSent.current) {
            onTurn(row.current);
          }
          if (!isHeld.current) {
            awaitRest();
          }
        }}
      >
        {children}
      </ScrollView>
    </View>
  );
}
