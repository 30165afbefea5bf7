/*
 * Puts a back button and a search bar side by side in a page head. The button calls what
 * `useCloseScreen` returns, and all props go on to the search bar. They are spread after the
 * defaults, so a caller can switch off `clear` or `searchButton`, and a `backGroundStyle` of his
 * own replaces the one given here instead of being merged with it.
 */
import {StyleSheet} from 'react-native';
import {useCloseScreen} from '../../../core/navigation/closeScreen';
import {colour} from '../look';
import {PageHead} from '../page/PageHead';
import {UIImage} from '../picture/UIImage';
import {UITouchableOpacity} from '../UITouchableOpacity';
import {UISearchView, type UISearchViewProps} from './UISearchView';

/** The way back and a search bar, in place of the title bar. */
export const SearchHead = (bar: UISearchViewProps) => (
  <PageHead style={styles.head}>
    <UITouchableOpacity accessibilityLabel="返回" style={styles.back} onPress={useCloseScreen()}>
      <UIImage source="base_back_black" style={styles.backIcon} />
    </UITouchableOpacity>
    <UISearchView clear searchButton backGroundStyle={styles.search} {...bar} />
  </PageHead>
);

const styles = StyleSheet.create({
  head: {
    flexDirection: 'row',
    alignItems: 'center',
    backgroundColor: colour.card,
  },
  back: {height: 45, justifyContent: 'center', paddingHorizontal: 15},
  backIcon: {width: 10, height: 18},
  search: {flex: 1, marginLeft: 0},
});
