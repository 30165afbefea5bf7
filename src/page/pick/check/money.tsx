import {ResultData} from '../../../core/http/ResultData';
import {service, text, texts} from '../../../core/http/service';
import {Method} from '../../../core/Method';
import {PassageQuestion} from './PassageQuestion';
import {energyShare} from './energyShare';
import {type Pick, type PickRun, type PickStep, when} from './Pick';

class RspQueryCarrierDelistMoneyTradeLimit extends ResultData {
  delistMoneyTradeLimitState = '';
}

class ReqQueryCarrierDelistMoneyTradeLimit extends service(
  'oms-app/carrier/common/queryCarrierDelistMoneyTradeLimit',
  texts(
    'orderId',
    'setId',
    'heavy',
    'carrierBidingMoney',
    'sourceId',
    'consignorUserId',
    'oilCardRatio',
    'oilCardMoney',
  ),
  RspQueryCarrierDelistMoneyTradeLimit,
) {}

/** How much the user may take on. */
export const tradeLimit: PickStep = async run => {
  const {record, isBid} = run.form;
  const {orderId, setId, bacthWeight: heavy, carrierBidingMoney} = record;
  const {money, ratio, type} = energyShare(record);
  const limit = await run.load(
    new ReqQueryCarrierDelistMoneyTradeLimit({
      orderId,
      setId,
      heavy,
      ...(isBid && {carrierBidingMoney}),
      ...(type === '2' ? {oilCardMoney: money} : {oilCardRatio: ratio}),
    }),
  );
  return limit?.delistMoneyTradeLimitState === '1' ? run.refuse({msg: limit.resultMsg}) : Boolean(limit);
};

class ReqAgreeFlag extends ResultData {
  alertFlag = '';
}

class ReqCheckTarvoAgreeFlag extends service(
  'oms-app/order/common/checkTarvoAgreeFlag',
  {orderId: text, consignorUserId: text},
  ReqAgreeFlag,
) {}

/** What the shipper's yard asks of a driver. */
export const yardNotice: PickStep = async run => {
  const {record, isBid} = run.form;
  const {orderId, consignorUserId} = record;
  const notice = await run.load(new ReqCheckTarvoAgreeFlag({orderId, consignorUserId}));
  if (!notice || !(isBid ? ['1'] : ['1', '2']).includes(notice.alertFlag)) return Boolean(notice);
  return Boolean(await run.askView<boolean>(give => <PassageQuestion give={give} text={notice.resultMsg} />));
};

export class ReqPolicyCargoMoneyCheck extends service(
  'oms-app/carrier/common/queryPolicyCargoMoneyCheck',
  {hugeOrderId: text, heavy: text, ...texts('carrierBidingMoney', 'compulsoryPolicy')},
  ResultData,
) {}

class IsDelistCheckWeight extends ResultData {
  isDelistCheckWeight = '';
}

class ReqOrderDelistCheckWeight extends service(
  'oms-app/carrier/common/queryOrderDelistCheckWeight',
  {heavy: text, orderId: text, vehicleId: text},
  IsDelistCheckWeight,
) {}

interface PolicyOptions {
  /** Also sends the price. */
  withPrice?: boolean;
  /** How a refusal is shown, other than as a plain message. */
  notice?: {title?: string; ok: string};
}

/** Whether the protection covers the cargo of a batch order. */
export const cargoPolicy = ({withPrice = false, notice}: PolicyOptions = {}): PickStep => {
  const check: PickStep = async run => {
    const {orderId: hugeOrderId, bacthWeight: heavy, carrierBidingMoney, compulsoryPolicy} = run.form.record;
    const reply = await run.query(
      new ReqPolicyCargoMoneyCheck({
        hugeOrderId,
        heavy,
        ...(withPrice && {carrierBidingMoney}),
        compulsoryPolicy,
      }),
    );
    if (!reply || reply.isSuccess()) return Boolean(reply);
    const msg = reply.getMsg();
    if (String(reply.getCode()) !== '2222') return run.refuse({msg, ...notice});
    // The chosen protection does not fit: it is taken off, and the user decides anew.
    return run.refuse({
      msg,
      canBack: false,
      onOk: () => run.form.pressed.fire('event_pick_insurance_select', false),
    });
  };
  return when(({record}) => Boolean(record.batchType), check);
};

/** Whether the quantity out of a batch order is allowed. */
export const batchWeight = when(
  ({record}) => Boolean(record.batchType),
  async run => {
    const {record, vehicleId} = run.form;
    const {orderId, bacthWeight: heavy} = record;
    const reply = await run.query(new ReqOrderDelistCheckWeight({heavy, orderId, vehicleId}));
    if (!reply) return false;
    if (reply.isSuccess() && reply.data.isDelistCheckWeight !== '1') return true;
    return run.refuse({msg: reply.getMsg(), cancel: '关闭', ok: '在线客服', onOk: Method.openLineServer});
  },
);

class BossCarrierThreshildWarning extends ResultData {
  bossWarningType = '';
}

