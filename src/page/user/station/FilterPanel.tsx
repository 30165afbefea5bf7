import type {ReactNode} from 'react';
import {Pressable, ScrollView, StyleSheet, Text, TouchableOpacity, View} from 'react-native';
import {Constant} from '../../../core/Constant';
import {UIButton} from '../../widget/UIButton';
import {UIImage} from '../../widget/picture/UIImage';

interface FilterBarProps {
  labels: string[];
  /** The label of the open panel. */
  open?: string;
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
        <Text style={[styles.text, label === open && styles.chosenText]}>{label}</Text>
        <UIImage
          source={label === open ? 'base_triangle_blue' : 'base_arrow_down_gray'}
          style={styles.arrow}
        />
      </TouchableOpacity>
    ))}
  </View>
);

/** What every filter gets. It stays mounted while it is closed, and so keeps what the driver has chosen. */
export interface FilterProps {
  isOpen: boolean;
  onClose: () => void;
}

interface FilterPanelProps extends FilterProps {
  onClear: () => void;
  onCommit: () => void;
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
          <Text style={[styles.cellText, isChosen && styles.chosenText]}>{label}</Text>
        </TouchableOpacity>
      </View>
    ))}
  </View>
);

const styles = StyleSheet.create({
  bar: {flexDirection: 'row', backgroundColor: Constant.color_white},
  label: {flex: 1, height: 44, flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 5},
  text: {fontSize: 14, color: Constant.color_333333},
  chosenText: {color: Constant.color_5086fc},
  arrow: {width: 9, height: 6},
  dim: {backgroundColor: 'rgba(0, 0, 0, 0.4)'},
  panel: {maxHeight: '90%', backgroundColor: Constant.color_white},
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
    borderRadius: 4,
    borderColor: Constant.color_f3f3f3,
    backgroundColor: Constant.color_f3f3f3,
  },
  chosenCell: {borderColor: Constant.color_5086fc, backgroundColor: '#EEF3FF'},
  cellText: {fontSize: 13, color: Constant.color_333333},
});
