import {ResultData} from '../../../core/http/ResultData';
import {service, text, texts} from '../../../core/http/service';

class RespABCPreCheck extends ResultData {
  /** The card or phone with which the bank still has to verify the user. It goes into no log. */
  bindCardNoOrMobile?: string;
}

/** How far the user is on the way to his supervision account: its result code tells. */
export class ReqABCPreCheck extends service(
  '/pps-app/passport/merchantRegister/preCheck',
  {},
  RespABCPreCheck,
) {}

class RespAbcVerifyType extends ResultData {
  /** "2": by a small transfer, else by a code. */
  verifyType?: string;
}

export class ReqQueryAbcVerifyType extends service(
  'pps-app/passport/merchantRegister/queryAbcVerifyType',
  {},
  RespAbcVerifyType,
) {}

/** Binds the card, and has the bank verify it. */
export class ReqABCBindBankCard extends service(
  '/pps-app/passport/merchantRegister/bindBankCard',
  {cardId: '', mobile: text},
  ResultData,
) {}

export class ReqABCGetVerificationCode extends service(
  '/pps-app/passport/merchantRegister/getVerificationCode',
  {mobile: ''},
  ResultData,
) {}

/** Either the code or the amount of the transfer. */
export class ReqABCGetVerifyAccount extends service(
  '/pps-app/passport/merchantRegister/verifyAccount',
  texts('verificationCode', 'randomAmount'),
  ResultData,
) {}

export class ReqABCApply extends service(
  '/pps-app/passport/merchantRegister/apply',
  {channelType: '2'},
  ResultData,
) {}
