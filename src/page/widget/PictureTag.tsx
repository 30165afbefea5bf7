import {StyleSheet, Text} from 'react-native';
import {Constant} from '../../core/Constant';
import {colour} from './look';
import {UIImageBackGround} from './picture/UIImageBackGround';

interface PictureTagProps {
  /** The name of a red picture of the host's. */
  picture: string;
  text?: string;
}

/** A few words on a picture. Without words it takes no room. */
export const PictureTag = ({picture, text}: PictureTagProps) =>
  text ? (
    <UIImageBackGround resizeMode="stretch" source={picture} style={styles.ground}>
      <Text style={styles.text}>{text}</Text>
    </UIImageBackGround>
  ) : null;

const styles = StyleSheet.create({
  ground: {
    alignSelf: 'flex-start',
    paddingHorizontal: 6,
    paddingVertical: 1,
    borderRadius: 3,
    backgroundColor: colour.refused,
  },
  text: {fontSize: 12, color: Constant.color_white},
});
