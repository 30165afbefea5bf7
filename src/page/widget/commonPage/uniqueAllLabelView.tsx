import {StyleSheet, Text} from 'react-native';
import {UPDATE_NEEDED} from '../../../core/host/optional';
import {Method} from '../../../core/Method';
import {openPage} from '../../../core/navigation/openPage';
import type {DataOf, ScreenName} from '../../../core/navigation/ScreenName';
import {UITouchableOpacity} from '../UITouchableOpacity';
import {RightArrow} from './RightArrow';
import {colour, look} from '../look';

interface LinkRow<Name extends ScreenName> {
  text: string;
  rightText?: string;
  /** The route name of the screen that the row opens, and its parameters. */
  url?: Name;
  params?: DataOf<Name>;
  /** Opens the web page `h5Url` instead, under the title `h5Name`. */
  h5?: boolean;
  h5Url?: string;
  h5Name?: string;
}

/** Makes the `uniqueAllLabel` of a row that leads elsewhere. */
export const uniqueAllLabelView =
  <Name extends ScreenName>({text, rightText, url, params, h5, h5Url, h5Name}: LinkRow<Name>) =>
  () => (
    <UITouchableOpacity
      style={styles.row}
      onPress={() => {
        if (h5 && h5Url) Method.openWebView(h5Url, h5Name);
        else if (url) openPage(url, params);
        // An older host names no address for web pages.
        else Method.showToast(UPDATE_NEEDED);
      }}
    >
      <Text style={look.text}>{text}</Text>
      <Text style={[look.text, styles.rightText]}>{rightText}</Text>
      <RightArrow />
    </UITouchableOpacity>
  );

const styles = StyleSheet.create({
  row: {
    height: 36,
    flexDirection: 'row',
    alignItems: 'center',
    paddingHorizontal: 14,
    backgroundColor: colour.card,
  },
  rightText: {flex: 1, paddingRight: 5, textAlign: 'right'},
});
