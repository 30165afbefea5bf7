/*
 * Offers the shipper a higher price, as a chain of steps for a form that holds a premium. The
 * platform's fee comes first, then the position, then the bid, because the request reads the fee
 * that the first step writes into the record as well as the position. The login picks the channel;
 * channel and batch type together pick the path and the shape of the fields. An accepted bid leads
 * on to the signing steps, yet the bid step itself still ends with false.
 */
import {BaseRequest} from '../../../core/http/BaseRequest';
import type {Params} from '../../../core/http/NativeHttpRequest';
import {ResultData} from '../../../core/http/ResultData';
import {Method} from '../../../core/Method';
import {amount} from '../../../core/utils/NumUtil';
import {onEvent} from '../../../core/tracking/Tracking';
import {orderOrigin} from '../../common/orderOrigin';
import {UserType} from '../../common/login/UserType';
import type {UIPickData} from '../../common/pick/UIPickData';
import {openPremiumBids} from '../../common/waybill/openWaybills';
import {
  formatPremiumExpireTime,
  isPremiumRepeatBid,
  PREMIUM_ACTIVE_MSG,
  queryPremiumDispatchFee,
} from '../money/premium';
import {acceptDeal} from './delist';
import {position} from './location';
import {type Pick, type PickRun, type PickStep, type Premium, when} from './Pick';

class RspCarrierPremiumBid extends ResultData {
  premiumExpireTime = '';
  repeatFlag = '';
}

/** Its fields and path depend on who picks, and on what. */
class ReqCarrierPremiumBid extends BaseRequest {
  /**
   * One class serves all six paths, so the path comes in together with the fields that belong to
   * it.
   */
  constructor(
    private readonly path: string,
    readonly params: Params,
  ) {
    super();
  }

  request() {
    return this.postAesEncryptStringWithBase64(this.path, RspCarrierPremiumBid);
  }
}

/** The role in which the bid is made. */
type PremiumChannel = 'cys' | 'boss' | 'carrier';

const paths: Record<PremiumChannel, {single: string; batch: string}> = {
  cys: {
    single: 'oms-app/order/bigCarrier/bigCarrierPremiumBid',
    batch: 'oms-app/order/bigCarrier/bigCarrierPremiumBidHugeOrder',
  },
  boss: {
    single: 'oms-app/order/bossCarrier/bossCarrierPremiumBid',
    batch: 'oms-app/order/bossCarrier/bossCarrierPremiumBidHugeOrder',
  },
  carrier: {
    single: 'oms-app/order/carrier/carrierPremiumBid',
    batch: 'oms-app/order/carrier/carrierPremiumBidHugeOrder',
  },
};

/** A carrier may pick for a vehicle owner or an enterprise: then the login stands for that one. */
const channelOfLogin = (): PremiumChannel => {
  // The order counts: a login for which both tests hold bids as 'cys'. A login that is only
  // related to an owner also bids as 'boss', and driverFields tells it from the owner again.
  if (UserType.isCys()) return 'cys';
  return UserType.isBoss() || UserType.relevanceBoss() ? 'boss' : 'carrier';
};

const energyFields = (record: UIPickData) => {
  if (!record.haveSupportSdOilCard) return {};
  const {oilCalculateType, selectOilType, businessPromotionOilType: oilCardSource} = record;
  // Gas and oil travel under the same names, and only oilCardRealTypeFlag tells them apart. With
  // booleanGas set and sdGasCardRatio '8', the request carries oilCardRatio '8' and flag 2; the
  // oil values of the record stay out.
  const share = record.booleanGas
    ? {oilCardRatio: record.sdGasCardRatio, oilCardMoney: record.gasFixedCredit, oilCardRealTypeFlag: 2}
    : {oilCardRatio: record.sdOilCardRatio, oilCardMoney: record.oilFixedCredit, oilCardRealTypeFlag: 1};
  return {oilCalculateType, selectOilType, oilCardSource, ...share};
};

const driverFields = (channel: PremiumChannel, {driverUser}: UIPickData) => {
  if (channel === 'carrier') return {};
  const {userId, mobile, userName, memberName} = Method.getLogin();
  // Whoever bids for an owner without being one drives himself, so his own login fills the driver
  // fields. The owner and 'cys' name the driver chosen on the form, and without a choice these
  // three fields are undefined.
  const isHimself = channel === 'boss' && UserType.relevanceBoss() && !UserType.isBoss();
  return isHimself
    ? {driverUserId: userId, driverMobile: mobile, driverUserName: userName ?? memberName}
    : {
        driverUserId: driverUser?.getCarrierId(),
        driverMobile: driverUser?.getCarrierMobile(),
        driverUserName: driverUser?.getCarrierName(),
      };
};

/**
 * A single order without a bacthWeight falls back to its whole weight: with none entered and
 * weight '30', heavy is '30'. A batch has no such fallback, because its weight is only a part of
 * the huge order.
 */
