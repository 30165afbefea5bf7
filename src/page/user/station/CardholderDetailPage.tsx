/*
 * Loads one service station by its channelDealersId and shows its pictures, address, phone number
 * and facilities, and its repair charges if it publishes them. Mounting starts the station
 * request, and nothing below the head is drawn until its reply is in the state. Opening the
 * charges tab or choosing a kind then requests that kind's rows, which are kept by kind so that
 * switching can show rows already held. The ids of the loaded station feed the charge requests and
 * the full list of charges, while booking uses the id that the page was opened with.
 */
import {StyleSheet, Text, View} from 'react-native';
import {gScreen_width} from '../../../core/device/screen';
import {http} from '../../../core/http/http';
import {Method} from '../../../core/Method';
import {openPage} from '../../../core/navigation/openPage';
import {onEvent} from '../../../core/tracking/Tracking';
import {NumUtil} from '../../../core/utils/NumUtil';
import {TextUtils} from '../../../core/utils/TextUtils';
import {BaseCommPage} from '../../widget/page/BaseCommPage';
import {load} from '../../widget/page/exchange';
import {gradient} from '../../widget/gradient';
import {BottomButton} from '../../widget/BottomButton';
import {Empty, NOTHING_FOUND} from '../../widget/list/Empty';
import {PageFrame} from '../../widget/page/PageFrame';
import {pictures} from '../../widget/picture/serverPictures';
import {UIImage} from '../../widget/picture/UIImage';
import {UITitleWhiteView} from '../../widget/page/UITitleWhiteView';
import {UITouchableOpacity} from '../../widget/UITouchableOpacity';
import {NavigationButton} from './NavigationButton';
import {PicturePages} from './PicturePages';
import {StationCharges} from './StationCharges';
import {StationFacilities} from './StationFacilities';
import {
  type Charge,
  ReqGetServiceStationDetail,
  ReqQueryServiceStationMerchandise,
  SERVICE_FEES,
  type StationDetail,
  takesAppointments,
} from './stationRequests';
import {colour, look} from '../../widget/look';
import type {ScreenData} from '../../../core/navigation/ScreenName';
import {TabBar} from '../../widget/tabs/TabBar';

/**
 * The order counts: TabBar reports an index into this array, and CHARGES must stay the index of
 * the charges tab.
 */
const tabs = [{title: '基础设施'}, {title: '维修收费标准'}];
const CHARGES = 1;

/**
 * The most rows kept for one kind. A reply with 7 rows is cut to the first 5, and the rest are
 * reached through `openAllCharges`.
 */
const SHOWN_CHARGES = 5;

interface DetailState {
  /**
   * Undefined until a reply with data has come. A request that yields no reply leaves both this
   * and `isMissing` unset, so the "nothing found" notice is kept for a reply without data.
   */
  station?: StationDetail;
  isMissing?: boolean;
  /**
   * Index into `tabs`.
   */
  tab: number;
  /** Which charges show: for services or for materials. */
  kind: string;
  /** By kind, as far as they were loaded. */
  charges: Record<string, Charge[]>;
}

/**
 * Adds this page's parameters to the shared ScreenData interface by declaration merging. The type
 * lookup for `getParams` in the class depends on it.
 */
declare module '../../../core/navigation/ScreenName' {
  interface ScreenData {
    CardholderDetailPage: {channelDealersId?: string};
  }
}

/** One service station: where it is, what it offers and what it charges. */
export class CardholderDetailPage extends BaseCommPage<DetailState> {
  channelDealersId = this.getParams<ScreenData['CardholderDetailPage']>().channelDealersId ?? '';
  state: DetailState = {tab: 0, kind: SERVICE_FEES, charges: {}};

  /**
   * The station request isn't awaited, so the page view is tracked at once, whether or not the
   * station can be loaded.
   */
  componentDidMount() {
    super.componentDidMount();
    void this.loadStation();
    onEvent({
      pageId: 'CardholderDetailPage',
      tableId: 'CardholderDetailPage',
      requestParam: {service_station_id: this.channelDealersId},
    });
  }

  private async loadStation() {
    const {channelDealersId} = this;
    const reply = await load(this, new ReqGetServiceStationDetail({channelDealersId}));
    if (reply) this.setState({station: reply.data, isMissing: !reply.data});
  }

  /**
   * Needs a loaded station, hence the `!`. The controls that lead here are drawn by
   * `renderStation`, which runs only once there is one.
   */
  private async loadCharges(kind: string) {
    const {serviceStationId, channelDealersId} = this.state.station!;
    const inputs = {serviceStationId, channelDealersId, expenseTypeQueryFlag: kind};
    const reply = await load(this, new ReqQueryServiceStationMerchandise(inputs));
    const rows = reply?.rootArray;
    if (rows) {
      // The rows go under the kind that was asked for, not the kind now shown, so a late reply
      // can't appear under the wrong heading. The function form merges into the latest charges;
      // with a copy read before the request, two overlapping replies could drop each other's rows.
      this.setState(({charges}) => ({charges: {...charges, [kind]: rows.slice(0, SHOWN_CHARGES)}}));
    }
  }

