/*
 * Answers queries about monthly income bills and the rows behind them. Both bills are computed
 * once, when the module loads, by a function that turns a few raw amounts into formatted strings;
 * the detail rows are literals built from shared trip fragments. Requests change nothing here: the
 * handlers use the body only to hand it to paged.
 */
import {paged, type Replies} from '../../reply';
import {month} from '../../story/dates';
import {vehicles} from '../../story/vehicles';

const bill = (
  billMonth: string,
  base: number,
  toll: number,
  oil: number,
  loading: number,
  kilometres: number,
) => {
  // Kilometres above 8000 are paid extra, and a shorter month gives zero instead of a deduction:
  // 8420 leaves 420, worth 630.00, while 7630 leaves 0. The 1.5 below has to agree with the '1.50'
  // shown as freightPerKilometer.
  const exceeded = Math.max(0, kilometres - 8000);
  const overMileage = exceeded * 1.5;
  const assessment = 100;
  const adjustment = -120;
  // The adjustment is already negative, so it is added. For the first bill this is 12000 - 120 +
  // 3260 + 5840 + 450 + 630 + 100 = 22160, and settleMoney is 80 less, 22080.00. That 80 is
  // repeated as text in nextMonthlyIncomeAdjustmentIncome, so change both together.
  const deserved = base + adjustment + toll + oil + loading + overMileage + assessment;
  return {
    billNo: `ZD${billMonth.replace('-', '')}0017`,
    billMonth,
    state: 2,
    settleMoney: (deserved - 80).toFixed(2),
    deservedIncome: deserved.toFixed(2),
    monthlyBaseIncome: base.toFixed(2),
    realDrivingDistance: String(kilometres),
    monthlyIncomeAdjustmentIncome: adjustment.toFixed(2),
    tollFee: toll.toFixed(2),
    oilGasFee: oil.toFixed(2),
    loadingMoney: loading.toFixed(2),
    overMileageCompensationMoney: overMileage.toFixed(2),
    mileageExceeded: String(exceeded),
    freightPerKilometer: '1.50',
    assessmentOrderIncomeAdjustmentMoney: assessment.toFixed(2),
    nextMonthlyIncomeAdjustmentIncome: '80.00',
  };
};

const trip = {
  dispatchOrderType: 1,
  dispatchOrderTypeStr: '重驶/运单执行',
  plateNumber: vehicles[0].plateNumber,
};
const loaded = {...trip, dispatchOrderNo: 'PC202506060207'};
/**
 * The spread comes first so that the type and label below replace those of trip.
 */
const empty = {
  ...trip,
  dispatchOrderNo: 'PC202506050114',
  dispatchOrderType: 0,
  dispatchOrderTypeStr: '空驶',
};
const examination = {
  dispatchOrderNo: 'KH202505260013',
  dispatchOrderType: 3,
  dispatchOrderTypeStr: '考核单',
  plateNumber: vehicles[0].plateNumber,
};
const time = {
  firstUnloadFinishTime: `${month(-1).name}-14 16:20:31`,
  firstConfirmTime: `${month(-1).name}-13 08:02:47`,
};

export const incomeBills = [
  bill(month(-1).name, 12000, 3260, 5840, 450, 8420),
  bill(month(-2).name, 12000, 2915.5, 5127, 300, 7630),
];

export const incomeBillReplies = (): Replies => ({
  'ams-app/capacity/bill/queryBillList': body => paged(body, incomeBills),
  'ams-app/capacity/bill/queryBillDetailActualIncomeList': body =>
    paged(body, [
      {...loaded, ...time, carrierMoney: '4600.00', tradeDesc: '运费'},
      {...examination, ...time, carrierMoney: '200.00', tradeDesc: '考核加款'},
    ]),
  'ams-app/capacity/bill/queryBillDetailEarnedIncomeList': body =>
    paged(body, [
      {...loaded, ...time, tradeMoney: '442.20', tradeDesc: '通行费'},
      {...loaded, ...time, tradeMoney: '817.19', tradeDesc: '油气费'},
      {...examination, ...time, tradeMoney: '200.00', tradeDesc: '考核加款'},
    ]),
  'ams-app/capacity/bill/queryBillDetailActualMileageList': body =>
    paged(body, [
      {...loaded, ...time, distance: '402'},
      {...empty, ...time, distance: '585'},
    ]),
  'ams-app/capacity/bill/queryAdjustCreditBookMonthOrderDetail': body =>
    paged(body, [{orderId: '102505260893496', adjustMoney: '-120.00'}]),
});
