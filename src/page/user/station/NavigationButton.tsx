/*
 * Draws the button that starts navigation to a station in the host's map. It takes the coordinates
 * and the name from the `place` it is given and hands them over on a press, without waiting for a
 * result.
 */
import {StyleSheet, Text} from 'react-native';
import {Constant} from '../../../core/Constant';
import {http} from '../../../core/http/http';
import {Method} from '../../../core/Method';
import {pictures} from '../../widget/picture/serverPictures';
import {UIImage} from '../../widget/picture/UIImage';
import {UITouchableOpacity} from '../../widget/UITouchableOpacity';
import {colour, look} from '../../widget/look';

interface NavigationButtonProps {
  /**
   * The station's own coordinates, though the list request uses the same two names for the
   * driver's position. A whole station can be passed, as the detail page does.
   */
  place: {mobileLat?: string; mobileLon?: string; channelDealersName?: string};
}

/** Has the host lead the driver to a station. */
export const NavigationButton = ({place}: NavigationButtonProps) => {
  const {mobileLat, mobileLon, channelDealersName} = place;
  // Latitude goes first, then longitude; as both are strings, the compiler wouldn't notice a swap.
  // A missing value is passed as an empty string.
  const navigate = () =>
    void Method.openMapNaviPage2(mobileLat ?? '', mobileLon ?? '', channelDealersName ?? '');
  return (
    <UITouchableOpacity style={styles.button} onPress={navigate}>
      <UIImage source={http.imagUrl(pictures.navigation)} style={styles.icon} />
      <Text style={styles.text}>导航</Text>
    </UITouchableOpacity>
  );
};

const styles = StyleSheet.create({
  button: {
    minHeight: 38,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 4,
    paddingHorizontal: 14,
    borderRadius: 6,
    backgroundColor: colour.action,
  },
  icon: {width: 14, height: 14},
  text: {...look.text, color: Constant.color_white},
});
