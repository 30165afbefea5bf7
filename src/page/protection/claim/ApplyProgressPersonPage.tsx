/*
 * Fills in what ClaimProgressPage leaves open for a claim about personal safety: the picture of
 * the stage, and one section of rows about the applicant and the accident. The base page loads the
 * claim and calls step and content once it is there. Both phone numbers of the applicant pass
 * through encryptPhoneNumber before they show.
 */
import {dateFormat} from '../../../core/utils/DateUtils';
import {encryptPhoneNumber} from '../../../core/utils/NumUtil';
import {Section} from '../../widget/Section';
import {type ClaimData, productNames, SAFETY} from '../claims';
import {ClaimProgressPage, handlerRows, isTaken} from './ClaimProgressPage';
import type {RspQueryApplyDetailParams} from './claimRequests';

declare module '../../../core/navigation/ScreenName' {
  interface ScreenData {
    ApplyProgressPersonPage: ClaimData;
  }
}

export class ApplyProgressPersonPage extends ClaimProgressPage {
  /**
   * States '2' and '3' give the second picture; a state that is not listed, such as '4', falls
   * back to the first.
   */
  protected step = (state: string) =>
    ['2', '3'].includes(state) ? 'insurance_person_step2' : 'insurance_person_step1';

  protected content = (claim: RspQueryApplyDetailParams) => (
    <Section
      rows={[
        {label: '申请人姓名：', value1: claim.applyName},
        {label: '申请人电话：', value1: encryptPhoneNumber(claim.applyMobile)},
        {label: '备用电话：', value1: encryptPhoneNumber(claim.applyMobileBackup)},
        {label: '事故时间：', value1: dateFormat(claim.occurrenceTime, 'YYYY-MM-DD HH:mm')},
        {label: '事故地点：', value1: claim.occurrencePlace},
        {label: '报案人与伤者关系：', value1: claim.reporterRelation},
        ...(isTaken(claim) ? handlerRows(claim) : []),
      ]}
      title={productNames[SAFETY]}
    />
  );
}
