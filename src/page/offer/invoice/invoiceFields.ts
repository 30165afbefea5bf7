/*
 * Puts together the fields and requests for taking such an order or bidding on it. Each function
 * spreads the common fields first and its own after them, because the later key wins.
 */
import {carrierDelist} from '../../pick/check/delist';
import type {Pick} from '../../pick/check/Pick';
import {electricFields, sendFields} from '../../pick/check/sendFields';
import {bidFields, carrierBid} from '../check/bid';
import {ReqOfferBossCyrHugeOrderBidding, ReqOfferBossSelfBidding} from '../check/orderBidding';
import {isNew} from '../check/notices';

// Where orders whose invoice the platform writes send other fields than the rest.

export const carrierInvoiceDelist = (pick: Pick) =>
  carrierDelist(pick, {
    ...sendFields(pick),
    ...electricFields(pick.record, true),
    platformDispatchMoney: pick.drivesForOwner() ? '' : undefined,
  });

/**
 * The two undefined entries must follow the spread: placed before it, they would give way to
 * whatever bidFields supplies under those names.
 */
const invoiceBidFields = (pick: Pick) => ({
  ...bidFields(pick),
  platformDispatchMoney: undefined,
  delistMethod: undefined,
});

export const carrierInvoiceBid = (pick: Pick) => carrierBid(pick, invoiceBidFields(pick));

/**
 * Only a first bid on a record with a batchType becomes the huge-order request with the electric
 * fields. A later bid on the same record, or a record without batchType, uses
 * ReqOfferBossSelfBidding.
 */
export const ownerInvoiceBid = (pick: Pick) => {
  const fields = invoiceBidFields(pick);
  return pick.record.batchType && isNew(pick)
    ? new ReqOfferBossCyrHugeOrderBidding({...fields, ...electricFields(pick.record, false)})
    : new ReqOfferBossSelfBidding(fields);
};
