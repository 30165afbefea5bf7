import {ResultData} from '../../../core/http/ResultData';
import {service, text, texts} from '../../../core/http/service';
import {amount} from '../../../core/utils/NumUtil';
import {RsqQueryPresetPlanInfo} from '../../common/pick/presetPlans';

/** Where nothing limits what may be typed. */
export const NO_LIMIT = '9999999999';

/** How much of a batch order the user may take. */
export class RBulkGoods extends ResultData {
  carrierMaxWeightOrVolume = '';
  isPolicyCargo = '';
}

const inputs = {orderId: text, cargoCategory: text, heavy: text, ...texts('carrierBidingMoney')};

export class ReqDepositInfoBatchGoods extends service(
  'oms-app/carrier/common/queryDepositInfo4BatchGoods',
  inputs,
  RBulkGoods,
) {}

/** How much of a batch order the user may take where the loading dates are set. */
export class ReqQueryPresetHugeOrderConfig extends service(
  'oms-app/carrier/common/queryPresetHugeOrderConfig',
  inputs,
  RBulkGoods,
) {}

export class RCorvelOrderInfo extends ResultData {
  /** What the shipper wants in each vehicle; '' or 0 if he leaves it open. */
  vehicleUnitWeight = '';
  /** "1": the carrier has to take a return order, too. */
  roundTripCargoFlag = '';
}

/** The quantity that the shipper demands, or '' if he leaves it open. */
export const demandedWeight = (demands?: RCorvelOrderInfo) =>
  amount(demands?.vehicleUnitWeight) > 0 ? String(demands?.vehicleUnitWeight) : '';

export class ReqQueryCorvelOrderInfo extends service(
  'oms-app/carrier/common/queryCorvelOrderInfo',
  {orderId: text},
  RCorvelOrderInfo,
) {}

export class ReqQueryPlatformSelectedPresetPlan extends service(
  'oms-app/order/platformSelected/queryPlatformSelectedPresetPlan',
  {hugeOrderId: text},
  RsqQueryPresetPlanInfo,
) {}

/** What the page for picking tells of an order. */
class EOrderInfoToDelist extends ResultData {
  price = '';
  /** The price for the payee of the form. */
  priceForSelected = '';
  freightType = '';
  presetPlanType = '';
  goodsDescription = '';
}

export class ReqQueryOrderInfoToDelistPage extends service(
  'oms-app/order/source/querySourceInfoToDelistPage',
  {orderId: text, ...texts('driverReplaceBigCarrierDelistFlag')},
  EOrderInfoToDelist,
) {}
