import {ResultData} from '../../../core/http/ResultData';
import {given, service, text, texts} from '../../../core/http/service';
import {electric} from '../../pick/check/delistRequests';

/** Whether the price is one that the shipper may take. */
export class ReqQueryCheckExpectMoneyNew extends service(
  'oms-app/carrier/common/queryCheckExpectMoneyNew',
  {orderId: text, carrierBidingMoney: text, ...texts('heavy')},
  ResultData,
) {}

export class RspPreferenceBidHugeOrder extends ResultData {
  /** "1": the price is what the shipper expects, and the order is taken at once. */
  delistFlag = '';
}

/** A part of a batch order. */
export class ReqPreferenceBidHugeOrder extends service(
  '/oms-app/order/carrier/preferenceBidHugeOrder',
  {
    ...electric,
    ...given(
      'carrierMoney',
      'checkedId',
      'heavy',
      'orderId',
      'driverUserId',
      'vehicleId',
      'carrierPolicyFlag',
      'bondMoneyCouponId',
      'sdOilCardFlag',
      'sdOilCardOfferRatio',
      'sdOilCardRatio',
      'sdOilCardRealTypeFlag',
      'esignFlag',
      'carrierCompulsoryFlag',
      'bidSelectOilType',
      'personalAccidentPolicyFlag',
      'planId',
      'orderPlanFlag',
      'serviceFeePolicyFlag',
    ),
  },
  RspPreferenceBidHugeOrder,
) {}

const single = {
  ...electric,
  ...given(
    'setId',
    'carrierMoney',
    'carrierPolicyFlag',
    'vehicleId',
    'driverUserId',
    'carrierUserId',
    'checkedId',
    'bondMoneyCouponId',
    'haveSupportSdOilCard',
    'sdOilCardFlag',
    'sdOilCardOfferRatio',
    'oilCardOrGas',
    'sdOilCardRatio',
    'sdGasCardRatio',
    'esignFlag',
  ),
};

/** In the name of a vehicle owner. */
export class ReqBossSetOrderBidding extends service(
  '/oms-app/order/bossCarrier/carrieSetOrderBidding',
  {...single, ...given('personalAccidentPolicyFlag', 'serviceFeePolicyFlag')},
  RspPreferenceBidHugeOrder,
) {}

/** In the carrier's own name. */
export class ReqCarrieSetOrderBidding extends service(
  '/oms-app/order/carrier/carrieSetOrderBidding',
  {
    ...single,
    ...given(
      'carrierCompulsoryFlag',
      'bidSelectOilType',
      'personalAccidentPolicyFlag',
      'serviceFeePolicyFlag',
    ),
  },
  RspPreferenceBidHugeOrder,
) {}
