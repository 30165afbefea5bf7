/*
 * Lays out two places as two groups in a wrapping row. The arrow belongs to the first group, so it
 * stays beside the start when the second group wraps.
 */
import {StyleSheet, Text, View} from 'react-native';
import {look} from './look';
import {UIImage} from './picture/UIImage';

interface RouteLineProps {
  start: string;
  end: string;
}

/** From where to where. On a narrow screen the destination goes to the next line, mark and all. */
export const RouteLine = ({start, end}: RouteLineProps) => (
  <View style={styles.route}>
    <View style={styles.stop}>
      <UIImage source="icon_start_new" style={styles.mark} />
      <Text style={[look.name, styles.place]}>{start}</Text>
      <UIImage source="order_list_comm_item_arrow" style={styles.arrow} />
    </View>
    <View style={styles.stop}>
      <UIImage source="icon_end_new" style={styles.mark} />
      <Text style={[look.name, styles.place]}>{end}</Text>
    </View>
  </View>
);

/**
 * A group is at most as wide as the row and its text may shrink, so a long place name wraps
 * instead of pushing the marks out.
 */
const styles = StyleSheet.create({
  route: {maxWidth: '100%', flexDirection: 'row', flexWrap: 'wrap', gap: 4},
  stop: {maxWidth: '100%', flexDirection: 'row', alignItems: 'center', gap: 4},
  mark: {width: 16, height: 16},
  place: {flexShrink: 1},
  arrow: {width: 18, height: 6},
});
