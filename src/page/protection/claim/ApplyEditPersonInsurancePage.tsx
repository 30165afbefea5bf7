/*
 * Lets the user change a personal safety claim: `StoredClaim` puts the filed values into the
 * draft, and `request` sends the edited ones back under the same claim id.
 */
import {Method} from '../../../core/Method';
import {type ClaimData, claimKey} from '../claims';
import {ReqEditSafetyAccident} from './claimRequests';
import {type PersonClaim, PersonClaimPage, reported} from './PersonClaimPage';
import {StoredClaim} from './StoredClaim';

declare module '../../../core/navigation/ScreenName' {
  interface ScreenData {
    ApplyEditPersonInsurancePage: ClaimData;
  }
}

/** Corrects a claim for personal safety that nobody has taken yet. */
export class ApplyEditPersonInsurancePage extends PersonClaimPage {
  /**
   * Stays above `key` and `stored`, which read it as they are initialised.
   */
  private item = this.getParams<ClaimData>().item ?? {};
  protected title = '修改申请';
  protected key = claimKey(this.item.id);
  protected stored = new StoredClaim(this, this.item, 'ApplyProgressPersonPage', claim =>
    this.draft.put(claim),
  );

  /**
   * The id and user come after the spread, so they win over fields of the same name in the claim.
   */
  protected request = (claim: PersonClaim) =>
    new ReqEditSafetyAccident({
      ...reported(claim),
      id: this.item.id ?? '',
      userId: Method.getLogin().userId,
    });
}
