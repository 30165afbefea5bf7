import type {BaseResponse} from '../../../core/http/BaseResponse';
import {Method} from '../../../core/Method';
import type {OrderCoordinate} from '../../common/waybill/ReqOrderCoordinate';
import type {BaseCommPage} from '../../widget/page/BaseCommPage';
import {type Exchange, leave, load} from '../../widget/page/exchange';

/**
 * Has the host lead the way, and leaves the screen once it has taken over. `known` is what was asked for when the screen
 * opened: at a loading site the network comes and goes.
 */
export const guideTo = async (
  page: BaseCommPage,
  exchange: Exchange<BaseResponse<OrderCoordinate>>,
  known?: OrderCoordinate,
) => {
  const place = known?.isLocated() ? known : await load(page, exchange);
  if (!place) return;
  const {deliverCoordinateY = '', deliverCoordinateX = '', deliverProCityDisPlace = ''} = place;
  if (!place.isLocated()) {
    page._showMsgDialog('暂无卸货地的位置信息，无法导航');
    return;
  }
  await Method.openMapNaviPage2(deliverCoordinateY, deliverCoordinateX, deliverProCityDisPlace);
  leave(page);
};
