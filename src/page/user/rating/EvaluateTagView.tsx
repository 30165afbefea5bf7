/*
 * Draws tags three to a row and answers a tap with a whole new list of chosen ids. The component
 * keeps nothing itself: the caller hands in `chosen`, gets the next list through `onChange` and
 * must hand it back before the tap shows.
 */
import {StyleSheet, Text, TouchableOpacity, View} from 'react-native';
import {colour, look} from '../../widget/look';
import type {RatingTag} from './Rating';

interface EvaluateTagViewProps {
  tags: RatingTag[];
  chosen: string[];
  /** Without it the tags only show. */
  onChange?: (chosen: string[]) => void;
}

/** Ready words for a remark, of which any number can be chosen. */
export const EvaluateTagView = ({tags, chosen, onChange}: EvaluateTagViewProps) => (
  <View style={styles.block}>
    <Text style={look.label}>快捷标签</Text>
    <View style={styles.tags}>
      {tags.map(({id, name}, position) => {
        // Tags are told apart by id. With `['a', 'b']` chosen, a tap on `a` gives `['b']` and a
        // tap on `c` gives `['a', 'b', 'c']`; the old list is left unchanged.
        const isChosen = chosen.includes(id);
        return (
          <View key={position} style={styles.column}>
            <TouchableOpacity
              accessibilityRole="checkbox"
              accessibilityState={{checked: isChosen, disabled: !onChange}}
              disabled={!onChange}
              style={[styles.tag, isChosen && styles.chosen]}
              onPress={() => onChange?.(isChosen ? chosen.filter(each => each !== id) : [...chosen, id])}
            >
              <Text style={[styles.text, isChosen && styles.chosenText]}>{name}</Text>
            </TouchableOpacity>
          </View>
        );
      })}
    </View>
  </View>
);

/**
 * Three columns of 33.33% just fit one row. The margin of -4 takes back the columns' padding at
 * the outer edges, while 8 remain between neighbours.
 */
const styles = StyleSheet.create({
  block: {gap: 8},
  tags: {flexDirection: 'row', flexWrap: 'wrap', margin: -4},
  column: {width: '33.33%', padding: 4},
  tag: {
    minHeight: 36,
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: 4,
    paddingVertical: 6,
    borderWidth: 1,
    borderRadius: 6,
    borderColor: colour.box,
    backgroundColor: colour.box,
  },
  chosen: {borderColor: '#8FB2FF', backgroundColor: '#F4FAFF'},
  text: {...look.text, color: '#555', textAlign: 'center'},
  chosenText: {color: colour.action},
});
