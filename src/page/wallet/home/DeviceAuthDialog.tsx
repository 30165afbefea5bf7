import {useEffect, useEffectEvent, useState} from 'react';
import type {BaseResponse} from '../../../core/http/BaseResponse';
import {Method} from '../../../core/Method';
import {TextUtils} from '../../../core/utils/TextUtils';
import {tellLoss, tellRefusal} from '../../widget/page/exchange';
import {submit} from '../../widget/page/Run';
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

/** Makes this phone the one from which the user withdraws money. It shows once a code is on its way to him. */
export const DeviceAuthDialog = ({onClose, onSubmit}: DeviceAuthDialogProps) => {
  const [isSent, setSent] = useState(false);

  /** Closes only for an answer: a further tap while one is under way gets none. */
  const send = async () => {
    let isHeld = false;
    const isNew = await sendVerifyCode({moduleType: CodePurpose.device}, reply => {
      isHeld = TextUtils.equals(reply?.getCode(), STILL_VALID);
      if (isHeld) return;
      onClose();
      if (reply) tellRefusal(undefined, reply, 'toast');
    });
    return isNew || isHeld;
  };
  const begin = useEffectEvent(() => void send().then(setSent));
  useEffect(() => begin(), []);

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

  if (!isSent) return null;
  return (
    <CodeDialog
      button="确定"
      digits={4}
      resend={send}
      text="您当前的登录手机需要认证， 系统已给您注册手机号发送短信验证码， 完成验证后方可进行操作。"
      title="设备认证"
      onClose={onClose}
      onSubmit={code => void register(code)}
    />
  );
};
