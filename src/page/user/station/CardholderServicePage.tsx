import {createRef, type ReactNode} from 'react';
import {Keyboard, StyleSheet, Text, View} from 'react-native';
import {Constant} from '../../../core/Constant';
import {gScreen_statusBarHeight} from '../../../core/device/screen';
import type {HostPosition} from '../../../core/host/OpenNativeModule';
import {Method} from '../../../core/Method';
import {openPage} from '../../../core/openPage';
import {SafeJson} from '../../../core/utils/SafeJson';
import {TextUtils} from '../../../core/utils/TextUtils';
import {BaseCommPage} from '../../widget/BaseCommPage';
import {FormRow} from '../../widget/FormRow';
import {gradient} from '../../widget/gradient';
import {type ListHandle, UIFlatListView} from '../../widget/list/UIFlatListView';
import {PageFrame} from '../../widget/PageFrame';
import {UIImage} from '../../widget/UIImage';
import {UISearchView} from '../../widget/UISearchView';
import {UITitleWhiteView} from '../../widget/UITitleWhiteView';
import {UITouchableOpacity} from '../../widget/UITouchableOpacity';
import {facilities} from './facilities';
import {StationCard} from './StationCard';
import {FilterBar, FilterCells, FilterPanel} from './StationFilter';
import {type Station, stationListPath, type StationQuery} from './stationRequests';

const ANY_DISTANCE = '不限';
/** In kilometres. */
const distances = [ANY_DISTANCE, '100', '50', '20', '10', '5'];

interface RouteEnd {
  name: string;
  /** `a` latitude, `b` longitude. */
  point: {a: string; b: string};
}

interface ServiceState {
  /** The name of the open filter. */
  open?: string;
  /** Where the driver is, in words. */
  currentLocation: string;
  // What is chosen in the filters. It holds once "确定" is pressed.
  distance: string;
  facilityCodes: number[];
  start?: RouteEnd;
  end?: RouteEnd;
}

interface Filter {
  draw: () => ReactNode;
  commit: () => void;
  clear: () => void;
}

/** Finds a service station for truck drivers. */
export class CardholderServicePage extends BaseCommPage<ServiceState> {
  state: ServiceState = {currentLocation: '', distance: '', facilityCodes: []};

  list = createRef<ListHandle<Station>>();
  /** Changed in place: the list reads it at each page. */
  query: StationQuery = {};
  /** The host has said where the driver is, or that it can't. */
  private isLocated = false;

  componentDidMount() {
    super.componentDidMount();
    this.locate(true);
  }

  refresh = (change: StationQuery = {}) => {
    Object.assign(this.query, change);
    void this.list.current?.onRefresh();
  };

  private locate(withRefresh = false) {
    const onAnswer = (code: number, text: string) => {
      const position = TextUtils.equals(code, 200) ? SafeJson.parse<HostPosition>(text) : null;
      // The first page waits for the position. Better fixes after it must not take the list from under his thumb.
      const isNews = !this.isLocated || (position && !this.query.mobileLon);
      if (position) {
        const {longitude, latitude, province = '', city = '', district = ''} = position;
        Object.assign(this.query, {mobileLon: longitude, mobileLat: latitude});
        this.setState({currentLocation: province + city + district});
      }
      this.isLocated = true;
      if (withRefresh && isNews) this.refresh();
    };
    Method.locationAndonLooper(onAnswer, onAnswer);
  }

  search = (channelDealersName: string) => {
    this.refresh({channelDealersName});
    Keyboard.dismiss();
  };

  onSearchText = (text?: string) => {
    if (text === '' && this.isLocated) this.refresh({channelDealersName: ''});
  };

  // ---- The filters ----

  close = () => this.setState({open: undefined});

  filters: Record<string, Filter> = {
    距离排序: {
      draw: () => this.renderDistances(),
      commit: () => {
        const {distance} = this.state;
        this.refresh({leDistance: distance === ANY_DISTANCE ? '' : distance});
        this.close();
      },
      clear: () => {
        this.setState({distance: ''});
        this.refresh({leDistance: ''});
      },
    },
    线路: {
      draw: () => this.renderRoute(),
      commit: () => {
        const {start, end} = this.state;
        if (start && end) Method.openCarHolderMapDetailActivity(start.point, end.point);
        else if (end) this._showToast('请选择起始地');
        else if (start) this._showToast('请选择目的地');
        else this.close();
      },
      clear: () => this.setState({start: undefined, end: undefined}),
    },
    设施: {
      draw: () => this.renderFacilities(),
      commit: () => {
        this.refresh({facility: this.state.facilityCodes});
        this.close();
      },
      clear: () => {
        this.setState({facilityCodes: []});
        this.refresh({facility: []});
      },
    },
  };

