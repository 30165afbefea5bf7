import {ResultData} from '../../core/http/ResultData';
import {service, text, texts} from '../../core/http/service';
import {TextUtils} from '../../core/utils/TextUtils';

type Amount = string | number;

/** A reason for a breach. */
export interface EViolateType {
  id?: string;
  value?: string;
  /** The amount that goes with it. */
  memo?: string;
}

/** The shipper's side of a waybill, and what the carrier has bought for it. */
interface EViolateUser {
  breachUserId?: string;
  breachUserName?: string;
  /** That person's role code. */
  breachType?: string;
  breachUserMobile?: string;
  depositAmount?: Amount;
  /** "1": refundable, "2": not refundable, "3": free. */
  depositType?: string;
  breachPolicyMoney?: Amount;
  freightLossPolicyMoney?: Amount;
  personalAccidentPolicyMoney?: Amount;
  /** A cancellation ends the protection. */
  personalAccidentPolicyMoneyFlag?: boolean;
  /** "1": the carrier says whether he gives the personal protection back. "2": he can't. */
  canRefundFlag?: string;
  /** How many days after the settlement a fee can be negotiated. */
  settleLimit?: Amount;
}

/**
 * What an application for a breach of a waybill starts from. It has no start values: the application that is sent
 * carries its fields as they came.
 */
export class EBreachUserName extends ResultData {
  platformSelectedFlag?: string;
  /** "0": the waybill has not been shipped. */
  deliverFlag?: string;
  person?: EViolateUser;
  /** The reasons for a cancellation: those of the shipper's side, and of the carrier's. */
  type?: EViolateType[];
  typeOwner?: EViolateType[];
  /** For negotiating a fee. */
  typeNegotiate?: EViolateType[];
  typeOwnerNegotiate?: EViolateType[];
  /** For having the deposit of a TMS order back. */
  typeDeposit?: EViolateType[];
  typeOwnerDeposit?: EViolateType[];
  /** "1": the fee for the cargo protection is shown. */
  isShowMoney?: string;
  orderSource?: string;
  /** "16" and "17": no money is charged for a breach. */
  orderOpenTag?: string;
  /** "1" and "2": there is a deposit. */
  modeType?: string;
  /** Set once the waybill is settled. */
  settleState?: unknown;

  breachMoney?: Amount;
  /** 1: the order was picked less than half an hour ago. */
  withinThirtyMinutes?: number;
  /** How often the carrier may still cancel for nothing. */
  exemptionNum?: number;
  /** 1: a dispatcher's guarantee covers the order. */
  dispatchGuaranteeFlag?: Amount;

  /** The platform chose the carrier, who has not loaded yet. */
  isPlatformSelected() {
    return TextUtils.equals(this.platformSelectedFlag, '1') && TextUtils.equals(this.deliverFlag, '0');
  }
}

export class ReqQueryBreachUserName extends service(
  'wo-app/order/toBreachAddV2',
  {orderId: text, ...texts('carpoolList')},
  EBreachUserName,
) {}
