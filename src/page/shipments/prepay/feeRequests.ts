import {PageList} from '../../../core/http/PageList';
import {ResultData} from '../../../core/http/ResultData';
import {optional, service, text} from '../../../core/http/service';
import {Method} from '../../../core/Method';

/** What a prepayment costs. */
export class AdvanceServiceMoney extends ResultData {
  realAdvanceServiceMoney = '';
  /** After the platform's own reduction. */
  cutAfterAdvanceServiceMoney = '';
  /** "1": energy is rewarded, by this share. */
  oilRewardRatioFlag = '';
  rewardOilRatio = '';
}

export class ReqNewAdvanceServiceMoney extends service(
  'oms-app/order/deliver/queryNewAdvanceServiceMoney',
  {orderId: text, detailId: text, advanceWay: text, dlOilCardRatio: optional(text)},
  AdvanceServiceMoney,
) {}

/** The service fee of a prepayment of which the carrier chooses how much is paid as energy. */
export class ReqAdvanceCashOilServiceMoney extends service(
  'oms-app/order/deliver/queryAdvanceCashOilServiceMoney',
  {orderId: text, dlOilCardRatio: text, advanceWay: text},
  AdvanceServiceMoney,
) {}

/** What else there is off the fee. */
export class ReqQueryCarrierDiscounts extends service(
  'oms-app/order/deliver/queryCarrierDiscounts',
  {orderId: text, advanceServiceMoney: text, advanceType: text},
  ResultData,
) {}

export class ReqAdvanceApplyConsult extends service(
  'oms-app/order/deliver/advanceApplyConsult',
  {orderId: text},
  ResultData,
) {}

/** The coupons that can be used on a fee; only their number is shown. */
export class ReqQueryCarrierAdvanceCouponList extends service(
  'ims-app/coupon/carrierUserAdvanceCouponService',
  {
    usedTypes: '2',
    type: '0',
    size: 10,
    money: text,
    pbCarrierMoney: text,
    userId: () => Method.getLogin().userId,
    userTypes: () => Method.getLogin().userType,
    forcePayFlag: text,
  },
  PageList,
) {}

/** What the carrier is asked before a prepayment goes out. */
class EAdvanceInfoBeforeCommit extends ResultData {
  totalMsg = '';
  /** "1": these words are marked in it. */
  tipFlag = '';
  attributeMsg = '';
  /** "1": another energy share is proposed. */
  changRatioFlag = '';
  advanceRatio = '';
}

export class ReqQueryAdvanceInfoBeforeCommit extends service(
  'oms-app/order/deliver/queryAdvanceInfoBeforeCommit',
  {orderId: text, weightDetails: text, advanceType: text, advanceOilRatio: text},
  EAdvanceInfoBeforeCommit,
) {}
