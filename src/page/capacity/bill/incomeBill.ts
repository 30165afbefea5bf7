/** What a carrier under VIP contract earned in a month; sums in yuan, distances in km. Shown as the service sends it. */
export interface IncomeBill {
  billNo?: string;
  /** 2025-03 */
  billMonth?: string;
  settleMoney?: string;
  deservedIncome?: string;
  monthlyBaseIncome?: string;
  realDrivingDistance?: string;
  monthlyIncomeAdjustmentIncome?: string;
  tollFee?: string;
  oilGasFee?: string;
  loadingMoney?: string;
  overMileageCompensationMoney?: string;
  mileageExceeded?: string;
  freightPerKilometer?: string;
  assessmentOrderIncomeAdjustmentMoney?: string;
  nextMonthlyIncomeAdjustmentIncome?: string;
}

/** What a bill is made of: an order that brought or took money, or an adjustment for a waybill. */
export interface BillLine {
  dispatchOrderNo?: string;
  /** 3: an examination order, else a dispatch order. */
  dispatchOrderType?: string | number;
  dispatchOrderTypeStr?: string;
  carrierMoney?: string;
  tradeMoney?: string;
  tradeDesc?: string;
  plateNumber?: string;
  firstUnloadFinishTime?: string;
  firstConfirmTime?: string;
  distance?: string;
  orderId?: string;
  adjustMoney?: string;
}
