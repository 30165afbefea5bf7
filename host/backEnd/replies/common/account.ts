import type {Replies} from '../../reply';
import {idCards, users} from '../../samples';

export const accountReplies = (): Replies => ({
  'mms-app/mms/login/getTempToken': {token: 'e5b81f60c2d94a7f9b03'},
  'mms-app/mms/upgrade/queryUserBriefInfo': {
    memberName: users.carrier.memberName,
    customerNm: users.carrier.memberName,
    idCardNo: idCards.王建军,
    userType: users.carrier.userType,
    businessLicenseName: '',
    examineType: 1,
    consignorTypeFlag: '',
    naturalPersonUpgrade: '',
    completePercent: '100%',
  },
  'mms-app/member/queryAvatarBorder': {},
  'pps-app/account/proxysettle/queryAccount': {},
  'pps-app/passport/account/getPassportAccount': {
    bookInfo: {
      subsidiaryId: '2',
      depositMoney: '3862.40',
      depositMoneyStr: '3,862.40',
      freezeMoneyStr: '200.00',
      bookNo: '6230580000417732095',
      bookName: users.carrier.memberName,
      channelType: '1',
      accountType: '1',
    },
  },
});
