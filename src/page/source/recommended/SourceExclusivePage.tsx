/*
 * Lists the cargo recommended to a carrier and loads it again whenever his position or his route
 * changes. The list fetches its own pages through `queryPage`, which reads the position and the
 * route at the moment of the call. So whoever changes either must store it first and reload
 * afterwards. Opening a load records where it came from and then leaves the rest to
 * `SourceOpener`.
 */
import {createRef} from 'react';
import {StyleSheet, View} from 'react-native';
import {PermissionType, PermissionUtil} from '../../../core/device/PermissionUtil';
import {findPositionOnce} from '../../../core/host/location';
import {optional, pagedService, text} from '../../../core/http/service';
import {Method} from '../../../core/Method';
import {onEvent} from '../../../core/tracking/Tracking';
import {mapList} from '../../../core/utils/objectMapper';
import {SafeJson} from '../../../core/utils/SafeJson';
import {orderOrigin} from '../../common/orderOrigin';
import {GoodSourceRecommendItemPriorView} from '../../common/recommend/GoodSourceRecommendItemPriorView';
import {RspRecommendSourceItem} from '../../common/recommend/RspRecommendSourceItem';
import {SourceOpener, type SourceOpenerHandle} from '../../common/recommend/SourceOpener';
import {ARRIVAL_REASON} from '../../common/waybill/arrivalReason';
import {type PagingListHandle, UIPagingListView} from '../../widget/list/UIPagingListView';
import {BaseCommPage} from '../../widget/page/BaseCommPage';
import {query, quiet} from '../../widget/page/exchange';
import {PageFrame} from '../../widget/page/PageFrame';
import type {CityInfo} from '../../widget/region/CityInfo';
import {ECity} from '../../widget/region/ECity';
import {RouteSearch} from './RouteSearch';

/**
 * The coordinates are optional because the first page is asked for before the position is known,
 * and the driver may never allow it.
 */
class ReqQueryOrderSourceOfExclusive extends pagedService(
  'oms-app/order/source/queryOrderSourceOfExclusive',
  {
    nowPage: 1,
    pageSize: 10,
    currentLon: optional(text),
    currentLat: optional(text),
    currentLng: optional(text),
    multiDeliverAddressStr: text,
    multiDespatchAddressStr: text,
  },
  RspRecommendSourceItem,
) {}

/**
 * Turns regions into the text that the service takes. A missing level becomes '', so Chaoyang in
 * Beijing gives [{"pro":"北京市","city":"","area":"朝阳区"}]. No regions give '' and not '[]'.
 */
const getMultiAddressStr = (regions: CityInfo[]) =>
  regions.length
    ? JSON.stringify(
        regions.map(({pro, city, area}) => ({
          pro: pro?.areaName ?? '',
          city: city?.areaName ?? '',
          area: area?.areaName ?? '',
        })),
      )
    : '';

interface RouteState {
  cityList: ECity[];
  start: CityInfo[];
  end: CityInfo[];
}

/** The cargo that the platform picks out for the carrier, for his place and the route that he wants. */
export class SourceExclusivePage extends BaseCommPage<RouteState> {
  state: RouteState = {cityList: [], start: [], end: []};

  /**
   * Unset until the position is found. It isn't state, since nothing on the screen shows it and a
   * change needs a reload, not a render.
   */
  private position?: {currentLon: string; currentLat: string; currentLng: string};
  private readonly list = createRef<PagingListHandle>();
  private readonly opener = createRef<SourceOpenerHandle>();

  /**
   * The regions and the position are fetched side by side, and neither holds up the list. If
   * permission is refused, the page goes on without a position.
   */
  componentDidMount() {
    super.componentDidMount();
    void this.loadRegions();
    void PermissionUtil.applyPermission(ARRIVAL_REASON, () => void this.locate(), PermissionType.LOCATION);
  }

  private async loadRegions() {
    const regions = await query(Method.getCityList, quiet);
    this.setState({cityList: mapList(ECity, SafeJson.parseArray(regions))});
  }

  /**
   * Without a position the list stays as it is. Otherwise the position is stored before the
   * reload, because the reload calls `queryPage`, which reads it. The longitude goes out under two
   * names.
   */
  private async locate() {
    const position = await query(findPositionOnce, quiet);
    if (!position) return;
    const {longitude, latitude} = position;
    this.position = {currentLon: longitude, currentLat: latitude, currentLng: longitude};
    void this.list.current?.reload();
  }

  /**
   * An arrow function, as the list calls it without the page. Spreading an unset position adds no
   * fields. Start is the despatch address and end the delivery address.
   */
  private queryPage = (nowPage: number) =>
    new ReqQueryOrderSourceOfExclusive({
      nowPage,
      ...this.position,
      multiDeliverAddressStr: getMultiAddressStr(this.state.end),
      multiDespatchAddressStr: getMultiAddressStr(this.state.start),
    });

  /**
   * Merges one end or both into the state, and an end that isn't named stays. The reload waits for
   * the callback of setState, because before that `queryPage` could still read the old route.
   */
  private changeRoute = (route: Partial<Pick<RouteState, 'start' | 'end'>>) =>
    this.setState(route as RouteState, () => void this.list.current?.reload());

  /**
   * The origin is set before the load opens, so that it is already there for whatever the opening
   * leads to.
   */
  private open = (source: RspRecommendSourceItem) => {
    orderOrigin.set('wyzhy');
    const requestParam = {orderid: source.orderId, startpage: 'wyzhy', viewsource: '1'};
    onEvent({pageId: 'wyzhy', tableId: 'wyzhy_qqd', requestParam});
    this.opener.current?.open(source);
  };

  private renderSource = (source: RspRecommendSourceItem) => (
    <GoodSourceRecommendItemPriorView
      key={source.orderId}
      itemData={source}
      type={4}
      onPress={() => this.open(source)}
    />
  );

  render() {
    const {cityList, start, end} = this.state;
    return (
      <PageFrame page={this} pageId="wyzhy" title="专属货源推荐">
        <RouteSearch cityList={cityList} end={end} start={start} onChange={this.changeRoute} />
        <UIPagingListView
          ItemSeparatorComponent={Gap}
          query={this.queryPage}
          ref={this.list}
          renderItem={this.renderSource}
        />
        <SourceOpener ref={this.opener} />
      </PageFrame>
    );
  }
}

/**
 * Defined outside the page so that the list gets the same component on each render. One made
 * inside `render` would be new each time and mount every gap again.
 */
const Gap = () => <View style={styles.gap} />;

const styles = StyleSheet.create({gap: {height: 8}});
