/*
 * Answers the wallet's requests about order deposits: a filtered list, closing a payment that is
 * still open, and settling a deposit. The records are made once from the story and shared by the
 * three replies, so what closing or settling changes shows in the next list. A list request goes
 * through isWanted and matching, gets its words from told and is cut to a page last.
 */
import {paged, refuse, type Inputs, type Replies} from '../../reply';
import {yuan} from '../../story/account';
import {day, past} from '../../story/dates';
import type {Order} from '../../story/sources';
import type {Story} from '../../story/Story';
import {matching} from './matching';

/** Codes of the service, with the words that go with them. */
const depositStates: Record<string, string> = {3: '支付成功', 6: '已退款', 8: '待确认', 10: '已结算'};
const paymentStates: Record<string, string> = {1: '支付中', 2: '已支付', 4: '已关闭'};
const ways: Record<string, string> = {1: '微信', 2: '支付宝', 3: '银行卡', 4: '结算舟'};

/**
 * A refund gives back this amount without the fee. A payment comes to 200 + 12.6 = 212.60 yuan, or
 * 207.60 with the coupon.
 */
const DEPOSIT = 200;
const FEE = 12.6;
const COUPON = 5;

interface Facts {
  /** "1": being paid, "2": paid, "4": closed. */
  state: string;
  way: string;
  /** How far the deposit is. */
  deposit?: string;
  /**
   * Takes the coupon off the total and sets earnestType to "1", which told words as 可退.
   */
  hasCoupon?: boolean;
}

const payment = (
  order: Order & {plateNumber?: string},
  daysAgo: number,
  {state, way, deposit = '', hasCoupon = false}: Facts,
) => {
  // Before 07:38:25 on the clock this falls a day earlier, so no payment lies in the future. Its
  // digits also go into paymentBizImei, which keeps number and time in step.
  const createdTimeStr = past(daysAgo, '07:38:25');
  const isRefunded = deposit === '6';
  return {
    createdTimeStr,
    paymentBizImei: `ZF${createdTimeStr.replace(/\D/g, '')}${order.orderId.slice(-4)}`,
    applyBatchNo: `B${order.orderId}`,
    orderId: order.orderId,
    plateNumber: order.plateNumber ?? '苏E7K931',
    consignorName: order.consignorCompany,
    despatchPlaceStr: order.despatchProCityDisPlace,
    deliverPlaceStr: order.deliverProCityDisPlace,
    cargoName: order.cargoName,
    paymentStatus: state,
    paymentType: way,
    earnestType: hasCoupon ? '1' : '2',
    bizStatus: deposit,
    actualPaymentMoneyStr: `${yuan(DEPOSIT + FEE - (hasCoupon ? COUPON : 0))}元`,
    earnestMoneyStr: `${yuan(DEPOSIT)}元`,
    commissionMoneyStr: `${yuan(FEE)}元`,
    couponMoneyStr: hasCoupon ? `${yuan(COUPON)}元` : '',
    refundTimeStr: isRefunded ? day(3 - daysAgo, '10:12:44') : '',
    refundTypeStr: isRefunded ? '原路退回' : '',
    refundMoneyStr: isRefunded ? yuan(DEPOSIT) : '',
    refundRemark: isRefunded ? '运输完成退回订金' : '',
  };
};

type Payment = ReturnType<typeof payment>;

/** Two orders are being paid, one payment was given up, and the latest waybills were paid for when they were taken. */
const newPayments = ({sources, waybills}: Story) => [
  payment(sources[3], 0, {state: '1', way: '1', hasCoupon: true}),
  payment(sources[4], 0, {state: '1', way: '4'}),
  payment(sources[6], 1, {state: '4', way: '2'}),
  ...waybills
    .filter(({state}) => state !== 'shipped')
    .map((waybill, index) =>
      payment(waybill, index, {
        state: '2',
        way: String((index % 4) + 1),
        deposit: {picked: '3', shipped: '3', received: '8', paid: '6'}[waybill.state],
        hasCoupon: index % 3 === 0,
      }),
    ),
];

/** With the words for its codes. */
const told = (record: Payment, listType: number) => ({
  ...record,
  paymentStatusStr: paymentStates[record.paymentStatus],
  payChannelStr: ways[record.paymentType],
  // The list of payments only tells whether the deposit is given back.
  bizStatusStr:
    listType === 3 ? depositStates[record.bizStatus] : record.earnestType === '1' ? '可退' : '不可退',
});

/**
 * List type 1 takes payments that are open or closed, a higher one those that are paid: the
 * comparison with 1 is worked out before the equality.
 */
const isWanted = (record: Payment, {listType, ...wanted}: Inputs) => {
  // A filter that is left out fits every record. Numbers from the app become strings first,
  // because the codes here are strings and the comparison is strict.
  const fits = (value: string, asked?: number) => asked === undefined || value === String(asked);
  return (
    (record.paymentStatus === '2') === listType > 1 &&
    record.consignorName.includes(wanted.shipperName ?? '') &&
    fits(record.paymentType, wanted.paymentType) &&
    fits(record.paymentStatus, wanted.paymentState) &&
    fits(record.bizStatus, wanted.earnestRecordBizStatus) &&
    fits(record.refundMoneyStr ? '1' : '2', wanted.isRefund) &&
    fits(record.refundRemark ? '5' : '', wanted.refundReason)
  );
};

export const earnestReplies = (story: Story): Replies => {
  // Without a past the list is empty, so closing and settling refuse every number. Orders picked
  // later get no payment, as the list isn't made again.
  const payments = story.hasPast ? newPayments(story) : [];
  const find = ({applyBatchNo}: Inputs) => payments.find(each => each.applyBatchNo === applyBatchNo);
  return {
    'ams-app/process/queryEarnestPayment': body => {
      const {orderId, startTime: from, endTime: to} = body;
      const wanted = payments.filter(record => isWanted(record, body));
      return paged(
        body,
        matching(wanted, 'createdTimeStr', {orderId, from, to}).map(record => told(record, body.listType)),
      );
    },
    'ams-app/process/earnestPaymentClose': body => {
      const record = find(body);
      // An unknown batch number gives undefined here and is refused too.
      if (record?.paymentStatus !== '1') return refuse('1111', '该支付已完成，无法关闭');
      record.paymentStatus = '4';
      return {};
    },
    'ams-app/process/checkProcessEarnestSettle': body => {
      const record = find(body);
      // Only "8" may become "10", so a second request for the same deposit is refused.
      if (record?.bizStatus !== '8') return refuse('1111', '该订金已处理，请勿重复操作');
      record.bizStatus = '10';
      return {};
    },
  };
};
