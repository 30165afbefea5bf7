/*
 * Provides the common parts of a filter view: its props, a titled block and a row of chips that
 * can be chosen. Nothing here holds a selection: the caller says through isChosen which chips are
 * marked and gets each press back as a position.
 */
import type {ReactNode} from 'react';
import {StyleSheet, Text, View} from 'react-native';
import {look} from '../../../widget/look';
import {UITouchableOpacity} from '../../../widget/UITouchableOpacity';
import type {FilterPopupBean} from './FilterPopupBean';

export interface FilterViewProps {
  /**
   * Describes the filter; the entered value comes separately.
   */
  filterData: FilterPopupBean;
  /** What the user has entered, if anything. */
  value: unknown;
  /**
   * Takes the whole new value, not the difference from the old one.
   */
  onChange: (value: unknown) => void;
}

export const FilterBlock = ({title, children}: {title: string; children: ReactNode}) => (
  <View style={[styles.block, look.line]}>
    <Text style={look.name}>{title}</Text>
    {children}
  </View>
);

interface ChipsProps {
  labels: string[];
  /**
   * Asked several times for a chip in one render, so it should be cheap and free of side effects.
   */
  isChosen: (position: number) => boolean;
  onPress: (position: number) => void;
  /** Whether several can be chosen. */
  several?: boolean;
}

/**
 * Labels serve as React keys and so must differ within a row. The several flag changes only the
 * role told to screen readers, checkbox or radio; allowing one choice or more is up to onPress.
 */
export const Chips = ({labels, isChosen, onPress, several = false}: ChipsProps) => (
  <View style={styles.chips}>
    {labels.map((label, position) => (
      <UITouchableOpacity
        key={label}
        accessibilityRole={several ? 'checkbox' : 'radio'}
        accessibilityState={{checked: isChosen(position)}}
        style={[styles.chip, isChosen(position) && styles.chosen]}
        onPress={() => onPress(position)}
      >
        <Text style={[look.text, isChosen(position) && styles.chosenText]}>{label}</Text>
      </UITouchableOpacity>
    ))}
  </View>
);

/**
 * Shared by the border and the text of a chosen chip, so the two stay alike.
 */
const CHOSEN = '#3171FD';

/**
 * An unchosen chip has a border in its background colour, so choosing it recolours the border
 * without shifting the layout.
 */
const styles = StyleSheet.create({
  block: {gap: 10, marginHorizontal: 15, paddingVertical: 14},
  chips: {flexDirection: 'row', flexWrap: 'wrap', gap: 10},
  chip: {
    minHeight: 38,
    justifyContent: 'center',
    paddingHorizontal: 14,
    borderWidth: 1,
    borderRadius: 6,
    borderColor: '#F6F7FA',
    backgroundColor: '#F6F7FA',
  },
  chosen: {borderColor: CHOSEN, backgroundColor: '#F3F6FF'},
  chosenText: {color: CHOSEN},
});
