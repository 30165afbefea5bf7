/*
 * Answers the requests that take an order, claim a huge order, assign a driver and vehicle, or
 * ship. The pick paths share one handler, and claims run through it too, so story.pick alone
 * decides whether an order can still be had. Handlers change the story, which other replies then
 * read.
 */
import {type Inputs, refuse, type Replies} from '../../reply';
import type {Story} from '../../story/Story';

const paths = [
  'carrier/carrierOrderDelist',
  'carrier/carrierHugeOrderDelist',
  'bossCarrier/bossCarrierOrderDelist',
  'bossCarrier/bossCarrierHugeOrderDelist',
  'bigCarrier/bigCarrierOrderDelist',
  'bigCarrier/bigCarrierHugeOrderDelist',
  'carrier/carrierDelistScatteredOrder',
  'bossCarrier/bossCarrierDelistScatteredOrder',
  'bigCarrier/bigCarrierDelistScatteredOrder',
];

/** The pick itself, and what follows it. */
export const delistReplies = (story: Story): Replies => {
  const pick = ({orderId, ...deal}: Inputs) => {
    const picked = story.pick(String(orderId), deal);
    if (!picked) return refuse('1111', '该货源已被他人摘单，请选择其它货源，如有疑问请联系在线客服');
    return {orderId: picked.orderId, receiveAddressFenceFlag: '1', fenceDistance: '5'};
  };
  const claim = ({hugeOrderId, ...deal}: Inputs) => {
    // Without a hugeOrderId the claim takes the first source on offer. From here a claim is an
    // ordinary pick.
    const picked = pick({orderId: hugeOrderId || story.sources[0]?.orderId, ...deal});
    // A refusal carries no orderId, so this test tells the outcomes apart and hands a refusal back
    // unchanged.
    return 'orderId' in picked ? {resultMsg: '认领成功'} : picked;
  };
  return {
    ...Object.fromEntries(paths.map(path => [`oms-app/order/${path}`, pick])),
    'oms-app/order/carrier/saveTJDelistCoordinate': {},
    'oms-app/carrier/shared/claimSharedOrder': claim,
    'oms-app/order/carrier/claimSharedHugeOrder': claim,
    'oms-app/carrier/common/bossAssignDriverVehicle': ({orderId, ...deal}) => {
      story.assign(String(orderId), deal);
      return {resultMsg: '派单成功'};
    },
    'oms-app/order/deliverOfTms/doConfirmDeliverNoInvoicing': ({orderId}) =>
      story.ship(String(orderId)) ? {} : refuse('1111', '该运单已发货'),
    'ims-app/activity/sendCargoShareOrderReward': {},
    'ims-app/integral/obtain': {integral: '10'},
  };
};
