import {Method} from '../../../core/Method';
import {openPage} from '../../../core/navigation/openPage';
import {RouterUtils} from '../../../core/navigation/RouterUtils';
import type {UIPickData} from '../../common/pick/UIPickData';
import {openPendingDeals} from '../../common/waybill/openWaybills';
import {isShown} from '../../widget/page/exchange';
import type {Run, Step} from '../../widget/page/Run';
import {ReqQueryOrdDelistAfterPaymentInfo, ReqQueryProcessOrderPayCashi} from './payRequests';
import type {TmsPayment} from './TmsPayment';

export type PayRun = Run<TmsPayment>;
export type PayStep = Step<TmsPayment>;

interface Started {
  /** What was paid for: the user may have chosen another vehicle since. */
  pick: UIPickData;
  applyBatchNo: string;
  /** False: by the phone's word it never came to a payment. */
  isHandedOver: boolean;
}

/**
 * The last payment for each order, by its number at the shipper. It outlives the screen: who leaves it, or whose payment
 * app never answers, must not pay twice.
 */
const started = new Map<string | undefined, Started>();

export const startPayment = ({pick}: TmsPayment, applyBatchNo: string) => {
  const payment: Started = {pick, applyBatchNo, isHandedOver: true};
  started.set(pick.sourceId, payment);
  return payment;
};

export const forgetPayment = ({pick}: TmsPayment) => started.delete(pick.sourceId);

const BEING_TAKEN = '系统正在帮您抢单，请稍后前往我的运单查看结果，点击我的运单，前往我的运单-待成交列表';

/** It goes on without the user. He can follow it among his waybills. */
export const showGoToShipmentDialog = (run: PayRun, msg?: string) =>
  run.refuse({msg, cancel: '返回', ok: '前往我的运单', onOk: openPendingDeals});

/** Shows whether the order that was paid for is the user's. */
export const checkPickSuccess =
  (paymentTransactionId: string): PayStep =>
  async run => {
    const {page, form} = run;
    const pick = started.get(form.pick.sourceId)?.pick ?? form.pick;
    const {orderId, sourceId, modeType, shareAddress, consignorUserId, vehicle, driverUser} = pick;
    const {userId: carrierUserId} = Method.getLogin();
    const deal = await run.load(
      new ReqQueryOrdDelistAfterPaymentInfo({sourceId, carrierUserId, paymentTransactionId}),
    );
    if (!deal) return false;
    if (deal.paymentState === '4') return showGoToShipmentDialog(run, '支付中，前往我的运单查看');
    if (deal.dealState === '0') return showGoToShipmentDialog(run, BEING_TAKEN);
    // It is over: should the order be offered again, it has to be paid for again.
    if (deal.dealState) forgetPayment(form);
    if (deal.dealState !== '1') return run.refuse({msg: deal.operationResultMsg});
    const outcome = {
      orderId,
      sourceId,
      modeType,
      shareAddress,
      consignorUserId,
      carrierMobile: driverUser?.getCarrierMobile(),
      vehicleId: vehicle?.vehicleId,
      plateNumber: vehicle?.plateNumber,
    };
    // No way leads back from here to the payment.
    if (isShown(page)) {
      openPage('OrderPickSuccessTMSPage', outcome, {action: RouterUtils.ACTION_RESET_TO});
    }
    return true;
  };

/**
 * Asks the back end what became of a payment. Only after a failure there is an answer: the reason, and then another one
 * may begin.
 */
const checkPayResult = async (run: PayRun, {applyBatchNo, isHandedOver}: Omit<Started, 'pick'>) => {
  const {sourceId} = run.form.pick;
  const reply = await run.query(new ReqQueryProcessOrderPayCashi({orderId: sourceId, applyBatchNo}));
  if (!reply) return undefined;
  const {state, payResult} = (reply.isSuccess() && reply.data) || {};
  if (state === '4') {
    await run.accept('支付成功', [checkPickSuccess(applyBatchNo)]);
  } else if (state === '3' || !isHandedOver) {
    forgetPayment(run.form);
    return payResult ?? '';
  } else if (state === '1' || state === '2') {
    await showGoToShipmentDialog(run, '支付结果查询中，前往我的运单查看');
  } else {
    await run.refuse({msg: reply.getMsg()});
  }
  return undefined;
};

/** Before the user pays, the payment that he may have made already. */
export const earlierPayment: PayStep = async run => {
  const earlier = started.get(run.form.pick.sourceId);
  return !earlier || (await checkPayResult(run, earlier)) !== undefined;
};

/** A payment app has taken over. What it did, the back end knows. */
export const askForResult = async (run: PayRun, applyBatchNo: string) => {
  const msg = '支付申请已发起，请在支付完成后返回查询';
  if (!(await run.ask({title: '温馨提示', msg, ok: '查询'}))) return false;
  const failure = await checkPayResult(run, {applyBatchNo, isHandedOver: true});
  return failure !== undefined && run.refuse({msg: failure || '支付失败'});
};
