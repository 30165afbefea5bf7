/*
 * Hands NearbySources a function that turns a position into a paged request, renaming longitude
 * and latitude to the currentLon and currentLat that the request declares. The action for more
 * opens SourceExclusivePage instead of asking for further entries here.
 */
import {pagedService, text} from '../../../core/http/service';
import {openPage} from '../../../core/navigation/openPage';
import {NearbySources} from '../../common/recommend/NearbySources';
import {RspRecommendSourceItem} from '../../common/recommend/RspRecommendSourceItem';

class ReqQueryBackGoodsOrderList extends pagedService(
  'oms-app/order/source/queryBackGoodsOrderList',
  {currentLon: text, currentLat: text, querySourceType: '1'},
  RspRecommendSourceItem,
) {}

/** Cargo for the way back. */
export const GoodSourceRecommendView = () => (
  <NearbySources
    sourcesAt={({longitude: currentLon, latitude: currentLat}) =>
      new ReqQueryBackGoodsOrderList({currentLon, currentLat})
    }
    title="货源详情"
    type={1}
    onMore={() => openPage('SourceExclusivePage')}
  />
);
