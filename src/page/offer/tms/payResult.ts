import {Method} from '../../../core/Method';
import {openPage} from '../../../core/navigation/openPage';
import {RouterUtils} from '../../../core/navigation/RouterUtils';
import {openPendingDeals} from '../../common/waybill/openWaybills';
import {isShown} from '../../widget/page/exchange';
import type {Run, Step} from '../../widget/page/Run';
import {ReqQueryOrdDelistAfterPaymentInfo, ReqQueryProcessOrderPayCashi} from './payRequests';
import {StartedPayment} from './StartedPayment';
import type {TmsPayment} from './TmsPayment';

export type PayRun = Run<TmsPayment>;
export type PayStep = Step<TmsPayment>;

const BEING_TAKEN = '系统正在帮您抢单，请稍后前往我的运单查看结果，点击我的运单，前往我的运单-待成交列表';
const DOUBTFUL = '暂时无法确认上一次支付是否成功，重新支付可能会重复扣款。';

/** It goes on without the user. He can follow it among his waybills. */
export const showGoToShipmentDialog = (run: PayRun, msg?: string) =>
  run.refuse({msg, cancel: '返回', ok: '前往我的运单', onOk: openPendingDeals});

/** Shows whether the order that was paid for is the user's. */
export const checkPickSuccess = async (run: PayRun, payment: StartedPayment) => {
  const {order, applyBatchNo: paymentTransactionId} = payment;
  const {userId: carrierUserId} = Method.getLogin();
  const deal = await run.load(
    new ReqQueryOrdDelistAfterPaymentInfo({
      sourceId: order.sourceId,
      carrierUserId,
      paymentTransactionId,
    }),
  );
  if (!deal) return false;
  if (deal.paymentState === '4') return showGoToShipmentDialog(run, '支付中，前往我的运单查看');
  if (deal.dealState === '0') return showGoToShipmentDialog(run, BEING_TAKEN);
  if (deal.dealState !== '1') {
    // It is over: should the order be offered again, it has to be paid for again.
    if (deal.dealState) payment.end();
    return run.refuse({msg: deal.operationResultMsg});
  }
  if (!isShown(run.page)) Method.showToast('抢单成功');
  if (!(await run.untilShown())) return false;
  payment.end();
  // No way leads back from here to the payment.
  openPage('OrderPickSuccessTMSPage', order, {action: RouterUtils.ACTION_RESET_TO});
  return false;
};

/**
 * Tells the user what became of a payment. True: he may pay anew, and wants to. Of a failure he hears by `failed`, which
 * answers the same.
 */
const followUp = async (
  run: PayRun,
  payment: StartedPayment,
  failed: (reason: string) => boolean | Promise<boolean>,
) => {
  if (payment.state === 'paid') return checkPickSuccess(run, payment);
  const {order, applyBatchNo} = payment;
  const reply = await run.query(new ReqQueryProcessOrderPayCashi({orderId: order.sourceId, applyBatchNo}));
  if (!reply) return false;
  const {state = '', payResult = ''} = (reply.isSuccess() && reply.data) || {};
  if (state === '4') {
    payment.state = 'paid';
    return checkPickSuccess(run, payment);
  }
  if (state === '3') {
    payment.undo();
    return failed(payResult);
  }
  const isUnderWay = ['1', '2'].includes(state);
  if (isUnderWay && payment.state === 'under way') {
    return showGoToShipmentDialog(run, '支付结果查询中，前往我的运单查看');
  }
  return run.ask({msg: (!isUnderWay && reply.getMsg()) || DOUBTFUL, cancel: '返回', ok: '重新支付'});
};

/** Before the user pays, the payment that he may have made already. */
export const earlierPayment: PayStep = run => {
  const payment = StartedPayment.of(run.form.pick);
  return !payment || followUp(run, payment, () => earlierPayment(run));
};

/** A payment app has taken over. True: nothing came of it, and he wants to pay anew. */
export const askForResult = async (run: PayRun, payment: StartedPayment) => {
  const msg = '支付申请已发起，请在支付完成后返回查询';
  const isBack = await run.ask({title: '温馨提示', msg, ok: '查询'});
  return isBack && followUp(run, payment, reason => run.refuse({msg: reason || '支付失败'}));
};
