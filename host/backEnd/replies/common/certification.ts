/*
 * Describes one vehicle, the first of the story unless the request names another.
 */
import type {Replies} from '../../reply';
import {photo} from '../../story/photos';
import type {Story} from '../../story/Story';

/**
 * Spread order matters: an unknown id keeps the blank fields, a found vehicle overwrites them.
 */
export const certificationReplies = (story: Story): Replies => ({
  'mms-app/vehicle/detail': ({vehicleId = story.vehicles[0].vehicleId}) => ({
    vehicleId,
    plateNumber: '',
    vehicleType: '',
    ...story.vehicles.find(each => each.vehicleId === vehicleId),
    triverPermitUrl: photo('driving-licence'),
  }),
});