  private renderDistances() {
    const {currentLocation, distance} = this.state;
    return (
      <>
        <Text style={styles.heading}>当前定位</Text>
        <View style={styles.location}>
          <Text style={styles.place}>{currentLocation}</Text>
          <UITouchableOpacity accessibilityRole="button" style={styles.link} onPress={() => this.locate()}>
            <Text style={styles.linkText}>{currentLocation ? '获取定位 ' : '重新定位 '}</Text>
            <UIImage source="base_refresh_blue" style={styles.icon} />
          </UITouchableOpacity>
        </View>
        <FilterCells
          cells={distances.map(value => ({
            label: value === ANY_DISTANCE ? value : `≤${value}公里`,
            isChosen: value === distance,
          }))}
          onPress={position => this.setState({distance: distances[position]})}
        />
      </>
    );
  }

  private renderRoute() {
    const {start, end} = this.state;
    return (
      <>
        <RouteEndRow
          end={start}
          placeholder="请输入起始地"
          onPress={() => this.choosePlace(place => this.setState({start: place}))}
        />
        <RouteEndRow
          end={end}
          placeholder="请输入目的地"
          onPress={() => this.choosePlace(place => this.setState({end: place}))}
        />
      </>
    );
  }

  private async choosePlace(take: (place: RouteEnd) => void) {
    const answer = await Method.openSelectMapArddess();
    if (!answer || !TextUtils.equals(answer.code, 200)) return;
    const place = SafeJson.parse<{e?: RouteEnd['point']; f?: string}>(answer.data);
    if (place?.e) take({name: place.f ?? '', point: place.e});
  }

  private renderFacilities() {
    const {facilityCodes} = this.state;
    const isChosen = (code: number) => facilityCodes.includes(code);
    const codes = facilities.map((_facility, position) => position + 1);
    return (
      <FilterCells
        cells={facilities.map(({name}, position) => ({label: name, isChosen: isChosen(position + 1)}))}
        onPress={position =>
          this.setState({facilityCodes: codes.filter(code => isChosen(code) !== (code === position + 1))})
        }
      />
    );
  }

  render() {
    const {open} = this.state;
    const filter = open && this.filters[open];
    return (
      <PageFrame
        head={
          <>
            <View style={styles.header}>
              <UIImage resizeMode="cover" source="card_service_bg" style={StyleSheet.absoluteFill} />
            </View>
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
          labels={Object.keys(this.filters)}
          open={open}
          onPress={label => this.setState({open: label === open ? undefined : label})}
        />
        <View style={styles.list}>
          <UIFlatListView
            params={this.query}
            path={stationListPath}
            ref={this.list}
            renderItemView={renderStation}
          />
          {filter && (
            <FilterPanel onClear={filter.clear} onClose={this.close} onCommit={filter.commit}>
              {filter.draw()}
            </FilterPanel>
          )}
        </View>
      </PageFrame>
    );
  }
}

interface RouteEndRowProps {
  end?: RouteEnd;
  placeholder: string;
  onPress: () => void;
}

const RouteEndRow = ({end, placeholder, onPress}: RouteEndRowProps) => (
  <FormRow label={end?.name ?? placeholder} labelStyle={!end && styles.unset} onPress={onPress}>
    <UIImage source="base_right_arrow_gray" style={styles.arrow} />
  </FormRow>
);

const renderStation = (station: Station) => <StationCard station={station} />;

const styles = StyleSheet.create({
  header: {
    position: 'absolute',
    top: 0,
    width: '100%',
    height: gScreen_statusBarHeight + 120,
    ...gradient(['#CFE0FF', '#EFF0F3']),
  },
  search: {paddingVertical: 10},
  searchBar: {height: 38, borderRadius: 19, backgroundColor: Constant.color_white},
  list: {flex: 1},
  heading: {fontSize: 14, fontWeight: 'bold', color: Constant.color_333333},
  location: {flexDirection: 'row', alignItems: 'center', marginBottom: 8},
  place: {flex: 1, fontSize: 13, color: Constant.color_66666},
  link: {minHeight: 40, flexDirection: 'row', alignItems: 'center'},
  linkText: {fontSize: 13, color: Constant.color_5086fc},
  icon: {width: 14, height: 14},
  unset: {color: Constant.color_999999},
  arrow: {width: 10, height: 18},
});
