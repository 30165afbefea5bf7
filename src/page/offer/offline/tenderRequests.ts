import {ResultData} from '../../../core/http/ResultData';
import {given, service, text} from '../../../core/http/service';
import {ValidityTime} from '../form/bidRequests';

/** What a tender asks of a bid. */
class TenderBidData extends ResultData {
  static nested = {expectValidityTimeList: ValidityTime};

  /** How long a bid can hold. */
  expectValidityTimeList: ValidityTime[] = [];
  /** "1": also when the vehicle arrives, and how much it carries. */
  isDisplay = '';
  /** "1": the user has to agree to the terms first. */
  alertNoticeFlag = '';
}

export class ReqTenderBidData extends service(
  'oms-app/tender/bidding/queryTenderBidData',
  {orderId: text},
  TenderBidData,
) {}

export class RspBidOrder extends ResultData {
  /** What the user has to pay before he can bid. */
  statementId = '';
}

export class ReqBidOrder extends service(
  'oms-app/tender/bidding/bidOrder',
  given(
    'orderId',
    'carrierUserType',
    'driverUserId',
    'vehicleId',
    'carrierMoney',
    'expectValidityHours',
    'vehicleLoad',
    'arrivalTime',
  ),
  RspBidOrder,
) {}
