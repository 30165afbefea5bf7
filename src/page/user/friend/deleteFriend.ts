import {Constant} from '../../../core/Constant';
import {EventBus} from '../../../core/EventBus';
import type {BaseCommPage} from '../../widget/page/BaseCommPage';
import {type Step, submit} from '../../widget/page/Run';
import {ReqDeleteFriend} from './friendRequests';

/** Deletes a friend after a question. `row` is his place in a list. Undefined: he is still a friend, or nobody knows. */
export const deleteFriend = async (page: BaseCommPage, userId: string, row?: object) => {
  let isKept = false;
  const asked: Step = async run => {
    isKept = !(await run.ask({title: '温馨提示', msg: '确认删除该好友吗?', cancel: '取消'}));
    return !isKept;
  };
  const request = new ReqDeleteFriend({ids: userId});
  const done = await submit(page, `delete friend ${userId}`, request, {asked, row});
  if (isKept) return undefined;
  // Also when no answer came: only the list then tells whether he is still a friend.
  EventBus.getInstance().fireEvent(Constant.event_friend_list_refresh, 'refresh');
  return done;
};
