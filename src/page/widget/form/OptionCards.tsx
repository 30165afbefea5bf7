/*
 * Draws one radio card per option and leaves the choice to its owner: a tap reports the value
 * through `onChoose`, and the tick moves once `chosen` comes back changed. The same tap clears the
 * form's refused mark through the context that `FormScroll` provides.
 */
import {useContext} from 'react';
import {StyleSheet, Text, View} from 'react-native';
import {CheckMark} from '../CheckMark';
import {colour, look} from '../look';
import {UITouchableOpacity} from '../UITouchableOpacity';
import {FormPlacesContext} from './FormPlace';

export interface DescribedOption {
  /**
   * Serves as the React key as well, so it must be unique among the options.
   */
  value: string;
  label: string;
  description: string;
}

interface OptionCardsProps {
  options: DescribedOption[];
  chosen?: string;
  onChoose: (value: string) => void;
  sideBySide?: boolean;
}

/** A choice between a few things that need some words each. */
export const OptionCards = ({options, chosen, onChoose, sideBySide = false}: OptionCardsProps) => {
  const {forgive} = useContext(FormPlacesContext);
  return (
    <View style={[styles.options, sideBySide && styles.row]}>
      {options.map(({value, label, description}) => {
        // With `chosen` undefined or equal to no option's value, no card is ticked.
        const isChosen = value === chosen;
        return (
          <UITouchableOpacity
            key={value}
            accessibilityRole="radio"
            accessibilityState={{checked: isChosen}}
            style={[styles.option, sideBySide && styles.half, isChosen && styles.chosen]}
            onPress={() => {
              // The form holds a single refusal, and this clears it whichever row it names. It
              // also runs for a tap on the card already chosen.
              forgive();
              onChoose(value);
            }}
          >
            <View style={styles.head}>
              <Text style={[look.text, styles.label, isChosen && {color: colour.action}]}>{label}</Text>
              <CheckMark checked={isChosen} />
            </View>
            <Text style={look.hint}>{description}</Text>
          </UITouchableOpacity>
        );
      })}
    </View>
  );
};

/**
 * Later styles win: `half` moves the words from the centre to the top, and `chosen` replaces
 * border and ground.
 */
const styles = StyleSheet.create({
  options: {gap: 10},
  row: {flexDirection: 'row'},
  option: {
    minHeight: 56,
    justifyContent: 'center',
    gap: 4,
    paddingHorizontal: 14,
    paddingVertical: 8,
    borderWidth: 1,
    borderRadius: 6,
    borderColor: colour.line,
    backgroundColor: colour.card,
  },
  half: {flex: 1, justifyContent: 'flex-start'},
  chosen: {borderColor: colour.action, backgroundColor: colour.chosen},
  head: {flexDirection: 'row', alignItems: 'center', gap: 10},
  label: {flex: 1, fontWeight: 'bold'},
});
