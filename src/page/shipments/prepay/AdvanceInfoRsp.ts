import {ResultData} from '../../../core/http/ResultData';
import {amount, NumUtil} from '../../../core/utils/NumUtil';
import {partOff} from '../../common/coupon/EPickUserCoupon';
import {ShipmentsImgObj} from '../form/ShipmentsEGoodInfoRsp';

/** One way in which freight is paid in advance. */
export class EAdvanceType {
  /** "1" cash, "2" energy, "3" both. */
  type = '';
  /** "1": chosen at first. */
  defaultAdvanceWayFlag = '';
}

class EActivityInfo {
  activityId?: string;
  activityName?: string;
}

/** The coupon that the carrier earns with this prepayment. */
export class NextCouponJson {
  /** "0": a share of the price, else an amount. */
  nextCouponDiscountType = '';
  nextCouponDiscountRatioStr = '';
  nextCouponDiscountMoneyTop = '';
  nextCouponUnitMoney = '';
  nextCouponUseThreshold = '';
  nextCouponEndTimeStr = '';
}

/** A coupon that is earned by several uses in a row. */
class OrderRecordCouponJson extends NextCouponJson {
  /** How many are left. */
  remainRecordCount = '';
}

class DocumentPromptObj {
  static readonly hasTextsOnly = true;
  documentPromptFlag?: string;
  documentPromptTips?: string;
}

/** Whether and how the freight of an order is paid in advance. Amounts are in yuan, shares in percent. */
export class AdvanceInfoRsp extends ResultData {
  /** "1": possible. */
  isAdvance = '';
  noAdvanceCode = '';
  noAdvanceReason = '';

  /** "2" to the carrier, who chooses the way; "4" to his vehicle owner; "1" and "3" always, without a choice. */
  advanceType = '';
  /** "1": the carrier cannot do without. */
  forceAdvanceFlag = '';
  /** "2": not chosen at first. */
  disableDisappointPrepaySwitch = '';
  advanceWay: EAdvanceType[] = [];
  /** What energy is paid: "3" electricity, "4" new energy, else oil. */
  dlOilCardRealTypeFlag = '';

  /** How much of the freight is paid in advance. */
  advanceRatio = '';
  /** How much of the freight is paid as energy. */
  oilDefaultRatio = '';
  advanceOilRatioList: (string | number)[] = [];
  /** "1": the carrier chooses that share. */
  oilSelectBySelf = '';
  /** "1": the cash is a fixed amount. */
  fixedAmountFlag = '';
  oilSoureType = '';
  isDispatchOilFlag = '';
  configOilPlan = '';
  oilOnPrePolicyId = '';

  /** The service fee. */
  newAdvanceServiceMoney = '';
  couponAmountType = '';
  couponMoney = '';
  cutAdvanceCouponId = '';
  cutAfterAdvanceServiceMoney = '';
  couponContext = '';
  /** A coupon of the user that is taken unless he chooses another. */
  userCouponId = '';
  /** "0": a share of the price, "1": an amount. */
  discountType = '';
  /** In tenths: 8 is 80 percent of the price. */
  discountRatio = '';
  discountMoneyTop = '';
  couponUnitMoney = '';
  nextCouponJson?: NextCouponJson;
  orderRecordCouponJson?: OrderRecordCouponJson;

  activityShowFlag = '';
  activityInfo?: EActivityInfo;
  creditPoint?: string;
  mapleCreditRatio = '';
  documentPromptObj?: DocumentPromptObj;
  /** What to do after a refusal. */
  rejectOperTips = '';

  orderImgObj?: ShipmentsImgObj;
  peopleVehicleImgObj?: ShipmentsImgObj;
  trailerImageObj?: ShipmentsImgObj;
  peopleVehicleVideoObj?: ShipmentsImgObj;

  static nested = {
    advanceWay: EAdvanceType,
    activityInfo: EActivityInfo,
    nextCouponJson: NextCouponJson,
    orderRecordCouponJson: OrderRecordCouponJson,
    documentPromptObj: DocumentPromptObj,
    orderImgObj: ShipmentsImgObj,
    peopleVehicleImgObj: ShipmentsImgObj,
    trailerImageObj: ShipmentsImgObj,
    peopleVehicleVideoObj: ShipmentsImgObj,
  };

  /** What the preselected coupon takes off the fee. */
  getDiscountMoney(fee: number) {
    if (this.discountType === '1') return amount(this.couponUnitMoney);
    return this.discountType === '0' ? partOff(fee, this.discountRatio, this.discountMoneyTop) : 0;
  }

  /** The platform lowers the fee, or gives a coupon for it. */
  isCouponShow() {
    return ['1', '2', '3', '5'].includes(this.couponAmountType);
  }

  /** The fee after the platform's own reduction. */
  getCouponToServerMoney(fee: number) {
    if (!(fee > 0 && amount(this.couponMoney) > 0)) return Math.max(fee, 0);
    const reduced =
      this.couponAmountType === '2'
        ? amount(this.cutAfterAdvanceServiceMoney)
        : NumUtil.halfup(fee - amount(this.couponMoney));
    return Math.max(reduced, 0);
  }
}
