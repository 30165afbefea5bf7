import {ResultData} from '../../../core/http/ResultData';
import {given, service, text, texts} from '../../../core/http/service';

class RspCarrierOrdDelistAfterPay extends ResultData {
  /** "4": nothing is left to pay. */
  state = '';
  applyBatchNo = '';
  /** "1001": the user finds the order among his waybills. */
  specialButton = '';
}

/** Asks for the order. The user has it once he has paid. */
export class ReqCarrierOrdDelistAfterPay extends service(
  'oms-app/order/carrier/carrierOrdDelistAfterPay',
  given(
    'sourceId',
    'consignorUserId',
    'vehicleId',
    'plateNumber',
    'appLongitude',
    'appLatitude',
    'driverUserId',
    'driverUserName',
    'commissionFreeFlag',
    'commissionMoney',
    'couponMoney',
    'couponCode',
  ),
  RspCarrierOrdDelistAfterPay,
) {}

class PaymentJsonObject {
  /** The number by which the bank's part in the host app knows the payment. */
  tn = '';
}

class RspEarnestPaymentResponse extends ResultData {
  static nested = {paymentJsonObject: PaymentJsonObject};
  paymentJsonObject?: PaymentJsonObject;
}

/** Pays from the user's account, or lets a bank's app do so. */
export class ReqEarnestPaymentRequest extends service(
  'ams-app/process/earnestPayment',
  {
    ...given(
      'orderId',
      'applyBatchNo',
      'payChannel',
      'channelType',
      'totalPaymentMoney',
      'earnestMoney',
      'commissionMoney',
      'couponMoney',
      'couponCode',
      'terminalIp',
      'openid',
      'appid',
    ),
    ...texts('password'),
  },
  RspEarnestPaymentResponse,
) {}

class RspCheckSetPassWord extends ResultData {
  /** "0": the user has no fund password yet. */
  setPwdFlag = '';
}

export class ReqCheckSetPassword extends service(
  'pps-app/account/checkSetPassword',
  {},
  RspCheckSetPassWord,
) {}

class RspQueryProcessOrderPayCashi extends ResultData {
  /** "1" and "2" under way, "3" failed, "4" paid. */
  state = '';
  /** Why it failed. */
  payResult = '';
}

export class ReqQueryProcessOrderPayCashi extends service(
  'ams-app/process/queryEarnestPayResult',
  {orderId: text, applyBatchNo: text},
  RspQueryProcessOrderPayCashi,
) {}

class RspOrdDelistAfterPaymentInfo extends ResultData {
  /** "4": the payment is still under way. */
  paymentState = '';
  /** "0" the platform is still taking the order, "1" it is the user's. */
  dealState = '';
  operationResultMsg = '';
}

/** Whether the order that was paid for is the user's. */
export class ReqQueryOrdDelistAfterPaymentInfo extends service(
  'oms-app/order/carrier/queryOrdDelistAfterPaymentInfo',
  {sourceId: text, carrierUserId: text, paymentTransactionId: text},
  RspOrdDelistAfterPaymentInfo,
) {}

/** A way to pay. */
export class PaymentType {
  /** "1" a chat mini program, "3" a bank card, "4" the user's account, "5" the bank's own app. */
  payType = '';
  payTypeName = '';
  channelType = '';
  isDefault = '';
}

class RspPaymentType extends ResultData {
  static nested = {rootArray: PaymentType};
  rootArray: PaymentType[] = [];
}

export class ReqQueryPaymentType extends service(
  'pps-app/passport/payment/queryPaymentType',
  {bizType: '1', agencyPayFlag: '2'},
  RspPaymentType,
) {}
