import {useRef} from 'react';
import type {BaseResponse} from '../../../core/http/BaseResponse';
import {Method} from '../../../core/Method';
import {openPage} from '../../../core/navigation/openPage';
import {submit} from '../../widget/page/Run';
import {ReqABCApply, ReqABCGetVerifyAccount} from './openingRequests';

/** What must not happen twice to the supervision account. */
export const ACCOUNT = 'account';

interface Proof {
  /** The code that the bank has sent. */
  verificationCode?: string;
  /** Or the small amount that it has paid in. */
  randomAmount?: string;
}

const UNKNOWN = '网络异常，暂时无法确认开户申请是否已提交。请先在结算舟首页查看开户状态。';

/**
 * The bank verifies the user, and with that the account is applied for. Who is verified stays so: after a refused
 * application a further press sends that alone.
 */
export const useApplication = (onClose: () => void, refused: (reply: BaseResponse<object>) => void) => {
  const isVerified = useRef(false);
  // The wallet home, which lies beneath, knows how far it has got.
  const lost = () => {
    onClose();
    Method.showDialogToast(UNKNOWN);
  };
  return async (proof: Proof) => {
    if (!isVerified.current) {
      const verified = await submit(undefined, ACCOUNT, new ReqABCGetVerifyAccount(proof), {refused, lost});
      if (!verified) return;
      isVerified.current = true;
    }
    if (!(await submit(undefined, ACCOUNT, new ReqABCApply(), {refused: 'toast', lost}))) return;
    onClose();
    openPage('ABCApplySuccessPage');
  };
};
