import {Method} from '../../../core/Method';
import type {FriendInfo} from './friendRequests';

/** What friends are listed under, in this order. */
export const letters = [...'ABCDEFGHIJKLMNOPQRSTUVWXYZ#'];

const letterOf = async ({firstLetter, customerName, userName}: FriendInfo) => {
  const name = customerName || userName;
  if (firstLetter.trim()) return firstLetter;
  if (/^[a-z]/i.test(name)) return name[0];
  return /^[\u4E00-\u9FA5]/.test(name) ? Method.translatePinyin(name) : '#';
};

export interface FriendGroup {
  letter: string;
  friends: FriendInfo[];
}

/** Friends by the first letter of their names. Within a letter they keep their order. */
export const groupFriends = async (friends: FriendInfo[]): Promise<FriendGroup[]> => {
  const groups = letters.map(letter => ({letter, friends: [] as FriendInfo[]}));
  for (const friend of friends) {
    // One after the other: the host answers each from its one thread.
    const letter = String(await letterOf(friend))
      .trim()
      .toUpperCase();
    const group = groups.find(each => each.letter === letter) ?? groups.at(-1)!;
    group.friends.push(friend);
  }
  return groups.filter(group => group.friends.length > 0);
};
