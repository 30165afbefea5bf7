import {Method} from '../../../core/Method';
import {openPage} from '../../../core/navigation/openPage';
import {RouterUtils} from '../../../core/navigation/RouterUtils';
import {openPendingDeals} from '../../common/waybill/openWaybills';
import type {Question} from '../../widget/page/DialogBuilder';
import {isShown} from '../../widget/page/exchange';
import type {Run, Step} from '../../widget/page/Run';
import {ReqQueryOrdDelistAfterPaymentInfo, ReqQueryProcessOrderPayCashi} from './payRequests';
import {StartedPayment} from './StartedPayment';
import type {TmsPayment} from './TmsPayment';

export type PayRun = Run<TmsPayment>;
export type PayStep = Step<TmsPayment>;

const BEING_TAKEN = '系统正在帮您抢单，请稍后前往我的运单查看结果，点击我的运单，前往我的运单-待成交列表';
const DOUBTFUL = '暂时无法确认上一次支付是否成功，重新支付可能会重复扣款。';

/** The deal goes on without the user. He can follow it among his waybills. */
export const showGoToShipmentDialog = (run: PayRun, msg?: string) =>
  run.refuse({msg, cancel: '返回', ok: '前往我的运单', onOk: openPendingDeals});

/** Tells the user that the order is his, or on its way to him. If the payment has not brought it, gives the reason. */
const checkPickSuccess = async (run: PayRun, payment: StartedPayment): Promise<Question | undefined> => {
  const {order, applyBatchNo: paymentTransactionId} = payment;
  const {userId: carrierUserId} = Method.getLogin();
  const deal = await run.load(
    new ReqQueryOrdDelistAfterPaymentInfo({
      sourceId: order.sourceId,
      carrierUserId,
      paymentTransactionId,
    }),
  );
  if (!deal) return undefined;
  const isBeingPaid = deal.paymentState === '4';
  if (isBeingPaid || deal.dealState === '0') {
    await showGoToShipmentDialog(run, isBeingPaid ? '支付中，前往我的运单查看' : BEING_TAKEN);
    return undefined;
  }
  if (deal.dealState !== '1') {
    // The payment is over: should the order be offered again, it has to be paid for again.
    if (deal.dealState) payment.undo();
    return {msg: deal.operationResultMsg};
  }
  if (!isShown(run.page)) Method.showToast('抢单成功');
  if (await run.untilShown()) {
    payment.end();
    // No way leads back from here to the payment.
    openPage('OrderPickSuccessTMSPage', order, {action: RouterUtils.ACTION_RESET_TO});
  }
  return undefined;
};

interface PayResult {
  state?: string;
  payResult?: string;
  resultMsg?: string;
}

/** How the payment stands. Undefined: no answer came, and the user knows. */
const resultOf = async (run: PayRun, payment: StartedPayment): Promise<PayResult | undefined> => {
  if (payment.state === 'paid' || payment.state === 'free') return {state: '4'};
  const {order, applyBatchNo} = payment;
  const reply = await run.query(new ReqQueryProcessOrderPayCashi({orderId: order.sourceId, applyBatchNo}));
  return reply && {...(reply.isSuccess() && reply.data), resultMsg: reply.getMsg()};
};

/**
 * Tells the user what became of his last payment, and of earlier ones that were still in doubt when he paid anew: any of
 * them may have brought him the order. True: he may pay again, and wants to. He hears of a failure only if he `asks`.
 */
export const followUp = async (run: PayRun, last: StartedPayment, asks = false) => {
  let refusal: Question | undefined;
  let doubt: string | undefined;
  // Earlier payments don't count here: the back end may know them by the same number as the last one.
  let isLastUnderWay = false;
  for (const payment of last.all) {
    const result = await resultOf(run, payment);
    if (!result) return false;
    const {state = '', payResult, resultMsg} = result;
    const isUnderWay = ['1', '2'].includes(state);
    if (state === '4') {
      const reason = await checkPickSuccess(run, payment);
      if (!reason) return false;
      refusal ??= reason;
    } else if (state === '3') {
      payment.undo();
      if (asks && payment === last) refusal = {msg: payResult || '支付失败'};
    } else if (isUnderWay && payment === last && payment.state === 'under way') {
      isLastUnderWay = true;
    } else if (isUnderWay) {
      doubt = DOUBTFUL;
    } else {
      doubt ??= resultMsg || DOUBTFUL;
    }
  }
  if (refusal) return run.refuse(refusal);
  if (isLastUnderWay) return showGoToShipmentDialog(run, '支付结果查询中，前往我的运单查看');
  return !doubt || run.ask({msg: doubt, cancel: '返回', ok: '重新支付'});
};

/** The user may have paid for the order before. True: he has not, or he wants to pay again. */
export const earlierPayment: PayStep = run => {
  const payment = StartedPayment.of(run.form.pick);
  return !payment || followUp(run, payment);
};

/** Asks what became of a payment that an app has taken over. True: nothing was paid, and the user wants to pay anew. */
export const askForResult = async (run: PayRun, payment: StartedPayment) => {
  const msg = '支付申请已发起，请在支付完成后返回查询';
  const isBack = await run.ask({title: '温馨提示', msg, ok: '查询'});
  return isBack && followUp(run, payment, true);
};
