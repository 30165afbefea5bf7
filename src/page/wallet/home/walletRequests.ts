import {ResultData} from '../../../core/http/ResultData';
import {number, optional, pagedService, service, text} from '../../../core/http/service';
import type {Class} from '../../../core/utils/objectMapper';

/** A bank that keeps supervision accounts. */
export class BankChannel extends ResultData {
  static readonly hasTextsOnly = true;
  /** "1": China Merchants Bank, "2": Agricultural Bank of China. */
  channelType?: string;
  channelCode?: string;
  channelName?: string;
  logo?: string;
  /** "1": the bank with which the wallet works. */
  isDefault?: string;
}

export class ReqBankChannel extends pagedService(
  'pps-app/passport/account/getBankChannel',
  {subsidiaryId: optional(text)},
  BankChannel,
) {}

/** How far the user's supervision account is. */
export class MerchantRegisterInfo {
  static readonly hasTextsOnly = true;
  /** "0" not opened, "1" under review, "2" open, "3" refused, "4" and "5" the bank has not got the papers. */
  status?: string;
  /** "1": there is an application, and with it a wallet account. */
  applyRegisterFlag?: string;
  /** Why it was refused. */
  respMsg?: string;
  /** How the bank verifies a card: "2" by a small transfer, else by a code. */
  registerType?: string;
}

class RspQueryMerchantRegisterInfo extends ResultData {
  merchantRegisterInfo?: MerchantRegisterInfo;
  static nested: Record<string, Class<object>> = {merchantRegisterInfo: MerchantRegisterInfo};
}

export class ReqQueryMerchantRegisterInfo extends service(
  'pps-app/passport/merchantRegister/queryMerchantRegisterInfo',
  {subsidiaryId: ''},
  RspQueryMerchantRegisterInfo,
) {}

/** Into which an enterprise pays to top up its wallet. */
export class RspRechargeAccountInfo extends ResultData {
  accountName?: string;
  accountNo?: string;
  bankSubName?: string;
}

export class ReqRechargeAccountInfo extends service(
  'pps-app/passport/account/getRechargeAccountInfo',
  {channelType: text},
  RspRechargeAccountInfo,
) {}

/** Whether this phone is the one from which the user may withdraw money. */
export class ReqCheckSameDevice extends service(
  'pps-app/account/deposit/checkSameDevice',
  {macAddress: text, udid: text},
  ResultData,
) {}

/** Registers this phone as that one, with the code that was sent. */
export class ReqQuarroAuthenticaton extends service(
  'mms-app/mms/financeDevice/checkVerifyCodeAndUpdateFinanceDevice',
  {
    mobile: text,
    verifyCode: text,
    moduleType: text,
    macAddress: text,
    udid: optional(text),
    verifyCodeType: '1',
  },
  ResultData,
) {}

/** Sends the user's papers to the bank again. */
export class ReqMerchantRegisterUploadFile extends service(
  'pps-app/passport/merchantRegister/uploadFile',
  {subsidiaryId: '', channelType: number},
  ResultData,
) {}

/** Whether the user may open an online account at the Agricultural Bank now. */
export class ReqGetCurrentOpenRecord extends service(
  'pps-app/passport/abc/getCurrentOpenRecord',
  {},
  ResultData,
) {}
