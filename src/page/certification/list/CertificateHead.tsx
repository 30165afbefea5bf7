/*
 * Draws the title bar over a picture that fills the whole head; the picture comes first so that
 * the bar lies on top of it.
 */
import {StyleSheet, View} from 'react-native';
import {UITitleWhiteView} from '../../widget/page/UITitleWhiteView';
import {colour} from '../../widget/look';
import {UIImageBackGround} from '../../widget/picture/UIImageBackGround';

/** The head of the screens that list licences. */
export const CertificateHead = () => (
  <View style={styles.head}>
    <UIImageBackGround source="img_certificate_bg" style={StyleSheet.absoluteFill} />
    <UITitleWhiteView isShowCustomer={false} title="证件管理" />
  </View>
);

const styles = StyleSheet.create({head: {backgroundColor: colour.action}});
