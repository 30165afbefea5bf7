/*
 * Takes the order and pays what it costs. `takeAndPay` asks the back end for the order, then
 * passes the batch number from the reply to the way that fits the channel's `payType`, or goes
 * straight to `followUp` where nothing is to pay. The chat and bank ways end in `handOver`, which
 * leaves the payment to an app and then asks the back end how it went; the account way sends the
 * password itself. A `StartedPayment` is started before the money can move, so that a lost answer
 * can still be followed up.
 */
import type {PaymentAnswer} from '../../../core/host/OpenNativeModule';
import {NOT_OFFERED} from '../../../core/host/payments';
import {Method} from '../../../core/Method';
import {RouterUrl} from '../../../core/navigation/RouterUrl';
import {RouterUtils} from '../../../core/navigation/RouterUtils';
import {REFUSED} from '../../../core/words';
import {OrderPickReactExtension} from '../../common/pick/OrderPickReactExtension';
import {tellRefusal} from '../../widget/page/exchange';
import {PasswordModal} from './PasswordModal';
import {askForResult, followUp, type PayRun, type PayStep, showGoToShipmentDialog} from './payResult';
import {StartedPayment} from './StartedPayment';
import type {TmsPayment} from './TmsPayment';
import {ReqCarrierOrdDelistAfterPay, ReqCheckSetPassword, ReqEarnestPaymentRequest} from './payRequests';

type Way = (run: PayRun, applyBatchNo: string) => Promise<boolean>;

/** Meanwhile the carrier may have opened a form in the name of his vehicle owner, which changes the login. */
export const inHisName: PayStep = async run =>
  Boolean(await run.query(() => OrderPickReactExtension.ensurePickRole(run.form.payer)));

/**
 * In milliseconds. After that the payment goes on with an empty address.
 */
const ADDRESS_MS = 1500;

const fieldsOf = async ({form}: PayRun, applyBatchNo: string) => {
  // The payment can do without the phone's address.
  const late = new Promise<string>(resolve => setTimeout(resolve, ADDRESS_MS, ''));
  // A host that fails to give the address counts like one that is late: both yield an empty
  // string, and neither stops the payment.
  const address = await Promise.race([Method.getIP().catch(() => ''), late]);
  return form.fields(applyBatchNo, address);
};

/** Leaves the payment to an app, which may answer late, or never. */
const handOver = async (run: PayRun, applyBatchNo: string, start: () => Promise<PaymentAnswer>) => {
  // Asked before anything is started, so that stopping here leaves no payment behind to be
  // followed up.
  if (!(await run.stillHolds())) return false;
  const payment = new StartedPayment(run.form.pick, applyBatchNo);
  const refusal = await run.askBy(async () => {
    payment.start();
    const answer = (await start()) as PaymentAnswer | undefined;
    // No refusal, but no proof of payment either: `askForResult` still asks the back end.
    if (!answer?.code || answer.code === '0000') return '';
    // The app was never opened, so nothing can have been paid. After any other refusal money may
    // have moved: "doubtful" makes `followUp` offer a new payment even if the back end says it is
    // under way.
    if (answer === NOT_OFFERED) payment.undo();
    else payment.state = 'doubtful';
    return answer.msg || REFUSED;
  });
  // Undefined: the user has left the screen, or pressed again.
  if (refusal) Method.showToast(refusal);
  // If nothing came of it and the user wants to pay anew, the order is asked for again too, which
  // brings a batch number of its own reply.
  return refusal === '' && (await askForResult(run, payment)) && takeAndPay(run);
};

const wxPay: Way = async (run, applyBatchNo) => {
  const {ssoTokenId: token, userType, userId, mac} = Method.getLogin();
  // Without a coupon both fields are undefined; the defaults hand the app empty strings instead.
  const {couponMoney = '', couponCode = '', ...fields} = await fieldsOf(run, applyBatchNo);
  const payment = {
    ...fields,
    couponMoney,
    couponCode,
    depositType: run.form.fees?.depositType,
    terminalType: '1',
    transactionType: '0',
    token,
    userType,
    userId,
    mac,
    goodsName: '订金及佣金',
    appNameType: '2',
    WXPaySceneType: '1',
    loginChannel: '3',
  };
  return handOver(run, applyBatchNo, () =>
    Method.startPayWX('/packageHyBao/paymentNew/paymentDetailsNew', payment),
  );
};

