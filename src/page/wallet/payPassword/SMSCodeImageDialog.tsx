import {http} from '../../../core/http/http';
import {CaptchaView} from '../../pick/check/CaptchaView';

interface SMSCodeImageDialogProps {
  mobile?: string;
  cancel: () => void;
  confirm: (imageCode: string) => void;
}

/** The service may ask for the digits of a picture before it sends a further code. */
export const SMSCodeImageDialog = ({mobile = '', cancel, confirm}: SMSCodeImageDialogProps) => (
  <CaptchaView
    address={() =>
      `${http.url()}/mms-app/mms/verifyCode/getImageVerifyCode?mobile=${mobile}&time=${Date.now()}`
    }
    callback={confirm}
    maxLength={8}
    title="请输入图形验证码"
    onCancel={cancel}
  />
);
