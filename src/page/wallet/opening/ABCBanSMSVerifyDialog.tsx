/*
 * Asks for the six digits of a bank's text message and passes them to useApplication, which
 * carries out the verification and what follows it. The dialog itself keeps no state: CodeDialog
 * collects the digits, and resend asks for a new message to the same phone.
 */
import {DialogNewBuilder} from '../../../core/overlay/DialogNewBuilder';
import type {BaseCommPage} from '../../widget/page/BaseCommPage';
import {tellLoss} from '../../widget/page/exchange';
import {submit} from '../../widget/page/Run';
import {tailOf} from '../cards/bankCards';
import {CodeDialog} from '../code/CodeDialog';
import {ReqABCGetVerificationCode} from './openingRequests';
import {useApplication} from './useApplication';

interface ABCBanSMSVerifyDialogProps {
  page: BaseCommPage;
  /** The number that the bank has on record. */
  phone?: string;
  onClose: () => void;
}

/** The bank verifies the user by a code that it has sent. */
export const ABCBanSMSVerifyDialog = ({page, phone, onClose}: ABCBanSMSVerifyDialogProps) => {
  const apply = useApplication({
    page,
    onClose,
    // The reason gets a dialog of its own, over the code dialog.
    refused: reason => {
      new DialogNewBuilder().setTitle('提示').setMsg(reason).setRightTxt('我知道了').show();
    },
  });
  const resend = async () => {
    const lost = () => tellLoss();
    const request = new ReqABCGetVerificationCode({mobile: phone});
    // CodeDialog gets a plain true or false: a submit that yields nothing counts as not sent
    // again.
    return Boolean(await submit(undefined, 'bank code', request, {lost}));
  };
  return (
    <CodeDialog
      button="提交验证"
      digits={6}
      resend={resend}
      text={`监管银行已向您尾号 [${tailOf(phone)}] 的手机号发送了一条短信验证码，请查收并输入下方框内，以完成身份验证`}
      title="输入短信验证码"
      onClose={onClose}
      onSubmit={verificationCode => apply({verificationCode})}
    />
  );
};