const orderFields = ({batchType, orderId, bacthWeight, weight, orderPlanFlag, planId}: UIPickData) =>
  batchType
    ? {hugeOrderId: orderId, heavy: bacthWeight, orderPlanFlag, planId}
    : {orderId, heavy: bacthWeight || weight};

/**
 * Needs feeKnown to have run, since platformDispatchMoney is read from the record. The policy
 * flags get their default only when null or undefined, whereas an empty sdOilCardFlag also turns
 * into '1'.
 */
const requestOf = ({record, position: place}: Pick, premium: Premium, channel: PremiumChannel) =>
  new ReqCarrierPremiumBid(paths[channel][record.batchType ? 'batch' : 'single'], {
    premiumAmount: premium.amount,
    premiumValidityHours: premium.hours,
    premiumSource: 0,
    vehicleId: record.vehicle?.vehicleId,
    plateNumber: record.vehicle?.plateNumber,
    oilCardFlag: record.haveSupportSdOilCard ? record.sdOilCardFlag || '1' : '0',
    policyFlag: record.carrierPolicyFlag ?? '0',
    personPolicyFlag: record.personalAccidentPolicyFlag ?? '0',
    serviceFeePolicyFlag: record.serviceFeePolicyFlag ?? '0',
    esignFlag: record.esignFlag ?? '1',
    appLongitude: place.longitude,
    appLatitude: place.latitude,
    ...energyFields(record),
    ...driverFields(channel, record),
    ...orderFields(record),
    platformDispatchMoney: record.platformDispatchMoney,
  });

/** The user has an earlier premium bid that still stands: offers to show it. */
const refuseRepeated = (run: PickRun) => {
  const requestParam = {orderid: run.form.record.orderId, ...orderOrigin.get()};
  const openEarlier = () => {
    onEvent({pageId: 'qdy_jjbj', tableId: 'qdy_jjbj_qxylbj', requestParam});
    openPremiumBids();
  };
  return run.refuse({
    title: '说明',
    msg: PREMIUM_ACTIVE_MSG,
    cancel: '取消原来报价',
    onCancel: openEarlier,
    ok: '我知道了',
    onOk: () => onEvent({pageId: 'qdy_jjbj', tableId: 'qdy_jjbj_wzdl', requestParam}),
  });
};

const BID_SENT = '加价申请已提交';

/** What the platform keeps of the higher price. The contract that the user signs next names it, too. */
const feeKnown: PickStep = async run => {
  const {record, premium, batchWeight} = run.form;
  const trial = await run.query(() => queryPremiumDispatchFee(record.orderId, premium?.amount, batchWeight));
  // Without an answer to the query, the fee that the form already showed is used. If that is
  // missing too, the bid stops here.
  const fee = trial || premium?.fee;
  if (!fee) return run.refuse('平台调度费不可为空');
  record.platformDispatchMoney = fee;
  // A fee that fell or stayed equal passes, one that rose needs the user's consent: shown 12 and
  // now 15 refuses, now 10 goes on. The record keeps the new fee in both cases.
  return amount(fee) <= amount(premium?.fee) || run.refuse('费用信息已更新，请确认后重新提交');
};

/** The bid is made. What still has to be signed for it follows now, or at the next press. */
const signed =
  (signing: PickStep[]): PickStep =>
  async run => {
    const tellRest: PickStep = () => {
      Method.showToast(`${BID_SENT}，请点击“确认抢单”继续签署`);
      return false;
    };
    // When signing stops short, the user still learns that the bid itself has gone out and how to
    // go on.
    return (await run.go(signing)) || run.go([tellRest]);
  };

const bidPremium =
  (signing: PickStep[]): PickStep =>
  async run => {
    const {premium} = run.form;
    // No premium means nothing to do here, so true lets the chain continue.
    if (!premium) return true;
    // Channel and fields are worked out inside the callback, so they reflect the login and the
    // record at sending, including the fee written before.
    const reply = await run.send(() => requestOf(run.form, premium, channelOfLogin()).request());
    if (!reply) return false;
    if (!reply.isSuccess()) {
      // A repeated bid gets its own dialog with a way to the earlier one; other refusals show the
      // back end's message.
      return isPremiumRepeatBid(reply.data?.repeatFlag)
        ? refuseRepeated(run)
        : run.refuse({msg: reply.getMsg()});
    }
    // If the reply names no expiry, it is worked out from the hours that the user chose.
    const expireTime = reply.data.premiumExpireTime || formatPremiumExpireTime(premium.hours);
    await acceptDeal(run, BID_SENT, 'PremiumBidSuccessPage', {expireTime}, [signed(signing)]);
    // The shipper decides on it: nothing is picked yet.
    return false;
  };

/** Offers the shipper more than his price, if the user has chosen to. What he has to sign for it follows the bid. */
export const submitPremiumBid = (signing: PickStep[]) =>
  when(({premium}) => Boolean(premium), feeKnown, position, bidPremium(signing));
