import {vehicleOwner} from '../../pick/check/approval';
import {earnestMoney} from '../../pick/check/earnestMoney';
import {position} from '../../pick/check/location';
import {
  carrierThreshold,
  highValueRisk,
  ownerThreshold,
  tradeLimit,
  yardNotice,
} from '../../pick/check/money';
import {bankCard, mobileLimit} from '../../pick/check/notices';
import {certificate, transport, vehicleSubject} from '../../pick/check/papers';
import type {PickStep} from '../../pick/check/Pick';
import {role} from '../../pick/check/role';
import {queryCheckWeightIsOut} from '../../pick/check/weight';
import type {PickForm} from '../../pick/form/PickForm';
import {carrierCarpoolDelist, enterpriseCarpoolDelist, ownerCarpoolDelist} from './carpoolDelist';

/** A carpool order takes no coupon for its earnest money. */
const takesCoupon = () => false;

/** A carrier takes an order that shares his vehicle with others. */
export const OrderCyrZeroAssumePickingDto = (form: PickForm): PickStep[] => [
  role,
  form.checked(['energySave']),
  mobileLimit,
  bankCard,
  position,
  tradeLimit,
  certificate(),
  carrierThreshold(),
  transport(),
  earnestMoney({fields: [], takesCoupon}),
  highValueRisk,
  queryCheckWeightIsOut,
  carrierCarpoolDelist,
];

/** A vehicle owner takes one for one of his drivers. */
export const OrderBossZeroAssumePickingDto = (form: PickForm): PickStep[] => [
  form.checked(['energySave']),
  mobileLimit,
  bankCard,
  position,
  vehicleSubject,
  tradeLimit,
  yardNotice,
  certificate(),
  ownerThreshold({ok: '确定'}),
  transport(),
  vehicleOwner({offersChange: false}),
  carrierThreshold({ok: '我知道了'}),
  earnestMoney({fields: ['setId', 'driverUserId'], takesCoupon}),
  highValueRisk,
  queryCheckWeightIsOut,
  ownerCarpoolDelist,
];

/** A logistics enterprise takes one. */
export const OrderCysZeroAssumePickingDto = (): PickStep[] => [
  mobileLimit,
  vehicleSubject,
  bankCard,
  certificate(),
  transport({title: '温馨提示'}),
  vehicleOwner({offersChange: false}),
  earnestMoney({fields: ['driverUserId'], takesCoupon}),
  queryCheckWeightIsOut,
  enterpriseCarpoolDelist,
];
