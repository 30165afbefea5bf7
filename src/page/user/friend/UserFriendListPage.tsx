import {StyleSheet, Text, View} from 'react-native';
import {Constant} from '../../../core/Constant';
import {EventBus} from '../../../core/EventBus';
import {openPage} from '../../../core/navigation/openPage';
import {colour, look} from '../../widget/look';
import {BaseCommPage} from '../../widget/page/BaseCommPage';
import {load} from '../../widget/page/exchange';
import {PageFrame} from '../../widget/page/PageFrame';
import {UITitleView} from '../../widget/page/UITitleView';
import {UIImage} from '../../widget/picture/UIImage';
import {UIPopup} from '../../widget/UIPopup';
import {UITouchableOpacity} from '../../widget/UITouchableOpacity';
import {answerFriend} from './answerFriend';
import {deleteFriend} from './deleteFriend';
import {type FriendInfo, ReqGoodFriends} from './friendRequests';
import {UIAddressBookView} from './UIAddressBookView';

interface FriendListState {
  /** Undefined until they have been loaded. */
  friends?: FriendInfo[];
  isLoading: boolean;
  /** From the first friend on. */
  hasSearch: boolean;
}

/** The user's friends on the platform, and who wants to be one. */
export class UserFriendListPage extends BaseCommPage<FriendListState> {
  state: FriendListState = {isLoading: true, hasSearch: false};
  private newest?: ReqGoodFriends;

  componentDidMount() {
    super.componentDidMount();
    EventBus.getInstance().addListener(Constant.event_friend_list_refresh, this.queryGoodFriends);
    void this.queryGoodFriends();
  }

  componentWillUnmount() {
    super.componentWillUnmount();
    EventBus.getInstance().removeListener(this.queryGoodFriends);
  }

  queryGoodFriends = async () => {
    const request = new ReqGoodFriends();
    this.newest = request;
    this.setState({isLoading: true});
    const page = await load(this, request, {indicator: 'none'});
    // An earlier list may still hold a request that the user has just answered.
    if (request !== this.newest) return;
    this.setState({isLoading: false});
    if (!page) return;
    const friends = page.rootArray ?? [];
    this.setState(({hasSearch}) => ({friends, hasSearch: hasSearch || friends.length > 0}));
  };

  openFriend = (friendData: FriendInfo) => openPage('UserFriendDetailPage', {friendData, needDelete: true});

  askToDelete = async (friend: FriendInfo) => {
    const isChosen = await this.askView<true>(give => <DeleteSheet onAnswer={give} />);
    const done = isChosen && (await deleteFriend(this, friend.userId, friend));
    if (done) this._showMsgDialog(done.resultMsg);
  };

  answer = (friend: FriendInfo, dealState: '1' | '2') =>
    answerFriend(this, {friend, dealState, refused: 'toast', reload: this.queryGoodFriends});

  render() {
    const {friends, isLoading, hasSearch} = this.state;
    return (
      <PageFrame
        head={
          <UITitleView
            clickRight={() => openPage('UserFriendAddPage')}
            rightIcon={<UIImage source="user_tickling_ic_add" style={styles.add} />}
            title="我的好友"
          />
        }
        page={this}
      >
        {hasSearch && (
          <View style={styles.band}>
            <UITouchableOpacity
              style={styles.search}
              onPress={() => openPage('UserFriendSearchPage', {dataList: friends})}
            >
              <UIImage source="base_search" style={styles.glass} />
              <Text style={styles.hint}>请输入手机号进行搜索</Text>
            </UITouchableOpacity>
          </View>
        )}
        <UIAddressBookView
          emptyView={<Text style={styles.empty}>您还没有添加好友</Text>}
          failed={!friends && !isLoading}
          friendsData={friends}
          refreshing={isLoading}
          onAnswer={this.answer}
          onLongPress={this.askToDelete}
          onPress={this.openFriend}
          onRefresh={this.queryGoodFriends}
        />
      </PageFrame>
    );
  }
}

const DeleteSheet = ({onAnswer}: {onAnswer: (isChosen?: true) => void}) => (
  <UIPopup
    headView={<Text style={[styles.choice, styles.question]}>确定要删除这好友吗？</Text>}
    onClose={onAnswer}
  >
    <UITouchableOpacity onPress={() => onAnswer(true)}>
      <Text style={[styles.choice, styles.delete]}>删除</Text>
    </UITouchableOpacity>
    <UITouchableOpacity onPress={() => onAnswer()}>
      <Text style={styles.choice}>取消</Text>
    </UITouchableOpacity>
  </UIPopup>
);

const styles = StyleSheet.create({
  add: {width: 20, height: 20},
  band: {paddingHorizontal: 15, paddingVertical: 8, backgroundColor: colour.card},
  search: {
    height: 32,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    paddingHorizontal: 10,
    borderRadius: 16,
    backgroundColor: colour.box,
  },
  glass: {width: 16, height: 16},
  hint: {...look.text, color: colour.hint},
  empty: {...look.name, marginTop: 200, textAlign: 'center'},
  choice: {
    paddingVertical: 14,
    borderBottomWidth: 0.5,
    borderBottomColor: colour.line,
    fontSize: 16,
    color: colour.text,
    textAlign: 'center',
  },
  question: {fontSize: 14, color: colour.hint},
  delete: {color: colour.refused},
});
