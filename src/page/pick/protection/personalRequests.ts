import {ResultData} from '../../../core/http/ResultData';
import {service, text, texts} from '../../../core/http/service';

/** The protection of the driver himself. */
export class CarrierPersonalAccidentPolicyMoney extends ResultData {
  isPersonalAccidentPolicy = '';
  /** "1" and "2": the shipper demands it. */
  personalAccidentPolicyCompulsoryFlag = '';
  actualPolicyFee = '';
  /** In units of ten thousand yuan. */
  accidentalDeathInsuranceAmount = '';
  accidentalMedicalInsuranceAmount = '';
}

export class ReqCarrierPersonalAccidentPolicyMoney extends service(
  'oms-app/carrier/common/queryCarrierPersonalAccidentPolicyMoney',
  {orderId: text, ...texts('heavy', 'carrierBidingMoney')},
  CarrierPersonalAccidentPolicyMoney,
) {}

/** What the user's rank gives him on it. */
export class RspQueryCarrierOrderEnquity extends ResultData {
  orderYwEquityFlag = '';
  ruleId = '';
  businessType = '';
  userMoney = '';
  discount = '';
  maxMoney = '';
}

export class ReqQueryCarrierOrderEnquity extends service(
  'oms-app/carrier/common/queryCarrierOrderEnquity',
  {orderId: text, ...texts('heavy', 'guaranteeFee')},
  RspQueryCarrierOrderEnquity,
) {}
