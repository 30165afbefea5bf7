import {ResultData} from '../../../core/http/ResultData';
import {number, pagedService, service, text} from '../../../core/http/service';

/** One protection of an order. */
class CargoInsuranceDto {
  static readonly hasTextsOnly = true;
  cargoName?: string;
  buyerType?: string;
  buyerTypeDesc?: string;
  /** "1": a claim can be filed now. */
  availableFlag?: string;
}

/** An order whose protection is running. */
export class RspQueryApplyAvailableListParams {
  static readonly hasTextsOnly = true;
  static nested = {
    cargoInsurance: CargoInsuranceDto,
    safetyInsurance: CargoInsuranceDto,
    freightInsurance: CargoInsuranceDto,
  };
  orderId = '';
  /** What was bought: the sum of 1 for cargo, 2 for personal safety and 4 for freight. */
  productType?: string;
  consignorName = '';
  cargoInsurance?: CargoInsuranceDto;
  safetyInsurance?: Pick<CargoInsuranceDto, 'availableFlag'>;
  freightInsurance?: Omit<CargoInsuranceDto, 'buyerType'>;
}

export class ReqQueryApplyAvailableList extends pagedService(
  'ams-app/policyAccident/queryApplyAvailableList',
  {nowPage: number, pageSize: 10},
  RspQueryApplyAvailableListParams,
) {}

/** A claim that was filed. */
export class RspQueryApplyListParams {
  /** Sent back as the service gave it, which may be as a number. */
  id?: string;
  policyProductType = '';
  orderId = '';
  cargoName = '';
  consignorName = '';
  buyerType = '';
  buyerTypeDesc = '';
  state = '';
  /** "1": the user has to confirm the amount that he gets. */
  showConfirmBtnFlag = '';
  /** "1": further photos or videos are asked for. */
  carrierSupplyState = '';
  /** What the user signs to confirm the amount. */
  documentId = '';
}

export class ReqQueryApplyList extends pagedService(
  'ams-app/policyAccident/queryApplyList',
  // "1" for open claims, "2" for finished ones.
  {tabFlag: text, nowPage: number, pageSize: 10},
  RspQueryApplyListParams,
) {}

export class ReqCancelApply extends service(
  '/ams-app/policyAccident/cancelApply',
  {id: text, productType: text},
  ResultData,
) {}
