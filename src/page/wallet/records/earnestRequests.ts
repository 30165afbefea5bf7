import {ResultData} from '../../../core/http/ResultData';
import {number, optional, pagedService, service, text, texts} from '../../../core/http/service';

/** What a driver has paid to take an order: the deposit and the service fee. All texts are ready to be shown. */
export class PaymentRecord {
  createdTimeStr?: string;
  /** The serial number. */
  paymentBizImei?: string;
  orderId = '';
  plateNumber?: string;
  consignorName?: string;
  /** "1": being paid. */
  paymentStatus?: string | number;
  paymentStatusStr?: string;
  payChannelStr?: string;
  actualPaymentMoneyStr?: string;
  earnestMoneyStr?: string;
  /** "1": the deposit is given back. */
  earnestType?: string | number;
  /** How far the deposit is. "8": the driver has to agree that the shipper gets it. */
  bizStatus?: string | number;
  bizStatusStr?: string;
  commissionMoneyStr?: string;
  couponMoneyStr?: string;
  refundTimeStr?: string;
  refundTypeStr?: string;
  /** Without a sign. */
  refundMoneyStr?: string;
  refundRemark?: string;
  /** With the waybill it names the payment. */
  applyBatchNo = '';
  despatchPlaceStr?: string;
  deliverPlaceStr?: string;
  cargoName?: string;
}

export class ReqQueryEarnestPayment extends pagedService(
  'ams-app/process/queryEarnestPayment',
  {
    nowPage: number,
    pageSize: number,
    orderId: optional(text),
    startTime: text,
    endTime: text,
    ...texts('paymentPostingStatus'),
    /** 1: being paid or closed, 2: paid or given back, 3: the deposits alone. */
    listType: number,
    ...texts('shipperName'),
    paymentType: optional(number),
    refundReason: optional(number),
    earnestRecordBizStatus: optional(number),
    paymentState: optional(number),
    isRefund: optional(number),
    ...texts('channelType'),
  },
  PaymentRecord,
) {}

/** Gives up a payment that is still being made. */
export class ReqEarnestPaymentClose extends service(
  'ams-app/process/earnestPaymentClose',
  {orderId: text, applyBatchNo: text},
  ResultData,
) {}

class ReqConfirmDingFeeSettle extends service(
  'ams-app/process/checkProcessEarnestSettle',
  {orderId: text, applyBatchNo: text},
  ResultData,
) {}

/** The driver agrees that the shipper gets the deposit. */
export const checkConfirmDingFeeSettle = (payment: PaymentRecord) => new ReqConfirmDingFeeSettle(payment);
