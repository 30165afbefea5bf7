import {amount, NumUtil, shortest} from '../../../core/utils/NumUtil';
import type {EPickUserCoupon} from '../../common/coupon/EPickUserCoupon';
import type {PickPayee} from '../../common/pick/pickRole';
import type {UIPickData} from '../../common/pick/UIPickData';
import type {RspQueryDeistExtractCommissionMoney} from './feeRequests';
import type {PaymentType} from './payRequests';

/** The app's id on the chat platform. To be entered once it is known. */
const CHAT_APP_ID = '';

type Fees = RspQueryDeistExtractCommissionMoney;

/** What the order costs, in yuan. A coupon takes nothing off the deposit. */
export const costOf = (fees?: Fees, coupon?: EPickUserCoupon) => {
  const deposit = fees?.depositType === '3' ? 0 : amount(fees?.depositAmount);
  const fee = fees?.avoidCommissionFlag === '1' ? 0 : amount(fees?.commissionMoney);
  const off = NumUtil.halfup(coupon?.pickMoney(fee));
  return {deposit, fee, off, total: NumUtil.halfup(deposit + Math.max(0, fee - off))};
};

/** How the user pays. */
export interface PaymentChoices {
  /** A coupon without an id: the user wants none. */
  coupon?: EPickUserCoupon;
  channel?: PaymentType;
}

/** What one press on 立即支付 pays. The screen adds the fees, the coupon and the channel that it shows at the press. */
export class TmsPayment implements PaymentChoices {
  fees?: Fees;
  coupon?: EPickUserCoupon;
  channel?: PaymentType;

  constructor(
    /** In whose name the user came to the payment. A form above it may have changed the login since. */
    readonly payer: PickPayee,
    readonly pick: UIPickData,
    readonly place: {mLongitude?: string; mLatitude?: string},
  ) {}

  get cost() {
    return costOf(this.fees, this.coupon);
  }

  private get isFree() {
    return this.fees?.avoidCommissionFlag === '1';
  }

  private get couponFields() {
    const coupon = this.coupon?.userCouponId ? this.coupon : undefined;
    return {couponMoney: coupon?.couponUnitMoney, couponCode: coupon?.couponRecordCode};
  }

  /** The fields with which the user asks for the order. */
  get request() {
    const {pick, place, fees} = this;
    return {
      sourceId: pick.sourceId,
      consignorUserId: pick.consignorUserId,
      vehicleId: pick.vehicle?.vehicleId,
      plateNumber: pick.vehicle?.plateNumber,
      appLongitude: place.mLongitude,
      appLatitude: place.mLatitude,
      driverUserId: pick.driverUser?.getCarrierId(),
      driverUserName: pick.driverUser?.getCarrierName(),
      commissionFreeFlag: fees?.avoidCommissionFlag,
      commissionMoney: this.isFree ? '0' : fees?.commissionMoney,
      ...this.couponFields,
    };
  }

  /** The fields with which the user pays. The sum is gross: with a deposit that is free, and before the coupon. */
  fields(applyBatchNo: string, terminalIp: string) {
    const {pick, fees, channel, cost} = this;
    const earnestMoney = fees?.depositAmount;
    const fee = this.isFree
      ? {totalPaymentMoney: earnestMoney, commissionMoney: '', couponMoney: '', couponCode: ''}
      : {
          totalPaymentMoney: shortest(amount(earnestMoney) + cost.fee, 2),
          commissionMoney: fees?.commissionMoney,
          ...this.couponFields,
        };
    return {
      orderId: pick.sourceId,
      applyBatchNo,
      payChannel: channel?.payType,
      channelType: channel?.channelType,
      earnestMoney,
      ...fee,
      terminalIp,
      openid: '',
      appid: CHAT_APP_ID,
    };
  }
}
