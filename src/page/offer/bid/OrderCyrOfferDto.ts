import {vehicleApproved, vehicleOwner} from '../../pick/check/approval';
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
import {bankCard, checkPalmorPreDeal, checkTmsExpectCar, mobileLimit} from '../../pick/check/notices';
import {
  certificate,
  transport,
  usePickOfferPersonVehicleAttachment,
  vehicleSubject,
} from '../../pick/check/papers';
import {when} from '../../pick/check/Pick';
import {role} from '../../pick/check/role';
import {queryCheckWeightIsOut} from '../../pick/check/weight';
import type {PickForm} from '../../pick/form/PickForm';
import {queryCheckCarrierContract, signContract, signEtc} from '../../pick/signing/signing';
import {bid, carrierBid} from '../check/bid';
import {bidCount, isChange, isFresh, isNew, timeConflict} from '../check/notices';

/** A carrier says at what price he would take an order, for himself or for the vehicle owner for whom he drives. */
export const OrderCyrOfferDto = (form: PickForm) => [
  role,
  form.checked(['energySave']),
  checkPalmorPreDeal,
  preAssignCheck,
  checkTmsExpectCar,
  usePickOfferPersonVehicleAttachment,
  mobileLimit,
  bankCard,
  vehicleSubject,
  tradeLimit,
  yardNotice,
  certificate('toast'),
  cargoPolicy({withPrice: true, notice: {ok: '我知道了'}}),
  batchWeight,
  when(isNew, transport({ok: '确认车辆'}), timeConflict),
  when(isChange, bidCount()),
  ownerThreshold({cancel: '取消', ok: '我知道了'}),
  when(isNew, vehicleApproved, vehicleOwner()),
  when(isFresh, carrierThreshold({ok: '我知道了'}), earnestMoney()),
  highValueRisk,
  moneyRestriction,
  signEtc,
  queryCheckCarrierContract,
  signContract({page: 'driver', tellsWay: true}),
  queryCheckWeightIsOut,
  // Checked once more: the user may have taken long to sign.
  queryCheckCarrierContract,
  bid(carrierBid),
];
