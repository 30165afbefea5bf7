import {useRef} from 'react';
import {StyleSheet, View} from 'react-native';
import {Constant} from '../Constant';
import {ROW_HEIGHT, WheelColumn, type WheelColumnHandle} from './WheelColumn';

interface WheelsProps {
  /** What the wheels are about, for those who don't see them. */
  label?: string;
  columns: string[][];
  /** An entry of each column. */
  start: string[];
  /** See `Wheel`. */
  correct?: (entries: string[]) => string[];
  /** Receives the entries in the marked row, corrected, whenever they change: also while a wheel turns. */
  onChange: (entries: string[]) => void;
}

/** Wheels side by side. */
export function Wheels({label, columns, start, correct = entries => entries, onChange}: WheelsProps) {
  const handles = useRef<(WheelColumnHandle | null)[]>([]);
  const marked = useRef(start);
  const turning = useRef(new Set<number>());

  const turn = (column: number, entry: string, isTurning: boolean) => {
    marked.current = marked.current.map((old, index) => (index === column ? entry : old));
    const right = correct(marked.current);
    onChange(right);

    if (isTurning) {
      turning.current.add(column);
    } else {
      turning.current.delete(column);
    }
    // Wheels are corrected only when the user has let go of all of them.
    if (turning.current.size === 0) {
      right.forEach((rightEntry, index) => {
        if (rightEntry !== marked.current[index]) {
          handles.current[index]?.turnTo(rightEntry);
        }
      });
      marked.current = right;
    }
  };

  return (
    <View style={styles.wheels}>
      <View style={styles.mark} />
      {columns.map((entries, column) => (
        <WheelColumn
          key={column}
          ref={handle => {
            handles.current[column] = handle;
          }}
          label={label}
          entries={entries}
          start={start[column]}
          onTurn={(entry, isTurning) => turn(column, entry, isTurning)}
        />
      ))}
      <View pointerEvents="none" style={[styles.shade, styles.above]} />
      <View pointerEvents="none" style={[styles.shade, styles.below]} />
    </View>
  );
}

const MARK_TOP = 2 * ROW_HEIGHT;

const styles = StyleSheet.create({
  wheels: {height: 5 * ROW_HEIGHT, flexDirection: 'row', paddingHorizontal: 10},
  mark: {
    position: 'absolute',
    top: MARK_TOP,
    left: 10,
    right: 10,
    height: ROW_HEIGHT,
    borderRadius: 8,
    backgroundColor: Constant.color_eff0f3,
  },
  // The marked row stands out without being rendered again while it changes.
  shade: {
    position: 'absolute',
    left: 0,
    right: 0,
    height: MARK_TOP,
    backgroundColor: 'rgba(255, 255, 255, 0.6)',
  },
  above: {top: 0},
  below: {bottom: 0},
});
