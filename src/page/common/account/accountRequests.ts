import {ResultData} from '../../../core/http/ResultData';
import {service, text} from '../../../core/http/service';

class RspGetTempToken extends ResultData {
  token?: string;
}

/** A short-lived token that lets the host's web view open the contract-signing pages. */
export class ReqGetTempToken extends service(
  '/mms-app/mms/login/getTempToken',
  {tenantCode: 'KOVO', systemFlag: '34'},
  RspGetTempToken,
) {}

export class ReqQueryAvatarBorder extends service('mms-app/member/queryAvatarBorder', {}, ResultData) {}

export class ReqQueryAccount extends service(
  'pps-app/account/proxysettle/queryAccount',
  {subsidiaryId: '2'},
  ResultData,
) {}

/** The user's wallet account. */
export class BookInfo {
  static readonly hasTextsOnly = true;
  /** Empty while no account is open. */
  subsidiaryId?: string;
  /** The available balance. */
  depositMoney?: string;
  depositMoneyStr?: string;
  freezeMoneyStr?: string;
  bookNo?: string;
  bookName?: string;
  channelType?: string;
  /** "1" personal, "2" enterprise. */
  accountType?: string;
}

class RspGetPassportAccount extends ResultData {
  static nested = {bookInfo: BookInfo};
  bookInfo?: BookInfo;
}

export class ReqGetPassportAccount extends service(
  'pps-app/passport/account/getPassportAccount',
  // The service wants the field, but always empty.
  {subsidiaryId: '' as const, channelType: text},
  RspGetPassportAccount,
) {}
