import {isCompletePercent} from '../account/ReqQueryUserBriefInfo';

/** What the host knows about the user beyond the login record. */
export class EUser {
  static readonly hasTextsOnly = true;
  userId?: string;
  userName?: string;
  provinceName?: string;
  cityName?: string;
  riskAudit = '';
  examineType = '';
  examineNewType = '';
  verifyStatus = '';
  /** How complete the user's material is, such as "80%". */
  completePercent?: string;

  /** No risk review holds the user back. */
  isRiskAudit() {
    return ['', '4', '5'].includes(this.riskAudit);
  }

  isCompletePercent() {
    return isCompletePercent(this);
  }
}
