import {service, text} from '../../../core/http/service';

/** One loading date of a batch order. */
export class Plan {
  planId = '';
  /** 2: it counts vehicles of a fixed load; 3: a date and quantity of the user's own. May come as a text. */
  planType?: number | string;
  hugeOrderId?: string;
  remainWeight = '';
  /** What each vehicle takes in a plan of type 2. */
  unitWeight = '';
  planWeight?: string;
  planDay?: string;
  /** yyyy-MM-dd */
  planDayStr = '';
  weekdayByDate?: string;
  /** Set by the screen that offers the plans. */
  selected?: boolean;
}

/** Each vehicle loads what the shipper has set. */
export const countsVehicles = (plan?: Plan) => String(plan?.planType) === '2';
export const isOwnDate = (plan?: Plan) => String(plan?.planType) === '3';

export class RsqQueryPresetPlanInfo {
  static nested = {plans: Plan};
  /** "1" tons, "2" cubic metres. */
  cargoCategory = '';
  /** What remains of the whole order. */
  totalRemainWeight?: string;
  plans: Plan[] = [];
  /** The load of a vehicle, when the platform chooses the plans. */
  vehicleWeight?: string;
  /** The unit price of a plan of type 3, and that of the others. */
  carrierUnitMoney?: string;
  presetCarrierUnitMoney?: string;
}

export class ReqQueryPresetPlanByHugeOrderId extends service(
  'oms-app/order/carrier/queryPresetPlanByHugeOrderId',
  {hugeOrderId: text},
  RsqQueryPresetPlanInfo,
) {}
