/*
 * Answers the wallet calls for opening and closing the account, setting its password and
 * withdrawing money. The opening record and the balance live in the story, so the steps that
 * change them show up in later requests. Many of the verification calls return a fixed reply and
 * change nothing.
 */
import {type Inputs, refuse, type Replies} from '../../reply';
import {withdraw} from '../../story/account';
import type {Story} from '../../story/Story';

/**
 * Tests the form alone: exactly 32 lowercase hexadecimal digits. A plain "123456" or an uppercase
 * digest does not pass.
 */
const isDigest = (password: unknown) => /^[0-9a-f]{32}$/.test(String(password));

const channels = [
  {
    channelType: '2',
    channelCode: 'ABC',
    channelName: '中国农业银行',
    logo: 'bank_abc.png',
    isDefault: '1',
  },
  {channelType: '1', channelCode: 'CMB', channelName: '招商银行', logo: 'bank_cmb.png', isDefault: '0'},
];

/** The wallet account: how it is opened, its password and what is paid out. */
export const walletAccountReplies = (story: Story): Replies => ({
  'pps-app/passport/account/getBankChannel': {rootArray: channels},
  'pps-app/passport/merchantRegister/queryMerchantRegisterInfo': () => ({
    merchantRegisterInfo: story.account.opening,
  }),
  'pps-app/passport/account/getRechargeAccountInfo': {
    accountName: '江苏顺恒物流有限公司',
    accountNo: '10538901040041782',
    bankSubName: '中国农业银行苏州工业园区支行',
  },
  'pps-app/passport/merchantRegister/uploadFile': () => {
    // Uploading sets the status but leaves applyRegisterFlag alone; applying sets both.
    story.account.opening.status = '1';
    return {};
  },
  'pps-app/passport/merchantRegister/preCheck': {},
  'pps-app/passport/merchantRegister/queryAbcVerifyType': {verifyType: '1'},
  'pps-app/passport/merchantRegister/bindBankCard': {},
  'pps-app/passport/merchantRegister/getVerificationCode': {},
  'pps-app/passport/merchantRegister/verifyAccount': {resultMsg: '验证成功'},
  'pps-app/passport/merchantRegister/apply': () => {
    Object.assign(story.account.opening, {status: '1', applyRegisterFlag: '1'});
    return {};
  },
  'pps-app/passport/abc/getCurrentOpenRecord': {},
  'ams-app/process/regulatoryAccountClosure': () => {
    // Puts back both fields that applying sets, in the same object the register query returns.
    Object.assign(story.account.opening, {status: '0', applyRegisterFlag: '0'});
    return {isSuccessful: '1'};
  },
  'pps-app/account/deposit/checkSameDevice': {},
  'mms-app/mms/financeDevice/checkVerifyCodeAndUpdateFinanceDevice': {},
  'mms-app/mms/verifyCode/sendVerifyCode': {},
  'pps-app/verifycode/checkVerifyCode': {token: 'b6d02f4c81e94d7f'},
  'pps-app/account/setPasswordWithToken': ({userPwd}: Inputs) =>
    isDigest(userPwd) ? {} : refuse('1001', '支付密码格式错误'),
  'pps-app/setting/pwd/queryIsSettingBookPwd': {isInfo: 1},
  'pps-app/passport/deposit/applyDepositConsignorTQ': ({cardId, depositMoney, depositPwd}: Inputs) => {
    const money = Number(depositMoney);
    // The password comes before the amount, so with both wrong the caller hears about the
    // password.
    if (!isDigest(depositPwd)) return refuse('1001', '支付密码错误');
    // Written as a negation so that NaN is refused too: "abc" fails both comparisons. Zero and
    // negative amounts are refused, while the whole balance may be withdrawn.
    if (!(money > 0 && money <= story.account.balance)) return refuse('1002', '可提现余额不足');
    withdraw(story.account, money, cardId);
    return {};
  },
});
