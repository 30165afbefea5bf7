/*
 * Searches for users by the typed text and lists the hits, each of which opens the detail page in
 * its mode for adding. The text and the newest request are plain fields, as changing them needs no
 * render; only the hits are state.
 */
import {Keyboard} from 'react-native';
import {openPage} from '../../../core/navigation/openPage';
import {UIListView} from '../../widget/list/UIListView';
import {Notice} from '../../widget/Notice';
import {BaseCommPage} from '../../widget/page/BaseCommPage';
import {load} from '../../widget/page/exchange';
import {PageFrame} from '../../widget/page/PageFrame';
import {type FriendInfo, ReqQueryFriendSearch} from './friendRequests';
import {FriendRow, headPicture, waitsFor} from './FriendRow';
import {Nobody, SearchRow} from './SearchRow';

/** Finds a user of the platform to add as a friend. */
export class UserFriendAddPage extends BaseCommPage<{found?: FriendInfo[]}> {
  /**
   * Undefined hides the list before the first search, while an empty array shows it with Nobody.
   */
  state: {found?: FriendInfo[]} = {};
  searchText = '';
  /**
   * Each search overwrites it. If A is sent and then B, the late reply to A finds B here and is
   * dropped.
   */
  private newest?: ReqQueryFriendSearch;

  search = async () => {
    const {searchText} = this;
    if (!searchText) return this._showToast('请输入搜索关键词');
    Keyboard.dismiss();
    const request = new ReqQueryFriendSearch({searchText});
    this.newest = request;
    const reply = await load(this, request);
    // The user may have looked for somebody else meanwhile.
    if (!reply || request !== this.newest) return undefined;
    // The empty result still goes into the state, so hits of an earlier search disappear.
    if (!reply.rootArray.length) this._showToast('查询结果为空！');
    return this.setState({found: reply.rootArray});
  };

  render() {
    const {found} = this.state;
    return (
      <PageFrame page={this} title="添加好友">
        <SearchRow
          onSubmitEditingEnable
          action="搜索"
          clearTouch={() => (this.searchText = '')}
          onAction={this.search}
          onChangeText={text => (this.searchText = text ?? '')}
        />
        <Notice icon="user_auto_fail" text="您添加的好友需为平台注册的个体司机账号" />
        {found && (
          <UIListView
            dataList={found}
            emptyComponentView={<Nobody />}
            keyOf={({userId}) => userId}
            keyboardShouldPersistTaps="handled"
            renderItem={renderUser}
          />
        )}
      </PageFrame>
    );
  }
}

/**
 * Passes the whole hit on, though the detail page reads just its userId and loads the rest.
 */
const renderUser = ({item}: {item: FriendInfo}) => (
  <FriendRow
    head={headPicture(item.headUrl)}
    mobile={item.mobile}
    name={item.userName}
    state={waitsFor(item)}
    onPress={() => openPage('UserFriendDetailPage', {friendData: item, isSearch4Add: true})}
  />
);
