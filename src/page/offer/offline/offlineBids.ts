/*
 * Defines the steps that a bid on a tender goes through, for each of the three kinds of bidder.
 * They run the same checks and send the same request; what differs is the flag and what a refusal
 * turns into. The bid comes last and depends on what the form and the earlier steps have put into
 * the pick.
 */
import {Method} from '../../../core/Method';
import {RouterUrl} from '../../../core/navigation/RouterUrl';
import {RouterUtils} from '../../../core/navigation/RouterUtils';
import {TextUtils} from '../../../core/utils/TextUtils';
import {PickSourceTools} from '../../common/pick/PickSourceTools';
import type {Refusal} from '../../pick/check/delist';
import {mobileLimit} from '../../pick/check/notices';
import {vehicleSubject} from '../../pick/check/papers';
import type {Pick, PickStep} from '../../pick/check/Pick';
import {role} from '../../pick/check/role';
import {queryCheckWeightIsOut} from '../../pick/check/weight';
import {bid, bidFields} from '../check/bid';
import {refreshZone} from './refreshZone';
import {ReqBidOrder, type RspBidOrder} from './tenderRequests';

const tenderBid = (pick: Pick) => {
  const {vehicle, expectValidityHours, vehicleLoad, arriveTime: arrivalTime} = pick.record;
  // The user type is read from the login at the moment of the call, which is why `role` has to
  // come before the bid. Arrival and load are undefined unless the tender asked for them.
  return new ReqBidOrder({
    ...bidFields(pick),
    carrierUserType: Method.getLogin().userType,
    vehicleId: vehicle?.vehicleId,
    expectValidityHours,
    vehicleLoad,
    arrivalTime,
  });
};

/** An earlier statement is still to be paid. */
const payFirst =
  (statementOf: (statementId?: string) => object): Refusal<RspBidOrder> =>
  reply => {
    // Undefined means that this refusal is not handled here. The enterprise's steps rely on it:
    // their `??` then falls back to the plain message.
    if (!TextUtils.equals(reply.getCode(), '2222')) return undefined;
    const statement = statementOf(reply.data?.statementId);
    return {
      msg: reply.getMsg(),
      cancel: '取消',
      ok: '去支付',
      onOk: () => void RouterUtils.skipRouter(RouterUrl.ReconciliationRechargeV1Page, {...statement}),
    };
  };

const carriersPayment = payFirst(statementId => ({statementId, statementMoney: ''}));
const othersPayment = payFirst(statementIdStr => ({statementIdStr}));

const stepsTo = (flag: string, refusal: Refusal<RspBidOrder>): PickStep[] => [
  role,
  mobileLimit,
  vehicleSubject,
  queryCheckWeightIsOut,
  bid(tenderBid, {flag, isVoluntary: undefined}, {refusal, refresh: refreshZone}),
];

/**
 * Only the vehicle owner's bid carries `OFFLINE_OFFER`; the enterprise's goes out as
 * `NORMAL_OFFER`, although its tender is from the same zone.
 */
const {NORMAL_OFFER, OFFLINE_OFFER} = PickSourceTools;

/** A carrier bids on a tender of the offline zone. */
export const OrderCyrOfflineOfferDto = () => stepsTo(NORMAL_OFFER, carriersPayment);

/** A vehicle owner bids. */
export const OrderOfflineDto = () => stepsTo(OFFLINE_OFFER, othersPayment);

/** A logistics enterprise bids. The form tells every refusal. */
export const OrderOfflineCysOfferDto = () =>
  stepsTo(NORMAL_OFFER, (reply, pick) => othersPayment(reply, pick) ?? {msg: reply.getMsg()});
