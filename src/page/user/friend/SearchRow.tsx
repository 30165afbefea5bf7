/*
 * Lays out a search bar with a text button beside it, and a line for an empty result. SearchRow
 * keeps action and onAction and spreads the other props over its own defaults, so a caller's
 * placeholder or clear wins.
 */
import {StyleSheet, Text, View} from 'react-native';
import {UISearchView, type UISearchViewProps} from '../../widget/list/UISearchView';
import {colour, look} from '../../widget/look';
import {UITouchableOpacity} from '../../widget/UITouchableOpacity';

interface SearchRowProps extends UISearchViewProps {
  /** What stands beside the bar. */
  action: string;
  /**
   * Is not handed the typed text; a caller keeps that through onChangeText, as UserFriendAddPage
   * does.
   */
  onAction: () => void;
}

/** Where the user types whom he looks for. */
export const SearchRow = ({action, onAction, ...bar}: SearchRowProps) => (
  <View style={styles.row}>
    <View style={styles.bar}>
      <UISearchView clear placeholder="请输入11位手机号" {...bar} />
    </View>
    <UITouchableOpacity style={styles.action} onPress={onAction}>
      <Text style={look.link}>{action}</Text>
    </UITouchableOpacity>
  </View>
);

export const Nobody = () => <Text style={styles.nobody}>很抱歉，未能找到相关联系人</Text>;

const styles = StyleSheet.create({
  row: {flexDirection: 'row', alignItems: 'center', paddingVertical: 8, backgroundColor: colour.card},
  bar: {flex: 1},
  action: {paddingRight: 15, paddingVertical: 6},
  nobody: {...look.label, marginTop: 60, textAlign: 'center'},
});
