import {StyleSheet, Text} from 'react-native';
import {look} from '../widget/look';
import {UIImage} from '../widget/picture/UIImage';
import {UITouchableOpacity} from '../widget/UITouchableOpacity';

interface DetailLinkProps {
  /** For a link to the record that the row names, not to more of the same. */
  blue?: boolean;
  onPress: () => void;
}

/** Stands at the right end of a row. */
export const DetailLink = ({blue = false, onPress}: DetailLinkProps) => (
  <UITouchableOpacity hitSlop={10} style={styles.link} onPress={onPress}>
    <Text style={blue ? look.link : look.text}>详情</Text>
    <UIImage source={blue ? 'base_right_arrow_blue' : 'order_list_black_arrow'} style={styles.arrow} />
  </UITouchableOpacity>
);

const styles = StyleSheet.create({
  link: {flexDirection: 'row', alignItems: 'center', gap: 4},
  arrow: {width: 7, height: 12},
});
