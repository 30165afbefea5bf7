/*
 * Shows pictures side by side in a strip that stops at one picture at a time, each with a counter
 * such as 2/3. With an empty list it draws nothing, so the space behind it stays as the caller
 * made it. The pictures can be pressed only if the caller passes `onPress`.
 */
import {Constant} from '../../../core/Constant';
import {ScrollView, StyleSheet, Text, View} from 'react-native';
import {http} from '../../../core/http/http';
import {ArrayUtils} from '../../../core/utils/ArrayUtils';
import {UIImage} from '../../widget/picture/UIImage';
import {UITouchableOpacity} from '../../widget/UITouchableOpacity';

interface PicturePagesProps {
  /**
   * Paths as the back end sends them, turned into addresses by `http.imagUrl`. The same path may
   * occur twice, as the position is the key.
   */
  fileUrls: string[];
  /**
   * Used for the strip and for each picture. Paging moves by the strip's width, so with different
   * widths the pictures would drift out of place.
   */
  width: number;
  height: number;
  /**
   * Gets the position counted from 0, while the counter starts at 1: pressing 2/3 passes 1.
   * Without it the pictures are disabled and carry neither label nor button role.
   */
  onPress?: (position: number) => void;
}

/** Pictures to swipe through sideways, each with its number. */
export const PicturePages = ({fileUrls, width, height, onPress}: PicturePagesProps) =>
  ArrayUtils.isNoEmpty(fileUrls) && (
    <ScrollView horizontal pagingEnabled showsHorizontalScrollIndicator={false} style={{width, height}}>
      {fileUrls.map((fileUrl, position) => (
        <UITouchableOpacity
          key={position}
          accessibilityLabel={onPress && '查看图片'}
          accessibilityRole={onPress && 'button'}
          activeOpacity={0.9}
          disabled={!onPress}
          onPress={() => onPress?.(position)}
        >
          <UIImage resizeMode="cover" source={http.imagUrl(fileUrl)} style={{width, height}} />
          <View style={styles.counter}>
            <Text style={styles.text}>{`${position + 1}/${fileUrls.length}`}</Text>
          </View>
        </UITouchableOpacity>
      ))}
    </ScrollView>
  );

/**
 * The counter lies on its own picture and so moves along with it when the driver swipes.
 */
const styles = StyleSheet.create({
  counter: {
    position: 'absolute',
    right: 10,
    bottom: 10,
    paddingHorizontal: 10,
    paddingVertical: 2,
    borderRadius: 10,
    backgroundColor: 'rgba(0, 0, 0, 0.5)',
  },
  text: {fontSize: 12, color: Constant.color_white},
});
