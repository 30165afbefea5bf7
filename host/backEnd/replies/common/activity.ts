/*
 * Serves an order's details for the coordinate request, and the star gift, whose type is "2" just
 * when starNode is the string "5".
 */
import type {Replies} from '../../reply';
import {photo} from '../../story/photos';
import type {Story} from '../../story/Story';

export const activityReplies = (story: Story): Replies => ({
  'oms-app/order/common/queryOrderCoordinate': ({orderId}) => story.order(orderId),
  'ims-app/activity/getBenefitStarInfo': ({starNode}) => ({
    giftType: starNode === '5' ? '2' : '1',
    starNum: 3,
    themeUrl: photo('activity-welfare'),
  }),
});
