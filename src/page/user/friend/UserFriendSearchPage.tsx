import {ScrollView, StyleSheet, Text, View} from 'react-native';
import {openPage} from '../../../core/navigation/openPage';
import type {ScreenData} from '../../../core/navigation/ScreenName';
import {entriesOf} from '../../../core/utils/objectMapper';
import {keysOf} from '../../../core/utils/keysOf';
import {colour, look} from '../../widget/look';
import {BaseCommPage} from '../../widget/page/BaseCommPage';
import {PageHead} from '../../widget/page/PageHead';
import {PageFrame} from '../../widget/page/PageFrame';
import {UIImage} from '../../widget/picture/UIImage';
import {UILabel} from '../../widget/UILabel';
import {UITouchableOpacity} from '../../widget/UITouchableOpacity';
import type {FriendInfo} from './friendRequests';
import {FriendRow, headPicture, waitsFor} from './FriendRow';
import {searchHistory} from './searchHistory';
import {Nobody, SearchRow} from './SearchRow';

declare module '../../../core/navigation/ScreenName' {
  interface ScreenData {
    UserFriendSearchPage: {
      /** Among whom the user looks. */
      dataList?: Partial<FriendInfo>[];
    };
  }
}

interface FriendSearchState {
  searchText: string;
  history: string[];
}

/** Finds friends in the list that the user has before him. */
export class UserFriendSearchPage extends BaseCommPage<FriendSearchState> {
  friends = entriesOf<Partial<FriendInfo>>(this.getParams<ScreenData['UserFriendSearchPage']>().dataList);
  state: FriendSearchState = {searchText: '', history: searchHistory.read()};

  searchFriend = (searchText: string) => {
    if (searchText) this.setState({searchText, history: searchHistory.add(searchText)});
    else {
      this._showToast('请输入搜索关键词');
      this.setState({searchText});
    }
  };

  render() {
    const {searchText, history} = this.state;
    return (
      <PageFrame
        head={
          <PageHead style={styles.head}>
            <SearchRow
              action="取消"
              clearTouch={() => this.setState({searchText: '', history: searchHistory.read()})}
              value={searchText}
              onAction={() => this._goBack()}
              onSubmitEditing={this.searchFriend}
            />
          </PageHead>
        }
        page={this}
      >
        <ScrollView keyboardShouldPersistTaps="handled">
          {searchText ? this.renderFound(searchText) : history.length > 0 && this.renderHistory(history)}
        </ScrollView>
      </PageFrame>
    );
  }

  renderHistory(history: string[]) {
    return (
      <>
        <View style={styles.row}>
          <UILabel style={styles.label} title="搜索历史" />
          <Text
            accessibilityRole="button"
            style={look.link}
            onPress={() => this.setState({history: searchHistory.clear()})}
          >
            清除
          </Text>
        </View>
        {history.map(text => (
          <View key={text} style={styles.row}>
            <UITouchableOpacity style={styles.entry} onPress={() => this.searchFriend(text)}>
              <UIImage source="user_friend_search_hisroty_item_ic" style={styles.icon} />
              <Text style={look.text}>{text}</Text>
            </UITouchableOpacity>
            <UITouchableOpacity
              accessibilityLabel={`删除${text}`}
              style={styles.remove}
              onPress={() => this.setState({history: searchHistory.remove(text)})}
            >
              <UIImage source="base_close_x_grey" style={styles.icon} />
            </UITouchableOpacity>
          </View>
        ))}
      </>
    );
  }

  renderFound(searchText: string) {
    const found = this.friends.filter(({userName, mobile}) =>
      [userName, mobile].some(text => String(text ?? '').includes(searchText)),
    );
    if (!found.length) return <Nobody />;
    const keys = keysOf(found, ({userId}) => userId);
    return (
      <>
        <UILabel style={styles.results} title="搜索结果" />
        {found.map((friend, position) => (
          <FriendRow
            key={keys[position]}
            head={headPicture(friend.headUrl ?? '')}
            mobile={friend.mobile ?? ''}
            name={friend.customerName ?? ''}
            state={waitsFor(friend)}
            onPress={() => openPage('UserFriendDetailPage', {friendData: friend})}
          />
        ))}
      </>
    );
  }
}

const styles = StyleSheet.create({
  head: {backgroundColor: colour.card},
  row: {
    ...look.line,
    minHeight: 44,
    flexDirection: 'row',
    alignItems: 'center',
    paddingLeft: 14,
    paddingRight: 14,
    backgroundColor: colour.card,
  },
  label: {flex: 1},
  results: {paddingHorizontal: 14},
  entry: {flex: 1, alignSelf: 'stretch', flexDirection: 'row', alignItems: 'center', gap: 8},
  icon: {width: 15, height: 15},
  remove: {alignSelf: 'stretch', justifyContent: 'center', marginRight: -14, paddingHorizontal: 14},
});
