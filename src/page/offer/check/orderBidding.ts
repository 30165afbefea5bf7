import {ResultData} from '../../../core/http/ResultData';
import {given, service} from '../../../core/http/service';
import {electric} from '../../pick/check/delistRequests';

const energy = {
  ...electric,
  ...given(
    'haveSupportSdOilCard',
    'sdOilCardFlag',
    'sdOilCardOfferRatio',
    'sdOilCardRatio',
    'oilCalculateType',
    'oilFixedCredit',
    'oilCardOrGas',
    'sdGasCardRatio',
    'gasFixedCredit',
    'bidSelectOilType',
  ),
};

/** The fields of all bids. */
const common = given(
  'carrierMoney',
  'plateNumber',
  'expectValidityTime',
  'bondMoneyCouponId',
  'carrierCompulsoryFlag',
  'carrierPolicyFlag',
  'personalAccidentPolicyFlag',
  'delistMethod',
  'expectedDespatchTimeStr',
  'platformDispatchMoney',
);

const personal = given('esignFlag', 'serviceFeePolicyFlag', 'arriveTime');
const single = given('orderId', 'expectWeight');
const batch = given('hugeOrderId', 'heavy');

/** A carrier for himself. */
export class ReqOfferCyrOrderBidding extends service(
  'oms-app/order/carrier/carrierOrderBidding',
  {...energy, ...common, ...personal, ...single, ...given('checkedId', 'businessPromotionOilType')},
  ResultData,
) {}

/** A carrier for himself, a part of a batch order. */
export class ReqOfferCyrHugeOrderBidding extends service(
  'oms-app/order/carrier/carrierBatchGoodsOrderBidding',
  {
    ...energy,
    ...common,
    ...personal,
    ...batch,
    ...given('vehicleId', 'checkedId', 'businessPromotionOilType'),
  },
  ResultData,
) {}

/** A carrier for the vehicle owner for whom he drives. */
export class ReqOfferCyrBossOrderBidding extends service(
  'oms-app/order/bossCarrier/bossCarrierDriverBidding',
  {
    ...energy,
    ...common,
    ...personal,
    ...single,
    ...given('driverUserId', 'examineType', 'businessPromotionOilType'),
  },
  ResultData,
) {}

/** A vehicle owner, or a carrier for the owner for whom he drives: a part of a batch order. */
export class ReqOfferBossCyrHugeOrderBidding extends service(
  'oms-app/order/bossCarrier/bossCarrierBatchGoodsOrderBidding',
  {
    ...energy,
    ...common,
    ...personal,
    ...batch,
    ...given('checkedId', 'driverUserId', 'vehicleId', 'examineType', 'businessPromotionOilType'),
  },
  ResultData,
) {}

/** A vehicle owner. */
export class ReqOfferBossSelfBidding extends service(
  'oms-app/order/bossCarrier/bossSelfBidding',
  {
    ...energy,
    ...common,
    ...personal,
    ...single,
    ...given('checkedId', 'driverUserId', 'vehicleId', 'examineType'),
  },
  ResultData,
) {}

const enterprise = given(
  'heavy',
  'checkedId',
  'driverMobile',
  'driverName',
  'vehicleId',
  'healthCodeUrl',
  'travelCodeUrl',
);

/** A logistics enterprise. */
export class ReqOfferCysOrderBidding extends service(
  'oms-app/order/bigCarrier/bigCarrierOrderBidding',
  {...common, ...enterprise, ...given('orderId', 'arriveTime', 'serviceFeePolicyFlag')},
  ResultData,
) {}

/** A logistics enterprise, a part of a batch order. */
export class ReqBigCarrierBatchOrderBidding extends service(
  'oms-app/order/bigCarrier/bigCarrierBatchOrderBidding',
  {...common, ...enterprise, ...given('hugeOrderId')},
  ResultData,
) {}
