import {useRef} from 'react';
import {Method} from '../../../core/Method';
import {openPage} from '../../../core/navigation/openPage';
import {REFUSED} from '../../../core/words';
import type {BaseCommPage} from '../../widget/page/BaseCommPage';
import {Run, type Step} from '../../widget/page/Run';
import {useStillOpen} from '../../widget/page/useStillOpen';
import {ACCOUNT, accountChanges} from './account';
import {ReqABCApply, ReqABCGetVerifyAccount} from './openingRequests';

interface Proof {
  /** The code that the bank has sent. */
  verificationCode?: string;
  /** Or the small amount that it has paid in. */
  randomAmount?: string;
}

interface ApplicationDialog {
  page: BaseCommPage;
  onClose: () => void;
  /** Tells why the bank does not accept the proof. */
  refused: (reason: string) => void;
}

const UNKNOWN = '网络异常，暂时无法确认开户申请是否已提交。请先在结算舟首页查看开户状态。';

/**
 * The bank verifies the user, and with that the account is applied for, unless he has closed the dialog meanwhile. A
 * user who is verified stays so: after a refused application a further press sends that alone.
 */
export const useApplication = ({page, onClose, refused}: ApplicationDialog) => {
  const stillOpen = useStillOpen();
  const isVerified = useRef(false);
  // The wallet home, which lies beneath, knows how far it has got.
  const lost = () => {
    onClose();
    accountChanges.tell();
    Method.showDialogToast(UNKNOWN);
  };

  const verified: Step<Proof> = async run => {
    if (isVerified.current) return true;
    const reply = await run.send(new ReqABCGetVerifyAccount(run.form), {lost, done: ''});
    if (!reply) return false;
    isVerified.current = reply.isSuccess();
    const told = reply.getMsg();
    const isOpen = await stillOpen();
    if (!isOpen) Method.showToast(reply.isSuccess() ? '银行验证已通过，开户申请尚未提交' : told);
    else if (!reply.isSuccess()) refused(told || REFUSED);
    else if (told) Method.showToast(told);
    return isOpen && reply.isSuccess();
  };

  const applied: Step<Proof> = async run => {
    if (!(await run.submit(new ReqABCApply(), {refused: 'toast', lost}))) return false;
    onClose();
    openPage('ABCApplySuccessPage');
    return true;
  };

  return (proof: Proof) => void Run.start(page, ACCOUNT, [verified, applied], proof);
};
