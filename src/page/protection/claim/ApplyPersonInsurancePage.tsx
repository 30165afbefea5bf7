/*
 * Supplies the inherited form for personal safety with the order's id and the request that files a
 * new claim.
 */
import type {NewClaimData} from './ApplyGoodInsurancePage';
import {ReqSubmitSafetyAccident} from './claimRequests';
import {type PersonClaim, PersonClaimPage, reported} from './PersonClaimPage';

declare module '../../../core/navigation/ScreenName' {
  interface ScreenData {
    ApplyPersonInsurancePage: NewClaimData;
  }
}

/** Files a claim for personal safety. */
export class ApplyPersonInsurancePage extends PersonClaimPage {
  /**
   * Set before `key`, which contains it: order "5" gives "new safety claim 5", distinct from
   * another order's key.
   */
  private orderId = this.getParams<NewClaimData>().item?.orderId ?? '';
  protected title = '发起申请';
  protected saveText = '确定';
  protected key = `new safety claim ${this.orderId}`;
  protected request = (claim: PersonClaim) =>
    new ReqSubmitSafetyAccident({...reported(claim), orderId: this.orderId});
}
