import {Method} from '../../../core/Method';
import type {OrderCoordinate} from '../../common/waybill/ReqOrderCoordinate';
import type {BaseCommPage} from '../../widget/page/BaseCommPage';
import {leave} from '../../widget/page/exchange';

/** Has the host lead the way, and leaves the screen once it has taken over. */
export const guideTo = async (page: BaseCommPage, place?: OrderCoordinate) => {
  if (!place) return;
  const {deliverCoordinateY = '', deliverCoordinateX = '', deliverProCityDisPlace = ''} = place;
  await Method.openMapNaviPage2(deliverCoordinateY, deliverCoordinateX, deliverProCityDisPlace);
  leave(page);
};
