/*
 * Shows the user's own licences and his vehicles in two tabs, with the numbers that wait on the
 * tab titles. Each list loads through its own request, turns the reply into a page of rows and, on
 * success, fires the refresh event. The page listens to that event itself and asks for the waiting
 * numbers again, so they follow the lists. A press on a row goes to a preview, to an update screen
 * or to the screen of one vehicle, depending on code, type and status of the record.
 */
import {StyleSheet, Text, View} from 'react-native';
import {Constant} from '../../../core/Constant';
import {EventBus} from '../../../core/EventBus';
import {openPage} from '../../../core/navigation/openPage';
import type {ScreenData} from '../../../core/navigation/ScreenName';
import {UserType} from '../../common/login/UserType';
import {UIFlatListView} from '../../widget/list/UIFlatListView';
import {colour, look} from '../../widget/look';
import {BaseCommPage} from '../../widget/page/BaseCommPage';
import {load, quiet} from '../../widget/page/exchange';
import {PageFrame} from '../../widget/page/PageFrame';
import {UIImage} from '../../widget/picture/UIImage';
import {TabView} from '../../widget/tabs/TabView';
import type {LicenseList} from '../records/LicenseList';
import {asPage} from './asPage';
import {CertificateHead} from './CertificateHead';
import {
  ReqQueryLicensePendingNum,
  ReqQueryMemberLicenseList,
  ReqQueryMemberVehicleLicenseList,
  type ResQueryLicensePendingNum,
  type VehicleList,
} from './hubRequests';
import {skipMemberCertificateUpdate} from './licenceRouting';
import {LicenceRow, licenceState, type RowState} from './LicenceRow';

interface HubState {
  waiting?: ResQueryLicensePendingNum;
  /** How the user himself stands. */
  badge: string;
}

/**
 * There is no entry for other statuses; loadOwn then keeps the badge that is already shown.
 */
const badges: Record<string, string> = {'0': 'ic_tag_zc', '2': 'ic_tag_dj', '3': 'ic_tag_yc'};
const icons: Record<string, string> = {'101': 'ic_sfz', '102': 'ic_jsz'};

/**
 * Turns a vehicle's status and count into the words at the end of its row. Status '5' with '12'
 * gives 不通过(12) >, and an unknown status falls to 异常.
 */
const vehicleState = ({status, vehicleLicensePendingNum}: VehicleList): RowState => {
  // A null, empty or unreadable count becomes 0, so no NaN reaches the text.
  const count = Number(vehicleLicensePendingNum) || 0;
  // A normal vehicle hides a count of 0, while the refused states below print it, as in 冻结(0) >.
  if (status === '0') return {text: count ? `正常(${count}) >` : '正常 >', color: colour.action};
  if (status === '1') return {text: '报废 >', color: colour.label};
  const name = {'2': '冻结', '5': '不通过'}[status] ?? '异常';
  return {text: `${name}(${count}) >`, color: colour.refused, sign: 'ic_warning'};
};

/**
 * It stands outside the class so that adding and removing the listener use the same function. The
 * event's data and a pressed vehicle both fit, as just vehicleId is taken from them.
 */
const openVehicle = ({vehicleId}: {vehicleId?: string}) => openPage('VehicleIdCardManagerPage', {vehicleId});

/**
 * Merges the parameters of this screen into the shared ScreenData interface, which types both
 * openPage and getParams.
 */
declare module '../../../core/navigation/ScreenName' {
  interface ScreenData {
    CertificateManagerPage: {tabIndex?: number};
  }
}

/** All licences of the user and of his vehicles, with what is missing, expiring or rejected. */
export class CertificateManagerPage extends BaseCommPage<HubState> {
  /**
   * A caller may leave out tabIndex; render then starts with the first tab.
   */
  params = this.getParams<ScreenData['CertificateManagerPage']>();
  /**
   * Until the first answer the user is shown as normal, and the tabs have no numbers.
   */
  state: HubState = {badge: badges['0']};
  /** The enterprise has the ID card of its legal representative among its licences. */
  private isFRID = false;

  componentDidMount() {
    super.componentDidMount();
    // Both functions registered here have to be taken off again in componentWillUnmount, by the
    // same references.
    const events = EventBus.getInstance();
    events.addListener(Constant.event_certification_refresh_subscript, this.count);
    events.addListener(Constant.event_certification_cyr_pick_vehicle_license, openVehicle);
    // The first numbers are fetched without waiting for either list.
    void this.count();
  }

  componentWillUnmount() {
    super.componentWillUnmount();
    const events = EventBus.getInstance();
    events.removeListener(this.count);
    events.removeListener(openVehicle);
  }

  /**
   * An arrow field keeps `this` when the event bus calls it, and gives removeListener the same
   * function that was added.
   */
  private count = async () => {
    const waiting = await load(undefined, new ReqQueryLicensePendingNum(), quiet);
    // Without an answer the old numbers stay. The page may have been left during the request,
    // hence the check before setState.
    if (waiting && this.isUIWorking()) this.setState({waiting});
  };

  /**
   * Tells this page's own count, and whoever else listens, that fresh licences have come. It is a
   * different event from the one in reloadOn; firing that one here would make the lists load again
   * after each load.
   */
  private tellLoaded() {
    EventBus.getInstance().fireEvent(Constant.event_certification_refresh_subscript);
  }