const byBank =
  (start: (serial: string) => Promise<PaymentAnswer>): Way =>
  async (run, applyBatchNo) => {
    const request = new ReqEarnestPaymentRequest(await fieldsOf(run, applyBatchNo));
    const payment = await run.submit(request, {refused: 'toast'});
    if (!payment) return false;
    const serial = payment.paymentJsonObject?.tn;
    // The app is opened only with a number from the bank. Without one, `handOver` is not reached
    // and no payment is started.
    if (serial) return handOver(run, applyBatchNo, () => start(serial));
    Method.showToast('支付参数错误，请重试');
    return false;
  };

/** The password lives only from its last digit to the request. */
const payPasswordAccount: Way = async (run, applyBatchNo) => {
  const password = await run.askView<string>(give => <PasswordModal verifyPassword={give} onClose={give} />);
  if (!password) return false;
  const fields = await fieldsOf(run, applyBatchNo);
  const payment = new StartedPayment(run.form.pick, applyBatchNo);
  const reply = await run.send(() => {
    // Started right before the request leaves: if the reply gets lost, the next press finds this
    // payment and asks about it instead of paying twice.
    payment.start();
    return new ReqEarnestPaymentRequest({...fields, password}).request();
  });
  if (!reply) return false;
  if (!reply.isSuccess()) {
    // A clear refusal, such as a wrong password, means that nothing was paid. The form opens again
    // for the same batch number, without asking for the order anew.
    payment.undo();
    tellRefusal(run.page, reply, 'toast');
    return payPasswordAccount(run, applyBatchNo);
  }
  // Spares `followUp` the question about the money: it goes on to whether the order is his.
  payment.state = 'paid';
  Method.showToast('支付成功');
  return followUp(run, payment);
};

const payAccount: Way = async (run, applyBatchNo) => {
  const check = await run.load(new ReqCheckSetPassword(), {refused: 'toast'});
  if (check?.setPwdFlag !== '0') return Boolean(check) && payPasswordAccount(run, applyBatchNo);
  return run.refuse({
    title: '还未设置支付密码',
    msg: '为保障您的账户安全，请尽快设置支付密码',
    cancel: '取消',
    ok: '去设置',
    onOk: () => void RouterUtils.skipRouter(RouterUrl.QuarroCheckMobileActivity, {type: '1'}),
  });
};

const payUni = byBank(Method.startPayUni);
const payABC = byBank(Method.startPayBankABC);

const ways: Record<string, Way | undefined> = {'1': wxPay, '3': payUni, '4': payAccount, '5': payABC};

/** The order is not asked for before the user has said how he pays. */
export const isChannelChosen = ({cost, channel}: TmsPayment) => {
  // A free order needs no channel: with `depositType` "3" and `avoidCommissionFlag` "1" the total
  // is 0.
  if (cost.total <= 0) return true;
  if (!channel) Method.showToast('请选择支付方式');
  else if (!ways[channel.payType]) Method.showToast('匹配支付方式失败，请重新选择支付方式！');
  return Boolean(channel && ways[channel.payType]);
};

/** Asks for the order, and pays what it costs. */
export const takeAndPay: PayStep = async run => {
  const {cost, channel, request} = run.form;
  const reply = await run.send(new ReqCarrierOrdDelistAfterPay(request));
  if (!reply) return false;
  if (!reply.isSuccess()) {
    const msg = reply.getMsg();
    return reply.data?.specialButton === '1001' ? showGoToShipmentDialog(run, msg) : run.refuse({msg});
  }
  const {state, applyBatchNo} = reply.data;
  // With a total of 233.5 and `payType` "4" this is `payAccount`. A channel without a way would
  // end in the free branch below, so `isChannelChosen` has to hold before.
  const pay = state !== '4' && cost.total > 0 && ways[channel?.payType ?? ''];
  if (pay) return pay(run, applyBatchNo);
  const payment = new StartedPayment(run.form.pick, applyBatchNo);
  payment.state = 'free';
  payment.start();
  run.tellWhoIsAway('系统正在帮您抢单，请稍后前往我的运单查看结果');
  return followUp(run, payment);
};
