/*
 * Shows a picture that opens the host's online customer service when pressed; the accessibility
 * label gives screen readers a name for it.
 */
import {StyleSheet} from 'react-native';
import {Method} from '../../core/Method';
import {UIImage} from '../widget/picture/UIImage';
import {UITouchableOpacity} from '../widget/UITouchableOpacity';

/** Leads to the host's customer service. */
export const ServicePicture = () => (
  <UITouchableOpacity
    accessibilityLabel="在线客服"
    style={styles.place}
    onPress={() => Method.openLineServer()}
  >
    <UIImage source="img_online_service" style={styles.picture} />
  </UITouchableOpacity>
);

const styles = StyleSheet.create({
  place: {marginVertical: 20},
  picture: {width: 140, height: 40},
});
