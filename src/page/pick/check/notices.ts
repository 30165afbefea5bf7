/*
 * Turns what the service says about an order, its driver or the carrier into the answer of a step:
 * go on, ask the user, or refuse. The steps take their input from `run.form` and write nothing
 * back to it. A missing answer makes a step false, save for the first query of
 * `checkPalmorPreDeal`. The flags have no common meaning: "1" holds the user up in
 * `consignorLimit` but lets him pass in `recentPicks`, so a comparison cannot be carried over from
 * one step to another.
 */
import {ResultData} from '../../../core/http/ResultData';
import {service, text, texts} from '../../../core/http/service';
import {Method} from '../../../core/Method';
import {RouterUrl} from '../../../core/navigation/RouterUrl';
import {RouterUtils} from '../../../core/navigation/RouterUtils';
import {OrderPickReactExtension} from '../../common/pick/OrderPickReactExtension';
import type {PickStep} from './Pick';

export class RspSpecialOrderType extends ResultData {
  specialOrderType = '';
}

export class ReqQueryDelistSpecialOrderInfo extends service(
  'oms-app/order/common/queryDelistSpecialOrderInfo',
  {orderId: text, ...texts('specialOrderType')},
  RspSpecialOrderType,
) {}

/**
 * The answer has no flag of its own. Whether the reply is a success is the whole verdict, which is
 * why the step uses `query` and looks at the reply itself.
 */
class SpecialPreDealCheck extends service(
  'oms-app/order/common/specialPreDealCheckForPalmor',
  {orderId: text, ...texts('vehicleId', 'carrierMoney', 'heavy', 'expectedDespatchTimeStr')},
  ResultData,
) {}

/**
 * A time that stops at the minutes, as in YYYY-MM-DD HH:mm, has 16 characters and gets ":00",
 * which makes 19. A time of another length, and a missing one, goes through as it is.
 */
const withSeconds = (time?: string) => (time?.length === 16 ? `${time}:00` : time);

/** Some shippers look at vehicle, price, quantity and loading time before anything else is asked. */
export const checkPalmorPreDeal: PickStep = async run => {
  const {record, vehicleId} = run.form;
  const {orderId} = record;
  // The form has asked for it, too: a user who gets here without an answer is not held back.
  const kind = await run.query(new ReqQueryDelistSpecialOrderInfo({orderId}), {lost: () => {}});
  // No reply, a reply without data and another type all end here with true, so the second query is
  // sent for type "1" alone.
  if (kind?.data?.specialOrderType !== '1') return true;
  const deal = new SpecialPreDealCheck({
    orderId,
    vehicleId,
    carrierMoney: record.carrierBidingMoney,
    heavy: record.bacthWeight,
    expectedDespatchTimeStr: withSeconds(record.loadingTime),
  });
  const reply = await run.query(deal);
  // Two cases in one line: without a reply the step is false, with a successful one it is true.
  // Only a reply that failed gets past it and is shown as a refusal.
  if (!reply || reply.isSuccess()) return Boolean(reply);
  return run.refuse(reply.getMsg() || '校验失败');
};

class RspTmsExpectCarCorvelChec extends ResultData {
  isTmsCorvelExpectFlag = '';
  isTmsCorvelDelistFlag = '';
}

/**
 * The address follows from the fields: with `expectValidityTime` undefined the pick address is
 * used, otherwise the one for bids. Whoever adds that field to a pick also sends the pick to the
 * other address.
 */
class QueryTmsCarCorvelCheck extends service(
  ({expectValidityTime}) =>
    expectValidityTime === undefined
      ? 'oms-app/order/exception/queryTmsDelistCarCorvelCheck'
      : 'oms-app/order/exception/queryTmsExpectCarCorvelCheck',
  {orderId: text, ...texts('vehicleId', 'carrierMoney', 'heavy', 'expectValidityTime')},
  RspTmsExpectCarCorvelChec,
) {}

/** What the shipper's own transport system says about the vehicle. */
export const checkTmsExpectCar: PickStep = async run => {
  const {record, vehicleId, isBid} = run.form;
  // The default keeps a bid without a validity time from having the field undefined, which would
  // send it to the address for picks.
  const {orderId, bacthWeight: heavy, carrierBidingMoney: carrierMoney, expectValidityTime = ''} = record;
  // A pick leaves out both fields, the price as well as the validity time, and so gets the pick
  // address.
  const bid = isBid ? {carrierMoney, expectValidityTime} : {};
  const check = await run.load(new QueryTmsCarCorvelCheck({orderId, vehicleId, heavy, ...bid}));
  if (!check) return false;
  // Either flag is enough, whichever of the two addresses has answered.
  const isNoted = check.isTmsCorvelExpectFlag === '1' || check.isTmsCorvelDelistFlag === '1';
  return !isNoted || run.ask({msg: check.resultMsg, ok: '我知道了，继续提交'});
};

