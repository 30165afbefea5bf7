import {StyleSheet, TouchableOpacity, View} from 'react-native';
import {UIImage} from '../../widget/picture/UIImage';

interface StarRowProps {
  /** What is rated, for the screen reader. */
  name?: string;
  /** How many are lit. */
  stars?: number;
  /** Without it the stars only show. */
  onChange?: (stars: number) => void;
}

/** One to five stars. */
export const StarRow = ({name = '', stars = 0, onChange}: StarRowProps) => (
  <View style={styles.row}>
    {[1, 2, 3, 4, 5].map(star => (
      <TouchableOpacity
        key={star}
        accessibilityLabel={`${name}${star}星`}
        accessibilityRole="radio"
        accessibilityState={{checked: star === stars, disabled: !onChange}}
        disabled={!onChange}
        style={styles.star}
        onPress={() => onChange?.(star)}
      >
        <UIImage
          source={star <= stars ? 'icon_evaluate_star_light' : 'icon_evaluate_star_dark'}
          style={styles.picture}
        />
      </TouchableOpacity>
    ))}
  </View>
);

const styles = StyleSheet.create({
  row: {flexDirection: 'row'},
  // As wide as a thumb, and still narrow enough for five beside a label.
  star: {paddingHorizontal: 5, paddingVertical: 10},
  picture: {width: 24, height: 24},
});
