import {ResultData} from '../../../core/http/ResultData';
import {service, text, texts} from '../../../core/http/service';
import {Method} from '../../../core/Method';
import {UserType} from '../../common/login/UserType';
import {EDriverUser} from '../../common/pick/EDriverUser';
import {EVehicle} from '../../common/pick/EVehicle';

/** An entry of a list to choose from: the key is sent, the value shown. */
export class ValidityTime {
  dictKey = '';
  value = '';
}

/** How long a bid can hold, how many there are, and who the user named in his earlier one. */
export class ValidityTimeList extends ResultData {
  static nested = {dictDtoList: ValidityTime, arriveTimeList: ValidityTime};

  dictDtoList: ValidityTime[] = [];
  /** How long the way to the loading place may take. */
  arriveTimeList: ValidityTime[] = [];
  biddingCount = '';
  closingOfferTime = '';
  /** "1": the shipper sees all bids only after the closing time. */
  unifiedPushFlag = '';
  minExpectValidityTime = '';
  plateNumber = '';
  vehicleId = '';
  fuelType = '';
  vehicleLoad = '';
  isGlobalHeavyTruck = '';
  examineType = '';
  examineNewType = '';
  chosenCarrierId = '';
  chosenCarrierCustomerName = '';
  chosenCarrierMobile = '';

  earlierVehicle() {
    const {plateNumber, vehicleId, fuelType, vehicleLoad, isGlobalHeavyTruck, examineType, examineNewType} =
      this;
    return Object.assign(new EVehicle(), {
      plateNumber,
      vehicleId,
      fuelType,
      vehicleLoad,
      haveHeavy: isGlobalHeavyTruck,
      examineType,
      examineNewType,
    });
  }

  earlierDriver() {
    return Object.assign(new EDriverUser(), {
      carrierId: this.chosenCarrierId,
      carrierName: this.chosenCarrierCustomerName,
      carrierMobile: this.chosenCarrierMobile,
    });
  }
}

export class ReqValidityTimeList extends service(
  'oms-app/carrier/common/getExpectValidityTimeListAndBiddingCount',
  {orderId: text, ...texts('setId')},
  ValidityTimeList,
) {}

class BiddingCount extends ResultData {
  bidCount = '';
  /** "0": the user has to know something before he bids again. */
  canRebidFlag = '';
}

export class ReqBiddingCount extends service(
  'oms-app/order/common/queryBiddingCount',
  {orderId: text},
  BiddingCount,
) {}

class EModifyBiddingPriceType extends ResultData {
  biddingPriceType = '';
}

/** "1": the price is that of the order and cannot be typed. */
export class ReqQueryOrderModifyBiddingPriceType extends service(
  'oms-app/carrier/common/queryOrderModifyBiddingPriceType',
  {orderId: text},
  EModifyBiddingPriceType,
) {}

class RspAutoDealRuleTimeInfo extends ResultData {
  autoDealTime = '';
}

/** When the order closes a deal on its own. */
export class ReqAutoDealRuleTimeInfo extends service(
  'oms-app/order/consignor/autoDealRuleTimeInfo',
  {orderId: text},
  RspAutoDealRuleTimeInfo,
) {}

class ECheckExclusiveVehicle extends ResultData {
  blockPrice = '';
}

/** The highest price for a certain vehicle. */
export class ReqCheckExclusiveVehicle extends service(
  'oms-app/order/carrier/checkExclusiveVehicle',
  {
    orderId: text,
    carrierUserId: () => (UserType.isCarrier() ? Method.getLogin().userId : undefined),
    plateNumber: text,
  },
  ECheckExclusiveVehicle,
) {}

class ReqQueryBidAccountRiskNoticeFlagResultData extends ResultData {
  noticeFlag = '';
  noticeMsg = '';
}

export class ReqQueryBidAccountRiskNoticeFlag extends service(
  'oms-app/carrier/common/queryBidAccountRiskNoticeFlag',
  {orderId: text, setId: '', driverUserId: '', vehicleId: ''},
  ReqQueryBidAccountRiskNoticeFlagResultData,
) {}