class RspCarrierDelistConsignorLimit extends ResultData {
  checkBasisBackOrderFlag = '';
}

class ReqQueryCarrierDelistConsignorLimit extends service(
  'oms-app/carrier/common/queryCarrierDelistConsignorLimit',
  {orderId: text},
  RspCarrierDelistConsignorLimit,
) {}

/** Whether the user first has to settle earlier waybills of the same shipper. */
export const consignorLimit: PickStep = async run => {
  const limit = await run.load(new ReqQueryCarrierDelistConsignorLimit({orderId: run.form.record.orderId}));
  // Without an answer this gives false, with a flag other than "1" it gives true. Only "1" goes on
  // to the refusal.
  if (limit?.checkBasisBackOrderFlag !== '1') return Boolean(limit);
  return run.refuse({
    title: '温馨提示',
    msg: limit.resultMsg,
    cancel: '查看异常运单',
    onCancel: () => void OrderPickReactExtension.openWaybillExceptionPage(1),
    ok: '我知道了',
  });
};

class ResQueryCheckOrderMobileLimit extends ResultData {
  mobileLimitFlag = '';
}

class ReqQueryCheckOrderMobileLimit extends service(
  '/oms-app/carrier/common/queryCheckOrderMobileLimit',
  {orderId: text, ...texts('driverMobile')},
  ResQueryCheckOrderMobileLimit,
) {}

/** Whether the driver's number may take the order. */
export const mobileLimit: PickStep = async run => {
  const {orderId, driverUser} = run.form.record;
  // Without a driver on the record the number is undefined, and the service is asked about the
  // order all the same.
  const request = new ReqQueryCheckOrderMobileLimit({orderId, driverMobile: driverUser?.getCarrierMobile()});
  const limit = await run.load(request, {refused: 'toast'});
  if (limit?.mobileLimitFlag !== '1') return Boolean(limit);
  return run.refuse({msg: limit.resultMsg, ok: '我知道了'});
};

class RspCheckBindBankCard extends ResultData {
  bindBankCardState = '';
  operationFlag = '';
}

class ReqQueryCheckBindBankCard extends service(
  'oms-app/carrier/common/queryCheckBindBankCard',
  {orderId: text, setId: text, ...texts('sourceId', 'consignorUserId')},
  RspCheckBindBankCard,
) {}

/** The freight needs a bank card to go to. */
export const bankCard: PickStep = async run => {
  // Here `setId` is a field that has to be given, unlike in the trade limit request, so a missing
  // one is replaced by a string.
  const {orderId, setId = ''} = run.form.record;
  const card = await run.load(new ReqQueryCheckBindBankCard({orderId, setId}));
  if (!card || card.bindBankCardState === '0') return Boolean(card);
  // Both conditions have to hold before the way to the bank card page is offered. State "1" with
  // operation flag "0" gives the plain message, and so does state "3" with operation flag "1".
  const canBind = ['1', '2'].includes(card.bindBankCardState) && card.operationFlag === '1';
  if (!canBind) return run.refuse({msg: card.resultMsg});
  return run.refuse({
    title: '温馨提示',
    msg: card.resultMsg,
    cancel: '取消',
    ok: '去绑定银行卡',
    onOk: () => void RouterUtils.skipRouter(RouterUrl.QuarroAddPersonBankRouter),
  });
};

class ReqLatelyDelist extends ResultData {
  latelyDelist = '';
}

/**
 * The user id is given as a function, so that it comes from the login at the time of use and not
 * from the one at module load.
 */
class ReqQueryCarrierLatelyDelist extends service(
  'oms-app/carrier/common/queryCarrierLatelyDelist',
  {userId: () => Method.getLogin().userId},
  ReqLatelyDelist,
) {}

/** Whether the carrier has just picked another order. */
export const recentPicks: PickStep = async run => {
  const lately = await run.load(new ReqQueryCarrierLatelyDelist());
  // Here "1" is the good answer. "2" leads to a question, and whatever else comes is refused.
  if (!lately || lately.latelyDelist === '1') return Boolean(lately);
  if (lately.latelyDelist !== '2') return run.refuse({msg: lately.resultMsg});
  // `transport` sets `isWarned` when the user goes on in spite of its warning, and he is then not
  // asked a second time. This works only if `transport` has run before this step.
  return run.form.isWarned || run.ask({msg: lately.resultMsg, cancel: '取消摘单', ok: '继续摘单'});
};
