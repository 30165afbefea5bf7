import {useDeferredValue, useImperativeHandle, useRef, useState, type Ref} from 'react';
import {StyleSheet, Text, View} from 'react-native';
import {Constant} from '../Constant';
import {WheelStrip, type WheelStripHandle} from './WheelStrip';

export interface WheelColumnHandle {
  turnTo: (entry: string) => void;
}

interface WheelColumnProps {
  ref: Ref<WheelColumnHandle>;
  label?: string;
  entries: string[];
  start: string;
  /** Tells of the entry in the marked row, and whether the wheel still turns. */
  onTurn: (entry: string, isTurning: boolean) => void;
}

export const ROW_HEIGHT = 44;
/** How many rows to each side of the marked one are drawn at once. */
const NEAR = 5;

export function WheelColumn({ref, label, entries, start, onTurn}: WheelColumnProps) {
  const strip = useRef<WheelStripHandle>(null);
  const [resting, setResting] = useState(start);
  const [startRow] = useState(() => entries.indexOf(start));

  // The far rows follow when the wheel already shows: a hundred years open as fast as twelve months.
  const isComplete = useDeferredValue(true, false);
  const first = isComplete ? 0 : Math.max(0, startRow - NEAR);
  const end = isComplete ? entries.length : Math.min(entries.length, startRow + NEAR + 1);

  const entryAt = (row: number) => entries[Math.max(0, Math.min(row, entries.length - 1))];

  const turnTo = (entry: string) => {
    strip.current?.turnTo(entries.indexOf(entry));
    setResting(entry);
  };

  /** The user has chosen an entry without turning the wheel: it counts at once, not when the wheel has arrived. */
  const choose = (entry: string) => {
    turnTo(entry);
    onTurn(entry, false);
  };

  useImperativeHandle(ref, () => ({turnTo}));

  return (
    <WheelStrip
      ref={strip}
      label={label}
      entry={resting}
      rowHeight={ROW_HEIGHT}
      startRow={startRow}
      onStep={rows => choose(entryAt(entries.indexOf(resting) + rows))}
      onTurn={row => onTurn(entryAt(row), true)}
      onRest={row => {
        setResting(entryAt(row));
        onTurn(entryAt(row), false);
      }}
    >
      <View
        style={{paddingTop: (2 + first) * ROW_HEIGHT, paddingBottom: (2 + entries.length - end) * ROW_HEIGHT}}
      >
        {entries.slice(first, end).map((entry, index) => (
          <Text key={first + index} numberOfLines={1} style={styles.row} onPress={() => choose(entry)}>
            {entry}
          </Text>
        ))}
      </View>
    </WheelStrip>
  );
}

const styles = StyleSheet.create({
  row: {
    height: ROW_HEIGHT,
    lineHeight: ROW_HEIGHT,
    fontSize: 18,
    color: Constant.color_333333,
    textAlign: 'center',
  },
});
