import {number, pagedService} from '../../../core/http/service';

/** Personal-safety protection that was bought with an order. The amounts come in the unit in which they are shown. */
export class SafetyService {
  /** "2": bought, "4": surrendered, "5": the purchase failed. */
  status = '';
  /** Of one that was bought. "1": it covers, "2": its cover is over. */
  policyStatus = '';
  policyNo = '';
  orderId = '';
  plateNumber = '';
  realGuaranteeFee = '';
  accidentalDeathInsuranceAmount = '';
  maximumCoverageAccidentalDisability = '';
  accidentalMedicalInsuranceAmount = '';
}

export class ReqPersonalSafetyList extends pagedService(
  'ams-app/security/personalSafetyQueryList',
  {nowPage: number, pageSize: 10},
  SafetyService,
) {}
