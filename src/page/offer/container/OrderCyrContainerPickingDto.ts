/*
 * Lists the steps that a carrier's pick of container boxes passes, from his role to the request
 * that takes the boxes. The order matters: the sending step stands last, so that what comes before
 * can still stop the pick or add to it. The threshold for owners is left out for batch orders.
 */
import {onEvent} from '../../../core/tracking/Tracking';
import {vehicleApproved, vehicleOwner} from '../../pick/check/approval';
import {carrierDelist, delist} from '../../pick/check/delist';
import {earnestMoney} from '../../pick/check/earnestMoney';
import {position} from '../../pick/check/location';
import {
  cargoPolicy,
  carrierThreshold,
  highValueRisk,
  ownerThreshold,
  tradeLimit,
} from '../../pick/check/money';
import {bankCard, mobileLimit, recentPicks} from '../../pick/check/notices';
import {certificate, transport, vehicleSubject} from '../../pick/check/papers';
import {type PickStep, when} from '../../pick/check/Pick';
import {role} from '../../pick/check/role';
import {queryCheckWeightIsOut} from '../../pick/check/weight';

/**
 * Stands among the steps and not in the button, so a press counts only once the papers have
 * passed. It has nothing to refuse, hence the plain true.
 */
const countPick: PickStep = () => {
  onEvent({pageId: 'OrderCyrContainerPickingPage', tableId: 'pick_detail_pick'});
  return true;
};

/** A carrier takes boxes of a container order, for himself or for the vehicle owner for whom he drives. */
export const OrderCyrContainerPickingDto = () => [
  role,
  mobileLimit,
  position,
  bankCard,
  vehicleSubject,
  tradeLimit,
  certificate(),
  countPick,
  cargoPolicy({withPrice: true, notice: {title: '温馨提示', ok: '我知道了'}}),
  when(({record}) => !record.batchType, ownerThreshold({cancel: '取消', ok: '我知道了'})),
  transport(),
  recentPicks,
  vehicleApproved,
  vehicleOwner({offersChange: false}),
  carrierThreshold(),
  earnestMoney({fields: ['setId', 'carrierBidingMoney', 'specialOrderDelistType']}),
  highValueRisk,
  queryCheckWeightIsOut,
  delist(carrierDelist),
];
