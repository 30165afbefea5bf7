/*
 * Lets a driver search for service stations by name, distance, facilities or route. One mutable
 * `query` object gathers the position and the filters; changing it shows nothing until `refresh`
 * makes the list read it from the first page. The first load waits for the phone's answer about
 * the position, or for the wait to run out. One filter panel can be open at a time, and it lies
 * over the list.
 */
import {createRef} from 'react';
import {StyleSheet, View} from 'react-native';
import {findPosition} from '../../../core/host/location';
import type {HostPosition} from '../../../core/host/OpenNativeModule';
import {openPage} from '../../../core/navigation/openPage';
import {BaseCommPage} from '../../widget/page/BaseCommPage';
import {gradient} from '../../widget/gradient';
import {type ListHandle, UIFlatListView} from '../../widget/list/UIFlatListView';
import {UISearchView} from '../../widget/list/UISearchView';
import {query} from '../../widget/page/exchange';
import {PageHead} from '../../widget/page/PageHead';
import {PageFrame} from '../../widget/page/PageFrame';
import {UIImage} from '../../widget/picture/UIImage';
import {UITitleWhiteView} from '../../widget/page/UITitleWhiteView';
import {DistanceFilter} from './DistanceFilter';
import {FacilityFilter} from './FacilityFilter';
import {FilterBar} from './FilterPanel';
import {RouteFilter} from './RouteFilter';
import {StationCard} from './StationCard';
import {type Station, stationListPath, type StationQuery} from './stationRequests';
import {colour} from '../../widget/look';

/**
 * These labels are shown in the bar and also serve as keys: `openFilter` holds one of them, and
 * `panel` compares against it.
 */
const DISTANCE = '距离排序';
const ROUTE = '线路';
const FACILITIES = '设施';

interface ServiceState {
  /** Where the driver is, in words. */
  place: string;
  /**
   * Undefined while no panel is open.
   */
  openFilter?: string;
}

/** Finds a service station for truck drivers. */
export class CardholderServicePage extends BaseCommPage<ServiceState> {
  state: ServiceState = {place: ''};

  /**
   * Gives `refresh` its hold on the list. It is null until the list has mounted, and `refresh`
   * then does nothing.
   */
  list = createRef<ListHandle<Station>>();
  /** Changed in place: the list reads it at each page. */
  query: StationQuery = {};
  /** The host has said where the driver is, or that it can't. The first page waits for that. */
  private isLocated = false;

  /**
   * The list isn't given `autoRefresh`, so its first request comes from here, by way of `locate`.
   */
  componentDidMount() {
    super.componentDidMount();
    void this.locate(this.refresh);
  }

  /**
   * `then` runs once the phone has answered or taken too long, and once more when it finds the driver only later. It does
   * not run for better positions: they must not take him from the row that he reads.
   */
  private async locate(then?: () => void) {
    const take = (position: HostPosition | null) => {
      // Has to be worked out before the lines below change what it reads. If the phone says null
      // first, that is news because `isLocated` is false; a position at 5 seconds is news because
      // `mobileLon` is unset; another at 7 seconds is not.
      const isNews = !this.isLocated || (position && !this.query.mobileLon);
      if (position) {
        const {longitude, latitude, province, city, district} = position;
        Object.assign(this.query, {mobileLon: longitude, mobileLat: latitude});
        this.setState({place: [province, city, district].join('')});
      }
      this.isLocated = true;
      // The distance panel calls `locate` without `then`. A new position then updates the place
      // and the query, and goes out with the next request.
      if (isNews) then?.();
    };
    const position = await query(() => findPosition(take), {lost: () => {}});
    // With a position there is nothing to report, and once `isUIWorking` is false neither a toast
    // nor a refresh may follow.
    if (position || !this.isUIWorking()) return;
    this._showToast('未获取到您的位置，请开启定位后重试');
    // If the phone has stayed silent, this releases the first request without coordinates. If it
    // has already answered with null, the list was loaded then and isn't loaded twice.
    if (!this.isLocated) take(null);
  }

  refresh = () => void this.list.current?.onRefresh();

  /**
   * Merges the change into the filters already set. After `{leDistance: '100'}`, a change of
   * `{facility: [9, 10]}` sends both, so a filter is lifted only by sending its empty value.
   */
  filter = (change: StationQuery) => {
    Object.assign(this.query, change);
    this.refresh();
  };

  search = (channelDealersName: string) => this.filter({channelDealersName});

  /**
   * Typing alone doesn't search; only an emptied box acts at once. Before the position is settled
   * it does nothing, or the first page would go out too early.
   */
  onSearchText = (text?: string) => {
    if (text === '' && this.isLocated) this.filter({channelDealersName: ''});
  };

  closeFilter = () => this.setState({openFilter: undefined});

  render() {
    const {place, openFilter} = this.state;
    // The three filters are rendered whether open or not, and this tells each if it is the open
    // one. Rendering only the open one would lose the choices in the others.
    const panel = (filter: string) => ({isOpen: filter === openFilter, onClose: this.closeFilter});
    return (
      <PageFrame
        head={
          <>
            <PageHead style={styles.header}>
              <View style={styles.light} />
              <UIImage resizeMode="cover" source="card_service_bg" style={StyleSheet.absoluteFill} />
            </PageHead>
            <UITitleWhiteView
              isBlack
              clickRight={() => openPage('MaintenanceManagementListPage')}
              isShowCustomer={false}
              rightText="我的预约"
              title="卡友服务"
            />
          </>
        }
        page={this}
      >
        <View style={styles.search}>
          <UISearchView
            searchButton
            backGroundStyle={styles.searchBar}
            placeholder="请输入服务站名称"
            onChangeText={this.onSearchText}
            onSubmitEditing={this.search}
          />
        </View>
        <FilterBar
          labels={[DISTANCE, ROUTE, FACILITIES]}
          open={openFilter}
          onPress={filter => this.setState({openFilter: filter === openFilter ? undefined : filter})}
        />
        <View style={styles.list}>
          <UIFlatListView
            params={this.query}
            path={stationListPath}
            ref={this.list}
            renderItemView={renderStation}
          />
          <DistanceFilter
            {...panel(DISTANCE)}
            place={place}
            onFilter={this.filter}
            onLocate={() => this.locate()}
          />
          <RouteFilter {...panel(ROUTE)} />
          <FacilityFilter {...panel(FACILITIES)} onFilter={this.filter} />
        </View>
      </PageFrame>
    );
  }
}

/**
 * Kept outside the class because it needs nothing from the page, and so the list gets the same
 * function at each render.
 */
const renderStation = (station: Station) => <StationCard station={station} />;

const styles = StyleSheet.create({
  header: {
    position: 'absolute',
    top: 0,
    width: '100%',
    ...gradient(['#CFE0FF', colour.page]),
  },
  light: {height: 120},
  search: {paddingVertical: 10},
  searchBar: {height: 38, borderRadius: 19, backgroundColor: colour.card},
  list: {flex: 1},
});
