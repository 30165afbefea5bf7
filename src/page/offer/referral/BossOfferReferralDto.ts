import {vehicleOwner} from '../../pick/check/approval';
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
import {queryCheckWeightIsOut} from '../../pick/check/weight';
import type {PickForm} from '../../pick/form/PickForm';
import {signContract} from '../../pick/signing/signing';
import {bid} from '../check/bid';
import {bidCount, isChange, isFresh, isNew, timeConflict} from '../check/notices';
import {expectedPrice, ownerReferralBid, referralOutcome} from './referralBid';

/** A vehicle owner says at what price one of his drivers would take an order that the platform has referred to him. */
export const BossOfferReferralDto = (form: PickForm) => [
  form.checked(['energySave']),
  usePickOfferPersonVehicleAttachment,
  mobileLimit,
  bankCard,
  vehicleSubject,
  tradeLimit,
  cargoPolicy({withPrice: true}),
  when(isNew, transport({ok: '确认选择'}), timeConflict),
  when(isChange, bidCount({cancel: '取消'})),
  ownerThreshold({cancel: '取消', ok: '我知道了'}),
  when(isNew, vehicleOwner()),
  when(isFresh, carrierThreshold(), earnestMoney()),
  highValueRiskOfSet,
  moneyRestriction,
  expectedPrice,
  signContract({page: 'carBoss', bySet: true}),
  queryCheckWeightIsOut,
  bid(ownerReferralBid, referralOutcome()),
];
