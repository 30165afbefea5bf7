import {vehicleOwner} from '../../pick/check/approval';
import {earnestMoney} from '../../pick/check/earnestMoney';
import {preAssignCheck} from '../../pick/check/location';
import {
  batchWeight,
  cargoPolicy,
  carrierThreshold,
  highValueRisk,
  moneyRestriction,
  ownerThreshold,
  tradeLimit,
  yardNotice,
} from '../../pick/check/money';
import {bankCard, checkPalmorPreDeal, mobileLimit} from '../../pick/check/notices';
import {
  certificate,
  transport,
  usePickOfferPersonVehicleAttachment,
  vehicleSubject,
} from '../../pick/check/papers';
import {when} from '../../pick/check/Pick';
import {queryCheckWeightIsOut} from '../../pick/check/weight';
import type {PickForm} from '../../pick/form/PickForm';
import {signContract, signEtc} from '../../pick/signing/signing';
import {bid, ownerBid} from '../check/bid';
import {bidCount, isChange, isFresh, isNew, timeConflict} from '../check/notices';

/** A vehicle owner says at what price one of his drivers would take an order. */
export const OrderBossOfferDto = (form: PickForm) => [
  form.checked(['energySave']),
  checkPalmorPreDeal,
  preAssignCheck,
  usePickOfferPersonVehicleAttachment,
  mobileLimit,
  when(isNew, bankCard, vehicleSubject, yardNotice),
  tradeLimit,
  certificate('toast'),
  cargoPolicy({withPrice: true}),
  batchWeight,
  when(isNew, transport({ok: '确认选择'}), timeConflict),
  when(isChange, bidCount({cancel: '取消'})),
  ownerThreshold({cancel: '取消', ok: '我知道了'}),
  when(isNew, vehicleOwner()),
  when(isFresh, carrierThreshold({ok: '我知道了'}), earnestMoney()),
  highValueRisk,
  moneyRestriction,
  signEtc,
  signContract({page: 'carBoss'}),
  queryCheckWeightIsOut,
  bid(ownerBid, {isVoluntary: undefined}),
];
