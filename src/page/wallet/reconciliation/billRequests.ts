import {Method} from '../../../core/Method';
import {PageList} from '../../../core/http/PageList';
import {ResultData} from '../../../core/http/ResultData';
import {service, text, texts} from '../../../core/http/service';

/** Bills that the carrier has still to confirm, and those that he has confirmed. */
export const BILL_TYPE_1 = '2';
export const BILL_TYPE_2 = '3';
export type BillType = typeof BILL_TYPE_1 | typeof BILL_TYPE_2;

/** The list fetches its pages itself. */
export const billListPath = 'ams-app/accountCheckPackingApp/confirmQuery';

/** What a settlement platform owes the carrier for a period. */
export interface Bill {
  checkId?: string;
  checkNo?: string;
  /** The settlement platform that has made the bill. */
  subsidiaryId?: string;
  subsidiaryName?: string;
  settleMoney?: string | number;
  generationTime?: string;
}

class RspConfirmQuerySum {
  /** Ready to be shown. */
  settleMoneySum?: string | number;
}

class RspConfirmQuerySumV1 extends ResultData {
  AccountConfirmingSumDto?: RspConfirmQuerySum;
  static nested = {AccountConfirmingSumDto: RspConfirmQuerySum};
}

/** What all bills of a period come to. */
export class ReqConfirmQuerySum extends service(
  'ams-app/accountCheckPackingApp/confirmQuerySum',
  {
    ...texts('carrierUserId'),
    packingState: BILL_TYPE_2,
    businessType: '1',
    generationTimeS: text,
    generationTimeE: text,
  },
  RspConfirmQuerySumV1,
) {}

const decision = {checkId: text, operateName: () => Method.getLogin().memberName};

export class ReqBillConfirm extends service(
  'ams-app/accountCheckPackingApp/billConfirm',
  decision,
  ResultData,
) {}

export class ReqBillReject extends service(
  'ams-app/accountCheckPackingApp/billReject',
  decision,
  ResultData,
) {}

/** One kind of fee on a bill. The first one also carries what is said of the whole bill. */
export class RspReconciliationDetailV1 {
  /** "1": waybills, else adjustments. */
  orderType?: string | number;
  /** "1": freight, else premiums. */
  feeType?: string | number;
  packingNum?: string | number;
  settleMoney?: string | number;

  checkNo?: string;
  carrierName?: string;
  subsidiaryName?: string;
  generationTimeStr?: string;
  packingNumTotal?: string | number;
  settleMoneyTotal?: string | number;
  packRemark?: string;

  showOrderType() {
    return String(this.orderType) === '1' ? '运单' : '结算调整单';
  }
}

class BillLines extends PageList<RspReconciliationDetailV1> {
  static override nested = {rootArray: [RspReconciliationDetailV1]};
  override rootArray: RspReconciliationDetailV1[] = [];
}

export class ReqReconciliationDetailV1 extends service(
  'ams-app/accountCheckPackingApp/detail',
  {checkId: text},
  BillLines,
) {}

/** To whom the carrier writes his invoice. */
export class RspInvoiceSubsidiaryInfoDto {
  subsidiaryName?: string;
  taxpayerIdentificationNumber?: string;
  companyAddress?: string;
  companyMobile?: string;
  companyBank?: string;
  companyBankNumber?: string;
}

class RspInvoiceSubsidiaryInfoDtoV1 extends ResultData {
  InvoiceSubsidiaryInfoDto?: RspInvoiceSubsidiaryInfoDto;
  static nested = {InvoiceSubsidiaryInfoDto: RspInvoiceSubsidiaryInfoDto};
}

export class ReqInvoiceSubsidiaryInfoDto extends service(
  'ams-app/accountCheckPackingApp/InvoiceSubsidiaryInfoDto',
  {subsidiaryId: text},
  RspInvoiceSubsidiaryInfoDtoV1,
) {}
