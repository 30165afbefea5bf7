import {vehicleApproved, vehicleOwner} from '../../pick/check/approval';
import {
  cargoPolicy,
  carrierThreshold,
  highValueRisk,
  ownerThreshold,
  tradeLimit,
  yardNotice,
} from '../../pick/check/money';
import {bankCard, mobileLimit} from '../../pick/check/notices';
import {
  certificate,
  transport,
  usePickOfferPersonVehicleAttachment,
  vehicleSubject,
} from '../../pick/check/papers';
import {when} from '../../pick/check/Pick';
import {role} from '../../pick/check/role';
import {queryCheckWeightIsOut} from '../../pick/check/weight';
import {queryCheckCarrierContract, signContract} from '../../pick/signing/signing';
import {bid} from '../check/bid';
import {bidCount, isChange, isFresh, isNew, timeConflict} from '../check/notices';
import {carrierInvoiceBid, ownerInvoiceBid} from './invoiceFields';

/** A carrier says at what price he would take an order whose invoice the platform writes. */
export const OrderCyrOfferInvoiceDto = () => [
  role,
  usePickOfferPersonVehicleAttachment,
  mobileLimit,
  bankCard,
  vehicleSubject,
  tradeLimit,
  yardNotice,
  certificate('toast'),
  cargoPolicy({withPrice: true, notice: {ok: '我知道了'}}),
  when(isNew, transport({ok: '确认车辆'}), timeConflict),
  when(isChange, bidCount()),
  ownerThreshold({cancel: '取消', ok: '我知道了'}),
  when(isNew, vehicleApproved, vehicleOwner()),
  when(isFresh, carrierThreshold({ok: '我知道了'})),
  highValueRisk,
  queryCheckCarrierContract,
  signContract({page: 'driver', isInvoiced: true}),
  queryCheckWeightIsOut,
  // Checked once more: the user may have taken long to sign.
  queryCheckCarrierContract,
  bid(carrierInvoiceBid, {isVoluntary: undefined}),
];

/** The checks when a vehicle owner bids on an invoiced order for one of his drivers. */
export const OrderBossOfferInvoiceDto = () => [
  usePickOfferPersonVehicleAttachment,
  mobileLimit,
  when(isNew, bankCard, vehicleSubject, yardNotice),
  tradeLimit,
  certificate('toast'),
  cargoPolicy({withPrice: true}),
  when(isNew, transport({ok: '确认选择'}), timeConflict),
  when(isChange, bidCount({cancel: '取消'})),
  ownerThreshold({cancel: '取消', ok: '我知道了'}),
  when(isNew, vehicleOwner()),
  when(isFresh, carrierThreshold({ok: '我知道了'})),
  highValueRisk,
  signContract({isInvoiced: true}),
  queryCheckWeightIsOut,
  bid(ownerInvoiceBid, {isVoluntary: undefined}),
];
