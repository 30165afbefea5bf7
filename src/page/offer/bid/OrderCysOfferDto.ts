import {vehicleOwner} from '../../pick/check/approval';
import {earnestMoney} from '../../pick/check/earnestMoney';
import {preAssignCheck} from '../../pick/check/location';
import {batchWeight, cargoPolicy} from '../../pick/check/money';
import {checkPalmorPreDeal, mobileLimit} from '../../pick/check/notices';
import {certificate, transport, vehicleSubject} from '../../pick/check/papers';
import {when} from '../../pick/check/Pick';
import {queryCheckWeightIsOut} from '../../pick/check/weight';
import {bid, enterpriseBid} from '../check/bid';
import {bidCount, isChange, isFresh, isNew, timeConflict} from '../check/notices';

/** A logistics enterprise says at what price it would take an order. */
export const OrderCysOfferDto = () => [
  checkPalmorPreDeal,
  preAssignCheck,
  mobileLimit,
  vehicleSubject,
  certificate(),
  cargoPolicy({withPrice: true}),
  batchWeight,
  when(isNew, transport({ok: '确认选择'}), timeConflict),
  when(isChange, bidCount({cancel: '取消'})),
  when(isNew, vehicleOwner()),
  when(isFresh, earnestMoney()),
  queryCheckWeightIsOut,
  bid(enterpriseBid, {isVoluntary: undefined}),
];
