import {type StyleProp, StyleSheet, Text, View, type ViewStyle} from 'react-native';
import {gScreen_width} from '../../core/device/screen';

// One text for all dashes: a view for each of them would make this the most expensive widget of a screen.
const DASHES = '-'.repeat(Math.ceil(gScreen_width / 2));

/** A dashed line across the screen. */
export const UIDotLine = ({style}: {style?: StyleProp<ViewStyle>}) => (
  <View style={[styles.row, style]}>
    <Text ellipsizeMode="clip" numberOfLines={1} style={styles.dashes}>
      {DASHES}
    </Text>
  </View>
);

const styles = StyleSheet.create({
  row: {width: gScreen_width, flexDirection: 'row', justifyContent: 'center', overflow: 'hidden'},
  dashes: {fontSize: 16, letterSpacing: 1, color: '#999693'},
});
