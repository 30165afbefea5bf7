import {vehicleOwner} from '../../pick/check/approval';
import {delist, ownerDelist, type Refusal} from '../../pick/check/delist';
import type {RspEOrderID} from '../../pick/check/delistRequests';
import {earnestMoney} from '../../pick/check/earnestMoney';
import {
  cargoPolicy,
  carrierThreshold,
  highValueRisk,
  ownerThreshold,
  tradeLimit,
} from '../../pick/check/money';
import {bankCard, mobileLimit} from '../../pick/check/notices';
import {certificate, transport, vehicleSubject} from '../../pick/check/papers';
import {when} from '../../pick/check/Pick';
import {queryCheckWeightIsOut} from '../../pick/check/weight';

/** A single order has a dialog for this code. For a batch order the failure screen tells it, as any other refusal. */
const refusal: Refusal<RspEOrderID> = (reply, {record}) =>
  record.batchType && reply.getCode() === '6666' ? false : undefined;

/** A vehicle owner takes boxes of a container order for one of his drivers. */
export const OrderBossContainerPickingDto = () => [
  mobileLimit,
  bankCard,
  vehicleSubject,
  tradeLimit,
  certificate('toast'),
  cargoPolicy(),
  when(({record}) => !(record.batchType && record.freightType === '0'), ownerThreshold({ok: '确定'})),
  transport(),
  vehicleOwner(),
  carrierThreshold(),
  earnestMoney({takesCoupon: () => false}),
  highValueRisk,
  queryCheckWeightIsOut,
  delist(ownerDelist, {refusal}),
];
