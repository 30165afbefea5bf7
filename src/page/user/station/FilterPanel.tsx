/*
 * Holds the shared parts of the station filters: the bar of names, the panel that opens beneath it
 * and the grid of choices inside. None of them keeps state. The page says which label is open,
 * each filter holds its own choices, and presses go back to them through callbacks. A filter
 * passes its cells to the panel as children and decides there what clearing and confirming do.
 */
import type {ReactNode} from 'react';
import {Pressable, ScrollView, StyleSheet, Text, TouchableOpacity, View} from 'react-native';
import {UIButton} from '../../widget/UIButton';
import {colour, look} from '../../widget/look';

interface FilterBarProps {
  /**
   * Also used as React keys and compared with `open`, so no two may be the same.
   */
  labels: string[];
  /** The label of the open panel. */
  open?: string;
  /**
   * Called for the open label too. The caller decides that a second press closes the panel.
   */
  onPress: (label: string) => void;
}

/** The filters' names, each of which opens a panel beneath. */
export const FilterBar = ({labels, open, onPress}: FilterBarProps) => (
  <View style={styles.bar}>
    {labels.map(label => (
      <TouchableOpacity
        key={label}
        accessibilityRole="button"
        accessibilityState={{expanded: label === open}}
        style={styles.label}
        onPress={() => onPress(label)}
      >
        <Text style={[look.text, label === open && styles.chosenText]}>{label}</Text>
        <View style={[styles.arrow, label === open && styles.openArrow]} />
      </TouchableOpacity>
    ))}
  </View>
);

/** What every filter gets. It stays mounted while it is closed, and so keeps what the driver has chosen. */
export interface FilterProps {
  /**
   * When false the panel draws nothing, and its cells are unmounted. Choices must therefore live
   * in the filter around it, not in its children.
   */
  isOpen: boolean;
  onClose: () => void;
}

interface FilterPanelProps extends FilterProps {
  /**
   * The panel doesn't close after this.
   */
  onClear: () => void;
  /**
   * Doesn't close the panel either: the filter has to call `onClose` itself once it has passed on
   * its choice.
   */
  onCommit: () => void;
  /**
   * Scrolls above the two buttons, which stay in view however long the choices are. With
   * `keyboardShouldPersistTaps`, a cell reacts to the first tap even while the keyboard is up.
   */
  children: ReactNode;
}

/** Covers what lies under the filter bar. A tap beside it closes it, and applies nothing. */
export const FilterPanel = ({isOpen, onClose, onClear, onCommit, children}: FilterPanelProps) =>
  isOpen && (
    <View style={StyleSheet.absoluteFill}>
      <Pressable accessible={false} style={[StyleSheet.absoluteFill, styles.dim]} onPress={onClose} />
      <View style={styles.panel}>
        <ScrollView contentContainerStyle={styles.content} keyboardShouldPersistTaps="handled">
          {children}
        </ScrollView>
        <View style={styles.buttons}>
          <UIButton outlined style={styles.button} text="清空" onPress={onClear} />
          <UIButton style={styles.button} text="确定" onPress={onCommit} />
        </View>
      </View>
    </View>
  );

interface FilterCellsProps {
  /**
   * The label is the React key as well, so it must be unique within the grid. The cells only
   * report a press; whether one or several can be chosen is up to the caller's `onPress`.
   */
  cells: {label: string; isChosen: boolean; onPress: () => void}[];
}

/** Choices in four columns. */
export const FilterCells = ({cells}: FilterCellsProps) => (
  <View style={styles.cells}>
    {cells.map(({label, isChosen, onPress}) => (
      <View key={label} style={styles.column}>
        <TouchableOpacity
          accessibilityRole="button"
          accessibilityState={{selected: isChosen}}
          style={[styles.cell, isChosen && styles.chosenCell]}
          onPress={onPress}
        >
          <Text style={[look.text, isChosen && styles.chosenText]}>{label}</Text>
        </TouchableOpacity>
      </View>
    ))}
  </View>
);

/**
 * The arrow is a box without size whose coloured top border forms a triangle between two
 * transparent ones; turning it by 180 degrees makes it point up. Columns of 25% put four cells in
 * a row, and the grid's margin of -4 cancels their outer padding of 4. The panel's limit of 90%
 * leaves a dimmed strip to tap for closing.
 */
const styles = StyleSheet.create({
  bar: {flexDirection: 'row', backgroundColor: colour.card},
  label: {flex: 1, height: 44, flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 5},
  chosenText: {color: colour.action},
  arrow: {
    width: 0,
    height: 0,
    borderLeftWidth: 4,
    borderRightWidth: 4,
    borderTopWidth: 5,
    borderLeftColor: 'transparent',
    borderRightColor: 'transparent',
    borderTopColor: colour.text,
  },
  openArrow: {borderTopColor: colour.action, transform: [{rotate: '180deg'}]},
  dim: {backgroundColor: 'rgba(0, 0, 0, 0.4)'},
  panel: {maxHeight: '90%', backgroundColor: colour.card},
  content: {padding: 14},
  buttons: {flexDirection: 'row', gap: 12, paddingHorizontal: 14, paddingBottom: 14},
  button: {flex: 1},
  cells: {flexDirection: 'row', flexWrap: 'wrap', margin: -4},
  column: {width: '25%', padding: 4},
  cell: {
    minHeight: 40,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderRadius: 6,
    borderColor: colour.box,
    backgroundColor: colour.box,
  },
  chosenCell: {borderColor: colour.action, backgroundColor: colour.chosen},
});
