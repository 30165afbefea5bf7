/*
 * Checks whether a withdrawal may begin, as a chain of steps handed to Run in the order device,
 * card, pay password, page. A gate gives true to let the next one go on and false to end the run.
 * Where something is missing, the device is registered inside the run, while a missing card or
 * password sends the user elsewhere and ends it, so he has to press again afterwards.
 */
import {Method} from '../../../core/Method';
import {openPage} from '../../../core/navigation/openPage';
import {TextUtils} from '../../../core/utils/TextUtils';
import type {BaseCommPage} from '../../widget/page/BaseCommPage';
import {Run, type Step} from '../../widget/page/Run';
import {addCard} from '../cards/addCard';
import {ReqBankList} from '../cards/bankCards';
import {ReqCheckSetPassword} from '../payPassword/passwordRequests';
import {WITHDRAWAL} from '../withdrawal/withdraw';
import {DeviceAuthDialog, sendDeviceCode} from './DeviceAuthDialog';
import {lastWallet} from './loadWallet';
import {ReqCheckSameDevice} from './walletRequests';

/** Opens the withdrawal, if the user may make one. While an earlier one is on its way, it says so instead. */
export const goToWithdrawal = (page: BaseCommPage) =>
  Run.start(page, WITHDRAWAL, [checkSameDevice, checkBindBank, checkPayPassWord, enter]);

const checkSameDevice: Step = async run => {
  const {udid} = Method.getLogin();
  const macAddress = await Method.getMacAddress();
  const reply = await run.query(new ReqCheckSameDevice({macAddress, udid}));
  // Without a reply the run ends here, and a success passes the gate at once. A refusal falls
  // through to registering the phone by a code.
  if (!reply || reply.isSuccess()) return Boolean(reply);
  if (!(await sendDeviceCode({run}))) return false;
  const isRegistered = await run.askView<boolean>(give => (
    <DeviceAuthDialog onClose={give} onSubmit={() => give(true)} />
  ));
  // Closing the dialog also answers the question, through onClose, so nothing but the explicit
  // true of onSubmit counts as registered.
  return isRegistered === true;
};

const checkBindBank: Step = async run => {
  const {channel, account} = lastWallet();
  const reply = await run.query(new ReqBankList({channelType: channel?.channelType}));
  if (!reply) return false;
  // A refused list and an empty one are treated alike: both lead to the offer to add a card.
  if (reply.isSuccess() && reply.data.rootArray?.length) return true;
  const adds = await run.ask({
    title: '未绑卡提示',
    msg: '绑卡后可用于资金的提现和结算',
    cancel: '取消',
    ok: '去绑卡',
  });
  if (adds) addCard(TextUtils.equals(account?.accountType, 1) ? 'person' : 'company');
  return false;
};

const checkPayPassWord: Step = async run => {
  const reply = await run.query(new ReqCheckSetPassword());
  if (!reply) return false;
  if (reply.isSuccess() && TextUtils.equals(reply.data.isInfo, 1)) return true;
  const sets = await run.ask({
    title: '还未设置支付密码',
    msg: '提现至银行卡需要确认支付密码，您还未设置支付密码',
    cancel: '取消',
    ok: '去设置',
  });
  if (sets) openPage('SettingPayPasswordOne');
  return false;
};

/** With the balance as it is known by now: it may have come since the press. */
const enter: Step = run => {
  const {account, channel} = lastWallet();
  if (!account) return run.refuse('钱包信息加载失败，请重新加载后再提现');
  return run.open('WithdrawalPage', {passportAccount: account, channelType: channel?.channelType});
};
