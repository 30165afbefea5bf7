import type {BaseCommPage} from '../../widget/page/BaseCommPage';
import {submit} from '../../widget/page/Run';
import {ReqDeleteFriend} from './friendRequests';

/** Asks first. Undefined: he is still a friend, or nobody knows. */
export const deleteFriend = async (page: BaseCommPage, userId: string) => {
  const isSure = await page.ask({title: '温馨提示', msg: '确认删除该好友吗?', cancel: '取消'});
  return isSure ? submit(page, `delete friend ${userId}`, new ReqDeleteFriend({ids: userId})) : undefined;
};