  /**
   * Loads the first tab. Besides the rows, the reply brings the user's status for the badge, and
   * from the rows it is worked out whether code '107' is among them.
   */
  private loadOwn = async () => {
    const reply = await new ReqQueryMemberLicenseList().request();
    // A failed reply is passed on with no rows but with its own fields, and neither badge nor
    // numbers are touched.
    if (!reply.isSuccess()) return asPage<object, LicenseList>(reply);
    const {licenseList, status} = reply.data;
    // Kept outside the state because nothing drawn depends on it; it is read when a licence is
    // pressed. It is set before the rows are handed over, so it belongs to the same answer as they
    // do.
    this.isFRID = licenseList.some(({licenseCode}) => licenseCode === '107');
    if (this.isUIWorking()) this.setState(({badge}) => ({badge: badges[status] ?? badge}));
    this.tellLoaded();
    return asPage(reply, licenseList);
  };

  /**
   * Works like loadOwn, but the reply has nothing for the page's own state.
   */
  private loadVehicles = async () => {
    const reply = await new ReqQueryMemberVehicleLicenseList().request();
    if (!reply.isSuccess()) return asPage<object, VehicleList>(reply);
    this.tellLoaded();
    return asPage(reply, reply.data.vehicleList);
  };

  /**
   * Chooses the screen for one of the user's licences. The order counts: the permit of an
   * enterprise comes first, then what has to be updated, and what is left is shown as a preview.
   */
  private openOwn = (record: LicenseList) => {
    const {licenseCode = '', licenseStatus, licenseType, licenseName: label, urlList} = record;
    // The status may come as a number or as a string, so it is compared as text.
    const status = String(licenseStatus);
    // isFRID is read when this runs, not when the row is pressed, so a reload during the preview
    // still counts.
    const update = () => void skipMemberCertificateUpdate(record, this.isFRID);
    // A permit in these states opens with mode 1 and without the question to the service that
    // skipMemberCertificateUpdate asks. In another state, such as '2', it takes the next branch
    // and is asked about there.
    if (licenseType === '400002' && UserType.isCys() && ['0', '5', '6'].includes(status)) {
      // The licence may have no pictures at all, in which case the url is empty.
      const data = {url: urlList?.[0] ?? '', licenseType, mode: 1, status: licenseStatus};
      openPage('ExpiredTransportBusinessUpdatePage', data);
    } else if (status !== '0' && !(status === '6' && ['101', '102'].includes(licenseCode))) {
      // Code '103' in status '6' comes here, but '101' in status '6' goes on to the preview. The
      // two codes have to agree with those given to licenceState in renderOwn, or the words on the
      // row would promise something else.
      update();
    } else if (licenseCode === '210') {
      // The proofs get no callback, so no update can start from their preview.
      openPage('ProofMaterialsPreViewPage', {urlList, label});
    } else {
      const data = {urlList, label, licenseCode, licenseStatus};
      // The preview can call back to start the update, after it has closed itself.
      openPage('CertificateMaterialsPreViewPage', data, {callBack: update});
    }
  };

  private renderOwn = (record: LicenseList) => (
    <LicenceRow
      hasGround
      icon={icons[record.licenseCode ?? ''] ?? 'ic_cyzgz'}
      state={licenceState(record, ['101', '102'])}
      title={record.licenseName}
      onPress={() => this.openOwn(record)}
    />
  );

  /**
   * The vehicle itself is handed to openVehicle, which sends on its vehicleId and nothing else.
   */
  private renderVehicle = (vehicle: VehicleList) => (
    <LicenceRow
      hasGround
      icon="ic_xsz"
      state={vehicleState(vehicle)}
      subtitle={vehicle.isRefrigeratedTruck === '1' ? '冷藏车' : undefined}
      title={vehicle.plateNumber}
      onPress={() => openVehicle(vehicle)}
    />
  );

  render() {
    const {waiting, badge} = this.state;
    return (
      <PageFrame head={<CertificateHead />} page={this}>
        <TabView
          eager
          grounds={['ic_tab_left', 'ic_tab_right']}
          index={Number(this.params.tabIndex ?? 0)}
          tabs={[
            {
              title: '会员证件',
              count: waiting?.memberLicensePendingNum,
              page: (
                <UIFlatListView
                  reloadOnFocus
                  ListHeaderComponent={
                    <View style={styles.status}>
                      <Text style={look.name}>会员状态</Text>
                      <UIImage source={badge} style={styles.badge} />
                    </View>
                  }
                  load={this.loadOwn}
                  reloadOn={Constant.event_certification_refresh}
                  renderItemView={this.renderOwn}
                />
              ),
            },
            {
              title: '车辆证件',
              count: waiting?.vehicleLicensePendingNum,
              page: (
                <UIFlatListView
                  load={this.loadVehicles}
                  reloadOn={Constant.event_certification_refresh}
                  renderItemView={this.renderVehicle}
                />
              ),
            },
          ]}
        />
      </PageFrame>
    );
  }
}

const styles = StyleSheet.create({
  status: {flexDirection: 'row', alignItems: 'center', gap: 10, padding: 14, paddingBottom: 4},
  badge: {width: 48, height: 20},
});
