import {EventBus} from '../../../core/EventBus';
import type {BaseResponse} from '../../../core/http/BaseResponse';
import {Method} from '../../../core/Method';
import type {BaseCommPage} from '../../widget/page/BaseCommPage';
import {type ExchangeOptions, isShown, load} from '../../widget/page/exchange';
import {type ClaimData, CLAIMS_CHANGED, PENDING} from '../claims';
import {ReqQueryApplyDetail, type RspQueryApplyDetailParams} from './claimRequests';

/**
 * The claim that the user wants to correct. One that was taken or cancelled meanwhile is not to be written over: it shows
 * in place of the form.
 */
export class StoredClaim {
  isLoaded = false;

  constructor(
    private readonly page: BaseCommPage,
    private readonly item: NonNullable<ClaimData['item']>,
    private readonly progress: 'ApplyProgressGoodPage' | 'ApplyProgressPersonPage',
    /** Puts the claim into the form, and renders that. */
    private readonly take: (claim: RspQueryApplyDetailParams) => void,
  ) {}

  async load() {
    const claim = await this.look();
    // The claim may have been asked for twice: the second answer must not undo what the user has changed.
    if (!claim || this.isLoaded) return;
    this.isLoaded = true;
    this.take(claim);
  }

  /** Loads how the claim stands now. */
  async look(options?: ExchangeOptions<BaseResponse<RspQueryApplyDetailParams>>) {
    const {page, item} = this;
    const {id, policyProductType} = item;
    const claim = await load(page, new ReqQueryApplyDetail({id, policyProductType}), options);
    if (!claim?.state || claim.state === PENDING) return claim;
    Method.showToast('该申请已被处理，不能再修改');
    EventBus.getInstance().fireEvent(CLAIMS_CHANGED, {});
    if (isShown(page)) page._openPageExit2(this.progress, {item});
    return undefined;
  }
}
