import {ResultData} from '../../../core/http/ResultData';
import {given, number, pagedService, service, text, texts} from '../../../core/http/service';

/** One application of the user to drive under contract, or the contract that came of it. */
export class SignIntentionForUser {
  relationId = '';
  /** "1": with the platform, "2": VIP, bound to a vehicle. */
  signType = '';
  auditStatus = '';
  submitIntentionTimeFormat = '';
  contractNo = '';
  /** Empty while there is only an application. */
  contractSignStatus = '';
  contractStatus = '';
  /** May be empty even for a contract; then the back end looks it up. */
  contractDocumentId = '';
  contractVersion = '';
  plateNumber = '';
  contractStartTimeFormat = '';
  contractEndTimeFormat = '';
  /** "0": an agreement that ends the contract waits for the user's signature. */
  terminationContractSignStatus = '';
}

export class GetSignIntentionForUser extends pagedService(
  'mms-app/platformContractCapacity/getSignIntentionForUser',
  {nowPage: number, pageSize: 10},
  SignIntentionForUser,
) {}

class ContractState extends ResultData {
  /** The user has applied to drive under contract. */
  isSubmitIntention?: boolean;
}

export class GetContractState extends service(
  'mms-app/platformContractCapacity/getContractState',
  {pageNum: 1, pageSize: 10},
  ContractState,
) {}

class DocumentId extends ResultData {
  documentId = '';
}

export class GetDocumentId extends service(
  'oms-app/carrier/esign/queryDocumentId',
  {contractNo: text, contractVersion: text},
  DocumentId,
) {}

/** Whether the contract can be signed now. */
export class GetDocumentTime extends service(
  'oms-app/carrier/esign/checkContractTime',
  {documentId: text},
  ResultData,
) {}

export class AddSignIntention extends service(
  'mms-app/platformContractCapacity/applyContract',
  {
    ...given('provinceCode', 'provinceName', 'cityCode', 'cityName', 'mobile'),
    ...texts('backupMobile'),
    ...given('residentPlace', 'operateRealName'),
  },
  ResultData,
) {}

export class SigningIntentionDetail extends ResultData {
  mobile = '';
  memberName = '';
  residentPlace = '';
  auditStatus = '';
  /** Why the application was audited as it was. */
  remark = '';
}

export class GetSignIntentionForUserDetail extends service(
  'mms-app/platformContractCapacity/getSigningIntentionDetail',
  {relationId: text},
  SigningIntentionDetail,
) {}
