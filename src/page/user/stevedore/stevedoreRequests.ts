import {ResultData} from '../../../core/http/ResultData';
import {list, number, pagedService, service, text} from '../../../core/http/service';

/** A claim for the loading and unloading fee that a driver has paid. */
export class ESteveDoreDeatilRsp extends ResultData {
  orderId = '';
  plateNo?: string;
  createdTime?: string;
  state?: string;
  /** In yuan, as the driver typed it. */
  money = '';
  remark = '';
  /** Photos of the receipts. */
  urlArr: string[] = [];
}

export class ReqQueryHandlingChargesDetail extends service(
  'oms-app/order/loadpay/queryHandlingChargesDetail',
  {detailId: text},
  ESteveDoreDeatilRsp,
) {}

/** Whether a fee can be claimed for the waybill: only the outcome is read. */
export class ReqQueryCargoList extends service(
  'oms-app/order/loadpay/queryCargoList',
  {nowPage: 1, pageSize: 10, orderId: text},
  ResultData,
) {}

export class ReqCarrierAddLoadPay extends service(
  'oms-app/order/loadpay/carrierAddLoadPay',
  {
    orderId: text,
    /** The claim that this one corrects, or ''. */
    detailId: text,
    pictureUrlJsonArray: list<string>(),
    remark: text,
    money: text,
  },
  ResultData,
) {}

/** A row of the list of claims. */
export class FeeClaim {
  detailId?: string;
  orderId?: string;
  /** "1": not yet audited, "2": approved, "3": rejected. */
  state?: string;
  /** "1": the truck carries further orders. */
  LTLOrderFlag?: string;
  plateNumber?: string;
  money?: string;
  createdTime?: string;
}

export class ReqFeeClaims extends pagedService(
  'oms-app/order/loadpay/selectList',
  {nowPage: number, pageSize: 10},
  FeeClaim,
) {}

export class FeeAudit {
  orderId?: string;
  /** "2": approved, "3": rejected. */
  examineResult?: string;
  /** "1": the platform, "2": the shipper. */
  examineRoleType?: string;
  money?: string;
  examineTime?: string;
  examineOpinion?: string;
}

export class ReqFeeAudits extends pagedService(
  'oms-app/order/loadpay/queryCarrierLoadPayAuditRecordList',
  {orderId: text, nowPage: number, pageSize: 10},
  FeeAudit,
) {}

export class ClaimableWaybill {
  orderId?: string;
  despatchCity?: string;
  despatchDis?: string;
  deliverCity?: string;
  deliverDis?: string;
  allCargoName?: string;
  consignorCompany?: string;
  startTime?: string;
  orderMoney?: string;
  /** "0": for the whole vehicle, "1": per unit. */
  freightType?: string;
}

export class ReqClaimableWaybills extends pagedService(
  'oms-app/order/loadpay/selectDriverLoadPayList',
  {orderId: text, nowPage: number, pageSize: 10},
  ClaimableWaybill,
) {}
