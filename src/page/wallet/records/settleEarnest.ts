import {Method} from '../../../core/Method';
import {openPage} from '../../../core/navigation/openPage';
import type {BaseCommPage} from '../../widget/page/BaseCommPage';
import {isShown} from '../../widget/page/exchange';
import {Run, type Step} from '../../widget/page/Run';
import {checkConfirmDingFeeSettle, type PaymentRecord} from './earnestRequests';

interface Settling {
  payment: PaymentRecord;
  /** What the breach form has to know of the order. */
  order: object;
  /** Loads the list anew. */
  reload: () => void;
}

/** Has the driver decide whether the shipper gets the deposit, or whether he would rather claim a breach. */
export const settleEarnest = (page: BaseCommPage, settling: Settling) =>
  Run.start(page, `deposit ${settling.payment.applyBatchNo}`, [agreed, settle], settling, settling.payment);

const agreed: Step<Settling> = run =>
  run.ask({
    msg: '确认结算后，该笔订金将结算给货主，是否继续？',
    ok: '同意',
    cancel: '不同意',
    onCancel: () => offerBreach(run.page, run.form.order),
  });

const offerBreach = async (page: BaseCommPage, order: object) => {
  const claims = await page.ask({
    msg: '您可以通过发起违约申请，选择订金处理方式，或后期继续确认结算。',
    ok: '发起违约',
    cancel: '暂不处理',
  });
  if (claims) openPage('BreachStartAfter30Mins', order);
};

const SETTLED = '结算成功';

const settle: Step<Settling> = async run => {
  const {payment, reload} = run.form;
  const reply = await run.send(checkConfirmDingFeeSettle(payment));
  if (reply?.isSuccess()) return run.accept(SETTLED, [tellSettled]);
  if (reply) return run.refuse({msg: reply.getMsg(), ok: '我知道了'});
  // The list knows what has become of it.
  reload();
  return false;
};

const tellSettled: Step<Settling> = ({page, form}) => {
  if (isShown(page)) Method.showToast(SETTLED);
  form.reload();
  return true;
};
