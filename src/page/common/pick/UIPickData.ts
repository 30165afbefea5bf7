import {TextUtils} from '../../../core/utils/TextUtils';
import {EDriverUser} from './EDriverUser';
import {EVehicle} from './EVehicle';
import {PickSourceTools} from './PickSourceTools';

const noOilShare = {
  booleanGas: false,
  sdOilCardFlag: '',
  sdOilCardRatio: '',
  sdOilCardOfferRatio: '',
  oilCalculateType: '',
  oilFixedCredit: '',
  gasFixedCredit: '',
  sdGasCardRatio: '',
};
type OilShare = Partial<typeof noOilShare>;

/**
 * What the user chooses on a pick or bid form. The sections of the form write it, most of them when the form is checked;
 * the checks and requests that follow read it. It reaches the success screen as JSON text.
 */
export class UIPickData {
  static nested = {driverUser: EDriverUser, vehicle: EVehicle};

  // ---- The order, as the screen was opened with it ----

  /** Of a batch order from a cargo list, its huge-order id. */
  orderId?: string;
  setId?: string;
  sourceId?: string;
  consignorUserId?: string;
  cargoCategory?: string;
  /** "1": the price is one per unit, else one for the whole vehicle. */
  freightType?: string;
  price?: string;
  weight?: string;
  /** One order for many vehicles. */
  batchType?: boolean;
  goodsSource?: string;
  priorSelectFlag?: string;
  modeType?: string;
  endAddress?: string;
  /** 【from】-【to】 */
  shareAddress?: string;
  /** Who shared the order with the user, and is rewarded for it. */
  shareUserId?: string;
  /** A scene of `PickSourceTools`, or -1. */
  sceneSource?: number;
  /** An action of `PickSourceTools`. */
  action?: string;
  /** What led to the pick: "0" a list, "1" a scan, "2" a dispatch order. */
  delistMethod = '0';
  specialOrderDelistType?: string;
  healthURL?: string;
  tripURL?: string;
  /** "0" and "1": the contract has to be signed before the pick. */
  esignFlag?: string;
  /** The user's answer to the picture captcha. */
  imageCode?: string;

  // ---- Who drives what, and for whom ----

  /** The vehicle owner for whom the user picks; '' for himself. */
  bossUserId?: string;
  driverUser?: EDriverUser;
  vehicle?: EVehicle;

  // ---- Quantity, plan and time ----

  /** Tons, or the number of containers. */
  bacthWeight?: string;
  planId?: string;
  /** "2": with a preset plan. */
  orderPlanFlag?: string;
  loadingTime?: string;
  arriveTime?: string;
  /** How long an offer holds. */
  expectValidityTime?: string;
  expectValidityHours?: string;
  carrierBidingMoney?: string;
  vehicleLoad?: string;

  // ---- Fees and coupons ----

  platformDispatchMoney?: string;
  bondMoneyCouponId?: string;
  userCouponIds?: string;
  /** "1" the freight is prepaid, "0" not. */
  isAdvance?: string;
  /** "1" on, "2" off. */
  isAdvanceButtonOn?: string;
  serviceFeePolicyFlag?: string;
  serviceFeePolicyPolicyCouponId?: string;
  advanceServiceFeePolicyId?: string;

  // ---- Cargo protection ----

  /** "1" bought, "0" not. */
  carrierPolicyFlag?: string;
  /** "1" the order demands it, "0" the user chose it. */
  compulsoryPolicy?: string;
  carrierCompulsoryFlag?: string;
  /** The protection card that pays in place of a coupon. */
  cardNum?: string;
  policyMoneyCouponId?: string;
  advancePolicyId?: string;
  policyReductionActivityCouponId?: string;
  policyReductionActivityRuleFlag?: string;
  activityId?: string;

  // ---- Personal protection ----

  /** "1" bought, "0" not. */
  personalAccidentPolicyFlag?: string;
  personalAccidentPolicyCouponId?: string;
  advancePersonalAccidentPolicyId?: string;
  ruleId?: string;
  platformSecurityServiceFee?: string;
  pAReductionActivityCouponId?: string;
  pAReductionActivityRuleFlag?: string;

  // ---- The part of the freight that is paid as oil, gas or electricity ----

  haveSupportSdOilCard?: boolean;
  /** Gas in place of oil. */
  booleanGas?: boolean;
  /** "1" a percentage, "2" a fixed amount; the calculation types below likewise. */
  oilCalculateType?: string;
  sdOilCardRatio?: string;
  sdGasCardRatio?: string;
  oilFixedCredit?: string;
  gasFixedCredit?: string;
  sdOilCardFlag?: string;
  sdOilCardOfferRatio?: string;
  /** "1" taken on the form, "2" after the reminder. */
  selectOilType?: string;
  businessPromotionOilType?: string;
  oilStatus?: string;
  electricityType?: string;
  electricityCalculateType?: string;
  electricityMoney?: string;
  electricityRatio?: string;
  newEnergyType?: string;
  newEnergyCalculateType?: string;
  newEnergyMoney?: string;
  newEnergyRatio?: string;

  /** Takes over the oil and gas share, and nothing else. */
  copy(other: OilShare) {
    const fields = Object.keys(noOilShare) as (keyof OilShare)[];
    Object.assign(this, Object.fromEntries(fields.map(field => [field, other[field]])));
  }

  clearOilData() {
    Object.assign(this, noOilShare);
  }

  clearOil() {
    this.haveSupportSdOilCard = false;
  }

  isNoNewEnergy() {
    return TextUtils.isEmpty(this.electricityCalculateType) && TextUtils.isEmpty(this.newEnergyCalculateType);
  }

  /** The user has offered on this order before. */
  actionAgain() {
    const {ACTION_OFFER_AGAIN, ACTION_OFFER_CANCLE_AGAIN} = PickSourceTools;
    return this.action === ACTION_OFFER_AGAIN || this.action === ACTION_OFFER_CANCLE_AGAIN;
  }
}
