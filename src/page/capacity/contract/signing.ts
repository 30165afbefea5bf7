import {UPDATE_NEEDED} from '../../../core/host/optional';
import {http} from '../../../core/http/http';
import {webPage} from '../../../core/http/webPage';
import {Method} from '../../../core/Method';
import {SafeJson} from '../../../core/utils/SafeJson';
import {TextUtils} from '../../../core/utils/TextUtils';
import {ReqFaceRecognitionV2} from '../../certification/identity/authRequests';
import {faceOrderOf} from '../../certification/identity/showFace';
import {takeFace} from '../../common/account/takeFace';
import {ReqGetTempToken} from '../../common/account/accountRequests';
import {companySigning} from '../../common/account/companySigning';
import {ReqQueryUserBriefInfo} from '../../common/account/ReqQueryUserBriefInfo';
import {UserType} from '../../common/login/UserType';
import type {Run, Step} from '../../widget/page/Run';
import {GetDocumentId, GetDocumentTime, type SignIntentionForUser} from './contractRequests';

/** The address of a contract's web page, which the host may keep for the day. */
export const contractPage = (route: string, documentId = '') => {
  const base = http.webUrl();
  const today = new Date().getDate();
  return base && webPage('contract', `contract/${route}?documentId=${documentId}`, base, today);
};

/** The document of a contract, looked up if need be. Undefined: the user knows that no answer came. */
export const documentOf = async (run: Run, contract: SignIntentionForUser) => {
  const {contractDocumentId, contractNo, contractVersion} = contract;
  if (contractDocumentId) return contractDocumentId;
  const reply = await run.query(new GetDocumentId({contractNo, contractVersion}));
  return reply && (reply.data?.documentId ?? '');
};

/** Leads the user to where he signs a contract, or the agreement that ends it. */
export const signed =
  (contract: SignIntentionForUser): Step =>
  async run => {
    const documentId = await documentOf(run, contract);
    if (documentId === undefined) return false;
    const isInTime = contract.contractDocumentId || (await run.load(new GetDocumentTime({documentId})));
    if (!isInTime) return false;
    return UserType.isCarrier() ? signAsCarrier(run, documentId) : signAsCompany(run, documentId);
  };

/** A driver signs for himself, so he shows his face first. */
const signAsCarrier = async (run: Run, documentId: string) => {
  const user = await run.load(new ReqQueryUserBriefInfo());
  if (!user) return false;
  const {memberName: idCardName = '', idCardNo = ''} = user;
  const answer = await takeFace(run, {idCardName, idCardNo});
  if (answer === undefined) return false;
  const {code, msg} = SafeJson.parseObject<{code: string; msg: string}>(answer);
  if (!TextUtils.equals(code, 200)) {
    Method.showToast(msg || '人脸识别失败');
    return false;
  }
  const check = new ReqFaceRecognitionV2({orderNo: faceOrderOf(answer), idCardName, idCardNo});
  const reply = await run.query(check, {lost: '人脸验证请求失败'});
  if (!reply) return false;
  if (!reply.isSuccess()) return run.refuse(reply.getMsg() || '人脸验证未通过');
  return openSigning(contractPage('contractedCapacity', documentId));
};

const signAsCompany = async (run: Run, documentId: string) => {
  const access = await run.load(new ReqGetTempToken());
  return access ? openSigning(companySigning(documentId, access.token)) : false;
};

const openSigning = (address?: string) => {
  if (address) Method.openTencentQianWebView(address);
  else Method.showToast(UPDATE_NEEDED);
  return Boolean(address);
};
