import type {ReactNode} from 'react';
import {StyleSheet, View} from 'react-native';
import {http} from '../../../core/http/http';
import {colour} from '../../widget/look';
import {pictures} from '../../widget/picture/serverPictures';
import {UIImage} from '../../widget/picture/UIImage';

/** What a form is about. The picture behind it goes on from the title bar. */
export const OrderCard = ({children}: {children: ReactNode}) => (
  <View>
    <UIImage resizeMode="stretch" source={http.imagUrl(pictures.pickHead)} style={styles.picture} />
    <View style={styles.card}>{children}</View>
  </View>
);

const styles = StyleSheet.create({
  // It also covers the line that two rows have between them.
  picture: {position: 'absolute', top: -1, width: '100%', height: 125.5},
  card: {
    gap: 8,
    marginHorizontal: 10,
    marginVertical: 8,
    padding: 14,
    borderRadius: 8,
    backgroundColor: colour.card,
  },
});
