import {vehicleOwner} from '../../pick/check/approval';
import {delist, ownerDelist} from '../../pick/check/delist';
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
  delist(ownerDelist),
];
