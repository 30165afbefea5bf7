/*
 * Supplies what picking an order needs: the enterprises that may be chosen and the preset plans of
 * a huge order.
 */
import type {Replies} from '../../reply';
import {enterprises} from '../../story/people';
import type {Story} from '../../story/Story';

/**
 * The plans are copied with the requested hugeOrderId in place of any of their own. An order the
 * story does not find counts as having "0" weight left.
 */
export const pickReplies = (story: Story): Replies => ({
  'oms-app/orderChange/checkOrderCarrierCanChange': {isConsignorLimitFlag: '0'},
  'mms-app/driver/queryAllowAgentPickOrderLEInfo': {
    rootArray: enterprises.map(({userId, company, mobile}) => ({
      ownerUserId: userId,
      userId,
      ownerName: company,
      mobile,
      isVipContractCapacity: '0',
    })),
  },
  'oms-app/order/carrier/queryPresetPlanByHugeOrderId': ({hugeOrderId}) => ({
    cargoCategory: '1',
    totalRemainWeight: story.source(hugeOrderId)?.remainWeight ?? '0',
    vehicleWeight: '31.5',
    carrierUnitMoney: '126.00',
    presetCarrierUnitMoney: '128.00',
    plans: story.plans.map(plan => ({...plan, hugeOrderId})),
  }),
});
