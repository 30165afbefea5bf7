import {ResultData} from '../../../core/http/ResultData';
import {service, text, texts} from '../../../core/http/service';

/** What the protection of the cargo costs. */
class ECarrierPolicyMoney extends ResultData {
  guaranteeFee = '';
  /** What the cargo is worth. */
  cargoMoney = '';
  deductibleDesc = '';
  thirdPremium = '';
}

export class ReqQueryCarrierPolicyMoney extends service(
  'oms-app/carrier/common/queryCarrierPolicyMoney',
  {orderId: text, ...texts('setId', 'carrierBidingMoney', 'heavy')},
  ECarrierPolicyMoney,
) {}

/** Whether there is one, and who decides on it. */
export class ECarrierPolicyState extends ResultData {
  isCarrierPolicy = '';
  /** "1": the shipper demands it. */
  compulsoryCarrierPolicy = '';
  consignorChoosesCarrierPolicy = '';
  /** "1": the carrier has to buy it. */
  carrierCompulsoryFlag = '';
  specialPolicyFlag = '';
  /** "1": the user has it bought for each order. */
  autoBuyFlag = '';
  isStandardRate = '';
  pricingStrategy = '';
  priceStrategyValue = '';
  openMonthlyServiceFlag = '';
  discount = '';

  isCanSelect() {
    const isBoughtAlways = this.specialPolicyFlag === '1' && this.autoBuyFlag === '1';
    return this.compulsoryCarrierPolicy !== '1' && !isBoughtAlways && this.carrierCompulsoryFlag !== '1';
  }
}

export class ReqQueryCarrierPolicyState extends service(
  'oms-app/carrier/common/queryCarrierPolicyState',
  {orderId: text, ...texts('setId')},
  ECarrierPolicyState,
) {}

export class DiscountCard {
  static readonly hasTextsOnly = true;
  cardNum?: string;
  /** With 月 in it, a card for a month, else for a year. */
  cardType?: string;
  discountRatio?: string;
  discountTitle?: string;
  salePrice?: string;
  orgPrice?: string;
  subTips?: string;
}

export const isMonthly = ({cardType}: DiscountCard) => Boolean(cardType?.includes('月'));

export class DiscountCards {
  static readonly hasTextsOnly = true;
  static nested = {discountCardArray: [DiscountCard]};
  /** "1": on offer. */
  discountCardFlag?: string;
  /** "1": the user has one. */
  discountCardUseFlag?: string;
  discountCardArray?: DiscountCard[];
  activityId?: string;
}

class EDiscountCardInfo extends ResultData {
  static nested = {discountCardInfo: DiscountCards};
  discountCardInfo?: DiscountCards;
}

export class ReqQueryPeloraCard extends service(
  'oms-app/carrier/common/queryPeloraCard',
  {orderId: text},
  EDiscountCardInfo,
) {}

/** The coupon that comes with the protection. */
export class ReqQueryPolicyActivityCouponMoney extends service(
  'oms-app/carrier/common/queryPolicyyActivityCouponMoney',
  {orderId: text, heavy: text},
  ResultData,
) {}

class PolicyActivity extends ResultData {
  isPolicyActivity = '';
  advertName = '';
  activityId = '';
}

export class ReqQueryMyPolicyActivity extends service(
  'oms-app/carrier/common/queryMyPolicyActivity',
  {orderId: text, ...texts('setId', 'compulsoryPolicy')},
  PolicyActivity,
) {}
