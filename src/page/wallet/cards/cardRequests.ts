import {ResultData} from '../../../core/http/ResultData';
import {service, text} from '../../../core/http/service';

class RspQueryBankCardNumber extends ResultData {
  /** Whole: it is only shown, and kept nowhere. */
  bankCardNumber?: string;
}

export class ReqQueryBankCardNumber extends service(
  'pps-app/account/bankCard/queryBankCardNumber',
  {cardId: ''},
  RspQueryBankCardNumber,
) {}

class RspQueryPaymentResult extends ResultData {
  /** "1", "2": not yet known, "3": the transfer has failed, "4": it was made, so that its amount can be entered. */
  status = '';
}

/** How far the small transfer is by which the bank verifies a card. */
export class ReqQueryPaymentResult extends service(
  'pps-app/account/bankCard/queryPaymentResult',
  {cardId: '', realName: ''},
  RspQueryPaymentResult,
) {}

/** Compares the amount that the user has received. */
export class ReqVerifyPaymentResult extends service(
  'pps-app/account/bankCard/verifyPaymentResult',
  {cardId: '', realName: '', validateAmt: text},
  ResultData,
) {}
