import type {Replies} from '../../reply';
import {photo, vehicles} from '../../samples';

export const certificationReplies = (): Replies => ({
  'mms-app/vehicle/detail': ({vehicleId = vehicles[0].vehicleId}) => {
    const vehicle = vehicles.find(each => each.vehicleId === vehicleId);
    return {
      vehicleId,
      plateNumber: vehicle?.plateNumber ?? '',
      vehicleType: vehicle?.type ?? '',
      triverPermitUrl: photo('driving-licence'),
    };
  },
});
