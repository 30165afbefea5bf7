/*
 * Plays the carrier's list of friends and the requests between them. All replies work on one list
 * of people, in which a person's state alone tells how he stands to the user; asking, deleting and
 * answering change that state and leave the person in the list.
 */
import {refuse, type Replies} from '../../reply';
import {day} from '../../story/dates';
import {drivers, users} from '../../story/people';
import type {Story} from '../../story/Story';
import {vehicles} from '../../story/vehicles';

/** "0" asked, "1" a friend, "2" refused, "4" asks himself, "9" none. */
type FriendState = '0' | '1' | '2' | '4' | '9';

/**
 * handleId names the request rather than the person: '7' and the last six digits of the userId, so
 * 102938475661 gives 7475661.
 */
const person = (userId: string, customerName: string, mobile: string, state: FriendState) => ({
  userId,
  customerName,
  userName: mobile,
  mobile,
  headUrl: '',
  state,
  handleId: `7${userId.slice(-6)}`,
});

/**
 * A function, so that each set of replies gets people of its own and changed states don't carry
 * over to another story.
 */
const people = () => [
  person(drivers[1].userId, drivers[1].name, drivers[1].mobile, '1'),
  person(drivers[2].userId, drivers[2].name, drivers[2].mobile, '4'),
  person(users.newCarrier.userId, users.newCarrier.memberName, users.newCarrier.mobile, '9'),
  person('102938475650', '陈大勇', '13775026841', '1'),
  person('102938475661', '张永强', '15862309174', '0'),
  person('102938475672', '阿依古丽', '13999152706', '1'),
  person('102938475683', '孙建国', '13605148823', '2'),
];

export const friendReplies = (story: Story): Replies => {
  const all = people();
  const find = (userId: string) => all.find(each => each.userId === userId);

  // New requests are sent as copies with the number 0 as their state, though '4' stays stored. The
  // search needs the whole mobile number and leaves out the user himself.
  return {
    'mms-app/friends/goodFriends': () => {
      // Includes those who were asked, who refused or who are asking, not just confirmed friends.
      // They all go on one page.
      const friends = all.filter(({state}) => state !== '9');
      return {nowPage: 1, pageSize: friends.length, totalPage: 1, rootArray: friends};
    },
    'mms-app/friends/friendDetail': ({friendId}) => {
      const found = find(friendId);
      if (!found) return refuse('1111', '未查询到该用户');
      // Not everyone drives a known vehicle; vehicleInfo is then undefined.
      const vehicle = vehicles.find(({driverUserId}) => driverUserId === friendId);
      return {
        ...found,
        vehicleInfo: vehicle && {
          plateNumber: vehicle.plateNumber,
          vehicleStatus: '审核通过',
          vehicleFlag: vehicle.vehicleType.includes('半挂') ? '2' : '1',
          vehicleLoad: vehicle.vehicleLoad,
          createdTime: day(-320),
        },
      };
    },
    'mms-app/friends/addOrEditorFriend': ({friendUserId}) => {
      const found = find(friendUserId);
      if (!found) return refuse('1111', '未查询到该用户');
      // The person is now asked, whatever his state was before; he doesn't become a friend at
      // once.
      found.state = '0';
      return {};
    },
    'mms-app/friends/deleteFriend': ({ids}) => {
      // Takes ids as a single userId. An unknown one changes nothing and still gets the success
      // message.
      const found = find(ids);
      // Keeping him as '9' means he can be found and asked again.
      if (found) found.state = '9';
      return {resultMsg: '删除成功'};
    },
    'mms-app/tips/handleInformNew': ({handleId, dealState}) => {
      const found = all.find(each => each.handleId === handleId);
      // Just an open request can be answered, so a second answer to the same handleId is refused.
      if (found?.state !== '4') return refuse('1111', '该申请已处理');
      // The answer is stored as sent, so it has to be one of the state texts, such as '1' or '2',
      // for the person to appear among the solved requests.
      found.state = dealState;
      return {};
    },
    'mms-app/friends/newFriendList': () => ({
      unSolvedData: all.filter(({state}) => state === '4').map(each => ({...each, state: 0})),
      solvedData: all.filter(({state}) => state === '1' || state === '2'),
    }),
    'mms-app/friends/queryFriendSearch': ({searchText}) => ({
      rootArray: all.filter(({mobile, userId}) => mobile === searchText && userId !== story.user.userId),
    }),
  };
};
