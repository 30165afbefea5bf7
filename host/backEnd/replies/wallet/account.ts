import {type Inputs, refuse, type Replies} from '../../reply';
import {trade} from '../../story/account';
import type {Story} from '../../story/Story';

const isDigest = (password: unknown) => /^[0-9a-f]{32}$/.test(String(password));

/** The wallet account: its password and what is paid out. */
export const walletAccountReplies = (story: Story): Replies => ({
  'mms-app/mms/verifyCode/sendVerifyCode': {},
  'pps-app/verifycode/checkVerifyCode': {token: 'b6d02f4c81e94d7f'},
  'pps-app/account/setPasswordWithToken': ({userPwd}: Inputs) =>
    isDigest(userPwd) ? {} : refuse('1001', '支付密码格式错误'),
  'pps-app/setting/pwd/queryIsSettingBookPwd': {isInfo: 1},
  'pps-app/passport/deposit/applyDepositConsignorTQ': ({depositMoney, depositPwd}: Inputs) => {
    const money = Number(depositMoney);
    if (!isDigest(depositPwd)) return refuse('1001', '支付密码错误');
    if (!(money > 0 && money <= story.account.balance)) return refuse('1002', '可提现余额不足');
    trade(story.account, -money, '提现');
    return {};
  },
});
