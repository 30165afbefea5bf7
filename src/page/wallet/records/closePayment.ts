import {isHandled} from '../../../core/http/http';
import {Method} from '../../../core/Method';
import type {BaseCommPage} from '../../widget/page/BaseCommPage';
import {isShown, leave, tellRefusal} from '../../widget/page/exchange';
import {Run, type Step} from '../../widget/page/Run';
import {type PaymentRecord, ReqEarnestPaymentClose} from './earnestRequests';

interface Closing {
  payment: PaymentRecord;
  /** The driver wants to take an order, for which he had begun to pay. */
  isPicking: boolean;
  /** Loads the list anew. */
  reload: () => void;
  /** Goes on with the order, once it has turned out to be paid. */
  onPaid?: () => void;
}

/** Gives up a payment that is still being made, as a rule so that the order can be paid in another way. */
export const closePayment = (page: BaseCommPage, closing: Closing) =>
  Run.start(page, `payment ${closing.payment.applyBatchNo}`, [close], closing, closing.payment);

const close: Step<Closing> = async run => {
  const {payment, isPicking, reload, onPaid} = run.form;
  const reply = await run.send(new ReqEarnestPaymentClose(payment));
  if (reply?.isSuccess()) return run.accept(CLOSED, [tellClosed]);

  if (!reply) {
    // The list knows what has become of it.
    reload();
  } else if (isPicking && isHandled(reply)) {
    if (isShown(run.page)) goOnPicking(run.page, PAID, onPaid);
    else Method.showToast(PAID);
  } else {
    tellRefusal(run.page, reply, 'host');
  }
  return false;
};

const CLOSED = '关闭成功';
const PAID = '系统查询您的订单现已支付成功，无需关闭支付，您可继续前往抢单页面发起操作。';

const tellClosed: Step<Closing> = ({page, form: {isPicking, reload}}) => {
  if (!isShown(page)) {
    reload();
  } else if (isPicking) {
    goOnPicking(page, '订单已关闭，您可继续前往抢单页面发起操作。');
  } else {
    Method.showDialogToast(CLOSED);
    reload();
  }
  return true;
};

const goOnPicking = (page: BaseCommPage, message: string, then?: () => void) =>
  Method.showDialogFormParams({
    message,
    cancelable: false,
    hideCancel: false,
    cancelText: '关闭',
    okText: '继续抢单',
    okAction: () => {
      leave(page);
      then?.();
    },
  });
