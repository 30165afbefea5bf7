/*
 * Gathers the carpool loads a driver has picked but not yet shipped, together with the vehicle
 * they share. Other replies name the owners who may take a further load and settle the commitment
 * letter with fixed answers.
 */
import type {Replies} from '../../reply';
import {users} from '../../story/people';
import type {Story} from '../../story/Story';

const owner = (userId: string, customerNm: string, serialNumber: string, vehicleId: string) => ({
  userId,
  customerNm,
  serialNumber,
  vehicleId,
  examineType: '1',
  riskAudit: '4',
});

/** The orders that share a vehicle, and who may take a further one for it. */
export const carpoolReplies = (story: Story): Replies => ({
  'oms-app/carrier/common/queryCarrierOrderCarpooling': ({driverUserId = story.user.userId}) => {
    // Without a driverUserId the current user is meant. A load leaves this list as soon as its
    // state is no longer picked.
    const orders = story.waybills.filter(
      each => each.kind === 'carpool' && each.state === 'picked' && each.driverUserId === driverUserId,
    );
    // The first order decides the vehicle, on the premise that the loads share one. With no orders
    // the answer has an empty vehicleId and an empty list.
    const vehicle = story.vehicles.find(({vehicleId}) => vehicleId === orders[0]?.vehicleId);
    return {
      vehicleId: vehicle?.vehicleId ?? '',
      plateNumber: vehicle?.plateNumber,
      fuelTypeStr: vehicle?.fuelType,
      carpoolingTitle: '请合理安排装卸顺序',
      carrierOrderCarpoolingList: orders.map(order => ({...order, delistTypeStr: '直摘'})),
    };
  },
  'oms-app/carrier/common/queryVehicleCarrierRelation': {
    carrierCarpoolingState: '0',
    carrierOwn: '1',
    ownUserVehicleList: [owner(users.boss.userId, users.boss.memberName, users.boss.mobile, '560017829901')],
    notOwnUserVehicleList: [owner(users.newBoss.userId, users.newBoss.memberName, users.newBoss.mobile, '')],
  },
  'mms-app/member/queryUserElectronicSignByEntity': {cycleCommitmentLetterState: '0'},
  'mms-app/member/doCycleCommitmentLetterSign': {},
});