  /**
   * Each opening of the charges tab asks again for the service fees. Rows already held stay
   * visible until the reply replaces them.
   */
  openTab = (tab: number) => {
    this.setState({tab});
    if (tab === CHARGES) void this.loadCharges(SERVICE_FEES);
  };

  /**
   * The kind changes before its rows arrive, so on a first visit StationCharges gets undefined for
   * `charges` until the reply is stored.
   */
  openKind = (kind: string) => {
    this.setState({kind});
    void this.loadCharges(kind);
  };

  /**
   * Hands over the kind that is showing, so the full list continues with materials if the driver
   * was looking at materials.
   */
  openAllCharges = () => {
    const {serviceStationId, channelDealersId} = this.state.station!;
    const {kind} = this.state;
    openPage('CardholderMoreInfoPage', {expenseTypeQueryFlag: kind, serviceStationId, channelDealersId});
  };

  /**
   * Takes the id from the page's parameters, not from the reply, so booking doesn't depend on the
   * reply repeating it.
   */
  book = () => {
    openPage('FillRepairOrderPage', {channelDealersId: this.channelDealersId});
    onEvent({pageId: 'CardholderDetailPage', tableId: 'bt#UIButton'});
  };

  render() {
    // Both are undefined on the first render. The frame and the head are drawn all the same, with
    // an empty picture list and no booking button.
    const {station, isMissing} = this.state;
    return (
      <PageFrame
        bottom={
          takesAppointments(station?.vehicleMaintenance) && (
            <BottomButton
              ornament={<UIImage source={http.imagUrl(pictures.repairBadge)} style={styles.badge} />}
              text="预约维修"
              onPress={this.book}
            />
          )
        }
        head={
          <View style={styles.head}>
            <PicturePages fileUrls={station?.fileUrls ?? []} height={HEAD_HEIGHT} width={gScreen_width} />
            <View style={styles.title}>
              <UITitleWhiteView isShowCustomer={false} />
            </View>
          </View>
        }
        page={this}
        style={styles.page}
      >
        {station && this.renderStation(station)}
        {isMissing && <Empty title={NOTHING_FOUND} />}
      </PageFrame>
    );
  }

  private renderStation(station: StationDetail) {
    const {tab, kind, charges} = this.state;
    // Without this flag no TabBar is drawn. As `openTab` is the only place that changes `tab`, it
    // then stays 0 and the facilities show.
    const hasCharges = TextUtils.equals(station.vehicleMaintenance?.repairMerchandiseFlag, 1);
    return (
      <>
        <StationFacts station={station} />
        {hasCharges && <TabBar index={tab} tabs={tabs} onPress={this.openTab} />}
        {tab === CHARGES ? (
          <StationCharges
            charges={charges[kind]}
            kind={kind}
            onChoose={this.openKind}
            onMore={this.openAllCharges}
          />
        ) : (
          <StationFacilities station={station} />
        )}
      </>
    );
  }
}

/**
 * The number is masked for display only: 13912640583 reads 139****0583, but the button dials
 * `rescueCall` whole. Without a number the button is left out, so `callPhone` never gets an empty
 * one.
 */
const StationFacts = ({station}: {station: StationDetail}) => {
  const {channelDealersName, rescueCall, detailAddress} = station;
  return (
    <View style={styles.facts}>
      <Text style={look.heading}>{channelDealersName}</Text>
      <View style={styles.row}>
        <Text style={styles.fact}>服务电话： {NumUtil.hideMobile(rescueCall)}</Text>
        {rescueCall ? (
          <UITouchableOpacity
            accessibilityLabel="拨打服务电话"
            hitSlop={12}
            onPress={() => Method.callPhone(rescueCall)}
          >
            <UIImage source="service_call_phone" style={styles.phone} />
          </UITouchableOpacity>
        ) : null}
      </View>
      <View style={styles.row}>
        <Text style={[styles.fact, styles.address]}>{detailAddress}</Text>
        <NavigationButton place={station} />
      </View>
    </View>
  );
};

/**
 * Must stand above `styles`, which reads it while the module loads. The class can use it from
 * further up because it reads it only when it renders.
 */
const HEAD_HEIGHT = 220;

/**
 * The title lies over the pictures, and its dark gradient keeps it readable on bright ones. The
 * badge's negative `top` lifts it 10 points above the edge of what holds it.
 */
const styles = StyleSheet.create({
  page: {backgroundColor: colour.card},
  head: {height: HEAD_HEIGHT, backgroundColor: '#7B8DA8'},
  title: {position: 'absolute', top: 0, ...gradient(['rgba(0, 0, 0, 0.5)', 'rgba(0, 0, 0, 0)'])},
  facts: {gap: 8, padding: 14},
  row: {flexDirection: 'row', alignItems: 'center', gap: 8},
  fact: {...look.text, lineHeight: 20},
  address: {flex: 1},
  phone: {width: 20, height: 20},
  badge: {position: 'absolute', top: -10, right: 14, width: 70, height: 24},
});
