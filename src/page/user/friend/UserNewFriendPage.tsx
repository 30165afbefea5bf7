import {StyleSheet, Text, View} from 'react-native';
import {WhitePageView} from '../../widget/commonPage/WhitePageView';
import {UIListView} from '../../widget/list/UIListView';
import {look} from '../../widget/look';
import {BaseCommPage} from '../../widget/page/BaseCommPage';
import {load} from '../../widget/page/exchange';
import {PageFrame} from '../../widget/page/PageFrame';
import {answerFriend, FriendAnswer} from './answerFriend';
import {type FriendInfo, ReqNewFriendList} from './friendRequests';
import {FriendRow} from './FriendRow';

interface NewFriendState {
  /** The open ones first. Undefined until they have been loaded. */
  requests?: FriendInfo[];
  openCount: number;
  isLoading: boolean;
}

/** Who wants to be the user's friend, and whom he has answered. */
export class UserNewFriendPage extends BaseCommPage<NewFriendState> {
  state: NewFriendState = {openCount: 0, isLoading: true};
  private newest?: ReqNewFriendList;

  componentDidMount() {
    super.componentDidMount();
    void this.loadRequests();
  }

  loadRequests = async () => {
    const request = new ReqNewFriendList();
    this.newest = request;
    this.setState({isLoading: true});
    const reply = await load(this, request, {indicator: 'none'});
    // An earlier list may still hold a request that the user has just answered.
    if (request !== this.newest) return;
    this.setState({isLoading: false});
    if (!reply) return;
    const {unSolvedData, solvedData} = reply;
    this.setState({requests: [...unSolvedData, ...solvedData], openCount: unSolvedData.length});
  };

  render() {
    const {requests, isLoading} = this.state;
    return (
      <PageFrame page={this} title="新的好友">
        <UIListView
          dataList={requests}
          emptyComponentView={<WhitePageView />}
          keyOf={({handleId}) => handleId}
          failed={!requests && !isLoading}
          refreshing={isLoading}
          renderItem={this.renderRequest}
          onRefresh={this.loadRequests}
        />
      </PageFrame>
    );
  }

  renderRequest = ({item, index}: {item: FriendInfo; index: number}) => {
    const {headUrl, customerName, mobile, state} = item;
    const {openCount} = this.state;
    const isAnswered = index >= openCount;
    const outcome = Number(state) === 1 ? '已添加' : '已拒绝';
    return (
      <View style={index === openCount && styles.apart}>
        <FriendRow
          head={headUrl || 'base_user_def'}
          mobile={mobile}
          name={customerName}
          state={isAnswered ? outcome : ''}
        >
          {!isAnswered && state === '0' && (
            <View style={styles.question}>
              <Text style={styles.words}>请求添加您为好友</Text>
              <FriendAnswer
                onAnswer={dealState =>
                  answerFriend(this, {friend: item, dealState, reload: this.loadRequests})
                }
              />
            </View>
          )}
        </FriendRow>
      </View>
    );
  };
}

const styles = StyleSheet.create({
  apart: {marginTop: 12},
  question: {flexDirection: 'row', alignItems: 'center'},
  words: {...look.label, flex: 1, paddingLeft: 14},
});
