import {ResultData} from '../../../core/http/ResultData';
import {service, text} from '../../../core/http/service';
import {Method} from '../../../core/Method';

class RspMessageToken extends ResultData {
  /** Permits to set the password. It goes into no log. */
  token?: string;
}

export class ReqCheckCodeQuarro extends service(
  'pps-app/verifycode/checkVerifyCode',
  {moduleType: text, mobile: () => Method.getLogin().mobile ?? '', verifyCode: text, verifyCodeType: '1'},
  RspMessageToken,
) {}

/** `userPwd` is the MD5 digest of the six digits, which is as good as these. */
export class ReqSetPayPwd extends service(
  'pps-app/account/setPasswordWithToken',
  {userPwd: text, token: text},
  ResultData,
) {}

class RsqCheckSetPassword extends ResultData {
  isInfo?: string | number;
}

/** Whether the user has a pay password: `isInfo` is 1 then. */
export class ReqCheckSetPassword extends service(
  'pps-app/setting/pwd/queryIsSettingBookPwd',
  {},
  RsqCheckSetPassword,
) {}
