import {Method} from '../../../core/Method';
import {ResultData} from '../../../core/http/ResultData';
import {number, pagedService, service, text} from '../../../core/http/service';

/** What the screens of a signed contract are opened with. */
export interface ContractData {
  documentId?: string;
  contractNo?: string;
  contractVersion?: string;
}

export class QuerySignedCarrierContractInfo extends service(
  'oms-app/carrier/esign/querySignedCarrierContractDetail',
  {documentId: text},
  ResultData,
) {}

/** Sums in yuan. */
export class Margin extends ResultData {
  depositUpperLimitMoney = '';
  payedDepositMoney = '';
  waitPayedDepositMoney = '';
}

export class GetMargin extends service(
  'ams-app/deposit/queryPlatformDeposit',
  {
    customerId: () => Method.getLogin().customerId,
    userId: () => Method.getLogin().userId,
    contractNo: text,
    contractVersion: text,
  },
  Margin,
) {}

/** What came of one cycle of the contract; sums in yuan. */
class AchievedContractLoopDto {
  minimumGuaranteeFreight = '';
  settleGuaranteeFreight = '';
  completedFreight = '';
  pendingGuaranteeFreight = '';
  actualReissueCouponMoney = '';
  /** "0": the coupons of the compensation are still to come. */
  couponIssueState = '';
}

export class AchievedContractLoopDtos {
  static nested = {detail: AchievedContractLoopDto};
  cycleTime = '';
  /** "0": the cycle runs, "1": it is over. */
  status = '';
  detail = new AchievedContractLoopDto();
}

export class QueryAchievedContractLoop extends pagedService(
  'oms-app/signCapacity/cycleList',
  {contractNo: text, nowPage: number, pageSize: 10},
  AchievedContractLoopDtos,
) {}

/** One breach of the contract, and what it costs in yuan. */
export class DefaultMoneyDto {
  id = '';
  /** "1" for the first one. */
  numberOfDefaults = '';
  defaultMoney = '';
}

export class DefaultMoney extends ResultData {
  static nested = {rootArray: DefaultMoneyDto};
  defaultCountTotal = '';
  defaultMoneyTotal = '';
  rootArray: DefaultMoneyDto[] = [];
}

export class QueryDefaultMoneyList extends service(
  'oms-app/signCapacity/defaultMoneyInfo',
  {userId: text, contractNo: text},
  DefaultMoney,
) {}

export class DefaultFileDto {
  /** "1": a picture, "2": a recording. */
  fileType = '';
  fileUrl = '';
  recordName = '';
}

export class DefaultMoneyDetailDto {
  static nested = {defaultFileDtos: DefaultFileDto};
  defaultMoney = '';
  defaultReason = '';
  numberOfDefaults = '';
  defaultTime = '';
  defaultFileDtos: DefaultFileDto[] = [];
}

class DefaultMoneyDetail extends ResultData {
  static nested = {data: DefaultMoneyDetailDto};
  data = new DefaultMoneyDetailDto();
}

export class QueryDefaultMoneyListDetailInfo extends service(
  'oms-app/signCapacity/defaultMoneyDetail',
  {userId: text, defaultId: text},
  DefaultMoneyDetail,
) {}
