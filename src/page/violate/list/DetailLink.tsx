/*
 * Draws the word for details with a small arrow and hands each press to its caller. The touch area
 * reaches 10 beyond each edge, because the text and an arrow of 7 by 12 make a small target.
 */
import {StyleSheet, Text} from 'react-native';
import {look} from '../../widget/look';
import {UIImage} from '../../widget/picture/UIImage';
import {UITouchableOpacity} from '../../widget/UITouchableOpacity';

/** Stands at the right end of the first row of an application. */
export const DetailLink = ({onPress}: {onPress: () => void}) => (
  <UITouchableOpacity hitSlop={10} style={styles.link} onPress={onPress}>
    <Text style={look.text}>详情</Text>
    <UIImage source="order_list_black_arrow" style={styles.arrow} />
  </UITouchableOpacity>
);

const styles = StyleSheet.create({
  link: {flexDirection: 'row', alignItems: 'center', gap: 4},
  arrow: {width: 7, height: 12},
});
