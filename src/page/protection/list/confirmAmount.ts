import {UPDATE_NEEDED} from '../../../core/host/optional';
import {http} from '../../../core/http/http';
import {webPage} from '../../../core/http/webPage';
import {Method} from '../../../core/Method';
import {ReqQueryMemberSilentSignState} from '../../certification/identity/authRequests';
import {ReqGetTempToken} from '../../common/account/accountRequests';
import {companySigning} from '../../common/account/companySigning';
import {UserType} from '../../common/login/UserType';
import type {BaseCommPage} from '../../widget/page/BaseCommPage';
import {Run, type Step} from '../../widget/page/Run';
import {claimKey} from '../claims';
import type {RspQueryApplyListParams} from './claimLists';

type SignStep = Step<RspQueryApplyListParams>;

/** Leads the user to where he signs for the amount of his claim. */
export const confirmAmount = (page: BaseCommPage, claim: RspQueryApplyListParams) => {
  const isDriver = UserType.isCarrier() || UserType.isBoss();
  return Run.start(page, claimKey(claim.id), [isDriver ? signAsDriver : signAsCompany], claim);
};

const signAsDriver: SignStep = async run => {
  const reply = await run.query(new ReqQueryMemberSilentSignState({userId: Method.getLogin().userId}));
  if (!reply) return false;
  if (reply.data?.silentSignState !== '0') {
    return run.refuse({
      title: '无合同签署权限',
      msg: '当前用户无合同签署权限，可在【个人中心】申请电签授权',
    });
  }
  const base = http.webUrl();
  const route = `contract/contractedCapacity?documentId=${run.form.documentId}&appContract=1`;
  return openSigning(base && webPage('contract', route, base));
};

const signAsCompany: SignStep = async run => {
  const reply = await run.query(new ReqGetTempToken());
  if (!reply) return false;
  const token = reply.data?.token;
  if (!token) {
    Method.showToast(reply.getMsg() || '操作失败，请稍后重试！');
    return false;
  }
  const address = companySigning(run.form.documentId, token);
  return openSigning(address && `${address}&userType=${Method.getLogin().userType ?? ''}`);
};

const openSigning = (address?: string) => {
  if (address) Method.openX5WebSignPickOfferPage(address);
  else Method.showToast(UPDATE_NEEDED);
  return Boolean(address);
};
