/*
 * Gives the ordered steps for taking an order, one list for a carrier and one for an owner, each
 * ending in delist, which makes the deal. The papers, money and signing checks stand before it
 * because nothing should be taken while one of them still refuses. The lists differ on
 * ownerThreshold: the carrier's skips it for every batchType, the owner's only if freightType is
 * '0' as well. With a batchType and freightType '1', the owner's list runs it and the carrier's
 * does not.
 */
import {vehicleApproved, vehicleOwner} from '../../pick/check/approval';
import {captcha} from '../../pick/check/captcha';
import {delist, ownerDelist} from '../../pick/check/delist';
import {position} from '../../pick/check/location';
import {
  cargoPolicy,
  carrierThreshold,
  highValueRisk,
  ownerThreshold,
  tradeLimit,
  yardNotice,
} from '../../pick/check/money';
import {bankCard, mobileLimit, recentPicks} from '../../pick/check/notices';
import {
  certificate,
  coldChain,
  transport,
  usePickOfferPersonVehicleAttachment,
  vehicleSubject,
} from '../../pick/check/papers';
import {when} from '../../pick/check/Pick';
import {role} from '../../pick/check/role';
import {queryCheckWeightIsOut} from '../../pick/check/weight';
import {refusal} from '../../pick/direct/OrderBossPickingDto';
import {queryCheckCarrierContract, signContract} from '../../pick/signing/signing';
import {carrierInvoiceDelist} from './invoiceFields';

/**
 * Both lists hand this same object to delist, so a change here reaches carriers and owners alike.
 */
const outcome = {modeType: '1', isVoluntary: undefined};

/** A carrier takes an order whose invoice the platform writes. */
export const OrderCyrPickingInvoiceDto = () => [
  role,
  usePickOfferPersonVehicleAttachment,
  mobileLimit,
  position,
  bankCard,
  vehicleSubject,
  tradeLimit,
  yardNotice,
  certificate(),
  cargoPolicy({withPrice: true, notice: {title: '温馨提示', ok: '我知道了'}}),
  when(({record}) => !record.batchType, ownerThreshold({cancel: '取消', ok: '我知道了'})),
  transport(),
  recentPicks,
  coldChain,
  vehicleApproved,
  vehicleOwner(),
  carrierThreshold(),
  highValueRisk,
  queryCheckCarrierContract,
  signContract({page: 'driver', isInvoiced: true}),
  queryCheckWeightIsOut,
  captcha,
  delist(carrierInvoiceDelist, {outcome}),
];

/** The checks when a vehicle owner takes an invoiced order for one of his drivers. */
export const OrderBossPickingInvoiceDto = () => [
  usePickOfferPersonVehicleAttachment,
  mobileLimit,
  bankCard,
  vehicleSubject,
  tradeLimit,
  yardNotice,
  certificate('toast'),
  cargoPolicy(),
  when(({record}) => !(record.batchType && record.freightType === '0'), ownerThreshold({ok: '确定'})),
  transport(),
  vehicleOwner({offersChange: false}),
  carrierThreshold({ok: '我知道了'}),
  highValueRisk,
  signContract({isInvoiced: true}),
  queryCheckWeightIsOut,
  delist(ownerDelist, {outcome, refusal}),
];
