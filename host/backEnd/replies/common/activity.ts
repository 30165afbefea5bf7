import type {Replies} from '../../reply';
import {photo, places} from '../../samples';

const {suzhou, hefei} = places;

export const activityReplies = (): Replies => ({
  'oms-app/order/common/queryOrderCoordinate': {
    despatchCoordinateX: suzhou.longitude,
    despatchCoordinateY: suzhou.latitude,
    despatchProCityDisPlace: suzhou.address,
    deliverCoordinateX: hefei.longitude,
    deliverCoordinateY: hefei.latitude,
    deliverProCityDisPlace: hefei.address,
  },
  'ims-app/activity/getBenefitStarInfo': ({starNode}) => ({
    giftType: starNode === '5' ? '2' : '1',
    starNum: 3,
    themeUrl: photo('welfare_theme'),
  }),
});
