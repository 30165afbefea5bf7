/*
 * Turns a checked pick into a bid and shows what became of it. One function gathers the fields
 * under all the names the services use, and a builder for each kind of user picks the request by
 * payee, batch and version. A builder goes into bid, which gives a step that sends the request and
 * then refuses, refreshes or moves to the success screen.
 */
import type {BaseResponse} from '../../../core/http/BaseResponse';
import type {DataOf} from '../../../core/navigation/ScreenName';
import {PickSourceTools} from '../../common/pick/PickSourceTools';
import {acceptDeal, type Refusal, refuseDeal, tellOthers} from '../../pick/check/delist';
import type {Pick, PickStep} from '../../pick/check/Pick';
import {electricFields, sendFields} from '../../pick/check/sendFields';
import {isNew} from './notices';
import {
  ReqBigCarrierBatchOrderBidding,
  ReqOfferBossCyrHugeOrderBidding,
  ReqOfferBossSelfBidding,
  ReqOfferCyrBossOrderBidding,
  ReqOfferCyrHugeOrderBidding,
  ReqOfferCyrOrderBidding,
  ReqOfferCysOrderBidding,
} from './orderBidding';

/** All fields that a bid may send, by the names that the services give them. */
export const bidFields = (pick: Pick) => {
  // Some values appear under several names, such as the order id also as hugeOrderId. Spreads come
  // first, so the names written out below them win.
  const {record} = pick;
  return {
    ...sendFields(pick),
    ...electricFields(record, true),
    hugeOrderId: record.orderId,
    carrierMoney: record.carrierBidingMoney,
    expectWeight: record.bacthWeight,
    checkedId: record.userCouponIds,
    plateNumber: pick.plateNumber,
    examineType: record.vehicle?.examineType,
    bidSelectOilType: record.haveSupportSdOilCard ? record.selectOilType : undefined,
    expectValidityTime: record.expectValidityTime,
    arriveTime: record.arriveTime,
    driverName: record.driverUser?.getCarrierName(),
    driverMobile: record.driverUser?.getCarrierMobile(),
  };
};

type BidFields = Record<keyof ReturnType<typeof bidFields>, string | undefined>;

/**
 * The fields can be passed in, so that a caller may alter them and still leave the choice of
 * service to this function.
 */
export const carrierBid = (pick: Pick, fields: BidFields = bidFields(pick)) => {
  const {record} = pick;
  if (pick.drivesForOwner()) {
    // A batch bid for an owner goes to the batch service only when it was opened from a cargo
    // list. The scene may be a string, hence Number.
    const isFromList = record.batchType && Number(record.sceneSource) === PickSourceTools.SCENE_SOURCE;
    return isFromList ? new ReqOfferBossCyrHugeOrderBidding(fields) : new ReqOfferCyrBossOrderBidding(fields);
  }
  if (!record.batchType || !isNew(pick)) return new ReqOfferCyrOrderBidding(fields);
  // For a share of the freight in oil this one service takes a single figure.
  const isOilShare = record.oilCalculateType === '1' && !record.booleanGas;
  // Setting undefined after the spread overrides the offered ratio. It applies to oil with
  // calculation type "1" only; gas keeps the figure.
  return new ReqOfferCyrHugeOrderBidding({...fields, ...(isOilShare && {sdOilCardOfferRatio: undefined})});
};

export const ownerBid = (pick: Pick) => {
  const fields = bidFields(pick);
  // Only the service for single bids gets the electric fields in their other form, which replaces
  // the one from bidFields.
  return pick.record.batchType && isNew(pick)
    ? new ReqOfferBossCyrHugeOrderBidding(fields)
    : new ReqOfferBossSelfBidding({...fields, ...electricFields(pick.record, false)});
};

export const enterpriseBid = (pick: Pick) => {
  const fields = bidFields(pick);
  return pick.record.batchType && isNew(pick)
    ? new ReqBigCarrierBatchOrderBidding(fields)
    : new ReqOfferCysOrderBidding(fields);
};

type BidOutcome = DataOf<'OrderOfferSuccessPage'>;

interface BidOptions<Data> {
  refusal?: Refusal<Data>;
  /** Reloads what shows the bid, once it is accepted or may have been, even if the user has left. */
  refresh?: () => void;
}

/** Sends the bid and shows what became of it. `outcome`: what the success screen gets beside the usual data. */
export const bid =
  <Data extends object>(
    requestFor: (pick: Pick) => {request: () => Promise<BaseResponse<Data>>},
    outcome: BidOutcome | ((answer: Data) => BidOutcome) = {},
    {refusal, refresh}: BidOptions<Data> = {},
  ): PickStep =>
  async run => {
    // A missing reply does not mean that the bid failed, as it may have arrived. So a clear
    // refusal returns before the refresh, while a missing reply still refreshes and then stops
    // without a success screen.
    const reply = await run.send(() => requestFor(run.form).request());
    if (reply && !reply.isSuccess()) return refuseDeal(run, reply, refusal);
    refresh?.();
    if (!reply) return false;
    tellOthers(run.form);
    const {orderId, delistMethod} = run.form.record;
    // The outcome comes last, so a caller can replace the usual values. As a function it is given
    // the data of the reply.
    const shown = {
      orderId,
      flag: PickSourceTools.NORMAL_OFFER,
      isVoluntary: delistMethod === '0',
      ...(typeof outcome === 'function' ? outcome(reply.data) : outcome),
    };
    return acceptDeal(run, '报价成功', 'OrderOfferSuccessPage', shown);
  };
