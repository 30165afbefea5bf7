import type {BaseResponse} from '../../../core/http/BaseResponse';
import {Method} from '../../../core/Method';
import {TextUtils} from '../../../core/utils/TextUtils';
import {tellLoss, tellRefusal} from '../../widget/page/exchange';
import {type Run, submit} from '../../widget/page/Run';
import {CodeDialog} from '../code/CodeDialog';
import {CodePurpose, sendVerifyCode} from '../code/sendVerifyCode';
import {ReqQuarroAuthenticaton} from './walletRequests';

interface DeviceAuthDialogProps {
  onClose: () => void;
  /** This phone may withdraw money from now on. */
  onSubmit: () => void;
}

/** The code that was sent last still holds. */
const STILL_VALID = 'MI300064';

interface DeviceCode {
  /** The press that needs the code. */
  run?: Run;
  /** Runs when the code was refused or lost, but not for a further tap while one is under way. */
  onFailed?: () => void;
}

/** True: the user has a code that holds, or gets it in a moment. */
export const sendDeviceCode = async ({run, onFailed}: DeviceCode) => {
  let isHeld = false;
  const failed = (reply?: BaseResponse<object>) => {
    isHeld = TextUtils.equals(reply?.getCode(), STILL_VALID);
    if (isHeld) return;
    onFailed?.();
    if (reply) tellRefusal(undefined, reply, 'toast');
  };
  const isNew = await sendVerifyCode({moduleType: CodePurpose.device}, failed, run);
  return isNew || isHeld;
};

/** Makes this phone the one from which the user withdraws money, with the code that he has been sent. */
export const DeviceAuthDialog = ({onClose, onSubmit}: DeviceAuthDialogProps) => {
  const register = async (verifyCode: string) => {
    const request = async () =>
      new ReqQuarroAuthenticaton({
        mobile: Method.getLogin().mobile ?? '',
        verifyCode,
        moduleType: CodePurpose.device,
        macAddress: await Method.getMacAddress(),
      }).request();
    const refused = (reply: BaseResponse<object>) => {
      onClose();
      tellRefusal(undefined, reply, 'toast');
    };
    // The next try to withdraw asks whether it is registered.
    const lost = () => {
      onClose();
      tellLoss();
    };
    if (!(await submit(undefined, 'device', request, {refused, lost}))) return;
    onClose();
    onSubmit();
  };

  return (
    <CodeDialog
      button="确定"
      digits={4}
      resend={() => sendDeviceCode({onFailed: onClose})}
      text="您当前的登录手机需要认证， 系统已给您注册手机号发送短信验证码， 完成验证后方可进行操作。"
      title="设备认证"
      onClose={onClose}
      onSubmit={code => void register(code)}
    />
  );
};
