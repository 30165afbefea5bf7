/*
 * Takes the user to the web page where the amount of a claim is signed for. Carriers and bosses
 * must first pass a check of their right to sign; other users go through the company signing.
 * Either way is a single step, run under the claim's key with the claim as its form.
 */
import {http} from '../../../core/http/http';
import {webPage} from '../../../core/http/webPage';
import {Method} from '../../../core/Method';
import {ReqQueryMemberSilentSignState} from '../../certification/identity/authRequests';
import {openSigning, signAsCompany} from '../../common/account/companySigning';
import {UserType} from '../../common/login/UserType';
import type {BaseCommPage} from '../../widget/page/BaseCommPage';
import {Run, type Step} from '../../widget/page/Run';
import {claimKey} from '../claims';
import type {RspQueryApplyListParams} from './claimLists';

type SignStep = Step<RspQueryApplyListParams>;

/** Leads the user to where he signs for the amount of his claim. */
export const confirmAmount = (page: BaseCommPage, claim: RspQueryApplyListParams) => {
  const isDriver = UserType.isCarrier() || UserType.isBoss();
  return Run.start(page, claimKey(claim.id), [isDriver ? signedByDriver : signedByCompany], claim);
};

/**
 * Without a reply the step ends with false. Only the state "0" goes on to signing: a reply that
 * lacks the state is refused just like one with "1".
 */
const signedByDriver: SignStep = async run => {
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
  return openSigning(base && webPage('contract', route, base), Method.openX5WebSignPickOfferPage);
};

/**
 * The user type is appended to the address that the company signing hands over, and is left empty
 * if the login has none.
 */
const signedByCompany: SignStep = run =>
  signAsCompany(run, run.form.documentId, address =>
    Method.openX5WebSignPickOfferPage(`${address}&userType=${Method.getLogin().userType ?? ''}`),
  );
