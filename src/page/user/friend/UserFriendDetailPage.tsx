/*
 * Shows one user with his vehicle and lets him be added or deleted as a friend. The route supplies
 * his id and where the user came from; the details are loaded by that id on mounting and again
 * after an attempt to add. For somebody found by search, the loaded state picks the choices from
 * the offers table, while needDelete allows deleting in whatever state. Adding stays on the page,
 * and a successful deletion ends it through finish.
 */
import {ScrollView, StyleSheet, Text, View} from 'react-native';
import {Constant} from '../../../core/Constant';
import {EventBus} from '../../../core/EventBus';
import {Method} from '../../../core/Method';
import type {ScreenData} from '../../../core/navigation/ScreenName';
import {CommonItem} from '../../widget/commonPage/CommonItem';
import {colour, look} from '../../widget/look';
import {BaseCommPage} from '../../widget/page/BaseCommPage';
import {load} from '../../widget/page/exchange';
import {finish} from '../../widget/page/finish';
import {PageFrame} from '../../widget/page/PageFrame';
import {submit} from '../../widget/page/Run';
import {UIImage} from '../../widget/picture/UIImage';
import {UIButton} from '../../widget/UIButton';
import {UILabel} from '../../widget/UILabel';
import {deleteFriend} from './deleteFriend';
import {
  type FriendInfo,
  ReqAddOrEditorFriend,
  ReqFriendDetail,
  RspFriendDetail,
  type VehicleInfo,
} from './friendRequests';
import {FriendRow, headPicture} from './FriendRow';

/**
 * Merges this page's parameters into the shared ScreenData, from which getParams below takes its
 * type.
 */
declare module '../../../core/navigation/ScreenName' {
  interface ScreenData {
    UserFriendDetailPage: {
      friendData?: Partial<FriendInfo>;
      /** The user looks for somebody to add. */
      isSearch4Add?: boolean;
      /** The user comes from his friends. */
      needDelete?: boolean;
    };
  }
}

/** What can be done about somebody who was looked for, by his state. */
const offers: Record<string, {delete?: boolean; add?: boolean; isWaiting?: boolean}> = {
  0: {isWaiting: true},
  1: {delete: true, isWaiting: true},
  2: {add: true},
  9: {add: true},
};

/** Another user of the platform. */
export class UserFriendDetailPage extends BaseCommPage<{friend: RspFriendDetail}> {
  params = this.getParams<ScreenData['UserFriendDetailPage']>();
  /**
   * Must stand after params, since fields are set in their written order. String also turns a
   * numeric id into text, and without friendData the id is ''.
   */
  userId = String(this.params.friendData?.userId ?? '');
  /**
   * A blank friend lets render read its fields before the answer has come.
   */
  state = {friend: new RspFriendDetail()};

  componentDidMount() {
    super.componentDidMount();
    void this.loadFriend();
  }

  /**
   * Serves both the first load and the one after adding. When nothing comes back, the friend shown
   * so far stays.
   */
  private async loadFriend() {
    const friend = await load(this, new ReqFriendDetail({friendId: this.userId}), {refused: 'host'});
    if (friend) this.setState({friend});
  }

  add = async () => {
    const request = new ReqAddOrEditorFriend({friendUserId: this.userId});
    // The label contains the user's id, so adding two different users gives two different labels.
    const done = await submit(this, `add friend ${this.userId}`, request, {refused: 'host'});
    if (done) {
      // Even if his page does not load anew, the button must not ask him again.
      this.setState(({friend}) => ({friend: {...friend, state: '0'}}));
      Method.showDialogToast('已添加，等待好友认证通过...');
    }
    // Also when no answer came: only his state then tells whether he has been asked.
    EventBus.getInstance().fireEvent(Constant.event_friend_list_refresh, 'refresh');
    // Its answer replaces the whole friend, including the '0' set by hand above.
    await this.loadFriend();
  };

  delete = async () => {
    // Without a result the page stays as it is; otherwise the reply's own message is passed to
    // finish.
    const done = await deleteFriend(this, this.userId);
    if (done) finish(this, {say: done.resultMsg});
  };

  render() {
    const {friend} = this.state;
    // From a search, state '2' gives {add: true} and so the button, while '1' gives deleting and
    // the waiting text. A state not in the table, or a user not reached by search, gives {}, so
    // the reads below do not meet undefined.
    const offered = (this.params.isSearch4Add && offers[friend.state]) || {};
    // Either source is enough. The title bar's text and its handler both hang on this value, so
    // they appear and vanish together.
    const mayDelete = this.params.needDelete || offered.delete;
    return (
      <PageFrame
        clickRight={mayDelete ? this.delete : undefined}
        page={this}
        rightText={mayDelete ? '删除' : ''}
        title="好友详情"
      >
        <ScrollView>
          <UILabel style={styles.label} title="个人信息" />
          <FriendRow head={headPicture(friend.headUrl)} mobile={friend.mobile} name={friend.customerName} />
          <View style={styles.account}>
            <CommonItem data={[{label: '用户名', value1: friend.userName}]} />
          </View>
          <UILabel style={[styles.label, styles.next]} title="车辆信息" />
          {friend.vehicleInfo && <Vehicle vehicle={friend.vehicleInfo} />}
          {offered.add && <UIButton style={styles.add} text="添加为好友" onPress={this.add} />}
          {offered.isWaiting && <Text style={styles.waiting}>待好友验证通过...</Text>}
        </ScrollView>
      </PageFrame>
    );
  }
}

/**
 * Gets a vehicle in any case: render leaves this part out when there is none, though the 车辆信息
 * heading stays.
 */
const Vehicle = ({vehicle}: {vehicle: VehicleInfo}) => {
  const {plateNumber, vehicleStatus, vehicleFlag, vehicleLoad, createdTime} = vehicle;
  // Whatever is not '1', a missing flag included, counts as 半挂. Flag '1' with a load of 10 reads
  // 普通/10吨; without a load it is just 普通.
  const kind = vehicleFlag === '1' ? '普通' : '半挂';
  return (
    <View style={styles.vehicle}>
      <UIImage source="base_car_ic_def" style={styles.truck} />
      <View style={styles.facts}>
        <View style={styles.line}>
          <Text style={look.name}>{plateNumber}</Text>
          <Text style={look.label}>{vehicleStatus}</Text>
        </View>
        <View style={styles.line}>
          <Text style={look.text}>{vehicleLoad ? `${kind}/${vehicleLoad}吨` : kind}</Text>
          <Text style={look.label}>{createdTime}</Text>
        </View>
      </View>
    </View>
  );
};

/**
 * The lines of the vehicle may wrap, so a long text on the left moves its neighbour below.
 */
const styles = StyleSheet.create({
  label: {paddingHorizontal: 14, borderBottomWidth: 0.5, borderBottomColor: colour.line},
  next: {marginTop: 8},
  account: {backgroundColor: colour.card},
  vehicle: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 10,
    paddingHorizontal: 14,
    paddingVertical: 10,
    backgroundColor: colour.card,
  },
  truck: {width: 40, height: 40},
  facts: {flex: 1, gap: 4},
  line: {flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'space-between', columnGap: 10},
  add: {marginHorizontal: 14, marginTop: 30},
  waiting: {...look.label, marginTop: 30, textAlign: 'center'},
});
