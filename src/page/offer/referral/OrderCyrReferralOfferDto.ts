/*
 * Lists the steps between a carrier's press and his bid on a referred order. The role is settled
 * first, then come papers, notices and money, then the contracts and the weight, and the bid is
 * last because it must not go out before them. Steps inside `when` apply only to bids of the named
 * kind: the carrier's threshold, for instance, has its own button text for a new bid and the
 * default for a repeated one.
 */
import {vehicleApproved, vehicleOwner} from '../../pick/check/approval';
import {earnestMoney} from '../../pick/check/earnestMoney';
import {
  cargoPolicy,
  carrierThreshold,
  highValueRiskOfSet,
  moneyRestriction,
  ownerThreshold,
  tradeLimit,
} from '../../pick/check/money';
import {bankCard, mobileLimit} from '../../pick/check/notices';
import {transport, usePickOfferPersonVehicleAttachment, vehicleSubject} from '../../pick/check/papers';
import {when} from '../../pick/check/Pick';
import {role} from '../../pick/check/role';
import {queryCheckWeightIsOut} from '../../pick/check/weight';
import type {PickForm} from '../../pick/form/PickForm';
import {queryCheckCarrierContract, signContract} from '../../pick/signing/signing';
import {bid} from '../check/bid';
import {bidCount, isChange, isFresh, isNew, isRepeated, timeConflict} from '../check/notices';
import {carrierReferralBid, expectedPrice, referralOutcome} from './referralBid';

/**
 * Tells the carrier that his price is in and that he should cancel in time if his plans change.
 * The vehicle owner's steps call `referralOutcome` without such a text.
 */
const WAITING = '报价信息已提交，请耐心等待报价结果。如您行程有变，请及时取消报价，以免承担违约责任';

/** A carrier says at what price he would take an order that the platform has referred to him. */
export const OrderCyrReferralOfferDto = (form: PickForm) => [
  role,
  form.checked(['energySave']),
  usePickOfferPersonVehicleAttachment,
  mobileLimit,
  bankCard,
  vehicleSubject,
  tradeLimit,
  cargoPolicy({withPrice: true, notice: {ok: '我知道了'}}),
  when(isNew, transport({ok: '确认车辆'}), timeConflict),
  when(isChange, bidCount()),
  ownerThreshold({cancel: '取消', ok: '我知道了'}),
  when(isNew, vehicleApproved, vehicleOwner(), carrierThreshold({ok: '我知道了'})),
  when(isRepeated, carrierThreshold()),
  when(isFresh, earnestMoney()),
  highValueRiskOfSet,
  moneyRestriction,
  expectedPrice,
  queryCheckCarrierContract,
  signContract({page: 'driver'}),
  queryCheckWeightIsOut,
  bid(carrierReferralBid, referralOutcome(WAITING)),
];
