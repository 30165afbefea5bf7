/*
 * Declares the requests about claims and the shapes of their answers. A call of service takes a
 * path, a table of the fields to send and the class of the reply, and gives the base class that
 * each request extends. Groups of fields are spread into several tables, so a change to one group
 * alters every request that uses it.
 */
import {ResultData} from '../../../core/http/ResultData';
import {given, list, number, service, text, texts} from '../../../core/http/service';
import {FREIGHT} from '../claims';

/** A photo or a video of a claim. */
export interface PolicyExtendAttachmentsDto {
  fileName?: string;
  fileUrl?: string;
  filePath?: string;
}

/** A claim as it is stored. */
export class RspQueryApplyDetailParams extends ResultData {
  /**
   * StoredClaim lets a claim be corrected while this is PENDING, and also when it is empty.
   */
  state = '';
  applyType = '';
  applyTypeDesc = '';
  applyName = '';
  applyMobile = '';
  applyMobileBackup = '';
  occurrenceTime = '';
  occurrencePlace = '';
  /** How the reporter stands to the injured person. */
  reporterRelation = '';
  handlerName = '';
  handlerPhone = '';
  claimStateDesc = '';
  imageList: PolicyExtendAttachmentsDto[] = [];
  videoList: PolicyExtendAttachmentsDto[] = [];
  supplyRemark = '';
  supplyImageList: PolicyExtendAttachmentsDto[] = [];
  supplyVideoList: PolicyExtendAttachmentsDto[] = [];
}

export class ReqQueryApplyDetail extends service(
  '/ams-app/policyAccident/queryApplyDetail',
  {id: text, policyProductType: text},
  RspQueryApplyDetailParams,
) {}

/**
 * The position decides the code, so a new kind belongs at the end: put in front, it would shift
 * the meaning of codes already stored.
 */
export const applyTypes = ['交通事故', '自然灾害', '盗抢/其他'];

/** The kinds of accident have codes from "1". */
export const getApplyType = (code: string) => applyTypes[Number(code) - 1] ?? '';
/**
 * An unknown name has index -1, and -1 + 1 is 0, which || turns into ''. The last kind has index 2
 * and gives '3'.
 */
export const getApplyCode = (type: string) => String(applyTypes.indexOf(type) + 1 || '');

class RspQueryInsuranceTypeAvailableParams extends ResultData {
  /** 1: a claim on it can be filed. */
  data?: {cargoInsurance?: number | string; freightInsurance?: number | string};
}

export class ReqQueryInsuranceTypeAvailable extends service(
  '/ams-app/policyAccident/queryInsuranceTypeAvailable',
  {orderId: text},
  RspQueryInsuranceTypeAvailableParams,
) {}

/**
 * These groups stand above the classes that use them because an extends clause is evaluated as
 * soon as the module loads.
 */
const applicant = {...given('applyName', 'applyMobile'), ...texts('applyMobileBackup')};
const accident = given('occurrenceTime', 'occurrencePlace');
const files = {imageList: list<PolicyExtendAttachmentsDto>(), videoList: list<PolicyExtendAttachmentsDto>()};

/**
 * The kind is declared as a number here, so the '1' of the form goes out as 1; the corrections
 * below send it as the text '1'.
 */
export class ReqSubmitMultiInsuranceAccident extends service(
  '/ams-app/policyAccident/submitMultiInsuranceAccident',
  {orderId: text, applyType: number, insuranceTypes: list<number>(), ...applicant, ...accident, ...files},
  ResultData,
) {}

/**
 * Cargo and freight are corrected with the same fields and differ only in the path.
 */
const correctedGoods = {...given('id', 'userId', 'applyType'), ...applicant, ...accident, ...files};

export class ReqEditCargoAccident extends service(
  '/ams-app/policyAccident/editCargoAccident',
  correctedGoods,
  ResultData,
) {}

export class ReqEditFreightAccident extends service(
  '/ams-app/policyAccident/editFreightAccident',
  correctedGoods,
  ResultData,
) {}

const reporter = given('reporterName', 'reporterMobile', 'reporterRelation');

/**
 * Unlike the claims for goods, this one carries neither photos nor videos.
 */
export class ReqSubmitSafetyAccident extends service(
  '/ams-app/policyAccident/submitSafetyAccident',
  {orderId: text, ...applicant, ...reporter, ...accident},
  ResultData,
) {}

export class ReqEditSafetyAccident extends service(
  '/ams-app/policyAccident/editSafetyAccident',
  {...given('id', 'userId'), ...applicant, ...reporter, ...accident},
  ResultData,
) {}

/** Further photos and videos that were asked for. */
export const supplyInfo = (policyProductType?: string) =>
  policyProductType === FREIGHT ? ReqSupplyFreight : ReqSupplyInfo;

/**
 * A plain value in the table is sent as it stands: supplySource goes out as 2 although the page
 * does not pass it.
 */
const supply = {id: text, ...files, supplySource: 2};

/**
 * May stand below supplyInfo, which reads the two classes only when it is called, after the module
 * has loaded.
 */
class ReqSupplyInfo extends service('/ams-app/policyAccident/supplyInfo', supply, ResultData) {}

class ReqSupplyFreight extends service(
  '/ams-app/policyAccident/supplyFreightAccidentInfo',
  supply,
  ResultData,
) {}
