import {http} from '../../../core/http/http';
import {webPage} from '../../../core/http/webPage';
import {Method} from '../../../core/Method';
import {ReqFaceRecognitionV2} from '../../certification/identity/authRequests';
import {openSigning, signAsCompany} from '../../common/account/companySigning';
import {ReqQueryUserBriefInfo} from '../../common/account/ReqQueryUserBriefInfo';
import {takeOwnFace} from '../../common/account/takeFace';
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
    return UserType.isCarrier()
      ? signAsCarrier(run, documentId)
      : signAsCompany(run, documentId, Method.openTencentQianWebView);
  };

/** A driver signs for himself, so he shows his face first. */
const signAsCarrier = async (run: Run, documentId: string) => {
  const user = await run.load(new ReqQueryUserBriefInfo());
  if (!user) return false;
  const {memberName: idCardName = '', idCardNo = ''} = user;
  const face = await takeOwnFace(run, {idCardName, idCardNo});
  if (!face) return false;
  const check = new ReqFaceRecognitionV2({...face, idCardName, idCardNo});
  const reply = await run.query(check, {lost: '人脸验证请求失败'});
  if (!reply) return false;
  if (!reply.isSuccess()) return run.refuse(reply.getMsg() || '人脸验证未通过');
  return openSigning(contractPage('contractedCapacity', documentId), Method.openTencentQianWebView);
};
