/** What the user has entered into an application, and what follows from that. All of it is sent. */
export interface BreachForm {
  orderId?: string;
  /** "1" cancels the waybill. "0" asks for a fee, on a TMS order for the deposit. */
  isStop?: string;
  /** The liable side: "1" the shipper's, "2" the carrier's. */
  breachType?: string;
  breachTypeId?: string;
  breachTypeName?: string;
  /** Who is liable. */
  breachUserId?: string;
  breachUserName?: string;
  breachUserType?: string;
  reasonDescription?: string;
  /** "1": somebody pays for the breach. */
  isPayback?: string;
  breachMoney?: string | number;
  /** "1": both sides agreed that nobody does. */
  consensusFlag?: string;
  /** "1" gives the driver's protection back, "0" keeps it; '' until the user has chosen. */
  cancelPersonalInsuranceFlag?: string;
  /** "1": to the shipper, "2": back to the carrier. */
  depositFlowDirection?: string;
  remark?: string;
  modeType?: string;
  orderSource?: string;
  consignorUserId?: string;
  lessThanCarloadFlag?: string;
}

/** The reason asks for words of the user's own. */
export const isDescribed = ({breachTypeName = ''}: BreachForm) => /其他|其它/.test(breachTypeName);

/** Clears what the user has entered for another type or reason, which the form no longer shows. */
export const withoutHidden = (form: BreachForm): BreachForm => ({
  // Only a cancellation gives the protection back.
  ...(form.isStop !== '1' &&
    form.cancelPersonalInsuranceFlag !== undefined && {cancelPersonalInsuranceFlag: '0'}),
  ...(form.reasonDescription && !isDescribed(form) && {reasonDescription: ''}),
});
