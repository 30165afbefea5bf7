/*
 * Lets the user change a cargo or freight claim that was filed before. `StoredClaim` hands the
 * filed values to the draft, the inherited page edits them, and `request` turns the result into
 * the call that fits the claim's product.
 */
import {Method} from '../../../core/Method';
import {type ClaimData, claimKey, FREIGHT} from '../claims';
import {type CargoClaim, CargoClaimPage} from './CargoClaimPage';
import {
  getApplyType,
  type PolicyExtendAttachmentsDto,
  ReqEditCargoAccident,
  ReqEditFreightAccident,
} from './claimRequests';
import {StoredClaim} from './StoredClaim';

declare module '../../../core/navigation/ScreenName' {
  interface ScreenData {
    ApplyEditGoodInsurancePage: ClaimData;
  }
}

/** Corrects a claim for cargo or freight that nobody has taken yet. */
export class ApplyEditGoodInsurancePage extends CargoClaimPage {
  /**
   * Must come first: `key` and `stored` read the item while the fields are being set.
   */
  private item = this.getParams<ClaimData>().item ?? {};
  protected title = '修改申请';
  protected key = claimKey(this.item.id);
  protected stored = new StoredClaim(this, this.item, 'ApplyProgressGoodPage', claim =>
    // An unknown kind is asked for.
    this.draft.put({...claim, applyType: getApplyType(claim.applyType) && claim.applyType}),
  );

  /**
   * Keeps the other fields of each video but empties its `fileUrl`, working on copies.
   */
  protected takeVideos = (videos: PolicyExtendAttachmentsDto[]) =>
    this.draft.put({videoList: videos.map(video => ({...video, fileUrl: ''}))});

  /**
   * Any product type other than freight, even a missing one, is sent as a cargo claim.
   */
  protected request = (claim: CargoClaim) => {
    const Request = this.item.policyProductType === FREIGHT ? ReqEditFreightAccident : ReqEditCargoAccident;
    return new Request({
      ...claim,
      id: this.item.id ?? '',
      userId: Method.getLogin().userId,
    });
  };
}
