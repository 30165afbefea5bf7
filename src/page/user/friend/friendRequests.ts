import {ResultData} from '../../../core/http/ResultData';
import {pagedService, service, text} from '../../../core/http/service';

/** A user of the platform, seen by the one who is signed in. */
export class FriendInfo {
  userId = '';
  customerName = '';
  userName = '';
  mobile = '';
  headUrl = '';
  /** See `friendStates`. */
  state = '';
  /** Names this user's open request to the services. */
  handleId = '';
  /** Where the index has him, if the service says so. */
  firstLetter = '';
}

/** What the list says of a friendship. */
export const friendStates: Record<string, string> = {
  0: '待好友验证通过',
  1: '已添加',
  2: '已拒绝',
  3: '待好友验证通过',
  4: '请求添加好友',
};

/** The state in which the user is the one who must answer. */
export const ASKS = '4';

export class ReqGoodFriends extends pagedService('mms-app/friends/goodFriends', {}, FriendInfo) {}

export class ReqDeleteFriend extends service('mms-app/friends/deleteFriend', {ids: text}, ResultData) {}

/** Answers the request of somebody who wants to be a friend. */
export class ReqHandleInform extends service(
  'mms-app/tips/handleInformNew',
  {
    handleId: text,
    /** "1": accepted, "2": refused. */
    dealState: text,
    businessId: '',
    checkedCYR: '',
    operateType: '0',
  },
  ResultData,
) {}

export class VehicleInfo {
  plateNumber = '';
  vehicleStatus = '';
  /** "1": a truck, else a semi-trailer. */
  vehicleFlag = '';
  /** In tons. */
  vehicleLoad = '';
  createdTime = '';
}

export class RspFriendDetail extends ResultData {
  static nested = {vehicleInfo: VehicleInfo};
  userId = '';
  customerName = '';
  mobile = '';
  userName = '';
  headUrl = '';
  /** "0" he has not answered yet, "1" a friend, "2" refused, "9" none. */
  state = '';
  vehicleInfo?: VehicleInfo;
}

export class ReqFriendDetail extends service(
  'mms-app/friends/friendDetail',
  {friendId: text},
  RspFriendDetail,
) {}

export class ReqAddOrEditorFriend extends service(
  'mms-app/friends/addOrEditorFriend',
  {friendUserId: text},
  ResultData,
) {}

class RspNewFriend extends ResultData {
  static nested = {unSolvedData: FriendInfo, solvedData: FriendInfo};
  unSolvedData: FriendInfo[] = [];
  solvedData: FriendInfo[] = [];
}

/** Who wants to be a friend, and who wanted to. */
export class ReqNewFriendList extends service('mms-app/friends/newFriendList', {}, RspNewFriend) {}

class RspQueryFriendSearch extends ResultData {
  static nested = {rootArray: FriendInfo};
  rootArray: FriendInfo[] = [];
}

export class ReqQueryFriendSearch extends service(
  'mms-app/friends/queryFriendSearch',
  {searchText: text},
  RspQueryFriendSearch,
) {}
