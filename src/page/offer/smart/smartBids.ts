import {ResultData} from '../../../core/http/ResultData';
import {service, text, texts} from '../../../core/http/service';
import {highValueRisk, tradeLimit} from '../../pick/check/money';
import {bankCard, mobileLimit} from '../../pick/check/notices';
import {certificate, usePickOfferPersonVehicleAttachment, vehicleSubject} from '../../pick/check/papers';
import {type Pick, when} from '../../pick/check/Pick';
import {role} from '../../pick/check/role';
import {queryCheckWeightIsOut} from '../../pick/check/weight';
import {bid, bidFields} from '../check/bid';
import {bidCount, isChange, isNew} from '../check/notices';

/** A bid on an order that was recommended. */
class ReqOfferBossCyrDispatcherShareCarrierBid extends service(
  'oms-app/carrier/common/dispatcherShareCarrierBid',
  {
    orderId: text,
    ...texts('weight'),
    carrierMoney: text,
    ...texts('driverUserId'),
    vehicleId: text,
    expectValidatityTime: text,
  },
  ResultData,
) {}

const smartBid = (pick: Pick) =>
  new ReqOfferBossCyrDispatcherShareCarrierBid({
    ...bidFields(pick),
    weight: pick.batchWeight,
    driverUserId: pick.driverId,
    expectValidatityTime: pick.record.expectValidityTime,
  });

const start = [role, usePickOfferPersonVehicleAttachment, mobileLimit, bankCard, vehicleSubject, tradeLimit];
const end = [highValueRisk, queryCheckWeightIsOut, bid(smartBid, {isVoluntary: undefined})];

/** A carrier says at what price he would take it. The notice on further bids already comes with his first one here. */
export const OrderCyrMindOfferDto = () => [
  ...start,
  certificate(),
  when(isNew, bidCount({cancel: '取消'})),
  ...end,
];

/** A vehicle owner says at what price one of his drivers would. */
export const OrderBossOfferMindDto = () => [
  ...start,
  certificate('toast'),
  when(isChange, bidCount({cancel: '取消'})),
  ...end,
];
