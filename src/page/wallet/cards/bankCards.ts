import type {BaseResponse} from '../../../core/http/BaseResponse';
import type {PageList} from '../../../core/http/PageList';
import {ResultData} from '../../../core/http/ResultData';
import {pagedService, texts} from '../../../core/http/service';
import {TextUtils} from '../../../core/utils/TextUtils';

/** A bank card of the wallet. */
export class RsqBankList extends ResultData {
  static readonly hasTextsOnly = true;
  cid?: string;
  bankName?: string = '';
  /** "1": a debit card. */
  cardType?: string = '';
  bankCardNo?: string;
  logo?: string;
  /** "1": can be bound to the supervision account, "2": is bound. */
  bindState?: string;
  /** "1": verified. */
  status?: string;
}

/** Without an input it lists all cards of the user. */
export class ReqBankList extends pagedService(
  'pps-app/account/bankCard/queryBankPassportList',
  texts('queryBindFlag', 'channelType', 'queryAbcFlag', 'queryStatusFlag'),
  RsqBankList,
) {
  /** All cards come at once, however many pages the reply names. */
  override handleResponse({data}: BaseResponse<PageList<RsqBankList>>) {
    if (data) data.totalPage = 1;
  }
}

export const canBeBound = ({bindState}: RsqBankList) => TextUtils.equals(bindState, '1');
export const isBound = ({bindState}: RsqBankList) => TextUtils.equals(bindState, '2');
export const isVerified = ({status}: RsqBankList) => TextUtils.equals(status, '1');

/** What the button does that binds or unbinds the card. */
export const bindStateStr = (card: RsqBankList) => {
  if (canBeBound(card)) return '绑定';
  return isBound(card) ? '解除绑定' : '';
};

/** The badge of a bound card. */
export const bindStateImg = (card: RsqBankList) => (isBound(card) ? 'wallet_icon_4' : '');

/** 6217 0012 1002 4477 013 */
export const formatCardNumberV1 = (number?: string) => String(number ?? '').replace(/(\d{4})(?=\d)/g, '$1 ');

/** The last four digits of a card or phone. */
export const tailOf = (number?: string) => String(number ?? '').slice(-4);

const DEBIT = '借记卡';

/** Some banks name the kind themselves. */
export const cardTypeName = ({cardType = ''}: RsqBankList) =>
  TextUtils.equals(cardType, '1') ? DEBIT : cardType;

/** 中国农业银行 借记卡 （7013） */
export const cardLabel = ({bankName = '', cardType, bankCardNo}: RsqBankList) =>
  `${bankName} ${TextUtils.equals(cardType, '1') ? DEBIT : '储蓄卡'} （${tailOf(bankCardNo)}）`;
