/*
 * Writes bank cards as text and picture, and finds out whether the carrier may be paid to one or
 * add one. `mayUseBank` asks the back end in two steps and stops at the first obstacle; adding a
 * card builds on it for the platform's own orders.
 */
import {http} from '../../../core/http/http';
import {Method} from '../../../core/Method';
import {RouterUrl} from '../../../core/navigation/RouterUrl';
import {RouterUtils} from '../../../core/navigation/RouterUtils';
import {load} from '../../widget/page/exchange';
import {
  type EBank,
  ReqCheckCarryUserAccount,
  ReqCheckReceiveUserInfo,
  ReqQueryBCACDictConfig,
} from './payRequests';

/**
 * A number that ends in 7013 gives '(7013)'; one of fewer than four digits is shown whole.
 */
const lastFour = ({bankCardNo}: EBank) => `(${bankCardNo.slice(-4)})`;

export const cardName = (card: EBank) => card.bankName + lastFour(card);
export const cardKind = (card: EBank) => `${card.cardType}${lastFour(card)}`;
export const cardLogo = ({logo}: EBank) => (logo ? http.imagUrl(logo) : 'order_bankpay');

const FACE =
  '应国家税务局要求，需要在个人中心完成人脸识别后方可选择银行卡结算，感谢你的支持和理解。\n 信息补录:个人中心->继续完善';
const UNDER_REVIEW = '您的补录资料正在审核中，我们将尽快审核完毕，请耐心等待';

/** Whether the carrier can be paid by his bank. If not, he has been told what stands in the way. */
export const mayUseBank = async (orderId?: string) => {
  const asked = {refused: 'host', indicator: 'host'} as const;
  const account = await load(undefined, new ReqCheckCarryUserAccount({orderId}), asked);
  if (!account) return false;
  // Just '0' lets him pass. '1' is told as debt, another value with the message of the answer.
  if (account.carryUserAccountFlag !== '0') {
    const isInDebt = account.carryUserAccountFlag === '1';
    Method.showDialogToast(isInDebt ? '您存在欠款，无法收款至银行卡' : account.resultMsg);
    return false;
  }

  const user = await load(undefined, new ReqCheckReceiveUserInfo({orderId}), asked);
  if (!user) return false;
  // Looked at before the state of his papers: '4' stops him even when `examineNewType` is '3'.
  if (user.userinfoFlag === '4') {
    Method.showDialogToast(FACE);
  } else if (user.examineNewType === '3') {
    return true;
  } else if (['2', '4'].includes(user.examineNewType)) {
    Method.showDialog({
      message: '您的资料还未完善，暂时无法选择银行卡结算，请您尽快完善',
      okText: '去完善',
      okAction: () => RouterUtils.skipRouter(RouterUrl.UserAuthentRouter),
    });
  } else {
    Method.showDialogToast(UNDER_REVIEW);
  }
  return false;
};

/** Opens the host's screen for a further card. Nothing is checked for an order of another system. */
export const addBankCard = async (orderId: string | undefined, isOfOtherSystem: boolean) => {
  // The operands run in order, so the last request goes out just when the carrier himself has
  // passed.
  const mayAdd =
    isOfOtherSystem ||
    ((await mayUseBank(orderId)) &&
      (await load(undefined, new ReqQueryBCACDictConfig({orderId}), {refused: 'host'})));
  if (mayAdd) void RouterUtils.skipRouter(RouterUrl.QuarroAddPersonBankRouter, {only: true});
};
