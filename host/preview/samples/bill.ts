/*
 * Maps screen names to the start data that the preview opens them with, sharing a few order
 * records so that related screens show the same order. No entry names a user, so each opens as the
 * default carrier.
 */
import type {ScreenSamples} from './ScreenSamples';

/**
 * A detailId here is its orderId with 01 added: 102506111994499 gives 10250611199449901.
 */
const shipped = {orderId: '102506111994499', detailId: '10250611199449901'};
const received = {orderId: '102506100914027', detailId: '10250610091402701'};
/**
 * A lineId adds a single digit to the orderId, here 3.
 */
const line = {orderId: '102506111339405', lineId: '1025061113394053'};
/**
 * Goes out under two keys: BillNormalTrnPage takes it as sourceId, BillSuccessTrnPage as orderId.
 */
const sourceId = '202506111268830';

const outcome = {
  ...shipped,
  isLoadPay: true,
  orderReceiptFlag: '1',
  orderReceiptMoney: '200',
  mailingAddress: '江苏省苏州市工业园区星湖街328号 王建国 13862014477',
  expressEntry: '1',
  offlineSendExpress: '1',
  vehicleLoad: '31.5',
  supportExchangeOil: false,
};

export const bill: ScreenSamples = {
  BillNormalPage: {data: shipped},
  BillNormalEditPage: {data: received},
  BillSystemPage: {data: {orderId: '102506111576226', detailId: '10250611157622601'}},
  BillZeroAssumePage: {data: {orderId: '102506111302268', detailId: '10250611130226801'}},
  BillMultiPage: {data: line},
  BillMultiEditPage: {data: {orderId: '102506100877415', lineId: '1025061008774153'}},
  BillNormalTrnPage: {data: {sourceId}},
  BillSuccessTrnPage: {data: {orderId: sourceId, vehicleLoad: '31.5', modeType: '1'}},
  BillSuccessPage: {data: outcome},
  BillCouponPage: {data: {...shipped, userCouponIds: '', moneyDou: '20'}},
  OffLineBillNormalPage: {data: shipped},
  BillClockInPage: {data: shipped},
  BillReceiptReservationPage: {data: shipped},
  ReturnOrderLossDetailPage: {data: shipped},
  OrderExpressMainPage: {},
  OrderCallList: {},
  AbnormalSearchPage: {data: {type: '1'}},
  AbnormalSearchResultPage: {data: {type: '2', keyword: shipped.orderId}},
};
