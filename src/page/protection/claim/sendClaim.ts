import {EventBus} from '../../../core/EventBus';
import {Method} from '../../../core/Method';
import type {ResultData} from '../../../core/http/ResultData';
import type {BaseResponse} from '../../../core/http/BaseResponse';
import type {BaseCommPage} from '../../widget/page/BaseCommPage';
import {type Exchange, type ExchangeOptions, isShown, load} from '../../widget/page/exchange';
import {finish} from '../../widget/page/finish';
import {submit} from '../../widget/page/Run';
import {type ClaimData, CLAIMS_CHANGED, PENDING} from '../claims';
import {ReqQueryApplyDetail, type RspQueryApplyDetailParams} from './claimRequests';

/** Files a claim or changes one, once, and closes the form. */
export const sendClaim = async (
  page: BaseCommPage,
  key: string,
  claim: Exchange<BaseResponse<ResultData>>,
) => {
  const done = await submit(page, key, claim, {refused: 'toast'});
  if (done) finish(page, {say: done.resultMsg || '提交成功', event: CLAIMS_CHANGED, payload: {}});
  // Only the lists then tell how the claim stands.
  else EventBus.getInstance().fireEvent(CLAIMS_CHANGED, {});
  return Boolean(done);
};

/**
 * The claim that the user wants to correct. One that was taken or cancelled meanwhile is not to be written over: it shows
 * in place of the form.
 */
export const loadPending = async (
  page: BaseCommPage,
  {item = {}}: ClaimData,
  progress: 'ApplyProgressGoodPage' | 'ApplyProgressPersonPage',
  options?: ExchangeOptions<BaseResponse<RspQueryApplyDetailParams>>,
) => {
  const {id, policyProductType} = item;
  const claim = await load(page, new ReqQueryApplyDetail({id, policyProductType}), options);
  if (!claim?.state || claim.state === PENDING) return claim;
  Method.showToast('该申请已被处理，不能再修改');
  EventBus.getInstance().fireEvent(CLAIMS_CHANGED, {});
  if (isShown(page)) page._openPageExit2(progress, {item});
  return undefined;
};
