/*
 * Draws a strip of rounded tabs, each with a count in its corner. It holds no state: the parent
 * passes the chosen position in, hears of a press through `onPress`, and must pass the new
 * position back for the highlight to move. Labels serve as keys, so they must differ within one
 * strip.
 */
import {StyleSheet, Text, TouchableOpacity, View} from 'react-native';
import {Badge} from '../../widget/Badge';
import {colour, look} from '../../widget/look';

interface TabTagsProps {
  tabs: {label: string; badge?: number}[];
  /**
   * Counts from 0 in the order of `tabs`; a value outside that range leaves no tab chosen.
   */
  index: number;
  onPress: (index: number) => void;
}

/** Tabs under a `TabBar`. */
export const TabTags = ({tabs, index, onPress}: TabTagsProps) => (
  <View style={styles.strip}>
    {tabs.map(({label, badge}, position) => (
      <TouchableOpacity
        key={label}
        accessibilityRole="tab"
        accessibilityState={{selected: position === index}}
        style={[styles.tag, position === index && styles.chosen]}
        onPress={() => onPress(position)}
      >
        <Text style={[look.label, position === index && styles.chosenLabel]}>{label}</Text>
        <Badge n={badge} style={styles.badge} />
      </TouchableOpacity>
    ))}
  </View>
);

const styles = StyleSheet.create({
  strip: {
    flexDirection: 'row',
    justifyContent: 'space-between',
    paddingHorizontal: 10,
    paddingVertical: 8,
    backgroundColor: colour.page,
  },
  tag: {
    // Five of them fit on a narrow phone.
    flexBasis: 66,
    flexShrink: 1,
    minHeight: 32,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 16,
  },
  chosen: {backgroundColor: '#E3EBFF'},
  chosenLabel: {color: colour.action, fontWeight: '500'},
  badge: {position: 'absolute', top: -3, right: -3},
});
