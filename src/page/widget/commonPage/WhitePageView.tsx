/*
 * Centres a picture with a text under it in the space that the parent leaves. A default stands in
 * only for a prop that is undefined, so an empty text stays empty.
 */
import {StyleSheet, Text, View} from 'react-native';
import {http} from '../../../core/http/http';
import {pictures} from '../picture/serverPictures';
import {UIImage} from '../picture/UIImage';
import {colour} from '../look';

interface WhitePageViewProps {
  whitePagePicture?: string;
  whitePageText?: string;
}

/** What a page shows when it has no content. */
export const WhitePageView = ({
  whitePagePicture = http.imagUrl(pictures.emptyPage),
  whitePageText = '暂无信息',
}: WhitePageViewProps) => (
  <View style={styles.page}>
    <UIImage source={whitePagePicture} style={styles.picture} />
    <Text style={styles.text}>{whitePageText}</Text>
  </View>
);

/**
 * The top margin shifts the centre down by half of itself: alone in a height of 600, the page
 * takes 500 and centres at 350.
 */
const styles = StyleSheet.create({
  page: {flex: 1, alignItems: 'center', justifyContent: 'center', marginTop: 100},
  picture: {width: 220, height: 140},
  text: {
    marginHorizontal: 20,
    marginTop: 15,
    fontSize: 17,
    lineHeight: 22,
    color: colour.hint,
    textAlign: 'center',
  },
});
