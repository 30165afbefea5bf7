/*
 * Answers the requests for a login token, the brief user profile and the passport account. Entries
 * that depend on the story are functions, so they read the user and the balance at the time of the
 * request; the rest are fixed objects.
 */
import type {Replies} from '../../reply';
import {yuan} from '../../story/account';
import {idCards} from '../../story/people';
import type {Story} from '../../story/Story';

export const accountReplies = (story: Story): Replies => ({
  'mms-app/mms/login/getTempToken': {token: 'e5b81f60c2d94a7f9b03'},
  'mms-app/mms/upgrade/queryUserBriefInfo': () => {
    // The default gives the idCards lookup a string key; a name without an entry yields an empty
    // idCardNo.
    const {memberName = '', userType} = story.user;
    return {
      memberName,
      customerNm: memberName,
      idCardNo: idCards[memberName] ?? '',
      userType,
      businessLicenseName: '',
      examineType: 1,
      consignorTypeFlag: '',
      naturalPersonUpgrade: '',
      completePercent: '100%',
    };
  },
  'mms-app/member/queryAvatarBorder': {},
  'pps-app/account/proxysettle/queryAccount': {},
  'pps-app/passport/account/getPassportAccount': () => {
    // A balance of 1234.5 goes out as depositMoney "1234.50". Only userType "3" gets accountType
    // "2".
    const {balance, frozen, bookNo} = story.account;
    return {
      bookInfo: {
        subsidiaryId: '2',
        depositMoney: balance.toFixed(2),
        depositMoneyStr: yuan(balance),
        freezeMoneyStr: yuan(frozen),
        bookNo,
        bookName: story.user.memberName,
        channelType: '2',
        accountType: story.user.userType === '3' ? '2' : '1',
      },
    };
  },
});