class ReqBossCarrierThreshildWarning extends service(
  'oms-app/carrier/common/bossCarrierThreshildWarning',
  texts('orderId', 'heavy', 'carrierBidingMoney', 'setId'),
  BossCarrierThreshildWarning,
) {}

/** How near the trade of the vehicle owner comes to its limit. */
export const ownerThreshold =
  ({cancel, ok}: {cancel?: string; ok: string}): PickStep =>
  async run => {
    const {orderId, bacthWeight: heavy, carrierBidingMoney, setId} = run.form.record;
    const warning = await run.load(
      new ReqBossCarrierThreshildWarning({orderId, heavy, carrierBidingMoney, setId}),
    );
    if (!warning || warning.bossWarningType === '1') return Boolean(warning);
    const {resultMsg: msg} = warning;
    return warning.bossWarningType === '2' ? run.ask({msg, cancel, ok}) : run.refuse({msg});
  };

class RspEWarningType extends ResultData {
  WarningType = '';
}

class ReqCarrierThreshildWarning extends service(
  'oms-app/carrier/common/carrierThreshildWarning',
  {userId: () => Method.getLogin().userId},
  RspEWarningType,
) {}

/** How near the user's own trade comes to its limit. */
export const carrierThreshold =
  ({ok = '确定'} = {}): PickStep =>
  async run => {
    const warning = await run.load(new ReqCarrierThreshildWarning());
    if (!warning || warning.WarningType === '1') return Boolean(warning);
    const {resultMsg: msg} = warning;
    return warning.WarningType === '2' ? run.ask({msg, cancel: '取消', ok}) : run.refuse({msg});
  };

class RspQueryHigCargoMoneyOrderRiskControl extends ResultData {
  riskFlag = '';
  memberAuditState = '';
}

class ReqQueryHigCargoMoneyOrderRiskControl extends service(
  'oms-app/carrier/common/queryHigCargoMoneyOrderRiskControl',
  {orderId: text, ...texts('heavy'), driverUserId: text, specialOrderDelistType: '', ...texts('setId')},
  RspQueryHigCargoMoneyOrderRiskControl,
) {}

const riskOf =
  (bySet: boolean): PickStep =>
  async run => {
    const {record, driverId} = run.form;
    const {orderId, bacthWeight: heavy} = record;
    const driverUserId = driverId ?? Method.getLogin().userId;
    const setId = bySet ? record.setId : undefined;
    const reply = await run.query(
      new ReqQueryHigCargoMoneyOrderRiskControl({orderId, heavy, driverUserId, setId}),
    );
    if (!reply) return false;
    if (reply.isSuccess()) {
      if (reply.data.riskFlag !== '1') return true;
      return run.refuse({
        msg: '您的账号存在风险，请先处理风险！',
        ok: '去处理',
        onOk: Method.openUserAuthent,
      });
    }
    const isIncomplete = String(reply.getCode()) === '1111' && reply.data?.memberAuditState === '1';
    const msg = reply.getMsg();
    return run.refuse(isIncomplete ? {msg, cancel: '取消', ok: '去完善', onOk: Method.userAuthent} : {msg});
  };

/** Whether the account of the driver is good for a cargo of high value. */
export const highValueRisk = riskOf(false);

/** Whether the account of the driver is good for a cargo of high value. It also sends the id of the order's set. */
export const highValueRiskOfSet = riskOf(true);

class RspCheckCarrierOrderMoney extends ResultData {
  orderMoneyRestrictionState = '';
}

class ReqCheckCarrierOrderMoneyRestriction extends service(
  'oms-app/carrier/common/checkCarrierOrderMoneyRestriction',
  texts('setId', 'orderId', 'heavy', 'carrierBidingMoney', 'oilCardRatio', 'oilCardMoney'),
  RspCheckCarrierOrderMoney,
) {}

const restriction = ({record}: Pick) => {
  const {setId, orderId, bacthWeight: heavy, carrierBidingMoney} = record;
  const {money: oilCardMoney, ratio: oilCardRatio} = energyShare(record);
  const share = {oilCardRatio, oilCardMoney};
  return new ReqCheckCarrierOrderMoneyRestriction({setId, orderId, heavy, carrierBidingMoney, ...share});
};

const judge = (
  run: PickRun,
  {orderMoneyRestrictionState, resultMsg: msg}: RspCheckCarrierOrderMoney,
  ok: string,
) => {
  if (orderMoneyRestrictionState === '1') return run.refuse({msg});
  return orderMoneyRestrictionState !== '2' || run.ask({msg, cancel: '取消', ok});
};

/** Whether the money of the order is restricted. It is the one check that lets a failed query pass. */
export const moneyRestriction: PickStep = async run => {
  const reply = await run.query(restriction(run.form), {lost: () => {}});
  return !reply?.isSuccess() || judge(run, reply.data, '确定');
};

/** Whether the money of an order that was handed on is restricted. A failed query ends the press. */
export const handoverRestriction: PickStep = async run => {
  const found = await run.load(restriction(run.form));
  return found ? judge(run, found, '确认') : false;
};
