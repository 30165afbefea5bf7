/*
 * Answers the private phone calls from one list kept in the closure, and checks an ID number
 * against the table of people by name.
 */
import {refuse, type Replies} from '../../reply';
import {idCards} from '../../story/people';
import type {Story} from '../../story/Story';

export const privatePhoneReplies = (story: Story): Replies => {
  // Created once per story, so numbers added later stay visible to the list call.
  const numbers = [{name: story.user.memberName, privacyPhone: story.user.mobile}];
  return {
    'mms-app/privacyPhone/queryPrivacyPhoneList': () => ({list: numbers}),
    'mms-app/privacyPhone/addPrivacyPhone': ({privacyPhone, name}) => {
      if (numbers.some(each => each.privacyPhone === privacyPhone)) return refuse('1111', '该号码已添加');
      numbers.push({privacyPhone, name});
      return {};
    },
    'mms-app/member/idCardVerification': ({customerName, idNum}) =>
      idCards[customerName] === idNum ? {} : refuse('1111', '姓名与身份证号码不一致'),
  };
};
